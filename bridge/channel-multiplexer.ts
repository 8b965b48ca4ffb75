/** Takes away one subscription. Calling it again does nothing. */
export type Unsubscribe = () => void;

/** Attaches the one real listener of an event kind and gives back how to detach it. */
export type AttachListener = (listener: (...args: unknown[]) => void) => Unsubscribe;

type Subscriber = (...args: unknown[]) => void;

export interface ChannelMultiplexer {
  tous(listener: Subscriber): Unsubscribe;
  session(key: string, listener: Subscriber): Unsubscribe;
}

export interface Routing {
  keyOf(args: unknown[]): unknown;
  sessionArguments(args: unknown[]): unknown[];
}

interface Registration {
  call: Subscriber;
}

/** Who unsubscribes on the way hears no more, and who subscribes waits for the next event. */
function invokeSubscribers(registrations: Set<Registration>, args: unknown[]): void {
  for (const registration of [...registrations]) {
    if (registrations.has(registration)) invokeSubscriber(registration.call, args);
  }
}

/** A listener that throws surfaces as an error of the page and keeps the others informed. */
function invokeSubscriber(subscriber: Subscriber, args: unknown[]): void {
  try {
    subscriber(...args);
  } catch (error) {
    queueMicrotask(() => {
      throw error;
    });
  }
}

export function createChannelMultiplexer(attach: AttachListener, routing: Routing): ChannelMultiplexer {
  const everySession = new Set<Registration>();
  const bySession = new Map<string, Set<Registration>>();
  let detach: Unsubscribe | undefined;

  function deliver(...args: unknown[]): void {
    invokeSubscribers(everySession, args);
    const key = routing.keyOf(args);
    const registrations = typeof key === 'string' ? bySession.get(key) : undefined;
    if (registrations) invokeSubscribers(registrations, routing.sessionArguments(args));
  }

  function followDemand(): void {
    const wanted = everySession.size > 0 || bySession.size > 0;
    if (wanted && !detach) detach = attach(deliver);
    if (!wanted && detach) {
      detach();
      detach = undefined;
    }
  }

  return {
    tous(listener) {
      const registration = { call: listener };
      everySession.add(registration);
      followDemand();
      return () => {
        if (everySession.delete(registration)) followDemand();
      };
    },

    session(key, listener) {
      const registration = { call: listener };
      const registrations = bySession.get(key) ?? new Set();
      bySession.set(key, registrations.add(registration));
      followDemand();
      return () => {
        if (!registrations.delete(registration)) return;
        if (registrations.size === 0 && bySession.get(key) === registrations) bySession.delete(key);
        followDemand();
      };
    },
  };
}

/** For events that carry the session id first; a session's own listeners don't get it. */
export function createArgKeyedMultiplexer(attach: AttachListener): ChannelMultiplexer {
  return createChannelMultiplexer(attach, {
    keyOf: (args) => args[0],
    sessionArguments: (args) => args.slice(1),
  });
}

/** For events that are one record with a `sessionId`. */
export function createFieldKeyedMultiplexer(attach: AttachListener): ChannelMultiplexer {
  return createChannelMultiplexer(attach, {
    keyOf: ([record]) => (record as { sessionId?: unknown } | null | undefined)?.sessionId,
    sessionArguments: (args) => args,
  });
}

export function createUnkeyedMultiplexer(attach: AttachListener): ChannelMultiplexer {
  return createChannelMultiplexer(attach, { keyOf: () => undefined, sessionArguments: (args) => args });
}
