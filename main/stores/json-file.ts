import { readFileSync } from 'node:fs';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { logError, logWarn } from '../core/log.ts';
import { writeFileWhole } from './write-file-whole.ts';

export interface JsonFileOptions<T> {
  path: string;
  /** The value while there is no file, or none that can be read. */
  empty: T;
  /** Gives the value that a parsed file holds; throws when it holds something else. */
  read(document: unknown): T;
  /** Log texts for a file that can't be read, a write refused because of that, and a write that failed. */
  messages: { unreadable: string; refused: string; writeFailed: string };
  /** Runs after each successful write. */
  written?(): void;
}

/**
 * One JSON file of user data and its value in memory. The value is replaced, never changed in place, and
 * only once the file holds the new one, so that memory doesn't run ahead of the disk.
 *
 * A file that exists but can't be read counts as empty and is never written over. Reading the value tries
 * again, in case the user repaired the file; writing doesn't, as the new value was made without knowing it.
 */
export class JsonFile<T> {
  readonly #options: JsonFileOptions<T>;
  #value: T;
  #state: 'unread' | 'loaded' | 'unreadable' = 'unread';
  #reportedError = '';

  constructor(options: JsonFileOptions<T>) {
    this.#options = options;
    this.#value = options.empty;
  }

  get value(): T {
    if (this.#state !== 'loaded') this.#load();
    return this.#value;
  }

  /** Whether there is a file that can't be read. */
  get unreadable(): boolean {
    if (this.#state !== 'loaded') this.#load();
    return this.#state === 'unreadable';
  }

  /** Gives whether the file now holds `value`. */
  write(value: T): boolean {
    const { path, messages, written } = this.#options;
    if (this.#state === 'unread') this.#load();
    if (this.#state === 'unreadable') {
      logWarn(messages.refused);
      return false;
    }
    try {
      writeFileWhole(path, JSON.stringify(value, null, 2));
    } catch (error) {
      logError(messages.writeFailed, { error: errorMessage(error) });
      return false;
    }
    this.#value = value;
    written?.();
    return true;
  }

  /** Throws the message for the user when the file couldn't be written. */
  writeOrThrow(value: T): void {
    if (!this.write(value)) throw new Error(getTranslations().errWriteFailed);
  }

  /** For what should last as long as the application runs even when it can't be written. */
  writeOrKeepInMemory(value: T): boolean {
    const written = this.write(value);
    this.#value = value;
    return written;
  }

  #load(): void {
    const { path, empty, read, messages } = this.#options;
    try {
      const text = readIfPresent(path);
      this.#value = text === undefined ? empty : read(parseJson(text));
      this.#state = 'loaded';
    } catch (error) {
      this.#state = 'unreadable';
      this.#report(messages.unreadable, errorMessage(error));
    }
  }

  /** Views ask for the value all the time: the same failure is told once. */
  #report(message: string, error: string): void {
    if (error === this.#reportedError) return;
    this.#reportedError = error;
    logError(message, { error });
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // The original message quotes the text around the error, and goes into the log.
    throw new Error('Contenu JSON invalide');
  }
}

/** What a file holding a list of records gives; throws when it holds something else. */
export function readRecordList<T extends object>(document: unknown): readonly T[] {
  const isList = Array.isArray(document) && document.every((entry) => typeof entry === 'object' && entry);
  if (!isList) throw new Error('Le fichier ne contient pas une liste');
  return document;
}

/** The file's text, or undefined when there is no such file. */
export function readIfPresent(path: string): string | undefined {
  try {
    return readFileSync(path, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    throw error;
  }
}
