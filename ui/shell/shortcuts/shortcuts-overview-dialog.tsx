/*
 * Shows the shortcuts in three groups, each row with its name, its description and its present
 * key. The rows come from the shortcut store, so a key changed elsewhere appears here at once.
 * Each key is given twice: as drawn caps, which are hidden from screen readers, and as words that
 * only those are meant to read.
 */
import { Dialog } from '../controls/dialog.tsx';
import { currentCatalog } from '../locale/locale-store.ts';
import { windowViews } from '../window-views.ts';
import { ShortcutKeys } from './shortcut-keys.tsx';
import { ShortcutStore } from './shortcut-store.ts';
import type { ShortcutCategory, ShortcutDefinition } from './shortcut-table.ts';
import './shortcuts-overview-dialog.css';
import { spokenKeys } from './spoken-keys.ts';
import { unbuiltShortcuts } from './unbuilt-shortcuts.ts';

interface ShortcutsOverviewDialogProps {
  open: boolean;
  onClose(): void;
}

/** All keyboard shortcuts at a glance; they are changed in the settings. */
export function ShortcutsOverviewDialog({ open, onClose }: ShortcutsOverviewDialogProps) {
  const { t } = currentCatalog();
  // Read before the early return: React needs the same hooks in the same order at each render,
  // whether the dialog is open or not.
  const shortcuts = ShortcutStore((state) => state.shortcuts);
  if (!open) return null;

  // The order here is the order of the sections. The headings are fetched at each render, in the
  // language of that moment.
  const categories: [ShortcutCategory, string][] = [
    ['general', t.shortcutCatGeneral],
    ['terminal', t.shortcutCatTerminal],
    ['navigation', t.shortcutCatNavigation],
  ];
  // The hint sends the user to the settings, so it appears only where there is a settings dialog.
  const hint = windowViews.SettingsDialog && t.shortcutsEditElsewhere;
  return (
    <Dialog
      className="shortcuts-overview"
      title={t.menuKeyboardShortcuts}
      onClose={onClose}
      closesOnOutsideClick
      footer={hint && <p className="shortcuts-overview-hint">{hint}</p>}
    >
      {categories.map(([category, heading]) => (
        <section key={category} aria-label={heading}>
          <h3>{heading}</h3>
          <ul>
            {shortcuts
              .filter((shortcut) => shortcut.category === category && !unbuiltShortcuts.includes(shortcut.id))
              .map((shortcut) => (
                <ShortcutRow key={shortcut.id} shortcut={shortcut} />
              ))}
          </ul>
        </section>
      ))}
    </Dialog>
  );
}

/**
 * An empty current key, as when the user gave this action's default to another, shows the text for
 * "unassigned" in place of the caps. The spoken words still follow the real platform, though the
 * caps are drawn as elsewhere than on macOS.
 */
function ShortcutRow({ shortcut: { label, description, currentKey } }: { shortcut: ShortcutDefinition }) {
  const { t } = currentCatalog();
  const { isMac } = api.system;
  return (
    <li className="shortcuts-overview-row">
      <div>
        <p className="shortcuts-overview-name">{t[label]}</p>
        <p className="shortcuts-overview-description">{t[description]}</p>
      </div>
      {currentKey ? (
        <>
          {/* In words on every system: who looks a key up may not know the signs of macOS. */}
          <ShortcutKeys raccourci={currentKey} surMac={false} />
          <span className="for-screen-readers">{spokenKeys(currentKey, isMac, t)}</span>
        </>
      ) : (
        <span className="shortcuts-overview-description">{t.shortcutUnassigned}</span>
      )}
    </li>
  );
}
