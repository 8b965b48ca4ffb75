import { Trash2 } from 'lucide-react';
import { useRef } from 'react';
import { type LocalForward, profileLimits, type RemoteForward } from '../../../../model/profile.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { IconButton } from '../../../shell/controls/icon-button.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import type { CheckedField, FieldErrors } from '../field-errors.ts';
import { ListSection } from './list-section.tsx';
import { PortField } from './port-field.tsx';

interface Column<Row> {
  field: keyof Row & string;
  label: string;
  placeholder: string;
}

interface ForwardListProps<Row> {
  title: string;
  emptyText: string;
  addLabel: string;
  /** Where the rows stand in the profile; it also holds their greatest number. */
  list: 'localForwards' | 'remoteForwards';
  /** Port, host and port, in the direction of the tunnel. */
  columns: [Column<Row>, Column<Row>, Column<Row>];
  newRow: Row;
  rows: Row[];
  errors: FieldErrors;
  onChange(rows: Row[]): void;
}

/** Tunnels that open with the session. */
export function ForwardList<Row extends LocalForward | RemoteForward>(props: ForwardListProps<Row>) {
  const { title, emptyText, addLabel, list, columns, newRow, rows, errors, onChange } = props;
  const { t } = currentCatalog();
  const addButton = useRef<HTMLButtonElement>(null);

  const drawField = ({ field, label, placeholder }: Column<Row>, index: number) => {
    const common = {
      className: 'connection-forward-field',
      label,
      placeholder,
      error: errors[`${list}.${index}.${field}` as CheckedField],
    };
    const change = (value: string | number) =>
      onChange(rows.with(index, { ...(rows[index] as Row), [field]: value }));
    const value = rows[index]?.[field];
    return typeof value === 'number' ? (
      <PortField {...common} value={value} onChange={change} />
    ) : (
      <TextField {...common} value={String(value)} maxLength={profileLimits.forwardHost} onChange={change} />
    );
  };

  return (
    <ListSection title={title} emptyText={rows.length === 0 && emptyText}>
      {rows.length > 0 && (
        <ol className="connection-list">
          {rows.map((_, index) => (
            <li key={index} className="connection-forward">
              {drawField(columns[0], index)}
              <span aria-hidden>→</span>
              {drawField(columns[1], index)}
              <span aria-hidden>:</span>
              {drawField(columns[2], index)}
              <IconButton
                label={t.delete}
                onClick={() => {
                  onChange(rows.toSpliced(index, 1));
                  if (index === rows.length - 1) addButton.current?.focus();
                }}
              >
                <Trash2 />
              </IconButton>
            </li>
          ))}
        </ol>
      )}
      <Button
        ref={addButton}
        look="quiet"
        className="connection-link"
        aria-disabled={rows.length >= profileLimits[list]}
        onClick={() => rows.length < profileLimits[list] && onChange([...rows, newRow])}
      >
        {addLabel}
      </Button>
    </ListSection>
  );
}
