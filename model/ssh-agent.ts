import type { AgentSourceChoice, ProfileAgent, ThirdPartyAgentId } from './agent-choices.ts';

export interface AgentSourceRequest {
  source: AgentSourceChoice;
  customPath?: string | undefined;
}

export interface AgentIdRequest {
  id: ThirdPartyAgentId;
}

export interface AgentHostQuery {
  host?: string | undefined;
  sshAgent?: ProfileAgent | undefined;
}

export interface AgentIdentity {
  type: string;
  commentaire: string;
  /** "SHA256:" and the unpadded base64 of the key's hash. */
  empreinte: string;
}

/**
 * Whether `~/.ssh/config` can be read: "direct" without asking; in the macOS store build the user grants
 * its folder ("a-accorder", "accorde"), and a grant can stop working ("a-renouveler").
 */
export type SshConfigAccessLevel = 'direct' | 'a-accorder' | 'accorde' | 'a-renouveler';

/** The host patterns and the value of one `IdentityAgent` rule. */
export interface IdentityAgentMatch {
  motif: string;
  valeur: string;
}

export interface IdentityAgentRuleSummary extends IdentityAgentMatch {
  designe: 'aucun' | 'agent' | 'chemin' | 'systeme';
  agent?: ThirdPartyAgentId;
}

export interface InstalledAgent {
  id: ThirdPartyAgentId;
  nom: string;
  chemin: string;
  installe: boolean;
  /** The user allowed the application to use it. */
  accepte: boolean;
}

export interface AgentListState {
  /** Third-party agents are supported here. */
  agentsTiers: boolean;
  plateforme: 'mac' | 'windows' | 'autre';
  reglage: { source: string; cheminPerso: string };
  accords: ThirdPartyAgentId[];
  /** The agent that `SSH_AUTH_SOCK` names. */
  systeme: { chemin?: string; cible?: string; agent?: ThirdPartyAgentId; parCompagnon?: true };
  agents: InstalledAgent[];
  configSsh: {
    acces: SshConfigAccessLevel;
    dossier?: string;
    lecture?: {
      fichier: string;
      /** The rules before the first one that applies to any host, which is `autres`. */
      regles: IdentityAgentRuleSummary[];
      autres?: IdentityAgentRuleSummary;
      blocsMatch: number;
    };
  };
}

export interface AgentProbeResult {
  source: string;
  nom: string;
  joignable: boolean;
  chemin?: string;
  cible?: string;
  viaLienVers?: ThirdPartyAgentId;
  config?: AgentConfigPreview;
  /** Present when the agent was read. */
  cles?: AgentIdentity[];
  /** Present when it was not. */
  code?: string;
  message?: string;
}

export interface AgentConfigPreview {
  acces: SshConfigAccessLevel;
  fichier?: string;
  identityAgents: IdentityAgentMatch[];
  blocsMatch: number;
  /** The rule that decided. */
  retenu?: IdentityAgentMatch;
}

export interface AgentHostSummary {
  /** Who chose the agent: the profile, the automatic mode or the settings. */
  mode: 'profil' | 'auto' | 'reglage';
  source: string;
  nom: string;
  agentTiers?: ThirdPartyAgentId;
  configSsh: SshConfigAccessLevel;
  identityAgent?: IdentityAgentMatch & { agent?: ThirdPartyAgentId };
  suggeres: ThirdPartyAgentId[];
  installes: { id: ThirdPartyAgentId; nom: string; accepte: boolean }[];
}

export type AgentRepairCause =
  'cles' | 'bac-a-sable' | 'compagnon' | 'accord-manquant' | 'accord-retire' | 'accord-refuse';

/** What the page needs to help when a connection failed because of the agent. */
export interface AgentRepairInfo {
  cause: AgentRepairCause;
  profileId: string;
  nomProfil: string;
  agentEssaye: string;
  /** Number of keys offered to the server. */
  cles?: number;
  /** The agent whose consent is concerned. */
  agentAccord?: ThirdPartyAgentId;
  etat: AgentHostSummary;
}

/** State of `Tolvix Agent`, the helper that reaches agents for the sandboxed application on macOS. */
export interface CompanionStatus {
  /** The route through the helper is used in this run. */
  compile: boolean;
  installe: boolean;
  actif: boolean;
  version?: string;
  aMettreAJour?: boolean;
  majDisponible?: boolean;
  seMetAJour?: boolean;
}

export interface CompanionOpenRequest {
  action: 'ouvrir' | 'mettre-a-jour';
}
