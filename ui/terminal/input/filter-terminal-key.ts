import { matchesShortcut } from '../../shell/shortcuts/shortcut-store.ts';
import { clipboardChord, type KeyPress } from './clipboard-chord.ts';

interface KeyActions {
  /** Answers whether there was a suggestion to accept. */
  acceptSuggestion(): boolean;
  /** Answers whether anything is selected. */
  copySelection(): boolean;
}

const tabShortcuts = ['next-tab', 'prev-tab', 'focus-tabs'] as const;

/** Decides who gets a key press: false keeps it from the emulator and leaves it to the page. */
export function filterTerminalKey(press: KeyPress, onMac: boolean, actions: KeyActions): boolean {
  if (press.type !== 'keydown') return true;
  const { ctrlKey, metaKey, altKey, shiftKey, key } = press;
  if ((ctrlKey || metaKey) && tabShortcuts.some((id) => matchesShortcut(press, id, onMac))) return false;
  if (!onMac && ctrlKey && !shiftKey && !altKey && !metaKey && /^Digit[1-9]$/.test(press.code)) return false;

  const hasModifier = ctrlKey || metaKey || altKey || shiftKey;
  if (!hasModifier && (key === 'ArrowRight' || key === 'End')) return !actions.acceptSuggestion();
  // AltGr types characters.
  if (ctrlKey && altKey) return true;

  switch (clipboardChord(press, onMac)) {
    case 'paste':
      return false;
    case 'copy':
      return !actions.copySelection();
    case 'force-copy':
      actions.copySelection();
      return false;
    default:
      return true;
  }
}
