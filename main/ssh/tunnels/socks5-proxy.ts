import type { Socket } from 'node:net';
import type { Client } from 'ssh2';
import { errorMessage } from '../../core/error-message.ts';
import { logWarn } from '../../core/log.ts';
import { carryConnection } from './carried-connection.ts';
import {
  listenLocally,
  type OpenTunnel,
  openTcpChannel,
  type Tunnel,
  type TunnelTraffic,
} from './open-tunnel.ts';
import { readSocksRequest, SocksRefusal, socksAnswer, socksReply } from './socks5-handshake.ts';

type SocksTunnel = Extract<Tunnel, { type: 'socks' }>;

/** Programs of this computer say for each connection where the server shall take it. */
export async function openSocksProxy(client: Client, tunnel: SocksTunnel): Promise<OpenTunnel> {
  const traffic = { connections: 0, bytesTransferred: 0 };
  const listener = await listenLocally(tunnel.localPort, (socket) => {
    traffic.connections += 1;
    void serve(client, socket, traffic);
  });
  return { tunnel, traffic, close: () => listener.close() };
}

async function serve(client: Client, socket: Socket, traffic: TunnelTraffic): Promise<void> {
  try {
    const target = await readSocksRequest(socket);
    const source = { address: '127.0.0.1', port: 0 };
    const channel = await openTcpChannel(client, source, target).catch((error) => {
      logWarn('SOCKS5 : forwardOut echoue', { ...target, error: errorMessage(error) });
      throw new SocksRefusal(socksAnswer(socksReply.connectionRefused));
    });
    socket.write(socksAnswer(socksReply.succeeded));
    carryConnection(socket, channel, traffic);
  } catch (error) {
    const answer = error instanceof SocksRefusal && error.answer;
    // Reading on: closing on a client that still sends could take the answer from it.
    if (answer) socket.end(answer).resume();
    else socket.destroy();
  }
}
