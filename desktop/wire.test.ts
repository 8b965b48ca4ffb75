/*
 * Sends values that plain JSON would drop or change through one codec and expects them back
 * unaltered. Each value makes the trip twice: with bytes written into the text as base64, then
 * with bytes collected in a separate list. The codec holds nothing but its byte converter, so the
 * cases can share one instance.
 */
import { describe, expect, it } from 'vitest';
import { bytesAsBase64 } from './browser/bytes-as-base64.ts';
import { WireCodec } from './wire.ts';

const codec = new WireCodec(bytesAsBase64);
const cross = (value: unknown) => codec.decode(codec.encode(value));

describe('values on their way between page and main process', () => {
  it.each<[string, unknown]>([
    ['a key without a value', { group: undefined, name: 'a' }],
    ['holes where JSON has null', [undefined, null, Number.NaN, Number.NEGATIVE_INFINITY, -0]],
    ['bytes, deep inside', { session: 's', parts: [new Uint8Array([0, 255, 10])] }],
    ['a date', [new Date(5)]],
    ['records that look like marks', { $: 'undefined', a: { $: 'bytes', value: undefined } }],
    ['text with quotes, line separators and marks', ['"$":\u2028\n\ud800', '{"$":"undefined"}']],
    ['a key named __proto__', JSON.parse('{"__proto__": {"a": 1}, "b": 2}')],
  ])('keeps %s', (_name, value) => {
    // The strict matcher tells a key holding undefined from an absent key; `toEqual` would let a
    // lost `group` pass.
    expect(cross(value)).toStrictEqual(value);
    const attachments: Uint8Array[] = [];
    const text = codec.encode(value, attachments);
    // For the bytes case the text holds only index 0, and `decode` looks up the base64 string at
    // that place, so the list must keep its order.
    expect(codec.decode(text, attachments.map(bytesAsBase64.toText))).toStrictEqual(value);
  });

  it('keeps the order of keys', () => {
    // Key order needs its own check because the equality matchers ignore it.
    expect(Object.keys(cross({ b: 1, a: undefined, c: 2 }) as object)).toEqual(['b', 'a', 'c']);
  });

  it('refuses what has no meaning on the other side', () => {
    expect(() => codec.encode([() => {}])).toThrow('function');
  });
});
