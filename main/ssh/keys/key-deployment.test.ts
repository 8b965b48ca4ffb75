import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { deployKey, type RemoteCommands } from './key-deployment.ts';

const blob = 'AAAAC3NzaC1lZDI1NTE5AAAAIGPUl0kxPlQYDGvaYsyvEEgQY06z1kI0Hb+sQn7CW8XD';

let home: string;
beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'account-'));
});
afterEach(() => rmSync(home, { recursive: true }));

/** Runs the command as a server would: by the login shell, in the account's own home. */
const account: RemoteCommands = {
  execCommand: (_session, command) =>
    new Promise((resolve) => {
      const shell = spawn('bash', ['-c', command], { env: { PATH: process.env.PATH, HOME: home } });
      const output = { stdout: '', stderr: '' };
      shell.stdout.on('data', (chunk) => {
        output.stdout += chunk;
      });
      shell.stderr.on('data', (chunk) => {
        output.stderr += chunk;
      });
      shell.on('close', (code) => resolve({ ...output, code }));
    }),
};
const authorizedKeys = () => readFileSync(join(home, '.ssh/authorized_keys'), 'utf8');

test('adds a key once, on a line of its own', async () => {
  const key = `ssh-ed25519   ${blob} l'é\t$(touch x)\n"clé"`;
  const line = `ssh-ed25519 ${blob} le $(touch x) "cle"\n`;
  expect(await deployKey(account, 's', key)).toEqual({ already: false });
  expect(await deployKey(account, 's', key)).toEqual({ already: true });
  expect(authorizedKeys()).toBe(line);
  const modes = ['.ssh', '.ssh/authorized_keys'].map((path) => statSync(join(home, path)).mode & 0o777);
  expect(modes).toEqual([0o700, 0o600]);

  writeFileSync(join(home, '.ssh/authorized_keys'), 'other key');
  await deployKey(account, 's', key);
  expect(authorizedKeys()).toBe(`other key\n${line}`);
});

test('takes nothing but the script’s own word for done', async () => {
  const ending = (end: object): RemoteCommands => ({
    execCommand: async () => ({ stdout: '', stderr: '', code: 0, ...end }),
  });
  const key = `ssh-ed25519 ${blob}`;
  const lost = deployKey(ending({ sansCode: true }), 's', key);
  await expect(lost).rejects.toThrow(getTranslations().errConnReset);
  await expect(deployKey(ending({ code: 3 }), 's', key)).rejects.toThrow('exit 3');

  mkdirSync(join(home, '.ssh/authorized_keys'), { recursive: true });
  await expect(deployKey(account, 's', key)).rejects.toThrow('authorized_keys');
});

test.each(["ssh-ed25519 AAAA' x", 'ssh-ed25519', `ssh-rsa ${blob}`])('refuses "%s"', async (key) => {
  const never = { execCommand: () => Promise.reject(new Error('sent')) };
  await expect(deployKey(never, 's', key)).rejects.toThrow(getTranslations().errKeyDeployInvalidKey);
});
