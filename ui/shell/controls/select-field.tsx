/*
 * Draws a labelled drop-down from a list of options and hands the chosen value, not the event, to
 * its caller.
 */
import type { ComponentProps } from 'react';
import { Field, type FieldTexts } from './field.tsx';

export type SelectFieldProps<Value extends string> = FieldTexts &
  Omit<ComponentProps<'select'>, keyof FieldTexts | 'onChange' | 'id' | 'value' | 'children'> & {
    value: Value;
    options: readonly { value: Value; label: string }[];
    onChange(value: Value): void;
  };

export function SelectField<Value extends string>({
  label,
  error,
  hint,
  className,
  options,
  onChange,
  ...select
}: SelectFieldProps<Value>) {
  // `control` is spread after the caller's props, so the id and aria attributes that tie the
  // select to its label, hint and error win. `value` travels in `select`.
  return (
    <Field label={label} error={error} hint={hint} className={className}>
      {(control) => (
        <select
          className="field-control"
          {...select}
          {...control}
          onChange={(event) => onChange(event.target.value as Value)}
        >
          {options.map((option) => (
            <option key={option.value} value={option.value}>
              {option.label}
            </option>
          ))}
        </select>
      )}
    </Field>
  );
}
