/*
 * Shows a strip while an AI client's commands run in one session, with a button to interrupt them.
 * Its state comes from pushed events and from one query at mount, and an event wins over the
 * query's answer. Nothing is rendered while the running count is zero or still unknown.
 */
import { useEffect, useState } from 'react';
import type { SshAssistantActivity } from '../../../model/mcp.ts';
import { Button } from '../../shell/controls/button.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { toast } from '../../shell/notifications/toast.ts';
import './assistant-activity-banner.css';

/** Tells that an AI client runs commands in this session, and lets the user stop them. */
export function AssistantActivityBanner({ sessionId }: { sessionId: string }) {
  const { t } = currentCatalog();
  const [activity, setActivity] = useState<SshAssistantActivity>();
  const [isInterrupting, setIsInterrupting] = useState(false);

  useEffect(() => {
    let isStale = false;
    // Listening starts before the query, so a change between the two isn't lost.
    const stopListening = api.mcp.onSshActivity((event) => {
      if (event.sessionId !== sessionId) return;
      // From here on the query's answer may be older than what is shown, so it is dropped.
      isStale = true;
      setActivity(event);
      // After a successful interrupt the button stays disabled until the count reaches 0; a fall
      // from 2 to 1 leaves it so.
      if (event.enCours === 0) setIsInterrupting(false);
    });
    api.mcp
      .sshActivityState(sessionId)
      .then(({ data }) => {
        if (!isStale) setActivity(data);
      })
      .catch(() => {});
    return () => {
      isStale = true;
      stopListening();
    };
  }, [sessionId]);

  const interrupt = async () => {
    setIsInterrupting(true);
    // A rejected call counts as a refusal: both enable the button again and show the error.
    const { success } = await api.mcp.sshInterrupt(sessionId).catch(() => ({ success: false }));
    if (success) return;
    setIsInterrupting(false);
    toast.error(t.assistantSshInterruptError);
  };

  if (!activity?.enCours) return null;
  const { enCours, commande } = activity;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a press only must not take the focus from the terminal.
    <div className="assistant-activity" onMouseDown={(event) => event.preventDefault()}>
      <span className="assistant-activity-dot" />
      <span role="status">{enCours > 1 ? t.assistantSshRunningMany(enCours) : t.assistantSshRunning}</span>
      {commande && <code data-tooltip={commande}>{commande}</code>}
      <Button disabled={isInterrupting} onClick={interrupt}>
        {t.assistantSshInterrupt}
      </Button>
    </div>
  );
}
