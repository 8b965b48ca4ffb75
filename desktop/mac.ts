import type { EventSource } from './events.ts';
import type { MenuItem } from './menus.ts';

/** What only macOS offers. The browser that we stand on gives none of it, so far, on any system. */
export interface MacFeatures {
  readonly dock?: Dock;
  readonly touchId: TouchId;
  readonly updater: Updater;
  /** Native add-ons of the store build; throws where there are none. */
  loadAddOn(name: string): unknown;
  /** Opens the way to what a security-scoped bookmark stands for; the answer closes it again. */
  startAccessing(bookmark: string): () => void;
}

export interface Dock {
  setMenu(items: readonly MenuItem[]): void;
  /** The empty text clears it. */
  setBadge(text: string): void;
}

export interface TouchId {
  canPrompt(): boolean;
  /** Fails when the user refuses. */
  prompt(reason: string): Promise<void>;
}

export interface Updater extends EventSource<UpdaterEvents> {
  setFeed(feed: { url: string; serverType: 'json' }): void;
  checkForUpdates(): void;
  quitAndInstall(): void;
}

export interface UpdaterEvents {
  'checking-for-update': [];
  'update-available': [];
  'update-not-available': [];
  'update-downloaded': [releaseName: string];
  error: [error: Error];
}
