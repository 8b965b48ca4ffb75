import { WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';

/**
 * Runs in a worker, and hands the page what the main process says to it. Unpacked on the page's own thread, a
 * session's output would keep it from showing that output for half of the time.
 */
declare global {
  /** Resolves when the page has taken what was delivered, so that a busy one isn't overrun. */
  var taken: () => Promise<void>;
}

/** Handed over rather than copied. */
const buffers: ArrayBuffer[] = [];
const codec = new WireCodec({
  ...bytesAsBase64,
  toBytes(text) {
    const bytes = bytesAsBase64.toBytes(text);
    buffers.push(bytes.buffer as ArrayBuffer);
    return bytes;
  },
});
const waiting: (() => void)[] = [];

self.onmessage = ({ ports: [page] }: MessageEvent) => {
  if (!page) return;
  globalThis.deliver = (text, ...attachments) => {
    const message = codec.decode(text, attachments);
    page.postMessage(message, buffers.splice(0));
  };
  globalThis.taken = () => {
    page.postMessage(null);
    return new Promise((resolve) => waiting.push(resolve));
  };
  page.onmessage = () => waiting.shift()?.();
  self.postMessage('ready');
};
