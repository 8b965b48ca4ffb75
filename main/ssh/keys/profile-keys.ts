import { createHash } from 'node:crypto';
import { type ParsedKey, utils } from 'ssh2';
import type { MacFeatures } from '../../../desktop/mac.ts';
import type { ProfileKeySummary } from '../../../model/managed-key.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { fingerprintOf } from '../../stores/fingerprint.ts';
import type { ProfileStore } from '../../stores/profile-store.ts';
import { readKeyFile } from './key-file.ts';
import { convertPkcs8Key, isPkcs8Key } from './pkcs8-key.ts';

/** The private keys that profiles use beside the managed ones, each with the names of its profiles. */
export async function listProfileKeys(
  profiles: Pick<ProfileStore, 'getAll' | 'secretDe'>,
  startAccessing: MacFeatures['startAccessing'],
): Promise<ProfileKeySummary[]> {
  const byKey = new Map<string, ProfileKeySummary>();
  for (const profile of profiles.getAll()) {
    if (profile.authMethod !== 'privateKey' || profile.managedKeyId) continue;
    const text =
      profiles.secretDe(profile.id, 'privateKey') ?? (await readProfileKey(profile, startAccessing));
    if (!text) continue;
    const { id, ...description } = describeKey(text);
    const summary = byKey.get(id) ?? { ...description, profileNames: [] };
    byKey.set(id, summary);
    if (!summary.profileNames.includes(profile.name)) summary.profileNames.push(profile.name);
  }
  return [...byKey.values()];
}

async function readProfileKey(
  { privateKeyPath, privateKeyBookmark }: ProfileRecord,
  startAccessing: MacFeatures['startAccessing'],
): Promise<string | undefined> {
  if (!privateKeyPath) return undefined;
  return readKeyFile(privateKeyPath, privateKeyBookmark, startAccessing).catch(() => undefined);
}

function describeKey(text: string): Omit<ProfileKeySummary, 'profileNames'> & { id: string } {
  const key = readWithoutPassphrase(text);
  if (!key) {
    const id = `enc:${createHash('sha256').update(text).digest('hex')}`;
    return { id, fingerprint: null, type: '—', hasPassphrase: true };
  }
  const fingerprint = fingerprintOf(key.getPublicSSH());
  const type = ['ed25519', 'rsa', 'ecdsa'].find((name) => key.type.includes(name)) ?? key.type;
  return { id: fingerprint, fingerprint, type, hasPassphrase: false };
}

function readWithoutPassphrase(text: string): ParsedKey | undefined {
  try {
    const readable = isPkcs8Key(text) ? convertPkcs8Key(text) : text;
    const parsed = utils.parseKey(readable) as ParsedKey | ParsedKey[] | Error;
    const key = Array.isArray(parsed) ? parsed[0] : parsed;
    return key instanceof Error ? undefined : key;
  } catch {
    return undefined;
  }
}
