/*
 * Puts exactly one theme class on the root element and, for the system theme, follows the system's
 * colour scheme. The cleanup function kept on globalThis ties one call to the next.
 */
import type { Theme } from '../../../model/settings.ts';

declare global {
  /** Stops following the system's colour scheme, while the theme does. */
  var __themeCleanup: (() => void) | undefined;
}

const themeClasses = ['dark', 'light', 'high-contrast'] as const;
type ThemeClass = (typeof themeClasses)[number];

function themeClass(theme: Theme, systemPrefersDark: boolean): ThemeClass {
  if (theme === 'system') return systemPrefersDark ? 'dark' : 'light';
  // Any other value, 'dark' included, ends up dark.
  return theme === 'light' || theme === 'high-contrast' ? theme : 'dark';
}

export function applyPageTheme(theme: Theme): void {
  const systemScheme = matchMedia('(prefers-color-scheme: dark)');
  const apply = () => {
    const { classList } = document.documentElement;
    classList.remove(...themeClasses);
    classList.add(themeClass(theme, systemScheme.matches));
  };
  apply();

  // The earlier listener must go first, or a system change would put its theme back over the
  // chosen one.
  globalThis.__themeCleanup?.();
  globalThis.__themeCleanup = undefined;
  if (theme !== 'system') return;
  systemScheme.addEventListener('change', apply);
  globalThis.__themeCleanup = () => systemScheme.removeEventListener('change', apply);
}
