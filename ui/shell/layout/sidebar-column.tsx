/*
 * Shows the sidebar at its stored width beside a separator that changes it by mouse, arrow keys or
 * double click, or, when closed, only a button that opens it. Open state and width live in
 * `UiPrefsStore`, so a change goes through its setters and comes back as a new render. The two
 * toggle buttons share their handlers and one ref, on which the focus handling after a toggle
 * relies.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { type ComponentType, type KeyboardEvent, type MouseEvent, useLayoutEffect, useRef } from 'react';
import { IconButton } from '../controls/icon-button.tsx';
import { currentCatalog } from '../locale/locale-store.ts';
import { defaultSidebarWidth, sidebarWidthLimits, UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import { withShortcutHint } from '../shortcuts/shortcut-hint.ts';
import { ShortcutStore } from '../shortcuts/shortcut-store.ts';
import { dragToResize } from './drag-to-resize.ts';
import './sidebar-column.css';

const keyboardStep = 16;

/** The sidebar with the line that resizes and hides it; hidden, a narrow button in its place. */
export function SidebarColumn({ Sidebar }: { Sidebar: ComponentType }) {
  const { t } = currentCatalog();
  const isOpen = UiPrefsStore((state) => state.sidebarOpen);
  const width = UiPrefsStore((state) => state.sidebarWidth);
  const toggleKey = ShortcutStore((state) => state.getShortcut('toggle-sidebar')?.currentKey ?? '');
  const { toggleSidebar, setSidebarWidth } = UiPrefsStore.getState();

  const toggle = useRef<HTMLButtonElement>(null);
  const isToggledByKeyboard = useRef(false);
  const toggleProps = {
    ref: toggle,
    // The session that is being worked in keeps the keyboard.
    onMouseDown(event: MouseEvent) {
      // Without this the press would move the focus to the button.
      event.preventDefault();
      // The collapse button sits inside the separator, whose own mouse down would start a drag.
      event.stopPropagation();
    },
    onClick({ detail }: MouseEvent) {
      // Enter and Space give a click with `detail` 0, a mouse click 1 or more.
      isToggledByKeyboard.current = detail === 0;
      toggleSidebar();
    },
  };
  // The element that had the focus may have gone with the sidebar, or with the button in its place.
  useLayoutEffect(() => {
    // Runs once the other button is mounted, so the ref already points to it. A focus that still
    // rests on some element is left alone.
    if (document.activeElement === document.body) {
      if (isToggledByKeyboard.current) toggle.current?.focus();
      else activateActiveSessionView();
    }
    // Cleared so that a later change of `isOpen` from elsewhere isn't taken for a key press on the
    // button.
    isToggledByKeyboard.current = false;
  }, [isOpen]);

  if (!isOpen) {
    return (
      <IconButton
        className="sidebar-expand"
        label={t.sidebarExpand}
        tooltip={withShortcutHint(t.sidebarExpand, toggleKey)}
        {...toggleProps}
      >
        <ChevronRight />
      </IconButton>
    );
  }

  // `distance` counts from the press, so it is added to the width of that moment: from 240, moves
  // to 10 and then 30 pixels ask for 250 and then 270, not 280.
  const startDrag = (event: MouseEvent) =>
    dragToResize(event, 'horizontal', (distance) => setSidebarWidth(width + distance));
  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowLeft: -keyboardStep, ArrowRight: keyboardStep }[event.key];
    // Keys other than the two arrows have no step and keep their usual effect.
    if (!step) return;
    event.preventDefault();
    setSidebarWidth(width + step);
  };

  return (
    <>
      <div className="sidebar-column" style={{ width }}>
        <Sidebar />
      </div>
      {/* biome-ignore lint/a11y/useSemanticElements: a rule can't be moved. */}
      <div
        className="sidebar-separator"
        role="separator"
        aria-orientation="vertical"
        aria-label={t.sidebarResize}
        aria-valuenow={width}
        aria-valuemin={sidebarWidthLimits.minimum}
        aria-valuemax={sidebarWidthLimits.maximum}
        data-tooltip={t.sidebarResize}
        tabIndex={0}
        onMouseDown={startDrag}
        onDoubleClick={() => setSidebarWidth(defaultSidebarWidth)}
        onKeyDown={onKeyDown}
      >
        <IconButton
          className="sidebar-collapse"
          label={t.sidebarCollapse}
          tooltip={withShortcutHint(t.sidebarCollapse, toggleKey)}
          onDoubleClick={(event) => event.stopPropagation()}
          {...toggleProps}
        >
          <ChevronLeft />
        </IconButton>
      </div>
    </>
  );
}
