/*
 * Holds the German wording for the application as a whole: locking, sessions opened or closed by
 * the assistant, quitting, crashes, failed panels and short notifications. Texts that depend on a
 * session, path, error or count are functions that return the finished sentence. Those with a
 * count treat anything above 1 as plural, so 0 gets the singular form.
 */
import type { AppTexts } from '../fr/app.ts';

export const app: AppTexts = {
  appLockScreenTitle: 'App gesperrt',
  appLockPasswordPlaceholder: 'Master-Passwort',
  ariaLabelMasterPassword: 'Master-Passwort',
  ariaLabelConfirmPassword: 'Passwort bestätigen',
  appLockUnlock: 'Entsperren',
  appLockVerifying: 'Wird geprüft…',
  appLockWrongPassword: 'Falsches Passwort',
  appLockCommError: 'Kommunikationsfehler',
  appLockLockNow: 'Jetzt sperren',
  appLockAutoTimeout: 'Bei Inaktivität sperren (Minuten, 0 = aus)',
  appLockTimeoutRefused:
    'Dauer nicht gespeichert, der bisherige Wert bleibt bestehen. Geben Sie eine ganze Zahl von Minuten ein, höchstens einen Tag.',
  appLockDisconnectOnLock: 'Sitzungen beim Sperren trennen',
  appLockDisconnectOnLockHelp:
    'Das Sperren blendet die Oberfläche aus. Mit dieser Option werden auch SSH-, RDP-, VNC- und Telnet-Sitzungen und die serielle Konsole getrennt.',

  appShellConnectedViaUrl: 'Über einen ssh://-Link verbunden',
  appShellDisconnected: (session) => `${session}: Sitzung getrennt`,
  appShellMcpSessionOpened: (session) => `Sitzung vom Assistenten geöffnet: ${session}`,
  appShellMcpSessionClosed: (session) => `Sitzung vom Assistenten geschlossen: ${session}`,
  // The text shows the size before the number of blocks, the reverse of the parameter order. 3
  // chunks and 12 kilobytes give "(12 KB in 3 Blöcken)". The plural is the dative "Blöcken"
  // because it follows "in".
  appShellMcpFileWritten: (path, chunks, kilobytes) =>
    `Der Assistent hat ${path} geschrieben (${kilobytes} KB in ${chunks} ${chunks > 1 ? 'Blöcken' : 'Block'})`,
  appShellMcpActivity: (activity) => `Assistent: ${activity}`,
  appStorePage: 'App Store',

  quitTitle: 'Aktive Sitzungen',
  // 1 gives "1 aktive Sitzung" and 2 gives "2 aktive Sitzungen"; the adjective is the same in
  // both.
  quitMessage: (sessions) => `${sessions} aktive Sitzung${sessions > 1 ? 'en' : ''}`,
  quitDetail: 'Beim Beenden werden alle SSH-, RDP- und Terminal-Sitzungen geschlossen.',
  quitButton: 'Beenden',

  crashTitle: 'In Tolvix ist ein Problem aufgetreten',
  crashMessage: 'Das Fenster muss neu geladen werden. Aktive Sitzungen werden geschlossen.',
  crashReloadButton: 'Neu laden',

  // The panel's name is the subject of a singular verb. "Dieser Bereich" below fits the same place
  // when there is no name.
  errorBoundaryTitle: (panel) => `${panel} funktioniert nicht mehr`,
  errorBoundaryDefaultLabel: 'Dieser Bereich',
  errorBoundaryDesc:
    'Der Rest von Tolvix läuft weiter. Laden Sie den Bereich neu, um es erneut zu versuchen.',
  errorBoundaryReload: 'Bereich neu laden',

  notifSessionDisconnected: 'Sitzung getrennt',
  notifTransferComplete: 'Übertragung abgeschlossen',
  notifVncConnectionError: (error) => `VNC-Verbindungsfehler: ${error}`,
  toastConnectedTo: (name) => `Verbunden mit ${name}`,
  toastConnectionFailedTo: (name) => `Verbindung zu ${name} fehlgeschlagen`,
  toastRdpConnectionFailedTo: (name) => `RDP-Verbindung zu ${name} fehlgeschlagen`,
  // Noun and verb have to change together, so both endings sit in one branch: "1 Sitzung konnte",
  // "2 Sitzungen konnten".
  toastRestoreFailedCount: (sessions) =>
    `${sessions} Sitzung${sessions > 1 ? 'en konnten' : ' konnte'} nicht wiederhergestellt werden`,
};
