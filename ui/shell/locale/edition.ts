export type Edition = 'mas' | 'standalone' | 'linux' | 'windows';

export function getEdition(): Edition {
  const { isMas, platform } = api.system;
  if (isMas) return 'mas';
  if (platform === 'darwin') return 'standalone';
  return platform === 'linux' ? 'linux' : 'windows';
}

/** The App Store's sandbox allows no shell on the user's own machine. */
export function hasLocalTerminal(): boolean {
  return getEdition() !== 'mas';
}
