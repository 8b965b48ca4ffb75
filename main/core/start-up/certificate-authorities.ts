import * as tls from 'node:tls';
import { errorMessage } from '../error-message.ts';
import { logWarn } from '../log.ts';

/** Only newer versions of the runtime have these. */
interface AuthoritySets {
  getCACertificates?(set: 'bundled' | 'extra'): string[];
  setDefaultCACertificates?(certificates: string[]): void;
}

/** Trusts the same authorities whatever the system's own store holds. */
export function fixCertificateAuthorities(): void {
  const { getCACertificates, setDefaultCACertificates } = tls as AuthoritySets;
  if (!getCACertificates || !setDefaultCACertificates) return;
  try {
    setDefaultCACertificates([...getCACertificates('bundled'), ...getCACertificates('extra')]);
  } catch (error) {
    logWarn('Autorites TLS : magasin par defaut non fige', { error: errorMessage(error) });
  }
}
