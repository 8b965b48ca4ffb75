import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { adHocProfileId, type HistoryEntry } from '../../../model/history-entry.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { openProfile } from '../../shell/sessions/open-profile.ts';
import { thrownMessage } from '../../shell/thrown-message.ts';
import { openAdHocSession } from '../open-ad-hoc-session.ts';
import { ConnectGuard } from './connect-guard.ts';

/** Makes the sidebar's connections: a second click on the same profile starts nothing, and every outcome is told. */
export class ProfileConnector {
  readonly #guard = new ConnectGuard();
  readonly #onInFlight: (profileId: string | undefined) => void;

  /** `onInFlight` hears which profile was taken up last, and of nothing as soon as any connection is done. */
  constructor(onInFlight: (profileId: string | undefined) => void) {
    this.#onInFlight = onInFlight;
  }

  connectProfile(profile: ProfileRecord): Promise<void> {
    const t = getTranslations();
    const { id, name, type } = profile;
    const failed = type === 'rdp' ? t.toastRdpConnectionFailedTo(name) : t.toastConnectionFailedTo(name);
    return this.#once(id, failed, () =>
      openProfile(profile, { connected: t.toastConnectedTo(name), failed }),
    );
  }

  /** Repeats a connection that was made without a profile. */
  connectAdHoc(entry: HistoryEntry): Promise<void> {
    return this.#once(adHocProfileId, getTranslations().connectionFailed, () => openAdHocSession(entry));
  }

  async #once(profileId: string, failureTitle: string, connect: () => Promise<unknown>): Promise<void> {
    if (!this.#guard.prendre(profileId)) return;
    this.#onInFlight(profileId);
    try {
      await connect();
    } catch (thrown) {
      toast.error(failureTitle, thrownMessage(thrown));
    } finally {
      this.#guard.rendre(profileId);
      this.#onInFlight(undefined);
    }
  }
}
