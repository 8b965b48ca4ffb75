import type { Socket } from 'node:net';
import type { Channel } from 'ssh2';
import type { TunnelTraffic } from './open-tunnel.ts';

/**
 * Carries one connection between a local socket and a channel of the server. A side that has finished
 * sending stays open for what the other still sends; the socket must allow that.
 */
export function carryConnection(socket: Socket, channel: Channel, traffic: TunnelTraffic): void {
  const count = (chunk: Buffer) => {
    traffic.bytesTransferred += chunk.length;
  };
  socket.on('data', count);
  channel.on('data', count);
  socket.pipe(channel);
  channel.pipe(socket);
  socket.on('close', () => channel.destroy());
  channel.on('close', () => socket.destroySoon());
  channel.on('error', () => socket.destroy());
}
