/*
 * Exercises the vault both directly and through its requests, on real files in a temporary folder.
 * Each test starts with a new, unlocked vault made by the setup. A second openUserData or OtpVault
 * on the same folder plays a restarted program or another platform, as it shares the file but none
 * of the memory.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { OtpToken, OtpTokenInput } from '../../model/otp.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { blockWrites, openUserData } from '../stores/user-data-fixture.ts';
import { OtpVault } from './otp-vault.ts';

let folder: string;
let path: string;
let data: ReturnType<typeof openUserData>;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'otp-'));
  path = join(folder, 'otp-vault.json');
  data = openUserData(folder);
  // Creating leaves the vault open, so tests can add entries without unlocking first.
  await data.otpVault.createVault('vault password');
});

afterEach(() => {
  // Tests that fake the clock don't restore it themselves.
  vi.useRealTimers();
  rmSync(folder, { recursive: true });
});

const t = getTranslations();
const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
/**
 * Reads anew at each call, so calls before and after a change can be compared.
 */
const file = () => JSON.parse(readFileSync(path, 'utf8')) as Record<string, string>;

describe('codes', () => {
  // 70 characters, enough for the longest key below, which takes 64.
  const seed = '1234567890'.repeat(7);
  // Joins the bytes into one row of bits, cuts it into fives and fills the last group with zeros.
  // 20 bytes are 160 bits and give exactly 32 letters; 32 bytes are 256 bits, so the 52nd letter
  // holds one bit and four zeros.
  const base32 = (text: string) => {
    const bits = [...Buffer.from(text)].map((byte) => byte.toString(2).padStart(8, '0')).join('');
    const letters = bits.match(/.{1,5}/g)?.map((five) => Number.parseInt(five.padEnd(5, '0'), 2)) ?? [];
    return letters.map((letter) => 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567'[letter]).join('');
  };

  // The three codes of a row stand in the order SHA1, SHA256, SHA512, the order in which the
  // entries are added below.
  it.each([
    [59, '94287082', '46119246', '90693936'],
    [1_111_111_109, '07081804', '68084774', '25091201'],
    [1_234_567_890, '89005924', '91819424', '93441116'],
    [20_000_000_000, '65353130', '77737706', '47863826'],
  ])('are those of RFC 6238 at second %i', (seconds, ...codes) => {
    // Fakes the date alone, so real timers keep running.
    vi.useFakeTimers({ now: seconds * 1000, toFake: ['Date'] });
    const algorithms = ['SHA1', 'SHA256', 'SHA512'] as const;
    for (const [index, algorithm] of algorithms.entries()) {
      // The key is as long as the hash's output: 20, 32 or 64 bytes.
      const key = base32(seed.slice(0, [20, 32, 64][index]));
      data.otpVault.add({ issuer: algorithm, secret: key, algorithm, digits: 8 });
    }
    expect(data.otpVault.generateAll().map(({ code }) => code)).toEqual(codes);
  });

  it('count down from the whole period to one second', () => {
    data.otpVault.add({ issuer: 'a', secret });
    // Second 60 starts a window of 30 and leaves all 30; second 89 is 29 into it and leaves 1.
    const remaining = [60, 89].map((seconds) => {
      vi.useFakeTimers({ now: seconds * 1000, toFake: ['Date'] });
      return data.otpVault.generateAll()[0]?.remaining;
    });
    expect(remaining).toEqual([30, 1]);
  });
});

describe('the file', () => {
  it('shows nothing of the entries, and opens with the password alone', async () => {
    const add = (issuer: string) =>
      data.ask('otp.add', { issuer, account: 'me', secret: ` ${secret.toLowerCase()}` });
    // The secret goes in with a leading blank and in lower case, yet is expected below in its
    // normal form.
    const token = (await add('Bank')).data as OtpToken;
    const before = file();
    await data.ask('otp.update', token.id, { folder: 'private' });
    // Saving an entry keeps the salt, as the key stays the same, but seals with a new iv.
    expect(file()).toMatchObject({ version: 1, salt: before.salt });
    expect(file().iv).not.toBe(before.iv);
    // The mask takes the file type out of the mode and leaves the permissions: read and write for
    // the owner alone.
    expect(statSync(path).mode & 0o777).toBe(0o600);
    expect(readFileSync(path, 'utf8')).not.toMatch(new RegExp(`Bank|${secret}`));
    // Shares only the folder with the first one, so whatever it shows must come from the file.
    const restarted = openUserData(folder);
    expect(await restarted.ask('otp.unlock', 'vault passwore')).toEqual({
      success: false,
      error: t.errWrongPassword,
    });
    expect((await restarted.ask('otp.getAll')).data).toEqual([]);
    expect(await restarted.ask('otp.unlock', 'vault password')).toEqual({ success: true });
    expect((await restarted.ask('otp.getAll')).data).toMatchObject([
      { issuer: 'Bank', secret, folder: 'private' },
    ]);
  });

  it('changes its password and salt together', async () => {
    const { salt } = file();
    const change = (oldPassword: string) =>
      data.ask('otp.changePassword', { oldPassword, newPassword: 'new password' });
    expect(await change('wrong')).toEqual({ success: false, error: t.errOldPasswordWrong });
    expect(file().salt).toBe(salt);
    expect(await change('vault password')).toEqual({ success: true });
    expect(file().salt).not.toBe(salt);
    data.otpVault.lock();
    // The awaits run in order: the old password fails first, then the new one opens the vault.
    expect([
      await data.otpVault.unlock('vault password'),
      await data.otpVault.unlock('new password'),
    ]).toEqual([false, true]);
  });

  it('stays as it is, with the entries in memory, when it can’t be written', async () => {
    const token = data.otpVault.add({ issuer: 'a', secret }) as OtpToken;
    const before = readFileSync(path, 'utf8');
    blockWrites(folder, 'otp-vault.json');
    // Has to yield an entry, since an import of nothing writes nothing and so could not fail.
    const entries = [{ type: 'totp', info: { secret } }];
    // Kept as functions, so that each request starts only when the one before has been refused.
    const requests = [
      () => data.ask('otp.add', { issuer: 'b', secret }),
      () => data.ask('otp.delete', token.id),
      () => data.ask('otp.import', { format: 'aegis', content: JSON.stringify({ entries }) }),
      () => data.ask('otp.changePassword', { oldPassword: 'vault password', newPassword: 'new password' }),
    ];
    for (const request of requests) await expect(request).rejects.toThrow(t.errWriteFailed);
    expect(data.otpVault.getAll()).toEqual([token]);
    expect(readFileSync(path, 'utf8')).toBe(before);
  });

  it('gives way to an imported one and stays beside it', async () => {
    // Taken before the next entry is added, so the imported and the former file differ.
    const imported = data.otpVault.exportVault() as string;
    data.otpVault.add({ issuer: 'a', secret });
    const former = readFileSync(path, 'utf8');
    data.otpVault.installImportedVault(imported);
    expect(data.otpVault.isLocked()).toBe(true);
    expect([readFileSync(path, 'utf8'), readFileSync(`${path}.bak`, 'utf8')]).toEqual([imported, former]);
  });
});

describe('locking', () => {
  it('comes by itself five minutes after the last use', () => {
    vi.useFakeTimers();
    // The timer set in the setup is a real one; this replaces it with one that the fake clock
    // drives.
    data.otpVault.resetLockTimer();
    vi.advanceTimersByTime(299_999);
    // Starts the five minutes again. Without it, the vault would lock one millisecond into the
    // second advance.
    data.otpVault.generateAll();
    vi.advanceTimersByTime(299_999);
    expect(data.otpVault.isLocked()).toBe(false);
    vi.advanceTimersByTime(1);
    expect(data.otpVault.isLocked()).toBe(true);
  });

  it('wins over an unlocking that is under way', async () => {
    data.otpVault.lock();
    const unlocking = data.otpVault.unlock('vault password');
    // Lets the queued unlocking start and note the lock count. Had the second lock come before
    // that, the unlocking would have counted it already and gone through.
    await Promise.resolve();
    data.otpVault.lock();
    expect([await unlocking, data.otpVault.isLocked()]).toEqual([false, true]);
  });
});

// A row without fields is a link that must be refused. The third row shows that escaped colons are
// decoded before the label is split, and that 7 digits and a period of 0 become 6 and 30.
it.each<[string, Partial<OtpTokenInput> | undefined]>([
  [
    `totp/Issuer:account?secret=${secret.toLowerCase()}`,
    { issuer: 'Issuer', account: 'account', secret, algorithm: 'SHA1', digits: 6, period: 30 },
  ],
  [
    `totp/account?secret=${secret}&issuer=My%20Bank&digits=8&period=60&algorithm=sha-256`,
    { issuer: 'My Bank', account: 'account', algorithm: 'SHA256', digits: 8, period: 60 },
  ],
  [
    `totp/A%3Ab%3Ac?secret=${secret}&digits=7&period=0`,
    { issuer: 'A', account: 'b:c', digits: 6, period: 30 },
  ],
  [`totp/a?secret=${secret}&algorithm=SHA224`, undefined],
  ['totp/a?secret=A1', undefined],
  [`totp/%zz?secret=${secret}`, undefined],
])('reads the link otpauth://%s', (link, fields) => {
  const parsed = data.otpVault.parseUri(`otpauth://${link}`);
  if (fields) expect(parsed).toMatchObject(fields);
  else expect(parsed).toBeUndefined();
});

it('imports what gives time-based codes and counts the rest', async () => {
  const uri = `otpauth://totp/a:b?secret=${secret}`;
  // Four lines: a link with a carriage return, a blank one that isn't counted, the link again,
  // which is imported a second time, and one that is skipped.
  const uris = await data.ask('otp.import', { format: 'uri', content: `${uri}\r\n\n${uri}\nnot a link` });
  expect(uris.data).toMatchObject({ imported: 2, skipped: 1 });
  const info = { secret, algo: 'SHA1', digits: 6, period: 30 };
  const entries = [
    { type: 'totp', name: 'n', issuer: 'i', info },
    { type: 'hotp', name: 'n', issuer: 'i', info },
    { type: 'totp', name: 'n', issuer: 'i', info: { ...info, algo: 'SHA224' } },
  ];
  const aegis = (document: unknown) => data.otpVault.importFromAegis(JSON.stringify(document));
  expect(aegis({ db: { entries } })).toMatchObject({
    imported: 1,
    skipped: 2,
    tokens: [{ issuer: 'i', account: 'n' }],
  });
  // Here db is a string and not an object, so there are no entries to count, not even as skipped.
  expect(aegis({ db: 'encrypted' })).toEqual({ imported: 0, skipped: 0, tokens: [] });
  data.otpVault.lock();
  // While locked, nothing is counted either.
  expect(data.otpVault.importFromUris([uri])).toEqual({ imported: 0, skipped: 0, tokens: [] });
});

it('forgets the password behind Touch ID once it no longer opens the vault', async () => {
  const { keyring } = data.shell;
  const touchId = { canPrompt: () => true, prompt: async () => {} };
  // Names the platform, so that the Touch ID paths run on any system.
  const vault = new OtpVault({ path, keyring, touchId, platform: 'darwin' });
  expect(await vault.enableBiometric('vault password')).toBe('ok');
  expect([await vault.unlockBiometric(), vault.isLocked()]).toEqual(['ok', false]);
  // Done by the other vault object; both derive the same key path from the folder, so the removal
  // is visible here.
  await data.otpVault.changePassword('vault password', 'new password');
  expect(existsSync(vault.getBiometricKeyPath())).toBe(false);
  await vault.enableBiometric('vault password');
  // The first try finds that the stored password no longer fits and removes it, which is why the
  // second finds none.
  expect([await vault.unlockBiometric(), await vault.unlockBiometric()]).toEqual(['wrong-key', 'no-key']);
  expect((await data.ask('otp.unlockBiometric')).error).toBe(t.errTouchIdUnavailable);
});

it.each<[Record<string, unknown>, string]>([
  [{ secret: 'A1' }, t.errOtpSecretInvalid],
  [{ secret: '  ', period: 9 }, t.errOtpSecretInvalid],
  [{ digits: 7 }, 'digits'],
  [{ period: 121 }, 'period'],
])('refuses an entry with %o', async (fields, message) => {
  const answer = await data.ask('otp.add', { issuer: 'a', secret, ...fields });
  expect(answer.error).toContain(message);
});

it('leaves a damaged entry out of the codes and shows the others', async () => {
  // Adding straight to the vault goes round the request's schema, which would refuse this secret.
  data.otpVault.add({ issuer: 'damaged', secret: '!' });
  const { id } = data.otpVault.add({ issuer: 'sound', secret }) as OtpToken;
  expect(data.otpVault.generateAll()).toMatchObject([{ tokenId: id }]);
  writeFileSync(path, 'damaged');
  data.otpVault.lock();
  // A file that can't be opened still counts as a vault and must not be replaced.
  expect(await data.ask('otp.createVault', 'vault password')).toEqual({
    success: false,
    error: t.errVaultExists,
  });
});
