import { createRequire } from 'node:module';
import { errorMessage } from '../core/error-message.ts';
import { logWarn } from '../core/log.ts';

export type PseudoTerminals = Pick<typeof import('@lydell/node-pty'), 'spawn'>;
export type PseudoTerminal = ReturnType<PseudoTerminals['spawn']>;

/** Nothing where local shells can't be started: the store's sandbox, or a system without the add-on. */
export function loadPseudoTerminals(isStoreBuild: boolean): PseudoTerminals | undefined {
  if (isStoreBuild) return undefined;
  try {
    return createRequire(import.meta.url)('@lydell/node-pty') as PseudoTerminals;
  } catch (error) {
    logWarn('Terminal local indisponible', { error: errorMessage(error) });
    return undefined;
  }
}
