import { element } from './element.ts';
import type { KeyHandler, Surface } from './surface.ts';

export interface ModalParts {
  className: string;
  title: string;
  /** Ids of the elements that tell more. */
  describedBy?: string;
  content: Node[];
  cancel(): void;
  /** Sees a key that no element inside the dialog has taken. */
  press?: KeyHandler;
}

/** Opens a dialog that keeps the focus inside; calling the answer closes it. */
export function openModal(surface: Surface, parts: ModalParts): () => void {
  const dialog = element(
    'dialog',
    {
      ...{ class: parts.className, role: 'dialog', 'aria-modal': 'true', 'aria-label': parts.title },
      ...{ 'aria-describedby': parts.describedBy, tabindex: -1, closedby: 'none' },
    },
    ...parts.content,
  );
  surface.onKey(dialog, (event) => {
    if (parts.press?.(event)) return true;
    if (event.key === 'Escape') parts.cancel();
    else if (event.key !== 'Tab' || !goRound(surface, dialog, event.shiftKey)) return false;
    return true;
  });
  return surface.showModal(dialog, parts.cancel);
}

/** Left alone, the focus would go on to the browser's own buttons. */
function goRound(surface: Surface, dialog: HTMLElement, backwards: boolean): boolean {
  const stops = Array.from(
    dialog.querySelectorAll<HTMLElement>('button, input, select, [tabindex="0"]'),
  ).filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.checkVisibility());
  const last = backwards ? stops[0] : stops.at(-1);
  const focused = surface.root.activeElement;
  if (focused !== last && focused !== dialog) return false;
  (backwards ? stops.at(-1) : stops[0])?.focus();
  return true;
}

/** Buttons at the foot of a dialog; the arrow keys go from one to the next. */
export function buttonRow(surface: Surface, buttons: readonly HTMLElement[]): HTMLElement {
  const row = element('div', { class: 'buttons' }, ...buttons);
  surface.onKey(row, ({ key }) => {
    const step = key === 'ArrowRight' ? 1 : key === 'ArrowLeft' ? -1 : 0;
    const current = buttons.indexOf(surface.root.activeElement as HTMLElement);
    if (step) buttons[(current + step + buttons.length) % buttons.length]?.focus();
    return step !== 0;
  });
  return row;
}
