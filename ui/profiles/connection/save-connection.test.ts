/*
 * Checks what saving the connection form does when the profile is refused, when its password can't
 * be stored, and when a stored password should stay or go. Each test sets the answers of the
 * mocked `api` calls, runs `save`, then looks at the returned error, at whether `onSaved` was
 * called, and at the toasts or credential calls.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { ToastStore } from '../../shell/notifications/toast-store.ts';
import { snapshotConnectionForm } from './connection-form-state.ts';
import { type ConnectionInputs, loadConnectionForm } from './connection-inputs.ts';
import { defaultPorts } from './default-ports.ts';
import { saveConnection } from './save-connection.ts';

const t = getTranslations();
const saved = { success: true, data: { id: 'id' } };
const requests = {
  create: vi.fn(),
  update: vi.fn(),
  store: vi.fn(),
  delete: vi.fn(),
};

afterEach(() => {
  vi.unstubAllGlobals();
  // This drops the answers as well as the recorded calls; the mocks are shared, so a refusal set
  // by one test would otherwise reach the next.
  vi.resetAllMocks();
  ToastStore.getState().clear();
});

/**
 * Saves a new profile's form with the password 'pw' and `inputs` laid over it. With an `editedId`
 * the same form goes to `update` instead of `create`.
 */
async function save(inputs: Partial<ConnectionInputs>, editedId?: string) {
  const { create, update, store } = requests;
  vi.stubGlobal('api', {
    profile: { create, update, getAll: async () => ({ success: true, data: [] }) },
    credential: { store, delete: requests.delete },
  });
  // One object serves as form inputs and as typed secrets, so an override such as `password: ''`
  // reaches both.
  const secrets = { ...loadConnectionForm(undefined, defaultPorts), password: 'pw', ...inputs };
  const onSaved = vi.fn();
  const error = await saveConnection({
    ...{ form: snapshotConnectionForm(secrets, [], undefined), secrets, editedId, onSaved },
  });
  return { error, isSaved: onSaved.mock.calls.length > 0 };
}

test('a refused profile keeps the form open and stores no secret', async () => {
  requests.create.mockResolvedValue({ success: false, error: 'disk full' });
  expect(await save({})).toEqual({ error: 'disk full', isSaved: false });
  expect(requests.store).not.toHaveBeenCalled();
});

// A refusal for 'trousseau' is told in translated words, a thrown error by its own message. Either
// way the save counts as done, because the profile already exists.
test.each([
  ['refuses it', async () => ({ success: false, raison: 'trousseau' }), t.secretSansTrousseauMotDePasse],
  ['fails', async () => Promise.reject(new Error('gone')), 'gone'],
])('a profile is kept without its password when the keyring %s', async (_case, store, message) => {
  requests.create.mockResolvedValue(saved);
  requests.store.mockImplementation(store);
  expect(await save({})).toEqual({ error: undefined, isSaved: true });
  expect(ToastStore.getState().toasts).toMatchObject([{ title: t.profilEnregistreSansMotDePasse, message }]);
});

// No reset happens between the two saves, so `delete` has to be checked before the second one; the
// last check on `store` covers both.
test('an empty password leaves the stored one, and an unchecked box deletes it', async () => {
  requests.update.mockResolvedValue(saved);
  await save({ password: '' }, 'id');
  expect(requests.delete).not.toHaveBeenCalled();
  await save({ savePassword: false }, 'id');
  expect(requests.delete).toHaveBeenCalledWith('id');
  expect(requests.store).not.toHaveBeenCalled();
});
