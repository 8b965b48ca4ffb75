import { type Socket, SocketAddress } from 'node:net';

/** What a SOCKS5 client can be told (RFC 1928). */
export const socksReply = { succeeded: 0, connectionRefused: 5, commandUnknown: 7, addressTypeUnknown: 8 };

const version = 5;
const noAuthentication = 0;
const noAcceptableMethod = 255;
const connectCommand = 1;
const addressTypes = { ipv4: 1, name: 3, ipv6: 4 };

/** Names no bound address: clients don't need it for a connection they asked for. */
export function socksAnswer(reply: number): Buffer {
  return Buffer.from([version, reply, 0, addressTypes.ipv4, 0, 0, 0, 0, 0, 0]);
}

/** Refuses the client; `answer` is sent first, if there is one. */
export class SocksRefusal extends Error {
  constructor(readonly answer?: Buffer) {
    super('SOCKS request refused');
  }
}

/** Where the client wants to be connected. What it sent behind its request stays in the socket. */
export async function readSocksRequest(socket: Socket): Promise<{ host: string; port: number }> {
  const reader = new HandshakeReader(socket);
  try {
    const [greetingVersion, methodCount = 0] = await reader.take(2);
    if (greetingVersion !== version) throw new SocksRefusal();
    const methods = await reader.take(methodCount);
    if (!methods.includes(noAuthentication)) {
      throw new SocksRefusal(Buffer.from([version, noAcceptableMethod]));
    }
    socket.write(Buffer.from([version, noAuthentication]));

    const [requestVersion, command, , addressType] = await reader.take(4);
    if (requestVersion !== version) throw new SocksRefusal();
    if (command !== connectCommand) throw new SocksRefusal(socksAnswer(socksReply.commandUnknown));
    const host = await readAddress(reader, addressType);
    const port = (await reader.take(2)).readUInt16BE();
    return { host, port };
  } finally {
    reader.release();
  }
}

async function readAddress(reader: HandshakeReader, addressType: number | undefined): Promise<string> {
  switch (addressType) {
    case addressTypes.ipv4:
      return (await reader.take(4)).join('.');
    case addressTypes.name: {
      const [length = 0] = await reader.take(1);
      return (await reader.take(length)).toString();
    }
    case addressTypes.ipv6: {
      const groups = (await reader.take(16)).toString('hex').match(/.{4}/g) ?? [];
      return new SocketAddress({ address: groups.join(':'), family: 'ipv6' }).address;
    }
    default:
      throw new SocksRefusal(socksAnswer(socksReply.addressTypeUnknown));
  }
}

/** Gives a socket's next bytes, however they were split on their way. */
class HandshakeReader {
  readonly #socket: Socket;
  #wake = () => {};
  readonly #changed = () => this.#wake();

  constructor(socket: Socket) {
    this.#socket = socket;
    // Attached once: each new listener is told at once of bytes that are still too few.
    socket.on('readable', this.#changed).on('end', this.#changed);
  }

  async take(length: number): Promise<Buffer> {
    if (length === 0) return Buffer.alloc(0);
    for (;;) {
      const bytes: Buffer | null = this.#socket.read(length);
      if (bytes?.length === length) return bytes;
      if (bytes || this.#socket.readableEnded) throw new SocksRefusal();
      await new Promise<void>((changed) => {
        this.#wake = changed;
      });
    }
  }

  release(): void {
    this.#socket.off('readable', this.#changed).off('end', this.#changed);
  }
}
