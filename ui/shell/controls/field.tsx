import { type ReactNode, useId } from 'react';
import { classNames } from '../class-names.ts';
import './field.css';

export interface FieldTexts {
  label: string;
  /** What is wrong with the value. It is read out when it appears. */
  error?: string | undefined;
  /** Help that always stands below the control. */
  hint?: string | undefined;
  className?: string | undefined;
}

/** What the control inside a field must carry, so that its label, hint and error belong to it. */
export interface FieldControlProps {
  id: string;
  'aria-invalid': boolean;
  'aria-describedby': string | undefined;
}

/** Label, control, hint and error of one form field, for controls that have no component of their own. */
export function Field({
  label,
  error,
  hint,
  className,
  children,
}: FieldTexts & { children(control: FieldControlProps): ReactNode }) {
  const id = useId();
  const hintId = hint && `${id}-hint`;
  const errorId = error && `${id}-error`;
  return (
    <div className={classNames('field', className)}>
      <label className="field-label" htmlFor={id}>
        {label}
      </label>
      {children({
        id,
        'aria-invalid': Boolean(error),
        'aria-describedby': [errorId, hintId].filter(Boolean).join(' ') || undefined,
      })}
      {hint && (
        <p className="field-hint" id={hintId}>
          {hint}
        </p>
      )}
      {error && (
        <p className="field-error" id={errorId} role="alert">
          {error}
        </p>
      )}
    </div>
  );
}
