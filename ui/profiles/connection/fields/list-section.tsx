import type { ReactNode } from 'react';

interface ListSectionProps {
  title: string;
  /** Shown while the list is empty. */
  emptyText: string | false;
  children: ReactNode;
}

/** A titled list of the form that can be empty. */
export function ListSection({ title, emptyText, children }: ListSectionProps) {
  return (
    <fieldset className="connection-list-section">
      <legend className="field-label">{title}</legend>
      {emptyText && <p className="field-hint">{emptyText}</p>}
      {children}
    </fieldset>
  );
}
