/*
 * Stands in for a window by keeping its state in public fields: methods set them, the question
 * methods read them, and a test may set them too. Focusing, maximizing, unmaximizing and switching
 * full screen also emit the matching event before they return. Closing goes through a request that
 * listeners can hold; destroying asks nobody and emits the end once.
 */
import { Events } from './events.ts';
import type { AppWindow, KeyPattern, Rectangle, WindowEvents, WindowOptions } from './window.ts';

/** A window without a desktop: does at once what it is asked, and keeps what it was given. */
export class FakeWindow extends Events<WindowEvents> implements AppWindow {
  readonly sent: [channel: string, ...details: unknown[]][] = [];
  readonly evaluated: string[] = [];
  capturedKeys: readonly KeyPattern[] = [];
  reloads = 0;
  bounds: Rectangle;
  /**
   * One field for all, so a window has one state at a time: leaving full screen gives normal, even
   * after a maximize.
   */
  state: 'normal' | 'minimized' | 'maximized' | 'full-screen' | 'simple-full-screen' = 'normal';
  visible = false;
  hasFocus = false;
  destroyed = false;
  pageLoaded = true;
  behind = false;
  menuBarVisible = true;
  /** What `evaluate` answers; an error is thrown. */
  evaluation: unknown;

  constructor(
    readonly id: number,
    readonly options: WindowOptions,
  ) {
    super();
    // Width and height come last, and a missing position leaves 0, 0.
    this.bounds = { x: 0, y: 0, ...options.position, width: options.width, height: options.height };
  }

  isDestroyed = () => this.destroyed;
  isVisible = () => this.visible;
  isFocused = () => this.hasFocus;
  isMinimized = () => this.state === 'minimized';
  isMaximized = () => this.state === 'maximized';
  isFullScreen = () => this.state === 'full-screen';
  isSimpleFullScreen = () => this.state === 'simple-full-screen';
  isPageLoaded = () => this.pageLoaded;
  isBehind = () => this.behind;
  /**
   * Maximizing doesn't touch `bounds`, so they serve as the normal ones in every state.
   */
  normalBounds = () => this.bounds;

  show(): void {
    this.visible = true;
  }

  focus(): void {
    this.hasFocus = true;
    this.emit('focused');
  }

  minimize(): void {
    this.state = 'minimized';
  }

  restore(): void {
    if (this.state === 'minimized') this.state = 'normal';
  }

  maximize(): void {
    this.state = 'maximized';
    this.emit('maximized');
  }

  unmaximize(): void {
    this.state = 'normal';
    this.emit('unmaximized');
  }

  setFullScreen(on: boolean): void {
    this.state = on ? 'full-screen' : 'normal';
    this.emit('full-screen-changed', on);
  }

  setSimpleFullScreen(on: boolean): void {
    this.state = on ? 'simple-full-screen' : 'normal';
  }

  setMenuBarVisible(visible: boolean): void {
    this.menuBarVisible = visible;
  }

  send(channel: string, ...details: unknown[]): void {
    this.sent.push([channel, ...details]);
  }

  async evaluate(expression: string): Promise<unknown> {
    this.evaluated.push(expression);
    if (this.evaluation instanceof Error) throw this.evaluation;
    return this.evaluation;
  }

  reload(): void {
    this.reloads += 1;
  }

  captureKeys(patterns: readonly KeyPattern[]): void {
    this.capturedKeys = patterns;
  }

  close(): void {
    // Listeners run inside `emit`, so `hold` counts only when called before the listener returns;
    // after an await the window is already destroyed.
    let held = false;
    this.emit('close-requested', {
      hold: () => {
        held = true;
      },
    });
    if (!held) this.destroy();
  }

  destroy(): void {
    if (this.destroyed) return;
    this.destroyed = true;
    this.emit('closed');
  }
}
