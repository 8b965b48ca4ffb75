/**
 * The binary form of the browser's debugging messages: CBOR, with each list and record in an envelope that tells
 * its length. JSON is turned into it by the browser, which for long messages takes it longer than all the rest.
 */
const envelope = [0xd8, 0x18, 0x5a] as const;
const envelopeHeaderLength = envelope.length + 4;

const startOfList = Buffer.of(0x9f);
const startOfRecord = Buffer.of(0xbf);
const end = Buffer.of(0xff);

const simpleValues = new Map<unknown, number>([
  [false, 0xf4],
  [true, 0xf5],
  [null, 0xf6],
]);
const doubleMark = 0xfb;

/** In parts to be written one behind the other: a long text is copied only once. */
export function encodeCbor(value: unknown): Buffer[] {
  const parts: Buffer[] = [];
  encode(value, parts);
  return parts;
}

/** Answers how many bytes it added. */
function encode(value: unknown, parts: Buffer[]): number {
  if (typeof value === 'string') {
    const text = Buffer.from(value);
    return add(parts, head(3, text.length)) + add(parts, text);
  }
  if (typeof value === 'number') return add(parts, encodeNumber(value));
  if (typeof value !== 'object' || value === null) {
    return add(parts, Buffer.of(simpleValues.get(value) ?? 0xf6));
  }
  const header = Buffer.of(...envelope, 0, 0, 0, 0);
  add(parts, header);
  const length = Array.isArray(value) ? encodeList(value, parts) : encodeRecord(value, parts);
  header.writeUInt32BE(length, envelope.length);
  return header.length + length;
}

function encodeList(items: unknown[], parts: Buffer[]): number {
  let length = add(parts, startOfList);
  for (const item of items) length += encode(item, parts);
  return length + add(parts, end);
}

function encodeRecord(record: object, parts: Buffer[]): number {
  let length = add(parts, startOfRecord);
  for (const [key, item] of Object.entries(record)) {
    // As in JSON, a key without a value is left out.
    if (item !== undefined) length += encode(key, parts) + encode(item, parts);
  }
  return length + add(parts, end);
}

function add(parts: Buffer[], part: Buffer): number {
  parts.push(part);
  return part.length;
}

function encodeNumber(value: number): Buffer {
  if (Number.isInteger(value) && Math.abs(value) < 2 ** 31) {
    return value < 0 ? head(1, -1 - value) : head(0, value);
  }
  const bytes = Buffer.alloc(9, doubleMark);
  bytes.writeDoubleBE(value, 1);
  return bytes;
}

/** The kind of a value, with its length or, for whole numbers, itself. */
function head(kind: number, value: number): Buffer {
  if (value < 24) return Buffer.of((kind << 5) | value);
  const bytes = Buffer.alloc(5, (kind << 5) | 26);
  bytes.writeUInt32BE(value, 1);
  return bytes;
}

/** Puts messages together that arrive in pieces. */
export class CborMessages {
  #pieces: Buffer[] = [];
  #length = 0;
  /** Until that much is there, nothing can be read. */
  #awaited = envelopeHeaderLength;

  /** Answers the messages that are now whole. */
  add(piece: Buffer): unknown[] {
    this.#pieces.push(piece);
    this.#length += piece.length;
    const messages: unknown[] = [];
    while (this.#length >= this.#awaited) {
      const bytes = Buffer.concat(this.#pieces);
      const length = envelopeHeaderLength + bytes.readUInt32BE(envelope.length);
      const isWhole = bytes.length >= length;
      if (isWhole) messages.push(decodeCbor(bytes.subarray(0, length)));
      const rest = isWhole ? bytes.subarray(length) : bytes;
      this.#pieces = [rest];
      this.#length = rest.length;
      this.#awaited = isWhole ? envelopeHeaderLength : length;
    }
    return messages;
  }
}

export function decodeCbor(bytes: Buffer): unknown {
  return new CborReader(bytes).next();
}

class CborReader {
  readonly #bytes: Buffer;
  #place = 0;

  constructor(bytes: Buffer) {
    this.#bytes = bytes;
  }

  next(): unknown {
    const mark = this.#take(1).readUInt8();
    if (mark === envelope[0]) {
      this.#take(envelopeHeaderLength - 1);
      return this.next();
    }
    if (mark === startOfList[0]) return this.#list();
    if (mark === startOfRecord[0]) return this.#record();
    if (mark === doubleMark) return this.#take(8).readDoubleBE();
    switch (mark >> 5) {
      case 0:
        return this.#number(mark);
      case 1:
        return -1 - this.#number(mark);
      case 2:
        return this.#take(this.#number(mark)).toString('utf16le');
      case 3:
        return this.#take(this.#number(mark)).toString();
      case 6:
        return this.#take(this.#number(this.#take(1).readUInt8())).toString('base64');
      default:
        return mark === simpleValues.get(null) ? null : mark === simpleValues.get(true);
    }
  }

  #take(length: number): Buffer {
    this.#place += length;
    return this.#bytes.subarray(this.#place - length, this.#place);
  }

  #number(mark: number): number {
    const info = mark & 31;
    if (info < 24) return info;
    if (info === 27) return Number(this.#take(8).readBigUInt64BE());
    const length = 2 ** (info - 24);
    return this.#take(length).readUIntBE(0, length);
  }

  #isAtEnd(): boolean {
    if (this.#bytes[this.#place] !== end[0]) return false;
    this.#place += 1;
    return true;
  }

  #list(): unknown[] {
    const items: unknown[] = [];
    while (!this.#isAtEnd()) items.push(this.next());
    return items;
  }

  #record(): Record<string, unknown> {
    const entries: [string, unknown][] = [];
    while (!this.#isAtEnd()) entries.push([String(this.next()), this.next()]);
    return Object.fromEntries(entries);
  }
}
