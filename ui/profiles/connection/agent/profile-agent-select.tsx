/*
 * Lets the user choose the SSH agent of a profile and tells which one would sign for the host. The
 * list of agents is read once on mounting, while the summary is asked again when the host, the
 * choice or the number of grants changes. An agent that isn't accepted yet needs an approval
 * first, and the parent learns of the choice only after it. Approval and access to the
 * configuration share one busy flag and one error text.
 */
import { useEffect, useState } from 'react';
import type { ProfileAgent } from '../../../../model/agent-choices.ts';
import type { AgentListState } from '../../../../model/ssh-agent.ts';
import { getThirdPartyAgent, isThirdPartyAgentId } from '../../../../model/third-party-agents.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { SelectField } from '../../../shell/controls/select-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { thrownMessage } from '../../../shell/thrown-message.ts';
import { withCurrent } from '../fields/with-current.ts';
import {
  agentHelpMessageKeys,
  listedThirdPartyAgents,
  settingsAgentName,
  systemOptionName,
} from './agent-texts.ts';
import { useAgentSummary } from './use-agent-summary.ts';

interface ProfileAgentSelectProps {
  /** Empty: the agent of the settings. */
  value: ProfileAgent | '';
  host: string;
  onChange(value: ProfileAgent | ''): void;
}

/** Which SSH agent signs for a profile. An agent program is only chosen once the user has allowed it. */
export function ProfileAgentSelect({ value, host, onChange }: ProfileAgentSelectProps) {
  const { t } = currentCatalog();
  const [agents, setAgents] = useState<AgentListState>();
  const [isAsking, setIsAsking] = useState(false);
  // Counts the grants of access to the configuration. A grant changes neither host nor value, so
  // this number is what makes the summary be asked again.
  const [grants, setGrants] = useState(0);
  const [error, setError] = useState('');
  const summary = useAgentSummary(host.trim(), value, grants);

  // A failure is passed over because the field works without the list: the default and the system
  // agent can still be chosen.
  useEffect(() => {
    api.ssh.agentList().then(
      ({ data }) => setAgents(data),
      () => {},
    );
  }, []);

  // Until the list arrives the platform comes from `api.system`, so that the system option can be
  // named at once.
  const onMac = agents ? agents.plateforme === 'mac' : api.system.isMac;
  const listed = listedThirdPartyAgents(agents);
  const chosen = listed.find(({ id }) => id === value);
  // An empty value falls back on the settings, so the warning about a missing agent also covers a
  // profile that follows them.
  const source = value || agents?.reglage.source;
  // Nothing can be called missing before the list is there, as every agent would look absent.
  const isMissing = agents && isThirdPartyAgentId(source) && !listed.some(({ id }) => id === source);

  // Runs one request at a time and shows the text that it answers; `undefined` means that there is
  // no error to tell.
  const request = async (ask: () => Promise<string | undefined>) => {
    if (isAsking) return;
    setIsAsking(true);
    setError('');
    setError((await ask().catch(thrownMessage)) ?? '');
    setIsAsking(false);
  };

  const choose = (choice: ProfileAgent | '') => {
    if (isAsking) return;
    const agent = listed.find(({ id }) => id === choice);
    // The default and the system agent aren't in the list and so need no approval.
    if (!agent || agent.accepte) {
      setError('');
      onChange(choice);
      return;
    }
    // The field keeps its old value during the request, and a failure leaves the profile's choice
    // as it was.
    void request(async () => {
      const answer = await api.ssh.agentApprove({ id: agent.id });
      if (!answer.success) return answer.error || t.error;
      setAgents(
        (state) =>
          state && {
            ...state,
            agents: state.agents.map((known) =>
              known.id === agent.id ? { ...known, accepte: true } : known,
            ),
          },
      );
      // The agent was marked as accepted just before, so choosing it again from this list asks for
      // no second approval.
      onChange(choice);
      return undefined;
    });
  };

  const grantConfigAccess = () =>
    request(async () => {
      const { success, annule, error } = await api.ssh.configAccessGrant();
      if (success) setGrants((count) => count + 1);
      // A user who cancels gets no error, but no new summary either.
      return success || annule ? undefined : error || t.error;
    });

  const options: { value: ProfileAgent | ''; label: string }[] = [
    { value: '', label: t.agentSshProfileDefault(settingsAgentName(agents, onMac, t)) },
    { value: 'system', label: systemOptionName(onMac, t) },
    ...listed.map(({ id, nom, installe }) => ({
      value: id,
      label: installe ? nom : `${nom} (${t.agentSshNotDetected})`,
    })),
  ];
  const valueName = isThirdPartyAgentId(value) ? getThirdPartyAgent(value).nom : value;

  // Rules of the configuration matter only in the automatic mode, so with any other mode neither
  // the offer to grant access nor a rule's pattern is shown.
  const isConfigUnread =
    summary?.mode === 'auto' && (summary.configSsh === 'a-accorder' || summary.configSsh === 'a-renouveler');
  const rule = summary?.mode === 'auto' ? summary.identityAgent : undefined;
  return (
    <div className="connection-agent">
      <SelectField
        label={t.agentSshProfileLabel}
        hint={chosen ? t[agentHelpMessageKeys[chosen.id]] : t.agentSshProfileDesc}
        error={error || undefined}
        value={value}
        options={withCurrent(options, value, valueName)}
        aria-disabled={isAsking}
        onChange={choose}
      />
      {isMissing && (
        <p className="connection-warning">{t.errAgentUnknownSource(getThirdPartyAgent(source).nom)}</p>
      )}
      {!isMissing && summary && host.trim() && (
        <p className="field-hint">
          {t.barreAgentProfilLigne(summary.nom)} {rule && t.barreAgentProfilViaConfig(rule.motif)}
        </p>
      )}
      {isConfigUnread && (
        <p className="field-hint connection-agent-config">
          {t.barreAgentProfilConfigNonLue}
          <Button aria-disabled={isAsking} onClick={grantConfigAccess}>
            {t.barreAgentProfilAutoriserConfig}
          </Button>
        </p>
      )}
    </div>
  );
}
