import type { ConfirmRequest } from '../../../model/dialogs.ts';

/**
 * Asks in a message box: the first line of the text is the question, the rest explains it.
 * Anything but a clear yes counts as no.
 */
export async function confirmAction(
  texte: string,
  options: Omit<ConfirmRequest, 'texte'> = {},
): Promise<boolean> {
  try {
    const { success, data } = await api.app.confirm({ texte, ...options });
    return success && data === true;
  } catch {
    return false;
  }
}
