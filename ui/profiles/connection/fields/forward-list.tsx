/*
 * Draws an editable list of tunnels for either direction, with one set of code for both. `list`
 * names the field of the inputs to edit and picks from `kinds` the texts, the column order and the
 * blank row. Rows are not kept in local state: each edit, addition or removal builds a new array
 * and sends it to the parent, whose next `inputs` redraw the list.
 */
import { Trash2 } from 'lucide-react';
import { type LocalForward, profileLimits, type RemoteForward } from '../../../../model/profile.ts';
import { IconButton } from '../../../shell/controls/icon-button.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import type { CheckedField } from '../field-errors.ts';
import { ListSection } from './list-section.tsx';
import { PortField } from './port-field.tsx';
import type { SectionProps } from './section-props.ts';

type Forward = LocalForward | RemoteForward;

/** By the profile's field: the catalog keys of the texts, and the columns in the direction of the tunnel. */
const kinds = {
  localForwards: {
    title: 'localTunnels',
    none: 'localTunnelNone',
    add: 'localTunnelAdd',
    columns: ['localPort', 'remoteHost', 'remotePort'],
    newRow: { localPort: 0, remoteHost: 'localhost', remotePort: 0 },
  },
  remoteForwards: {
    title: 'remoteTunnels',
    none: 'remoteTunnelNone',
    add: 'remoteTunnelAdd',
    columns: ['remotePort', 'localHost', 'localPort'],
    newRow: { remotePort: 0, localHost: 'localhost', localPort: 0 },
  },
} as const;

const columnTexts = {
  localPort: { label: 'tunnelLocalPortLabel', placeholder: 'localPortPlaceholder' },
  localHost: { label: 'tunnelLocalHostLabel', placeholder: 'localHostPlaceholder' },
  remotePort: { label: 'tunnelRemotePortLabel', placeholder: 'remotePortPlaceholder' },
  remoteHost: { label: 'tunnelRemoteHostLabel', placeholder: 'remoteHostPlaceholder' },
} as const;

/** Tunnels that open with the session. */
export function ForwardList({ list, inputs, errors, onChange }: SectionProps & { list: keyof typeof kinds }) {
  const { t } = currentCatalog();
  // The order of `columns` is the order on screen: a local tunnel reads `localPort → remoteHost :
  // remotePort`. `newRow` is one shared object, appended as it is, so a row must be replaced by a
  // copy and not changed in place.
  const { title, none, add, columns, newRow } = kinds[list];
  const rows: Forward[] = inputs[list];
  // Sends only the list being edited, under its own field name, so the other direction is not part
  // of the change.
  const change = (changed: Forward[]) => onChange({ [list]: changed });

  const drawField = (row: Forward, index: number, column: keyof typeof columnTexts) => {
    const { label, placeholder } = columnTexts[column];
    // The error is looked up by list, row and column: the host of the second local tunnel is found
    // under `localForwards.1.remoteHost`.
    const field = {
      className: 'connection-forward-field',
      label: t[label],
      placeholder: t[placeholder],
      error: errors[`${list}.${index}.${column}` as CheckedField],
      onChange: (value: string | number) => change(rows.with(index, { ...row, [column]: value })),
    };
    // Neither type has all four columns, so the cast lets one expression read any of them. It
    // holds because `column` comes from the same `kinds` entry as the list.
    const value = (row as LocalForward & RemoteForward)[column];
    // The type of the stored value picks the control. Ports must therefore start as the number 0
    // in `newRow`, for an empty string would be drawn as a text field.
    return typeof value === 'number' ? (
      <PortField {...field} value={value} />
    ) : (
      <TextField {...field} value={value} maxLength={profileLimits.forwardHost} />
    );
  };

  return (
    <ListSection
      title={t[title]}
      rowCount={rows.length}
      rowLimit={profileLimits[list]}
      emptyText={t[none]}
      addText={t[add]}
      onAdd={() => change([...rows, newRow])}
    >
      {rows.length > 0 && (
        <ol className="connection-list">
          {rows.map((row, index) => (
            <li key={index} className="connection-forward">
              {drawField(row, index, columns[0])}
              <span aria-hidden>→</span>
              {drawField(row, index, columns[1])}
              <span aria-hidden>:</span>
              {drawField(row, index, columns[2])}
              <IconButton label={t.delete} onClick={() => change(rows.toSpliced(index, 1))}>
                <Trash2 />
              </IconButton>
            </li>
          ))}
        </ol>
      )}
    </ListSection>
  );
}
