import type { Dictionary } from '../../main/catalog/message-catalog.ts';
import { confirmAction } from '../shell/notifications/confirm-action.ts';
import { toast } from '../shell/notifications/toast.ts';
import { thrownMessage } from '../shell/thrown-message.ts';

/** Tells every list of past connections that there are none any more. */
export const historyClearedEvent = 'history-cleared';

/** Asks, then empties the history. Answers whether it is empty now. */
export async function clearConnectionHistory(t: Dictionary): Promise<boolean> {
  if (!(await confirmAction(t.historyClearConfirm, { bouton: t.historyClear, destructif: true })))
    return false;
  try {
    const { success, error } = await api.history.clear();
    if (!success) {
      toast.error(t.historyClear, error || t.error);
      return false;
    }
  } catch (thrown) {
    toast.error(t.historyClear, thrownMessage(thrown));
    return false;
  }
  window.dispatchEvent(new Event(historyClearedEvent));
  return true;
}
