// Certificates and security keys, which the SSH client doesn't know: it is made to take them for keys of its
// own and to send what an agent signs for them. This rests on inner parts of ssh2, so its version is pinned.

import { type Client, type ParsedKey, utils } from 'ssh2';
import { SshBufferReader, sshString } from '../wire-format.ts';
import { type AgentKey, agentKeyType } from './agent-protocol.ts';

const suffix = '@openssh.com';
const rsaCertificate = `ssh-rsa-cert-v01${suffix}`;

const extendedAgentKeyTypes: ReadonlySet<string> = new Set([
  `sk-ssh-ed25519${suffix}`,
  `sk-ecdsa-sha2-nistp256${suffix}`,
  `ssh-ed25519-cert-v01${suffix}`,
  `ecdsa-sha2-nistp256-cert-v01${suffix}`,
  `ecdsa-sha2-nistp384-cert-v01${suffix}`,
  `ecdsa-sha2-nistp521-cert-v01${suffix}`,
  rsaCertificate,
  `sk-ssh-ed25519-cert-v01${suffix}`,
  `sk-ecdsa-sha2-nistp256-cert-v01${suffix}`,
]);

export function isExtendedAgentKeyType(type: string): boolean {
  return extendedAgentKeyTypes.has(type);
}

export function isCertificateType(type: string): boolean {
  return type.endsWith(`-cert-v01${suffix}`);
}

/** The algorithm named to the server, and the flags with which the agent is asked for it. */
export function agentSignAlgorithm(type: string): { algorithm: string; flags: number } {
  if (type !== rsaCertificate) return { algorithm: type, flags: 0 };
  return { algorithm: `rsa-sha2-256-cert-v01${suffix}`, flags: 2 };
}

const extendedKey = Symbol('extended agent key');
let baseKey: ParsedKey | undefined;

export function makeExtendedAgentKey({ blob, commentaire }: AgentKey): ParsedKey {
  baseKey ??= parseBaseKey();
  return Object.create(baseKey, {
    type: { value: agentKeyType(blob) },
    comment: { value: commentaire, writable: true },
    getPublicSSH: { value: () => blob },
    [extendedKey]: { value: true },
  }) as ParsedKey;
}

export function isExtendedAgentKey(key: unknown): key is ParsedKey {
  return typeof key === 'object' && key !== null && extendedKey in key;
}

/** The client takes for a key only what descends from one that it parsed; which one doesn't matter. */
function parseBaseKey(): ParsedKey {
  const parsed = utils.parseKey(Buffer.concat([sshString('ssh-ed25519'), sshString(Buffer.alloc(32))]));
  if (parsed instanceof Error) throw new Error('cle de base');
  return parsed;
}

type Sign = (data: Buffer, signed: (signature: Buffer) => void) => void;

interface ClientProtocol {
  authPK(username: string, key: ParsedKey, algorithm?: string, sign?: Sign): void;
  _authsQueue: string[];
  _packetRW: {
    write: { allocStart: number; alloc(length: number): Buffer; finalize(packet: Buffer): Buffer };
  };
  _cipher: { encrypt(packet: Buffer): void };
  /** Present while keys are being exchanged; packets wait in the queue then. */
  _kexinit?: unknown;
  _queue?: Buffer[] | undefined;
}

const extendedProtocols = new WeakSet<ClientProtocol>();

/** Lets this connection log in with extended keys. False when the client isn't built as expected. */
export function acceptExtendedKeys(connection: Client): boolean {
  const { _protocol: protocol } = connection as unknown as { _protocol?: ClientProtocol };
  if (!protocol || !isAsExpected(protocol)) return false;
  if (extendedProtocols.has(protocol)) return true;
  extendedProtocols.add(protocol);

  const authPK = protocol.authPK.bind(protocol);
  protocol.authPK = (username, key, algorithm, sign) => {
    if (!isExtendedAgentKey(key)) return authPK(username, key, algorithm, sign);
    const extended = agentSignAlgorithm(key.type).algorithm;
    if (!sign) return authPK(username, key, extended);
    authPK(username, key, extended, (data) => {
      sign(data, (signature) => {
        // What is signed is the session's id, then the request as it is sent.
        const sessionId = new SshBufferReader(data).chaine() as Buffer;
        const request = data.subarray(4 + sessionId.length);
        sendAuthentication(protocol, Buffer.concat([request, sshString(signature)]));
      });
    });
  };
  return true;
}

function isAsExpected(protocol: ClientProtocol): boolean {
  return (
    typeof protocol.authPK === 'function' &&
    typeof protocol._packetRW?.write?.alloc === 'function' &&
    typeof protocol._cipher?.encrypt === 'function' &&
    Array.isArray(protocol._authsQueue)
  );
}

function sendAuthentication(protocol: ClientProtocol, request: Buffer): void {
  const { write } = protocol._packetRW;
  const packet = write.alloc(request.length);
  packet.set(request, write.allocStart);
  const finished = write.finalize(packet);
  // The client matches the server's answer to the oldest entry.
  protocol._authsQueue.push('publickey');
  if (protocol._kexinit === undefined) protocol._cipher.encrypt(finished);
  else {
    protocol._queue ??= [];
    protocol._queue.push(finished);
  }
}
