import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';

export type CompanionFailureCause = 'absent' | 'arrete' | 'muet' | 'chemin-trop-long';

interface AgentConnectionFailure {
  /** A system error code, one of the companion's, "ACCORD_RETIRE" or "COMPAGNON_ABSENT"; none: it closed. */
  code?: string | undefined;
  chemin: string;
  /** Where the path leads when it is a symbolic link. */
  cible?: string | undefined;
  idAgent?: ThirdPartyAgentId | undefined;
  viaCompagnon?: boolean;
  causeCompagnon?: CompanionFailureCause | undefined;
}

/** An agent could not be connected to. */
export class ErreurAgent extends Error {
  override readonly name = 'ErreurAgent';
  readonly code: string | undefined;
  readonly chemin: string;
  readonly cible: string | undefined;
  readonly idAgent: ThirdPartyAgentId | undefined;
  readonly viaCompagnon: boolean;
  readonly causeCompagnon: CompanionFailureCause | undefined;

  constructor(failure: AgentConnectionFailure) {
    const { code, chemin, cible, idAgent, viaCompagnon = false, causeCompagnon } = failure;
    const target = cible ? ` -> ${cible}` : '';
    const route = viaCompagnon ? ' (Tolvix Agent)' : '';
    super(`Failed to connect to agent (${code ?? 'close'}): ${chemin}${target}${route}`);
    this.code = code;
    this.chemin = chemin;
    this.cible = cible;
    this.idAgent = idAgent;
    this.viaCompagnon = viaCompagnon;
    this.causeCompagnon = causeCompagnon;
  }
}

export class DelaiAgentDepasse extends Error {
  override readonly name = 'DelaiAgentDepasse';

  constructor() {
    super('Agent did not reply in time');
  }
}
