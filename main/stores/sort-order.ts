import type { ProfileRecord } from '../../model/profile.ts';

/** Leaves room to move a profile between two others without touching them. */
const step = 1024;

type Placed = Pick<ProfileRecord, 'group' | 'sortOrder'>;

/** Gives each new profile the place after the last numbered one of its folder. */
export class FolderEnds {
  readonly #highest = new Map<string, number>();

  constructor(profiles: Iterable<Placed>) {
    for (const profile of profiles) this.#note(profile);
  }

  place<T extends Placed>(profile: T): T {
    const highest = this.#highest.get(profile.group ?? '');
    const needsPlace = profile.sortOrder === undefined && highest !== undefined;
    const placed = needsPlace ? { ...profile, sortOrder: highest + step } : profile;
    this.#note(placed);
    return placed;
  }

  #note({ group = '', sortOrder }: Placed): void {
    if (sortOrder === undefined || !Number.isFinite(sortOrder)) return;
    this.#highest.set(group, Math.max(sortOrder, this.#highest.get(group) ?? sortOrder));
  }
}
