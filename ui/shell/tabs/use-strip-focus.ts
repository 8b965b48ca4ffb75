import { type FocusEvent, type RefObject, useEffect, useRef, useState } from 'react';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import { focusTabsEvent } from '../shortcuts/page-keys.ts';
import { tabKey } from './tab-strip-runs.ts';

/** The attribute by which the strip's elements carry their key. */
export const stripKeyAttribute = 'data-strip-key';

export function stripElement(area: HTMLElement | null, key: string): HTMLElement | null {
  return area?.querySelector<HTMLElement>(`[${stripKeyAttribute}="${CSS.escape(key)}"]`) ?? null;
}

export function reveal(element: Element | null): void {
  element?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** Where the focus goes once the change just made is drawn. */
export type FocusRequest = { key: string } | 'session' | 'overflow-button';

export interface StripFocus {
  /** The element that the Tab key reaches. */
  tabStop: string | undefined;
  focusKey(key: string): void;
  /** Scrolls a tab into sight once the change just made is drawn. */
  revealAfterChange(sessionId: string): void;
  afterChange(request: FocusRequest): void;
  onFocus(event: FocusEvent): void;
  onBlur(event: FocusEvent): void;
}

/**
 * The keyboard's way through the strip: one element takes part in the window's tab sequence, and the focus
 * survives that elements move or go.
 */
export function useStripFocus(
  area: RefObject<HTMLElement | null>,
  overflowButton: RefObject<HTMLElement | null>,
  keys: readonly string[],
  activeTabId: string | null,
): StripFocus {
  const [focusedKey, setFocusedKey] = useState('');
  const request = useRef<FocusRequest>(undefined);
  const tabToReveal = useRef<string>(undefined);
  /** The element inside the strip that has the focus, or lost it to nothing. */
  const keyInside = useRef<string>(undefined);

  const focusKey = (key: string) => {
    const element = stripElement(area.current, key);
    element?.focus({ preventScroll: true });
    reveal(element);
    return element !== null;
  };

  // An active tab that was out of sight comes into it.
  useEffect(() => {
    tabToReveal.current = activeTabId ?? undefined;
  }, [activeTabId]);

  // After every change of the strip.
  useEffect(() => {
    if (tabToReveal.current) reveal(stripElement(area.current, tabKey(tabToReveal.current)));
    tabToReveal.current = undefined;

    const wanted = request.current;
    request.current = undefined;
    if (wanted === 'overflow-button' && overflowButton.current) {
      overflowButton.current.focus();
    } else if (wanted) {
      if (typeof wanted === 'string' || !focusKey(wanted.key)) activateActiveSessionView();
    } else if (keyInside.current && document.activeElement === document.body) {
      // An element that moves in the page loses the focus on the way.
      const element = stripElement(area.current, keyInside.current);
      if (element) element.focus({ preventScroll: true });
      else keyInside.current = undefined;
    }
  });

  useEffect(() => {
    const focusActiveTab = () => {
      if (activeTabId) focusKey(tabKey(activeTabId));
    };
    window.addEventListener(focusTabsEvent, focusActiveTab);
    return () => window.removeEventListener(focusTabsEvent, focusActiveTab);
  });

  const activeKey = activeTabId ? tabKey(activeTabId) : '';
  return {
    tabStop: [focusedKey, activeKey].find((key) => keys.includes(key)) ?? keys[0],
    focusKey,
    revealAfterChange(sessionId) {
      tabToReveal.current = sessionId;
    },
    afterChange(wanted) {
      request.current = wanted;
    },
    onFocus({ target }) {
      const key = target.getAttribute(stripKeyAttribute);
      if (!key) return;
      keyInside.current = key;
      setFocusedKey(key);
    },
    onBlur({ relatedTarget }) {
      if (relatedTarget && !area.current?.contains(relatedTarget)) keyInside.current = undefined;
    },
  };
}
