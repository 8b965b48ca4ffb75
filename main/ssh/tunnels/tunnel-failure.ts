import type { TunnelType } from '../../../model/tunnel.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import type { Tunnel } from './open-tunnel.ts';

/** A tunnel of a session is missing: what the log and what the user is told. */
export interface TunnelFailure {
  log: string;
  text: string;
}

export function tunnelFailure(tunnel: Tunnel, reason: string): TunnelFailure {
  return { log: 'Tunnel non etabli', text: failureText(tunnel, reason) };
}

const restoreLogs: Record<TunnelType, string> = {
  local: 'Re-etablissement tunnel local echoue',
  remote: 'Re-etablissement tunnel distant echoue',
  socks: 'Re-etablissement SOCKS5 echoue',
};

/** After a reconnection the server may not have noticed yet that the old connection is gone. */
export function tunnelRestoreFailure(tunnel: Tunnel, reason: string): TunnelFailure {
  const text =
    tunnel.type === 'remote'
      ? getTranslations().errTunnelRemoteRestoreFailed(tunnel.remotePort, reason)
      : failureText(tunnel, reason);
  return { log: restoreLogs[tunnel.type], text };
}

function failureText(tunnel: Tunnel, reason: string): string {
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
