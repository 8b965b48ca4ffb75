/*
 * Holds the toasts on display, oldest first, and removes each timed one when its duration is over.
 * Every change puts a new array in place, which is how subscribers notice it.
 */
import { create } from 'zustand';

export type ToastType = 'success' | 'error' | 'warning' | 'info';

export interface ToastMessage {
  id: string;
  type: ToastType;
  title: string;
  message?: string | undefined;
  /** Milliseconds on screen; with 0 it stays until it is closed. */
  duration: number;
}

export type NewToast = Omit<ToastMessage, 'id' | 'duration'> & { duration?: number };

interface ToastState {
  readonly toasts: readonly ToastMessage[];
  /** Answers the new toast's id. */
  add(toast: NewToast): string;
  remove(id: string): void;
  clear(): void;
}

export const ToastStore = create<ToastState>()((set, get) => ({
  toasts: [],
  add(toast) {
    const id = crypto.randomUUID();
    const { duration = 4_000 } = toast;
    // The duration comes after the spread so that the default of 4000 also replaces an explicit
    // undefined.
    set({ toasts: [...get().toasts, { ...toast, id, duration }] });
    if (duration > 0) setTimeout(() => get().remove(id), duration);
    return id;
  },
  remove(id) {
    const { toasts } = get();
    // A toast closed by hand still has its timer running; the check keeps that late call from
    // waking subscribers.
    if (toasts.some((toast) => toast.id === id)) set({ toasts: toasts.filter((toast) => toast.id !== id) });
  },
  clear: () => set({ toasts: [] }),
}));
