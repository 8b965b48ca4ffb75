import { getTranslations } from '../../catalog/message-catalog.ts';
import type { Tunnel } from './open-tunnel.ts';

/** Tells the user that a tunnel of the session is missing. */
export function tunnelFailureText(tunnel: Tunnel, reason: string): string {
  const texts = getTranslations();
  switch (tunnel.type) {
    case 'local':
      return texts.errTunnelLocalFailed(tunnel.localPort, reason);
    case 'remote':
      return texts.errTunnelRemoteFailed(tunnel.remotePort, reason);
    case 'socks':
      return texts.errTunnelSocksFailed(tunnel.localPort, reason);
  }
}

/** After a reconnection the server may not have noticed yet that the old connection is gone. */
export function tunnelRestoreFailureText(tunnel: Tunnel, reason: string): string {
  if (tunnel.type !== 'remote') return tunnelFailureText(tunnel, reason);
  return getTranslations().errTunnelRemoteRestoreFailed(tunnel.remotePort, reason);
}
