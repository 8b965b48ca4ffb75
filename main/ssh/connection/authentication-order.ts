import type { AuthenticationType } from 'ssh2';

/** What there is to log in with. */
export interface Credentials {
  password: boolean;
  privateKey: boolean;
  agent: boolean;
}

/** The names by which a server lists the methods that it accepts. */
const protocolNames: Partial<Record<AuthenticationType, string>> = {
  password: 'password',
  publickey: 'publickey',
  agent: 'publickey',
  'keyboard-interactive': 'keyboard-interactive',
};

/**
 * Gives the next method to try for the server's latest list, or false when none is left. "none" comes
 * first: it makes the server tell its list, so that it never gets a password it doesn't ask for.
 */
export function authenticationOrder(credentials: Credentials) {
  const untried: AuthenticationType[] = ['none'];
  if (credentials.password) untried.push('password');
  if (credentials.privateKey) untried.push('publickey');
  if (credentials.agent) untried.push('agent');
  untried.push('keyboard-interactive');

  return (accepted: readonly string[] | undefined): AuthenticationType | false => {
    const isAccepted = (method: AuthenticationType) => {
      const name = protocolNames[method];
      return !name || !accepted || accepted.includes(name);
    };
    const next = untried.find(isAccepted);
    if (!next) return false;
    // What was passed over stays: the server may want it as the next factor.
    untried.splice(untried.indexOf(next), 1);
    return next;
  };
}
