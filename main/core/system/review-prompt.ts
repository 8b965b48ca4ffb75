import type { SettingsRecord } from '../../../model/settings.ts';

const day = 86_400_000;
const promptsAtMost = 3;
const connectionsAtLeast = 3;

/** Whether a moment is set and lies less than `days` back. */
function isWithin(days: number, moment: number | undefined, now: number): boolean {
  return Boolean(moment) && now - (moment ?? 0) < days * day;
}

/** The prompt comes to people who know the application, seldom, and never after an error they saw. */
export function isReviewPromptDue(settings: SettingsRecord, now: number): boolean {
  const status = settings.reviewPromptStatus;
  if (status === 'rated' || status === 'dismissed') return false;
  if (!settings.firstLaunchTimestamp || isWithin(3, settings.firstLaunchTimestamp, now)) return false;
  if (!(settings.successfulConnectionsCount >= connectionsAtLeast)) return false;
  if ((settings.reviewPromptShownCount ?? 0) >= promptsAtMost) return false;
  if (isWithin(30, settings.reviewPromptLastShownAt, now)) return false;
  if (status === 'later' && isWithin(14, settings.reviewPromptLastDeferAt, now)) return false;
  if (isWithin(120, settings.reviewPromptAskedAt, now)) return false;
  return !isWithin(1, settings.lastErrorAt, now);
}
