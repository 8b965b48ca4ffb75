/*
 * Holds the German texts for the MCP server that lets AI assistants use the user's sessions and
 * files. One group labels the settings: access scope, autonomy, local folders, port, token and
 * client setup. Another reports how remote commands, jobs and sessions ended, including cases
 * where the outcome is unknown. Functions fill in counts, limits, job ids and signals; the caller
 * decides which state applies.
 */
import type { McpTexts } from '../fr/mcp.ts';

/**
 * Several values here are literal and must survive translation: the config paths, the keys
 * mcpServers and env, and the tool names in mcpExecPromoted. The {path} in mcpDesktopPromptIntro
 * is ordinary text in a quoted string, not a template slot, so the caller has to replace it. That
 * prompt is written in the user's voice ("meiner Konfiguration") because it is meant to be pasted
 * into an AI chat.
 */
export const mcp: McpTexts = {
  mcpFolderMissing:
    'Ordner nicht gefunden. Wurde er umbenannt oder gelöscht? Dieser Ausschluss betrifft keinen Server mehr.',
  mcpAllowConnect: 'Assistent darf Sitzungen öffnen',
  mcpAllowConnectDesc:
    'Der Assistent verbindet sich selbst mit den Servern in seinem Zugriffsbereich und nutzt dabei die gespeicherten Anmeldedaten.',
  mcpAllowConnectWarning:
    'Der Assistent kann auf jedem dieser Server selbst eine Sitzung öffnen. Schließen Sie die Server aus, die er nie erreichen soll.',
  mcpRdpControl: 'Assistent darf Windows-Sitzungen sehen und steuern (RDP)',
  mcpRdpControlDesc:
    'In den RDP-Sitzungen, die Sie geöffnet haben, sieht der Assistent den Bildschirm, klickt und tippt. Sie können ihn jederzeit im Tab stoppen.',
  mcpLocalFoldersPanelTitle: 'Ordner für den Assistenten freigeben',
  mcpLocalFoldersPanelMessage:
    'Wählen Sie einen Ordner, in dem der Assistent bei seinen Übertragungen Dateien lesen und schreiben darf.',
  mcpLocalFoldersPanelButton: 'Freigeben',
  mcpLocalFoldersErrNotKept:
    'macOS hat den Zugriff auf diesen Ordner nicht beibehalten. Versuchen Sie es erneut.',
  mcpLocalFoldersErrTooBroad:
    'Dieser Ordner enthält Ihren Benutzerordner und die anderer Benutzer. Wählen Sie Ihren Benutzerordner oder einen Ordner darin.',
  // The limit comes from the caller, so the text follows if it changes: 10 gives "Höchstens 10
  // Ordner". "Ordner" has the same form in singular and plural, which lets the sentence work for a
  // limit of 1 as well.
  mcpLocalFoldersErrTooMany: (limit) =>
    `Höchstens ${limit} Ordner. Entfernen Sie einen, bevor Sie einen weiteren hinzufügen.`,
  mcpLocalFoldersTitle: 'Ordner auf diesem Mac',
  mcpLocalFoldersDesc:
    'Bei seinen Übertragungen liest und schreibt der Assistent im Ordner „Downloads“ und in den hier freigegebenen Ordnern.',
  mcpLocalFoldersAdd: 'Ordner freigeben…',
  mcpLocalFoldersRemove: 'Entfernen',
  // Names the folder, unlike the bare mcpLocalFoldersRemove, so that the remove controls of
  // several folders can be told apart. German puts the verb last, hence the folder comes first:
  // "Projekte entfernen".
  mcpLocalFoldersRemoveLabel: (folder) => `${folder} entfernen`,
  mcpLocalFoldersEmpty: 'Kein Ordner freigegeben: nur „Downloads“.',
  mcpLocalFoldersRenew: 'Zugriff erneuern',
  // The adjective changes here, not the noun, because "Server" is the same in singular and plural:
  // 1 gives "1 erreichbarer Server", 4 gives "4 erreichbare Server". mcpReachableNone is the
  // fuller text for a user who has no SSH or SFTP profile yet.
  mcpReachableCount: (count) => `${count} ${count > 1 ? 'erreichbare' : 'erreichbarer'} Server`,
  mcpReachableNone:
    'Noch kein SSH- oder SFTP-Profil. Die Profile, die Sie erstellen, sind erreichbar, sofern Sie sie hier nicht ausschließen.',
  mcpScopeRule:
    'Dazu gehören alle Ihre SSH- und SFTP-Profile, auch neue, solange Sie sie nicht ausschließen.',
  mcpRemoveServer: 'Server ausschließen…',
  // Says "Einträge" rather than "Server" because an exclusion can also be a folder, which may
  // cover many servers: 1 gives "1 Eintrag ausgeschlossen", 3 gives "3 Einträge ausgeschlossen".
  mcpRemovedCount: (count) => `${count} ${count > 1 ? 'Einträge' : 'Eintrag'} ausgeschlossen`,
  mcpNothingRemoved: 'Kein Server ausgeschlossen',
  mcpPickerSearch: 'Server oder Ordner suchen…',
  // Marks a search result as a folder and shows how many servers excluding it would affect, for
  // example "Ordner, 5 Server". No plural choice is needed for "Server".
  mcpPickerFolder: (servers) => `Ordner, ${servers} Server`,
  mcpPickerNone: 'Keine Treffer.',
  mcpRestoreAll: 'Alle wieder zulassen',
  mcpFolderHint:
    'Wenn Sie einen Ordner ausschließen, gilt das auch für Server, die Sie ihm später hinzufügen.',
  // Reports three facts together: the limit passed, the output is incomplete, and the command may
  // still be running. The last one matters because a timeout on this side doesn't prove that the
  // remote process stopped, so repeating the command could run it twice. Keep that warning in any
  // rewording; mcpJobLostAttached and mcpExecInterruptedUnconfirmed carry it for the same reason.
  mcpExecTimedOut: (milliseconds) =>
    `Zeitüberschreitung nach ${milliseconds} ms, unvollständige Ausgabe, der Befehl läuft möglicherweise noch auf dem Server`,
  mcpExecTruncatedCode: 'unbekannt (Ausgabe an der Obergrenze abgeschnitten, Kanal geschlossen)',
  mcpJobLostAttached:
    'Der SSH-Kanal wurde vor dem Ende des Befehls getrennt: Das Ergebnis ist unbekannt, und der Befehl läuft möglicherweise noch auf dem Server.',
  mcpJobLostDetached:
    'Der Prozess ist ohne Exit-Code verschwunden: Er wurde beendet, oder der Server wurde neu gestartet.',
  mcpJobAttachedNote: 'Der Befehl wird über seinen SSH-Kanal verfolgt: Bricht die Sitzung ab, endet auch er.',
  // Differs from mcpExecTimedOut in that the command lives on as a job, so the text must carry its
  // jobId and what to do next. ssh_job_status and ssh_job_cancel are names the assistant has to
  // use exactly, so they stay untranslated. The entry starts in lower case, as a fragment rather
  // than a sentence; mcpExecTruncatedCode, mcpExecNoExitStatus and the mcpSessionEnd texts do the
  // same.
  mcpExecPromoted: (milliseconds, jobId) =>
    `läuft nach ${milliseconds} ms noch, unvollständige Ausgabe unten. Der Befehl läuft unter der jobId ${jobId} weiter: ssh_job_status für den Rest, ssh_job_cancel zum Abbrechen`,
  mcpExecNoExitStatus:
    'unbekannt (Kanal ohne Exit-Code geschlossen: Die Verbindung ist abgebrochen, oder der Server sendet keinen)',
  // "keiner" answers the question of the exit code: a process killed by a signal has no normal
  // one. With SIGKILL the text reads "keiner, Befehl durch Signal SIGKILL beendet". The
  // neighbouring texts say "unbekannt" instead, for cases where a code may exist but didn't
  // arrive; keep the two words distinct.
  mcpExecSignal: (signal) => `keiner, Befehl durch Signal ${signal} beendet`,
  mcpExecInterrupted: 'unbekannt, Befehl vom Benutzer in Tolvix abgebrochen',
  mcpExecInterruptedUnconfirmed:
    'unbekannt, Befehl vom Benutzer in Tolvix abgebrochen. Achtung: Der Server hat den Abbruch nicht bestätigt, der Befehl läuft möglicherweise noch',
  mcpJobCancelUnconfirmed:
    'Der Server hat den Abbruch nicht bestätigt: Der Befehl läuft möglicherweise noch.',
  mcpSessionEndLost: 'Verbindung verloren, automatische Wiederverbindung aufgegeben',
  mcpSessionEndExit: 'die Shell auf dem Server wurde beendet',
  mcpSessionEndClosed: 'in der App geschlossen',
  mcpTitle: 'MCP-Server',
  mcpDesc: 'Gibt KI-Assistenten auf diesem Computer Zugriff auf Ihre Sitzungen und Dateien.',
  mcpEnabled: 'MCP-Server einschalten',
  mcpEnabledDesc: 'KI-Assistenten auf diesem Computer können Ihre SSH-Sitzungen und Dateien nutzen.',
  mcpPort: 'Port',
  mcpPortDesc: 'Lokaler Port des Servers, 1024 bis 65535',
  mcpToken: 'Zugriffstoken (Bearer)',
  mcpTokenDesc: 'Damit weist sich jeder KI-Client beim Verbinden aus',
  mcpTokenCopy: 'Kopieren',
  mcpTokenRegen: 'Neu erzeugen',
  mcpTokenRegenConfirm: 'Bestätigen?',
  mcpRunning: 'Aktiv',
  mcpStopped: 'Gestoppt',
  mcpConfigClaudeCode: 'Claude Code: CLI und IDE-Erweiterung',
  mcpConfigDesktop: 'Claude Desktop (eigenständige App): SSE über mcp-remote',
  mcpConfigSSE: 'Anderer SSE-Client',
  mcpPathClaudeCode:
    '~/.claude.json (NICHT ~/.claude/settings.json, das Berechtigungen regelt und nicht MCP)',
  mcpPathCursor: '~/.cursor/mcp.json',
  mcpPathClaudeDesktop: '~/Library/Application Support/Claude/claude_desktop_config.json',
  mcpHintClaudeCodeCli: 'Befehlszeile: fügt den Server für alle Ihre Projekte hinzu',
  mcpDesktopPromptLabel: 'Prompt zum Einfügen in eine KI',
  mcpDesktopPromptIntro:
    'Fügen Sie diesen MCP-Server meiner Konfiguration von Claude Desktop in der Datei {path} hinzu. Ergänzen Sie ihn im vorhandenen Schlüssel mcpServers (ohne meine anderen Server zu entfernen) und übernehmen Sie seine Argumente und seinen env-Block unverändert:',
  mcpAutoConfig: 'Tolvix richtet die KI-Clients, die es auf diesem Computer erkennt, selbst ein.',
  mcpExtensionTitle: 'Erweiterung für Claude Desktop',
  mcpExtensionDesc: 'Fügt Tolvix zu Claude Desktop hinzu, ohne dass Sie eine Datei bearbeiten müssen.',
  mcpExtensionButton: 'Erweiterung installieren',
  mcpExtensionOpened: 'Erweiterung geöffnet',
  mcpExtensionOpenedDetail: 'Schließen Sie die Installation in Claude Desktop ab.',
  mcpExtensionMissing: 'Die Erweiterung wurde in der App nicht gefunden.',
  mcpTabServer: 'Server',
  mcpTabScope: 'Zugriffsbereich',
  mcpTabClients: 'Clients',
  mcpAdvanced: 'Erweitert: Port, Token',
  mcpSensitive: 'Vorsicht',
  mcpStoppedHint:
    'Server gestoppt: Kein Assistent kann Ihre Sitzungen erreichen. Schalten Sie ihn ein, um den Zugriffsbereich festzulegen und einen Client zu verbinden.',
  // The arrow is part of the label, and the count lets the user see the size of the scope before
  // opening it: 12 gives "Zugriffsbereich verwalten (12 Server) →".
  mcpManageScopeLink: (servers) => `Zugriffsbereich verwalten (${servers} Server) →`,
  mcpScopeWithoutAutonomy:
    'Der Assistent öffnet selbst keine Sitzungen: Auf diesen Servern nutzt er die, die Sie geöffnet haben.',
  mcpAutonomyLink: 'Autonomie festlegen →',
  mcpSectionExclusions: 'Server im Zugriffsbereich des Assistenten',
  mcpSectionManual: 'Client verbinden',
  mcpHelpEnable:
    'Der Server ist nur auf diesem Computer erreichbar (127.0.0.1) und antwortet nur Programmen, die sein Token haben.',
  mcpHelpAutonomy:
    'Ist diese Option ausgeschaltet, nutzt der Assistent nur die Sitzungen, die Sie geöffnet haben. Beim Ausschalten werden die von ihm selbst geöffneten Sitzungen geschlossen.',
  mcpHelpPort: 'Ändern Sie ihn, wenn ein anderes Programm diesen Port bereits belegt.',
  mcpHelpToken:
    'Jedes Programm, das dieses Token hat, kann den Server nutzen. Ist es möglicherweise in falsche Hände geraten, erzeugen Sie es neu: Das alte gilt dann sofort nicht mehr.',
  mcpHelpScope: 'Der Zugriffsbereich umfasst alle Server, die der Assistent nutzen kann.',
  mcpHelpManual:
    'Die App-Store-Version kann keine Dateien anderer Apps bearbeiten: Kopieren Sie jede Konfiguration in die angegebene Datei.',
  mcpHelpManualAuto:
    'Claude Code, Cursor und Claude Desktop werden beim Start des Servers eingerichtet. Kopieren Sie für einen anderen Client eine Konfiguration in dessen Einstellungsdatei.',
  mcpManualConfig: 'Kopieren Sie für alle anderen eine der folgenden Konfigurationen.',
  mcpOpenFolder: 'Ordner öffnen',
  mcpCopyPath: 'Pfad kopieren',
  mcpPathCopied: 'Pfad in die Zwischenablage kopiert',
  mcpPortRestart: 'Um den Port zu ändern, muss der Server neu gestartet werden.',
  mcpClientsRestart: 'Die KI-Clients müssen neu gestartet werden, um die Konfiguration zu erkennen.',
  mcpSecurityWarning:
    'Jedes lokale Programm mit diesem Token kann Befehle auf Ihren SSH-Servern ausführen und Ihre Dateien lesen und schreiben. Schalten Sie MCP nur ein, wenn Sie den Programmen auf diesem Computer vertrauen.',
  mcpStartError: 'Der MCP-Server konnte nicht gestartet werden',
  mcpStopError: 'Der MCP-Server konnte nicht gestoppt werden',
  mcpRegenError: 'Das Token konnte nicht neu erzeugt werden',
};
