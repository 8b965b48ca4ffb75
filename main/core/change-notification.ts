import { errorMessage } from './error-message.ts';
import { logWarn } from './log.ts';

export type DataCategory =
  'reglages' | 'secrets' | 'profils' | 'comptes' | 'cles' | 'empreintes' | 'otp' | 'commandes';

export interface DataChangeEvent {
  source: DataCategory;
  cles?: readonly string[];
}

export type DataChangeListener = (event: DataChangeEvent) => void;

const dataChangeListeners = new Set<DataChangeListener>();

/** Returns the means to stop listening. */
export function onDataChanged(listener: DataChangeListener): () => void {
  dataChangeListeners.add(listener);
  return () => dataChangeListeners.delete(listener);
}

/**
 * Tells that user data was just written. Stores call it inside the step that reports their write,
 * so it delivers at once and never throws.
 */
export function notifyDataChanged(source: DataCategory, cles?: readonly string[]): void {
  const event: DataChangeEvent = cles ? { source, cles } : { source };
  for (const listener of dataChangeListeners) {
    try {
      listener(event);
    } catch (error) {
      logWarn('Notification de modification en echec', { source, error: errorMessage(error) });
    }
  }
}
