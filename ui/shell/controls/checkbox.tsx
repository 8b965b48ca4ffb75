/*
 * Joins a checkbox, its label and an optional hint through one generated id.
 */
import { type ComponentProps, useId } from 'react';
import { classNames } from '../class-names.ts';
import './checkbox.css';

/**
 * The omitted properties are set by the component itself. `checked` comes back as required, so the
 * caller always holds the state.
 */
type CheckboxProps = Omit<ComponentProps<'input'>, 'onChange' | 'type' | 'checked' | 'id'> & {
  label: string;
  hint?: string | undefined;
  checked: boolean;
  onChange(checked: boolean): void;
};

export function Checkbox({ label, hint, className, onChange, ...input }: CheckboxProps) {
  const id = useId();
  const hintId = hint && `${id}-hint`;
  // `input` is spread first so that the id, type and handler below it win. `className` goes to the
  // frame, not the box.
  return (
    <div className={classNames('checkbox', className)}>
      <input
        {...input}
        id={id}
        type="checkbox"
        aria-describedby={hintId}
        onChange={(event) => onChange(event.target.checked)}
      />
      <label htmlFor={id}>{label}</label>
      {hint && (
        <p className="checkbox-hint" id={hintId}>
          {hint}
        </p>
      )}
    </div>
  );
}
