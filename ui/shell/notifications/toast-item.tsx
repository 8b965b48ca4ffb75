/*
 * Draws one toast and times its entrance and exit. The toast's type picks the icon, the CSS class
 * and the label spoken before the title, and the announcements in the stack reuse that label
 * function. The component changes only its own look: the store's timer or the close button,
 * through onRemove, takes the toast away.
 */
import { CircleCheck, CircleX, Info, type LucideIcon, TriangleAlert, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { classNames } from '../class-names.ts';
import { IconButton } from '../controls/icon-button.tsx';
import { currentCatalog } from '../locale/locale-store.ts';
import './toast-item.css';
import type { ToastMessage, ToastType } from './toast-store.ts';

/** How long before its end a toast begins to leave, so that it is gone by then. */
const leaveMs = 350;

const icons: Record<ToastType, LucideIcon> = {
  success: CircleCheck,
  error: CircleX,
  warning: TriangleAlert,
  info: Info,
};

export function toastTypeLabel(type: ToastType, t: Dictionary): string {
  return {
    success: t.toastSuccessLabel,
    error: t.toastErrorLabel,
    warning: t.toastWarningLabel,
    info: t.toastInfoLabel,
  }[type];
}

export function ToastItem({ toast, onRemove }: { toast: ToastMessage; onRemove(): void }) {
  const { t } = currentCatalog();
  const { type, title, message, duration } = toast;
  const [isVisible, setIsVisible] = useState(false);

  // The visible class comes a frame after mounting, because a CSS transition needs a first state
  // to start from. A duration of 4000 takes it away after 3650 ms, one of 200 at once, since
  // Math.max stops at 0. With 0 there is no timer and the toast stays visible.
  useEffect(() => {
    const entering = requestAnimationFrame(() => setIsVisible(true));
    const leaving = duration > 0 && setTimeout(() => setIsVisible(false), Math.max(0, duration - leaveMs));
    return () => {
      cancelAnimationFrame(entering);
      if (leaving) clearTimeout(leaving);
    };
  }, [duration]);

  const Icon = icons[type];
  return (
    <div className={classNames('toast', `toast-${type}`, isVisible && 'toast-visible')}>
      <Icon className="toast-icon" size={18} aria-hidden />
      <div className="toast-texts">
        <p className="toast-title">
          <span className="for-screen-readers">{`${toastTypeLabel(type, t)} : `}</span>
          {title}
        </p>
        {message && <p className="toast-message">{message}</p>}
      </div>
      <IconButton label={t.close} onClick={onRemove}>
        <X />
      </IconButton>
    </div>
  );
}
