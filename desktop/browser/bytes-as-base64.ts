import type { BytesAsText } from '../wire.ts';

export const bytesAsBase64: BytesAsText = {
  toText: ({ buffer, byteOffset, byteLength }) =>
    Buffer.from(buffer, byteOffset, byteLength).toString('base64'),
  // A copy of its own: small buffers share a pool, whose other content is nobody's business.
  toBytes: (text) => new Uint8Array(Buffer.from(text, 'base64')),
};
