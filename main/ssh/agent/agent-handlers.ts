/*
 * Registers the page's requests about SSH agents, the access to `~/.ssh/config` and the
 * companion's window as gated handlers. A handler that takes input parses it with a strict schema
 * first and, when that fails, answers the invalid-parameters failure without touching a service.
 * The work then runs inside `reporting`, which logs what is thrown and answers with it. Opening
 * the companion's window does its own catching instead, because the page expects fixed codes
 * there. Several handlers that change something read `agents.etat()` after the change and send it
 * along.
 */
import { z } from 'zod';
import type { Opener } from '../../../desktop/shell.ts';
import { agentSourceChoices, profileAgentChoices, thirdPartyAgentIds } from '../../../model/agent-choices.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logError, logInfo } from '../../core/log.ts';
import { failure, type RequestRegistration } from '../../core/register-requests.ts';
import type { SshConfigAccess } from '../config/ssh-config-access.ts';
import { companionLink } from './companion.ts';
import type { SshAgentService } from './ssh-agent-service.ts';

/**
 * Unknown keys are refused, not dropped. The 1,024 characters are a coarse cap:
 * `isValidAgentSocketPath` holds the real limits for a socket path.
 */
const AgentSourceRequest = z.strictObject({
  source: z.enum(agentSourceChoices),
  customPath: z.string().max(1_024).optional(),
});
const AgentIdRequest = z.strictObject({ id: z.enum(thirdPartyAgentIds) });
/**
 * Both fields may be missing, so `{}` passes and two undefined values go on to the service.
 */
const AgentHostQuery = z.strictObject({
  host: z.string().max(255).optional(),
  sshAgent: z.enum(profileAgentChoices).optional(),
});
const CompanionOpenRequest = z.strictObject({ action: z.enum(['ouvrir', 'mettre-a-jour']) });

export interface AgentHandlerServices {
  agents: SshAgentService;
  configAccess: SshConfigAccess;
  opener: Pick<Opener, 'openExternal'>;
}

export function registerAgentHandlers(requests: RequestRegistration, services: AgentHandlerServices): void {
  const { agents, configAccess, opener } = services;

  requests.registerGatedHandler('ssh.agentList', () =>
    reporting('Agent SSH : etat illisible', () => ({ success: true, data: agents.etat() })),
  );

  requests.registerGatedHandler('ssh.agentTest', (input) => {
    const { data } = AgentSourceRequest.safeParse(input);
    if (!data) return invalid();
    return reporting('Agent SSH : essai en echec', async () => ({
      success: true,
      data: await agents.tester(data.source, data.customPath),
    }));
  });

  requests.registerGatedHandler('ssh.agentSelect', (input) => {
    const { data } = AgentSourceRequest.safeParse(input);
    if (!data) return invalid();
    return reporting('Agent SSH : choix en echec', async () => {
      const { applique, message = '' } = await agents.choisir(data.source, data.customPath);
      // A refused choice still carries the state beside the error, so the page can show what is in
      // force. `etat()` is read after `choisir` has settled.
      return { ...(applique ? { success: true } : failure(message)), data: agents.etat() };
    });
  });

  requests.registerGatedHandler('ssh.agentApprove', (input) => {
    const { data } = AgentIdRequest.safeParse(input);
    if (!data) return invalid();
    return reporting('Agent SSH : accord en echec', async () => {
      const { accepte, message = '' } = await agents.accorder(data.id);
      return accepte ? { success: true } : failure(message);
    });
  });

  requests.registerGatedHandler('ssh.configAccessGrant', () =>
    reporting('Acces a ~/.ssh/config : accord en echec', async () => {
      // Three outcomes: applied, cancelled by the user, or failed. A cancellation is answered
      // without an error text, and all three carry the state.
      const { applique, message = '', annule } = await configAccess.accorder();
      const data = agents.etat();
      if (applique) return { success: true, data };
      return annule ? { success: false, annule, data } : { ...failure(message), data };
    }),
  );

  requests.registerGatedHandler('ssh.configAccessRevoke', () =>
    reporting('Acces a ~/.ssh/config : retrait en echec', () => {
      // Must come before `etat()`, or the answer would describe the access that was just
      // withdrawn.
      configAccess.retirer();
      return { success: true, data: agents.etat() };
    }),
  );

  // The default stands in for undefined alone; null still reaches the schema and is refused.
  requests.registerGatedHandler('ssh.agentForHost', (input = {}) => {
    const { data } = AgentHostQuery.safeParse(input);
    if (!data) return invalid();
    return reporting("Agent SSH : agent de l'hote illisible", () => ({
      success: true,
      data: agents.agentSummaryForHost(data.host, data.sshAgent),
    }));
  });

  requests.registerGatedHandler('ssh.agentKeys', (input = {}) => {
    const { data } = AgentHostQuery.safeParse(input);
    if (!data) return invalid();
    // `clesPourHote` takes the agent first and the host second, the reverse of
    // `agentSummaryForHost`.
    return reporting('Agent SSH : cles illisibles', async () => ({
      success: true,
      data: await agents.clesPourHote(data.sshAgent, data.host),
    }));
  });

  requests.registerGatedHandler('ssh.agentCompanionStatus', () =>
    reporting('Tolvix Agent : etat illisible', async () => ({
      success: true,
      data: await agents.companion.probeCompanion(),
    })),
  );

  // The page falls back to the download page on these two codes; they are never shown.
  requests.registerGatedHandler('ssh.agentCompanionOpen', async (input) => {
    const { data } = CompanionOpenRequest.safeParse(input);
    if (!data) return invalid();
    // Checked before the link is built, so nothing is handed to the system where the companion is
    // not enabled.
    if (!agents.companion.companionEnabled) return failure('compagnon_hors_build');
    try {
      await opener.openExternal(companionLink(data.action));
      return { success: true };
    } catch (thrown) {
      // Logged as information, since the page has a fallback; the thrown text stays in the log and
      // the page gets the code.
      logInfo('Tolvix Agent : fenetre impossible a ouvrir', {
        action: data.action,
        error: errorMessage(thrown),
      });
      return failure('compagnon_injoignable');
    }
  });

  requests.registerGatedHandler('ssh.agentRevoke', (input) => {
    const { data } = AgentIdRequest.safeParse(input);
    if (!data) return invalid();
    return reporting("Agent SSH : retrait d'accord en echec", () => {
      agents.retirerAccord(data.id);
      return { success: true, data: agents.etat() };
    });
  });
}

function invalid() {
  return failure(getTranslations().errInvalidParams);
}

/** What the action throws is logged and becomes the answer's error. */
async function reporting<Answer>(logText: string, action: () => Answer | Promise<Answer>) {
  try {
    // The `await` matters: without it a rejected promise would leave the `try` and never be logged
    // or turned into a failure.
    return await action();
  } catch (thrown) {
    const error = errorMessage(thrown);
    logError(logText, { error });
    return failure(error);
  }
}
