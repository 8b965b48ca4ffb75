/*
 * Renders the input for one answer and, where a one-time code may fit, a button that opens a list
 * of codes. The form above holds both the value and the open state, so choosing a code reports the
 * value and the closing through callbacks. The button needs at least one choice and a prompt that
 * `asksForCode` accepts.
 */
import { useRef } from 'react';
import { type CredentialPrompt, maxPromptResponseLength } from '../../../model/credential-prompt.ts';
import { Button } from '../../shell/controls/button.tsx';
import { TextField } from '../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { asksForCode } from './asks-for-code.ts';
import type { OtpChoice } from './use-otp-codes.ts';

interface PromptFieldProps {
  prompt: CredentialPrompt;
  hasFocus: boolean;
  value: string;
  onChange(value: string): void;
  otpChoices: readonly OtpChoice[];
  /**
   * Held by the parent, so that opening the list of one field closes that of another.
   */
  isOtpOpen: boolean;
  onToggleOtp(): void;
}

/** One answer, which the vault of one-time codes may fill in. */
export function PromptField(props: PromptFieldProps) {
  const { prompt, hasFocus, value, onChange, otpChoices, isOtpOpen, onToggleOtp } = props;
  const { t } = currentCatalog();
  const input = useRef<HTMLInputElement>(null);

  const choose = ({ code }: OtpChoice) => {
    // An entry without a code leaves the typed value as it is; the list closes all the same.
    if (code) onChange(code);
    // The list is open whenever a choice can be pressed, so toggling closes it.
    onToggleOtp();
    // The chosen button goes away; Enter sends the answer.
    input.current?.focus();
  };

  return (
    <div className="prompt-form-field">
      <TextField
        ref={input}
        label={prompt.prompt}
        type={prompt.echo ? 'text' : 'password'}
        autoComplete="one-time-code"
        autoFocus={hasFocus}
        maxLength={maxPromptResponseLength}
        placeholder={prompt.enregistre && t.kbdintSavedPasswordPlaceholder}
        value={value}
        onChange={onChange}
      />
      {otpChoices.length > 0 && asksForCode(prompt) && (
        <Button aria-expanded={isOtpOpen} onClick={onToggleOtp}>
          {t.kbdintUseOtp}
        </Button>
      )}
      {isOtpOpen && (
        <ul className="prompt-form-codes">
          {otpChoices.map((choice) => (
            <li key={choice.id}>
              <button type="button" onClick={() => choose(choice)}>
                <span>{choice.label}</span>
                <code>{choice.code ?? '······'}</code>
              </button>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}
