/*
 * Lets the user pick one key of the SSH agent, or all of them. The keys are read only when the
 * button is pressed, for the host and agent given at that moment, and then become options of the
 * field. The chosen fingerprint is held by the parent; the keys read, the agent's name and the
 * error text are held here.
 */
import { useState } from 'react';
import type { ProfileAgent } from '../../../../model/agent-choices.ts';
import type { AgentIdentity } from '../../../../model/ssh-agent.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { SelectField } from '../../../shell/controls/select-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { thrownMessage } from '../../../shell/thrown-message.ts';
import { withCurrent } from '../fields/with-current.ts';
import { agentHostQuery } from './use-agent-summary.ts';

interface AgentKeySelectProps {
  /** A fingerprint; empty: all keys. */
  value: string;
  host: string;
  sshAgent: ProfileAgent | '';
  onChange(value: string): void;
}

/**
 * A key `ssh-ed25519` with the comment `work` and the fingerprint `SHA256:abcdefghijk` becomes
 * `work · ssh-ed25519 · abcdefgh`. Without a comment, the full type takes its place.
 */
function keyName({ commentaire, type, empreinte }: AgentIdentity): string {
  // OpenSSH marks its own key types with a domain: "sk-ssh-ed25519@openssh.com".
  const [shortType] = type.split('@');
  return [commentaire || type, shortType, empreinte.replace('SHA256:', '').slice(0, 8)].join(' · ');
}

/** The one key of the agent that the profile offers, chosen among those that the agent shows when asked. */
export function AgentKeySelect({ value, host, sshAgent, onChange }: AgentKeySelectProps) {
  const { t } = currentCatalog();
  // `undefined` while there is no reading to show; an empty list means that the agent was reached
  // and has no keys, which brings up the warning.
  const [keys, setKeys] = useState<AgentIdentity[]>();
  const [agentName, setAgentName] = useState('');
  const [isReading, setIsReading] = useState(false);
  const [error, setError] = useState('');

  // Answers an error text, or `undefined` on success. Without data the keys read earlier stay,
  // while an agent that can't be reached clears them.
  const read = async (): Promise<string | undefined> => {
    const { data, error } = await api.ssh.agentKeys(agentHostQuery(host.trim(), sshAgent));
    if (!data) return error || t.error;
    setAgentName(data.nom);
    setKeys(data.joignable ? (data.cles ?? []) : undefined);
    return data.joignable ? undefined : data.message || t.error;
  };
  const readKeys = async () => {
    // `aria-disabled` alone doesn't stop a click, so a second press during a reading is ignored
    // here.
    if (isReading) return;
    setIsReading(true);
    setError('');
    // A thrown error is turned into a text too, so that the reset below is still reached.
    setError((await read().catch(thrownMessage)) ?? '');
    setIsReading(false);
  };

  const options = [
    { value: '', label: t.agentKeyAll },
    ...(keys ?? []).map((key) => ({ value: key.empreinte, label: keyName(key) })),
  ];

  return (
    <div className="connection-agent">
      <div className="connection-row">
        <SelectField
          className="connection-grow"
          label={t.agentKeyLabel}
          hint={t.agentKeyDesc}
          error={error || undefined}
          value={value}
          options={withCurrent(options, value, t.agentKeySaved(value))}
          aria-disabled={isReading}
          onChange={(key) => !isReading && onChange(key)}
        />
        <Button className="connection-beside-field" aria-disabled={isReading} onClick={readKeys}>
          {isReading ? t.agentKeyReading : t.agentKeyRead}
        </Button>
      </div>
      {keys?.length === 0 && <p className="connection-warning">{t.agentKeyNone(agentName)}</p>}
    </div>
  );
}
