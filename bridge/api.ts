/*
 * Builds the frozen object through which the page reaches the main process. `createApi` first
 * makes one multiplexer for each event that isn't direct, then walks `bridgeTable` and turns each
 * member's description into a function according to its kind. Namespace and member name together
 * form the channel, except for shared members, which name their own. The system values and `utils`
 * are added last, before freezing.
 */
import type { PagePort } from '../desktop/page-port.ts';
import {
  type ChannelMultiplexer,
  createArgKeyedMultiplexer,
  createFieldKeyedMultiplexer,
  createUnkeyedMultiplexer,
} from './channel-multiplexer.ts';
import { type EventName, type EventRouting, events } from './events.ts';
import type { Member, PageFunction } from './members.ts';
import { type BridgeTable, bridgeTable } from './table.ts';

/** What the page knows of the system from its first line on. */
export interface SystemValues {
  isMas: boolean;
  isMac: boolean;
  isWindows: boolean;
  isLinux: boolean;
  platform: string;
  systemVersion: string;
  arch: string;
  homeDir: string;
}

export type Api = {
  readonly [Space in keyof BridgeTable]: {
    readonly [Name in keyof BridgeTable[Space]]: PageFunction<BridgeTable[Space][Name]>;
  };
} & {
  readonly system: SystemValues;
  readonly utils: { getPathForFile(file: unknown): string };
};

/**
 * Leaving out only 'direct' makes the compiler ask for a factory when a routing is added.
 */
const multiplexerFactories: Record<Exclude<EventRouting, 'direct'>, typeof createUnkeyedMultiplexer> = {
  'first-argument': createArgKeyedMultiplexer,
  'session-field': createFieldKeyedMultiplexer,
  unkeyed: createUnkeyedMultiplexer,
};

/**
 * Making a multiplexer attaches nothing to the port yet; its first subscription does.
 */
function createMultiplexers(port: PagePort): Map<EventName, ChannelMultiplexer> {
  const multiplexers = new Map<EventName, ChannelMultiplexer>();
  for (const [name, { routing }] of Object.entries(events) as [EventName, { routing: EventRouting }][]) {
    if (routing === 'direct') continue;
    multiplexers.set(
      name,
      multiplexerFactories[routing]((listener) => port.on(name, listener)),
    );
  }
  return multiplexers;
}

type AnyFunction = (...args: never[]) => unknown;

export function createApi(port: PagePort, values: SystemValues): Api {
  const multiplexers = createMultiplexers(port);

  function memberFunction(channel: string, member: Member): AnyFunction {
    switch (member.kind) {
      case 'request': {
        // `Member` types the parameters of `pack` as never, so it can't be called without this
        // cast. Packing turns `('example.org', 22)` into one `{ host, port }` record.
        const pack = member.pack as ((...args: unknown[]) => unknown[]) | undefined;
        return (...args: unknown[]) => port.invoke(channel, ...(pack ? pack(...args) : args));
      }
      case 'shared':
        return (...args: unknown[]) => port.invoke(member.channel, ...args);
      case 'one-way':
        return (...args: unknown[]) => port.send(channel, ...args);
      case 'every-session': {
        const { event, spread } = member;
        const multiplexer = multiplexers.get(event);
        return (listener: (...payload: unknown[]) => void) => {
          const subscriber = spread ? (...payload: unknown[]) => listener(...spread(payload)) : listener;
          // Direct events have no multiplexer, so each subscription puts its own listener on the
          // port.
          return multiplexer ? multiplexer.tous(subscriber) : port.on(event, subscriber);
        };
      }
      case 'one-session':
        return (sessionId: string, listener: (...payload: unknown[]) => void) =>
          multiplexers.get(member.event)?.session(sessionId, listener);
    }
  }

  const api: Record<string, Record<string, unknown>> = {};
  for (const [space, members] of Object.entries<Record<string, Member>>(bridgeTable)) {
    api[space] = Object.fromEntries(
      Object.entries(members).map(([name, member]) => [name, memberFunction(`${space}.${name}`, member)]),
    );
  }
  // Has to come before the freeze, since assigning to a frozen object throws.
  Object.assign(api.system ?? {}, values);
  api.utils = { getPathForFile: (file: unknown) => port.pathForFile(file) };
  // Freezing is shallow, so each namespace needs its own call besides the one for the whole.
  for (const space of Object.values(api)) Object.freeze(space);
  return Object.freeze(api) as unknown as Api;
}
