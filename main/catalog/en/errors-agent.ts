/*
 * Words the failures of reaching, unlocking or using an SSH agent, usually with the next step for
 * the user. Most entries are functions that receive an agent name, a socket path or a key count
 * and return a finished sentence. Many pass the name through one helper, so that a named agent,
 * the system agent and an unnamed one all read naturally; the rest insert it as given. The helper
 * recognises the system agent by its label in the agent catalog, so callers have to pass that same
 * label.
 */
import type { ErrorsAgentTexts } from '../fr/errors-agent.ts';
import { agent as agentTexts } from './agent.ts';

/** The system's agent comes with the label that lists show. */
function sshAgent(agent?: string): string {
  // This test has to come before the general one: the label is a non-empty string, so the next
  // line would otherwise just put it in front of "SSH agent".
  if (agent === agentTexts.agentSshSystemName) return 'system SSH agent (SSH_AUTH_SOCK)';
  // Undefined and an empty string both end as plain "SSH agent". The result carries no article, so
  // the calling sentence has to supply "the".
  return agent ? `${agent} SSH agent` : 'SSH agent';
}

export const errorsAgent: ErrorsAgentTexts = {
  // The name is inserted as passed, without the helper, because it stands alone after the colon.
  errAgentApprovalTimeout: (agent) =>
    `The connection timed out while the SSH agent was waiting for your approval, or a touch of your security key: ${agent}. Try again, then approve the request in the agent.`,
  // Here the count is how many keys the agent holds, not how many match: 1 gives "1 key", 3 gives
  // "3 keys".
  errAgentChosenKeyAbsent: (agent, keys) =>
    `The key chosen in the profile is not in the SSH agent (${agent}, ${keys} key${keys > 1 ? 's' : ''}). Add it to the agent, or choose another key in the profile.`,
  // Subject and verb change together, so the whole opening is chosen at once: 3 gives "The 3 keys
  // in the SSH agent (…) are", 1 gives "The key in the SSH agent (…) is" with no number. An agent
  // without keys has its own message, errAgentNoKeys.
  errAgentKeysUnsupported: (agent, keys) =>
    `${keys > 1 ? `The ${keys} keys in the SSH agent (${agent}) are` : `The key in the SSH agent (${agent}) is`} of a type Tolvix cannot use. Add an Ed25519, ECDSA or RSA key to the agent.`,
  // The socket comes first in the arguments although the sentence names the agent first; swapping
  // them would still produce a sentence, but a wrong one.
  errAgentSandboxDenied: (socket, agent) =>
    `The App Store version of Tolvix has no access to the ${sshAgent(agent)}: the system does not allow it. Socket: ${socket}`,
  // Serves the case where no name can be given for the agent. The list of known agents is inserted
  // without any joining, so it has to arrive ready to read.
  errAgentSandboxDeniedUnlisted: (socket, knownAgents) =>
    `The App Store version of Tolvix has no access to this SSH agent. It can use: ${knownAgents}. Choose one of them in Settings › Connection › SSH Agent. Socket: ${socket}`,
  errAgentMacosTmpDenied: (socket) =>
    `macOS keeps the App Store version of Tolvix out of the folder where the macOS agent listens. Choose another agent in Settings › Connection › SSH Agent. Socket: ${socket}`,
  errAgentNotPermitted: (socket, agent) =>
    `The system does not allow Tolvix to use the ${sshAgent(agent)}. Socket: ${socket}`,
  errAgentSocketMissing: (socket, agent) =>
    `The ${sshAgent(agent)} is not running, or its socket is gone. Start it, then try again. Socket: ${socket}`,
  errAgentNotListening: (socket, agent) =>
    `The ${sshAgent(agent)} has stopped: nothing answers on its socket. Restart it, then try again. Socket: ${socket}`,
  errAgentAccessDenied: (socket, agent) =>
    `Access to the ${sshAgent(agent)} was denied: check the permissions of its socket. Socket: ${socket}`,
  // The code is optional: "ECONNRESET" adds " (ECONNRESET)", while an empty or absent one removes
  // the brackets together with the space before them.
  errAgentUnreachable: (socket, code, agent) =>
    `Unable to reach the ${sshAgent(agent)}${code ? ` (${code})` : ''}. Socket: ${socket}`,
  // The helper is not used because an unnamed agent must read "this SSH agent" here. As a result
  // the system agent's label is inserted unchanged. errAgentCompanionStopped works the same way.
  errAgentCompanionMissing: (socket, agent) =>
    `Tolvix needs Tolvix Agent to reach ${agent ? `the ${agent} SSH agent` : 'this SSH agent'}. Install it from its download page, or open it if it is already installed. Socket: ${socket}`,
  errAgentCompanionRefused: (socket) =>
    `Tolvix Agent refused to connect to this SSH agent. Socket: ${socket}`,
  errAgentCompanionVersion: (socket) =>
    `This version of Tolvix Agent does not work with Tolvix. Update Tolvix Agent, then try again. Socket: ${socket}`,
  // The last word is "Path" and not "Socket", since the message itself says that no socket was
  // found there.
  errAgentCompanionNotSocket: (socket, agent) =>
    `There is no SSH agent at this location: it is not a socket. Check that the ${sshAgent(agent)} is running. Path: ${socket}`,
  errAgentCompanionNotOwner: (socket, agent) =>
    `The ${sshAgent(agent)} belongs to another user on this Mac, so Tolvix Agent refuses to connect to it. Socket: ${socket}`,
  errAgentCompanionBadRequest: (socket) =>
    `Tolvix Agent did not understand the request. Check the socket path: ${socket}`,
  errAgentCompanionStopped: (socket, agent) =>
    `Tolvix Agent is not responding, and Tolvix needs it to reach ${agent ? `the ${agent} SSH agent` : 'this SSH agent'}. Open Tolvix Agent, then try again. Socket: ${socket}`,
  // The limit counts bytes, not characters, so an accented letter in the home folder's name takes
  // more than one. macOS reserves 104 bytes for a socket path, the last one for the closing null.
  errAgentCompanionPathTooLong: (socket) =>
    `Tolvix Agent cannot serve this macOS account: the path of its socket exceeds the 103 bytes macOS allows, because of the length of the home folder. Socket: ${socket}`,
  errAgentCompanionBusy: (socket) =>
    `Tolvix Agent has too many open connections. Try again in a moment. Socket: ${socket}`,
  errAgentRefused:
    'The SSH agent refused the request. Check that it is unlocked, then try again and confirm with Touch ID or in the agent.',
  // The name is needed twice, once through the helper and once raw at the end. Without a name the
  // ending would make no sense, which is why errAgentRefused exists beside it.
  errAgentRefusedBy: (agent) =>
    `The ${sshAgent(agent)} refused the request. Check that it is unlocked, then try again and confirm with Touch ID or in ${agent}.`,
  errAgentRefusedNotMac:
    'The SSH agent refused the request. Check that it is unlocked, then try again and touch your security key or confirm in the agent.',
  // Same construction as errAgentRefusedBy, but the advice leaves out Touch ID, which exists only
  // on Apple devices.
  errAgentRefusedByNotMac: (agent) =>
    `The ${sshAgent(agent)} refused the request. Check that it is unlocked, then try again and touch your security key or confirm in ${agent}.`,
  errAgentNoKeys: (agent) => `The SSH agent holds no keys (${agent}).`,
  // With one key the number is dropped: 1 gives "the key", 4 gives "the 4 keys".
  errAgentKeysRefused: (agent, keys) =>
    `The server refused ${keys > 1 ? `the ${keys} keys` : 'the key'} offered by the SSH agent (${agent}). Check that the public key is installed on the server.`,
  errAgentNoReply: 'The SSH agent closed the connection without answering.',
  errAgentNoReplyFrom: (agent) => `The ${sshAgent(agent)} closed the connection without answering.`,
  // The error text ends the sentence and no full stop is added, so its own punctuation is what
  // shows.
  errAgentOther: (error, agent) => `Error from the ${sshAgent(agent)}: ${error}`,
  errAgentNoSocketVar: 'No agent is known to Tolvix: the SSH_AUTH_SOCK environment variable is not set.',
  // The pattern is the one written after Host in the configuration, so the user can search for it:
  // "*.lan" gives "(Host *.lan, IdentityAgent none)".
  errAgentDisabledByConfig: (hostPattern) =>
    `~/.ssh/config turns the SSH agent off for this server (Host ${hostPattern}, IdentityAgent none). Change that rule, or choose an agent in the profile.`,
  // This text and the two other consent messages that take a name insert it directly before "SSH
  // agent", so it must not be empty. errAgentConsentMissing covers the unnamed case by showing the
  // socket.
  errAgentConsentRefused: (agent) => `Connection cancelled: use of the ${agent} SSH agent was not allowed.`,
  errAgentConsentMcp: (agent) =>
    `The assistant cannot use the ${agent} SSH agent: it is not allowed on this Mac yet. Allow it in Settings › Connection › SSH Agent, or connect to this server once yourself.`,
  errAgentConsentMissing: (socket) =>
    `This SSH agent is not allowed on this Mac. To allow it: Settings › Connection › SSH Agent. Socket: ${socket}`,
  errAgentConsentWithdrawn: (agent) =>
    `Permission for the ${agent} SSH agent was removed on this Mac. To allow it again: Settings › Connection › SSH Agent.`,
  errAgentNoCustomPath:
    'No path is set for the custom SSH agent. Enter it in Settings › Connection › SSH Agent.',
  errAgentUnknownSource: (agent) =>
    `The SSH agent "${agent}" is not available on this computer. Choose another one.`,
  errAgentCustomPathInvalid: 'Invalid socket path: enter an absolute path of at most 103 bytes.',
  errAgentTimeout: (agent) => `The SSH agent did not answer in time (${agent}).`,
};
