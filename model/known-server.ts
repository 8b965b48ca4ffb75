/** An SSH host key that the user trusts. */
export interface KnownHostEntry {
  host: string;
  port: number;
  algorithm: string;
  fingerprint: string;
  addedAt: string;
}

/** A VNC server's identity key that the user trusts. */
export interface VncKnownServerEntry {
  host: string;
  port: number;
  fingerprint: string;
  /** The RFB security type under which the server showed this identity. */
  securityType: number;
  /** Common names of the certificate. */
  subject?: string;
  addedAt: string;
}

/** An FTPS server's certificate that the user trusts. */
export interface FtpsKnownServerEntry {
  host: string;
  port: number;
  fingerprint: string;
  /** Common names of the certificate. */
  subject?: string;
  addedAt: string;
}
