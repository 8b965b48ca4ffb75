/*
 * Decides as which error a failed login is reported, and words it for the user. A connection that
 * closed without an error goes through `closedDuringLogin`, the rest through `attemptFailure`.
 * There `failureText` finds the text, and sometimes a cause that can be repaired in the agent; the
 * checks that follow pick the class, which tells the caller whether a password or an agent repair
 * may help. The order of the checks matters in both steps, since the first that fits wins. No
 * state is kept here: the facts come from `FailedAttempt` and the counters of its connector.
 */
import { adHocProfileId } from '../../../model/history-entry.ts';
import type { AgentRepairCause } from '../../../model/ssh-agent.ts';
import { getThirdPartyAgent } from '../../../model/third-party-agents.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { isLocalNetworkBlockedError } from '../../core/system/local-network-permission.ts';
import { ErreurReseauLocal } from '../../core/system/local-network-retrier.ts';
import {
  type AgentConnector,
  agentSignatureCount,
  offeredAgentKeyCount,
  SshAgentClient,
} from '../agent/agent-client.ts';
import { ErreurAgent } from '../agent/agent-errors.ts';
import { type AgentSource, describeMissingAgent } from '../agent/agent-sources.ts';
import type { SshAgentService } from '../agent/ssh-agent-service.ts';
import { isAgentOnly, type SshConnectParams } from '../connect-params.ts';
import type { Machine } from '../machine.ts';
import {
  ConnectionDeclined,
  CredentialRefusedError,
  ErreurAuthAgent,
  PasswordWantedError,
} from './attempt-errors.ts';
import { type ConnectionError, isAuthenticationRefusal, sshErrorMessage } from './connection-error-text.ts';

/** What is known of an attempt to connect when it fails. */
export interface FailedAttempt {
  params: SshConnectParams;
  agent: AgentSource | undefined;
  connector: AgentConnector | undefined;
  /** The first thing that went wrong with the agent. */
  agentError: ConnectionError | undefined;
  /** The time ran out while the agent waited for the user, or it still waits. */
  approvalMissing: boolean;
  /** The methods that the server accepts; unknown before it refused one. */
  acceptedMethods: readonly string[] | undefined;
  /**
   * About the keyboard-interactive rounds. A `count` of 0 is read below as a server that asked
   * nothing.
   */
  challenges: {
    count: number;
    answeredByUser: boolean;
    dismissed: boolean;
    savedPasswordRefused: boolean;
  };
}

interface FailureText {
  text: string;
  raison?: AgentRepairCause | undefined;
}

/** For a server that closed the connection without a word. */
export function closedDuringLogin({ agent, approvalMissing, challenges }: FailedAttempt): Error {
  // A pending approval explains the silence best, so it is looked at before a refused password and
  // before the number of challenges.
  const texts = getTranslations();
  if (approvalMissing) return new Error(texts.errAgentApprovalTimeout(agentName(agent)));
  if (challenges.savedPasswordRefused) return new Error(texts.errAuthAbandonedPasswordRefused);
  return new Error(challenges.count > 0 ? texts.errAuthAbandonedByServer : texts.errConnReset);
}

/** The error to report, worded for the user. */
export function attemptFailure(
  error: ConnectionError,
  attempt: FailedAttempt,
  agents: SshAgentService,
  machine: Machine,
): Error {
  const { params, agent, agentError, challenges } = attempt;
  // Behind a jump hop the host is reached from the hop, so this machine's local network permission
  // can't be the cause.
  if (!params.jumpClient && isLocalNetworkBlockedError(error, params.host)) {
    return new ErreurReseauLocal(getTranslations().errLocalNetworkBlocked);
  }
  const { text, raison } = failureText(error, attempt, agents, machine);
  // Comes before the agent's repair: when the agent's keys were refused in a session without a
  // profile and the server lists "password", asking for one is the shorter way in.
  if (wantsPassword(error, attempt)) return new PasswordWantedError(text);
  if (raison && agent) {
    return new ErreurAuthAgent(text, {
      raison,
      agent,
      clesProposees: raison === 'cles' ? offeredAgentKeyCount(attempt.connector) : undefined,
      erreurAgent: agentError instanceof ErreurAgent ? agentError : undefined,
    });
  }
  // From here on the server has refused the login; other errors, such as a lost network, must not
  // lead to a new question for a password.
  if (!isAuthenticationRefusal(error)) return new Error(text);
  if (challenges.dismissed) return new ConnectionDeclined(text);
  // A password was the credential in use and the server may still take one. With a list of just
  // "publickey" this is false, and a plain error results.
  const mayBePassword = params.password && !params.privateKey && takesPasswords(attempt.acceptedMethods);
  return mayBePassword ? new CredentialRefusedError(text) : new Error(text);
}

function wantsPassword(
  error: ConnectionError,
  { params, acceptedMethods, challenges }: FailedAttempt,
): boolean {
  // An unknown list counts as no here, unlike in `takesPasswords`, and "keyboard-interactive"
  // alone isn't enough.
  const isOpen = params.profileId === adHocProfileId && isAgentOnly(params) && challenges.count === 0;
  return isOpen && isAuthenticationRefusal(error) && acceptedMethods?.includes('password') === true;
}

function takesPasswords(methods: readonly string[] | undefined): boolean {
  return !methods || methods.includes('password') || methods.includes('keyboard-interactive');
}

/**
 * Goes from the most telling cause to the most general. A `raison` is given just where a repair of
 * the agent may help; without it the text stands alone.
 */
function failureText(
  error: ConnectionError,
  attempt: FailedAttempt,
  agents: SshAgentService,
  machine: Machine,
): FailureText {
  const { params, agent, connector, agentError, challenges } = attempt;
  const texts = getTranslations();
  const name = agentName(agent);
  const agentOnly = isAgentOnly(params);
  const refused = isAuthenticationRefusal(error);

  if (attempt.approvalMissing) return { text: texts.errAgentApprovalTimeout(name) };
  if (/too many authentication failures/i.test(error.message)) {
    const offered = offeredAgentKeyCount(connector) ?? 0;
    // With 6 keys offered and none chosen, the text names the agent and the 6. With a single key,
    // or one chosen in `agentKey`, the number of keys isn't to blame and the general text is used.
    const tooManyKeys = agentOnly && offered > 1 && !params.agentKey;
    return { text: tooManyKeys ? texts.errAuthTooManyAgentKeys(name, offered) : texts.errAuthTooMany };
  }
  if (agentError) {
    const text = sshErrorMessage(agentError, agents, name);
    if (challenges.answeredByUser) return { text: texts.errAuthFailedAfterAgent(text) };
    // With a password or key in use, the text tells of the login's own error, yet the agent's
    // cause is still passed on, so that the repair can be offered.
    return {
      text: agentOnly && refused ? text : sshErrorMessage(error, agents, name),
      raison: repairCause(agentError, machine),
    };
  }
  if (agentOnly && refused && !challenges.answeredByUser) {
    if (!connector) return { text: agent ? describeMissingAgent(agent) : texts.errAgentNoSocketVar };
    // After a challenge the keys may already have served as the first factor, so they are called
    // unused just when there was none.
    const unused = challenges.count === 0 && agent && unusedKeysText(agent, connector, machine);
    if (unused) return unused;
  }
  return { text: sshErrorMessage(error, agents, name) };
}

/** Why an agent that answered didn't log in. */
function unusedKeysText(
  agent: AgentSource,
  connector: AgentConnector,
  machine: Machine,
): FailureText | undefined {
  if (!(connector instanceof SshAgentClient)) return undefined;
  const texts = getTranslations();
  const { clesAgent = 0, clesProposees, clesIgnorees, cleChoisieAbsente } = connector;
  if (cleChoisieAbsente) return { text: texts.errAgentChosenKeyAbsent(agentName(agent), clesAgent) };
  // Without a count of offered keys nothing can be said of them. A signature means that the server
  // took a key, so the login failed at a later step.
  if (clesProposees === undefined || agentSignatureCount(connector) > 0) return undefined;
  const raison = 'cles';
  // With 1 key offered and 2 ignored, the refusal of the 1 is reported; with 0 and 2, the 2
  // unsupported ones; with 0 and 0, the agent counts as empty.
  if (clesProposees > 0) return { text: texts.errAgentKeysRefused(agent.nom, clesProposees), raison };
  if (clesIgnorees > 0)
    return { text: texts.errAgentKeysUnsupported(agentName(agent), clesIgnorees), raison };
  return { text: `${texts.errAgentNoKeys(agent.nom)} ${missingKeysHint(agent, machine)}`, raison };
}

function missingKeysHint({ auto, agentTiers }: AgentSource, machine: Machine): string {
  const texts = getTranslations();
  if (auto?.acces === 'a-accorder' || auto?.acces === 'a-renouveler') return texts.hintAgentConfigUnread;
  return machine.system === 'mac' && !agentTiers ? texts.hintAgentChooseThirdParty : texts.hintAgentAddKey;
}

/**
 * Undefined means that the error gets its text but no offer of a repair. EPERM, for instance, is
 * put down to the sandbox in a store build and left without a cause elsewhere.
 */
function repairCause(error: ConnectionError, machine: Machine): AgentRepairCause | undefined {
  if (!(error instanceof ErreurAgent)) return undefined;
  switch (error.code) {
    case 'COMPAGNON_ABSENT':
      return 'compagnon';
    case 'ACCORD_RETIRE':
      return error.idAgent ? 'accord-retire' : 'accord-manquant';
    case 'EPERM':
      return machine.isStoreBuild ? 'bac-a-sable' : undefined;
    default:
      return undefined;
  }
}

function agentName(agent: AgentSource | undefined): string {
  if (agent?.agentTiers) return getThirdPartyAgent(agent.agentTiers).nom;
  return agent?.nom ?? 'ssh-agent';
}
