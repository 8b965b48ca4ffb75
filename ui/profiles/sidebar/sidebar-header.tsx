/*
 * Draws the sidebar's title with its icon buttons, the one for the local terminal only where
 * hasLocalTerminal says so.
 */
import { Plus, SquareTerminal, Users } from 'lucide-react';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { hasLocalTerminal } from '../../shell/locale/edition.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { openLocalTerminal } from '../../shell/main-events/menu-commands.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';

export function SidebarHeader() {
  const { t } = currentCatalog();
  // Read without subscribing, as just the two functions are needed. The accounts function is
  // passed on as the click handler itself, while openConnectionDialog is called through an arrow
  // function, so that it doesn't get the click event as its argument.
  const { openConnectionDialog, openAccountsDialog } = UiPrefsStore.getState();
  return (
    <header className="sidebar-header">
      <h2>{t.sidebarConnectionsTitle}</h2>
      {hasLocalTerminal() && (
        <IconButton label={t.tooltipLocalTerminal} onClick={openLocalTerminal}>
          <SquareTerminal />
        </IconButton>
      )}
      <IconButton label={t.accountShared} onClick={openAccountsDialog}>
        <Users />
      </IconButton>
      <IconButton label={t.newConnection} onClick={() => openConnectionDialog()}>
        <Plus />
      </IconButton>
    </header>
  );
}
