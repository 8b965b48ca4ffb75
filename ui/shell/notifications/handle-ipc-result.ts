import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { IpcResult } from '../../../model/ipc-result.ts';
import { toast } from './toast.ts';

export interface ResultMessages {
  /** Without one a success says nothing. */
  successMessage?: string;
  /** Title of the error; "Error" without one. */
  errorPrefix?: string;
}

/** Tells the user how a request ended, and answers whether it succeeded. */
export function handleIpcResult(result: IpcResult<unknown>, messages: ResultMessages = {}): boolean {
  const t = getTranslations();
  if (!result.success) {
    if (result.error) toast.error(messages.errorPrefix ?? t.error, result.error);
    return false;
  }
  if (messages.successMessage) toast.success(t.success, messages.successMessage);
  return true;
}
