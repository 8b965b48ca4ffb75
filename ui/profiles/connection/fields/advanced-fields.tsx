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
export function AdvancedFields({
  inputs,
  errors,
  editedId,
  onChange,
}: SectionProps & { editedId: string | undefined }) {
  const { t } = currentCatalog();
  const { authMethod, agentForward, sshAgent, host, startupCommand, socksPort } = inputs;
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
      <ForwardList
        title={t.localTunnels}
        emptyText={t.localTunnelNone}
        addLabel={t.localTunnelAdd}
        list="localForwards"
        columns={[
          { field: 'localPort', label: t.tunnelLocalPortLabel, placeholder: t.localPortPlaceholder },
          { field: 'remoteHost', label: t.tunnelRemoteHostLabel, placeholder: t.remoteHostPlaceholder },
          { field: 'remotePort', label: t.tunnelRemotePortLabel, placeholder: t.remotePortPlaceholder },
        ]}
        newRow={{ localPort: 0, remoteHost: 'localhost', remotePort: 0 }}
        rows={inputs.localForwards}
        errors={errors}
        onChange={(localForwards) => onChange({ localForwards })}
      />
      <ForwardList
        title={t.remoteTunnels}
        emptyText={t.remoteTunnelNone}
        addLabel={t.remoteTunnelAdd}
        list="remoteForwards"
        columns={[
          { field: 'remotePort', label: t.tunnelRemotePortLabel, placeholder: t.remotePortPlaceholder },
          { field: 'localHost', label: t.tunnelLocalHostLabel, placeholder: t.localHostPlaceholder },
          { field: 'localPort', label: t.tunnelLocalPortLabel, placeholder: t.localPortPlaceholder },
        ]}
        newRow={{ remotePort: 0, localHost: 'localhost', localPort: 0 }}
        rows={inputs.remoteForwards}
        errors={errors}
        onChange={(remoteForwards) => onChange({ remoteForwards })}
      />
      <PortField
        className="connection-socks"
        label={`${t.socksProxy} (${t.socksProxyDesc})`}
        placeholder={t.socksProxyPlaceholder}
        error={errors.socksPort}
        value={socksPort}
        onChange={(port) => onChange({ socksPort: port })}
      />
    </>
  );
}
