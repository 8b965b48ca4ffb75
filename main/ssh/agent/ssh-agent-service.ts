/*
 * Answers the questions about SSH agents that the settings and the connections ask, by joining the
 * chosen source, the user's consents and the state of the machine. A source is first resolved to
 * an `AgentSource`, then the consent is checked, and only then is the agent contacted.
 * `exigerAccord` may ask the user and comes before use, whereas the guard from `gardeAccord` is
 * consulted again at every connection and never asks. Failures of a probe come back as data with a
 * code and a text for the user.
 */
import type { ProfileAgent, ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { AgentHostSummary, AgentListState, AgentProbeResult } from '../../../model/ssh-agent.ts';
import { getThirdPartyAgent } from '../../../model/third-party-agents.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logInfo, logWarn } from '../../core/log.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import type { SshConfigAccess } from '../config/ssh-config-access.ts';
import type { Machine } from '../machine.ts';
import { type AgentConnector, createAgentClient } from './agent-client.ts';
import type { AgentConsents } from './agent-consents.ts';
import { describeAgentError, describeAgentFailure } from './agent-error-texts.ts';
import { DelaiAgentDepasse, ErreurAgent } from './agent-errors.ts';
import { listAgentIdentities } from './agent-identities.ts';
import { agentFailureMessages } from './agent-protocol.ts';
import {
  type AgentSource,
  type AgentSources,
  describeMissingAgent,
  isValidAgentSocketPath,
} from './agent-sources.ts';
import type { Companion } from './companion.ts';
import { describeConfigRules, previewConfig } from './config-rules-summary.ts';
import { installedAgentTable, preferredAgentSocket, suggestedAgents } from './known-agents.ts';
import { agentLinkTarget } from './link-chain.ts';

/** The user doesn't allow the application to use this agent. Its message is for the user. */
export class ErreurAccordAgent extends Error {
  /**
   * A fixed name that is the same in every instance, while `idAgent` tells a caller which agent
   * was refused.
   */
  override readonly name = 'ErreurAccordAgent';

  constructor(
    message: string,
    readonly idAgent: ThirdPartyAgentId,
  ) {
    super(message);
  }
}

export interface SshAgentServiceOptions {
  machine: Machine;
  settings: Pick<SettingsService, 'getAll' | 'update'>;
  configAccess: SshConfigAccess;
  sources: AgentSources;
  consents: AgentConsents;
  companion: Companion;
}

/** The user's SSH agents: which one is chosen, which are allowed, what they hold, and the way to them. */
export class SshAgentService {
  /**
   * Open to callers, who resolve a source here first and pass the result to the methods below.
   */
  readonly sources: AgentSources;
  readonly companion: Companion;
  readonly #machine: Machine;
  readonly #settings: SshAgentServiceOptions['settings'];
  readonly #configAccess: SshConfigAccess;
  readonly #consents: AgentConsents;

  constructor(options: SshAgentServiceOptions) {
    this.sources = options.sources;
    this.companion = options.companion;
    this.#machine = options.machine;
    this.#settings = options.settings;
    this.#configAccess = options.configAccess;
    this.#consents = options.consents;
  }

  /** What the SSH client logs in or forwards with; nothing when there is no agent to use. */
  connecteur(agent: AgentSource, cleChoisie?: string): AgentConnector | undefined {
    const { chemin, agentTiers: idAgent } = agent;
    // The guard goes along with the client, so a consent withdrawn later also applies to
    // connections made afterwards.
    return createAgentClient(this.companion, chemin, {
      idAgent,
      autorise: this.gardeAccord(agent),
      cleChoisie,
    });
  }

  /** Asked before every connection to the agent; nothing when no consent is needed. */
  gardeAccord(agent: AgentSource): (() => boolean) | undefined {
    const id = this.sources.consentAgentOf(agent);
    // The consent is read at each call, so `retirerAccord` takes effect on guards already handed
    // out.
    if (id) return () => this.#consents.estAccepte(id);
    const { chemin, agentTiers } = agent;
    // What remains is a path in the store build on macOS at which no known agent was recognised
    // when the source was resolved.
    if (!this.#machine.isStoreBuild || this.#machine.system !== 'mac' || !chemin || agentTiers) {
      return undefined;
    }
    return () => {
      // A third-party agent may have taken the place of what was there before.
      const found = this.sources.identifyThirdPartyAgent(chemin).agentTiers;
      // While no third-party agent is found at the path the guard answers true. Once one is found
      // there, its own consent decides.
      return !found || this.#consents.estAccepte(found);
    };
  }

  /** Makes sure that the user allows the agent; throws `ErreurAccordAgent`. The assistant never asks. */
  async exigerAccord(agent: AgentSource, origin: 'ui' | 'mcp' = 'ui'): Promise<void> {
    const id = this.sources.consentAgentOf(agent);
    // Without a path there is nothing to connect to, so nothing is asked; the caller reports the
    // absence itself.
    if (!id || !agent.chemin || this.#consents.estAccepte(id)) return;
    const texts = getTranslations();
    const { nom } = getThirdPartyAgent(id);
    // Reached when the consent isn't there yet: an assistant is refused at once, as a dialog would
    // otherwise open without the user having started anything.
    if (origin === 'mcp') {
      logWarn("Agent SSH tiers non accepte : refuse pour l'assistant", { agent: id });
      throw new ErreurAccordAgent(texts.errAgentConsentMcp(nom), id);
    }
    // The path is passed along with the id, because the question concerns the agent at that
    // socket.
    if (!(await this.#consents.demanderAccord(id, agent.chemin))) {
      throw new ErreurAccordAgent(texts.errAgentConsentRefused(nom), id);
    }
  }

  describeAgentError(error: ErreurAgent): string {
    // The companion's socket path goes along so that the text can take account of a failure there.
    return describeAgentError(error, this.#machine, this.companion.companionSocketPath);
  }

  describeAgentFailure(message: string, agent?: string): string {
    return describeAgentFailure(message, this.#machine, agent);
  }

  etat(): AgentListState {
    // An empty `sshAgent` counts as `auto`, both here and in `agentSummaryForHost`.
    const { sshAgent, sshAgentCustomPath } = this.#settings.getAll();
    return {
      agentsTiers: this.#machine.system === 'mac',
      plateforme: this.#machine.system,
      reglage: { source: sshAgent || 'auto', cheminPerso: sshAgentCustomPath },
      accords: this.#consents.accords,
      systeme: this.#describeSystemAgent(),
      agents: this.#agentTable(),
      configSsh: this.#describeSshConfig(),
    };
  }

  async tester(source: string, customPath?: string): Promise<AgentProbeResult> {
    // The automatic source is resolved separately because its result also holds what was read from
    // the configuration, which the preview needs. No host is given, so the result isn't bound to
    // one.
    const automatic = source === 'auto' ? this.sources.resolveAutoAgent() : undefined;
    const agent = automatic?.agent ?? this.sources.resolveAgentSource(source, customPath);
    // Undefined unless the path is a symbolic link, in which case `cible` is left out of the
    // result.
    const cible = agent.chemin && agentLinkTarget(agent.chemin);
    return {
      ...(await this.#probe(agent)),
      ...(cible && { cible }),
      ...(agent.viaLienVers && { viaLienVers: agent.viaLienVers }),
      ...(automatic && { config: previewConfig(automatic.lue, agent.auto?.identityAgent) }),
    };
  }

  clesPourHote(profileAgent?: ProfileAgent, host?: string): Promise<AgentProbeResult> {
    // A profile's own agent goes in first; without one the setting decides, and in the automatic
    // mode the host's rule.
    return this.#probe(this.sources.resolveAgent(profileAgent, undefined, host));
  }

  async choisir(source: string, customPath?: string): Promise<{ applique: boolean; message?: string }> {
    // Checked for every source, so an invalid path is refused even beside `system`. An empty path
    // passes, which allows the stored one to be cleared.
    if (customPath && !isValidAgentSocketPath(customPath)) {
      return { applique: false, message: getTranslations().errAgentCustomPathInvalid };
    }
    // `system` and `auto` stand for whatever agent is found later, so there is no particular one
    // to ask about now.
    if (source !== 'system' && source !== 'auto') {
      const agent = this.sources.resolveAgentSource(source, customPath);
      // An unknown source stops here. Other absences, such as a custom source without a path,
      // don't block the choice.
      if (agent.absence === 'inconnu') return { applique: false, message: describeMissingAgent(agent) };
      const id = this.sources.consentAgentOf(agent);
      // The answer is awaited before the settings are written, so a refusal leaves the former
      // choice untouched.
      if (id && agent.chemin && !(await this.#consents.demanderAccord(id, agent.chemin))) {
        return {
          applique: false,
          message: getTranslations().agentSshNotApproved(getThirdPartyAgent(id).nom),
        };
      }
    }
    // Leaving out `customPath` keeps the stored path, whereas an empty string replaces it.
    this.#settings.update({
      sshAgent: source,
      ...(customPath !== undefined && { sshAgentCustomPath: customPath }),
    });
    logInfo('Agent SSH choisi', { source });
    return { applique: true };
  }

  async accorder(id: ThirdPartyAgentId): Promise<{ accepte: boolean; message?: string }> {
    const { nom } = getThirdPartyAgent(id);
    const texts = getTranslations();
    // Third-party agents are recognised on macOS alone, so elsewhere the request ends before any
    // question.
    if (this.#machine.system !== 'mac') return { accepte: false, message: texts.errAgentUnknownSource(nom) };
    // The agent needn't be running: without a live socket this gives the first path in its list.
    const socket = preferredAgentSocket(id, this.#machine);
    if (await this.#consents.demanderAccord(id, socket)) return { accepte: true };
    return { accepte: false, message: texts.agentSshNotApproved(nom) };
  }

  retirerAccord(id: ThirdPartyAgentId): void {
    // Takes back the consent and leaves the chosen source as it is.
    this.#consents.retirerAccord(id);
  }

  agentSummaryForHost(host?: string, profileAgent?: ProfileAgent): AgentHostSummary {
    const isAutomatic = (this.#settings.getAll().sshAgent || 'auto') === 'auto';
    // Resolved even when a profile or the setting decides, because the access state and the rule
    // shown below come from the automatic search.
    const automatic = this.sources.resolveAutoAgent(host).agent;
    // The order of precedence is the profile, then a fixed setting, then the automatic search. The
    // automatic result is reused where it applies, which spares a second resolution.
    const effective =
      !profileAgent && isAutomatic ? automatic : this.sources.resolveAgent(profileAgent, undefined, host);
    const rule = automatic.auto?.identityAgent;
    // A rule with the value `none` leaves no path and so designates no agent. If a rule leads to a
    // known agent, that one is the sole suggestion and the signs on the computer aren't consulted.
    const designated = rule && automatic.chemin ? automatic.agentTiers : undefined;
    return {
      mode: profileAgent ? 'profil' : isAutomatic ? 'auto' : 'reglage',
      source: effective.source,
      nom: this.sources.agentDisplayName(effective),
      ...(effective.agentTiers && { agentTiers: effective.agentTiers }),
      configSsh: automatic.auto?.acces ?? this.#configAccess.etat().acces,
      ...(rule && { identityAgent: { ...rule, ...(designated && { agent: designated }) } }),
      suggeres: designated ? [designated] : suggestedAgents(this.#machine),
      installes: this.#agentTable()
        .filter(({ installe }) => installe)
        .map(({ id, nom, accepte }) => ({ id, nom, accepte })),
    };
  }

  async #probe(agent: AgentSource): Promise<AgentProbeResult> {
    const { source, nom, chemin, agentTiers } = agent;
    // The common part of every result, so a failure still says which agent was meant and, if
    // known, where.
    const result = { source, nom, ...(chemin && { chemin }) };
    const failed = (code: string, message: string) => ({ ...result, joignable: false, code, message });
    // Ends here without asking for a consent. The absence serves as the code, for example
    // `sans-chemin` for a custom source with no usable path.
    if (!chemin) return failed(agent.absence ?? 'sans-variable', describeMissingAgent(agent));
    try {
      // Must come before the keys are listed, since listing them already contacts the agent.
      await this.exigerAccord(agent);
    } catch (error) {
      // A refusal is an ordinary outcome of a probe; any other error here is unexpected and goes
      // on to the caller.
      if (error instanceof ErreurAccordAgent) return failed('refus-accord', error.message);
      throw error;
    }
    try {
      const cles = await listAgentIdentities(this.companion, chemin, agentTiers);
      return { ...result, joignable: true, cles };
    } catch (error) {
      // Connection errors keep their own code, such as ENOENT for a missing socket, and fall back
      // to `close` when they have none.
      if (error instanceof ErreurAgent) return failed(error.code ?? 'close', this.describeAgentError(error));
      if (error instanceof DelaiAgentDepasse) return failed('delai', getTranslations().errAgentTimeout(nom));
      const message = errorMessage(error);
      // What is left came from the exchange with the agent. Its message is compared with the one
      // for a refusal, which tells a refusing agent from an answer that couldn't be used.
      const code = message === agentFailureMessages.refused ? 'refus-agent' : 'reponse';
      return failed(code, this.describeAgentFailure(message, nom));
    }
  }

  #agentTable() {
    // Read once for the whole table, so all its rows reflect the same list of consents.
    const { accords } = this.#consents;
    return installedAgentTable(this.#machine).map((agent) => ({
      ...agent,
      accepte: accords.includes(agent.id),
    }));
  }

  #describeSystemAgent(): AgentListState['systeme'] {
    const chemin = this.#machine.env.SSH_AUTH_SOCK;
    // An unset or empty variable means that there is no system agent, and the settings get an
    // empty object.
    if (!chemin) return {};
    const cible = agentLinkTarget(chemin);
    // Identified from the path itself, not from `cible`: the search follows the links on its own
    // and can stop at a known path before their end.
    const { agentTiers } = this.sources.identifyThirdPartyAgent(chemin);
    return {
      chemin,
      ...(cible && { cible }),
      ...(agentTiers && { agent: agentTiers }),
      ...(this.companion.routesThroughCompanion(chemin) && { parCompagnon: true }),
    };
  }

  #describeSshConfig(): AgentListState['configSsh'] {
    // Reads the configuration anew at each call, so the settings show its present rules and access
    // state.
    const { acces, dossier, fichier, lecture } = this.#configAccess.lire();
    // The rules appear when there is both a file and a reading of it; otherwise `acces` alone
    // tells the page what to offer.
    return {
      acces,
      ...(dossier && { dossier }),
      ...(fichier && lecture && { lecture: describeConfigRules(fichier, lecture, this.#machine) }),
    };
  }
}
