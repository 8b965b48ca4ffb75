/*
 * Renders one credential request as a form, with a field for each prompt, and hands the answers
 * over together on submit. The answers, the field whose code list is open and the choice about the
 * saved password live here, while `useOtpCodes` supplies the codes that the fields share. The
 * submit button may sit outside the form and reach it by `id`.
 */
import { type FormEvent, useState } from 'react';
import type { CredentialPromptRequest } from '../../../model/credential-prompt.ts';
import { Checkbox } from '../../shell/controls/checkbox.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { PromptField } from './prompt-field.tsx';
import './prompt-form.css';
import { useOtpCodes } from './use-otp-codes.ts';

interface PromptFormProps {
  id: string;
  request: CredentialPromptRequest;
  /** `replacesSaved` is told only when the question offers it. */
  onSubmit(answers: string[], replacesSaved?: boolean): void;
}

/** One question: who asks, what the server says, and a field for each answer. */
export function PromptForm({ id, request, onSubmit }: PromptFormProps) {
  const { host, username, name, instructions, prompts, origin, proposerEnregistrement } = request;
  const { t } = currentCatalog();
  const otp = useOtpCodes();
  // One empty string for each prompt, in the same order. It is filled at mount only, so another
  // request needs a new `key`, as `KeyboardInteractivePrompt` gives it.
  const [answers, setAnswers] = useState<readonly string[]>(() => prompts.map(() => ''));
  // Index of the field with the open list; a single number keeps two lists from being open at
  // once.
  const [otpField, setOtpField] = useState<number>();
  const [replacesSaved, setReplacesSaved] = useState(true);

  const toggleOtp = (index: number) => {
    // One-time codes expire, so those loaded at mount may be too old by now. The list doesn't wait
    // for the new ones.
    void otp.refresh();
    setOtpField(otpField === index ? undefined : index);
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    // The checkbox state starts as true even when no checkbox is shown; the offer has to be tested
    // too.
    onSubmit([...answers], proposerEnregistrement && replacesSaved);
  };

  return (
    <form id={id} className="prompt-form" onSubmit={submit}>
      <p className="prompt-form-target">{`${username}@${host}`}</p>
      {origin === 'mcp' && <p className="prompt-form-warning">{t.kbdintFromAi}</p>}
      {name && <p className="prompt-form-name">{name}</p>}
      {(instructions || !name) && <p className="prompt-form-instructions">{instructions || t.kbdintHint}</p>}
      {prompts.map((prompt, index) => (
        <PromptField
          key={index}
          prompt={prompt}
          hasFocus={index === 0}
          value={answers[index] ?? ''}
          onChange={(value) => setAnswers(answers.with(index, value))}
          otpChoices={otp.choices}
          isOtpOpen={otpField === index}
          onToggleOtp={() => toggleOtp(index)}
        />
      ))}
      {proposerEnregistrement && (
        <Checkbox label={t.passwordPromptUpdateSaved} checked={replacesSaved} onChange={setReplacesSaved} />
      )}
    </form>
  );
}
