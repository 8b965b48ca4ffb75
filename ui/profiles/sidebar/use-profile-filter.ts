import { useEffect, useMemo, useState } from 'react';
import { flushSync } from 'react-dom';
import type { ProfileRecord } from '../../../model/profile.ts';
import { filterProfiles, profileTags } from './filter-profiles.ts';

/** Up to here every keystroke filters at once. */
const filteredAtOnce = 150;
const typingPauseMs = 120;

/** The search text and the chosen tag, with the profiles that pass both. */
export function useProfileFilter(profiles: readonly ProfileRecord[]) {
  const [query, setQuery] = useState('');
  const [pausedQuery, setPausedQuery] = useState('');
  const [chosenTag, setTag] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => setPausedQuery(query), typingPauseMs);
    return () => clearTimeout(timer);
  }, [query]);

  const tags = useMemo(() => profileTags(profiles), [profiles]);
  // The last profile with the chosen tag may have gone.
  const tag = chosenTag !== undefined && tags.includes(chosenTag) ? chosenTag : undefined;
  const appliedQuery = profiles.length > filteredAtOnce ? pausedQuery : query;
  const matching = useMemo(() => filterProfiles(profiles, appliedQuery, tag), [profiles, appliedQuery, tag]);

  /** For who types fast and goes on to the matches before the pause. */
  const applyQuery = () => flushSync(() => setPausedQuery(query));

  return { query, setQuery, applyQuery, appliedQuery, tags, tag, setTag, matching };
}
