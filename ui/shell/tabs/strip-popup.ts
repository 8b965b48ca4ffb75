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

function below(element: Element, gap: number, auClavier: boolean): PopupPlace {
  const { left, bottom } = element.getBoundingClientRect();
  return { x: left, y: bottom + gap, auClavier };
}

/** For a menu that the keyboard asks for; the mouse opens it where it points. */
export function tabMenuBelow(tab: Element, sessionId: string): TabMenuPopup {
  return { kind: 'tab-menu', sessionId, ...below(tab, 2, true) };
}

export function groupPanelBelow(pill: Element, groupId: string, auClavier: boolean): GroupPanelPopup {
  return { kind: 'group-panel', groupId, nomSelectionne: false, ...below(pill, 4, auClavier) };
}

export function overflowMenuBelow(button: Element, auClavier: boolean): OverflowPopup {
  return { kind: 'overflow', ...below(button, 4, auClavier) };
}
