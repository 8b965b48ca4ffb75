import { X509Certificate } from 'node:crypto';

export interface CertificateIdentity {
  /** The public key, which is what gets pinned: a renewed certificate often keeps it. */
  key: Buffer;
  /** Common names, joined; empty when there are none. */
  subject: string;
}

/** Reads a server's certificate, as `getPeerCertificate().raw` gives it. */
export function certificateIdentity(raw: Buffer): CertificateIdentity {
  const certificate = new X509Certificate(raw);
  const names = certificate.subject?.split('\n').filter((part) => part.startsWith('CN=')) ?? [];
  return {
    // Not the `pubkey` of older interfaces: it lacks Ed25519 keys.
    key: certificate.publicKey.export({ type: 'spki', format: 'der' }),
    subject: names.map((name) => name.slice('CN='.length)).join(', '),
  };
}
