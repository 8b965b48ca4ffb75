/*
 * Words the failures of an SSH connection from start to end: reading the key, resolving and
 * reaching the server, authenticating, passing jump hosts, opening shells and tunnels, and
 * importing ~/.ssh/config. Fixed strings describe causes that need no detail, while functions add
 * a port, a path, a hop or the underlying error. Such an error is mostly placed last and left
 * unchanged, so its language and punctuation show through. Several texts describe neighbouring
 * causes that call for different actions, so the choice between them matters.
 */
import type { ErrorsSshTexts } from '../fr/errors-ssh.ts';

export const errorsSsh: ErrorsSshTexts = {
  errKeyNotFound: 'Key not found',
  errKeyFileUnreadable: 'Key file unreadable: re-select it via “Browse”.',
  errSshKeyMissing: 'SSH key missing: re-select the key file in the profile.',
  // The flag changes only the presumed cause: a key shared through iCloud may simply not have
  // arrived yet, while a local one may be unreadable in the system keyring. The remedy is the same
  // in both.
  errManagedKeyUnavailable: (syncedByIcloud) =>
    syncedByIcloud
      ? 'Managed key unavailable on this device (deleted, or not yet synced via iCloud). Regenerate the key or choose a file in the profile.'
      : 'Managed key unavailable on this computer (deleted, or the system keyring could not read it). Regenerate the key or choose a file in the profile.',
  errDiagnosticsUnavailable: 'Diagnostics unavailable for this session',
  errMetricsUnavailable: 'Unable to collect metrics',
  errSSHOpenShell: (error) => `Failed to open shell: ${error}`,
  errJumpHostTunnel: (error) => `Jump host tunnel failed: ${error}`,
  // The short form with just the port and the error suits a place that already says it concerns a
  // local forward; errTunnelLocalFailed is the full sentence.
  errLocalForwardPort: (port, error) => `Port ${port}: ${error}`,
  errRemoteForwardPort: (port, error) => `Remote forward port ${port}: ${error}`,
  errSOCKSPort: (port, error) => `SOCKS port ${port}: ${error}`,
  errParentSessionNotFound: (sessionId) => `Parent session ${sessionId} not found`,
  errSSHOpenExtraShell: (error) => `Failed to open extra shell: ${error}`,
  errSessionNotFoundExec: (sessionId) => `Session ${sessionId} not found`,
  // The duration is printed in milliseconds without conversion: 30000 gives "Timeout after
  // 30000ms".
  errExecTimeout: (milliseconds) => `Timeout after ${milliseconds}ms`,
  errAuthFailed: 'Authentication failed: verify username, password, key, or passphrase',
  errCipherMismatch: 'Encryption algorithm incompatible with server',
  errConnRefused: 'Connection refused (SSH port closed or server unreachable)',
  errServerNotFound: 'Server not found: verify the address (hostname or IP)',
  errConnTimeout: 'Timeout: server not responding',
  // The port is the one opened on the server, not on this computer. It covers a first opening; a
  // failure after a reconnection has the next message.
  errTunnelRemoteFailed: (serverPort, error) =>
    `The remote tunnel on server port ${serverPort} could not be opened: ${error}`,
  // After a dropped connection the server can keep the old listener until it notices the loss, so
  // the same port may be refused for a while although nothing in the settings is wrong. A full
  // stop follows the error here because another sentence comes after it.
  errTunnelRemoteRestoreFailed: (serverPort, error) =>
    `The remote tunnel on server port ${serverPort} was not restored after reconnecting: ${error}. The server may still be holding this port for the dropped connection.`,
  errTunnelSocksFailed: (port, error) => `The SOCKS proxy on port ${port} could not be opened: ${error}`,
  errLocalNetworkBlocked:
    'Host unreachable. macOS may be blocking Tolvix from the local network: open System Settings > Privacy & Security > Local Network, turn on Tolvix, then reconnect. If Tolvix is already turned on there, check that the device is powered on and on the same network.',
  errPasswordPromptCancelled: 'Connection cancelled: no password entered',
  errConnReset: 'Connection interrupted by server',
  errAuthAbandonedByServer:
    'The server closed the connection during authentication. Try again, and answer its prompt sooner.',
  errAuthTooMany: 'The server disconnected after too many authentication attempts (MaxAuthTries).',
  // A server counts each offered key as an attempt, so an agent with many keys can use up
  // MaxAuthTries before the right one is tried. Choosing a single key in the profile avoids this.
  // One key gives "1 key", 6 give "6 keys".
  errAuthTooManyAgentKeys: (agent, keys) =>
    `The server disconnected after too many authentication attempts (MaxAuthTries): the SSH agent (${agent}) offered it ${keys} key${keys > 1 ? 's' : ''}. Choose the key to use in the profile.`,
  errConnLostBeforeHandshake:
    'The server disconnected as soon as the connection opened. It may be receiving too many connections at once (MaxStartups), or blocking this address for a while after failed attempts. Wait a minute, then try again.',
  errAuthAbandonedPasswordRefused:
    'The server refused the saved password, then closed the connection. Check the password in the profile.',
  errSSHUnknown: 'Unknown SSH connection error',
  // Joins two failures, since the agent's earlier one may explain why the server had to ask for
  // answers at all. The agent text comes last and should be a full sentence, because nothing is
  // added after it.
  errAuthFailedAfterAgent: (agentError) =>
    `The server rejected your answers. Before that, the SSH agent could not be used: ${agentError}`,
  errSSHSessionNotFound: (sessionId) => `SSH session ${sessionId} not found`,
  // Here the port is on this computer, unlike in errTunnelRemoteFailed.
  errTunnelLocalFailed: (port, error) => `The local tunnel on port ${port} could not be opened: ${error}`,
  errKeyDeployInvalidKey: 'Unexpected public key format: installation refused for safety.',
  errCannotResolveHostname: (host) => `Unable to resolve hostname: ${host}`,
  // The hop is inserted as received in this and the two following texts, so all three should be
  // given the same form of it to stay comparable.
  errJumpHopClientUnavailable: (hop) => `Unable to retrieve the connection for jump hop ${hop}`,
  errJumpHopConnectFailed: (hop, error) => `Jump hop ${hop} failed: ${error}`,
  errJumpHopFailed: (hop, error) => `Jump hop ${hop}: ${error}`,
  errKeyFileMissingHint: 'The file may have been moved or deleted: re-select it in the profile via "Browse".',
  errKeyFilePermissionHint: 'Tolvix is not permitted to read it: re-select it in the profile via "Browse".',
  errSshKeyUnreadable: (path) => `SSH key not accessible: ${path}`,

  errNoSshConfigEntries: 'No entries found in ~/.ssh/config',
  errSshConfigAccessNotKept: 'macOS did not keep access to this folder. Choose it again.',
  errSshConfigNotInFolder: 'No config file in this folder. Choose the .ssh folder in your home folder.',
  // A full stop follows the path directly, so it is not part of the file name.
  errSshConfigUnreadable: (path) => `Config file unreadable: ${path}.`,
};
