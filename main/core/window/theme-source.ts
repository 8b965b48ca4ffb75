import type { ThemeSource } from '../../../desktop/shell.ts';

const themeSources: Partial<Record<string, ThemeSource>> = { light: 'light', system: 'system' };

/** The colours of the desktop that go with a theme of the page. */
export function themeSourceFor(theme: unknown): ThemeSource {
  return themeSources[String(theme)] ?? 'dark';
}
