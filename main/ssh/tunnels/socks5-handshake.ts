import { once } from 'node:events';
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
  const [greetingVersion, methodCount = 0] = await take(socket, 2);
  if (greetingVersion !== version) throw new SocksRefusal();
  const methods = await take(socket, methodCount);
  if (!methods.includes(noAuthentication)) throw new SocksRefusal(Buffer.from([version, noAcceptableMethod]));
  socket.write(Buffer.from([version, noAuthentication]));

  const [requestVersion, command, , addressType] = await take(socket, 4);
  if (requestVersion !== version) throw new SocksRefusal();
  if (command !== connectCommand) throw new SocksRefusal(socksAnswer(socksReply.commandUnknown));
  const host = await readAddress(socket, addressType);
  const port = (await take(socket, 2)).readUInt16BE();
  return { host, port };
}

async function readAddress(socket: Socket, addressType: number | undefined): Promise<string> {
  switch (addressType) {
    case addressTypes.ipv4:
      return (await take(socket, 4)).join('.');
    case addressTypes.name: {
      const [length = 0] = await take(socket, 1);
      return (await take(socket, length)).toString();
    }
    case addressTypes.ipv6: {
      const groups = (await take(socket, 16)).toString('hex').match(/.{4}/g) ?? [];
      return new SocketAddress({ address: groups.join(':'), family: 'ipv6' }).address;
    }
    default:
      throw new SocksRefusal(socksAnswer(socksReply.addressTypeUnknown));
  }
}

/** The next bytes, however they were split on their way. */
async function take(socket: Socket, length: number): Promise<Buffer> {
  if (length === 0) return Buffer.alloc(0);
  for (;;) {
    const bytes: Buffer | null = socket.read(length);
    if (bytes?.length === length) return bytes;
    if (bytes || socket.readableEnded) throw new SocksRefusal();
    await once(socket, 'readable');
  }
}
