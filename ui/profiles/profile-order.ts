import type { ProfileRecord } from '../../model/profile.ts';

type Ordered = Pick<ProfileRecord, 'id' | 'sortOrder' | 'createdAt'>;

const afterAllOthers = Number.MAX_SAFE_INTEGER;

/** The order of names in the user's language. Much faster than `localeCompare` over a long list. */
export const { compare: compareNames } = new Intl.Collator();

function orderKey({ sortOrder }: Ordered): number {
  return Number.isFinite(sortOrder) ? (sortOrder as number) : afterAllOthers;
}

/** The order of the profiles of one folder: as the user put them; those without a place keep the list's order. */
export function compareProfileOrder(a: Ordered, b: Ordered): number {
  const difference = orderKey(a) - orderKey(b);
  if (difference !== 0 || orderKey(a) === afterAllOthers) return difference;
  if (a.createdAt !== b.createdAt) return a.createdAt < b.createdAt ? -1 : 1;
  return compareNames(a.id, b.id);
}
