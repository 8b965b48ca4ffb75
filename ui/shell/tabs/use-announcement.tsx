import { type ReactNode, useCallback, useState } from 'react';

/** A place in the page from which a screen reader hears what a gesture did, and how to say it. */
export function useAnnouncement(): [region: ReactNode, announce: (text: string | undefined) => void] {
  const [said, setSaid] = useState({ text: '', count: 0 });
  const announce = useCallback((text: string | undefined) => {
    // Counted, so that the same words are heard again.
    if (text) setSaid(({ count }) => ({ text, count: count + 1 }));
  }, []);
  const region = (
    <div className="for-screen-readers" role="status" aria-live="polite">
      <span key={said.count}>{said.text}</span>
    </div>
  );
  return [region, announce];
}
