import { maskSensitiveFields } from './mask-sensitive-fields.ts';

export type LogLevel = 'error' | 'warn' | 'info' | 'debug';

export interface LogOutput {
  /** The least severe level that is written. */
  level: LogLevel;
  /** `payload` is masked already; the empty text stands for none. */
  write(level: LogLevel, message: string, payload: unknown): void;
}

const severity: Record<LogLevel, number> = { error: 0, warn: 1, info: 2, debug: 3 };

let outputs: readonly LogOutput[] = [];

/** Until start-up calls this, nothing is written anywhere. */
export function configureLog(newOutputs: readonly LogOutput[]): void {
  outputs = newOutputs;
}

function log(level: LogLevel, message: string, payload: unknown): void {
  for (const output of outputs) {
    if (severity[level] > severity[output.level]) continue;
    try {
      output.write(level, message, payload ? maskSensitiveFields(payload) : '');
    } catch {
      // A full disk or a closed console must not become the caller's failure.
    }
  }
}

/**
 * Messages are fixed texts; what varies goes into the payload, a tree of records, lists and plain values.
 * Masking goes by field names: pass an error's message, never the error nor a record of parameters.
 */
export function logError(message: string, payload?: unknown): void {
  log('error', message, payload);
}

export function logWarn(message: string, payload?: unknown): void {
  log('warn', message, payload);
}

export function logInfo(message: string, payload?: unknown): void {
  log('info', message, payload);
}

export function logDebug(message: string, payload?: unknown): void {
  log('debug', message, payload);
}
