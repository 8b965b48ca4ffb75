import type { Locator, Page } from 'playwright-core';
import type { RunningApplication } from './application.ts';
import type { TestAccount, TestServer } from './openssh-server.ts';

/** The emulator draws each row of its screen as one element. */
export function terminalScreen(page: Page): Locator {
  return page.locator('.xterm-rows:visible').first();
}

/** Waits until the terminal has drawn a text. */
export async function terminalShows(page: Page, text: string | RegExp, timeout = 30_000): Promise<void> {
  await page.locator('.xterm-rows:visible').filter({ hasText: text }).first().waitFor({ timeout });
}

/** The same prompt on every server, for its configuration. */
export const plainShell = `ForceCommand env PS1='ready$ ' /bin/sh -i`;

export interface SshTerminalOptions {
  /** The profile's. */
  name?: string;
  server: TestServer;
  /** A test's own: what people's shells do at their start can take any time. */
  account: TestAccount;
  privateKeyPath: string;
  /** What the server asks for besides the key. */
  secondFactor?: string;
}

/** Answers the dialog that asks for a second factor. */
export async function answerPrompt(page: Page, answer: string): Promise<void> {
  const dialog = page.getByRole('dialog', { name: 'Two-factor authentication' });
  await dialog.getByLabel('Password:').fill(answer);
  await page.keyboard.press('Enter');
}

/** Saves a profile for the server, connects it as a person would and waits for its `plainShell`. */
export async function openSshTerminal(
  application: RunningApplication,
  { name = 'Test server', server, account, privateKeyPath, secondFactor }: SshTerminalOptions,
): Promise<void> {
  await application.api.profile.create({
    name,
    type: 'ssh',
    host: server.host,
    port: server.port,
    username: account.name,
    authMethod: 'privateKey',
    privateKeyPath,
  });
  // The page reads the profiles when it starts.
  await application.restart();
  const { page } = application;
  await page.getByRole('treeitem', { name }).dblclick();
  await page.getByRole('button', { name: 'Trust and continue' }).click();
  if (secondFactor) await answerPrompt(page, secondFactor);
  await terminalShows(page, 'ready$');
}
