import { connect } from 'node:net';
import type { Client } from 'ssh2';
import { errorMessage } from '../../core/error-message.ts';
import { logWarn } from '../../core/log.ts';
import { carryConnection } from './carried-connection.ts';
import type { OpenTunnel, Tunnel } from './open-tunnel.ts';

type RemoteTunnel = Extract<Tunnel, { type: 'remote' }>;

/** The server's own loopback interface: nobody else reaches the port. */
const bindAddress = 'localhost';

/** Connections to a port of the server go to a host that this computer reaches. */
export async function openRemoteForward(client: Client, asked: RemoteTunnel): Promise<OpenTunnel> {
  const remotePort = await new Promise<number>((resolve, reject) => {
    client.forwardIn(bindAddress, asked.remotePort, (error, port) => {
      if (error) reject(error);
      else resolve(port);
    });
  });
  return {
    tunnel: { ...asked, remotePort },
    traffic: { connections: 0, bytesTransferred: 0 },
    close() {
      try {
        client.unforwardIn(bindAddress, remotePort, () => {});
      } catch {
        // The connection is gone, and the port with it.
      }
    },
  };
}

/** Takes the connections that the server hands over, for the remote forwards open at that time. */
export function acceptRemoteConnections(
  client: Client,
  findForward: (remotePort: number) => OpenTunnel | undefined,
): void {
  client.on('tcp connection', ({ destPort }, accept, reject) => {
    const forward = findForward(destPort);
    if (forward?.tunnel.type !== 'remote') {
      reject();
      return;
    }
    forward.traffic.connections += 1;
    const { localHost: host, localPort: port } = forward.tunnel;
    const socket = connect({ host, port, allowHalfOpen: true, noDelay: true });
    socket.on('error', (error) => {
      logWarn('Remote forward : erreur connexion locale', { host, port, error: errorMessage(error) });
    });
    carryConnection(socket, accept(), forward.traffic);
  });
}
