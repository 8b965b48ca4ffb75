/*
 * Turns accelerator strings such as "CmdOrCtrl+Shift+Z" into chords that can be compared with key
 * events, and chords into the text a menu shows. A role without an accelerator of its own gets its
 * string from the table here, which then goes through the same parser. The platform is passed in,
 * so each result depends on the arguments alone.
 */
import type { Chord } from './drawn-messages.ts';
import type { MenuRole } from './menus.ts';

const standardAccelerators: Partial<Record<MenuRole, string>> = {
  undo: 'CmdOrCtrl+Z',
  redo: 'CmdOrCtrl+Shift+Z',
  cut: 'CmdOrCtrl+X',
  copy: 'CmdOrCtrl+C',
  paste: 'CmdOrCtrl+V',
  selectAll: 'CmdOrCtrl+A',
  reload: 'CmdOrCtrl+R',
  forceReload: 'CmdOrCtrl+Shift+R',
  toggleDevTools: 'CmdOrCtrl+Shift+I',
  resetZoom: 'CmdOrCtrl+0',
  zoomIn: 'CmdOrCtrl+Plus',
  zoomOut: 'CmdOrCtrl+-',
  minimize: 'CmdOrCtrl+M',
  quit: 'CmdOrCtrl+Q',
  hide: 'Cmd+H',
  hideOthers: 'Cmd+Alt+H',
};

export function standardAccelerator(role: MenuRole, platform: NodeJS.Platform): string | undefined {
  // These two differ by more than Cmd against Ctrl, so they are answered before the shared table
  // is asked.
  if (role === 'redo' && platform === 'win32') return 'Ctrl+Y';
  if (role === 'toggleDevTools' && platform === 'darwin') return 'Cmd+Alt+I';
  return standardAccelerators[role];
}

export function parseAccelerator(accelerator: string, platform: NodeJS.Platform): Chord {
  // "+" separates the parts, so the plus key has to be spelled "Plus". The last part is the key:
  // "CmdOrCtrl+-" gives "-".
  const parts = accelerator.split('+');
  const key = parts.pop() ?? '';
  const isMac = platform === 'darwin';
  const has = (...names: string[]) => names.some((name) => parts.includes(name));
  // "CmdOrCtrl+k" becomes K with `meta` on macOS and K with `ctrl` elsewhere. Longer key names
  // keep their case.
  return {
    key: key === 'Plus' ? '+' : key.length === 1 ? key.toUpperCase() : key,
    ctrl: has('Ctrl') || (!isMac && has('CmdOrCtrl')),
    meta: has('Cmd') || (isMac && has('CmdOrCtrl')),
    alt: has('Alt'),
    shift: has('Shift'),
  };
}

/** As the system's own menus write it: "Ctrl+Shift+K", "⇧⌘K". */
export function chordText(chord: Chord, platform: NodeJS.Platform): string {
  if (platform === 'darwin') {
    // Modifiers that are not held are `false` here and fall out in the filter.
    return [chord.ctrl && '⌃', chord.alt && '⌥', chord.shift && '⇧', chord.meta && '⌘', chord.key]
      .filter(Boolean)
      .join('');
  }
  return [chord.ctrl && 'Ctrl', chord.alt && 'Alt', chord.shift && 'Shift', chord.meta && 'Super', chord.key]
    .filter(Boolean)
    .join('+');
}
