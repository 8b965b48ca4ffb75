/*
 * Checks how stored preferences are read when the store is created, and how network tools change
 * places. An in-memory map stands in for localStorage, and each read test fills it before
 * importing the store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { canMoveTool } from './network-tool-order.ts';

const stored = new Map<string, string>();

// The store reads storage while its module loads, so modules are reset to make the next import
// build a new store.
beforeEach(() => {
  stored.clear();
  vi.resetModules();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
});

async function prefsAfter(contents: Record<string, unknown>) {
  for (const [key, value] of Object.entries(contents)) {
    // Strings are stored as they are, so a test can supply raw text; other values become JSON.
    stored.set(`tolvix_${key}`, typeof value === 'string' ? value : JSON.stringify(value));
  }
  const { UiPrefsStore } = await import('./ui-prefs-store.ts');
  return UiPrefsStore.getState();
}

// Too large a width is clamped, text that is no number gives the default, and a fraction is kept,
// since reading doesn't round.
test.each([
  ['1000', 480],
  ['', 180],
  ['wide', 240],
  ['200.5', 200.5],
])('a stored sidebar width of "%s" is read as %d', async (text, width) => {
  expect((await prefsAfter({ sidebar_width: text })).sidebarWidth).toBe(width);
});

// 'search' has no known predecessor and goes to the end, pulling its followers along, while
// 'sftpLayout' goes right after 'sftp'. The unknown 'gone' is dropped from the tools.
test('ids that came later find their place in a stored order', async () => {
  const { toolbarOrder, toolsOrder } = await prefsAfter({
    toolbar_order: ['sftp'],
    tools_order: ['gone', 'whois', 'ping'],
  });
  expect(toolbarOrder.join(' ')).toBe(
    'sftp sftpLayout search copy selectionMode snippets broadcast break log diagnostic monitor',
  );
  expect(toolsOrder.join(' ')).toBe('whois ping portCheck traceroute interfaces dns dnsbl mx');
});

// The group list is valid JSON but an object, so it counts as empty.
test('damaged preferences fall back one by one', async () => {
  const { groupColors, sftpColumns, collapsedGroups, activeSessionsCollapsed } = await prefsAfter({
    group_colors: { prod: '#F00', '': '#00ff00', test: 'red' },
    sftp_columns: { panel: { widths: { size: 9_999, date: 'x' }, visible: { date: false } } },
    collapsed_groups: '{"not": "a list"}',
    active_sessions_collapsed: '0',
  });
  expect(groupColors).toEqual({ prod: '#ff0000' });
  expect(sftpColumns.panel).toEqual({
    widths: { size: 400, permissions: 80, date: 110 },
    visible: { size: true, permissions: true, date: false },
  });
  expect({ collapsedGroups, activeSessionsCollapsed }).toEqual({
    collapsedGroups: [],
    activeSessionsCollapsed: false,
  });
});

test('a network tool moves only within its section', () => {
  const order = ['interfaces', 'dns', 'dnsbl', 'mx', 'whois', 'ping'];
  expect(canMoveTool(order, 'dns', 'whois')).toEqual(['interfaces', 'dnsbl', 'mx', 'whois', 'dns', 'ping']);
  expect(canMoveTool(order, 'dns', 'ping')).toBeUndefined();
});
