/** Reads the binary fields of SSH messages and key files. What is missing reads as undefined. */
export class SshBufferReader {
  readonly #buffer: Buffer;
  #position = 0;

  constructor(buffer: Buffer) {
    this.#buffer = buffer;
  }

  get fin(): boolean {
    return this.#position === this.#buffer.length;
  }

  entier(): number | undefined {
    return this.octetsBruts(4)?.readUInt32BE();
  }

  chaine(): Buffer | undefined {
    const length = this.entier();
    return length === undefined ? undefined : this.octetsBruts(length);
  }

  octetsBruts(length: number): Buffer | undefined {
    if (this.#buffer.length - this.#position < length) return undefined;
    this.#position += length;
    return this.#buffer.subarray(this.#position - length, this.#position);
  }
}

export function sshInteger(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

export function sshString(content: string | Buffer): Buffer {
  const bytes = Buffer.from(content);
  return Buffer.concat([sshInteger(bytes.length), bytes]);
}
