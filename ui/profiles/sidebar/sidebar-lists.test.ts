/*
 * Tests the functions behind the sidebar's lists: the filter with its tags and favourites, the
 * connection state of each profile, and the recent connections. The filter and recents tests share
 * three sample profiles, while the state tests build their own sessions.
 */
import { expect, test } from 'vitest';
import { adHocProfileId, type HistoryEntry } from '../../../model/history-entry.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { SessionStatus, SessionTab } from '../../shell/sessions/session-tab.ts';
import { profileConnectionStates, shownConnectionState } from '../connection-states.ts';
import { favoriteProfiles, filterProfiles, profileTags } from './filter-profiles.ts';
import { shownRecents } from './shown-recents.ts';

/**
 * The third profile has neither group nor tags, so the filter also meets missing fields.
 */
const profiles = [
  { id: '1', name: 'Web', host: 'w.example', username: 'root', tags: ['Prod', 'eu'], favorite: true },
  { id: '2', name: 'db', host: 'D.example', username: 'Admin', group: 'Work/Data', tags: ['eu'] },
  { id: '3', name: 'a b', host: 'x', username: '', favorite: true },
] as ProfileRecord[];

// The text ignores case but the tag doesn't: "prod" finds profile 1 as a query and nothing as a
// tag. A blank query finds all, yet the space in " b" counts, or "Web" and "db" would match too.
test.each([
  ['', undefined, '123'],
  ['   ', undefined, '123'],
  ['WEB', undefined, '1'],
  ['d.exa', undefined, '2'],
  ['admin', undefined, '2'],
  ['work/d', undefined, '2'],
  ['prod', undefined, '1'],
  [' b', undefined, '3'],
  ['', 'eu', '12'],
  ['', 'prod', ''],
  ['example', 'Prod', '1'],
])('searching "%s" with the tag %s finds %s', (query, tag, found) => {
  expect(
    filterProfiles(profiles, query, tag)
      .map(({ id }) => id)
      .join(''),
  ).toBe(found);
});

test('favourites go by name, tags are listed once', () => {
  // Sorting by character code would put "Web" before "a b", and "Prod" before "eu" below.
  expect(favoriteProfiles(profiles).map(({ name }) => name)).toEqual(['a b', 'Web']);
  expect(profileTags(profiles)).toEqual(['eu', 'Prod']);
});

/**
 * The index serves as session id, so one profile can have several tabs.
 */
function sessions(...tabs: [profileId: string, status: SessionStatus][]) {
  return {
    sessions: new Map(tabs.map(([profileId, status], id) => [`${id}`, { profileId, status } as SessionTab])),
  };
}

test('a profile shows the best state of its tabs', () => {
  const { sessions: tabs } = sessions(
    ['1', 'disconnected'],
    ['1', 'connected'],
    ['1', 'connecting'],
    ['2', 'error'],
    ['2', 'connecting'],
    ['3', 'reconnecting'],
  );
  const states = profileConnectionStates()({ sessions: tabs });
  // For profile 1 connected wins over connecting, and for profile 2 connecting wins over error.
  expect([...states]).toEqual([
    ['1', 'connecte'],
    ['2', 'connexion'],
    ['3', 'ouverte'],
  ]);
  // An open but unconnected tab shows no state, and the id in flight counts as connecting without
  // a tab.
  const shown = ['1', '2', '3', 'in flight'].map((id) => shownConnectionState(id, states, 'in flight'));
  expect(shown).toEqual(['connecte', 'connexion', undefined, 'connexion']);
});

test('the states stay the same object until one of them changes', () => {
  const select = profileConnectionStates();
  const before = select(sessions(['1', 'connected'], ['2', 'error']));
  // Profile 1 keeps its best state and an error counts the same as reconnecting, so nothing has
  // changed.
  expect(select(sessions(['1', 'connected'], ['2', 'reconnecting'], ['1', 'connecting']))).toBe(before);
  expect(select(sessions(['1', 'connected']))).not.toBe(before);
  // Even two separate selectors share the empty result.
  expect(select(sessions())).toBe(profileConnectionStates()(sessions()));
});

test('recent connections are those that can be made again', () => {
  const entry = (profileId: string) => ({ profileId }) as HistoryEntry;
  const entries = ['deleted', '2', adHocProfileId, '1'].map(entry);
  const byId = new Map(profiles.map((profile) => [profile.id, profile]));
  // "deleted" has no profile and "1" has a tab, so both drop out; the others keep their order.
  const shown = shownRecents(entries, byId, new Map([['1', 'ouverte']]));
  expect(shown.map(({ profileId }) => profileId)).toEqual(['2', adHocProfileId]);
});
