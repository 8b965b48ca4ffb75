/*
 * Renders the options that the dialog offers for SSH connections only: agent forwarding, a startup
 * command, jump hosts, tunnels and a SOCKS proxy. It holds no state: values and errors come in
 * through the section's props, and each edit goes back through onChange as a partial change.
 */
import { profileLimits } from '../../../../model/profile.ts';
import { Checkbox } from '../../../shell/controls/checkbox.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { ProfileAgentSelect } from '../agent/profile-agent-select.tsx';
import { ForwardList } from './forward-list.tsx';
import { JumpChain } from './jump-chain.tsx';
import { PortField } from './port-field.tsx';
import type { SectionProps } from './section-props.ts';

/** What only some SSH connections need. */
export function AdvancedFields({ editedId, ...section }: SectionProps & { editedId: string | undefined }) {
  // The profile's id is kept apart because only the jump chain needs it; the rest is passed whole
  // to both tunnel lists.
  const { inputs, errors, onChange } = section;
  const { t } = currentCatalog();
  const { authMethod, agentForward, sshAgent, host, startupCommand, socksPort } = inputs;
  // The agent is asked for here only when forwarding needs one and the login doesn't use it. With
  // the "agent" method the authentication fields already offer the same choice, and both would
  // write to sshAgent.
  return (
    <>
      <Checkbox
        label={t.agentForwarding}
        hint={t.agentForwardingDesc}
        checked={agentForward}
        onChange={(isForwarded) => onChange({ agentForward: isForwarded })}
      />
      {agentForward && authMethod !== 'agent' && (
        <ProfileAgentSelect
          value={sshAgent}
          host={host}
          onChange={(agent) => onChange({ sshAgent: agent })}
        />
      )}
      <TextField
        label={t.startupCommandLabel}
        hint={t.startupCommandHint}
        placeholder={t.startupCommandPlaceholder}
        value={startupCommand}
        maxLength={profileLimits.startupCommand}
        onChange={(text) => onChange({ startupCommand: text })}
      />
      <JumpChain inputs={inputs} editedId={editedId} onChange={(jumpChain) => onChange({ jumpChain })} />
      <ForwardList list="localForwards" {...section} />
      <ForwardList list="remoteForwards" {...section} />
      <PortField
        className="connection-socks"
        label={`${t.socksProxy} (${t.socksProxyDesc})`}
        placeholder={t.socksProxyPlaceholder}
        min={profileLimits.minSocksPort}
        error={errors.socksPort}
        value={socksPort}
        onChange={(port) => onChange({ socksPort: port })}
      />
    </>
  );
}
