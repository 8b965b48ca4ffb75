import type { Client } from 'ssh2';
import type { LocalForward, RemoteForward } from '../../../model/profile.ts';
import type { TunnelStatus, TunnelType } from '../../../model/tunnel.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logInfo } from '../../core/log.ts';
import { openLocalForward } from './local-forward.ts';
import type { OpenTunnel, Tunnel } from './open-tunnel.ts';
import { acceptRemoteConnections, openRemoteForward } from './remote-forward.ts';
import { openSocksProxy } from './socks5-proxy.ts';

/** All tunnels of a session, in the fields in which a profile holds them. */
export interface TunnelDefinitions {
  localForwards?: LocalForward[] | undefined;
  remoteForwards?: RemoteForward[] | undefined;
  socksPort?: number | undefined;
}

const tunnelTypes: readonly TunnelType[] = ['local', 'remote', 'socks'];

const openedMessages: Record<TunnelType, string> = {
  local: 'Tunnel local actif',
  remote: 'Tunnel distant actif',
  socks: 'SOCKS5 proxy actif',
};

/** The tunnels that one connection carries. */
export class SessionTunnels {
  readonly #client: Client;
  #active: OpenTunnel[] = [];
  /** Of the list that is being opened, those still to come. */
  #waiting: Tunnel[] = [];
  #ended = false;

  constructor(client: Client) {
    this.#client = client;
    acceptRemoteConnections(client, (port) => this.#find('remote', port));
  }

  /** Fails with a text for the user, whose cause is the reason alone. */
  async open(tunnel: Tunnel): Promise<void> {
    const opened = await this.#start(tunnel).catch((cause: unknown) => {
      throw new Error(refusalText(tunnel, errorMessage(cause)), { cause });
    });
    if (this.#ended) {
      opened.close();
      throw new Error(getTranslations().errSessionNotFound);
    }
    if (tunnel.type === 'socks') this.#closeAll('socks');
    this.#active.push(opened);
    logInfo(openedMessages[tunnel.type], { ...opened.tunnel });
  }

  /** Opens one after the other, whatever fails. */
  async openAll(
    definitions: TunnelDefinitions,
    failed: (tunnel: Tunnel, reason: string) => void,
  ): Promise<void> {
    this.#waiting = listTunnels(definitions);
    for (const tunnel of [...this.#waiting]) {
      try {
        await this.open(tunnel);
      } catch (error) {
        if (this.#ended) return;
        failed(tunnel, errorMessage(error instanceof Error ? (error.cause ?? error) : error));
      }
      this.#waiting.shift();
    }
  }

  /** The port is the one of this computer, or the server's for a remote forward. */
  close(type: TunnelType, port?: number): boolean {
    const found = this.#find(type, port);
    if (!found) return false;
    found.close();
    this.#active = this.#active.filter((tunnel) => tunnel !== found);
    return true;
  }

  /** Closes all for good. Gives what the connection carried or was about to, to be opened on the next. */
  end(): TunnelDefinitions {
    const wanted = this.definitions();
    this.#ended = true;
    for (const type of tunnelTypes) this.#closeAll(type);
    return wanted;
  }

  definitions(): TunnelDefinitions {
    const tunnels = [...this.#active.map(({ tunnel }) => tunnel), ...this.#waiting];
    return {
      localForwards: tunnels
        .filter((tunnel) => tunnel.type === 'local')
        .map(({ localPort, remoteHost, remotePort }) => ({ localPort, remoteHost, remotePort })),
      remoteForwards: tunnels
        .filter((tunnel) => tunnel.type === 'remote')
        .map(({ remotePort, localHost, localPort }) => ({ remotePort, localHost, localPort })),
      socksPort: tunnels.findLast((tunnel) => tunnel.type === 'socks')?.localPort,
    };
  }

  status(): TunnelStatus[] {
    return tunnelTypes.flatMap((type) =>
      this.#active
        .filter(({ tunnel }) => tunnel.type === type)
        .map(({ tunnel, traffic }) => ({ ...ends(tunnel), status: 'active', ...traffic })),
    );
  }

  #start(tunnel: Tunnel): Promise<OpenTunnel> {
    switch (tunnel.type) {
      case 'local':
        return openLocalForward(this.#client, tunnel);
      case 'remote':
        return openRemoteForward(this.#client, tunnel);
      case 'socks':
        return openSocksProxy(this.#client, tunnel);
    }
  }

  /** There is only one proxy, so its port may be left out. */
  #find(type: TunnelType, port?: number): OpenTunnel | undefined {
    return this.#active.find(({ tunnel }) => {
      if (tunnel.type !== type) return false;
      return type === 'socks' || port === (tunnel.type === 'remote' ? tunnel.remotePort : tunnel.localPort);
    });
  }

  #closeAll(type: TunnelType): void {
    for (const opened of this.#active) if (opened.tunnel.type === type) opened.close();
    this.#active = this.#active.filter(({ tunnel }) => tunnel.type !== type);
  }
}

function listTunnels({ localForwards = [], remoteForwards = [], socksPort }: TunnelDefinitions): Tunnel[] {
  return [
    ...localForwards.map((forward) => ({ type: 'local' as const, ...forward })),
    ...remoteForwards.map((forward) => ({ type: 'remote' as const, ...forward })),
    ...(socksPort ? [{ type: 'socks' as const, localPort: socksPort }] : []),
  ];
}

function ends(tunnel: Tunnel): Pick<TunnelStatus, 'type' | 'localPort' | 'remoteHost' | 'remotePort'> {
  if (tunnel.type !== 'remote') return tunnel;
  const { type, localPort, localHost, remotePort } = tunnel;
  return { type, localPort, remoteHost: localHost, remotePort };
}

function refusalText(tunnel: Tunnel, reason: string): string {
  const texts = getTranslations();
  switch (tunnel.type) {
    case 'local':
      return texts.errLocalForwardPort(tunnel.localPort, reason);
    case 'remote':
      return texts.errRemoteForwardPort(tunnel.remotePort, reason);
    case 'socks':
      return texts.errSOCKSPort(tunnel.localPort, reason);
  }
}
