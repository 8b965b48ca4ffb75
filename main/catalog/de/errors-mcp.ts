/*
 * Provides the German error messages for tools through which an AI assistant works with sessions,
 * files, background jobs and remote desktops. Many address the assistant itself: they name the
 * tool or parameter to use next, or say that nothing was written. Others explain what the user
 * must allow in the app. Functions insert values supplied by the caller, and checks and limits are
 * applied before a text is chosen.
 */
import type { ErrorsMcpTexts } from '../fr/errors-mcp.ts';

/**
 * Tool and parameter names such as sftp_mkdir, sessionId or replaceAll are identifiers that the
 * assistant has to repeat exactly, so they stay untranslated inside the German sentences.
 */
export const errorsMcp: ErrorsMcpTexts = {
  errMcpSessionIdCommandRequired: 'sessionId und command sind erforderlich',
  errMcpProfileIdRequired: 'profileId ist erforderlich',
  errMcpSessionIdRequired: 'sessionId ist erforderlich',
  // Sends the decision to a person in the app and offers the assistant no way to accept the
  // fingerprint itself. Keep that when rewording, as a hint at a shortcut would contradict the
  // rule stated in the text.
  errMcpHostKeyUnknown: (host, port) =>
    `Unbekannter Host-Schlüssel für ${host}:${port}. Einen Fingerabdruck muss immer ein Mensch bestätigen: Verbinden Sie sich einmal in der App und versuchen Sie es dann erneut.`,
  // Unlike an unknown key, a changed one is reported as a refused connection, and the server must
  // be checked before another attempt.
  errMcpHostKeyChanged: (host, port) =>
    `Der Host-Schlüssel von ${host}:${port} hat sich seit der letzten Verbindung geändert. Verbindung abgelehnt. Prüfen Sie den Server in der App, bevor Sie es erneut versuchen.`,
  errMcpTouchIdRefused:
    'Bestätigung mit Touch ID fehlgeschlagen: Der Assistent konnte die Sitzung nicht öffnen.',
  errMcpSessionNotOwned:
    'Diese Sitzung wurde vom Benutzer geöffnet und kann nur in der App geschlossen werden.',
  errMcpProfileNotSsh: 'Dieses Profil ist keine SSH- oder SFTP-Verbindung.',
  errMcpConnectNotAllowed:
    'Der Assistent darf keine Sitzungen öffnen. Schalten Sie „Assistent darf Sitzungen öffnen“ unter Einstellungen › MCP ein.',
  errMcpProfileNotAllowed:
    'Dieser Server ist vom Zugriff des Assistenten ausgeschlossen. Wieder zulassen lässt er sich unter Einstellungen › MCP in der Serverliste.',
  errMcpUnavailable: 'Der MCP-Server ist nicht verfügbar.',
  errMcpConnectFailed: 'Die Verbindung ist fehlgeschlagen.',
  errMcpAppLocked: 'Tolvix ist gesperrt. Entsperren Sie die App, damit der Assistent weiterarbeiten kann.',
  errMcpLocalPathDenied: (path) =>
    `Zugriff verweigert: ${path} ist für den Assistenten gesperrt, ebenso wie der Datenordner von Tolvix und die versteckten Ordner im Benutzerordner. Verwenden Sie einen sichtbaren Ordner, etwa Dokumente oder Downloads.`,
  // Built in two steps because the folder sentence depends on the list, while the text around it
  // is the same in both cases.
  errMcpLocalFolderNotAuthorized: (path, allowedFolders) => {
    // An empty list gets its own sentence, as joining it would leave "Freigegebene Ordner: ."
    // behind. With ~/a and ~/b the result is "Freigegebene Ordner: ~/a, ~/b."
    const folders =
      allowedFolders.length > 0
        ? `Freigegebene Ordner: ${allowedFolders.join(', ')}.`
        : 'Noch ist kein Ordner freigegeben.';
    return `Tolvix hat keinen Zugriff auf ${path}. In der Version aus dem Mac App Store liest und schreibt der Assistent nur im Ordner „Downloads“ (~/Downloads) und in den Ordnern, die der Benutzer für ihn freigegeben hat (Einstellungen › MCP › Ordner auf diesem Mac). ${folders} Verwenden Sie einen davon oder bitten Sie den Benutzer, diesen Ordner freizugeben.`;
  },
  errMcpNoWindow:
    'Es ist kein Tolvix-Fenster geöffnet, daher kann die Sitzung nicht angezeigt werden. Öffnen Sie die App und versuchen Sie es dann erneut.',
  errMcpSessionIdRemotePathRequired: 'sessionId und remotePath sind erforderlich',
  errMcpRemoteTildeUser: 'Die Kurzform ~benutzer wird nicht aufgelöst. Geben Sie einen absoluten Pfad an.',
  errMcpEditOldStringRequired: 'oldString ist erforderlich und darf nicht leer sein.',
  errMcpEditNoop: 'oldString und newString sind identisch: Es gibt nichts zu ändern.',
  errMcpEditNotUtf8: 'Diese Datei ist kein UTF-8-Text. Eine Bearbeitung würde sie beschädigen.',
  // The closing sentence tells the assistant that the file is unchanged, so it can retry with
  // other text without reading back a partial edit.
  errMcpEditNotFound: (path) => `Text in ${path} nicht gefunden. Es wurde nichts geschrieben.`,
  // Reports how often the text occurs and gives both ways out: more surrounding text to single out
  // one place, or replaceAll to change every match.
  errMcpEditAmbiguous: (matches) =>
    `Text ${matches}-mal gefunden. Machen Sie ihn mit umgebendem Text eindeutig oder setzen Sie replaceAll auf true. Es wurde nichts geschrieben.`,
  errMcpReadIsDirectory: 'Dieser Pfad ist ein Ordner. Verwenden Sie sftp_list.',
  errMcpRmdirNotEmpty:
    'Der Ordner ist nicht leer. Setzen Sie recursive auf true, um seinen Inhalt zu löschen.',
  // Only the size carries a unit in the template; the limit is inserted bare, so its form is up to
  // the caller. errMcpChunkTooLarge follows the same pattern.
  errMcpFileTooLarge: (size, limit) => `Datei zu groß (${size} Byte, Grenze: ${limit})`,
  errMcpContentTooLarge: (limit) =>
    `Inhalt zu groß (Grenze: ${limit} Byte): Verwenden Sie sftp_write_file_chunk oder sftp_write_from_local_path.`,
  errMcpBase64DataRequired: 'base64Data ist erforderlich und darf nicht leer sein.',
  // Counts characters of the encoded text, not file bytes. Base64 turns 3 bytes into 4 characters,
  // so 3,000,000 bytes become 4,000,000 characters.
  errMcpBase64TooLarge: (length) =>
    `base64Data ist zu lang (${length} Zeichen): Senden Sie die Datei in mehreren Blöcken.`,
  errMcpBase64Invalid: 'base64Data ist ungültig (enthält Zeichen, die nicht zu Base64 gehören)',
  errMcpChunkTooLarge: (size, limit) => `Block zu groß (${size} Byte, Grenze: ${limit})`,
  errMcpSessionLocalRemoteRequired: 'sessionId, localPath und remotePath sind erforderlich',
  errMcpNotAFile: (path) => `${path} ist keine Datei`,
  errMcpCwdInvalid: 'cwd muss der Pfad eines Ordners auf dem Server sein, in einer einzigen Zeile.',
  errMcpEnvInvalid:
    'env muss ein Objekt sein: Namen aus Buchstaben, Ziffern und „_“, die nicht mit einer Ziffer beginnen, und Werte vom Typ Text, Zahl oder Wahrheitswert.',
  errMcpCwdMissing: (folder) =>
    `Der Ordner ${folder} existiert auf dem Server nicht oder ist nicht zugänglich: Der Befehl wurde nicht gestartet.`,
  // An empty answer from the server is replaced by "keine", so the sentence never ends after the
  // colon. errMcpJobStatusFailed does the same.
  errMcpJobStartFailed: (serverAnswer) =>
    `Der Hintergrundauftrag konnte nicht gestartet werden: Er braucht eine POSIX-Shell (sh) auf dem Server und einen beschreibbaren Benutzerordner. Antwort des Servers: ${serverAnswer || 'keine'}`,
  // Makes clear that the job goes on running on the server, so the assistant should reconnect and
  // ask again rather than start the command a second time.
  errMcpJobNoSession: (profileId) =>
    `Auf dem Server dieses Auftrags ist keine Sitzung geöffnet. Öffnen Sie mit ssh_connect (profileId ${profileId}) eine neue und rufen Sie dieses Tool dann erneut auf: Der Auftrag läuft auf dem Server weiter.`,
  errMcpJobStatusFailed: (serverAnswer) =>
    `Der Status des Auftrags konnte nicht gelesen werden. Antwort des Servers: ${serverAnswer || 'keine'}`,
  // Suggests adding the sessionId of an open session on the same server, because after a restart
  // of the app the jobId alone may not be enough to find the job.
  errMcpJobUnknown: (jobId) =>
    `Unbekannter Auftrag: ${jobId}. Wurde Tolvix seit dem Start des Auftrags neu gestartet, versuchen Sie es erneut mit jobId und sessionId, einer offenen Sitzung auf demselben Server.`,
  errMcpJobCommandRequired: 'sessionId und command sind erforderlich.',
  // Carries reason, server and profileId together so the assistant can reopen the session with
  // ssh_connect without looking anything up first.
  errMcpSessionGone: (reason, server, profileId) =>
    `Diese Sitzung ist geschlossen (${reason}). Server: ${server}. Öffnen Sie sie mit ssh_connect, profileId ${profileId}, erneut.`,
  // For a session that is still being restored: waiting comes first and ssh_connect is only the
  // second choice, in contrast to errMcpSessionGone.
  errMcpSessionReconnecting: (profileId) =>
    `Die Sitzung wird automatisch wiederhergestellt und war nicht rechtzeitig zurück. Versuchen Sie es in ein paar Sekunden erneut; kommt sie nicht zurück, verwenden Sie ssh_connect mit profileId ${profileId}.`,
  // Offers two remedies, creating the folder beforehand or passing createParents, and states that
  // no file was written.
  errMcpRemoteParentMissing: (folder) =>
    `Der Ordner ${folder} existiert auf dem Server nicht: Es wurde nichts geschrieben. Legen Sie ihn mit sftp_mkdir (recursive: true) an oder übergeben Sie createParents: true.`,
  // The hash of the data sent comes first and that of the data read back second. Both are shown in
  // full so they can be compared with a checksum made elsewhere.
  errMcpChecksumMismatch: (sent, readBack) =>
    `Die geschriebene Datei stimmt nicht mit der gesendeten überein (SHA-256 gesendet ${sent}, zurückgelesen ${readBack}). Senden Sie die Datei erneut.`,
  errMcpCopySameFile: 'Quelle und Ziel sind dieselbe Datei.',
  errMcpCopyArgsRequired: 'sourceSessionId, sourcePath, targetSessionId und targetPath sind erforderlich',
  errMcpLocalFileInaccessible: (detail) => `Auf die lokale Datei kann nicht zugegriffen werden: ${detail}`,
  // Leaves open whether the transfer ended long ago or never existed, since an unknown id doesn't
  // tell the two apart.
  errMcpTransferUnknown: (transferId) =>
    `Unbekannte Übertragung: ${transferId}. Sie ist vielleicht längst beendet oder hat nie existiert.`,
  // Names the background tool and the one for following its progress, so a file over the limit of
  // a synchronous call still has a way through.
  errMcpUseBackgroundUpload: (size, limit) =>
    `Die Datei hat ${size} Byte, ein synchroner Aufruf fasst höchstens ${limit}: Verwenden Sie sftp_upload_start, das sofort antwortet und sich mit sftp_transfer_status verfolgen lässt.`,
  errMcpSessionRemoteLocalRequired: 'sessionId, remotePath und localPath sind erforderlich',
  errMcpSessionPathsRequired: 'sessionId, oldPath und newPath sind erforderlich',
  errMcpUnknownTool: (tool) => `Unbekanntes Tool: ${tool}`,
  errMcpRdpControlOff:
    'Der Assistent darf Windows-Sitzungen weder sehen noch steuern. Schalten Sie „Assistent darf Windows-Sitzungen sehen und steuern (RDP)“ unter Einstellungen › MCP ein.',
  errMcpRdpSessionNotFound:
    'RDP-Sitzung nicht gefunden: Sie wurde geschlossen, oder diese Kennung gehört zu keiner RDP-Sitzung. Verwenden Sie rdp_list_sessions.',
  errMcpRdpStopped:
    'Der Benutzer hat den Assistenten in dieser Sitzung über die Leiste im Tab gestoppt. Dort kann er ihn wieder zulassen: Versuchen Sie es bis dahin nicht erneut.',
  // Coordinates count from 0, so the highest valid value is one below the size. A screenshot of
  // 1920 x 1080 gives x from 0 to 1919 and y from 0 to 1079.
  errMcpRdpCoordinates: (width, height) =>
    `Koordinaten außerhalb des Bildschirmfotos: x von 0 bis ${width - 1} und y von 0 bis ${height - 1}, in Pixeln des vollständigen Bildschirmfotos (rdp_screenshot ohne region).`,
  // Shows the full width and height without subtracting 1, because here they give the size of the
  // screenshot and not the last valid position.
  errMcpRdpRegion: (width, height) =>
    `Ungültiger Ausschnitt: x, y, width und height in Pixeln des vollständigen Bildschirmfotos (${width} x ${height}). Er beginnt innerhalb des Bildschirmfotos und misst auf jeder Seite mindestens ein Pixel.`,
  errMcpRdpCaptureFailed:
    'Kein Bildschirmfoto verfügbar: Die Sitzung hat noch nichts angezeigt oder wurde gerade geschlossen. Versuchen Sie es gleich noch einmal.',
  // The accepted names are spelled out in the text, so it has to be edited whenever a key is added
  // or removed. The rejected key is quoted to show which part of a combination failed.
  errMcpRdpKeyUnknown: (key) =>
    `Unbekannte Taste: „${key}“. Erlaubte Namen: ctrl, alt, shift, win, enter, tab, escape, space, backspace, delete, insert, home, end, pageup, pagedown, up, down, left, right, f1 bis f12, menu, printscreen oder ein einzelnes Zeichen, verbunden mit +.`,
  errMcpRdpKeysRequired:
    'keys ist erforderlich: eine Taste oder eine mit + verbundene Kombination, zum Beispiel ctrl+s oder enter, höchstens 64 Zeichen.',
  errMcpRdpClipboardUnavailable:
    'Die Zwischenablage dieser Sitzung hat den Text nicht angenommen (Anmeldebildschirm, oder die Umleitung ist durch eine Richtlinie gesperrt). Geben Sie ihn mit rdp_type ein.',
  // This limit is in bytes, while errMcpRdpTextTooLong counts characters. In UTF-8 "ä" is one
  // character but two bytes, so the two figures can't be compared directly.
  errMcpRdpClipboardTooLarge: (limit) => `Text zu groß für die Zwischenablage (Grenze: ${limit} Byte).`,
  errMcpRdpTextRequired: 'text ist erforderlich und darf nicht leer sein.',
  // Points to the clipboard route for long text: set it with rdp_clipboard_set, then paste with
  // ctrl+v, in that order.
  errMcpRdpTextTooLong: (limit) =>
    `Text zu lang zum Eintippen (Grenze: ${limit} Zeichen). Verwenden Sie rdp_clipboard_set und danach rdp_key mit ctrl+v.`,
  errMcpRdpButton: 'button muss left, right oder middle sein.',
  errMcpRdpDirection: 'direction muss up, down, left oder right sein.',
  // One text for several numeric parameters: the field name opens the sentence, and both bounds
  // are named as part of the range. "x", 0 and 10 give "x muss eine ganze Zahl von 0 bis 10 sein."
  errMcpRdpInteger: (field, min, max) => `${field} muss eine ganze Zahl von ${min} bis ${max} sein.`,
};
