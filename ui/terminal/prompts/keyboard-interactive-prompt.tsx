import { useId } from 'react';
import { Button } from '../../shell/controls/button.tsx';
import { Dialog } from '../../shell/controls/dialog.tsx';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { PromptForm } from './prompt-form.tsx';
import { usePromptQueue } from './use-prompt-queue.ts';

/** Asks for the passwords and second factors of connections that are being made, one question at a time. */
export function KeyboardInteractivePrompt() {
  const { request, remove } = usePromptQueue();
  const { t } = currentCatalog();
  const formId = useId();
  if (!request) return null;

  const { requestId, kind } = request;
  const answer = (responses: string[] | null, enregistrer?: boolean) => {
    ignoreFailure(api.ssh.respondKeyboardInteractive({ requestId, responses, enregistrer }));
    remove(requestId);
  };
  const refuse = () => answer(null);

  return (
    // One dialog for all questions in a row: it gives the focus back where the first one took it.
    <Dialog
      title={kind === 'password' ? t.passwordPromptTitle : t.kbdintTitle}
      width={420}
      onClose={refuse}
      footer={
        <>
          <Button onClick={refuse}>{t.cancel}</Button>
          <Button type="submit" form={formId} look="primary">
            {t.kbdintSubmit}
          </Button>
        </>
      }
    >
      <PromptForm key={requestId} id={formId} request={request} onSubmit={answer} />
    </Dialog>
  );
}
