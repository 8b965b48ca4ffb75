/*
 * Builds the entries of the terminal's context menu from the selection and from who has the mouse
 * at the moment. Copying, pasting and switching the mouse go to the owner's callbacks, whereas
 * selecting all and clearing act on the terminal directly.
 */
import type { Terminal } from '@xterm/xterm';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { ContextMenu, type ContextMenuEntry } from '../../shell/menus/context-menu.tsx';

interface TerminalContextMenuProps {
  x: number;
  y: number;
  terminal: Terminal;
  isMouseTaken: boolean;
  onToggleMouse(): void;
  onCopy(): void;
  onPaste(): void;
  onClose(): void;
}

export function TerminalContextMenu(props: TerminalContextMenuProps) {
  const { x, y, terminal, isMouseTaken, onToggleMouse, onCopy, onPaste, onClose } = props;
  const { t } = currentCatalog();
  const hasSelection = terminal.hasSelection();
  // True while the program in the terminal receives mouse events, so that dragging goes to it
  // rather than selecting text.
  const isMouseTracked = terminal.modes.mouseTrackingMode !== 'none';
  const entries: ContextMenuEntry[] = [];

  // Explains why a drag selected nothing; with a selection at hand the hint would be pointless.
  if (!hasSelection && isMouseTracked) {
    const note = api.system.isMac ? t.terminalRemoteOwnsMouse : t.terminalRemoteOwnsMouseWin;
    entries.push({ type: 'note', id: 'mouse-note', libelle: note }, { type: 'separateur', id: 'after-note' });
  }
  // Taking the mouse turns tracking off in the terminal, so both have to be tested: with
  // `isMouseTracked` alone, the entry that gives the mouse back would vanish.
  if (isMouseTaken || isMouseTracked) {
    entries.push(
      {
        type: 'action',
        id: 'mouse',
        libelle: isMouseTaken ? t.terminalSelectionModeDisable : t.terminalSelectionModeEnable,
        ...(isMouseTaken && { couleur: 'var(--accent)' }),
        onSelect: onToggleMouse,
      },
      { type: 'separateur', id: 'after-mouse' },
    );
  }
  // Copy stays in place but disabled without a selection, so the entries don't shift.
  entries.push(
    { type: 'action', id: 'copy', libelle: t.copy, desactive: !hasSelection, onSelect: onCopy },
    { type: 'action', id: 'paste', libelle: t.paste, onSelect: onPaste },
    { type: 'separateur', id: 'after-clipboard' },
    { type: 'action', id: 'select-all', libelle: t.selectAll, onSelect: () => terminal.selectAll() },
    { type: 'separateur', id: 'after-selection' },
    { type: 'action', id: 'clear', libelle: t.menuClearTerminal, onSelect: () => terminal.clear() },
  );

  return (
    <ContextMenu libelle={t.terminal} entrees={entries} x={x} y={y} auClavier={false} onFermer={onClose} />
  );
}
