/*
 * Provides the German texts for the security dialogs about SSH keys, VNC identities and FTPS
 * certificates, plus the titles and filters of file dialogs. Functions insert host, port,
 * algorithm or fingerprint into a fixed sentence, while the explanations and advice are constants.
 * Nothing is compared or decided here: the caller picks the entries that match what it found.
 */
import type { DialogsTexts } from '../fr/dialogs.ts';

/**
 * SSH, VNC and FTPS keep separate entries even where the wording is equal, because the
 * consequences differ: the VNC text warns that credentials could be read, the FTPS text says they
 * have not been sent yet.
 */
export const dialogs: DialogsTexts = {
  dlgSshSecurityWarning: 'SSH-Sicherheitswarnung',
  // Host and port are joined with a plain colon, so "srv" and 22 give "srv:22". An IPv6 address
  // gets no brackets unless the caller adds them.
  dlgSshKeyChanged: (host, port) => `Warnung: Der SSH-Schlüssel von ${host}:${port} hat sich geändert!`,
  dlgSshMitmWarning: 'Dies kann auf einen Man-in-the-Middle-Angriff (MITM) hindeuten.',
  dlgSshAlgorithm: (algorithm) => `Algorithmus: ${algorithm}`,
  // The fingerprint is shown exactly as passed in. People compare it character by character with
  // one from the server, so don't shorten or reformat it here.
  dlgSshFingerprint: (fingerprint) => `Fingerabdruck: ${fingerprint}`,
  dlgSshKeyChangedAdvice:
    'Wenn Sie den SSH-Server kürzlich neu installiert haben, können Sie fortfahren. Brechen Sie im Zweifel ab und fragen Sie beim Administrator nach.',
  dlgBtnCancelConnection: 'Verbindung abbrechen',
  dlgBtnUpdateAndContinue: 'Aktualisieren und fortfahren',
  dlgSshUnknownKey: 'Unbekannter SSH-Schlüssel',
  // Neutral wording for a first contact, where no stored key exists to compare with; a changed key
  // uses dlgSshKeyChanged instead.
  dlgSshConnectingTo: (host, port) => `Verbindung zu ${host}:${port}`,
  dlgSshFirstTimeWarning:
    'Sie verbinden sich zum ersten Mal mit diesem Server. Prüfen Sie den Fingerabdruck des Schlüssels, bevor Sie ihn akzeptieren.',
  dlgBtnCancel: 'Abbrechen',
  dlgBtnTrustAndContinue: 'Vertrauen und fortfahren',

  // Covers a server that used to present an identity key and now offers a method without one. That
  // differs from dlgVncKeyChanged, where a key is still presented but is another one, so the two
  // need different advice.
  dlgVncDowngrade: (host, port) =>
    `Der VNC-Server ${host}:${port} weist sich nicht mehr mit einem Schlüssel aus`,
  dlgVncDowngradeDetail:
    'Dieser Server hat bisher einen Identitätsschlüssel vorgelegt. Jetzt bietet er ein Verfahren an, das keinen vorlegt. Ihr Passwort ginge also an einen nicht überprüften Server.',
  dlgVncDowngradeAdvice:
    'Wenn Sie die Konfiguration dieses Servers gerade geändert haben, können Sie fortfahren: Der gespeicherte Fingerabdruck wird verworfen. Brechen Sie im Zweifel ab.',
  dlgVncProtocolChanged: (host, port) =>
    `Dieser VNC-Server verwendet jetzt ein anderes Anmeldeverfahren (${host}:${port})`,
  // The first argument is the earlier method and the second the one offered now; swapping them
  // would reverse the meaning. The line breaks inside the template literal are part of the text
  // and leave an empty line before the explanation.
  dlgVncProtocolChangedDetail: (previous, presented) =>
    `Bisher hat dieser Host ${previous} verwendet. Jetzt bietet er ${presented} an.

Eine gewollte Umstellung (etwa ein Raspberry Pi, der von RealVNC zu wayvnc gewechselt ist) und ein Rechner, der sich als der Server ausgibt, sehen genau gleich aus: Die Liste der Verfahren trifft vor jeder Anmeldung ein und ist nicht signiert.`,
  // Used when there is nothing to compare with because the stored identities could not be read. It
  // says "cannot be checked" rather than "has changed", since no mismatch was found.
  dlgVncStoreUnreadable: (host, port) => `Die Identität von ${host}:${port} kann nicht überprüft werden`,
  dlgVncStoreUnreadableDetail:
    'Die Datei mit den vertrauenswürdigen VNC-Servern konnte nicht gelesen werden. Die Identität dieses Servers lässt sich daher mit nichts vergleichen, und Ihre Antwort wird nicht gespeichert.',
  dlgVncSecurityWarning: 'VNC-Sicherheitswarnung',
  dlgVncKeyChanged: (host, port) =>
    `Der Identitätsschlüssel des VNC-Servers ${host}:${port} hat sich geändert!`,
  dlgVncMitmWarning:
    'Möglicherweise hat sich jemand in die Verbindung eingeschaltet. Ihr Benutzername und Ihr Passwort werden mit diesem Schlüssel verschlüsselt: Ein nicht überprüfter Server könnte sie lesen.',
  // Stored and presented fingerprints have their own labels so the reader can tell which value was
  // known before and which the server sent just now.
  dlgVncFingerprintPrevious: (fingerprint) => `Gespeicherter Fingerabdruck: ${fingerprint}`,
  dlgVncFingerprintNew: (fingerprint) => `Vorgelegter Fingerabdruck: ${fingerprint}`,
  dlgVncKeyChangedAdvice:
    'Wenn Sie diesen Server kürzlich neu installiert haben, können Sie fortfahren. Brechen Sie im Zweifel ab und fragen Sie beim Administrator nach.',

  dlgFtpsSecurityWarning: 'FTPS-Sicherheitswarnung',
  dlgFtpsCertChanged: (host, port) => `Das Zertifikat des FTPS-Servers ${host}:${port} hat sich geändert`,
  dlgFtpsMitmWarning:
    'Möglicherweise hat sich jemand in die Verbindung eingeschaltet. Ihr Benutzername und Ihr Passwort wurden noch nicht gesendet. Wenn Sie fortfahren, gehen sie an diesen Server, und Ihre Dateien laufen über ihn.',
  dlgFtpsFingerprintPrevious: (fingerprint) => `Gespeicherter Fingerabdruck: ${fingerprint}`,
  dlgFtpsFingerprintNew: (fingerprint) => `Vorgelegter Fingerabdruck: ${fingerprint}`,
  dlgFtpsCertChangedAdvice:
    'Wenn das Zertifikat dieses Servers gerade ersetzt wurde, können Sie fortfahren. Brechen Sie im Zweifel ab und fragen Sie beim Administrator nach.',
  // Same sentence as the VNC counterpart, but its detail text names the FTPS file and adds the
  // advice to cancel when in doubt.
  dlgFtpsStoreUnreadable: (host, port) => `Die Identität von ${host}:${port} kann nicht überprüft werden`,
  dlgFtpsStoreUnreadableDetail:
    'Die Datei mit den vertrauenswürdigen FTPS-Servern konnte nicht gelesen werden. Die Identität dieses Servers lässt sich daher mit nichts vergleichen, und Ihre Antwort wird nicht gespeichert. Brechen Sie im Zweifel ab.',

  dlgExportProfilesTitle: 'Tolvix-Profile exportieren',
  dlgExportSessionLogTitle: 'Sitzungsprotokoll exportieren',
  dlgExportSnippetsTitle: 'Schnellbefehle exportieren',
  dlgFilterAllFiles: 'Alle Dateien',
  dlgFilterLogFiles: 'Protokolldateien',
  dlgFilterTolvixFile: 'Tolvix-Datei',
  dlgImportSnippetsTitle: 'Schnellbefehle importieren',
};
