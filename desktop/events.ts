/** Ends a subscription; calling it again does nothing. */
export type Unsubscribe = () => void;

/** Event names with the arguments that their listeners get. */
export type EventTable<Events> = Record<keyof Events, unknown[]>;

export interface EventSource<Events extends EventTable<Events>> {
  on<Name extends keyof Events>(event: Name, listener: (...details: Events[Name]) => void): Unsubscribe;
}

/** Listeners run at once, in the order in which they subscribed; a failing one doesn't stop the others. */
export class Events<Table extends EventTable<Table>> implements EventSource<Table> {
  readonly #listeners: { [Name in keyof Table]?: Set<{ call: (...details: Table[Name]) => void }> } = {};

  on<Name extends keyof Table>(event: Name, listener: (...details: Table[Name]) => void): Unsubscribe {
    const registration = { call: listener };
    const registrations = this.#listeners[event] ?? new Set();
    this.#listeners[event] = registrations.add(registration);
    return () => void registrations.delete(registration);
  }

  emit<Name extends keyof Table>(event: Name, ...details: Table[Name]): void {
    const registrations = this.#listeners[event];
    if (!registrations) return;
    for (const registration of [...registrations]) {
      // Who unsubscribes on the way hears no more.
      if (!registrations.has(registration)) continue;
      try {
        registration.call(...details);
      } catch (error) {
        // It surfaces as an uncaught error, as it would from any other callback.
        queueMicrotask(() => {
          throw error;
        });
      }
    }
  }

  has(event: keyof Table): boolean {
    return (this.#listeners[event]?.size ?? 0) > 0;
  }
}
