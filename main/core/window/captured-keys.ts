import type { KeyPattern, KeyPress } from '../../../desktop/window.ts';
import type { RdpKeyHijackEvent } from '../../../model/window-events.ts';

/** Developer tools have no place in a packaged application. */
const developerToolKeys: readonly KeyPattern[] = [
  { keys: ['F12'] },
  { keys: ['i', 'j'], ctrl: true, shift: true },
  { keys: ['i'], meta: true, alt: true },
];

const editingKeys = ['a', 'c', 'v', 'x'] as const;

/** What a remote desktop expects as Control chords, before the Edit menu takes it for its own. */
const remoteDesktopKeys: KeyPattern = { keys: editingKeys, meta: true, alt: false, shift: false };

export interface PageFocus {
  activeTabType: string;
  /** A text field of the page has the focus. */
  editableFocus: boolean;
}

export function keysToCapture(
  isPackaged: boolean,
  { activeTabType, editableFocus }: PageFocus,
): KeyPattern[] {
  const remoteDesktopHasKeyboard = activeTabType === 'rdp' && !editableFocus;
  return [...(isPackaged ? developerToolKeys : []), ...(remoteDesktopHasKeyboard ? [remoteDesktopKeys] : [])];
}

/** Nothing for a captured key that is only kept from the page. */
export function remoteDesktopChord({
  key,
  code,
  ctrl,
  meta,
  alt,
  shift,
}: KeyPress): RdpKeyHijackEvent | undefined {
  const editingKey = editingKeys.find((name) => name === key.toLowerCase());
  if (!editingKey || !meta || alt || shift) return undefined;
  return { key: editingKey, code, meta: true, ctrl };
}
