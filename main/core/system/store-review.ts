import type { MacFeatures } from '../../../desktop/mac.ts';
import type { Opener } from '../../../desktop/shell.ts';
import { errorMessage } from '../error-message.ts';
import { logInfo, logWarn } from '../log.ts';
import type { SettingsService } from '../settings/settings-service.ts';
import { appStoreIdentifier } from './product.ts';

/** The system's own rating sheet, reached through an add-on of the store build. */
export interface StoreKit {
  isAvailable(): boolean;
  isSandboxOrTestFlight(): boolean;
  requestReview(): void | Promise<void>;
}

export function loadStoreKit(mac: MacFeatures): StoreKit | undefined {
  try {
    const storeKit = mac.loadAddOn('storekit-native') as StoreKit;
    logInfo('storekit-native charge', { sandbox: storeKit.isSandboxOrTestFlight() });
    return storeKit;
  } catch (error) {
    logWarn('storekit-native indisponible', { err: errorMessage(error) });
    return undefined;
  }
}

const reviewPage = `apps.apple.com/app/id${appStoreIdentifier}?action=write-review`;

/** Opens the store's review form, in the store application where there is one. */
export async function openReviewPage(opener: Pick<Opener, 'openExternal'>): Promise<void> {
  try {
    await opener
      .openExternal(`macappstore://${reviewPage}`)
      .catch(() => opener.openExternal(`https://${reviewPage}`));
  } catch (error) {
    logWarn("Ouverture du formulaire d'avis impossible", { err: errorMessage(error) });
  }
}

/** Whether the system was asked for its rating sheet; it decides by itself whether to show it. */
export async function requestNativeReview(
  storeKit: StoreKit | undefined,
  settings: Pick<SettingsService, 'shouldShowReviewPrompt' | 'markReviewPromptAsked'>,
): Promise<boolean> {
  if (!settings.shouldShowReviewPrompt()) return false;
  if (!storeKit?.isAvailable() || storeKit.isSandboxOrTestFlight()) return false;
  try {
    await storeKit.requestReview();
    settings.markReviewPromptAsked();
    logInfo('Feuille de notation Apple sollicitee');
    return true;
  } catch (error) {
    logWarn('requestReview a echoue', { err: errorMessage(error) });
    return false;
  }
}
