import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import type { Opener } from '../shell.ts';

/** Openers report troubles at once; some stay for as long as the program that they started. */
const troubleMs = 3_000;

const openers: Partial<Record<NodeJS.Platform, [command: string, ...options: string[]]>> = {
  darwin: ['open'],
  // No shell in between: an address may hold what a shell would take for commands.
  win32: ['rundll32', 'url.dll,FileProtocolHandler'],
};

function open(target: string): Promise<void> {
  const [command, ...options] = openers[process.platform] ?? ['xdg-open'];
  return new Promise((resolve, reject) => {
    const child = spawn(command, [...options, target], { stdio: 'ignore', detached: true });
    const timer = setTimeout(resolve, troubleMs);
    child.once('error', (error) => {
      clearTimeout(timer);
      reject(new Error(`${command}: ${error.message}`));
    });
    child.once('exit', (status) => {
      clearTimeout(timer);
      if (status === 0) resolve();
      else reject(new Error(`${command}: no program opens this (${status})`));
    });
    child.unref();
  });
}

export const systemOpener: Opener = {
  openExternal: (url) => open(url),
  async openPath(path) {
    if (!existsSync(path)) return `${path}: no such file or folder`;
    return open(path).then(
      () => '',
      (error: Error) => error.message,
    );
  },
};
