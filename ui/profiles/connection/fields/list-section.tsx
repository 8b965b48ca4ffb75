import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Button } from '../../../shell/controls/button.tsx';

interface ListSectionProps {
  title: string;
  rowCount: number;
  rowLimit: number;
  /** Shown while there are no rows. */
  emptyText: string;
  /** Shown when there is no room for more. */
  fullText?: string;
  addText: string;
  onAdd(): void;
  /** The rows, each of them an `li`. */
  children: ReactNode;
}

/** A list of the form to which rows can be added. The focus goes with them: into a new row, and never lost. */
export function ListSection(props: ListSectionProps) {
  const { title, rowCount, rowLimit, emptyText, fullText, addText, onAdd, children } = props;
  const section = useRef<HTMLFieldSetElement>(null);
  const formerCount = useRef(rowCount);

  useLayoutEffect(() => {
    const element = section.current;
    const isFocusLost = document.activeElement === document.body;
    const isFocusHere = isFocusLost || element?.contains(document.activeElement);
    if (rowCount > formerCount.current && isFocusHere) {
      element?.querySelector<HTMLElement>('li:last-child :is(select, input)')?.focus();
    } else if (rowCount < formerCount.current && isFocusLost) {
      element?.querySelector<HTMLElement>('.connection-link')?.focus();
    }
    formerCount.current = rowCount;
  }, [rowCount]);

  return (
    <fieldset ref={section} className="connection-list-section">
      <legend className="field-label">{title}</legend>
      {rowCount === 0 && <p className="field-hint">{emptyText}</p>}
      {children}
      {rowCount < rowLimit ? (
        <Button look="quiet" className="connection-link" onClick={onAdd}>
          {addText}
        </Button>
      ) : (
        fullText && <p className="field-hint">{fullText}</p>
      )}
    </fieldset>
  );
}
