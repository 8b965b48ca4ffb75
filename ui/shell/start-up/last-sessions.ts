import { settingListLimits } from '../../../model/settings.ts';
import { ignoreFailure } from '../ignore-failure.ts';
import { SessionStore } from '../sessions/session-store.ts';
import type { SessionTab } from '../sessions/session-tab.ts';

/** Keeps the profiles of the open tabs in the settings, for the next start. */
export class LastSessions {
  #saved: string | undefined;
  #untried: readonly string[] = [];

  /** `mayBeLost`: what is stored couldn't be read, so it stays until the user opens or closes a tab. */
  follow({ mayBeLost }: { mayBeLost: boolean }): () => void {
    if (mayBeLost) this.#saved = JSON.stringify(this.#profileIds());
    else this.#save();
    return SessionStore.subscribe(({ sessions }, former) => {
      if (sessions !== former.sessions) this.#save();
    });
  }

  /** Profiles that are still to be restored: a window that closes meanwhile must not lose them. */
  setUntried(profileIds: readonly string[]): void {
    this.#untried = profileIds;
    this.#save();
  }

  #save(): void {
    const lastSessions = this.#profileIds();
    const text = JSON.stringify(lastSessions);
    if (text === this.#saved) return;
    this.#saved = text;
    ignoreFailure(api.settings.update({ lastSessions }));
  }

  #profileIds(): string[] {
    const open = [...SessionStore.getState().sessions.values()].filter(isWorthReopening);
    const profileIds = new Set([...open.map(({ profileId }) => profileId), ...this.#untried]);
    return [...profileIds].slice(0, settingListLimits.lastSessions);
  }
}

function isWorthReopening({ type, profileId }: SessionTab): boolean {
  return type !== 'local' && type !== 'tools' && profileId !== '';
}
