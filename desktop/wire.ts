/** How this side turns bytes into text and back. */
export interface BytesAsText {
  toText(bytes: Uint8Array): string;
  toBytes(text: string): Uint8Array;
}

/** Marks a value that JSON can't carry; a record that has this key itself is marked as well. */
const mark = '$';

/**
 * Values between main process and page as JSON text, without JSON's losses: undefined (also as a key's
 * value), NaN, infinities, -0, bytes and dates arrive as they were.
 */
export class WireCodec {
  readonly #bytes: BytesAsText;

  constructor(bytes: BytesAsText) {
    this.#bytes = bytes;
  }

  /** With a list for attachments, bytes go there as they are; `decode` wants them back as text. */
  encode(value: unknown, attachments?: Uint8Array[]): string {
    return JSON.stringify(this.#prepare(value, attachments));
  }

  decode(text: string, attachments: readonly string[] = []): unknown {
    const value: unknown = JSON.parse(text);
    return text.includes(`"${mark}":`) ? this.#restore(value, attachments) : value;
  }

  /** The value itself wherever nothing in it needs a mark. */
  #prepare(value: unknown, attachments: Uint8Array[] | undefined): unknown {
    switch (typeof value) {
      case 'string':
      case 'boolean':
        return value;
      case 'undefined':
        return { [mark]: 'undefined' };
      case 'number':
        return Number.isFinite(value) && !Object.is(value, -0)
          ? value
          : { [mark]: 'number', value: Object.is(value, -0) ? '-0' : String(value) };
      case 'object':
        break;
      default:
        throw new TypeError(`a ${typeof value} can't cross between page and main process`);
    }
    if (value === null) return null;
    if (Array.isArray(value)) return this.#prepareList(value, attachments);
    if (value instanceof Uint8Array) return this.#prepareBytes(value, attachments);
    if (value instanceof ArrayBuffer) return this.#prepareBytes(new Uint8Array(value), attachments);
    if (value instanceof Date) return { [mark]: 'date', value: value.getTime() };
    const prepared = this.#prepareRecord(value as Record<string, unknown>, attachments);
    return mark in prepared ? { [mark]: 'record', value: Object.entries(prepared) } : prepared;
  }

  #prepareBytes(bytes: Uint8Array, attachments: Uint8Array[] | undefined): unknown {
    return { [mark]: 'bytes', value: attachments ? attachments.push(bytes) - 1 : this.#bytes.toText(bytes) };
  }

  #prepareList(list: unknown[], attachments: Uint8Array[] | undefined): unknown[] {
    const prepared = Array.from(list, (item) => this.#prepare(item, attachments));
    return prepared.every((item, index) => item === list[index]) ? list : prepared;
  }

  #prepareRecord(
    record: Record<string, unknown>,
    attachments: Uint8Array[] | undefined,
  ): Record<string, unknown> {
    let copy: [string, unknown][] | undefined;
    const entries = Object.entries(record);
    for (const [index, [key, value]] of entries.entries()) {
      const prepared = this.#prepare(value, attachments);
      if (prepared !== value) copy ??= entries.slice(0, index);
      copy?.push([key, prepared]);
    }
    return copy ? Object.fromEntries(copy) : record;
  }

  #restore(value: unknown, attachments: readonly string[]): unknown {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) {
      for (const [index, item] of value.entries()) value[index] = this.#restore(item, attachments);
      return value;
    }
    const record = value as Record<string, unknown>;
    switch (record[mark]) {
      case undefined:
        for (const key of Object.keys(record)) record[key] = this.#restore(record[key], attachments);
        return record;
      case 'undefined':
        return undefined;
      case 'number':
        return Number(record.value);
      case 'bytes':
        return this.#bytes.toBytes(
          typeof record.value === 'number' ? (attachments[record.value] ?? '') : (record.value as string),
        );
      case 'date':
        return new Date(record.value as number);
      case 'record':
        return Object.fromEntries(
          (record.value as [string, unknown][]).map(([key, item]) => [key, this.#restore(item, attachments)]),
        );
      default:
        throw new Error('unknown mark');
    }
  }
}

/** Who speaks: the application's page, the shell's drawn parts, or the shell's own script in the page. */
export type LineName = 'page' | 'drawn' | 'shell';

/** The worker that brings the page large messages; the browser tells the main process its name. */
export const courierName = 'courier';
