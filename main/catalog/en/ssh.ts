/*
 * Gathers the English wording for SSH: connection settings, reconnection, jump hosts, tunnels,
 * diagnostics, trusted host keys and the import of an SSH config folder. The import messages are
 * separate functions, one for each outcome, so a caller can show just those that apply. Counts and
 * names are inserted as given, which leaves number formatting and the joining of several names to
 * the caller.
 */
import type { SshTexts } from '../fr/ssh.ts';

export const ssh: SshTexts = {
  sshDefaultPort: 'Default port',
  sshDefaultPortDesc: 'Suggested when creating an SSH or SFTP profile',
  sshKeepalive: 'Keepalive',
  sshKeepaliveDesc: 'Keepalive ping interval, 0 turns them off',
  sshTimeout: 'Connection timeout',
  sshTimeoutDesc: 'Time the server has to respond, before authentication (1 s minimum)',
  autoReconnect: 'Automatic reconnection',
  autoReconnectDesc: 'Restores an SSH session whose connection was lost',

  sshVerifyingConnection: 'Verifying connection…',
  sshReconnecting: 'Reconnecting…',
  // attempt is counted from one to match maximum: the second try out of five reads "Reconnecting…
  // (attempt 2/5)".
  sshReconnectAttempt: (attempt, maximum) => `Reconnecting… (attempt ${attempt}/${maximum})`,
  sshReconnectSuccess: 'Reconnected successfully',
  sshReconnectFailed: 'Automatic reconnection failed',
  sshReconnectedFreshShell:
    'Reconnected (new shell session: previous directory, env and processes were lost)',
  unknownSSHError: 'Unknown SSH error',

  sshJumpChain: 'Jump hosts',
  sshAddHop: 'Add hop',
  sshRemoveHop: 'Remove hop',
  sshMaxHops: 'Maximum 5 hops reached',
  jumpHostNone: 'None (direct connection)',
  jumpTargetDefault: 'target',

  localTunnels: 'Local tunnels',
  localTunnelAdd: '+ Add',
  localTunnelNone: 'No local tunnels',
  localHostPlaceholder: 'local host',
  localPortPlaceholder: 'local port',
  socksProxy: 'SOCKS5 proxy',
  socksProxyDesc: 'port on this computer',
  socksProxyPlaceholder: 'e.g. 1080',

  tunnelStatus: 'SSH tunnels',
  tunnelLocal: 'Local',
  tunnelRemote: 'Remote',
  tunnelSocks: 'SOCKS',
  tunnelClose: 'Close tunnel',
  tunnelConnections: 'connection(s)',
  tunnelNew: 'New tunnel',
  tunnelCreate: 'Create tunnel',
  tunnelCreateError: 'The tunnel could not be created',
  tunnelNotStarted: 'Tunnel not started',
  tunnelLocalPortLabel: 'Local port',
  tunnelRemoteHostLabel: 'Remote host',
  tunnelRemotePortLabel: 'Remote port',
  tunnelLocalHostLabel: 'Local host',

  sshDiagnostics: 'SSH Diagnostics',
  sshCipher: 'Cipher',
  sshMac: 'MAC',
  sshCompression: 'Compression',
  sshKeyExchange: 'Key Exchange',
  sshHostKeyAlgo: 'Host Key Algorithm',
  sshAuthMethod: 'Auth Method',
  sshFingerprint: 'Server Fingerprint',
  sshTiming: 'Connection Timing',
  sshBanner: 'Server Banner',
  sshDiagExport: 'Export diagnostics',
  sshSecurityExcellent: 'Excellent',
  sshSecurityBon: 'Good',
  sshSecurityMauvais: 'Weak',
  sshSecurityDangereux: 'Dangerous',
  sshSecurityWeaknesses: 'Weak algorithms detected',
  diagnosisUnavailable: 'Diagnosis unavailable',

  knownHostsTitle: 'Trusted host keys',
  knownHostsDesc:
    'SSH servers whose key you have accepted. Remove a server after reinstalling it, or to verify its key again the next time you connect.',
  knownHostsEmpty: 'No known hosts',
  knownHostsAlgorithm: 'Algorithm',
  knownHostsAddedAt: 'Added on',
  knownHostsRemove: 'Remove',
  knownHostsRemoveConfirm: 'Confirm removal',
  knownHostsRemoved: 'Host removed from trusted keys',

  sshUrlReceived: 'SSH link received',
  sshUrlCreateProfile: 'no profile for this server: create one',

  sshConfigSelectFolderDialogTitle: 'Select your .ssh folder',
  sshConfigSelectFolderDialogMessage:
    'Choose the .ssh folder in your home folder: Tolvix will read the config file, the files it includes and your keys.',
  // files is placed directly in the sentence, so it should already read as a list of names. The
  // wording stays plural for a single file, and it adds that the hosts in those files are absent
  // from the result.
  sshConfigIncludesUnreadable: (files) =>
    `Included files that could not be read: ${files}. Their hosts were not imported.`,
  // Unlike unreadable included files, an unreadable key has a remedy in the profile itself, so the
  // message points to the "Browse" button there.
  sshConfigKeysUnreachable: (files) =>
    `Keys that could not be read: ${files}. Choose them in the profile with "Browse".`,
  // The value from the config is dropped rather than kept, so the text also says which agent takes
  // over: the one chosen in the settings, or the one set in the server's own profile.
  sshConfigIdentityAgentUnknown: (agents) =>
    `IdentityAgent not imported, because Tolvix does not know this agent: ${agents}. These servers will use the agent chosen in Settings › Connection › SSH Agent, or the one in their profile.`,
  sshConfigOutsideFolderHint:
    'Tolvix only reads the chosen folder: for a file located elsewhere, run the import again and choose a folder that contains it.',
  // The count is displayed exactly as received; Number() converts it only for the comparison. "1"
  // gives "1 profile imported" and "12" gives "12 profiles imported". Text that is not a plain
  // number, such as one with a thousands separator, becomes NaN, fails the comparison and takes
  // the singular.
  sshConfigImportedCount: (profiles) =>
    `${profiles} ${Number(profiles) > 1 ? 'profiles' : 'profile'} imported`,
  // Same conversion as the imported count: the original value is shown, and its numeric form only
  // selects "duplicate" or "duplicates".
  sshConfigSkippedCount: (duplicates) =>
    `${duplicates} ${Number(duplicates) > 1 ? 'duplicates' : 'duplicate'} skipped`,
  // Begins in lower case and has no full stop, so it can follow another fragment, for instance
  // after the imported and skipped counts.
  sshConfigRepairedCount: (profiles) =>
    `key access restored for ${profiles} ${Number(profiles) > 1 ? 'profiles' : 'profile'}`,
};
