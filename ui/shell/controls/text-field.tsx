/*
 * Draws a labelled input and hands its caller the typed text instead of the event.
 */
import type { ComponentProps } from 'react';
import { Field, type FieldTexts } from './field.tsx';

export type TextFieldProps = FieldTexts &
  Omit<ComponentProps<'input'>, keyof FieldTexts | 'onChange' | 'id'> & {
    value: string;
    onChange(value: string): void;
  };

export function TextField({ label, error, hint, className, onChange, ...input }: TextFieldProps) {
  // Callers may override `type`, `autoComplete` and `spellCheck`, which stand before their props,
  // but not the aria attributes from `control`, which come after.
  return (
    <Field label={label} error={error} hint={hint} className={className}>
      {(control) => (
        <input
          className="field-control"
          type="text"
          autoComplete="off"
          spellCheck={false}
          {...input}
          {...control}
          onChange={(event) => onChange(event.target.value)}
        />
      )}
    </Field>
  );
}
