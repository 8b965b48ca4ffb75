/*
 * Checks the rules behind the tab strip with plain data, without drawing anything or touching a
 * store. Small builders make groups, sessions, drop zones and dragged items, and the tests compare
 * what the rules return for labels, names, colours, runs, health and drop targets.
 */
import { expect, test } from 'vitest';
import type { SessionTab } from '../sessions/session-tab.ts';
import type { TabGroup } from '../sessions/tab-layout.ts';
import { dropTarget, type TabDragItem } from './drop-targets.ts';
import { groupHealth } from './group-health.ts';
import { defaultTabGroupName, groupLabels, tabGroupColor } from './tab-group-looks.ts';
import { focusKeys, tabStripRuns } from './tab-strip-runs.ts';

/**
 * A leading slash makes a folder group: '/prod/web' gets an empty name and the folder 'prod/web',
 * while 'web' gets that name and no folder field. The index serves as id, and the Map keeps the
 * order of the arguments, on which the label test relies.
 */
const groupsNamed = (...names: string[]) =>
  new Map<string, TabGroup>(
    names.map((name, index) => {
      const id = String(index);
      const isFolder = name.startsWith('/');
      return [
        id,
        { id, collapsed: false, name: isFolder ? '' : name, ...(isFolder && { folder: name.slice(1) }) },
      ];
    }),
  );

test.each([
  [
    ['/prod/web', '/staging/web'],
    ['prod/web', 'staging/web'],
  ],
  [
    ['/prod/web', 'web'],
    ['prod/web', 'web'],
  ],
  [
    ['/a/x/web', '/b/x/web', '/web'],
    ['a/x/web', 'b/x/web', 'web'],
  ],
  [
    ['/a/db', '/b/web'],
    ['db', 'web'],
  ],
])('the groups %j are labelled %j', (names, labels) => {
  // A folder shows its last part while that is unique, as with 'db' and 'web'. On a clash it is
  // lengthened: two folders ending in 'x/web' need their first part too.
  expect([...groupLabels(groupsNamed(...names)).values()]).toEqual(labels);
});

test('a new group takes the first free number and a shared colour only when all members have it', () => {
  // 'Group 2' is only the last part of a folder here, yet it blocks the number 2, so the result is
  // 3.
  expect(defaultTabGroupName(groupsNamed('Group 1', '/x/Group 2'), (n) => `Group ${n}`)).toBe('Group 3');
  const group = { id: 'g', name: '', collapsed: false, folder: 'a/b' };
  // Both spellings mean the same colour once '#abc' is widened to six digits and the case is
  // ignored.
  expect(tabGroupColor(group, {}, ['#AABBCC', '#abc'])).toBe('#aabbcc');
  // A single member without a colour is enough for the group to have none.
  expect(tabGroupColor(group, {}, ['#aabbcc', undefined])).toBeUndefined();
  // The colour set for folder 'a' applies to 'a/b' below it, and wins over what the members share.
  expect(tabGroupColor(group, { a: '#112233' }, ['#aabbcc'])).toBe('#112233');
});

const tab = (fields: Partial<SessionTab>): SessionTab => ({
  sessionId: '',
  profileId: '',
  type: 'ssh',
  status: 'connected',
  ...fields,
});

test('the strip shows every open tab, also those the layout does not know yet', () => {
  const sessions = new Map(['a', 'b', 'c', 'd'].map((sessionId) => [sessionId, tab({ sessionId })]));
  const group = { id: 'g', name: '', collapsed: true };
  // 'gone' has no session and is dropped, 'b' names a group that does not exist and counts as
  // single, and 'd' is missing from the order and goes last.
  const runs = tabStripRuns(sessions, {
    tabOrder: ['gone', 'b', 'a', 'c'],
    tabGroups: new Map([['g', group]]),
    tabGroupOf: new Map([
      ['b', 'no longer there'],
      ['a', 'g'],
    ]),
  });
  // The group splits the single tabs into two runs. Being collapsed, it keeps 'a' as a member but
  // shows no tab.
  expect(runs).toEqual([
    { kind: 'tabs', tabIds: ['b'] },
    { kind: 'group', groupId: 'g', memberIds: ['a'], visibleIds: [] },
    { kind: 'tabs', tabIds: ['c', 'd'] },
  ]);
  expect(focusKeys(runs)).toEqual(['onglet:b', 'groupe:g', 'onglet:c', 'onglet:d']);
});

test("one lost session decides a group's health, a waiting one comes second", () => {
  const waiting = tab({ status: 'reconnecting' });
  // The error decides although it stands last, behind a reconnecting session.
  expect(groupHealth([tab({}), waiting, tab({ status: 'error' })])).toBe('down');
  expect(groupHealth([tab({}), tab({ type: 'tools' })])).toBe('pending');
  expect(groupHealth([tab({})])).toBe('ok');
});

const onTab = (id: string, side: 'before' | 'after') => ({ zone: 'tab', id, side }) as const;
const onPill = (gid: string, isAtStart: boolean, side: 'before' | 'after' = 'before') =>
  ({ zone: 'pill', gid, isAtStart, side }) as const;
const dragTab = (id: string): TabDragItem => ({ type: 'onglet', id });
const dragGroup = (gid: string): TabDragItem => ({ type: 'groupe', gid });

test.each([
  ['a tab over itself', dragTab('a'), onTab('a', 'after'), undefined],
  ['the only member over its pill', dragTab('b'), onPill('one', false), undefined],
  ['a tab over a pill', dragTab('a'), onPill('one', false), { cible: 'dansGroupe', gid: 'one' }],
  [
    "a member over its pill's edge",
    dragTab('c'),
    onPill('two', true),
    { cible: 'groupe', gid: 'two', cote: 'before' },
  ],
  ['a group over its own tab', dragGroup('two'), onTab('d', 'before'), undefined],
  [
    'a group right over another',
    dragGroup('one'),
    onTab('c', 'after'),
    { cible: 'onglet', id: 'd', cote: 'after' },
  ],
  [
    'a group left over another',
    dragGroup('one'),
    onTab('d', 'before'),
    { cible: 'groupe', gid: 'two', cote: 'before' },
  ],
])('dragging %s', (_name, item, zone, expected) => {
  // The strip reads: a alone, b in 'one', c and d in 'two'. A group dropped on another lands
  // outside it: after 'c' becomes after 'd', the last member, and before 'd' becomes before the
  // pill of 'two'.
  const layout = {
    tabOrder: ['a', 'b', 'c', 'd'],
    activeTabId: 'a',
    tabGroups: new Map(['one', 'two'].map((id) => [id, { id, name: id, collapsed: false }])),
    tabGroupOf: new Map([
      ['b', 'one'],
      ['c', 'two'],
      ['d', 'two'],
    ]),
    tabGroupFolders: [],
  };
  // Undefined means that there is no place to drop, as for a tab over itself.
  expect(dropTarget(layout, item, zone)).toEqual(expected);
});
