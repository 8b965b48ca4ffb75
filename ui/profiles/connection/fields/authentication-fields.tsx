/*
 * Shows the fields for proving the login, which depend on the connection type, the chosen method
 * and whether a shared account is used. Connections over SSH offer a choice between password,
 * private key and agent; the others get the password fields without a choice. Typed secrets stay
 * in the dialog's inputs, and of the stored ones only their presence is used here.
 */
import { isSshLike, type ProfileRecord } from '../../../../model/profile.ts';
import { Checkbox } from '../../../shell/controls/checkbox.tsx';
import { ChoiceField } from '../../../shell/controls/choice-field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { AgentKeySelect } from '../agent/agent-key-select.tsx';
import { ProfileAgentSelect } from '../agent/profile-agent-select.tsx';
import { ConnectionChoicesStore } from '../connection-choices-store.ts';
import { takesPassword } from '../connection-inputs.ts';
import { PrivateKeyFields } from './private-key-fields.tsx';
import type { SectionProps } from './section-props.ts';
import { useStoredSecrets } from './use-stored-secrets.ts';

/** How the login is proved. */
export function AuthenticationFields(props: SectionProps & { edited: ProfileRecord | undefined }) {
  const { inputs, edited, onChange } = props;
  const { t } = currentCatalog();
  const isKeyringUnsafe = ConnectionChoicesStore((state) => state.isKeyringUnsafe);
  // A new profile has no id to look up. For a stored password the field shows dots as a
  // placeholder, not as its value: the input stays empty until something is typed. The dots vanish
  // when saving is switched off.
  const stored = useStoredSecrets(edited?.id);
  const { authMethod, accountId, password, savePassword, host, sshAgent, agentKey } = inputs;
  // The method alone isn't enough to choose the fields, as it can be left over from another type.
  // After a switch from SSH with a private key to RDP it is still "privateKey", yet the password
  // is asked for and the key fields stay hidden.
  const overSsh = isSshLike(inputs);
  // A shared account hides the password fields but not those for a key or an agent.
  return (
    <>
      {overSsh && (
        <ChoiceField
          label={t.authentication}
          value={authMethod}
          options={[
            { value: 'password', label: t.authPassword },
            { value: 'privateKey', label: t.authPrivateKey },
            { value: 'agent', label: t.authAgent },
          ]}
          onChange={(method) => onChange({ authMethod: method })}
        />
      )}
      {takesPassword(inputs) && !accountId && (
        <>
          <TextField
            label={t.password}
            type="password"
            autoComplete="new-password"
            placeholder={stored.password && savePassword ? '••••••••' : undefined}
            value={password}
            onChange={(text) => onChange({ password: text })}
          />
          <Checkbox
            label={t.savePassword}
            hint={isKeyringUnsafe && savePassword ? t.secretSansTrousseauMotDePasse : undefined}
            checked={savePassword}
            onChange={(saved) => onChange({ savePassword: saved })}
          />
        </>
      )}
      {overSsh && authMethod === 'privateKey' && (
        <PrivateKeyFields {...props} hasStoredPassphrase={stored.passphrase} />
      )}
      {overSsh && authMethod === 'agent' && (
        <>
          <ProfileAgentSelect
            value={sshAgent}
            host={host}
            onChange={(agent) => onChange({ sshAgent: agent })}
          />
          <AgentKeySelect
            value={agentKey}
            host={host}
            sshAgent={sshAgent}
            onChange={(key) => onChange({ agentKey: key })}
          />
        </>
      )}
    </>
  );
}
