/*
 * Draws the start page: buttons for the first steps, hints for their shortcuts, and a way to the
 * full shortcut list. What it offers depends on the views registered in windowViews and on whether
 * there is a local terminal. A button and the hint for the same action share one condition, so
 * neither shows without the other.
 */
import { Plus, SquareTerminal } from 'lucide-react';
import { Button } from '../controls/button.tsx';
import { hasLocalTerminal } from '../locale/edition.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import { openLocalTerminal } from '../main-events/menu-commands.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { ShortcutKeys } from '../shortcuts/shortcut-keys.tsx';
import { ShortcutStore } from '../shortcuts/shortcut-store.ts';
import type { ShortcutId } from '../shortcuts/shortcut-table.ts';
import { spokenKeys } from '../shortcuts/spoken-keys.ts';
import { windowViews } from '../window-views.ts';
import './welcome-screen.css';

/** Fills the window while no tab is open. */
export function WelcomeScreen({ onOuvrirRaccourcis }: { onOuvrirRaccourcis(): void }) {
  const { t } = currentCatalog();
  // Used here as mere flags, not drawn: an undefined view hides what would lead to it.
  const { ConnectionDialog, Sidebar } = windowViews;
  return (
    <div className="welcome">
      <div className="welcome-column">
        <SquareTerminal className="welcome-icon" size={44} strokeWidth={1.25} aria-hidden />
        <h1>Tolvix</h1>
        <p className="welcome-subtitle">{t.welcomeSubtitle}</p>
        <div className="welcome-actions">
          {ConnectionDialog && (
            <Button look="primary" onClick={() => UiPrefsStore.getState().openConnectionDialog()}>
              <Plus size={16} aria-hidden />
              {t.newConnection}
            </Button>
          )}
          {hasLocalTerminal() && (
            <Button onClick={openLocalTerminal}>
              <SquareTerminal size={16} aria-hidden />
              {t.localTerminal}
            </Button>
          )}
        </div>
        <ul className="welcome-shortcuts" aria-label={t.menuKeyboardShortcuts}>
          {ConnectionDialog && <ShortcutHint id="new-connection" label={t.welcomeHintNewConnection} />}
          {hasLocalTerminal() && <ShortcutHint id="new-local-terminal" label={t.welcomeHintLocalTerminal} />}
          {Sidebar && <ShortcutHint id="toggle-sidebar" label={t.accueilRaccourciPanneau} />}
        </ul>
        <Button look="quiet" onClick={onOuvrirRaccourcis}>
          {t.accueilTousRaccourcis}
        </Button>
      </div>
    </div>
  );
}

/**
 * Says the same thing twice: the visible label is hidden from screen readers, which get one hidden
 * text instead, with the label and the spoken keys joined by a comma. If there are no spoken keys,
 * the filter leaves the label alone, without a trailing comma.
 */
function ShortcutHint({ id, label }: { id: ShortcutId; label: string }) {
  const { t } = currentCatalog();
  // The selector returns a plain string, so a change to another shortcut doesn't redraw this hint.
  const key = ShortcutStore((state) => state.getShortcut(id)?.currentKey ?? '');
  const { isMac } = api.system;
  return (
    <li>
      <span aria-hidden>{label}</span>
      <ShortcutKeys raccourci={key} surMac={isMac} />
      <span className="for-screen-readers">
        {[label, spokenKeys(key, isMac, t)].filter(Boolean).join(', ')}
      </span>
    </li>
  );
}
