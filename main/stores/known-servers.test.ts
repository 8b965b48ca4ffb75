/*
 * Checks how trust in SSH, VNC and FTPS servers is given, remembered and withdrawn, with real
 * files in a temporary folder and scripted dialogs. Each test starts on an empty folder; opening
 * the same folder again plays a restart, which knows only what the disk holds. Answers are queued
 * in `choices` and used up in order, one per dialog, while `shown` collects the dialogs. Button 1
 * accepts, and a dialog without a queued answer counts as refused.
 */
import { execFileSync } from 'node:child_process';
import { X509Certificate } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { getTranslations } from '../catalog/message-catalog.ts';
import { onDataChanged } from '../core/change-notification.ts';
import { certificateIdentity } from './certificate-identity.ts';
import { blockWrites, openUserData } from './user-data-fixture.ts';

let folder: string;
let data: ReturnType<typeof openUserData>;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'servers-'));
  data = openUserData(folder);
});

afterEach(() => rmSync(folder, { recursive: true }));

const [host, port] = ['server.example.org', 5900] as const;
const key = Buffer.from('abc');
const otherKey = Buffer.from('other');
const t = getTranslations();
const file = (name: string) => join(folder, name);

describe('SSH host keys', () => {
  it('have one entry for each host and port, whatever the algorithm', async () => {
    const { ssh } = data.identities;
    // This is the SHA-256 digest of the text abc in base64, without the padding sign at the end.
    expect(ssh.getFingerprint(key)).toBe('SHA256:ungWv48Bz+pBQUDeXa4iI7ADYaOWF3qctBD/YfIAFa0');
    ssh.trust(host, 22, 'ssh-ed25519', key);
    ssh.trust(host, 2222, 'ssh-ed25519', key);
    // The third call meets an entry for port 22 and replaces it though the algorithm differs, so
    // the first key then counts as changed. Port 2222 keeps its own entry.
    ssh.trust(host, 22, 'ssh-rsa', otherKey);
    expect([ssh.verify(host, 22, key), ssh.verify(host, 22, otherKey), ssh.verify('x', 22, key)]).toEqual([
      'changed',
      'trusted',
      'unknown',
    ]);
    // Read through a second opening, so that this proves what was written and not what is in
    // memory.
    expect(openUserData(folder).identities.ssh.getAll()).toMatchObject([
      { port: 22, algorithm: 'ssh-rsa' },
      { port: 2222 },
    ]);
    let changes = 0;
    const stop = onDataChanged(() => changes++);
    // Removing an unknown host still succeeds and announces one change.
    await data.ask('knownHosts.remove', { host: 'never seen', port: 22 });
    stop();
    expect(changes).toBe(1);

    const unblock = blockWrites(folder, 'known_hosts.json');
    // The same removal is tried twice. The refused one must leave the entry in place, and the
    // second must take it out of the file.
    const remove = () => data.ask('knownHosts.remove', { host, port: 22 });
    expect(await remove()).toEqual({ success: false, error: t.errWriteFailed });
    unblock();
    expect(await remove()).toEqual({ success: true });
    expect(openUserData(folder).identities.ssh.getAll()).toMatchObject([{ port: 2222 }]);
  });

  it('ask twice for two connections, trust only on the second button, and last without a file', async () => {
    const { ssh } = data.identities;
    // Written after the stores were opened: the file is read when an identity is first asked for.
    writeFileSync(file('known_hosts.json'), 'damaged');
    // The first question is accepted and the second refused. Two SSH connections made at once
    // don't share an answer, unlike the VNC and FTPS questions below.
    data.shell.dialogs.choices.push(1, 0);
    const ask = () => ssh.promptUser(host, 22, 'ssh-rsa', key, 'unknown');
    expect(await Promise.all([ask(), ask()])).toEqual([true, false]);
    expect(data.shell.dialogs.shown[0]?.options).toMatchObject({
      type: 'info',
      defaultButton: 1,
      cancelButton: 0,
    });
    // The accepted key stays trusted in memory although the damaged file refuses the write, and
    // refusing the second question doesn't take that trust back.
    expect(ssh.verify(host, 22, key)).toBe('trusted');
    expect(readFileSync(file('known_hosts.json'), 'utf8')).toBe('damaged');
    // No answer is left in the queue, so this third dialog is refused. For a changed key the
    // default button is the refusing one, where an unknown key has the accepting one.
    await ssh.promptUser(host, 22, 'ssh-rsa', otherKey, 'changed');
    expect(data.shell.dialogs.shown[2]?.options).toMatchObject({
      type: 'warning',
      defaultButton: 0,
      detail: expect.stringContaining(ssh.getFingerprint(otherKey)),
    });
    expect(ssh.verify(host, 22, key)).toBe('trusted');
  });
});

describe('VNC identities', () => {
  it('are pinned for each security type, and share one question', async () => {
    const { vnc } = data.identities;
    const legacy = { host, port, fingerprint: vnc.getFingerprint(key), addedAt: '' };
    // The first record has no security type and must still be read. The second has its port as
    // text, so it is dropped without making the whole file unreadable.
    writeFileSync(file('vnc_known_servers.json'), JSON.stringify([legacy, { host, port: '5900' }]));
    expect([
      vnc.verify(host, port, key),
      vnc.verify(host, port, otherKey),
      vnc.verify(host, port, key, 19),
    ]).toEqual(['trusted', 'changed', 'typeChange']);
    // One answer for two simultaneous calls: if each opened its own dialog, the second would find
    // the queue empty and be refused.
    data.shell.dialogs.choices.push(1);
    const ask = () => vnc.approuver(host, port, otherKey, 19, 'server');
    const answer = { approuve: true, persiste: true };
    expect(await Promise.all([ask(), ask()])).toEqual([answer, answer]);
    expect(data.shell.dialogs.shown).toHaveLength(1);
    // The record without a security type comes back as type 6, and the approval added 19 beside it
    // instead of replacing it.
    expect(vnc.getAll().map((entry) => entry.securityType)).toEqual([6, 19]);
    data.shell.dialogs.choices.push(1);
    expect(await vnc.approuverDeclassement(host, port)).toBe(true);
    // Accepting the downgrade forgets the pins of this address, so the next contact starts afresh.
    expect(vnc.estEpingle(host, port)).toBe(false);
  });

  it('tell the truth about a file that can’t be read or written', async () => {
    const { vnc } = data.identities;
    const unblock = blockWrites(folder, 'vnc_known_servers.json');
    // A first contact is approved without a question. `persiste` tells that the pin didn't reach
    // the disk, and it isn't kept in memory either, so the server is still unknown afterwards.
    expect(await vnc.approuver(host, port, key)).toEqual({ approuve: true, persiste: false });
    expect(vnc.verify(host, port, key)).toBe('unknown');
    unblock();
    vnc.trust(host, port, key);
    blockWrites(folder, 'vnc_known_servers.json');
    const answer = await data.ask('vncKnownServers.remove', { host, port });
    expect(answer).toEqual({ success: false, error: t.errWriteFailed });
    data.shell.dialogs.choices.push(1);
    // The user accepts another key while the file is blocked: the approval holds for this one
    // connection, and the earlier pin stays in force.
    expect(await vnc.approuver(host, port, otherKey)).toEqual({ approuve: true, persiste: false });
    expect(vnc.verify(host, port, key)).toBe('trusted');

    // Valid JSON, but not a list, so the file counts as unreadable. The server is then neither
    // known nor unknown, the user is asked, and the file is left as it was.
    writeFileSync(file('vnc_known_servers.json'), '{}');
    const restarted = openUserData(folder);
    expect(restarted.identities.vnc.verify(host, port, key)).toBe('indisponible');
    restarted.shell.dialogs.choices.push(1);
    expect(await restarted.identities.vnc.approuver(host, port, key)).toEqual({
      approuve: true,
      persiste: false,
    });
    expect(readFileSync(file('vnc_known_servers.json'), 'utf8')).toBe('{}');
  });
});

it('identifies a certificate by its public key, Ed25519 included', () => {
  const [keyPath, certificatePath] = [file('key'), file('certificate')];
  // The key is left unencrypted so that openssl can read it again below without asking for a pass
  // phrase. Two common names check how several are joined.
  const options = ['-newkey', 'ed25519', '-nodes', '-subj', '/O=Example/CN=one/CN=two'];
  execFileSync('openssl', ['req', '-x509', ...options, '-keyout', keyPath, '-out', certificatePath], {
    stdio: 'ignore',
  });
  const publicKey = execFileSync('openssl', ['pkey', '-in', keyPath, '-pubout', '-outform', 'DER']);
  const { raw } = new X509Certificate(readFileSync(certificatePath));
  // The identity must equal the public key that openssl derives from the private key, in the same
  // DER form. The organisation is left out of the subject.
  expect(certificateIdentity(raw)).toEqual({ key: publicKey, subject: 'one, two' });
});

describe('FTPS certificates', () => {
  it('are trusted at first sight, followed when authorities vouch for them, else asked about', async () => {
    const { ftps } = data.identities;
    const { shown, choices } = data.shell.dialogs;
    expect(await ftps.approuver(host, 21, key, 'cn', false)).toBe(true);
    // A different key is accepted without a dialog because the last argument says that authorities
    // vouch for it, and it replaces the pin.
    expect(await ftps.approuver(host, 21, otherKey, 'cn', true)).toBe(true);
    expect([ftps.verify(host, 21, otherKey), shown.length]).toEqual(['trusted', 0]);
    // Nobody vouches for this key and no answer is queued, so both calls are refused by the single
    // dialog that they share.
    const ask = () => ftps.approuver(host, 21, key, 'new cn', false);
    expect(await Promise.all([ask(), ask()])).toEqual([false, false]);
    expect(shown.map(({ options }) => options)).toMatchObject([
      { detail: expect.stringContaining('cn  ->  new cn') },
    ]);
    choices.push(1);
    expect([await ask(), ftps.verify(host, 21, key)]).toEqual([true, 'trusted']);
    // Without a living window there is nobody to ask, and the changed key is refused.
    for (const window of data.shell.windows.created) window.destroyed = true;
    expect(await ftps.approuver(host, 21, otherKey, '', false)).toBe(false);
  });
});
