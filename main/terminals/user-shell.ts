/*
 * Picks the program and arguments for a local shell from the environment, the account and a fixed
 * fallback, in that order outside Windows.
 */
import { isAbsolute } from 'node:path';
import { systemAccount } from '../core/platform.ts';

export interface UserShell {
  program: string;
  arguments: string[];
}

/** The shell that the user's own terminals start. */
export function userShell(
  environment: Readonly<NodeJS.ProcessEnv>,
  platform: NodeJS.Platform,
  loginShell = systemLoginShell,
): UserShell {
  if (platform === 'win32') {
    // `||` also passes over an empty variable.
    const program = environment.COMSPEC || 'powershell.exe';
    return { program, arguments: /powershell/i.test(program) ? ['-NoLogo'] : [] };
  }
  const fallback = platform === 'darwin' ? '/bin/zsh' : '/bin/sh';
  return { program: environment.SHELL || loginShell() || fallback, arguments: [] };
}

function systemLoginShell(): string | undefined {
  const shell = systemAccount()?.shell;
  // A relative path counts as no shell, which leads to the fallback.
  return shell && isAbsolute(shell) ? shell : undefined;
}
