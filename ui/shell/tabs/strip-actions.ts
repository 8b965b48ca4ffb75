import type { MouseEvent } from 'react';
import type { TabDragHandlers } from './use-tab-drag.ts';

/** What the elements of the strip ask of it. */
export interface StripActions extends TabDragHandlers {
  clickTab(event: MouseEvent, sessionId: string): void;
  closeTab(sessionId: string): void;
  openTabMenuAt(event: MouseEvent, sessionId: string): void;
  clickPill(event: MouseEvent, groupId: string): void;
  openGroupPanelAt(event: MouseEvent, groupId: string): void;
}
