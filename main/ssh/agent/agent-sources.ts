/*
 * Decides which agent a connection uses and on which path it listens. `resolveAgent` takes the
 * given source, else the one in the settings, else the automatic mode, which follows the
 * `IdentityAgent` rules and falls back to the system's agent. A result without an agent is not an
 * error here: it carries an `absence`, which `describeMissingAgent` turns into a text. Paths go
 * through `#at`, which recognises known agents by their socket, and `consentAgentOf` uses that to
 * tell whether the user must agree first.
 */
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { IdentityAgentMatch, SshConfigAccessLevel } from '../../../model/ssh-agent.ts';
import { getThirdPartyAgent, isThirdPartyAgentId } from '../../../model/third-party-agents.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { logInfo, logWarn } from '../../core/log.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import { findIdentityAgentRule } from '../config/identity-agent-rules.ts';
import type { SshConfigAccess, SshConfigAccessState } from '../config/ssh-config-access.ts';
import type { Machine } from '../machine.ts';
import { resolveIdentityAgentValue } from './identity-agent-value.ts';
import { identifyThirdPartyAgent, preferredAgentSocket, type RecognisedAgent } from './known-agents.ts';

export type AgentAbsence = 'sans-variable' | 'sans-chemin' | 'inconnu' | 'desactive' | 'sans-accord';

/** Which agent a connection uses, and where it listens. */
export interface AgentSource extends RecognisedAgent {
  /** The choice that led here. */
  source: string;
  nom: string;
  /** Absent when there is no agent to use. */
  chemin?: string;
  absence?: AgentAbsence;
  /** Present when the automatic mode decided. */
  auto?: { acces: SshConfigAccessLevel; identityAgent?: IdentityAgentMatch };
}

export interface AgentSourcesOptions {
  machine: Machine;
  settings: Pick<SettingsService, 'getAll'>;
  configAccess: SshConfigAccess;
}

/** Finds the agent that the profile, the settings or `~/.ssh/config` choose. */
export class AgentSources {
  readonly #machine: Machine;
  readonly #settings: AgentSourcesOptions['settings'];
  readonly #configAccess: SshConfigAccess;

  constructor({ machine, settings, configAccess }: AgentSourcesOptions) {
    this.#machine = machine;
    this.#settings = settings;
    this.#configAccess = configAccess;
  }

  /** Without a source the settings choose. */
  resolveAgent(source?: string, customPath?: string, host?: string): AgentSource {
    // An empty string counts as no choice, both as argument and in the settings.
    const effective = source || this.#settings.getAll().sshAgent || 'auto';
    if (effective === 'auto') return this.resolveAutoAgent(host).agent;
    return this.resolveAgentSource(effective, customPath);
  }

  resolveAgentSource(source: string, customPath?: string): AgentSource {
    const texts = getTranslations();
    if (source === 'system') {
      // An empty variable is treated like a missing one.
      const chemin = this.#machine.env.SSH_AUTH_SOCK;
      const nom = texts.agentSshSystemName;
      return chemin ? this.#at(chemin, { source, nom }) : { source, nom, absence: 'sans-variable' };
    }
    if (source === 'custom') {
      // The saved path steps in when none is given, and it is checked just like a given one.
      const chemin = customPath || this.#settings.getAll().sshAgentCustomPath;
      if (!isValidAgentSocketPath(chemin)) {
        return { source, nom: texts.agentSshCustomName, absence: 'sans-chemin' };
      }
      return this.#at(chemin, { source, nom: chemin });
    }
    const isKnown = isThirdPartyAgentId(source);
    const nom = isKnown ? getThirdPartyAgent(source).nom : source;
    // The preferred socket is looked up on macOS alone; elsewhere a known id ends as "inconnu",
    // though still with its proper name.
    if (isKnown && this.#machine.system === 'mac') {
      return { source, nom, chemin: preferredAgentSocket(source, this.#machine), agentTiers: source };
    }
    logWarn("Source d'agent SSH inconnue ici", { source });
    return { source, nom, absence: 'inconnu' };
  }

  /** Follows the `IdentityAgent` rules of `~/.ssh/config`, else takes the system's agent. */
  resolveAutoAgent(host = ''): { agent: AgentSource; lue: SshConfigAccessState } {
    // Read once and returned as `lue`, so the caller sees the same state that the decision was
    // based on.
    const lue = this.#configAccess.lire();
    const { acces, lecture } = lue;
    // `Match` blocks are not evaluated; the log tells why a rule inside one had no effect.
    if (lecture?.blocsMatch) {
      logInfo('~/.ssh/config : blocs Match ignores par le mode automatique', { blocs: lecture.blocsMatch });
    }
    const rule = findIdentityAgentRule(host, lecture?.identityAgents ?? []);
    // Added to both results below, so a caller can tell that the automatic mode decided even when
    // no rule applied.
    const auto = { acces, ...(rule && { identityAgent: rule }) };
    if (!rule) return { agent: { ...this.resolveAgentSource('system'), auto }, lue };
    logInfo('Agent SSH : IdentityAgent de ~/.ssh/config', { motif: rule.motif, valeur: rule.valeur });
    return { agent: { ...this.#resolveRule(rule.valeur), auto }, lue };
  }

  /** The agent for which the user's consent is needed. */
  consentAgentOf({ agentTiers, chemin, source }: AgentSource): ThirdPartyAgentId | undefined {
    if (!agentTiers || !chemin) return undefined;
    // Outside the sandbox, who names a socket has chosen what listens there.
    const isOwnChoice = source === 'system' || source === 'custom';
    // A store build asks for every recognised agent. Elsewhere the source counts: a recognised
    // agent behind `SSH_AUTH_SOCK` needs no consent, but the same agent chosen by its id does.
    return this.#machine.isStoreBuild || !isOwnChoice ? agentTiers : undefined;
  }

  agentDisplayName({ agentTiers, source, nom }: AgentSource): string {
    if (agentTiers) return getThirdPartyAgent(agentTiers).nom;
    const isMacAgent = source === 'system' && this.#machine.system === 'mac';
    return isMacAgent ? getTranslations().agentSshMacosName : nom;
  }

  identifyThirdPartyAgent(path: string): RecognisedAgent {
    return identifyThirdPartyAgent(path, this.#machine);
  }

  /**
   * The source given here also steers consent: a rule that designates a known agent yields that
   * agent's id, while a plain path yields "custom", which counts as the user's own choice outside
   * a store build.
   */
  #resolveRule(valeur: string): AgentSource {
    const designated = resolveIdentityAgentValue(valeur, this.#machine);
    switch (designated.genre) {
      case 'aucun':
        // A rule that disables the agent is final and does not fall back to the system's agent.
        return { source: 'auto', nom: getTranslations().agentSshNoneName, absence: 'desactive' };
      case 'systeme':
        return this.resolveAgentSource('system');
      case 'agent':
        return this.#at(designated.chemin, { source: designated.id, nom: designated.chemin });
      case 'inconnu':
        if (designated.chemin)
          return this.#at(designated.chemin, { source: 'custom', nom: designated.chemin });
        logWarn('IdentityAgent qui ne se developpe pas ici : agent de SSH_AUTH_SOCK', { valeur });
        return this.resolveAgentSource('system');
    }
  }

  /**
   * A recognised agent's name replaces the one passed in. What the recognition found is spread
   * last and so wins over the fields before it.
   */
  #at(chemin: string, { source, nom }: { source: string; nom: string }): AgentSource {
    const recognised = this.identifyThirdPartyAgent(chemin);
    const { agentTiers } = recognised;
    return { source, nom: agentTiers ? getThirdPartyAgent(agentTiers).nom : nom, chemin, ...recognised };
  }
}

/** Why there is no agent to use, for the user. */
export function describeMissingAgent({ absence, auto, agentTiers, source }: AgentSource): string {
  const texts = getTranslations();
  // The recognised agent goes before the source, so that "custom" or "system" is not shown where a
  // real name is known.
  const id = agentTiers ?? source;
  const agent = isThirdPartyAgentId(id) ? getThirdPartyAgent(id).nom : source;
  switch (absence) {
    case 'desactive':
      return texts.errAgentDisabledByConfig(auto?.identityAgent?.motif ?? '*');
    case 'sans-chemin':
      return texts.errAgentNoCustomPath;
    case 'sans-accord':
      return texts.errAgentConsentMcp(agent);
    case 'inconnu':
      return texts.errAgentUnknownSource(agent);
    // The default covers "sans-variable" and a source without any `absence`.
    default:
      return texts.errAgentNoSocketVar;
  }
}

/**
 * Counted in bytes, not characters: a slash and 60 times "é" are 61 characters but 121 bytes, and
 * are refused.
 */
const maxSocketPathBytes = 103;
const maxPipePathLength = 256;

export function isValidAgentSocketPath(path: string): boolean {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is refused
  if (!path || /[\x00-\x1f\x7f]/.test(path)) return false;
  // A Windows pipe, with slashes of either kind and one name behind `pipe`. Tested first, because
  // the form with forward slashes also starts like a Unix path.
  if (/^[/\\][/\\]\.[/\\]pipe[/\\][^/\\]+$/.test(path)) return path.length <= maxPipePathLength;
  return path.startsWith('/') && Buffer.byteLength(path) <= maxSocketPathBytes;
}
