/*
 * Shows the chosen folder on a button that opens a menu of folders, and swaps that button for a
 * text field while a new folder is being named. The choices are gathered on each render from the
 * groups of the profiles, the empty groups in the preferences and the current value. The parent
 * owns the value: picking or naming a folder only reports it through `onChange`. What is kept here
 * is the place of the open menu and whether naming is under way.
 */
import { ChevronDown } from 'lucide-react';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { profileLimits } from '../../../../model/profile.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { Field } from '../../../shell/controls/field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { ContextMenu, type MenuCloseReason } from '../../../shell/menus/context-menu.tsx';
import { UiPrefsStore } from '../../../shell/preferences/ui-prefs-store.ts';
import { SessionStore } from '../../../shell/sessions/session-store.ts';
import { compareNames } from '../../profile-order.ts';

interface FolderPickerProps {
  /** Empty: no folder. */
  value: string;
  onChange(folder: string): void;
}

/** Chooses among the folders that exist, or names a new one. */
export function FolderPicker({ value, onChange }: FolderPickerProps) {
  const { t } = currentCatalog();
  // Serves as the open flag as well: undefined means the menu is closed.
  const [menuPlace, setMenuPlace] = useState<{ x: number; y: number; auClavier: boolean }>();
  const [isNaming, setIsNaming] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const profiles = SessionStore((state) => state.profiles);
  const emptyGroups = UiPrefsStore((state) => state.emptyGroups);

  // All hooks of this component are called above this return. One placed below it would be skipped
  // while naming, and React needs the same hooks in the same order on each render.
  if (isNaming) {
    const finish = (folder?: string) => {
      // An abandoned field calls this without a folder, so the former value stays.
      if (folder) onChange(folder);
      // The button must be back to take the focus.
      flushSync(() => setIsNaming(false));
      button.current?.focus();
    };
    return <NewFolderField onDone={finish} />;
  }

  // Profiles without a group add nothing; two profiles in the same group add it twice, and the
  // `Set` below merges them.
  const groups = profiles.flatMap(({ group }) => group ?? []);
  // The current value is included because a folder that was just named may belong to no profile
  // yet and still has to appear, checked, in the menu. `filter(Boolean)` drops the empty value,
  // which has its own entry at the top.
  const folders = [...new Set([...groups, ...emptyGroups, value])].filter(Boolean).sort(compareNames);
  const choice = (folder: string, libelle: string) => ({
    type: 'case' as const,
    id: folder,
    libelle,
    coche: folder === value,
    onSelect: () => onChange(folder),
  });
  const closeMenu = (reason: MenuCloseReason) => {
    setMenuPlace(undefined);
    // After `dehors` the focus is left alone; after any other reason it returns to the button that
    // opened the menu.
    if (reason !== 'dehors') button.current?.focus();
  };
  return (
    <Field className="connection-half" label={t.folder}>
      {(control) => (
        <>
          <button
            ref={button}
            type="button"
            className="field-control connection-folder"
            {...control}
            aria-label={`${t.folder} ${value || t.groupNone}`}
            aria-haspopup="menu"
            aria-expanded={menuPlace !== undefined}
            onClick={({ currentTarget, detail }) => {
              const { left, bottom } = currentTarget.getBoundingClientRect();
              // A second click closes the menu. A click made with the keyboard has a `detail` of
              // 0, one made with the mouse at least 1. With the button's bottom edge at 200, the
              // menu is placed at y = 204.
              setMenuPlace(menuPlace ? undefined : { x: left, y: bottom + 4, auClavier: detail === 0 });
            }}
          >
            <span>{value || t.groupNone}</span>
            <ChevronDown size={16} aria-hidden />
          </button>
          {menuPlace && (
            <ContextMenu
              {...menuPlace}
              libelle={t.folder}
              defilant
              ancre={button.current}
              entrees={[
                choice('', t.groupNone),
                ...folders.map((folder) => choice(folder, folder)),
                { type: 'separateur', id: 'separator' },
                { type: 'action', id: 'new', libelle: t.groupNew, onSelect: () => setIsNaming(true) },
              ]}
              onFermer={closeMenu}
            />
          )}
        </>
      )}
    </Field>
  );
}

function NewFolderField({ onDone }: { onDone(folder?: string): void }) {
  const { t } = currentCatalog();
  const [name, setName] = useState('');
  const row = useRef<HTMLDivElement>(null);

  // Without a dependency list this runs after every render, so the listener calls the current
  // `onDone`. A press outside the row abandons the typed name; one inside, such as on the OK
  // button, is ignored.
  useEffect(() => {
    const leave = ({ target }: MouseEvent) => {
      if (target instanceof Node && !row.current?.contains(target)) onDone();
    };
    window.addEventListener('mousedown', leave);
    return () => window.removeEventListener('mousedown', leave);
  });

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== 'Escape') return;
    // Neither the whole form nor the dialog is meant.
    event.preventDefault();
    event.stopPropagation();
    // Enter with a blank name is swallowed but leaves the field open. Otherwise the name is
    // reported trimmed: "  Lab " becomes "Lab".
    if (event.key === 'Escape') onDone();
    else if (name.trim()) onDone(name.trim());
  };

  return (
    <div ref={row} className="connection-row connection-half">
      <TextField
        className="connection-grow"
        label={t.folder}
        placeholder={t.groupNamePlaceholder}
        value={name}
        maxLength={profileLimits.group}
        autoFocus
        onChange={setName}
        onKeyDown={onKeyDown}
      />
      <Button className="connection-beside-field" disabled={!name.trim()} onClick={() => onDone(name.trim())}>
        {t.ok}
      </Button>
    </div>
  );
}
