/*
 * Describes the page's requests and subscriptions for stored records, keys, one-time codes,
 * locking, import and export, sync and backup. At run time an entry holds only its kind, plus a
 * packing function or an event name; argument and answer types exist for the compiler alone.
 * `createApi` makes the functions from these entries and joins namespace and member name into the
 * channel, so renaming either one changes what the main process is asked.
 */
import type { Account, AccountInput, AccountUpdate } from '../model/account.ts';
import type {
  BackupConfigureRequest,
  BackupFileInfo,
  BackupReminderChoice,
  BackupRestoreRequest,
  BackupState,
} from '../model/backup.ts';
import type { CloudAccountStatus, CloudSyncResult, CloudSyncStatus } from '../model/cloud-sync.ts';
import type { CredentialFailureReason } from '../model/credential.ts';
import type { HistoryEntry } from '../model/history-entry.ts';
import type {
  ExportRequest,
  ExternalImportRequest,
  ImportRequest,
  ImportResult,
  SshConfigImportResult,
} from '../model/import-export.ts';
import type { KnownHostEntry, VncKnownServerEntry } from '../model/known-server.ts';
import type {
  KeyDeployRequest,
  KeyFileImportRequest,
  KeyGenerateRequest,
  KeyImportRequest,
  ManagedKey,
  ProfileKeySummary,
} from '../model/managed-key.ts';
import type {
  OtpCode,
  OtpImportRequest,
  OtpImportResult,
  OtpToken,
  OtpTokenInput,
  OtpTokenPatch,
  OtpUriFields,
} from '../model/otp.ts';
import type { PasswordChangeRequest } from '../model/password-change.ts';
import type {
  EphemeralProfileRequest,
  McpAllowance,
  ProfileInput,
  ProfileRecord,
  ProfileReorderRequest,
  ProfileUpdate,
} from '../model/profile.ts';
import type { SshConfigPreviewEntry } from '../model/ssh-config.ts';
import { packedRequest, request, requestAnswering, subscription } from './members.ts';

/**
 * `store` spells out undefined as its data only to reach the third type parameter, which puts
 * `raison` beside the envelope. `delete` answers its own record and not an `IpcResult`.
 */
export const credential = {
  store: request<[key: string, secret: string], undefined, { raison?: CredentialFailureReason }>(),
  has: request<[key: string], boolean>(),
  delete: requestAnswering<[key: string], { success: boolean }>(),
};

/**
 * `update` sends id and changes as two arguments, while the last two members pack theirs:
 * `moveFolder('a/b', null)` crosses as `{ from: 'a/b', to: null }`. The extra pair of parentheses
 * lets the data type be written out while the argument types are inferred.
 */
export const profile = {
  getAll: request<[], ProfileRecord[]>(),
  get: request<[id: string], ProfileRecord>(),
  create: request<[ProfileInput], ProfileRecord>(),
  createEphemeral: request<[EphemeralProfileRequest], ProfileRecord>(),
  update: request<[id: string, changes: ProfileUpdate], ProfileRecord>(),
  delete: request<[id: string]>(),
  reorder: request<[ProfileReorderRequest], ProfileRecord[]>(),
  setMcpAllowed: packedRequest<ProfileRecord[]>()((updates: McpAllowance[]) => ({ updates })),
  moveFolder: packedRequest<ProfileRecord[]>()((from: string, to: string | null) => ({ from, to })),
};

/**
 * Nothing is packed here: `update` sends the id first and the changes second, and the receiving
 * side depends on that order.
 */
export const account = {
  getAll: request<[], Account[]>(),
  get: request<[id: string], Account>(),
  create: request<[AccountInput], Account>(),
  update: request<[id: string, changes: AccountUpdate], Account>(),
  delete: request<[id: string]>(),
};

/**
 * Deploying, generating and importing take one record each, so they need no packing. `delete`
 * answers a number in `clearedProfiles`, unlike the deletions of profiles and accounts, which
 * answer no data.
 */
export const keys = {
  getAll: request<[], ManagedKey[]>(),
  deploy: request<[KeyDeployRequest], { already: boolean }>(),
  generate: request<[KeyGenerateRequest], ManagedKey>(),
  import: request<[KeyImportRequest], ManagedKey>(),
  importFromFile: request<[KeyFileImportRequest], ManagedKey>(),
  getProfileKeys: request<[], ProfileKeySummary[]>(),
  delete: request<[id: string], { clearedProfiles: number }>(),
};

/**
 * Without a limit `getRecent` sends no argument at all, since arguments are passed on exactly as
 * given.
 */
export const history = {
  getAll: request<[], HistoryEntry[]>(),
  getRecent: request<[limit?: number], HistoryEntry[]>(),
  clear: request<[]>(),
  removeProfile: request<[profileId: string]>(),
};

/**
 * The page passes host and port separately, but they cross as one record: `remove('example.org',
 * 22)` sends `{ host: 'example.org', port: 22 }`.
 */
export const knownHosts = {
  getAll: request<[], KnownHostEntry[]>(),
  remove: packedRequest()((host: string, port: number) => ({ host, port })),
};

/**
 * The record always has a `securityType` key, set to undefined when the caller leaves it out; the
 * api test compares strictly and relies on that.
 */
export const vncKnownServers = {
  getAll: request<[], VncKnownServerEntry[]>(),
  remove: packedRequest()((host: string, port: number, securityType?: number) => ({
    host,
    port,
    securityType,
  })),
};

/**
 * No event reports a change of this vault's state, so the page has to ask `isLocked`. Most
 * password members take a bare string, but `changePassword` takes a record.
 */
export const otp = {
  hasVault: request<[], boolean>(),
  isLocked: request<[], boolean>(),
  createVault: request<[password: string]>(),
  unlock: request<[password: string]>(),
  unlockBiometric: request<[]>(),
  enableBiometric: request<[password: string]>(),
  disableBiometric: request<[]>(),
  hasBiometric: request<[], boolean>(),
  lock: request<[]>(),
  getAll: request<[], OtpToken[]>(),
  add: request<[OtpTokenInput], OtpToken>(),
  delete: request<[id: string]>(),
  update: request<[id: string, changes: OtpTokenPatch], OtpToken>(),
  generate: request<[id: string], OtpCode>(),
  generateAll: request<[], OtpCode[]>(),
  parseUri: request<[uri: string], OtpUriFields>(),
  import: request<[OtpImportRequest], OtpImportResult>(),
  export: request<[], string>(),
  changePassword: request<[PasswordChangeRequest]>(),
};

/**
 * `onLocked` tells of locking only and carries no payload; for the opposite state the page asks
 * `isUnlocked`.
 */
export const appLock = {
  isEnabled: request<[], boolean>(),
  isUnlocked: request<[], boolean>(),
  enable: request<[password: string]>(),
  disable: request<[password: string]>(),
  unlock: request<[password: string]>(),
  unlockBiometric: request<[]>(),
  lock: request<[]>(),
  changePassword: request<[PasswordChangeRequest]>(),
  resetLockTimer: request<[]>(),
  onLocked: subscription('appLocked'),
};

/**
 * `export` may answer null as its data, so check it before reading `path`. `needsPassphrase`
 * stands beside the envelope, not inside its data. The channel of `parseSSHConfig` also serves
 * `ssh.parseConfig`, so a new name here must be carried over there.
 */
export const importExport = {
  export: request<[ExportRequest], { path: string } | null>(),
  import: request<[ImportRequest], ImportResult, { needsPassphrase?: boolean }>(),
  importSSHConfig: request<[], SshConfigImportResult>(),
  parseSSHConfig: request<[], SshConfigPreviewEntry[]>(),
  importExternal: request<[ExternalImportRequest], ImportResult>(),
};

/**
 * The profile and account events hand over arrays of records, while `setEnabled` answers no data
 * of its own.
 */
export const cloud = {
  status: request<[], CloudSyncStatus>(),
  refreshAccount: request<[], CloudAccountStatus>(),
  setEnabled: request<[enabled: boolean]>(),
  syncNow: request<[], CloudSyncResult>(),
  onStatusChanged: subscription('cloudStatusChanged'),
  onProfilesChanged: subscription('cloudProfilesChanged'),
  onAccountsChanged: subscription('cloudAccountsChanged'),
};

/**
 * The flags are typed as `true` or absent, so test whether they are set and don't compare with
 * false. They stand beside the envelope, outside its data.
 */
export const sauvegarde = {
  etat: request<[], BackupState>(),
  configurer: request<[BackupConfigureRequest], BackupState, { annule?: true }>(),
  maintenant: request<[], BackupState>(),
  desactiver: request<[], BackupState>(),
  ouvrirDossier: request<[]>(),
  choisirFichier: request<[], BackupFileInfo, { annule?: true }>(),
  restaurer: request<[BackupRestoreRequest], ImportResult, { phraseIncorrecte?: true }>(),
  rappel: request<[BackupReminderChoice], BackupState>(),
  onEtat: subscription('backupState'),
};
