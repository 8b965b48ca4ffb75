import type { BytesAsText } from '../wire.ts';

/** Newer browsers do it themselves, about ten times as fast. */
interface NativeBase64 {
  fromBase64?(text: string): Uint8Array;
}

function textOf(bytes: Uint8Array & { toBase64?(): string }): string {
  if (bytes.toBase64) return bytes.toBase64();
  let text = '';
  // More arguments at once would overflow the stack.
  for (let start = 0; start < bytes.length; start += 0x8000) {
    text += String.fromCharCode(...bytes.subarray(start, start + 0x8000));
  }
  return btoa(text);
}

export const bytesAsBase64: BytesAsText = {
  toText: textOf,
  toBytes: (text) =>
    (Uint8Array as NativeBase64).fromBase64?.(text) ??
    Uint8Array.from(atob(text), (character) => character.charCodeAt(0)),
};
