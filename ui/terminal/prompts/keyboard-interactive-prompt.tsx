import { type FormEvent, useId, useState } from 'react';
import type { CredentialPromptRequest } from '../../../model/credential-prompt.ts';
import { Button } from '../../shell/controls/button.tsx';
import { Checkbox } from '../../shell/controls/checkbox.tsx';
import { Dialog } from '../../shell/controls/dialog.tsx';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import './keyboard-interactive-prompt.css';
import { PromptField } from './prompt-field.tsx';
import { useOtpCodes } from './use-otp-codes.ts';
import { usePromptQueue } from './use-prompt-queue.ts';

/** Asks for the passwords and second factors of connections that are being made, one question at a time. */
export function KeyboardInteractivePrompt() {
  const { request, remove } = usePromptQueue();
  return request && <PromptDialog key={request.requestId} request={request} onAnswered={remove} />;
}

interface PromptDialogProps {
  request: CredentialPromptRequest;
  onAnswered(requestId: string): void;
}

function PromptDialog({ request, onAnswered }: PromptDialogProps) {
  const { requestId, host, username, name, instructions, prompts, origin, kind } = request;
  const { t } = currentCatalog();
  const formId = useId();
  const otp = useOtpCodes();
  const [answers, setAnswers] = useState<readonly string[]>(() => prompts.map(() => ''));
  const [updatesSaved, setUpdatesSaved] = useState(true);

  const answer = (responses: string[] | null) => {
    const enregistrer = request.proposerEnregistrement && updatesSaved;
    ignoreFailure(api.ssh.respondKeyboardInteractive({ requestId, responses, enregistrer }));
    onAnswered(requestId);
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    answer([...answers]);
  };

  return (
    <Dialog
      title={kind === 'password' ? t.passwordPromptTitle : t.kbdintTitle}
      width={420}
      onClose={() => answer(null)}
      footer={
        <>
          <Button onClick={() => answer(null)}>{t.cancel}</Button>
          <Button type="submit" form={formId} look="primary">
            {t.kbdintSubmit}
          </Button>
        </>
      }
    >
      <form id={formId} className="credential-prompt" onSubmit={submit}>
        <p className="credential-prompt-target">{`${username}@${host}`}</p>
        {origin === 'mcp' && <p className="credential-prompt-warning">{t.kbdintFromAi}</p>}
        {name && <p className="credential-prompt-name">{name}</p>}
        {(instructions || !name) && (
          <p className="credential-prompt-instructions">{instructions || t.kbdintHint}</p>
        )}
        {prompts.map((prompt, index) => (
          <PromptField
            key={index}
            prompt={prompt}
            hasFocus={index === 0}
            value={answers[index] ?? ''}
            onChange={(value) => setAnswers(answers.with(index, value))}
            otpChoices={otp.choices}
            onOpenOtp={otp.refresh}
          />
        ))}
        {request.proposerEnregistrement && (
          <Checkbox label={t.passwordPromptUpdateSaved} checked={updatesSaved} onChange={setUpdatesSaved} />
        )}
      </form>
    </Dialog>
  );
}
