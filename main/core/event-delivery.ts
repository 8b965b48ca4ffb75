import type { EventName, EventPayload } from '../../bridge/events.ts';
import type { AppWindow, Windows } from '../../desktop/window.ts';
import { bringForward } from './window/bring-forward.ts';

export function sendToWindow<Name extends EventName>(
  window: AppWindow,
  event: Name,
  ...payload: EventPayload<Name>
): void {
  window.send(event, ...payload);
}

/** Pushes events to pages; an event that finds no window is lost. */
export class EventDelivery {
  readonly #windows: Windows;

  constructor(windows: Windows) {
    this.#windows = windows;
  }

  broadcastToWindows<Name extends EventName>(event: Name, ...payload: EventPayload<Name>): void {
    for (const window of this.#windows.all()) sendToWindow(window, event, ...payload);
  }

  /** Some page can't keep up with what it is sent. */
  isBehind(): boolean {
    return this.#windows.all().some((window) => window.isBehind());
  }

  /** For events that the user follows into the application. */
  bringFirstWindowForward<Name extends EventName>(event: Name, ...payload: EventPayload<Name>): void {
    const [window] = this.#windows.all();
    if (!window) return;
    bringForward(window);
    sendToWindow(window, event, ...payload);
  }

  /** Where a question belongs: the window that the user works in. */
  promptWindow(): AppWindow | undefined {
    return this.#windows.focused() ?? this.#windows.all()[0];
  }
}
