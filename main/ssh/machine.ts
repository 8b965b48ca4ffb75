import { homedir } from 'node:os';
import { isMac, isStoreBuild, isWindows, realHomeDir, systemAccount } from '../core/platform.ts';

/** What SSH agents and the user's SSH configuration depend on. Tests give their own. */
export interface Machine {
  system: 'mac' | 'windows' | 'autre';
  isStoreBuild: boolean;
  /** The user's own home folder, also inside the sandbox of macOS; without "/" at its end. */
  home: string;
  /** The home folder that this process was given: the sandbox's container, or `home`. */
  processHome: string;
  username: string;
  env: Readonly<Record<string, string | undefined>>;
}

export function thisMachine(app: { readonly isStoreBuild: boolean }): Machine {
  return {
    system: isMac ? 'mac' : isWindows ? 'windows' : 'autre',
    isStoreBuild: isStoreBuild(app),
    home: realHomeDir().replace(/(?<=.)\/$/, ''),
    processHome: homedir(),
    username: systemAccount()?.username ?? process.env.USER ?? '',
    env: process.env,
  };
}
