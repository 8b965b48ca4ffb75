/*
 * Sends requests to the application handlers through a fake shell, as a page would, and compares
 * the answers with what the shell recorded. The clipboard for remote machines, the sharing
 * settings and the support mail are also called directly, because there the platform, the system
 * version or a failure has to be chosen. Shell and window are new for each test.
 */
import { beforeEach, expect, test } from 'vitest';
import type { RequestName } from '../../../bridge/table.ts';
import { createFakeShell, type FakeShell } from '../../../desktop/fake-shell.ts';
import type { FakeWindow } from '../../../desktop/fake-window.ts';
import { EventDelivery } from '../event-delivery.ts';
import { RequestRegistration } from '../register-requests.ts';
import { registerAppHandlers } from './application-handlers.ts';
import { readClipboardForSync } from './clipboard-for-sync.ts';
import { openSharingSettings } from './open-with-system.ts';
import { sendSupportMail } from './support-mail.ts';

let shell: FakeShell;
let window: FakeWindow;
/**
 * Reads shell and window at the time of the call, so it uses those that beforeEach has just made.
 */
const ask = (name: RequestName, ...input: unknown[]) => shell.messages.ask(window, name, ...input);

beforeEach(() => {
  shell = createFakeShell();
  window = shell.windows.create();
  registerAppHandlers(new RequestRegistration(shell.messages, () => false), {
    shell,
    events: new EventDelivery(shell.windows),
    keyringState: () => ({ sur: true, moteur: 'secret_service', coffre: 'aucun' }),
  });
});

test('a confirmation shows its first line as the question and waits for the right button', async () => {
  // Queues the answer of the user: index 0 is the confirming button, which makes data true.
  shell.dialogs.choices.push(0);
  // The text splits into three lines: the first becomes the message, the other two are joined
  // again as the detail. Being destructive moves the default button from 0 to 1, which is
  // "Annuler".
  expect(await ask('app.confirm', { texte: 'Supprimer ?\nPour\ntoujours', destructif: true })).toEqual({
    success: true,
    data: true,
  });
  expect(shell.dialogs.shown).toMatchObject([
    {
      options: {
        ...{ message: 'Supprimer ?', detail: 'Pour\ntoujours', buttons: ['OK', 'Annuler'] },
        ...{ defaultButton: 1, cancelButton: 1 },
      },
      over: window,
    },
  ]);
  // In turn: a text that is too long, a key that the schema doesn't know, an empty text and no
  // input at all.
  for (const refused of [{ texte: 'x'.repeat(4001) }, { texte: 'x', autre: 1 }, { texte: '' }, undefined]) {
    expect(await ask('app.confirm', refused)).toEqual({ success: false, error: 'Parametres invalides' });
  }
  // Still the one box from above, so the refused requests opened none.
  expect(shell.dialogs.shown).toHaveLength(1);
});

test('only addresses of the web and of mail are handed to the system', async () => {
  const answers = [];
  // The file address parses but has a scheme that is not allowed; "nowhere" has no scheme and 7 is
  // no text, so both count as invalid.
  for (const address of ['https://a.example/x', 'mailto:a@b.example', 'file:///etc/passwd', 'nowhere', 7]) {
    answers.push(await ask('system.openExternal', address));
  }
  expect(answers).toEqual([
    { success: true },
    { success: true },
    { success: false, error: 'scheme_denied' },
    { success: false, error: 'invalid_url' },
    { success: false, error: 'invalid_url' },
  ]);
  expect(shell.opener.opened).toEqual(['https://a.example/x', 'mailto:a@b.example']);
});

test('what a password manager copied stays on this machine', async () => {
  shell.clipboard.text = 'secret';
  expect(await readClipboardForSync(shell.clipboard, 'linux')).toEqual({ success: true, data: 'secret' });
  // The text stays the same; the additional format alone makes the answer empty and concealed.
  shell.clipboard.formats.push('x-kde-passwordManagerHint');
  const withheld = { success: true, data: '', concealed: true };
  expect(await readClipboardForSync(shell.clipboard, 'linux')).toEqual(withheld);
  // Reading for the page itself ignores the hint: only the reading meant for a remote machine
  // withholds the text.
  expect(await ask('clipboard.readText')).toEqual({ success: true, data: 'secret' });
  shell.clipboard.failure = new Error('no clipboard');
  // No formats are listed for this platform, so the failure comes from the clipboard itself. It
  // gives the same answer as a concealed text, not an error.
  expect(await readClipboardForSync(shell.clipboard, 'freebsd')).toEqual(withheld);
});

test('the theme is one that the system knows', async () => {
  // "high-contrast" is a theme of the application that the system has no source for, and it maps
  // to "dark".
  for (const [asked, source] of [
    ['light', 'light'],
    ['high-contrast', 'dark'],
    ['system', 'system'],
  ]) {
    await ask('app.setTheme', asked);
    expect(await ask('app.getTheme')).toMatchObject({ data: { themeSource: source } });
  }
});

test('the sharing settings open where this macOS has them', async () => {
  // Versions 12.7 and 14.1 lie on either side of the change of address, so each must open a
  // different one.
  await openSharingSettings(shell.opener, true, '12.7');
  await openSharingSettings(shell.opener, true, '14.1');
  expect(shell.opener.opened).toEqual([
    'x-apple.systempreferences:com.apple.preferences.sharing',
    'x-apple.systempreferences:com.apple.Sharing-Settings.extension',
  ]);
  expect(await openSharingSettings(shell.opener, false)).toEqual({ success: false, error: 'unsupported' });
});

test('without a mail program the user gets the support address and what to tell', async () => {
  const mail = { sujet: 'Un problème & plus', titreRepli: 'Signaler' };
  expect(await sendSupportMail(shell, mail)).toBe(true);
  // Parsing the address again shows that the "&" in the subject was encoded; otherwise the subject
  // would end there.
  const { searchParams } = new URL(shell.opener.opened[0] ?? '');
  expect(searchParams.get('subject')).toBe('Un problème & plus');
  expect(searchParams.get('body')).toContain('Distribution : dev');

  // From here the opener fails, so the address goes to the clipboard and the details into a
  // message box.
  shell.opener.failure = 'no program';
  expect(await sendSupportMail(shell, mail)).toBe(false);
  expect(shell.clipboard.text).toContain('@');
  expect(shell.dialogs.shown[0]).toMatchObject({ options: { title: 'Signaler' }, over: window });
  expect(shell.dialogs.shown[0]?.options).toHaveProperty(
    'detail',
    expect.stringContaining('Version : 1.0.0'),
  );
});
