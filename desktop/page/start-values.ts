import { WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';

declare global {
  /** Set in front of each of the shell's scripts; see `scriptWithValues`. */
  var desktopStart: string | undefined;
}

/** What the main process gave the script on its way. Read once: nobody else finds it. */
export function takeStartValues(): unknown {
  const text = globalThis.desktopStart ?? '{}';
  Reflect.deleteProperty(globalThis, 'desktopStart');
  return new WireCodec(bytesAsBase64).decode(text);
}
