import type { Account } from '../../../model/account.ts';
import { isSshLike, type ProfileInput, type ProfileRecord } from '../../../model/profile.ts';
import type { ConnectionInputs } from './connection-inputs.ts';

type SecretInput = 'password' | 'passphrase';

/** What the user has entered at the moment of saving or testing, without the secrets. */
export interface ConnectionFormState extends Omit<ConnectionInputs, SecretInput | 'allowLegacyRdp'> {
  /** The chosen account, when it still exists. */
  compte?: Pick<Account, 'username' | 'domain'>;
  autoriserRdpAncien: boolean;
  /** Whether the edited profile has these stored: only then can they be removed. */
  sshAgentEnregistre: boolean;
  agentKeyEnregistree: boolean;
}

export function snapshotConnectionForm(
  inputs: ConnectionInputs,
  accounts: readonly Account[],
  edited: ProfileRecord | undefined,
): ConnectionFormState {
  const { password, passphrase, allowLegacyRdp, ...form } = inputs;
  const account = accounts.find(({ id }) => id === form.accountId);
  return {
    ...form,
    ...(account && { compte: account }),
    autoriserRdpAncien: allowLegacyRdp,
    sshAgentEnregistre: edited?.sshAgent !== undefined,
    agentKeyEnregistree: edited?.agentKey !== undefined,
  };
}

/** Whether the private key is a file of the user's, not one that Tolvix keeps. */
export function usesKeyFileForm(
  form: Pick<ConnectionInputs, 'type' | 'fileProtocol' | 'authMethod' | 'managedKeyId'>,
): boolean {
  return isSshLike(form) && form.authMethod === 'privateKey' && !form.managedKeyId;
}

export function formUsername({ accountId, compte, username }: ConnectionFormState): string {
  return accountId ? (compte?.username ?? '') : username.trim();
}

function unlessEmpty<T extends string | unknown[]>(value: T): T | undefined {
  return value.length > 0 ? value : undefined;
}

/**
 * The record that creates or updates the profile. A field that doesn't apply is there without a value: that
 * removes it from a stored profile.
 */
export function buildProfileRecord(form: ConnectionFormState): ProfileInput {
  const { type, authMethod, managedKeyId, sshAgentEnregistre, agentKeyEnregistree } = form;
  const isSsh = type === 'ssh';
  const isRdp = type === 'rdp';
  const overSsh = isSshLike(form);
  const hasKeyFile = usesKeyFileForm(form);
  const hops = isSsh ? form.jumpChain.filter(Boolean) : [];
  const sshAgent = (overSsh && form.sshAgent) || undefined;
  const agentKey = (overSsh && authMethod === 'agent' && form.agentKey) || undefined;
  return {
    name: form.name.trim(),
    type,
    fileProtocol: type === 'sftp' ? form.fileProtocol : undefined,
    host: form.host.trim(),
    port: form.port,
    username: formUsername(form),
    authMethod,
    managedKeyId: (overSsh && authMethod === 'privateKey' && managedKeyId) || undefined,
    privateKeyPath: (hasKeyFile && form.privateKeyPath) || undefined,
    privateKeyBookmark: (hasKeyFile && form.privateKeyBookmark) || undefined,
    hasPassphrase: hasKeyFile ? form.hasPassphrase : undefined,
    savePasswordInKeychain: form.savePassword ? undefined : false,
    domain: (form.accountId ? form.compte?.domain : form.domain) || undefined,
    group: unlessEmpty(form.group.trim()),
    color: unlessEmpty(form.color),
    accountId: unlessEmpty(form.accountId),
    agentForward: (isSsh && form.agentForward) || undefined,
    ...((sshAgent || sshAgentEnregistre) && { sshAgent }),
    ...((agentKey || agentKeyEnregistree) && { agentKey }),
    startupCommand: isSsh ? unlessEmpty(form.startupCommand.trim()) : undefined,
    jumpChain: unlessEmpty(hops),
    jumpHostProfileId: hops.length === 1 ? hops[0] : undefined,
    localForwards: isSsh ? unlessEmpty(form.localForwards) : undefined,
    remoteForwards: isSsh ? unlessEmpty(form.remoteForwards) : undefined,
    socksPort: (isSsh && form.socksPort) || undefined,
    rdpQuality: isRdp ? form.rdpQuality : undefined,
    rdpResolution: (isRdp && form.rdpResolution) || undefined,
    allowLegacyRdpSecurity: (isRdp && form.autoriserRdpAncien) || undefined,
    tags: unlessEmpty(form.tags),
  };
}
