/*
 * Registers the requests behind the review prompt and the feedback mail. Whether the prompt is
 * due, and what the user answered, is kept by the settings service; the handlers pass decisions on
 * to it. Opening the store and asking for the native sheet depend on isReviewEnvironment, while
 * feedback, answers and error reports are accepted in every build.
 */
import type { Shell } from '../../../desktop/shell.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { isStoreBuild } from '../platform.ts';
import { failure, type RequestRegistration } from '../register-requests.ts';
import type { SettingsService } from '../settings/settings-service.ts';
import { loadStoreKit, openReviewPage, requestNativeReview } from './store-review.ts';
import { sendSupportMail } from './support-mail.ts';

export interface ReviewHandlersOptions {
  shell: Shell;
  settings: SettingsService;
}

/** The prompt for a review, which only the store build and its developers see. */
export function registerReviewHandlers(
  requests: RequestRegistration,
  { shell, settings }: ReviewHandlersOptions,
): void {
  const { app, mac, opener } = shell;
  // Loaded once at registration. Elsewhere it stays undefined, and requestNativeReview then
  // answers false.
  const storeKit = isStoreBuild(app) ? loadStoreKit(mac) : undefined;
  // An unpackaged application counts too, so the prompt can be tried during development.
  const isReviewEnvironment = isStoreBuild(app) || !app.isPackaged;

  requests.registerHandler('review.shouldShow', () => ({
    success: true,
    data: isReviewEnvironment && settings.shouldShowReviewPrompt(),
  }));
  requests.registerHandler('review.markShown', () => {
    settings.markReviewPromptShown();
    return { success: true };
  });
  requests.registerHandler('review.openAppStore', async () => {
    if (!isReviewEnvironment) return failure('hors_mas');
    await openReviewPage(opener);
    // Opening the form from the prompt is recorded as having asked; review.openStorePage opens the
    // same page and leaves the settings alone.
    settings.markReviewPromptAsked();
    return { success: true, data: { native: false } };
  });
  requests.registerHandler('review.openStorePage', async () => {
    if (!isReviewEnvironment) return failure('hors_mas');
    await openReviewPage(opener);
    return { success: true };
  });
  requests.registerHandler('review.nativeNudge', async () => ({
    success: true,
    data: { asked: isReviewEnvironment && (await requestNativeReview(storeKit, settings)) },
  }));
  // The caller's window is needed as the parent of the box that appears when no mail can be
  // opened. That box counts as success too.
  requests.registerCallerHandler('review.openFeedback', async (fenetre) => {
    const { feedbackMailSubject, feedbackMailGreeting, sendFeedback } = getTranslations();
    const mail = { sujet: feedbackMailSubject, corps: feedbackMailGreeting, titreRepli: sendFeedback };
    await sendSupportMail(shell, { ...mail, fenetre });
    return { success: true };
  });
  requests.registerHandler('review.defer', () => {
    settings.markReviewPromptDeferred();
    return { success: true };
  });
  requests.registerHandler('review.dismiss', () => {
    settings.markReviewPromptDismissed();
    return { success: true };
  });
  requests.registerHandler('usage.errorShown', () => {
    settings.recordUserFacingError();
    return { success: true };
  });
}
