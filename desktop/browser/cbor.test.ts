/*
 * Checks the CBOR code by sending messages there and back, by reading a fixed run of bytes, and by
 * feeding a stream piece by piece.
 */
import { expect, test } from 'vitest';
import { CborMessages, decodeCbor, encodeCbor } from './cbor.ts';

const encode = (message: unknown) => Buffer.concat(encodeCbor(message));

test('messages come back as they were, less what JSON leaves out', () => {
  // The values take different paths: 70,000 needs the long integer form, while 0.5 and 2 ** 40 are
  // written as doubles.
  const message = {
    id: 70_000,
    params: {
      text: 'é"\n',
      long: 'x'.repeat(300),
      none: null,
      list: [true, false, -1, -500, 0.5, 2 ** 40, []],
    },
  };
  expect(decodeCbor(encode({ ...message, sessionId: undefined }))).toEqual(message);
});

test("the browser's own texts are read: UTF-16 beyond ASCII, and bytes as base64", () => {
  const message = Buffer.from('d8185a00000010bf6161440900e9006162d643010203ff', 'hex');
  expect(decodeCbor(message)).toEqual({ a: '\té', b: 'AQID' });
});

// Pieces of 1 and 5 bytes split even the seven-byte envelope header; 10,000 holds all four
// messages at once.
test.each([1, 5, 100, 10_000])('messages are put together from pieces of %s bytes', (size) => {
  const messages = [{ id: 1 }, { text: 'long '.repeat(100) }, {}, { id: 2 }];
  const bytes = Buffer.concat(messages.map(encode));
  const stream = new CborMessages();
  const received: unknown[] = [];
  for (let start = 0; start < bytes.length; start += size) {
    received.push(...stream.add(bytes.subarray(start, start + size)));
  }
  expect(received).toEqual(messages);
});
