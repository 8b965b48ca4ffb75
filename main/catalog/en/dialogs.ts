/*
 * Supplies the English texts for the security dialogs of SSH, VNC and FTPS connections and for the
 * file dialogs of exports and imports. A security dialog is put together from several entries:
 * what happened, what it may mean, the fingerprints and some advice. The protocols keep separate
 * wordings because they differ in what has already been sent when the question appears. Host and
 * port are inserted as given, so the user can tell which server is meant.
 */
import type { DialogsTexts } from '../fr/dialogs.ts';

export const dialogs: DialogsTexts = {
  dlgSshSecurityWarning: 'SSH Security Warning',
  // Joins host and port with a colon: ('db1', 22) gives "db1:22". No brackets are added, so an
  // IPv6 address has to arrive with them if they are wanted.
  dlgSshKeyChanged: (host, port) => `WARNING: SSH key for ${host}:${port} has changed!`,
  dlgSshMitmWarning: 'This may indicate a "man-in-the-middle" (MITM) attack.',
  dlgSshAlgorithm: (algorithm) => `Algorithm: ${algorithm}`,
  dlgSshFingerprint: (fingerprint) => `Fingerprint: ${fingerprint}`,
  dlgSshKeyChangedAdvice:
    'If you reinstalled the SSH server recently, you can continue. If in doubt, cancel and check with the administrator.',
  dlgBtnCancelConnection: 'Cancel connection',
  dlgBtnUpdateAndContinue: 'Update and continue',
  dlgSshUnknownKey: 'Unknown SSH Key',
  // Neutral in tone because an unknown key is normal on a first connection; the warning in
  // capitals is kept for a key that differs from the saved one.
  dlgSshConnectingTo: (host, port) => `Connecting to ${host}:${port}`,
  dlgSshFirstTimeWarning:
    'This is your first connection to this server. Verify the key fingerprint before accepting.',
  dlgBtnCancel: 'Cancel',
  dlgBtnTrustAndContinue: 'Trust and continue',

  // Covers a server that used to present a key and now presents none. That is a different case
  // from a changed key: there is no new fingerprint to compare, so the advice speaks of forgetting
  // the saved one.
  dlgVncDowngrade: (host, port) => `The VNC server ${host}:${port} no longer identifies itself with a key`,
  dlgVncDowngradeDetail:
    'Until now this server presented an identity key. It now offers a method that presents none, so your password would go to an unverified server.',
  dlgVncDowngradeAdvice:
    'If you have just changed the configuration of this server, you can continue: the saved fingerprint will be forgotten. If in doubt, cancel.',
  dlgVncProtocolChanged: (host, port) =>
    `This VNC server has changed its authentication method (${host}:${port})`,
  // The template runs over several lines, and its line breaks, including the blank line, are part
  // of the text shown. Indenting the later lines to match the code would put those spaces into the
  // dialog.
  dlgVncProtocolChangedDetail: (previous, presented) =>
    `Until now this host authenticated with ${previous}. It now offers ${presented}.

A legitimate reconfiguration (for example a Raspberry Pi moved from RealVNC to wayvnc) and a machine impersonating the server look exactly the same: the list of methods arrives before any authentication, and nothing signs it.`,
  // Meant for a list of trusted servers that cannot be read. It says "unable to verify" and not
  // "changed", because without the list nothing is known about the earlier key.
  dlgVncStoreUnreadable: (host, port) => `Unable to verify the identity of ${host}:${port}`,
  dlgVncStoreUnreadableDetail:
    'The list of trusted VNC servers could not be read. Tolvix has nothing to compare the identity of this server with, and your answer will not be saved.',
  dlgVncSecurityWarning: 'VNC Security Warning',
  dlgVncKeyChanged: (host, port) => `The identity key of the VNC server ${host}:${port} has changed!`,
  dlgVncMitmWarning:
    'Someone may be intercepting the connection. Your username and password are encrypted with this key, so an unverified server would receive them.',
  // Forms a pair with the next entry: this one shows the saved value, the other the value just
  // presented. Swapping the arguments would make the user compare them the wrong way round.
  dlgVncFingerprintPrevious: (fingerprint) => `Saved fingerprint: ${fingerprint}`,
  dlgVncFingerprintNew: (fingerprint) => `Presented fingerprint: ${fingerprint}`,
  dlgVncKeyChangedAdvice:
    'If you reinstalled this server recently, you can continue. If in doubt, cancel and check with the administrator.',

  dlgFtpsSecurityWarning: 'FTPS Security Warning',
  // Speaks of a certificate where the SSH and VNC texts speak of a key, since FTPS servers
  // identify themselves through TLS.
  dlgFtpsCertChanged: (host, port) => `The certificate of the FTPS server ${host}:${port} has changed`,
  dlgFtpsMitmWarning:
    'Someone may be intercepting the connection. Your username and password have not been sent yet: they would go to this server, and your files would pass through it.',
  dlgFtpsFingerprintPrevious: (fingerprint) => `Saved fingerprint: ${fingerprint}`,
  dlgFtpsFingerprintNew: (fingerprint) => `Presented fingerprint: ${fingerprint}`,
  dlgFtpsCertChangedAdvice:
    'If the certificate of this server has just been replaced, you can continue. If in doubt, cancel and check with the administrator.',
  // Reads the same as the VNC entry for an unreadable list, but the detail that goes with it names
  // the FTPS servers, so each protocol keeps its own pair.
  dlgFtpsStoreUnreadable: (host, port) => `Unable to verify the identity of ${host}:${port}`,
  dlgFtpsStoreUnreadableDetail:
    'The list of trusted FTPS servers could not be read. Tolvix has nothing to compare the identity of this server with, and your answer will not be saved. If in doubt, cancel.',

  dlgExportProfilesTitle: 'Export Tolvix profiles',
  dlgExportSessionLogTitle: 'Export session log',
  dlgExportSnippetsTitle: 'Export quick commands',
  dlgFilterAllFiles: 'All files',
  dlgFilterLogFiles: 'Log files',
  dlgFilterTolvixFile: 'Tolvix file',
  dlgImportSnippetsTitle: 'Import quick commands',
};
