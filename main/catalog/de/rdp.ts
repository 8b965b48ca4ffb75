/*
 * Provides the German text of a remote desktop session, from connecting and certificate warnings
 * to the toolbar, live statistics and paste limits. Two small formatters at the top turn numbers
 * into German notation, and the statistics and paste messages call them while building their
 * sentences. Measurements arrive as raw numbers and leave as finished text, so callers should not
 * format them first. The functions keep no state and can be called in any order.
 */
import type { RdpTexts } from '../fr/rdp.ts';

/**
 * Keeps at most one decimal and drops a trailing zero, with a comma as decimal sign: 12.34 becomes
 * “12,3”, 5 stays “5”, and 1234.56 becomes “1.234,6”. The unit is not included, so each caller
 * writes “ms” itself.
 */
const milliseconds = (value: number) => value.toLocaleString('de-DE', { maximumFractionDigits: 1 });
/**
 * Groups thousands with a dot, so 12500 reads “12.500”. The result is display text and must not be
 * compared or parsed as a number; callers below test the raw value for the plural instead.
 */
const count = (value: number) => value.toLocaleString('de-DE');

/**
 * The annotation makes the compiler check the keys and infer the parameter types of the functions,
 * which is why their parameters carry no types of their own.
 */
export const rdp: RdpTexts = {
  rdpConnectingMessage: 'Verbindung zum Remotedesktop wird aufgebaut…',
  rdpConnecting: 'RDP-Verbindung wird aufgebaut…',
  // Only the attempt is passed in. The total of 5 is part of the sentence, so it does not follow a
  // retry limit changed elsewhere, unlike the SSH counterpart, which receives its maximum as an
  // argument.
  rdpReconnectingProgress: (attempt) => `Verbindung wird wiederhergestellt… (Versuch ${attempt}/5)`,
  rdpReconnect: 'Erneut verbinden',
  rdpDisconnected: 'Vom RDP-Server getrennt',
  rdpConnectionInterrupted: 'Die Verbindung zum Remotedesktop wurde unterbrochen.',
  rdpVideoStreamLost: 'Verbindung zum Videostream verloren',
  rdpConnectionFailedToProfile: (profile) => `RDP-Verbindung zu ${profile} fehlgeschlagen`,
  rdpSessionEndedTitle: 'RDP-Sitzung beendet',
  rdpSessionEndedMsg: 'Die RDP-Sitzung wurde geschlossen.',
  rdpSessionReopen: 'Sitzung wieder öffnen',
  rdpSessionReopening: 'Sitzung wird wieder geöffnet…',
  rdpSessionReopenFailedTitle: 'Die Sitzung konnte nicht wieder geöffnet werden',

  rdpCertChangedTitle: 'Das Zertifikat des Servers hat sich geändert',
  // The host opens the sentence, so it is inserted without an article or quotation marks. The text
  // says the connection was already refused, so it fits only after the refusal, not as a question
  // asked beforehand.
  rdpCertChangedBody: (host) =>
    `${host} weist sich nicht mehr mit der Identität der letzten Verbindung aus. Die Verbindung wurde abgelehnt: RDP übergibt das Passwort an den Server, ein unbekannter Server darf es daher nicht erhalten.`,
  rdpCertSubject: 'Vorgelegt von',
  rdpCertIssuer: 'Ausgestellt von',
  rdpCertOldSubject: 'Bisher vorgelegt von',
  rdpCertOldFingerprint: 'Bekannter Fingerabdruck',
  rdpCertNewFingerprint: 'Vorgelegter Fingerabdruck',
  rdpCertSameIdentity:
    'Die Namen im Zertifikat sind dieselben wie bisher. Das ist nach einer Erneuerung normal, doch Namen lassen sich auch kopieren.',
  rdpCertDifferentIdentity:
    'Nichts verbindet dieses Zertifikat mit dem der letzten Verbindung: Es kann sich um einen anderen Server handeln.',
  rdpCertChangedAdvice:
    'Wenn der Server gerade neu installiert oder sein Zertifikat erneuert wurde, können Sie fortfahren. Brechen Sie im Zweifel ab und lassen Sie sich den Fingerabdruck vom Administrator bestätigen.',

  rdpLegacyTitle: 'Dieser Server lehnt moderne Protokolle ab',
  rdpLegacyBody: (host) =>
    `${host} hat weder NLA noch TLS akzeptiert. Möglicherweise beherrscht er nur die alte RDP-Sicherheitsschicht aus der Zeit vor TLS.`,
  rdpLegacyDetail:
    'Diese Schicht weist die Identität des Servers nicht nach, und ihre Verschlüsselung ist schwach: Jemand im Netzwerk könnte die Sitzung mitlesen, auch das Passwort.',
  rdpLegacyAdvice:
    'Fahren Sie nur fort, wenn Sie den Server kennen und dem Netzwerk vertrauen. Tolvix merkt sich diese Entscheidung für das Profil.',
  rdpLegacyConnectAnyway: 'Trotzdem verbinden',
  rdpLegacyAllowedLabel: 'Alte RDP-Sicherheit zulassen',
  rdpLegacyAllowedHint:
    'Für alte Server ohne NLA und TLS. Die Identität des Servers wird nicht geprüft, und die Verschlüsselung ist schwach.',

  rdpCtrlAltDelButton: 'Strg+Alt+Entf',
  rdpCtrlAltDel: 'Strg+Alt+Entf senden',
  rdpWinKey: 'Windows-Taste',
  rdpWinKeyMac: 'Windows-Taste (auf dem Mac: Cmd+Alt = Win)',
  rdpWinRButton: 'Win+R',
  rdpWinLButton: 'Win+L',
  rdpWinL: 'Remotecomputer sperren',
  rdpWinTabButton: 'Win+Tab',
  rdpWinTab: 'Taskansicht',
  rdpWinDButton: 'Win+D',
  rdpWinEButton: 'Win+E',
  rdpTaskManager: 'Task-Manager',
  rdpFullscreen: 'Vollbild',
  rdpExitFullscreen: 'Vollbild beenden',
  rdpFullscreenFallback: 'Vollbild',
  rdpExitFullscreenFallback: 'Vollbild beenden',
  rdpPinToolbar: 'Symbolleiste anheften',
  rdpDetachToolbar: 'Symbolleiste lösen',

  rdpQuality: 'Qualität',
  rdpQualityHigh: 'Hoch',
  rdpQualityBalanced: 'Ausgewogen',
  rdpQualityLow: 'Niedrig',
  rdpResolution: 'Auflösung',
  rdpResolutionAuto: 'Automatisch (an Fenster anpassen)',
  rdpEnableAdaptiveQuality: 'Automatische Qualität einschalten',
  rdpDisableAdaptiveQuality: 'Automatische Qualität ausschalten',
  rdpQualityReducedTitle: 'Qualität verringert',
  rdpQualityReducedMsg: 'Das Bild kommt nicht nach, die Qualität wurde automatisch verringert',
  rdpQualityRestoredTitle: 'Qualität erhöht',
  rdpQualityRestoredMsg: 'Das Bild läuft flüssig, die Qualität wurde automatisch erhöht',

  rdpNetStatsTooltip: 'Empfangene Datenrate und Bilder pro Sekunde',
  rdpStatsTitle: 'Letzte Sekunde',
  // The two nouns are inflected independently, each from its own raw number: 1200 updates in 1
  // burst gives “Server: 1.200 Aktualisierungen in 1 Schub”, while 1 update in 2 bursts would give
  // “1 Aktualisierung in 2 Schüben”. “Schüben” is the dative plural required after “in”.
  rdpStatsServer: (updates, bursts) =>
    `Server: ${count(updates)} Aktualisierung${updates > 1 ? 'en' : ''} in ${count(bursts)} ${bursts > 1 ? 'Schüben' : 'Schub'}`,
  // The label stands before the numbers, so no plural form depends on them. The values are
  // inserted without thousands separators.
  rdpStatsEncoded: (frames, fullScreen, midBurst) =>
    `Kodierte Bilder: ${frames} (Vollbild: ${fullScreen}, mitten im Schub: ${midBurst})`,
  rdpStatsDrawn: (frames) => `Angezeigte Bilder: ${frames}`,
  // Both durations are in milliseconds, average first. As both parameters are plain numbers,
  // swapping them would compile and merely show the wrong figures; the same order applies to the
  // two functions that follow.
  rdpStatsWait: (average, maximum) =>
    `Erste Aktualisierung → Aufnahme: ${milliseconds(average)} ms, max. ${milliseconds(maximum)} ms, Schub eingerechnet`,
  rdpStatsAfterLast: (average, maximum) =>
    `Letzte Aktualisierung → Aufnahme: ${milliseconds(average)} ms, max. ${milliseconds(maximum)} ms`,
  rdpStatsEncode: (average, maximum) =>
    `Kodierung: ${milliseconds(average)} ms, max. ${milliseconds(maximum)} ms`,
  // Expects a value already divided by the number of frames; nothing is averaged here. For
  // example, 3.26 gives “3,3 ms pro Bild”.
  rdpStatsDecode: (perFrame) => `Dekodierung: ${milliseconds(perFrame)} ms pro Bild`,
  // Formats the number itself because this figure is shown in whole milliseconds, where the shared
  // helper would keep a decimal: 41.6 becomes “42 ms”. The caller must supply the bound that holds
  // for 95 % of the frames, since the sentence only states it.
  rdpStatsDelay: (delay) =>
    `Anzeigeverzögerung: höchstens ${delay.toLocaleString('de-DE', { maximumFractionDigits: 0 })} ms bei 95 % der Bilder`,
  rdpStatsRefused: (frames) => `Wegen voller Warteschlange verworfene Bilder: ${frames}`,

  rdpPasteTooLongTitle: 'Text zu lang zum Tippen',
  // The sentence names the limit before the length, the reverse of the parameter order. Both are
  // numbers, so a mix-up would pass the type check; a length of 12500 with a limit of 5000 must
  // read “höchstens 5.000 Zeichen” and then “12.500”.
  rdpPasteTooLongMsg: (length, limit) =>
    `Die Zwischenablage der Sitzung antwortet nicht, und Tolvix tippt stattdessen höchstens ${count(limit)} Zeichen. Dieser Text hat ${count(length)}.`,
  rdpPasteTooLargeTitle: 'Text zu lang zum Einfügen',
  // Takes the same parameters as the message above, but here the length comes first in the
  // sentence as well.
  rdpPasteTooLargeMsg: (length, limit) =>
    `Dieser Text hat ${count(length)} Zeichen; höchstens ${count(limit)} sind möglich.`,

  rdpAssistantDriving: 'Der Assistent steuert diese Sitzung',
  rdpAssistantStop: 'Stoppen',
  rdpAssistantStopped: 'Steuerung durch den Assistenten gestoppt',
  rdpAssistantResume: 'Wieder zulassen',
  rdpAssistantResumeError: 'Der Assistent konnte nicht wieder zugelassen werden',

  rdpPortDefault: 'Standardport',
  rdpDefaultPortDesc: 'Wird beim Erstellen eines RDP-Profils vorgeschlagen',
  rdpGfx: 'GFX-Grafikmodus (experimentell)',
  rdpGfxDesc:
    'Der Anzeigemodus neuerer RDP-Clients: Windows sendet seine Bilder in dem Takt, in dem Tolvix sie anzeigt. Kommt kein Bild an, kehrt Tolvix zum klassischen Modus zurück. Gilt für neue Verbindungen.',
};
