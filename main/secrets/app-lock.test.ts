/*
 * Runs the app lock, the master-password vault and the credential store together on real files in
 * a temporary folder. A restart is imitated by opening the same folder again, so a second start
 * knows just what the first one wrote to coffre.json, credentials.json and settings.json. The
 * first group covers Linux without a keyring, where secrets depend on the master password,
 * including damaged files and a lock that falls in the middle of an unlocking. The second covers
 * the lock itself: its timer, its messages to the windows, the ending of sessions and Touch ID.
 */
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { getTranslations } from '../catalog/message-catalog.ts';
import { openUserData } from '../stores/user-data-fixture.ts';
import { AppLockService } from './app-lock-service.ts';
import type { MasterVaultFile } from './master-password-vault.ts';

// Each derivation of a key takes its time, the more so beside other tests.
vi.setConfig({ testTimeout: 30_000 });

let folder: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'lock-'));
});

afterEach(() => {
  // The timer test installs fake timers; left in place, they would reach the tests that follow.
  vi.useRealTimers();
  rmSync(folder, { recursive: true });
});

const t = getTranslations();
/**
 * Has the shape that the credential requests demand of a key; a shorter name would be refused
 * before it reached the store.
 */
const profileId = '11111111-2222-3333-4444-555555555555';
const [password, newPassword] = ['master password', 'another password'];
const file = (name: string) => join(folder, name);
const read = (name: string) => readFileSync(file(name), 'utf8');
/**
 * There is one envelope for each password that opens the vault, so this count shows whether an old
 * password was really dropped.
 */
const envelopes = () => (JSON.parse(read('coffre.json')) as MasterVaultFile).enveloppes.length;

/** A start on a machine without a keyring. */
function startWithoutKeyring() {
  // Builds new services on the same folder. A master key that an earlier start holds in memory is
  // unknown to them, so they begin locked.
  const data = openUserData(folder);
  data.shell.keyring.available = false;
  data.shell.keyring.name = 'basic_text';
  return data;
}

// On other systems unlockMasterVault returns false at once and no vault is ever made, so these
// tests would have nothing to open.
describe.runIf(process.platform === 'linux')('without a keyring', () => {
  it('refuses secrets until there is a master password, then keeps them sealed by it', async () => {
    const data = startWithoutKeyring();
    const store = () => data.ask('credential.store', profileId, 'hunter2');
    expect(await store()).toEqual({ success: false, error: t.errTrousseauIndisponible, raison: 'trousseau' });
    expect(await data.ask('appLock.enable', password)).toEqual({ success: true });
    expect(await store()).toEqual({ success: true });
    // Looks through all files of the folder, not just the credentials, since the password could as
    // well leak into the settings or the vault.
    for (const name of readdirSync(folder)) expect(read(name)).not.toMatch(/hunter2|master password/);

    const restarted = startWithoutKeyring();
    expect(restarted.appLock.getIsUnlocked()).toBe(false);
    expect(restarted.credentials.retrieve(profileId)).toBeUndefined();
    expect(await restarted.ask('appLock.unlock', 'master passwore')).toEqual({
      success: false,
      error: t.errWrongPassword,
    });
    expect(await restarted.ask('appLock.unlock', password)).toEqual({ success: true });
    expect(restarted.credentials.retrieve(profileId)).toBe('hunter2');
    // This is the vault's own buffer and not a copy, so the check after the lock can see that
    // closing overwrote the key with zeros instead of merely letting go of it.
    const masterKey = restarted.masterVault.getMasterVaultKey();
    restarted.appLock.lock();
    expect(restarted.credentials.retrieve(profileId)).toBeUndefined();
    expect(masterKey?.every((byte) => byte === 0)).toBe(true);
  });

  it('opens what earlier versions stored, however the password’s accents are typed', async () => {
    // The first envelope is malformed on purpose. It has to be skipped on its own, without making
    // the whole file count as unreadable.
    writeFileSync(
      file('coffre.json'),
      '{"version":1,"enveloppes":[{"sel":1},{"sel":"AAECAwQFBgcICQoLDA0ODw==","iv":"AAECAwQFBgcICQoL",' +
        '"tag":"yALZMag+M5eA2rB+UjUKbg==","cle":"AB4vfrlxHTSYMezF4dGaG7AzAh40U6BI6UVkVSY0aY0="}]}',
    );
    const sealed = 'tolvix-coffre-v1:AAECAwQFBgcICQoLsdRKAN8reV195tTZLebthC93uG+gl/DYJA==';
    writeFileSync(file('credentials.json'), JSON.stringify({ [profileId]: sealed }));
    writeFileSync(
      file('settings.json'),
      JSON.stringify({
        appLockHash:
          '2e227qHMaC/xqO9nKYC4Ohe+HLAX4JQxpRIm/xgvljW8RKDa86x1V/W9Y2Hty/9ORKNHck5jeUbYzTQvJRh6LQ==',
        appLockSalt: 'AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8=',
      }),
    );
    const data = startWithoutKeyring();
    // The same password in two Unicode forms: 14 characters with the accent apart (NFD), 13 with
    // it joined (NFC). Both must lead to the same key. The vault is closed in between, so that the
    // second unlocking has to open it anew.
    expect(await data.masterVault.unlockMasterVault('café du matin'.normalize('NFD'))).toBe(true);
    data.masterVault.closeMasterVault();
    expect(await data.appLock.unlock('café du matin'.normalize('NFC'))).toBe(true);
    expect(data.credentials.retrieve(profileId)).toBe('hunter2é');
  });

  it.each(['open', 'closed'])(
    'keeps the secrets when the password changes while the vault is %s',
    async (state) => {
      let data = startWithoutKeyring();
      await data.appLock.enable(password);
      data.credentials.store(profileId, 'hunter2');
      // A new start has no master key in memory, so the change must first open the vault with the
      // old password.
      if (state === 'closed') data = startWithoutKeyring();
      const change = (oldPassword: string) =>
        data.ask('appLock.changePassword', { oldPassword, newPassword });
      expect((await change('wrong')).error).toBe(t.errCurrentPasswordWrong);
      expect(await change(password)).toEqual({ success: true });
      // The new envelope is added before the old one is removed, so two exist for a moment. One at
      // the end means that the old password no longer opens the vault.
      expect(envelopes()).toBe(1);
      const restarted = startWithoutKeyring();
      // The old password is tried first, on a service that is still locked; its refusal must not
      // hinder the new one.
      expect([await restarted.appLock.unlock(password), await restarted.appLock.unlock(newPassword)]).toEqual(
        [false, true],
      );
      expect(restarted.credentials.retrieve(profileId)).toBe('hunter2');
    },
  );

  it('stays shut behind the lock, whatever becomes of a password that was given meanwhile', async () => {
    const data = startWithoutKeyring();
    await data.appLock.enable(password);
    data.appLock.lock();
    const unlocking = data.appLock.unlock(password);
    // Lets the unlocking get under way before the second lock. The vault compares its count of
    // closings before and after the key derivation, and drops the key when the two differ.
    await Promise.resolve();
    data.appLock.lock();
    expect([await unlocking, data.masterVault.getMasterVaultState()]).toEqual([false, 'ferme']);

    // The very path that the vault writes to before it replaces its file. A folder in that place
    // makes the write fail, while coffre.json stays readable.
    const blocked = `${file('coffre.json')}.${process.pid}.tmp`;
    mkdirSync(blocked);
    const change = { oldPassword: password, newPassword };
    const answer = await data.ask('appLock.changePassword', change);
    expect(answer).toEqual({ success: false, error: t.errWriteFailed });
    // Changing the password had to open the vault; after the failure it must be shut again, as the
    // app is still locked.
    expect(data.masterVault.getMasterVaultState()).toBe('ferme');
  });

  it('never gives up the only key to secrets that can’t be counted or moved', async () => {
    const data = startWithoutKeyring();
    await data.appLock.enable(password);
    data.credentials.store(profileId, 'hunter2');
    // No keyring can take over the one sealed secret, so the refusal names how many would be lost.
    expect(await data.ask('appLock.disable', password)).toEqual({
      success: false,
      error: t.errCoffreDesactivation(1),
    });
    const [vault, credentials] = [read('coffre.json'), read('credentials.json')];

    // Cutting off the end breaks the JSON. The number of sealed secrets is then unknown, which
    // must not be taken for zero, hence the general error without a count.
    writeFileSync(file('credentials.json'), credentials.slice(0, -5));
    const damaged = startWithoutKeyring();
    expect(await damaged.ask('appLock.disable', password)).toEqual({ success: false, error: t.error });
    // Without the settings the app no longer knows of a password and lets a new one be set. The
    // vault must stay byte for byte the same, because the credentials still can't be read.
    rmSync(file('settings.json'));
    expect((await startWithoutKeyring().ask('appLock.enable', newPassword)).success).toBe(true);
    expect(read('coffre.json')).toBe(vault);

    writeFileSync(file('coffre.json'), 'damaged');
    const { appLock } = startWithoutKeyring();
    // A vault without a whole envelope can't take a new password, so the change is refused. The
    // app itself still unlocks, and the damaged file is left for a possible repair.
    expect(await appLock.changePassword(newPassword, password)).toBe(false);
    expect([await appLock.unlock(newPassword), read('coffre.json')]).toEqual([true, 'damaged']);
  });

  it('replaces a forgotten vault that seals nothing', async () => {
    await startWithoutKeyring().appLock.enable(password);
    // The password is forgotten but coffre.json remains. No credentials were stored, so a new
    // vault may take its place without loss.
    rmSync(file('settings.json'));
    const data = startWithoutKeyring();
    await data.ask('appLock.enable', newPassword);
    expect(data.masterVault.getMasterVaultState()).toBe('ouvert');
  });

  it('hands the secrets to a keyring that came later before the master password goes', async () => {
    const former = startWithoutKeyring();
    await former.appLock.enable(password);
    former.credentials.store(profileId, 'hunter2');
    // This start leaves the fixture's keyring switched on. The existing vault must open all the
    // same, or its secrets could not be handed over.
    const data = openUserData(folder);
    await data.appLock.unlock(password);
    expect(await data.ask('appLock.disable', password)).toEqual({ success: true });
    expect([data.credentials.retrieve(profileId), data.appLock.isEnabled()]).toEqual(['hunter2', false]);
    expect(existsSync(file('coffre.json'))).toBe(false);
  });
});

describe('locking', () => {
  // The app is still unlocked after the password has been set, which the timer test relies on.
  async function startLocked() {
    const data = openUserData(folder);
    await data.appLock.enable(password);
    return data;
  }

  it('comes after the time without activity that the settings give', async () => {
    const { appLock, settings } = await startLocked();
    vi.useFakeTimers();
    const locksAfter = (minutes: number | undefined, waited: number) => {
      settings.update({ appLockTimeoutMinutes: minutes });
      appLock.resetLockTimer();
      // Stops one millisecond short of the time, then takes the last step. For 10 minutes that is
      // 599,999 ms, still open, and 600,000 ms, locked.
      vi.advanceTimersByTime(waited * 60_000 - 1);
      const early = !appLock.getIsUnlocked();
      vi.advanceTimersByTime(1);
      return [early, !appLock.getIsUnlocked()];
    };
    expect(locksAfter(0, 100_000)).toEqual([false, false]);
    // A million minutes are 60,000,000,000 ms, beyond the 2,147,483,647 that setTimeout can hold.
    // Node would fire such a timer almost at once, so the app must still be open after a day.
    expect(locksAfter(1_000_000, 1_440)).toEqual([false, false]);
    // Without a setting the time is 10 minutes. This case comes last because it leaves the app
    // locked.
    expect(locksAfter(undefined, 10)).toEqual([false, true]);
  });

  it('wins over an unlocking that is under way, and tells every window each time', async () => {
    const { appLock, events } = await startLocked();
    const sent = vi.spyOn(events, 'broadcastToWindows');
    appLock.lock();
    const unlocking = appLock.unlock(password);
    await Promise.resolve();
    appLock.lock();
    // Two locks, two messages: the second is sent although the app was locked already.
    expect([await unlocking, appLock.getIsUnlocked(), sent.mock.calls.length]).toEqual([false, false, 2]);
    expect([await appLock.unlock(password), appLock.getIsUnlocked()]).toEqual([true, true]);
  });

  it('ends the sessions when the user wants it, even if one of them resists', async () => {
    const { masterVault, otpVault, settings, shell } = await startLocked();
    const ended: string[] = [];
    // Records the call before it throws, so the list shows that the other kinds were still ended
    // after each failure.
    const end = (kind: string) => () => {
      ended.push(kind);
      throw new Error(kind);
    };
    const appLock = new AppLockService({
      settings,
      vault: masterVault,
      otpVault,
      touchId: shell.mac.touchId,
      clearDecryptedKeyCache: () => {},
      sessions: {
        ssh: end('ssh'),
        rdp: end('rdp'),
        vnc: end('vnc'),
        serial: end('serial'),
        telnet: end('telnet'),
      },
      sendLocked: () => ended.push('told'),
    });
    appLock.lock();
    settings.update({ disconnectSessionsOnLock: true });
    appLock.lock();
    // The first lock, with the setting off, only tells the windows. The second ends the five kinds
    // of session and tells them after that.
    expect(ended).toEqual(['told', 'ssh', 'rdp', 'vnc', 'serial', 'telnet', 'told']);
  });

  it('yields to Touch ID only where the user turned it on', async () => {
    const { masterVault, otpVault, settings } = await startLocked();
    const touchId = { canPrompt: () => true, prompt: async () => {} };
    const none = () => {};
    const sessions = { ssh: none, rdp: none, vnc: none, serial: none, telnet: none };
    // The platform is given as macOS, so this runs on any system, with a prompt that agrees at
    // once.
    const appLock = new AppLockService({
      ...{ settings, vault: masterVault, otpVault, touchId, sessions },
      ...{ clearDecryptedKeyCache: none, sendLocked: none, platform: 'darwin' },
    });
    // The prompt could be shown, yet it is not used until the setting allows it.
    expect([await appLock.unlockBiometric(), appLock.getIsUnlocked()]).toEqual(['unavailable', false]);
    settings.update({ touchIdEnabled: true });
    expect([await appLock.unlockBiometric(), appLock.getIsUnlocked()]).toEqual(['ok', true]);
  });
});
