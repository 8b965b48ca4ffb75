/*
 * Words the failures of a VNC connection: starting the local proxy, agreeing on a protocol version
 * and an authentication method, checking the certificate and sending credentials. Functions add
 * the version, method or reason concerned; the other texts are fixed.
 */
import type { ErrorsVncTexts } from '../fr/errors-vnc.ts';

export const errorsVnc: ErrorsVncTexts = {
  errVncProfileNotFound: 'VNC profile not found',
  errVncProxyPortDetermined: 'The port of the VNC proxy could not be determined',
  errVncConnectionRefused: 'Connection refused by server (port closed or VNC disabled)',
  errVncTimeout: 'Connection timeout - server is not responding',
  errVncUnknown: 'Unknown VNC connection error',
  errVncProxyStartFailed: (error) => `Unable to start VNC proxy: ${error}`,
  errVncUnsupportedVersion: (version) => `Unsupported VNC protocol version: ${version}`,
  errVncNotAVncServer: 'This port does not answer like a VNC server',
  // Concerns the version of the VeNCrypt extension, not of the VNC protocol, which has
  // errVncUnsupportedVersion.
  errVncVencryptVersion: (version) =>
    `This server speaks a VeNCrypt version Tolvix does not know (${version}).`,
  errVncVencryptRejected: 'The server refused the VeNCrypt negotiation.',
  errVncSubtypeRejected: 'The server refused the encrypted authentication method Tolvix offered.',
  errVncBridgeUsernameRequired:
    'This server requires a username as well as a password. Add one in the profile.',
  errVncBridgePasswordRequired: 'This server requires a password. Add one in the profile.',
  errVncCredentialsTooLong: 'Username or password too long: this server limits them to 255 bytes.',
  errVncCertificateRefused: 'Connection cancelled: the server certificate was not approved.',
  errVncAuthFailed: 'The server rejected these credentials.',
  // For servers that give a reason; without one, errVncAuthFailed avoids an empty ending after the
  // colon.
  errVncAuthFailedReason: (reason) => `The server rejected these credentials: ${reason}`,
  // The methods are inserted without joining, so they must arrive as readable text.
  errVncNoUsableSubtype: (methods) =>
    `This server only accepts an authentication method Tolvix does not support (${methods}).`,
  errVncHandshakeIncomplete: 'The VNC server closed the connection during negotiation',
  errVncSessionNotFound: 'VNC session not found',
  // The method is supported in principle but refused because it would expose the credentials, so
  // the remedy lies on the server and not in the profile.
  errVncCleartextOnly: (method) =>
    `This server only accepts a method that would send the username and password in clear text over the network (${method}). Tolvix refuses to send them that way: another authentication method must be enabled on the server.`,
};
