import type { ProfileAgent } from '../../../model/agent-choices.ts';
import {
  type AuthMethod,
  type FileProtocol,
  isSshLike,
  type LocalForward,
  needsUsername,
  type ProfileRecord,
  type ProfileType,
  type RdpQuality,
  type RemoteForward,
} from '../../../model/profile.ts';
import { type DefaultPorts, defaultPortFor } from './default-ports.ts';

/** What the dialog's inputs hold. An empty text, like the number 0, stands for "none". */
export interface ConnectionInputs {
  name: string;
  type: ProfileType;
  fileProtocol: FileProtocol;
  host: string;
  port: number;
  username: string;
  authMethod: AuthMethod;
  /** Only what is typed now: the page can't read a stored one. */
  password: string;
  savePassword: boolean;
  privateKeyPath: string;
  privateKeyBookmark: string;
  managedKeyId: string;
  hasPassphrase: boolean;
  passphrase: string;
  domain: string;
  group: string;
  color: string;
  tags: string[];
  accountId: string;
  agentForward: boolean;
  sshAgent: ProfileAgent | '';
  agentKey: string;
  startupCommand: string;
  /** Profile ids; an empty one is a hop not chosen yet. */
  jumpChain: string[];
  localForwards: LocalForward[];
  remoteForwards: RemoteForward[];
  socksPort: number;
  rdpQuality: RdpQuality;
  rdpResolution: string;
  allowLegacyRdp: boolean;
}

/** The inputs for a stored profile, or for a new one. */
export function loadConnectionForm(
  profile: ProfileRecord | undefined,
  ports: DefaultPorts,
): ConnectionInputs {
  const { jumpChain = [], jumpHostProfileId } = profile ?? {};
  return {
    name: profile?.name ?? '',
    type: profile?.type ?? 'ssh',
    fileProtocol: profile?.fileProtocol ?? 'sftp',
    host: profile?.host ?? '',
    port: profile?.port ?? ports.ssh,
    username: profile?.username ?? '',
    authMethod: profile?.authMethod ?? 'password',
    password: '',
    savePassword: profile?.savePasswordInKeychain !== false,
    privateKeyPath: profile?.privateKeyPath ?? '',
    privateKeyBookmark: profile?.privateKeyBookmark ?? '',
    managedKeyId: profile?.managedKeyId ?? '',
    hasPassphrase: profile?.hasPassphrase === true,
    passphrase: '',
    domain: profile?.domain ?? '',
    group: profile?.group ?? '',
    color: profile?.color ?? '',
    tags: profile?.tags ?? [],
    accountId: profile?.accountId ?? '',
    agentForward: profile?.agentForward === true,
    sshAgent: profile?.sshAgent ?? '',
    agentKey: profile?.agentKey ?? '',
    startupCommand: profile?.startupCommand ?? '',
    jumpChain: jumpChain.length === 0 && jumpHostProfileId ? [jumpHostProfileId] : jumpChain,
    localForwards: profile?.localForwards ?? [],
    remoteForwards: profile?.remoteForwards ?? [],
    socksPort: profile?.socksPort ?? 0,
    rdpQuality: profile?.rdpQuality ?? 'balanced',
    rdpResolution: profile?.rdpResolution ?? '',
    allowLegacyRdp: profile?.allowLegacyRdpSecurity === true,
  };
}

/** Whether something lies in the advanced options that the user must not miss. */
export function hasAdvancedOptions(inputs: ConnectionInputs): boolean {
  const { agentForward, jumpChain, localForwards, remoteForwards, socksPort } = inputs;
  return (
    agentForward ||
    socksPort > 0 ||
    [jumpChain, localForwards, remoteForwards].some((list) => list.length > 0)
  );
}

/**
 * Follows a profile that was changed elsewhere while it is being edited: the new values come in, except where
 * the user has typed others.
 */
export function followStoredProfile(
  inputs: ConnectionInputs,
  loaded: ConnectionInputs,
  reloaded: ConnectionInputs,
): ConnectionInputs {
  const isUntouched = (field: string) => {
    const key = field as keyof ConnectionInputs;
    return JSON.stringify(inputs[key]) === JSON.stringify(loaded[key]);
  };
  const news = Object.entries(reloaded).filter(([field]) => isUntouched(field));
  return { ...inputs, ...Object.fromEntries(news) };
}

type KindInputs = Pick<ConnectionInputs, 'type' | 'fileProtocol' | 'port' | 'authMethod'>;

/** What changes with the connection type or the file protocol. FTP knows only passwords. */
export function changeKind(
  { type, fileProtocol, authMethod }: KindInputs,
  kind: Partial<Pick<ConnectionInputs, 'type' | 'fileProtocol'>>,
  ports: DefaultPorts,
): KindInputs {
  const next = { type, fileProtocol, ...kind };
  const isFtp = next.type === 'sftp' && !isSshLike(next);
  return {
    ...next,
    port: defaultPortFor(next.type, next.fileProtocol, ports),
    authMethod: isFtp ? 'password' : authMethod,
  };
}

export function takesPassword(
  inputs: Pick<ConnectionInputs, 'type' | 'fileProtocol' | 'authMethod'>,
): boolean {
  return inputs.authMethod === 'password' || !isSshLike(inputs);
}

export function isUsernameMissing({
  accountId,
  type,
  username,
}: Pick<ConnectionInputs, 'accountId' | 'type' | 'username'>): boolean {
  return !accountId && needsUsername(type) && username === '';
}
