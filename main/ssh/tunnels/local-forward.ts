import type { Client } from 'ssh2';
import { errorMessage } from '../../core/error-message.ts';
import { logWarn } from '../../core/log.ts';
import { carryConnection } from './carried-connection.ts';
import { listenLocally, type OpenTunnel, openTcpChannel, type Tunnel } from './open-tunnel.ts';

type LocalTunnel = Extract<Tunnel, { type: 'local' }>;

/** Connections to a port of this computer go to a host that the server reaches. */
export async function openLocalForward(client: Client, tunnel: LocalTunnel): Promise<OpenTunnel> {
  const traffic = { connections: 0, bytesTransferred: 0 };
  const target = { host: tunnel.remoteHost, port: tunnel.remotePort };
  const listener = await listenLocally(tunnel.localPort, async (socket) => {
    traffic.connections += 1;
    const source = { address: socket.remoteAddress ?? '127.0.0.1', port: socket.remotePort ?? 0 };
    try {
      carryConnection(socket, await openTcpChannel(client, source, target), traffic);
    } catch (error) {
      logWarn('Tunnel local : erreur forwardOut', { ...target, error: errorMessage(error) });
      socket.destroy();
    }
  });
  return { tunnel, traffic, close: () => listener.close() };
}
