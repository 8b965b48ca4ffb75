import type { IpcResult } from '../model/ipc-result.ts';
import type { Unsubscribe } from './channel-multiplexer.ts';
import type { EventName, EventPayload, events } from './events.ts';

/**
 * The kinds of members that a namespace of `api` is made of. The types here only speak to the compiler;
 * at run time a member says how its arguments are packed, or which event it listens to.
 */
export interface RequestMember<Args extends unknown[], Wire extends unknown[], Answer> {
  readonly kind: 'request';
  /** For members whose positional arguments cross as one record. */
  readonly pack?: (...args: Args) => Wire;
  readonly types?: { args: Args; wire: Wire; answer: Answer };
}

export interface OneWayMember<Args extends unknown[]> {
  readonly kind: 'one-way';
  readonly types?: { args: Args };
}

/** The same exchange as a member of another namespace. */
export interface SharedMember<Args extends unknown[], Answer> {
  readonly kind: 'shared';
  readonly channel: string;
  readonly types?: { args: Args; answer: Answer };
}

export interface SubscriptionMember<Listener extends unknown[]> {
  readonly kind: 'every-session';
  readonly event: EventName;
  /** For events that listeners get in another form than they were sent. */
  readonly spread?: (payload: unknown[]) => unknown[];
  readonly types?: { listener: Listener };
}

export interface SessionSubscriptionMember<Listener extends unknown[]> {
  readonly kind: 'one-session';
  readonly event: EventName;
  readonly types?: { listener: Listener };
}

/** A member as it is at run time, whatever its types. */
export type Member =
  | { readonly kind: 'request'; readonly pack?: (...args: never) => unknown[] }
  | { readonly kind: 'one-way' }
  | { readonly kind: 'shared'; readonly channel: string }
  | {
      readonly kind: 'every-session';
      readonly event: EventName;
      readonly spread?: (payload: unknown[]) => unknown[];
    }
  | { readonly kind: 'one-session'; readonly event: EventName };

/** `Flags` are what an answer may carry beside the envelope. */
export function request<Args extends unknown[], Data = undefined, Flags = unknown>(): RequestMember<
  Args,
  Args,
  IpcResult<Data> & Flags
> {
  return { kind: 'request' };
}

/** A request that answers a record of its own instead of the envelope. */
export function requestAnswering<Args extends unknown[], Answer>(): RequestMember<Args, Args, Answer> {
  return { kind: 'request' };
}

export function packedRequest<Data = undefined>() {
  return <Args extends unknown[], Packed>(
    pack: (...args: Args) => Packed,
  ): RequestMember<Args, [Packed], IpcResult<Data>> => ({
    kind: 'request',
    pack: (...args) => [pack(...args)],
  });
}

export function sharedRequest<Args extends unknown[], Answer>(
  channel: string,
  _member: RequestMember<Args, Args, Answer>,
): SharedMember<Args, Answer> {
  return { kind: 'shared', channel };
}

export function oneWay<Args extends unknown[]>(): OneWayMember<Args> {
  return { kind: 'one-way' };
}

export function subscription<Name extends EventName>(event: Name): SubscriptionMember<EventPayload<Name>> {
  return { kind: 'every-session', event };
}

/** Hands the fields of the event's record to listeners as separate arguments. */
export function spreadSubscription<Name extends EventName, Listener extends [unknown, ...unknown[]]>(
  event: Name,
  spread: (...payload: EventPayload<Name>) => Listener,
): SubscriptionMember<Listener> {
  return { kind: 'every-session', event, spread: (payload) => spread(...(payload as EventPayload<Name>)) };
}

type KeyedEvent = {
  [Name in EventName]: (typeof events)[Name]['routing'] extends 'first-argument' | 'session-field'
    ? Name
    : never;
}[EventName];

type SessionPayload<Name extends KeyedEvent> = (typeof events)[Name]['routing'] extends 'first-argument'
  ? EventPayload<Name> extends [unknown, ...infer Rest]
    ? Rest
    : never
  : EventPayload<Name>;

export function sessionSubscription<Name extends KeyedEvent>(
  event: Name,
): SessionSubscriptionMember<SessionPayload<Name>> {
  return { kind: 'one-session', event };
}

/** What a member's types say to the compiler. */
export type TypesOf<M> = M extends { readonly types?: infer Types } ? NonNullable<Types> : never;

/** What the page calls for a member. */
export type PageFunction<M> = M extends { kind: 'request' | 'shared' }
  ? TypesOf<M> extends { args: infer Args extends unknown[]; answer: infer Answer }
    ? (...args: Args) => Promise<Answer>
    : never
  : M extends { kind: 'one-way' }
    ? TypesOf<M> extends { args: infer Args extends unknown[] }
      ? (...args: Args) => void
      : never
    : TypesOf<M> extends { listener: infer Payload extends unknown[] }
      ? M extends { kind: 'one-session' }
        ? (sessionId: string, listener: (...payload: Payload) => void) => Unsubscribe
        : (listener: (...payload: Payload) => void) => Unsubscribe
      : never;
