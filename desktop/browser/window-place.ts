import { setTimeout as pause } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Rectangle } from '../window.ts';
import type { DevtoolsSession } from './devtools.ts';

export type WindowState = 'normal' | 'minimized' | 'maximized' | 'fullscreen';

export interface Place {
  state: WindowState;
  /** The last bounds seen in the normal state. */
  normal: Rectangle;
}

interface Found {
  windowId: number;
  state: WindowState;
  bounds: Rectangle;
}

/** Window managers take their time to do what they are asked, or never do it. */
const obeyStepMs = 50;
const obeySteps = 20;

/** Where a browser window is, and the orders to put it elsewhere, one after the other. */
export class WindowPlace {
  readonly #browser: DevtoolsSession;
  readonly #targetId: string;
  readonly #onChange: (former: Place, now: Place) => void;
  #seen: Place;
  #asked: WindowState | undefined;
  #lastOrder: Promise<void> = Promise.resolve();

  constructor(
    browser: DevtoolsSession,
    targetId: string,
    place: Place,
    onChange: (former: Place, now: Place) => void,
  ) {
    this.#browser = browser;
    this.#targetId = targetId;
    this.#seen = place;
    this.#onChange = onChange;
  }

  get state(): WindowState {
    return this.#asked ?? this.#seen.state;
  }

  get normalBounds(): Rectangle {
    return this.#seen.normal;
  }

  /** Reads the window's place from the browser. */
  refresh(): Promise<void> {
    return this.#inTurn(() => this.#read());
  }

  setState(state: WindowState): void {
    this.#asked = state;
    void this.#inTurn(async () => {
      // From any state to any other the way leads through the normal one.
      if (this.#seen.state !== 'normal' && state !== 'normal') await this.#order({ windowState: 'normal' });
      await this.#order({ windowState: state });
      for (let step = 0; step < obeySteps && (await this.#find()).state !== state; step += 1) {
        await pause(obeyStepMs);
      }
      if (this.#asked === state) this.#asked = undefined;
      await this.#read();
    });
  }

  setBounds({ x, y, width, height }: Partial<Rectangle>): void {
    const bounds = { left: x, top: y, width, height };
    void this.#inTurn(async () => {
      if (this.#seen.state !== 'normal') return;
      await this.#order(Object.fromEntries(Object.entries(bounds).filter(([, side]) => side !== undefined)));
      await this.#read();
    });
  }

  #inTurn(order: () => Promise<void>): Promise<void> {
    // An order fails when the window is closing, or its system has no such state.
    this.#lastOrder = this.#lastOrder.then(order).catch(() => {});
    return this.#lastOrder;
  }

  async #order(bounds: { windowState?: WindowState }): Promise<void> {
    const { windowId } = await this.#find();
    await this.#browser.send('Browser.setWindowBounds', { windowId, bounds });
  }

  async #read(): Promise<void> {
    const { state, bounds } = await this.#findSettled();
    const former = this.#seen;
    this.#seen = { state, normal: state === 'normal' ? bounds : former.normal };
    this.#onChange(former, this.#seen);
  }

  /**
   * On its way from one state to another a window has for a moment the state of the one and the bounds of the
   * other, which must not be taken for the place to come back to.
   */
  async #findSettled(): Promise<Found> {
    let found = await this.#find();
    for (let step = 0; step < obeySteps && !isDeepStrictEqual(found.bounds, this.#seen.normal); step += 1) {
      await pause(obeyStepMs);
      const next = await this.#find();
      if (isDeepStrictEqual(next, found)) break;
      found = next;
    }
    return found;
  }

  async #find(): Promise<Found> {
    const { windowId, bounds } = await this.#browser.send('Browser.getWindowForTarget', {
      targetId: this.#targetId,
    });
    const { left: x = 0, top: y = 0, width = 0, height = 0, windowState: state = 'normal' } = bounds;
    return { windowId, state, bounds: { x, y, width, height } };
  }
}
