/*
 * Shows the options as buttons in a fieldset, with the chosen one pressed; the caller holds the
 * value.
 */
import './choice-field.css';

/**
 * `Value` ties the three together, so `onChange` can only give one of the caller's own strings.
 * The option values also serve as React keys and must differ.
 */
interface ChoiceFieldProps<Value extends string> {
  label: string;
  value: Value;
  options: readonly { value: Value; label: string }[];
  onChange(value: Value): void;
}

/** A choice among a few short words that all stand in sight. */
export function ChoiceField<Value extends string>({
  label,
  value,
  options,
  onChange,
}: ChoiceFieldProps<Value>) {
  return (
    <fieldset className="choice-field">
      <legend className="field-label">{label}</legend>
      <div className="choice-field-options">
        {options.map((option) => (
          <button
            key={option.value}
            type="button"
            aria-pressed={option.value === value}
            onClick={() => onChange(option.value)}
          >
            {option.label}
          </button>
        ))}
      </div>
    </fieldset>
  );
}
