/*
 * Checks the messages for wrong fields and the one-line summary made from them. The inputs pass
 * through the same snapshot as in the dialog, so the rules for accounts are covered too.
 */
import { expect, test } from 'vitest';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { snapshotConnectionForm } from './connection-form-state.ts';
import { type ConnectionInputs, loadConnectionForm } from './connection-inputs.ts';
import { defaultPorts } from './default-ports.ts';
import { errorSummary, profileFieldErrors } from './field-errors.ts';

const t = getTranslations();

// Each row holds a title, the inputs that differ from a valid form, and the exact errors expected.
test.each<[string, Partial<ConnectionInputs>, Record<string, string>]>([
  ['nothing wrong', {}, {}],
  [
    'blanks',
    { name: ' ', host: ' ', username: ' ' },
    { name: t.nameRequired, host: t.hostRequired, username: t.usernameRequired },
  ],
  [
    'wrong texts',
    { host: 'a b', username: 'a@b', port: 0 },
    { host: t.errHostInvalidChars, username: t.errInvalidUsername, port: 'Port 1–65535' },
  ],
  ['a missing account', { accountId: 'gone' }, { accountId: t.accountNoUsername }],
  ['no user name for VNC', { type: 'vnc', username: '' }, {}],
  [
    'a tunnel half filled in',
    { localForwards: [{ localPort: 80, remoteHost: '', remotePort: 70_000 }] },
    {
      'localForwards.0.remoteHost': t.hostRequired,
      'localForwards.0.remotePort': `${t.tunnelRemotePortLabel} 1–65535`,
    },
  ],
  ['a proxy on a reserved port', { socksPort: 80 }, { socksPort: `${t.socksProxy} 1024–65535` }],
  ['a proxy that RDP does not use', { type: 'rdp', socksPort: 80 }, {}],
])('%s', (_name, inputs, errors) => {
  // Valid as it stands, as the first row proves. The account list is empty, so the id "gone" finds
  // no account: the user name counts as empty despite "ada", and the error lands on the account
  // field.
  const valid = { ...loadConnectionForm(undefined, defaultPorts), name: 'n', host: '::1', username: 'ada' };
  expect(profileFieldErrors(snapshotConnectionForm({ ...valid, ...inputs }, [], undefined), t)).toEqual(
    errors,
  );
});

test('the summary tells what is missing before what is wrong', () => {
  // The host error stands first, yet the missing user name wins, because missing fields are looked
  // for before the first error is taken.
  expect(errorSummary({ host: t.errHostInvalidChars, username: t.usernameRequired }, t)).toBe(
    t.usernameRequired,
  );
  expect(errorSummary({ host: t.errHostInvalidChars }, t)).toBe(t.errValidationFailed(t.errHostInvalidChars));
});
