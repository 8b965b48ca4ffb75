import { shallow } from 'zustand/shallow';
import type { SessionState } from '../shell/sessions/session-store.ts';

/** What a profile's tabs are up to: "ouverte" when none is connected or connecting. */
export type ProfileConnectionState = 'connecte' | 'connexion' | 'ouverte';

export type ConnectionStates = ReadonlyMap<string, ProfileConnectionState>;

const noStates: ConnectionStates = new Map();

/**
 * Makes a selector for the states of the profiles that have tabs. It answers the same map until one of them
 * changes, so that rows don't render for anything else that happens to a tab.
 */
export function profileConnectionStates(): (state: Pick<SessionState, 'sessions'>) => ConnectionStates {
  let lastSessions: SessionState['sessions'] | undefined;
  let states = noStates;
  return ({ sessions }) => {
    if (sessions !== lastSessions) {
      lastSessions = sessions;
      const current = statesOf(sessions);
      if (!shallow(current, states)) states = current.size > 0 ? current : noStates;
    }
    return states;
  };
}

function statesOf(sessions: SessionState['sessions']): ConnectionStates {
  const states = new Map<string, ProfileConnectionState>();
  for (const { profileId, status } of sessions.values()) {
    const state = states.get(profileId);
    if (state === 'connecte') continue;
    if (status === 'connected') states.set(profileId, 'connecte');
    else if (status === 'connecting') states.set(profileId, 'connexion');
    else if (!state) states.set(profileId, 'ouverte');
  }
  return states;
}

/** What a profile's row shows: nothing for tabs that are merely open. `inFlight` is being connected, and has no tab yet. */
export function shownConnectionState(
  profileId: string,
  states: ConnectionStates,
  inFlight: string | undefined,
): 'connecte' | 'connexion' | undefined {
  const state = states.get(profileId);
  if (state === 'connecte') return state;
  return state === 'connexion' || profileId === inFlight ? 'connexion' : undefined;
}
