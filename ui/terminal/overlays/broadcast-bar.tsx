/*
 * Renders a one-line input whose text goes to the connected SSH sessions when the user presses
 * Enter or the button. The targets are worked out from the session store at each render, and the
 * same list feeds the count shown, the button's state and the sending. After sending, a toast
 * tells the outcome and the field is emptied for the next line.
 */
import { X } from 'lucide-react';
import { useState } from 'react';
import { Button } from '../../shell/controls/button.tsx';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { type SessionState, SessionStore } from '../../shell/sessions/session-store.ts';
import { isTabInCollapsedGroup } from '../../shell/sessions/tab-layout.ts';
import { currentShortcutKey, withShortcutHint } from '../../shell/shortcuts/shortcut-hint.ts';
import { routeTerminalInput } from '../input/route-terminal-input.ts';
import './broadcast-bar.css';

/**
 * Limit for the toast's text, not for what is sent: 40 characters appear whole, 41 become the
 * first 40 and an ellipsis.
 */
const shownLength = 40;

/**
 * Local, serial and telnet sessions are left out, and so are SSH sessions that are still
 * connecting or have ended.
 */
function broadcastTargets({ sessions }: SessionState): string[] {
  return [...sessions.values()]
    .filter(({ type, status }) => type === 'ssh' && status === 'connected')
    .map(({ sessionId }) => sessionId);
}

/** Sends one line to every connected SSH session. */
export function BroadcastBar({ onClose }: { onClose(): void }) {
  const { t } = currentCatalog();
  const state = SessionStore();
  const targets = broadcastTargets(state);
  // Tabs in a collapsed group get the line too; counting them apart warns of targets the user
  // can't see.
  const hiddenCount = targets.filter((sessionId) => isTabInCollapsedGroup(state, sessionId)).length;
  const [text, setText] = useState('');

  const send = () => {
    if (!text.trim()) return;
    // The blank check trims but the sending doesn't, so leading spaces reach the shell. The
    // carriage return stands for Enter.
    for (const sessionId of targets) routeTerminalInput('ssh', sessionId, `${text}\r`);
    // Reached by Enter, since the button is disabled without targets.
    if (targets.length === 0) {
      toast.error(t.broadcastNoSessions, t.broadcastNoSessions);
    } else {
      const shown = text.length > shownLength ? `${text.slice(0, shownLength)}…` : text;
      toast.success(t.broadcastSentTitle, t.broadcastSentDetail(shown, targets.length));
    }
    setText('');
  };

  return (
    <div className="broadcast-bar">
      <div className="broadcast-bar-title">
        <strong>{t.broadcastTitle}</strong>
        <span>
          {hiddenCount > 0
            ? t.broadcastSessionCountHidden(targets.length, hiddenCount)
            : t.broadcastSessionCount(targets.length)}
        </span>
      </div>
      <input
        className="field-control broadcast-bar-input"
        // biome-ignore lint/a11y/noAutofocus: the user just asked to type a command.
        autoFocus
        value={text}
        placeholder={t.broadcastPlaceholder}
        aria-label={t.broadcastPlaceholder}
        spellCheck={false}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={(event) => {
          // An Enter that confirms an input method's composition must not send the half-written
          // line.
          if (event.key === 'Escape') onClose();
          else if (event.key === 'Enter' && !event.nativeEvent.isComposing) send();
        }}
      />
      <Button look="primary" disabled={targets.length === 0} onClick={send}>
        {t.broadcastSend}
      </Button>
      <IconButton
        label={t.closeBroadcastTooltip}
        tooltip={withShortcutHint(t.closeBroadcastTooltip, currentShortcutKey('toggle-broadcast'))}
        onClick={onClose}
      >
        <X />
      </IconButton>
    </div>
  );
}
