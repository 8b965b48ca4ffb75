/*
 * Draws the small mark of a profile and puts its connection state into words. The mark is hidden
 * from assistive technology, so a component that shows it needs `statutName` to convey the same
 * state as text. The colour has no such text.
 */
import type { Dictionary } from '../../main/catalog/message-catalog.ts';
import { normalizeColor } from '../shell/colors/normalize-color.ts';
import { statusDotClass } from '../shell/colors/status-dot.ts';
import { Spinner } from '../shell/controls/spinner.tsx';
import { currentCatalog } from '../shell/locale/locale-store.ts';
import './profile-mark.css';

export interface ProfileMarkProps {
  /**
   * Undefined stands for a profile that is neither connected nor connecting; only then can the
   * colour show.
   */
  statut: 'connecte' | 'connexion' | undefined;
  couleur: string | undefined;
}

/** What a profile's mark says, in words. */
export function statutName(statut: ProfileMarkProps['statut'], t: Dictionary): string | undefined {
  if (!statut) return undefined;
  return statut === 'connecte' ? t.ariaProfileConnected : t.ariaProfileConnecting;
}

/** Whether the profile is connected, or on the way; otherwise its colour, when it has one. */
export function ProfileMark({ statut, couleur }: ProfileMarkProps) {
  const { t } = currentCatalog();
  // Only the normalised colour reaches the inline style. If none comes out and there is no state
  // either, the outer span is still rendered, but empty.
  const color = normalizeColor(couleur);
  return (
    <span className="profile-mark" aria-hidden>
      {statut === 'connecte' && (
        <span className={statusDotClass({ status: 'connected' })} data-tooltip={t.connected} />
      )}
      {statut === 'connexion' && (
        <span data-tooltip={t.loading}>
          <Spinner size={10} />
        </span>
      )}
      {!statut && color && <span className="profile-color" style={{ background: color }} />}
    </span>
  );
}
