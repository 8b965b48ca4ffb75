import { WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';

/**
 * Runs in a worker, and hands the page what the main process says to it. Unpacked on the page's own thread, a
 * session's output would keep it from showing that output for half of the time.
 */
declare global {
  /** Lets the next delivery wait while the page is behind, so that a busy one isn't overrun. */
  var taken: () => Promise<void> | undefined;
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

/** Enough to do for the page until it looks again. */
const mostUntaken = 16;
let untaken = 0;

self.onmessage = ({ ports: [page] }: MessageEvent) => {
  if (!page) return;
  globalThis.deliver = (text, ...attachments) => {
    const message = codec.decode(text, attachments);
    page.postMessage(message, buffers.splice(0));
  };
  globalThis.taken = () => {
    page.postMessage(null);
    untaken += 1;
    return untaken > mostUntaken ? new Promise((resolve) => waiting.push(resolve)) : undefined;
  };
  page.onmessage = () => {
    untaken -= 1;
    waiting.shift()?.();
  };
  self.postMessage('ready');
};
