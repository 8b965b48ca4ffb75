import type { Client } from 'ssh2';

type Refused = (protocol: InnerProtocol, methods: string[], partialSuccess: boolean) => void;

interface InnerProtocol {
  _handlers: { USERAUTH_FAILURE: Refused };
  authPK(...request: unknown[]): void;
}

/**
 * Follows the server's list of the methods that it still accepts, for a client that has begun to connect.
 * The client itself overlooks the list that comes with an agent's key that is one factor of several: it
 * takes the key for refused, offers the next ones, and never gets to the second factor.
 */
export function followAcceptedMethods(client: Client, changed: (methods: string[]) => void): void {
  // Inner parts of ssh2, whose version is pinned.
  const { _protocol: protocol } = client as unknown as { _protocol: InnerProtocol };
  const refused = protocol._handlers.USERAUTH_FAILURE;
  const offerKey = protocol.authPK.bind(protocol);
  let accepted: string[] = [];
  protocol._handlers.USERAUTH_FAILURE = (_protocol, methods, partialSuccess) => {
    accepted = methods;
    changed(methods);
    refused(protocol, methods, partialSuccess);
  };
  protocol.authPK = (...request) => {
    if (accepted.length === 0 || accepted.includes('publickey')) offerKey(...request);
    else setImmediate(refused, protocol, accepted, false);
  };
}
