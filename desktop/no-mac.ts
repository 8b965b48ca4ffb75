/*
 * Refuses the macOS features with an error that names what was asked for, while `canPrompt` and
 * subscriptions still work.
 */
import { Events } from './events.ts';
import type { MacFeatures, UpdaterEvents } from './mac.ts';
import { NotAvailableError } from './shell.ts';

const unavailable = (what: string) => (): never => {
  throw new NotAvailableError(what);
};

const updaterEvents = new Events<UpdaterEvents>();

export const noMacFeatures: MacFeatures = {
  touchId: {
    canPrompt: () => false,
    prompt: () => Promise.reject(new NotAvailableError('Touch ID')),
  },
  updater: {
    on: (event, listener) => updaterEvents.on(event, listener),
    setFeed: unavailable('updates'),
    checkForUpdates: unavailable('updates'),
    quitAndInstall: unavailable('updates'),
  },
  // Makes the thrower and calls it at once, because the name is known only here.
  loadAddOn: (name) => unavailable(name)(),
  startAccessing: unavailable('bookmarks'),
};
