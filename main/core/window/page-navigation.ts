import type { Opener } from '../../../desktop/shell.ts';
import { errorMessage } from '../error-message.ts';
import { logWarn } from '../log.ts';

function withoutFragment(address: string): string {
  const url = new URL(address);
  url.hash = '';
  return url.href;
}

/** The page stays where it is: it may only go to another place within itself. */
export function mayNavigate(target: string, current: string): boolean {
  const isAddress = URL.canParse(target);
  if (isAddress && withoutFragment(target) === withoutFragment(current)) return true;
  logWarn('Navigation de la fenetre refusee', { protocole: isAddress ? new URL(target).protocol : '?' });
  return false;
}

/** The page opens no windows; its links to the web open in the user's browser, all others nowhere. */
export async function openInBrowser(url: string, opener: Opener): Promise<void> {
  if (!/^https?:\/\//.test(url)) return;
  try {
    await opener.openExternal(url);
  } catch (error) {
    logWarn('Lien non ouvert', { error: errorMessage(error) });
  }
}
