import type { StripFocus } from './use-strip-focus.ts';
import type { TabLooks } from './use-tab-looks.ts';

export interface PopupPlace {
  x: number;
  y: number;
  /** Opened from the keyboard: the focus goes back to where it was. */
  auClavier: boolean;
}

export type TabMenuPopup = PopupPlace & { kind: 'tab-menu'; sessionId: string };
export type GroupPanelPopup = PopupPlace & { kind: 'group-panel'; groupId: string; nomSelectionne: boolean };
export type OverflowPopup = PopupPlace & { kind: 'overflow' };

/** The one menu or panel that the strip has open. */
export type StripPopup = TabMenuPopup | GroupPanelPopup | OverflowPopup;

/** What every popup gets from the strip. */
export interface PopupProps<Popup extends StripPopup> {
  popup: Popup;
  looks: TabLooks;
  focus: StripFocus;
  announce(text: string | undefined): void;
  close(): void;
}

/** Below an element, for popups that no pointer opened. */
export function placeBelow(element: Element, gap: number): { x: number; y: number } {
  const { left, bottom } = element.getBoundingClientRect();
  return { x: left, y: bottom + gap };
}
