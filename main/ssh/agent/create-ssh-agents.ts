/*
 * Builds the agent service and the objects it depends on, from the shell, the settings and the
 * event delivery. The reader and the access to the configuration exist once and are handed back
 * beside the service, so that callers work with the same instances as the agents do. Without a
 * given machine the real one is described.
 */
import type { Shell } from '../../../desktop/shell.ts';
import type { EventDelivery } from '../../core/event-delivery.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import { SshConfigAccess } from '../config/ssh-config-access.ts';
import { SshConfigReader } from '../config/ssh-config-reader.ts';
import { type Machine, thisMachine } from '../machine.ts';
import { AgentConsents } from './agent-consents.ts';
import { AgentSources } from './agent-sources.ts';
import { Companion } from './companion.ts';
import { SshAgentService } from './ssh-agent-service.ts';

export interface SshAgentsOptions {
  shell: Pick<Shell, 'app' | 'dialogs' | 'mac'>;
  settings: Pick<SettingsService, 'getAll' | 'update'>;
  events: Pick<EventDelivery, 'promptWindow'>;
  machine?: Machine;
}

/** The user's agents and the configuration that chooses among them, tied together. */
export function createSshAgents({
  shell,
  settings,
  events,
  machine = thisMachine(shell.app),
}: SshAgentsOptions) {
  const { dialogs, mac } = shell;
  const configReader = new SshConfigReader(machine);
  const configAccess = new SshConfigAccess({
    machine,
    reader: configReader,
    settings,
    dialogs,
    events,
    // The method is looked up on `mac` at the time of the call, so a replacement made after this
    // construction still takes effect.
    startAccessing: (bookmark) => mac.startAccessing(bookmark),
  });
  const agents = new SshAgentService({
    machine,
    settings,
    configAccess,
    sources: new AgentSources({ machine, settings, configAccess }),
    consents: new AgentConsents({ settings, dialogs, events }),
    companion: new Companion(machine),
  });
  return { agents, configReader, configAccess };
}
