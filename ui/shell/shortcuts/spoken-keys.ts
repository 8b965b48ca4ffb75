import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { parseShortcut } from './key-text.ts';

/** The keys of a shortcut as a screen reader says them: "Command K". */
export function spokenKeys(keyText: string, onMac: boolean, t: Dictionary): string {
  const { modifiers, keys } = parseShortcut(keyText, onMac);
  return [...modifiers, ...keys].map((key) => t.nomTouche(key, onMac)).join(' ');
}
