import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { RequestAnswer, RequestName } from '../../bridge/table.ts';
import { createFakeShell } from '../../desktop/fake-shell.ts';
import { registerIpcHandlers } from '../core/register-ipc-handlers.ts';
import { createServices } from '../core/services.ts';

/** The services over a folder of user data, as after a start, and a page that asks them. */
export function openUserData(userDataDir: string) {
  const shell = createFakeShell({ userDataDir });
  const services = createServices(shell);
  registerIpcHandlers(shell, services);
  const page = shell.windows.create();
  return {
    ...services,
    shell,
    ask: <Name extends RequestName>(name: Name, ...input: unknown[]) =>
      shell.messages.ask(page, name, ...input) as Promise<RequestAnswer<Name>>,
  };
}

/** Makes every write of the file fail until the answer is called. */
export function blockWrites(folder: string, fileName: string): () => void {
  const temporaryPath = join(folder, `${fileName}.tmp`);
  mkdirSync(temporaryPath);
  return () => rmSync(temporaryPath, { recursive: true });
}
