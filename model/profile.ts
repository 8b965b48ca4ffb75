import type { ProfileAgent } from './agent-choices.ts';

export const profileTypes = ['ssh', 'sftp', 'telnet', 'rdp', 'vnc', 'local'] as const;
export type ProfileType = (typeof profileTypes)[number];

export const fileProtocols = ['sftp', 'ftps', 'ftp'] as const;
export type FileProtocol = (typeof fileProtocols)[number];

export const authMethods = ['password', 'privateKey', 'agent'] as const;
export type AuthMethod = (typeof authMethods)[number];

export const rdpQualities = ['high', 'balanced', 'low'] as const;
export type RdpQuality = (typeof rdpQualities)[number];

export interface LocalForward {
  localPort: number;
  remoteHost: string;
  remotePort: number;
}

export interface RemoteForward {
  remotePort: number;
  localHost: string;
  localPort: number;
}

/** One saved connection. An optional field that is not set has no key in the record. */
export interface ProfileRecord {
  id: string;
  name: string;
  type: ProfileType;
  /** Absent counts as "sftp". */
  fileProtocol?: FileProtocol;
  host: string;
  port: number;
  username: string;
  authMethod: AuthMethod;
  privateKeyPath?: string;
  privateKeyBookmark?: string;
  managedKeyId?: string;
  hasPassphrase?: boolean;
  /** Seconds. */
  keepAliveInterval?: number;
  startupCommand?: string;
  agentForward?: boolean;
  sshAgent?: ProfileAgent;
  /** Fingerprint of the one agent key to offer. */
  agentKey?: string;
  jumpHostProfileId?: string;
  jumpChain?: string[];
  localForwards?: LocalForward[];
  remoteForwards?: RemoteForward[];
  socksPort?: number;
  domain?: string;
  rdpResolution?: string;
  rdpQuality?: RdpQuality;
  vpnProfileId?: string;
  accountId?: string;
  favorite?: boolean;
  tags?: string[];
  color?: string;
  /** Folder path, names separated by "/". Absent: outside any folder. */
  group?: string;
  sortOrder?: number;
  /** Only false is stored; absent means that AI clients may reach the profile. */
  mcpAllowed?: boolean;
  /** Absent counts as true. */
  savePasswordInKeychain?: boolean;
  allowLegacyRdpSecurity?: boolean;
  createdAt: string;
  updatedAt: string;
}

type ProfileFields = Omit<ProfileRecord, 'id' | 'createdAt' | 'updatedAt'>;

/** `T` with every optional field allowed to be present without a value. */
type Clearable<T> = {
  [K in keyof T]: undefined extends T[K] ? T[K] | undefined : T[K];
};

/** What a new profile is made from. A field without a value counts as absent. */
export type ProfileInput = Clearable<ProfileFields>;

/** A change to a profile: an absent field stays as it is, a field without a value is removed. */
export type ProfileUpdate = Partial<ProfileInput>;

export interface ProfileSecrets {
  password?: string | undefined;
  passphrase?: string | undefined;
  privateKey?: string | undefined;
}
export type ProfileSecretKind = keyof ProfileSecrets;

/** Asks for a test profile that lives for a minute and is never written. */
export interface EphemeralProfileRequest {
  profil: ProfileInput;
  secrets?: Pick<ProfileSecrets, 'password' | 'passphrase'> | undefined;
  /** The saved profile whose stored secrets fill what the form leaves empty. */
  heriterSecretsDe?: string | undefined;
}

export interface ProfileOrderUpdate {
  id: string;
  sortOrder: number | null;
}

export interface ProfileFolderChange {
  id: string;
  /** Absent: out of any folder. */
  group?: string | undefined;
}

export interface ProfileReorderRequest {
  updates: ProfileOrderUpdate[];
  moved?: ProfileFolderChange | undefined;
}

export interface McpAllowance {
  id: string;
  allowed: boolean;
}

export const profileLimits = {
  name: 100,
  host: 253,
  username: 64,
  startupCommand: 2_000,
  domain: 253,
  group: 100,
  tags: 20,
  tag: 50,
  keepAliveInterval: 3_600,
  jumpChain: 5,
  localForwards: 10,
  remoteForwards: 5,
  forwardHost: 253,
  minSocksPort: 1_024,
} as const;

const typesWithoutUsername: readonly ProfileType[] = ['vnc', 'telnet', 'local'];

export function needsUsername(type: ProfileType): boolean {
  return !typesWithoutUsername.includes(type);
}

/** Whether the connection runs over SSH: a terminal, or files over SFTP. */
export function isSshLike(profile: { type: ProfileType; fileProtocol?: FileProtocol | undefined }): boolean {
  return profile.type === 'ssh' || (profile.type === 'sftp' && (profile.fileProtocol ?? 'sftp') === 'sftp');
}

/** Whether `group` is `folder` or lies below it. */
export function isInFolder(group: string | undefined, folder: string): boolean {
  return group === folder || (group?.startsWith(`${folder}/`) ?? false);
}
