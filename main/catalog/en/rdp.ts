/*
 * Builds the English text of remote desktop sessions: connection state, certificate and legacy
 * security warnings, toolbar, display statistics and paste limits. Two small helpers format
 * durations and large counts for the functions that need them. Measurements arrive as raw numbers,
 * and the choice of which message to show stays with the caller.
 */
import type { RdpTexts } from '../fr/rdp.ts';

/**
 * The locale is fixed so that numbers match the English sentence whatever the system's region. At
 * most one decimal is kept and a trailing zero is dropped: 12.34 gives `12.3`, 12 gives `12`.
 */
const milliseconds = (value: number) => value.toLocaleString('en-US', { maximumFractionDigits: 1 });
/**
 * Groups thousands with commas, so 1234567 reads `1,234,567`.
 */
const count = (value: number) => value.toLocaleString('en-US');

export const rdp: RdpTexts = {
  rdpConnectingMessage: 'Connecting to remote desktop...',
  rdpConnecting: 'Connecting to RDP…',
  // The total of 5 is part of the text and only the attempt varies: 2 gives `(attempt 2/5)`. If
  // the number of reconnection attempts changes, this sentence has to change with it.
  rdpReconnectingProgress: (attempt) => `Reconnecting… (attempt ${attempt}/5)`,
  rdpReconnect: 'Reconnect',
  rdpDisconnected: 'Disconnected from RDP server',
  rdpConnectionInterrupted: 'Remote desktop connection was interrupted.',
  rdpVideoStreamLost: 'Video stream connection lost',
  rdpConnectionFailedToProfile: (profile) => `Could not connect to ${profile} over RDP`,
  rdpSessionEndedTitle: 'RDP session ended',
  rdpSessionEndedMsg: 'The RDP session was closed.',
  rdpSessionReopen: 'Reopen session',
  rdpSessionReopening: 'Reopening session...',
  rdpSessionReopenFailedTitle: 'The session could not be reopened',

  rdpCertChangedTitle: 'The server certificate changed',
  // Explains why the connection stops instead of merely warning: the password is handed over
  // during the RDP logon, so asking after connecting would come too late.
  rdpCertChangedBody: (host) =>
    `The identity presented by ${host} is no longer the one seen on the last connection. The connection was refused: RDP hands the password to the server, so an unrecognised server must not receive it.`,
  rdpCertSubject: 'Presented by',
  rdpCertIssuer: 'Issued by',
  rdpCertOldSubject: 'Previously presented by',
  rdpCertOldFingerprint: 'Known fingerprint',
  rdpCertNewFingerprint: 'Presented fingerprint',
  rdpCertSameIdentity:
    'The names on the certificate have not changed. That is normal after a renewal, but names can also be copied.',
  rdpCertDifferentIdentity:
    'Nothing links this certificate to the one from the last connection: this may be another server.',
  rdpCertChangedAdvice:
    'If the server was just reinstalled or its certificate renewed, you can continue. If in doubt, cancel and check the fingerprint with the administrator.',

  rdpLegacyTitle: 'This server refuses modern protocols',
  // Names both protocols because the warning applies when the server accepts neither of them. The
  // risk itself is described in `rdpLegacyDetail`.
  rdpLegacyBody: (host) =>
    `${host} accepted neither NLA nor TLS. It may only speak the pre-TLS RDP security layer.`,
  rdpLegacyDetail:
    "This layer does not prove the server's identity, and its encryption is weak: someone on the network could read the session, password included.",
  rdpLegacyAdvice:
    'Continue only to a server you know, on a trusted network. Tolvix will remember this choice for the profile.',
  rdpLegacyConnectAnyway: 'Connect anyway',
  rdpLegacyAllowedLabel: 'Allow legacy RDP security',
  rdpLegacyAllowedHint:
    "For old servers without NLA or TLS. The server's identity is not verified, and the encryption is weak.",

  rdpCtrlAltDelButton: 'Ctrl+Alt+Del',
  rdpCtrlAltDel: 'Send Ctrl+Alt+Del',
  rdpWinKey: 'Windows key',
  rdpWinKeyMac: 'Windows key (on Mac: Cmd+Alt = Win)',
  rdpWinRButton: 'Win+R',
  rdpWinLButton: 'Win+L',
  rdpWinL: 'Lock the remote computer',
  rdpWinTabButton: 'Win+Tab',
  rdpWinTab: 'Task View',
  rdpWinDButton: 'Win+D',
  rdpWinEButton: 'Win+E',
  rdpTaskManager: 'Task Manager',
  rdpFullscreen: 'Full screen',
  rdpExitFullscreen: 'Exit full screen',
  rdpFullscreenFallback: 'Full screen',
  rdpExitFullscreenFallback: 'Exit full screen',
  rdpPinToolbar: 'Pin toolbar',
  rdpDetachToolbar: 'Unpin toolbar',

  rdpQuality: 'Quality',
  rdpQualityHigh: 'High',
  rdpQualityBalanced: 'Balanced',
  rdpQualityLow: 'Low',
  rdpResolution: 'Resolution',
  rdpResolutionAuto: 'Auto (fit window)',
  rdpEnableAdaptiveQuality: 'Turn on automatic quality',
  rdpDisableAdaptiveQuality: 'Turn off automatic quality',
  rdpQualityReducedTitle: 'Quality lowered',
  rdpQualityReducedMsg: 'Display falling behind, quality lowered automatically',
  rdpQualityRestoredTitle: 'Quality raised',
  rdpQualityRestoredMsg: 'Display is smooth, quality raised automatically',

  rdpNetStatsTooltip: 'Incoming data rate and frames per second',
  rdpStatsTitle: 'Last second',
  // Each noun takes its plural separately, since many updates can arrive in one burst: 1200 and 1
  // give `Server: 1,200 updates in 1 burst`.
  rdpStatsServer: (updates, bursts) =>
    `Server: ${count(updates)} update${updates > 1 ? 's' : ''} in ${count(bursts)} burst${bursts > 1 ? 's' : ''}`,
  // The bracketed figures detail the total and are not added to it.
  rdpStatsEncoded: (frames, fullScreen, midBurst) =>
    `Frames encoded: ${frames} (full screen: ${fullScreen}, mid-burst: ${midBurst})`,
  rdpStatsDrawn: (frames) => `Frames drawn: ${frames}`,
  // Measured from the first update, so the time the server spends sending the rest of its burst is
  // included. Compare it with `rdpStatsAfterLast`, which starts at the last update and leaves that
  // time out.
  rdpStatsWait: (average, maximum) =>
    `First update → capture: ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms, server burst included`,
  rdpStatsAfterLast: (average, maximum) =>
    `Last update → capture: ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms`,
  rdpStatsEncode: (average, maximum) =>
    `Encoding: ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms`,
  rdpStatsDecode: (perFrame) => `Decoding: ${milliseconds(perFrame)} ms per frame`,
  // Rounds to whole milliseconds instead of using the one-decimal helper: 83.6 gives `at most 84
  // ms`. The figure is a 95th percentile, so a few frames may take longer.
  rdpStatsDelay: (delay) =>
    `Display delay: at most ${delay.toLocaleString('en-US', { maximumFractionDigits: 0 })} ms for 95% of frames`,
  rdpStatsRefused: (frames) => `Frames dropped because the queue was full: ${frames}`,

  rdpPasteTooLongTitle: 'Text too long to type',
  // Applies when the text would have to be typed because the clipboard does not respond. The
  // arguments are the length, then the limit, but the sentence shows the limit first; swapping
  // them would still compile and give a false message.
  rdpPasteTooLongMsg: (length, limit) =>
    `The session's clipboard is not responding. Tolvix can type the text instead, but only up to ${count(limit)} characters; this text has ${count(length)}.`,
  rdpPasteTooLargeTitle: 'Text too long to paste',
  // Here the length comes first in the sentence as well: 2500000 and 1000000 give `This text has
  // 2,500,000 characters; the limit is 1,000,000.`
  rdpPasteTooLargeMsg: (length, limit) =>
    `This text has ${count(length)} characters; the limit is ${count(limit)}.`,

  rdpAssistantDriving: 'The assistant is controlling this session',
  rdpAssistantStop: 'Stop',
  rdpAssistantStopped: 'Assistant control stopped',
  rdpAssistantResume: 'Allow again',
  rdpAssistantResumeError: 'The assistant could not be allowed again',

  rdpPortDefault: 'Default port',
  rdpDefaultPortDesc: 'Suggested when creating an RDP profile',
  rdpGfx: 'GFX graphics mode (experimental)',
  rdpGfxDesc:
    'The display mode of recent RDP clients: Windows sends frames only as fast as Tolvix can show them. If none arrive, Tolvix goes back to the classic mode. Applies to new connections.',
};
