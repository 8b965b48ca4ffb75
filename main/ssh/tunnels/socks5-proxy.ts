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
    const channel = await openTcpChannel(client, { address: '127.0.0.1', port: 0 }, target);
    socket.write(socksAnswer(socksReply.succeeded));
    carryConnection(socket, channel, traffic);
  } catch (error) {
    if (error instanceof SocksRefusal) {
      if (error.answer) socket.write(error.answer);
    } else {
      logWarn('SOCKS5 : forwardOut echoue', { error: errorMessage(error) });
      socket.write(socksAnswer(socksReply.connectionRefused));
    }
    socket.destroySoon();
  }
}
