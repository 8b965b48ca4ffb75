import type { MouseEvent as ReactMouseEvent } from 'react';

/**
 * Follows the mouse from a press on a divider until its release, wherever that happens. `onMove` gets the
 * distance from the start, in pixels.
 */
export function dragToResize(
  start: ReactMouseEvent,
  direction: 'horizontal' | 'vertical',
  onMove: (distance: number) => void,
  onEnd?: () => void,
): void {
  start.preventDefault();
  const isHorizontal = direction === 'horizontal';
  const { style } = document.body;
  const former = { cursor: style.cursor, userSelect: style.userSelect };
  Object.assign(style, { cursor: isHorizontal ? 'col-resize' : 'row-resize', userSelect: 'none' });

  const drag = new AbortController();
  const { signal } = drag;
  window.addEventListener(
    'mousemove',
    (event) => onMove(isHorizontal ? event.clientX - start.clientX : event.clientY - start.clientY),
    { signal },
  );
  const end = () => {
    drag.abort();
    Object.assign(style, former);
    onEnd?.();
  };
  window.addEventListener('mouseup', end, { signal });
  // A release outside the window is never told.
  window.addEventListener('blur', end, { signal });
}
