import type { PageGoneReason } from '../window.ts';

/** The browser's words for how a page's process ended. */
export function pageGoneReason(status: string): PageGoneReason {
  if (/oom|memory/i.test(status)) return 'oom';
  if (/killed/i.test(status)) return 'killed';
  return /normal/i.test(status) ? 'clean-exit' : 'crashed';
}
