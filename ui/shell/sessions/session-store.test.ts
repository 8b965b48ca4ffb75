/*
 * Drives the session store through its actions and compares the tab strip, written out as text,
 * with the expected one. `strip` also checks that groups are whole and that none is left over, so
 * each test that calls it guards the layout's invariants as well. The store lives as long as the
 * module, so its state is reset before each test; nested `beforeEach` blocks then open the tabs
 * their tests start from. The last test also depends on the subscription that the unread-output
 * store makes when it is imported.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { ProfileRecord } from '../../../model/profile.ts';
import { SessionStore } from './session-store.ts';
import type { SessionTab } from './session-tab.ts';
import { tabDisplayOrder } from './tab-layout.ts';
import { UnreadOutputStore } from './unread-output-store.ts';

/**
 * Fetched anew for each use, because a change replaces the state object and one kept in a variable
 * would show the old tabs.
 */
const store = () => SessionStore.getState();

/** A tab named after its profile, which lies in the folder given with `profilesIn`. */
const tab = (id: string, fields: Partial<SessionTab> = {}): SessionTab => ({
  sessionId: id,
  profileId: id,
  type: 'ssh',
  status: 'connected',
  ...fields,
});

/**
 * Call it before opening tabs: the folder is looked up when a tab is added, and new profiles alone
 * regroup nothing.
 */
function profilesIn(folders: Record<string, string>): void {
  const profiles = Object.entries(folders).map(([id, group]) => ({ id, group }) as ProfileRecord);
  store().setProfiles(profiles);
}

/** The strip as text: "a [b c] d", a collapsed group as "(b c)". */
function strip(): string {
  const { tabOrder, tabGroupOf, tabGroups } = store();
  const runs: { groupId: string | undefined; tabs: string[] }[] = [];
  for (const tabId of tabOrder) {
    const groupId = tabGroupOf.get(tabId);
    const last = runs.at(-1);
    // If b and c share a group in the order b, a, c, they end up in two runs with the same id,
    // which the check below catches.
    if (groupId && last?.groupId === groupId) last.tabs.push(tabId);
    else runs.push({ groupId, tabs: [tabId] });
  }
  const inGroups = runs.flatMap(({ groupId }) => groupId ?? []);
  expect(inGroups, 'every group stands in one piece, and none is empty').toEqual([...new Set(inGroups)]);
  expect([...tabGroups.keys()].sort()).toEqual(inGroups.sort());
  return runs
    .map(({ groupId, tabs }) => {
      if (!groupId) return tabs.join(' ');
      return tabGroups.get(groupId)?.collapsed ? `(${tabs.join(' ')})` : `[${tabs.join(' ')}]`;
    })
    .join(' ');
}

function openTabs(...ids: string[]): void {
  for (const id of ids) store().addSession(tab(id));
}

const groupOf = (id: string) => store().tabGroupOf.get(id) ?? '';

// `true` replaces the whole state instead of merging; the initial state contains the actions, so
// they are still there afterwards.
beforeEach(() => SessionStore.setState(SessionStore.getInitialState(), true));

describe('opening and closing tabs', () => {
  test('a tab joins the group of its closest grouped folder', () => {
    profilesIn({ one: 'a/b/c', two: '/a//', other: 'z', three: 'a/b' });
    store().setFolderTabGrouping('a', true);
    openTabs('one', 'other', 'two');
    store().setTabGroupCollapsed(groupOf('one'), true);
    openTabs('three');

    expect(strip()).toBe('(one two three) other');
    expect(store().activeTabId).toBe('three');
  });

  test('a tab in the background neither takes over nor joins a folder', () => {
    profilesIn({ mine: 'a', theirs: 'a' });
    store().setFolderTabGrouping('a', true);
    // With no active tab yet, even a background tab becomes the active one.
    store().addSession(tab('first'), true);
    expect(store().activeTabId).toBe('first');
    openTabs('mine');
    store().addSession(tab('theirs'), true);

    expect(strip()).toBe('first [mine] theirs');
    expect(store().activeTabId).toBe('mine');
    // Grouping the folder again gathers the open tabs anew, and must still pass over the one
    // opened in the background.
    store().setFolderTabGrouping('a', false);
    store().setFolderTabGrouping('a', true);
    expect(strip()).toBe('first [mine] theirs');
  });

  test('the neighbour takes the place of a closed tab, a hidden one only at last', () => {
    openTabs('a', 'b', 'c', 'd');
    const groupId = store().createTabGroup(['c']) ?? '';
    store().setTabGroupCollapsed(groupId, true);
    store().setActiveTab('b');
    // The strip is a b (c) d: c is nearer but hidden, so d follows b; then a follows d, and c is
    // left for last.
    store().removeSession('b');
    expect(store().activeTabId).toBe('d');
    store().removeSessions(['d', 'unknown']);
    expect(store().activeTabId).toBe('a');
    store().removeSession('a');
    expect(store().activeTabId).toBe('c');
    store().removeSession('c');
    expect(store()).toMatchObject({ activeTabId: null, tabOrder: [], tabGroups: new Map() });
  });

  test('a field without a value leaves the record, and changes that change nothing wake nobody', () => {
    openTabs('a');
    store().updateSession('a', { agentSignataire: 'agent' });
    store().updateSession('a', { agentSignataire: undefined, status: 'error' });
    // Strict, because `toEqual` would accept a key whose value is undefined.
    expect(store().sessions.get('a')).toStrictEqual(tab('a', { status: 'error' }));

    // Zustand calls subscribers for each new state object, so a count of 0 proves that no action
    // below replaced it.
    let changes = 0;
    const unsubscribe = SessionStore.subscribe(() => changes++);
    store().updateSessionStatus('a', 'error');
    store().updateSession('gone', { status: 'error' });
    store().setActiveTab('a');
    store().removeSession('gone');
    store().moveTab('a', { end: true });
    store().expandAllTabGroups();
    unsubscribe();
    expect(changes).toBe(0);
  });
});

describe('moving tabs', () => {
  beforeEach(() => {
    openTabs('a', 'b', 'c', 'd', 'e');
    store().createTabGroup(['b', 'c', 'd']);
  });

  // Each row starts from a [b c d] e. The place decides the membership: beside a grouped tab
  // joins, beside a loose one or at the end leaves.
  test.each([
    ['beside a grouped tab', 'a', { anchor: 'b', side: 'after' }, '[b a c d] e'],
    ['beside a tab outside any group', 'c', { anchor: 'e', side: 'after' }, 'a [b d] e c'],
    ['to the end', 'b', { end: true }, 'a [c d] e b'],
    ['beside itself', 'b', { anchor: 'b', side: 'after' }, 'a [b c d] e'],
  ] as const)('%s', (_name, tabId, target, expected) => {
    store().moveTab(tabId, target);
    expect(strip()).toBe(expected);
  });

  test('by way of the group', () => {
    const groupId = groupOf('b');
    store().setTabGroupCollapsed(groupId, true);
    store().moveTab('e', { groupStart: groupId });
    expect(strip()).toBe('a [e b c d]');
    store().moveTab('a', { groupEnd: groupId });
    expect(strip()).toBe('[e b c d a]');
    store().moveTab('c', { beforeGroup: groupId });
    expect(strip()).toBe('c [e b d a]');
  });

  test('step by step, with the keyboard', () => {
    const steps = (tabId: string, step: 1 | -1, times: number) =>
      Array.from({ length: times }, () => `${store().moveTabBy(tabId, step)}: ${strip()}`);

    // Crossing a group's edge is a step of its own: the first step only gives the tab its group,
    // and the order stays as it was.
    expect(steps('a', 1, 3)).toEqual(['joined: [a b c d] e', 'moved: [b a c d] e', 'moved: [b c a d] e']);
    expect(steps('a', 1, 4)).toEqual([
      'moved: [b c d a] e',
      'left: [b c d] a e',
      'moved: [b c d] e a',
      'none: [b c d] e a',
    ]);
    // A collapsed group is passed in one step, and a tab inside it steps straight out: c lands
    // before b without first trading places with it.
    store().setTabGroupCollapsed(groupOf('b'), true);
    expect(steps('e', -1, 1)).toEqual(['moved: e (b c d) a']);
    expect(steps('c', -1, 1)).toEqual(['left: e c (b d) a']);
    store().createTabGroup(['c']);
    expect(steps('c', -1, 2)).toEqual(['groupMoved: [c] e (b d) a', 'none: [c] e (b d) a']);
  });

  test('whole groups, past whole groups', () => {
    store().createTabGroup(['e']);
    const [first, second] = [groupOf('b'), groupOf('e')];
    expect(store().moveTabGroupBy(first, 1)).toBe(true);
    expect(strip()).toBe('a [e] [b c d]');
    expect(store().moveTabGroupBy(first, 1)).toBe(false);
    store().moveTabGroup(second, { anchor: 'c', side: 'after' });
    expect(strip()).toBe('a [b c d] [e]');
    store().moveTabGroup(second, { anchor: 'c', side: 'before' });
    expect(strip()).toBe('a [e] [b c d]');
  });

  test('into new groups and out of old ones', () => {
    store().removeFromTabGroup(['c']);
    expect(strip()).toBe('a [b d] c e');
    expect(store().createTabGroup([])).toBeNull();
    // Members keep the strip's order, not the order of the argument, so d comes before e; the
    // unknown id is ignored.
    store().createTabGroup(['e', 'd', 'gone']);
    expect(strip()).toBe('a [b] [d e] c');
    store().addToTabGroup(['a', 'b'], groupOf('e'));
    expect(strip()).toBe('[d e a b] c');
    store().ungroupTabs(groupOf('e'));
    expect(strip()).toBe('d e a b c');
  });

  test('the strip shows no tab of a collapsed group', () => {
    store().setTabGroupCollapsed(groupOf('b'), true);
    expect(tabDisplayOrder(store())).toEqual(['a', 'e']);
  });
});

describe('groups of profile folders', () => {
  beforeEach(() => {
    profilesIn({ web: 'prod/web', db: 'prod', mail: 'prod/mail', test: 'staging' });
    openTabs('web', 'test', 'db', 'mail');
    store().setFolderTabGrouping('prod', true);
  });

  test('a folder below takes its tabs out of the group above, and gives them back', () => {
    expect(strip()).toBe('[web db mail] test');
    // 1 counts the new group of mail; 0 below means that the folder has no group left, though its
    // tab is back in the group of prod.
    expect(store().setFolderTabGrouping('/prod/mail', true)).toBe(1);
    expect(strip()).toBe('[web db] [mail] test');
    expect(store().setFolderTabGrouping('prod/mail', false)).toBe(0);
    expect(strip()).toBe('[web db mail] test');
  });

  test('a renamed folder keeps its group, and meets the one that is already there', () => {
    store().setFolderTabGrouping('staging', true);
    store().renameTabGroup(groupOf('test'), 'mine');
    expect(store().tabGroups.get(groupOf('test'))?.name).toBe('');
    const kept = groupOf('test');
    store().renameTabGroupFolder('prod', 'staging');
    expect(strip()).toBe('[test web db mail]');
    expect(groupOf('web')).toBe(kept);
    expect(store().tabGroupFolders).toEqual(['staging']);
  });

  test('groups that each take the place of another stay apart', () => {
    profilesIn({ web: 'prod/web/web', db: 'prod/web' });
    store().setFolderTabGrouping('prod', false);
    store().setFolderTabGrouping('prod/web/web', true);
    store().setFolderTabGrouping('prod/web', true);
    // The group of web moves to prod/web, the very path that the group of db gives up in the same
    // rename; compared with the old path, the two would merge.
    store().renameTabGroupFolder('prod/web', 'prod');
    expect(store().tabGroups.get(groupOf('web'))?.folder).toBe('prod/web');
    expect(store().tabGroups.get(groupOf('db'))?.folder).toBe('prod');
  });

  test('a deleted folder takes the groups below it along', () => {
    store().setFolderTabGrouping('prod/mail', true);
    store().forgetTabGroupFolder('prod');
    expect(strip()).toBe('web db mail test');
    expect(store().tabGroupFolders).toEqual([]);
  });
});

test('output is unread only in tabs that are open and out of sight', () => {
  openTabs('a', 'b', 'c');
  const { markUnreadOutput } = UnreadOutputStore.getState();
  // c was opened last and is active, and gone is not open, so only a and b are marked.
  for (const id of ['a', 'b', 'c', 'gone']) markUnreadOutput(id);
  expect(UnreadOutputStore.getState().nonLus).toEqual({ a: true, b: true });
  store().setActiveTab('a');
  store().removeSession('b');
  expect(UnreadOutputStore.getState().nonLus).toEqual({});
});
