import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { RequestAnswer, RequestName } from '../../bridge/table.ts';
import { createFakeShell } from '../../desktop/fake-shell.ts';
import { RequestRegistration } from '../core/register-requests.ts';
import { createServices } from '../core/services.ts';
import { registerUserDataHandlers } from './handlers.ts';

/** The services over a folder of user data, as after a start, and a page that asks them. */
export function openUserData(userDataDir: string) {
  const shell = createFakeShell({ userDataDir });
  const services = createServices(shell);
  registerUserDataHandlers(new RequestRegistration(shell.messages, () => true), services);
  const page = shell.windows.create({
    title: '',
    width: 900,
    height: 600,
    minimumWidth: 900,
    minimumHeight: 600,
    backgroundColor: '',
    pageDir: '',
    initialValues: {},
    mayNavigate: () => false,
  });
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
