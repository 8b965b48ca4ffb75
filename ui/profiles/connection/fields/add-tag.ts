import { profileLimits } from '../../../../model/profile.ts';

/** The tags with what was typed, unless it is empty, there already, too long, or one too many. */
export function addTag(tags: string[], typed: string): string[] {
  const tag = typed.trim().replace(/,+$/, '').trim();
  const isTaken =
    !tag || tags.includes(tag) || tag.length > profileLimits.tag || tags.length >= profileLimits.tags;
  return isTaken ? tags : [...tags, tag];
}
