/*
 * Shows the store's toasts and repeats them as hidden text for screen readers. Each toast is
 * sorted as urgent or polite, and urgent ones stand first whatever their age. Both groups feed
 * their own live region, while the visible stack hands each item a callback that removes it from
 * the store.
 */
import { currentCatalog } from '../locale/locale-store.ts';
import { ToastItem, toastTypeLabel } from './toast-item.tsx';
import './toast-stack.css';
import { type ToastMessage, ToastStore } from './toast-store.ts';

const isUrgent = ({ type }: ToastMessage) => type === 'error' || type === 'warning';

/** The notifications in the corner of the window, and what a screen reader says of them. */
export function ToastStack() {
  const toasts = ToastStore((state) => state.toasts);
  // The store's actions are never replaced, so they are read once without subscribing.
  const { remove } = ToastStore.getState();
  const urgent = toasts.filter(isUrgent);
  const polite = toasts.filter((toast) => !isUrgent(toast));
  return (
    <>
      <Announcements kind="urgentes" politeness="assertive" toasts={urgent} />
      <Announcements kind="polies" politeness="polite" toasts={polite} />
      <div className="toast-stack">
        {[...urgent, ...polite].map((toast) => (
          <ToastItem key={toast.id} toast={toast} onRemove={() => remove(toast.id)} />
        ))}
      </div>
    </>
  );
}

interface AnnouncementsProps {
  kind: 'urgentes' | 'polies';
  politeness: 'assertive' | 'polite';
  toasts: readonly ToastMessage[];
}

/**
 * The region is drawn even with no toasts, since screen readers announce changes to a live region
 * that already exists. Being non-atomic, it reads out an added paragraph rather than the whole
 * list.
 */
function Announcements({ kind, politeness, toasts }: AnnouncementsProps) {
  const { t } = currentCatalog();
  return (
    <div
      className="for-screen-readers"
      role="status"
      aria-live={politeness}
      aria-atomic="false"
      data-annonces-toasts={kind}
    >
      {toasts.map(({ id, type, title, message }) => (
        <p key={id}>{`${toastTypeLabel(type, t)} : ${title}${message ? `. ${message}` : ''}`}</p>
      ))}
    </div>
  );
}
