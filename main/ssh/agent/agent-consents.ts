/*
 * Decides whether a third-party SSH agent may be used, asking the user when no consent is on
 * record. An allowed agent is stored in sshAgentsApproved; if that write fails, it is kept in
 * memory, so the answer holds while this object lives. A refusal is stored nowhere, so the next
 * request asks again. Questions in progress are shared by agent id.
 */
import type { Dialogs } from '../../../desktop/dialogs.ts';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import { getThirdPartyAgent, isThirdPartyAgentId } from '../../../model/third-party-agents.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import type { EventDelivery } from '../../core/event-delivery.ts';
import { logInfo, logWarn } from '../../core/log.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';

export interface AgentConsentsOptions {
  settings: Pick<SettingsService, 'getAll' | 'update'>;
  dialogs: Pick<Dialogs, 'showMessageBox'>;
  events: Pick<EventDelivery, 'promptWindow'>;
}

/** Which third-party agents the user allows. Each is asked for once and can be taken back. */
export class AgentConsents {
  readonly #settings: AgentConsentsOptions['settings'];
  readonly #dialogs: AgentConsentsOptions['dialogs'];
  readonly #events: AgentConsentsOptions['events'];
  readonly #openQuestions = new Map<ThirdPartyAgentId, Promise<boolean>>();
  /** Given, but the settings couldn't be written. */
  readonly #unsaved = new Set<ThirdPartyAgentId>();

  constructor({ settings, dialogs, events }: AgentConsentsOptions) {
    this.#settings = settings;
    this.#dialogs = dialogs;
    this.#events = events;
  }

  get accords(): ThirdPartyAgentId[] {
    const saved = this.#settings.getAll().sshAgentsApproved.filter(isThirdPartyAgentId);
    // An id can be in both places: if A failed to save and B is saved later, the list written for
    // B holds A too, while A stays in #unsaved. The set removes the double.
    return [...new Set([...saved, ...this.#unsaved])];
  }

  estAccepte(id: ThirdPartyAgentId): boolean {
    return this.accords.includes(id);
  }

  /** Connections that ask for the same agent at the same time share one question. */
  async demanderAccord(id: ThirdPartyAgentId, chemin: string): Promise<boolean> {
    if (this.estAccepte(id)) return true;
    const open = this.#openQuestions.get(id);
    if (open) return open;
    // The entry goes after a refusal or an error too, so a later request can ask anew. The cleanup
    // runs asynchronously, after the entry has been set below.
    const question = this.#poserQuestion(id, chemin).finally(() => this.#openQuestions.delete(id));
    this.#openQuestions.set(id, question);
    return question;
  }

  retirerAccord(id: ThirdPartyAgentId): void {
    if (!this.estAccepte(id)) return;
    // It has to leave the memory as well, or accords would keep reporting it whatever the settings
    // say.
    this.#unsaved.delete(id);
    this.#settings.update({ sshAgentsApproved: this.accords.filter((other) => other !== id) });
    logInfo("Accord d'agent SSH retire", { agent: id });
  }

  async #poserQuestion(id: ThirdPartyAgentId, chemin: string): Promise<boolean> {
    const texts = getTranslations();
    const { nom } = getThirdPartyAgent(id);
    const { mcpEnabled } = this.#settings.getAll();
    const promises = [
      texts.agentPageConsentKeysStay(nom),
      texts.agentPageConsentMayConfirm(nom),
      texts.agentPageConsentForwarding,
      mcpEnabled === true ? texts.agentPageConsentRetainedMcp : texts.agentPageConsentRetained,
    ];
    const answer = await this.#dialogs.showMessageBox(
      {
        type: 'question',
        title: texts.agentConsentTitle,
        message: texts.agentConsentMessage(nom),
        detail: [...promises.map((line) => `✓ ${line}`), '', texts.agentConsentSocket(chemin)].join('\n'),
        buttons: [texts.agentConsentDeny, texts.agentConsentAllow],
        defaultButton: 1,
        cancelButton: 0,
      },
      this.#events.promptWindow(),
    );
    // The answer is the index of a button: 1 allows, 0 denies and is also the cancel button.
    // Anything but 1 counts as a refusal.
    if (answer !== 1) {
      logInfo("Agent SSH tiers refuse par l'utilisateur", { agent: id });
      return false;
    }
    this.#retenirAccord(id);
    return true;
  }

  #retenirAccord(id: ThirdPartyAgentId): void {
    try {
      this.#settings.update({ sshAgentsApproved: [...this.accords, id] });
    } catch (error) {
      // A failed write doesn't undo the user's yes: the caller still gets true, and estAccepte
      // finds the id here.
      this.#unsaved.add(id);
      logWarn("Accord d'agent SSH non enregistre", { agent: id, error: errorMessage(error) });
    }
    logInfo('Agent SSH tiers accepte', { agent: id });
  }
}
