import type { AgentRepairCause } from '../../../model/ssh-agent.ts';
import type { ErreurAgent } from '../agent/agent-errors.ts';
import type { AgentSource } from '../agent/agent-sources.ts';

interface AgentRepairDetails {
  raison: AgentRepairCause;
  agent: AgentSource;
  /** Keys offered to the server, when none was accepted. */
  clesProposees?: number | undefined;
  erreurAgent?: ErreurAgent | undefined;
}

/** The login failed for a reason that the user can repair in the SSH agent. */
export class ErreurAuthAgent extends Error {
  override readonly name = 'ErreurAuthAgent';

  constructor(
    message: string,
    readonly details: AgentRepairDetails,
  ) {
    super(message);
  }
}

/** The server refused the password, so another one may help. */
export class CredentialRefusedError extends Error {
  override readonly name = 'CredentialRefusedError';
}

/** A session without a profile came without a password, and the server would have taken one. */
export class PasswordWantedError extends Error {
  override readonly name = 'PasswordWantedError';
}

/** Its message is what the user shall read. */
export class WordedError extends Error {}

/** The user doesn't want the connection to be made; another attempt would only ask again. */
export class ConnectionDeclined extends WordedError {}

/** The server showed a key that isn't trusted. */
export class HostKeyRefused extends ConnectionDeclined {}
