/*
 * Runs the opener against a shell script that stands in for `xdg-open` and logs what it is given.
 * The cases are a plain success, a refusal, a missing path and a missing program.
 */
import { chmod, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, vi } from 'vitest';
import { systemOpener } from './opener.ts';

it.runIf(process.platform === 'linux')(
  'hands addresses over untouched, and tells when nobody takes them',
  async () => {
    const folder = await mkdtemp(join(tmpdir(), 'opener-'));
    const opened = join(folder, 'opened');
    // Exits with 3 for mail addresses, which the opener must report as a failure.
    const script = `#!/bin/sh\necho "$*" >> ${opened}\ncase "$1" in mailto:*) exit 3;; esac\n`;
    await writeFile(join(folder, 'xdg-open'), script);
    await chmod(join(folder, 'xdg-open'), 0o755);
    // The folder comes first, so that the script is found before an installed `xdg-open`.
    vi.stubEnv('PATH', `${folder}:${process.env.PATH}`);

    // A shell would act on `&` and `$(id)`; the log must show them unchanged.
    const address = 'https://example.org/?a=1&b=$(id)';
    await systemOpener.openExternal(address);
    expect(await systemOpener.openPath(folder)).toBe('');
    expect(await readFile(opened, 'utf8')).toBe(`${address}\n${folder}\n`);
    await expect(systemOpener.openExternal('mailto:help@example.org')).rejects.toThrow(
      'no program opens this',
    );
    expect(await systemOpener.openPath(join(folder, 'missing'))).toContain('no such file or folder');

    vi.stubEnv('PATH', '/nowhere');
    await expect(systemOpener.openExternal(address)).rejects.toThrow('xdg-open');
    vi.unstubAllEnvs();
    await rm(folder, { recursive: true });
  },
);
