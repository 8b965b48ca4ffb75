import type { ILinkHandler, ITerminalOptions } from '@xterm/xterm';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import type { UiPrefsState } from '../../shell/preferences/ui-prefs-store.ts';
import { terminalTheme } from './terminal-themes.ts';

/** What follows the settings while the terminal lives. */
export function terminalLooks(preferences: UiPrefsState) {
  return {
    fontFamily: preferences.terminalFontFamily,
    fontSize: preferences.terminalFontSize,
    cursorStyle: preferences.terminalCursorStyle,
    cursorBlink: preferences.terminalCursorBlink,
    theme: terminalTheme(preferences.terminalTheme),
    screenReaderMode: usesScreenReader(preferences),
  } satisfies ITerminalOptions;
}

function usesScreenReader(preferences: UiPrefsState): boolean {
  const { a11yScreenReader, a11yScreenReaderAuto, lecteurEcranDetecte } = preferences;
  return a11yScreenReader || (a11yScreenReaderAuto && lecteurEcranDetecte);
}

/** The main process only opens web and mail addresses. */
export function openLink(_event: MouseEvent, url: string): void {
  ignoreFailure(api.system.openExternal(url));
}

/** Links whose text isn't their address: the address shows while the pointer is on them. */
export function namedLinks(container: HTMLElement): ILinkHandler {
  return {
    activate: openLink,
    hover: (_event, url) => {
      container.title = url;
    },
    leave: () => container.removeAttribute('title'),
  };
}
