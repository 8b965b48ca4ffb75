import { type RefObject, useEffect, useState } from 'react';
import { shallow } from 'zustand/shallow';
import { stripKeyAttribute } from './use-strip-focus.ts';

const tolerance = 1;
const lineHeight = 16;

/** The tabs that are scrolled out of sight, followed through every change of the strip. */
export function useTabsOutOfView(
  area: RefObject<HTMLElement | null>,
  overflowButton: RefObject<HTMLElement | null>,
): readonly string[] {
  const [hidden, setHidden] = useState<readonly string[]>([]);

  const measure = () => {
    if (!area.current) return;
    const outOfView = tabsOutOfView(area.current, overflowButton.current);
    setHidden((former) => (shallow(former, outOfView) ? former : outOfView));
  };

  // Measures at once, and again when a mark inside a tab comes or goes: the strip isn't drawn anew for it.
  useEffect(() => {
    if (!area.current) return;
    const sizes = new ResizeObserver(measure);
    for (const element of [area.current, ...area.current.children]) sizes.observe(element);
    return () => sizes.disconnect();
  });

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    element.addEventListener('scroll', measure, { passive: true });
    window.addEventListener('resize', measure);
    return () => {
      element.removeEventListener('scroll', measure);
      window.removeEventListener('resize', measure);
    };
  }, []);

  return hidden;
}

function tabsOutOfView(area: HTMLElement, overflowButton: HTMLElement | null): string[] {
  const { left, right, width } = area.getBoundingClientRect();
  const boxes = [...area.querySelectorAll<HTMLElement>(`[${stripKeyAttribute}]`)]
    .map((element) => ({ element, box: element.getBoundingClientRect() }))
    .filter(({ box }) => box.width > 0);
  const isOutside = ({ box }: { box: DOMRect }) =>
    box.left < left - tolerance || box.right > right + tolerance;

  // The row may fit into the room that the overflow button itself takes: then the button must go.
  const extra = overflowButton ? overflowButton.getBoundingClientRect().right - right : 0;
  const rowStart = Math.min(...boxes.map(({ box }) => box.left));
  const rowEnd = Math.max(...boxes.map(({ box }) => box.right));
  if (extra > 0 && rowEnd - rowStart <= width + extra + tolerance) return [];
  return boxes.filter(isOutside).flatMap(({ element }) => element.dataset.sessionId ?? []);
}

/** A vertical wheel scrolls the row, which only moves sideways. */
export function useWheelScrolling(area: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const scroll = (event: WheelEvent) => {
      const { deltaX, deltaY, deltaMode } = event;
      if (element.scrollWidth <= element.clientWidth || Math.abs(deltaY) <= Math.abs(deltaX)) return;
      event.preventDefault();
      const pixelsPerUnit = [1, lineHeight, element.clientWidth][deltaMode] ?? 1;
      element.scrollLeft += deltaY * pixelsPerUnit;
    };
    element.addEventListener('wheel', scroll, { passive: false });
    return () => element.removeEventListener('wheel', scroll);
  }, [area]);
}
