/*
 * Finds the server addresses whose remembered identity can go once profiles are deleted. Profiles
 * are sorted by the kind of identity that their connection checks, and addresses are compared
 * within one kind only.
 */
import { isSshLike, type ProfileRecord } from '../../model/profile.ts';
import type { ServerAddress } from './server-address.ts';

export type IdentityKind = 'ssh' | 'vnc' | 'ftps';

function identityKind(profile: ProfileRecord): IdentityKind | undefined {
  if (isSshLike(profile)) return 'ssh';
  if (profile.type === 'vnc') return 'vnc';
  if (profile.type === 'sftp' && profile.fileProtocol === 'ftps') return 'ftps';
  return undefined;
}

/** The servers that only deleted profiles reached in this way: their trusted identities serve nobody. */
export function orphanedServers(
  kind: IdentityKind,
  deleted: readonly ProfileRecord[],
  kept: readonly ProfileRecord[],
): ServerAddress[] {
  const addressKey = ({ host, port }: ServerAddress) => `${port} ${host}`;
  // A kept VNC profile on the same host and port doesn't save an SSH identity, as the two are
  // remembered separately.
  const stillUsed = new Set(kept.filter((profile) => identityKind(profile) === kind).map(addressKey));
  const orphaned = new Map<string, ServerAddress>();
  for (const profile of deleted) {
    const { host, port } = profile;
    // Profiles of another kind or without a full address are passed over. Two deleted profiles
    // with the same address give one entry in the map.
    if (identityKind(profile) !== kind || !host || !port || stillUsed.has(addressKey(profile))) continue;
    orphaned.set(addressKey(profile), { host, port });
  }
  return [...orphaned.values()];
}
