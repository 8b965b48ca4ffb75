import type { ConnectionInputs } from '../connection-inputs.ts';
import type { FieldErrors } from '../field-errors.ts';

/** What every part of the form gets. */
export interface SectionProps {
  inputs: ConnectionInputs;
  errors: FieldErrors;
  onChange(changes: Partial<ConnectionInputs>): void;
}
