import { ignoreFailure } from '../ignore-failure.ts';
import { ToastStore, type ToastType } from './toast-store.ts';

const notify = (type: ToastType, duration: number) => (title: string, message?: string) =>
  ToastStore.getState().add({ type, title, message, duration });

const notifyError = notify('error', 6_000);

/** Short messages in the corner of the window. Each answers the toast's id. */
export const toast = {
  success: notify('success', 3_500),
  error(title: string, message?: string): string {
    // Nobody is asked for a rating soon after an error.
    ignoreFailure(api.usage.errorShown());
    return notifyError(title, message);
  },
  warning: notify('warning', 5_000),
  info: notify('info', 4_000),
};
