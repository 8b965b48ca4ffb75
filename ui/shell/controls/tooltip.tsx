import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import './tooltip.css';

const delayMs = 500;
const margin = 8;
const tallElement = 100;

interface Shown {
  text: string;
  anchor: DOMRect;
}

/**
 * Shows the `data-tooltip` of whatever element the pointer rests on or the keyboard focuses. Mounted once.
 * A tooltip only repeats or adds to what the element's accessible name says. With `data-tooltip-if-cut` it shows
 * only where the element's own text doesn't fit.
 */
export function TooltipLayer() {
  const [shown, setShown] = useState<Shown>();
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let current: Element | null = null;

    const hide = () => {
      clearTimeout(timer);
      setShown(undefined);
    };
    const pointAt = (element: Element | null) => {
      if (element === current) return;
      current = element;
      hide();
      if (!element) return;
      timer = setTimeout(() => {
        const text = element.getAttribute('data-tooltip');
        const isWhole = element.scrollWidth <= element.clientWidth;
        if (isWhole && element.hasAttribute('data-tooltip-if-cut')) return;
        if (text && element.isConnected) setShown({ text, anchor: element.getBoundingClientRect() });
      }, delayMs);
    };
    const onPointerOver = ({ target }: PointerEvent) => {
      if (target instanceof Element && !target.closest('.tooltip')) pointAt(target.closest('[data-tooltip]'));
    };
    const onFocusIn = ({ target }: FocusEvent) => {
      if (target instanceof Element && target.matches(':focus-visible'))
        pointAt(target.closest('[data-tooltip]'));
    };

    const listeners = new AbortController();
    const options = { signal: listeners.signal, capture: true, passive: true };
    window.addEventListener('pointerover', onPointerOver, options);
    window.addEventListener('focusin', onFocusIn, options);
    for (const event of ['pointerdown', 'dragstart', 'keydown', 'wheel', 'blur', 'resize']) {
      window.addEventListener(event, hide, options);
    }
    return () => {
      listeners.abort();
      clearTimeout(timer);
    };
  }, []);

  useLayoutEffect(() => {
    const element = box.current;
    if (!element || !shown) return;
    const { anchor } = shown;
    const { left, top } = tooltipPlace(anchor, element.offsetWidth, element.offsetHeight);
    element.style.left = `${Math.max(margin, Math.min(left, window.innerWidth - margin - element.offsetWidth))}px`;
    element.style.top = `${top}px`;
  }, [shown]);

  if (!shown) return null;
  return (
    <div ref={box} className="tooltip" aria-hidden>
      <span>{shown.text}</span>
    </div>
  );
}

/** Below its element, above it near the bottom of the window, and beside the middle of a tall one. */
function tooltipPlace(anchor: DOMRect, width: number, height: number): { left: number; top: number } {
  if (anchor.height > tallElement) {
    return { left: anchor.right + margin, top: anchor.top + (anchor.height - height) / 2 };
  }
  const fitsBelow = anchor.bottom + height <= window.innerHeight - margin;
  return {
    left: anchor.left + (anchor.width - width) / 2,
    top: fitsBelow ? anchor.bottom : anchor.top - height,
  };
}
