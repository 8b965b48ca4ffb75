/**
 * Lists the network tools, groups them into sections and computes the order after a move. The tool
 * list is also the default order, while the sections decide which tools may change places. An
 * order stays one flat list across sections, so a move works on indexes in that list.
 */
export const networkToolIds = [
  'interfaces',
  'dns',
  'dnsbl',
  'mx',
  'whois',
  'ping',
  'portCheck',
  'traceroute',
] as const;
export type NetworkToolId = (typeof networkToolIds)[number];

export interface NetworkToolSection {
  key: 'machine' | 'lookup' | 'reach';
  tools: readonly NetworkToolId[];
  minimumCardWidth: number;
}

export const NetworkToolSections: readonly NetworkToolSection[] = [
  { key: 'machine', tools: ['interfaces'], minimumCardWidth: 320 },
  { key: 'lookup', tools: ['dns', 'dnsbl', 'mx', 'whois'], minimumCardWidth: 320 },
  { key: 'reach', tools: ['ping', 'portCheck', 'traceroute'], minimumCardWidth: 420 },
];

export function networkToolSection(toolId: string): NetworkToolSection | undefined {
  return NetworkToolSections.find(({ tools }) => tools.some((id) => id === toolId));
}

/** The order after one tool took the place of another; nothing when they can't change places. */
export function canMoveTool(order: readonly string[], moved: string, target: string): string[] | undefined {
  const section = networkToolSection(moved);
  const from = order.indexOf(moved);
  const to = order.indexOf(target);
  // Sections are compared as objects, which works because both lookups search the same constant
  // array.
  if (moved === target || !section || section !== networkToolSection(target) || from < 0 || to < 0) {
    return undefined;
  }
  // The target's index is taken before the removal: moving from 1 to 4 lands just after the
  // target, moving from 4 to 1 just before it.
  return order.toSpliced(from, 1).toSpliced(to, 0, moved);
}
