/*
 * Shows a port number in a numeric text field: 0 appears as an empty box, and clearing the box
 * reports 0 again, since `Number('')` is 0.
 */
import { TextField, type TextFieldProps } from '../../../shell/controls/text-field.tsx';

type PortFieldProps = Omit<TextFieldProps, 'value' | 'onChange'> & {
  /** 0 shows as empty. */
  value: number;
  onChange(port: number): void;
};

export function PortField({ value, onChange, ...field }: PortFieldProps) {
  return (
    <TextField
      type="number"
      min={1}
      max={65_535}
      {...field}
      value={value ? String(value) : ''}
      onChange={(text) => onChange(Number(text))}
    />
  );
}
