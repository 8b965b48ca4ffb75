import { expect, test, vi } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import { openReviewPage, requestNativeReview, type StoreKit } from './store-review.ts';

const available: StoreKit = {
  isAvailable: () => true,
  isSandboxOrTestFlight: () => false,
  requestReview: () => {},
};

const failing: StoreKit = {
  ...available,
  // The rejection comes through a promise, so it is caught only because requestNativeReview awaits
  // the call inside its try.
  requestReview: () => Promise.reject(new Error('refused')),
};

// Each row holds the expected answer, the case, the StoreKit and whether the prompt is due; the
// title prints the first two.
test.each<[boolean, string, StoreKit | undefined, boolean]>([
  [true, 'when the prompt is due', available, true],
  [false, 'when it is not due', available, false],
  [false, 'outside the store build', undefined, true],
  [false, 'in a test installation', { ...available, isSandboxOrTestFlight: () => true }, true],
  [false, 'when the system refuses', failing, true],
])('the rating sheet is asked for: %s, %s', async (asked, _case, storeKit, isDue) => {
  const settings = { shouldShowReviewPrompt: () => isDue, markReviewPromptAsked: vi.fn() };
  expect(await requestNativeReview(storeKit, settings)).toBe(asked);
  expect(settings.markReviewPromptAsked).toHaveBeenCalledTimes(asked ? 1 : 0);
});

test('without the store application the review form opens on the web', async () => {
  const { opener } = createFakeShell();
  const openExternal = async (url: string) => {
    // Thrown before the fake opener is reached, so its list holds the web address alone.
    if (url.startsWith('macappstore:')) throw new Error('no store');
    return opener.openExternal(url);
  };
  await openReviewPage({ openExternal });
  expect(opener.opened).toEqual([expect.stringMatching(/^https:.*\/app\/id\d+\?action=write-review$/)]);
});
