import { ArrowLeft, X } from 'lucide-react';
import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../class-names.ts';
import { focusNextInside } from '../focus/tab-order.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import { menuLayer } from '../menus/menu-layer.ts';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import './dialog.css';
import { IconButton } from './icon-button.tsx';

export interface DialogProps {
  title: string;
  /** Asked for by Escape, the close button and, where allowed, a click beside the dialog. */
  onClose(): void;
  /** Only for dialogs in which nothing typed can get lost. */
  closesOnOutsideClick?: boolean;
  /** For the second view of a dialog: shows a button that leads to the first. */
  onBack?: (() => void) | undefined;
  /** Pixels; never wider than the window. */
  width?: number;
  /** Stays in sight while the body scrolls: the buttons. */
  footer?: ReactNode;
  className?: string;
  children: ReactNode;
}

/**
 * A modal dialog. It takes the focus (into the control with `autoFocus`, else the first one), keeps it and
 * gives it back.
 */
export function Dialog({
  title,
  onClose,
  closesOnOutsideClick,
  onBack,
  width,
  footer,
  className,
  children,
}: DialogProps) {
  const { t } = currentCatalog();
  const titleId = useId();
  const panel = useRef<HTMLDivElement>(null);
  // Read before React moves the focus to a control with `autoFocus`.
  const [opener] = useState(() => document.activeElement);

  useLayoutEffect(() => {
    const element = panel.current;
    if (!element) return;
    if (!element.contains(document.activeElement)) {
      const body = element.querySelector<HTMLElement>('.dialog-body');
      // A text without any control is scrolled with the arrow keys.
      if (body && !focusNextInside(body, undefined, 1)) body.focus();
    }
    return () => {
      // Whoever took the focus meanwhile keeps it.
      const mayReturn = element.contains(document.activeElement) || document.activeElement === document.body;
      if (!mayReturn) return;
      if (opener instanceof HTMLElement && opener !== document.body && opener.isConnected) {
        opener.focus({ preventScroll: true });
      } else {
        // A session takes the keyboard only once the dialog is gone.
        queueMicrotask(activateActiveSessionView);
      }
    };
  }, [opener]);

  const onKeyDown = (
    event: Pick<KeyboardEvent, 'key' | 'shiftKey' | 'stopPropagation' | 'preventDefault'>,
  ) => {
    if (event.key === 'Escape') {
      event.stopPropagation();
      onClose();
    } else if (event.key === 'Tab' && panel.current) {
      event.stopPropagation();
      event.preventDefault();
      focusNextInside(panel.current, document.activeElement, event.shiftKey ? -1 : 1);
    }
  };

  // Without a focused control, such as after its removal, no key comes through the panel.
  useEffect(() => {
    const onStrayKey = (event: KeyboardEvent) => {
      const topmost = [...document.querySelectorAll('[aria-modal="true"]')].at(-1);
      if (document.activeElement === document.body && topmost === panel.current) onKeyDown(event);
    };
    window.addEventListener('keydown', onStrayKey);
    return () => window.removeEventListener('keydown', onStrayKey);
  });

  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: a click beside the dialog is only a shortcut for its close button.
    <div
      className="dialog-backdrop"
      onMouseDown={(event) => {
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        if (closesOnOutsideClick) onClose();
      }}
    >
      <div
        ref={panel}
        className={classNames('dialog', className)}
        style={{ width }}
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
        onKeyDown={onKeyDown}
      >
        <header className="dialog-header">
          {onBack && (
            <IconButton label={t.sftpBack} onClick={onBack}>
              <ArrowLeft />
            </IconButton>
          )}
          <h2 id={titleId}>{title}</h2>
          <IconButton label={t.tooltipCloseEsc} onClick={onClose}>
            <X />
          </IconButton>
        </header>
        <div className="dialog-body" tabIndex={-1}>
          {children}
        </div>
        {footer && <footer className="dialog-footer">{footer}</footer>}
      </div>
    </div>,
    menuLayer(),
  );
}
