import { once } from 'node:events';
import { createServer, type Server, type Socket } from 'node:net';
import type { Client, ClientChannel } from 'ssh2';
import type { LocalForward, RemoteForward } from '../../../model/profile.ts';
import { logWarn } from '../../core/log.ts';

/** What it takes to open a tunnel, again if need be. */
export type Tunnel =
  | ({ type: 'local' } & LocalForward)
  | ({ type: 'remote' } & RemoteForward)
  | { type: 'socks'; localPort: number };

export interface TunnelTraffic {
  connections: number;
  /** In both directions. */
  bytesTransferred: number;
}

/** A tunnel that takes connections. Closing it leaves those that it carries. */
export interface OpenTunnel {
  readonly tunnel: Tunnel;
  readonly traffic: TunnelTraffic;
  close(): void;
}

/** Listens on this computer only. */
export async function listenLocally(port: number, accept: (socket: Socket) => void): Promise<Server> {
  const server = createServer({ allowHalfOpen: true, noDelay: true }, (socket) => {
    // A connection that breaks also closes, and nothing else follows from it.
    socket.on('error', () => {});
    accept(socket);
  });
  server.listen(port, '127.0.0.1');
  await once(server, 'listening');
  // Too many open files: what could not be taken is lost, the tunnel goes on.
  server.on('error', (error) => logWarn('Tunnel : connexion non acceptee', { port, error: error.message }));
  return server;
}

/** Asks the server to connect somewhere on our behalf. */
export function openTcpChannel(
  client: Client,
  source: { address: string; port: number },
  target: { host: string; port: number },
): Promise<ClientChannel> {
  return new Promise((resolve, reject) => {
    client.forwardOut(source.address, source.port, target.host, target.port, (error, channel) => {
      if (error) reject(error);
      else resolve(channel);
    });
  });
}
