import { once } from 'node:events';
import { createRequire } from 'node:module';
import { Worker } from 'node:worker_threads';

export interface BcryptDerivation {
  passphrase: Buffer;
  salt: Buffer;
  rounds: number;
  /** Bytes to derive. */
  length: number;
}

// A text, not a file: it needs no entry of its own in the build.
const worker = `
  const { parentPort, workerData } = require('node:worker_threads');
  const { pbkdf } = require(workerData.library);
  const { passphrase, salt, rounds, length } = workerData;
  const derived = new Uint8Array(length);
  const failed = pbkdf(passphrase, passphrase.length, salt, salt.length, derived, length, rounds);
  parentPort.postMessage(failed ? null : derived);
`;

/** Takes from a third of a second to many seconds, by design, so it runs on a thread of its own. */
export async function deriveWithBcrypt(derivation: BcryptDerivation): Promise<Buffer> {
  const library = createRequire(import.meta.url).resolve('bcrypt-pbkdf');
  const thread = new Worker(worker, { eval: true, execArgv: [], workerData: { ...derivation, library } });
  const [derived] = (await once(thread, 'message')) as [Uint8Array | null];
  if (!derived) throw new Error('bcrypt derivation refused its parameters');
  return Buffer.from(derived.buffer);
}
