/*
 * Builds the JSON file in which trusted server identities are kept, with the checks that its
 * entries must pass when it is read.
 */
import { basename } from 'node:path';
import { logWarn } from '../core/log.ts';
import { JsonFile, readRecordList } from './json-file.ts';

interface Pin {
  host: string;
  port: number;
  fingerprint: string;
}

function isPin({ host, port, fingerprint }: Partial<Pin>): boolean {
  // A port written as text, such as "5900", fails here, as does an empty host.
  const hasAddress = typeof host === 'string' && host !== '' && Number.isInteger(port);
  return hasAddress && typeof fingerprint === 'string' && fingerprint.startsWith('SHA256:');
}

/** The file of the identities that servers of one kind showed when they were first trusted. */
export function createPinFile<T extends Pin>(
  path: string,
  complete: (pins: readonly T[]) => readonly T[],
): JsonFile<readonly T[]> {
  const name = basename(path);
  return new JsonFile<readonly T[]>({
    path,
    empty: [],
    // A bad entry costs only itself and is counted in a warning, whereas a document that isn't a
    // list throws and makes the whole file unreadable. `complete` sees the valid entries only.
    read: (document) => {
      const entries = readRecordList<T>(document);
      const pins = entries.filter(isPin);
      const ignorees = entries.length - pins.length;
      if (ignorees > 0) logWarn(`Entrees invalides ignorees dans ${name}`, { ignorees });
      return complete(pins);
    },
    messages: {
      unreadable: `Impossible de charger ${name}`,
      refused: `Ecriture refusee : ${name} n a pas pu etre lu`,
      writeFailed: `Impossible de sauvegarder ${name}`,
    },
  });
}
