/*
 * Holds the English wording for VNC sessions: connection progress, failures, credentials, server
 * identity, display options and the list of trusted servers. Failure functions insert the error
 * text they receive without translating it. The probe messages separate the reasons why no
 * authentication method can be used, so that the user can tell an unsupported method from a
 * refused one.
 */
import type { VncTexts } from '../fr/vnc.ts';

export const vnc: VncTexts = {
  vncConnectingMessage: 'VNC connection in progress...',
  vncConnecting: 'Connecting to VNC…',
  // Uses the same wording as the SSH reconnection text, with attempt counted from one towards
  // maximum.
  vncReconnectingProgress: (attempt, maximum) => `Reconnecting… (attempt ${attempt}/${maximum})`,
  vncReconnect: 'Reconnect',
  vncDisconnected: 'Disconnected from VNC server',
  vncConnectionInterrupted: 'The VNC connection was interrupted.',
  vncVideoStreamLost: 'VNC server connection lost',
  // Same opening as vncVideoStreamLost, with the cause appended; the fixed string serves when
  // there is no detail to show.
  vncTransportFailed: (error) => `VNC server connection lost: ${error}`,
  vncNegotiationFailed: (error) => `Negotiation with the VNC server failed: ${error}`,
  vncInitError: 'The VNC client could not start',
  vncErrorWithMessage: (error) => `VNC error: ${error}`,

  vncAuthenticationDenied: 'VNC authentication denied',
  vncEnterPasswordAgain: 'Enter password again',
  vncCredentialsRequired: 'VNC server requires authentication',
  vncUsernameRequiredByServer:
    'This server requires a username in addition to a password. Add one to the profile, then reconnect.',
  vncPasswordRequiredByServer: 'This server requires a password. Add one to the profile, then reconnect.',

  vncSecurityDowngraded:
    'Connection stopped: this server used to authenticate with a key and no longer does.',
  vncServerRejected: 'Connection refused: the VNC server identity was not approved',
  vncServerKeyMissing: 'The VNC server did not present a usable identity key',
  vncServerKeyNotStored: 'Server fingerprint not saved',
  vncServerKeyNotStoredDetail:
    'The connection continues, but Tolvix will ask you to verify this server again next time.',

  // methods is what the server offers, not what Tolvix supports, and is inserted as one readable
  // list.
  vncProbeIncompatible: (methods) =>
    `No authentication method in common with this server. It offers: ${methods}`,
  // Names a single method, in contrast to the neighbouring messages that take a list.
  vncProbeNotCompletable: (method) => `This server requires ${method}, a method Tolvix cannot carry through.`,
  // Here the methods are declined by choice, because they would expose the password on the
  // network; the wording says so rather than calling them unsupported.
  vncProbeCleartextOnly: (methods) =>
    `This server only accepts methods that would send the credentials in clear text (${methods}). Tolvix refuses to use them.`,
  // An empty list gets its own sentence, since the first form would otherwise end in empty
  // brackets.
  vncProbeNoUsableSubtype: (methods) =>
    methods
      ? `Tolvix supports none of this server's VeNCrypt methods (${methods}).`
      : 'This server offers no VeNCrypt method.',

  vncPasteClipboard: 'Paste',
  vncClipboardSentTitle: 'Clipboard sent to the remote desktop',
  vncClipboardSentDetail: 'This text cannot be typed automatically: paste it on the remote desktop.',
  vncClipboardSync: 'Send clipboard to the VNC server',
  vncViewOnly: 'View only',
  vncQualityHigh: 'High',
  vncQualityBalanced: 'Balanced',
  vncQualityLow: 'Low',
  vncScaleAdapt: 'Fit',
  vncScale1to1: 'Actual size (1:1)',
  vncFullscreen: 'Full screen',
  vncExitFullscreen: 'Exit full screen',

  vncKnownServersTitle: 'Trusted VNC servers',
  vncKnownServersDesc:
    'Servers whose identity key you accepted for RSA-AES encrypted connections. Remove a server after reinstalling it, or to verify its key again the next time you connect.',
  vncKnownServersEmpty: 'No VNC server stored',
  vncKnownServersRemoved: 'VNC server forgotten',
};
