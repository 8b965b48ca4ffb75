/*
 * Bundles unsubscribe functions into one that calls them in the given order.
 */
import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';

/** Several subscriptions that end together. */
export function together(...subscriptions: readonly Unsubscribe[]): Unsubscribe {
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
