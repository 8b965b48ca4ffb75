/*
 * Joins the namespaces into one table and derives the names, inputs and answers of its calls from
 * it. The types build names from namespace and key, then look the member up again by name;
 * requestNames does the naming at run time. A namespace left out of the table is missing from
 * both.
 */
import {
  ai,
  app,
  clipboard,
  mcp,
  miseAJour,
  review,
  settings,
  system,
  tools,
  usage,
} from './application-members.ts';
import {
  account,
  appLock,
  cloud,
  credential,
  history,
  importExport,
  keys,
  knownHosts,
  otp,
  profile,
  sauvegarde,
  vncKnownServers,
} from './data-members.ts';
import { ftp, localfs, sftp } from './file-members.ts';
import type { Member, TypesOf } from './members.ts';
import { rdp, vnc } from './remote-desktop-members.ts';
import { serial, sessionLog, snippet, ssh, telnet, terminal } from './terminal-members.ts';

/** Everything that the page can ask for or listen to: the members of its `api`, by namespace. */
export const bridgeTable = {
  ssh,
  sftp,
  terminal,
  credential,
  profile,
  account,
  rdp,
  vnc,
  /** Its only member needs no exchange: see `createApi`. */
  utils: {},
  ai,
  ftp,
  localfs,
  telnet,
  keys,
  cloud,
  system,
  settings,
  importExport,
  history,
  snippet,
  sessionLog,
  mcp,
  serial,
  tools,
  otp,
  appLock,
  clipboard,
  app,
  knownHosts,
  vncKnownServers,
  review,
  usage,
  miseAJour,
  sauvegarde,
} satisfies Record<string, Record<string, Member>>;

/**
 * Taken from the value, whose exact keys survive because satisfies checks without widening; a
 * Record annotation would lose them.
 */
export type BridgeTable = typeof bridgeTable;

/** "ssh.connect": how main process and page call one member. */
type MemberName<Kind> = {
  /**
   * Members of another kind become never and drop out of the union when the mapped types are
   * indexed by their keys.
   */
  [Space in keyof BridgeTable & string]: {
    [Name in keyof BridgeTable[Space] & string]: BridgeTable[Space][Name] extends Kind
      ? `${Space}.${Name}`
      : never;
  }[keyof BridgeTable[Space] & string];
}[keyof BridgeTable & string];

/**
 * "ssh.connect" splits into "ssh" and "connect"; an unknown half gives never.
 */
type MemberAt<Name extends string> = Name extends `${infer Space}.${infer Key}`
  ? Space extends keyof BridgeTable
    ? Key extends keyof BridgeTable[Space]
      ? BridgeTable[Space][Key]
      : never
    : never
  : never;

export type RequestName = MemberName<{ kind: 'request' }>;
export type OneWayName = MemberName<{ kind: 'one-way' }>;

/** The page's arguments as the main process gets them: as many, and none of them trusted. */
type Unchecked<Args extends unknown[]> = { [Index in keyof Args]: unknown };

export type RequestInput<Name extends RequestName> =
  TypesOf<MemberAt<Name>> extends { wire: infer Wire extends unknown[] } ? Unchecked<Wire> : never;
export type RequestAnswer<Name extends RequestName> =
  TypesOf<MemberAt<Name>> extends { answer: infer Answer } ? Answer : never;
/**
 * For "ssh.input", [sessionId: string, data: string] becomes two unknowns, so a handler must
 * narrow each.
 */
export type OneWayInput<Name extends OneWayName> =
  TypesOf<MemberAt<Name>> extends { args: infer Args extends unknown[] } ? Unchecked<Args> : never;

export function requestNames(): RequestName[] {
  // Object.entries gives plain strings, hence the cast; the filter on kind keeps it true.
  return Object.entries(bridgeTable).flatMap(([space, members]) =>
    Object.entries<Member>(members)
      .filter(([, member]) => member.kind === 'request')
      .map(([name]) => `${space}.${name}` as RequestName),
  );
}
