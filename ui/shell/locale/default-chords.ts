/**
 * Names the modifier and default split chords for the platform at load.
 */
const { isMac } = api.system;

export const primaryModifier = isMac ? 'Cmd' : 'Ctrl';
export const splitHorizontalDefaultKey = isMac ? 'Cmd+D' : 'Ctrl+Shift+D';
export const splitVerticalDefaultKey = isMac ? 'Cmd+Shift+D' : 'Ctrl+Shift+L';
