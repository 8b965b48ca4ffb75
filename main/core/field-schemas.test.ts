/*
 * Runs tables of hosts, remote paths and user names through the schemas and compares the messages
 * they produce, where an empty list means that the value is accepted.
 */
import { expect, it } from 'vitest';
import type { z } from 'zod';
import { getTranslations } from '../catalog/message-catalog.ts';
import { HostSchema, RemotePathSchema, RequiredUsernameSchema } from './field-schemas.ts';

/**
 * Read once at load, whereas the schemas read their texts during validation; both agree because no
 * test here changes the locale.
 */
const t = getTranslations();
const messages = (schema: z.ZodType, value: unknown) =>
  schema.safeParse(value).error?.issues.map((issue) => issue.message) ?? [];

// The empty host expects a single message, which is why the character rule lets '' pass.
it.each([
  ['web-1.example.org', []],
  ['999.1.1.1', []],
  ['::', []],
  ['fe80::1:10.0.0.1', []],
  ['1:2:3:4:5:6:7:8', []],
  ['', [t.hostRequired]],
  ['-web', [t.errHostInvalidChars]],
  ['web.', [t.errHostInvalidChars]],
  ['a b', [t.errHostInvalidChars]],
  ['1::2::3', [t.errHostInvalidChars]],
  ['10.0.0.1::', [t.errHostInvalidChars]],
  ['fe80::1%eth0', [t.errHostInvalidChars]],
])('host "%s"', (host, expected) => {
  expect(messages(HostSchema, host)).toEqual(expected);
});

// What counts is the depth along the way: '/a/b/../..' goes 1, 2, 1, 0 and passes, 'a/../../b'
// goes 1, 0, -1 and fails.
it.each([
  ['/', []],
  ['/a/b/../..', []],
  ['a/./..', []],
  ['..', [t.errPathTraversal]],
  ['/..', [t.errPathTraversal]],
  ['..\\a', [t.errPathTraversal]],
  ['a/../../b', [t.errPathTraversal]],
  ['a\0b', [t.errPathNullByte]],
])('remote path "%s"', (path, expected) => {
  expect(messages(RemotePathSchema, path)).toEqual(expected);
});

it.each([
  ['deploy_user-1.x', []],
  ['', [t.usernameRequired]],
  ['root@host', [t.errInvalidUsername]],
  ['CORP\\root', [t.errInvalidUsername]],
])('user name "%s"', (username, expected) => {
  expect(messages(RequiredUsernameSchema, username)).toEqual(expected);
});
