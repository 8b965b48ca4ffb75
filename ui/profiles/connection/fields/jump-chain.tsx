/*
 * Edits the ordered list of SSH profiles that a connection passes through, and previews the whole
 * route below it. The chain is an array of profile ids, in which an empty entry is a hop not
 * chosen yet. It belongs to the parent: adding, choosing, moving and removing each pass a new
 * array to `onChange`. Names and addresses are looked up in the session store on each render, so
 * the chain itself holds nothing but ids.
 */
import { ArrowDown, ArrowUp, X } from 'lucide-react';
import { profileLimits } from '../../../../model/profile.ts';
import { IconButton } from '../../../shell/controls/icon-button.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { SessionStore } from '../../../shell/sessions/session-store.ts';
import type { ConnectionInputs } from '../connection-inputs.ts';
import { ListSection } from './list-section.tsx';
import { withCurrent } from './with-current.ts';

interface JumpChainProps {
  inputs: Pick<ConnectionInputs, 'jumpChain' | 'name' | 'host'>;
  /**
   * Left out of the choices, so that a profile cannot be picked as its own hop. When undefined, no
   * profile is left out.
   */
  editedId: string | undefined;
  onChange(jumpChain: string[]): void;
}

/** The SSH profiles through which the connection goes, the first hop first. */
export function JumpChain({ inputs: { jumpChain, name, host }, editedId, onChange }: JumpChainProps) {
  const { t } = currentCatalog();
  const profiles = SessionStore((state) => state.profiles);
  const options = [
    { value: '', label: t.jumpHostNone },
    ...profiles
      .filter(({ id, type }) => type === 'ssh' && id !== editedId)
      .map(({ id, name, host, port }) => ({ value: id, label: `${name} (${host}:${port})` })),
  ];
  // Hops not chosen yet are skipped, and an id that no profile has shows as `?`. With `gate` named
  // "Gate" and `old` deleted, the chain `['gate', '', 'old']` to the host `db` previews as "Gate →
  // ? → db" if the connection has no name.
  const hopNames = jumpChain
    .filter(Boolean)
    .map((id) => profiles.find((profile) => profile.id === id)?.name ?? '?');

  // Takes the hop out, then inserts it one place further on or back. Moving index 0 of `[a, b, c]`
  // by 1 gives `[b, c]` and then `[b, a, c]`. The caller must keep the target within the list,
  // which the disabled arrows at both ends do: an insert position of -1 would count from the end.
  const move = (index: number, step: 1 | -1) => {
    const hop = jumpChain[index] ?? '';
    onChange(jumpChain.toSpliced(index, 1).toSpliced(index + step, 0, hop));
  };

  return (
    <ListSection
      title={t.sshJumpChain}
      rowCount={jumpChain.length}
      rowLimit={profileLimits.jumpChain}
      emptyText={t.jumpHostNone}
      fullText={t.sshMaxHops}
      addText={t.sshAddHop}
      onAdd={() => onChange([...jumpChain, ''])}
    >
      {jumpChain.length > 0 && (
        <>
          <ol className="connection-list">
            {jumpChain.map((hop, index) => (
              <li key={index} className="connection-hop">
                <span className="connection-hop-number">{index + 1}</span>
                <select
                  className="field-control"
                  aria-label={`${t.sshJumpChain} ${index + 1}`}
                  value={hop}
                  onChange={(event) => onChange(jumpChain.with(index, event.target.value))}
                >
                  {withCurrent(options, hop).map(({ value, label }) => (
                    <option key={value} value={value}>
                      {label}
                    </option>
                  ))}
                </select>
                <IconButton label={t.sidebarMoveUp} disabled={index === 0} onClick={() => move(index, -1)}>
                  <ArrowUp />
                </IconButton>
                <IconButton
                  label={t.sidebarMoveDown}
                  disabled={index === jumpChain.length - 1}
                  onClick={() => move(index, 1)}
                >
                  <ArrowDown />
                </IconButton>
                <IconButton label={t.sshRemoveHop} onClick={() => onChange(jumpChain.toSpliced(index, 1))}>
                  <X />
                </IconButton>
              </li>
            ))}
          </ol>
          {hopNames.length > 0 && (
            <p className="field-hint connection-hop-preview">
              {[...hopNames, name.trim() || host.trim() || t.jumpTargetDefault].join(' → ')}
            </p>
          )}
        </>
      )}
    </ListSection>
  );
}
