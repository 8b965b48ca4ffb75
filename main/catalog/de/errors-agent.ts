/*
 * Turns SSH agent failures into German messages that state the cause and usually the next step.
 * Each function receives finished values such as socket path, agent name or key count and only
 * arranges them in a sentence. Many take the agent name last because it may be absent, and a small
 * helper then drops that part of the phrase. Several failures have separate variants for macOS or
 * for a known agent, and the caller must choose between them.
 */
import type { ErrorsAgentTexts } from '../fr/errors-agent.ts';

/**
 * The leading space belongs to the result, so templates put the call directly after the noun.
 * "Foo" gives "SSH-Agenten von Foo"; undefined or an empty name gives "SSH-Agenten" with no stray
 * gap.
 */
const ofAgent = (agent?: string) => (agent ? ` von ${agent}` : '');

export const errorsAgent: ErrorsAgentTexts = {
  // The agent is required here and shown in brackets, since the user has to know where to approve
  // the request.
  errAgentApprovalTimeout: (agent) =>
    `Zeitüberschreitung: Der SSH-Agent hat vergeblich auf Ihre Zustimmung oder eine Berührung Ihres Sicherheitsschlüssels gewartet (${agent}). Versuchen Sie es erneut und bestätigen Sie die Anfrage im Agenten.`,
  // The noun Schlüssel is the same in singular and plural, so the count needs no branch: both "1
  // Schlüssel" and "4 Schlüssel" are correct.
  errAgentChosenKeyAbsent: (agent, keys) =>
    `Der im Profil gewählte Schlüssel ist nicht im SSH-Agenten (${agent}, ${keys} Schlüssel). Fügen Sie ihn dem Agenten hinzu oder wählen Sie im Profil einen anderen.`,
  // The count changes article and verb, so the whole subject is switched, not just an ending. With
  // 3 keys the text starts "Die 3 Schlüssel im SSH-Agenten (…) haben", with 1 key "Der Schlüssel
  // im SSH-Agenten (…) hat"; the rest of the sentence fits both.
  errAgentKeysUnsupported: (agent, keys) =>
    `${keys > 1 ? `Die ${keys} Schlüssel im SSH-Agenten (${agent}) haben` : `Der Schlüssel im SSH-Agenten (${agent}) hat`} einen Typ, den Tolvix nicht verwenden kann. Fügen Sie dem Agenten einen Ed25519-, ECDSA- oder RSA-Schlüssel hinzu.`,
  errAgentSandboxDenied: (socket, agent) =>
    `Die App-Store-Version von Tolvix hat keinen Zugriff auf den SSH-Agenten${ofAgent(agent)}: Das System lässt es nicht zu. Socket: ${socket}`,
  // The list of usable agents is placed between a colon and a full stop without any formatting, so
  // it must already read as a list.
  errAgentSandboxDeniedUnlisted: (socket, knownAgents) =>
    `Die App-Store-Version von Tolvix hat keinen Zugriff auf diesen SSH-Agenten. Verwendbar sind: ${knownAgents}. Wählen Sie einen davon unter Einstellungen › Verbindung › SSH-Agent. Socket: ${socket}`,
  errAgentMacosTmpDenied: (socket) =>
    `macOS gibt der App-Store-Version von Tolvix keinen Zugriff auf den Ordner, in dem der macOS-Agent liegt. Wählen Sie einen anderen Agenten unter Einstellungen › Verbindung › SSH-Agent. Socket: ${socket}`,
  errAgentNotPermitted: (socket, agent) =>
    `Das System erlaubt Tolvix keinen Zugriff auf den SSH-Agenten${ofAgent(agent)}. Socket: ${socket}`,
  // Points to an agent that isn't running or a socket that is gone; errAgentNotListening is for a
  // socket on which nothing answers any more. The advice differs accordingly between starting and
  // restarting.
  errAgentSocketMissing: (socket, agent) =>
    `Der SSH-Agent${ofAgent(agent)} läuft nicht, oder sein Socket existiert nicht mehr. Starten Sie ihn und versuchen Sie es erneut. Socket: ${socket}`,
  errAgentNotListening: (socket, agent) =>
    `Der SSH-Agent${ofAgent(agent)} wurde beendet: Auf seinem Socket antwortet nichts mehr. Starten Sie ihn neu und versuchen Sie es erneut. Socket: ${socket}`,
  errAgentAccessDenied: (socket, agent) =>
    `Zugriff auf den SSH-Agenten${ofAgent(agent)} verweigert: Prüfen Sie die Zugriffsrechte seines Sockets. Socket: ${socket}`,
  // General fallback with two independent optional parts. With code ECONNRESET and no agent it
  // reads "Der SSH-Agent ist nicht erreichbar (ECONNRESET)."; without a code the brackets vanish
  // as well.
  errAgentUnreachable: (socket, code, agent) =>
    `Der SSH-Agent${ofAgent(agent)} ist nicht erreichbar${code ? ` (${code})` : ''}. Socket: ${socket}`,
  // ofAgent doesn't fit here because the article changes too: "den SSH-Agenten von Foo" with a
  // name, "diesen SSH-Agenten" without one. errAgentCompanionStopped uses the same branch, so keep
  // both in step.
  errAgentCompanionMissing: (socket, agent) =>
    `Tolvix braucht Tolvix Agent, um ${agent ? `den SSH-Agenten von ${agent}` : 'diesen SSH-Agenten'} zu erreichen. Installieren Sie es von der Download-Seite oder öffnen Sie es, falls es schon installiert ist. Socket: ${socket}`,
  errAgentCompanionRefused: (socket) =>
    `Tolvix Agent hat die Verbindung zu diesem SSH-Agenten abgelehnt. Socket: ${socket}`,
  errAgentCompanionVersion: (socket) =>
    `Diese Version von Tolvix Agent passt nicht zu Tolvix. Aktualisieren Sie Tolvix Agent und versuchen Sie es erneut. Socket: ${socket}`,
  // Labels the value "Pfad" instead of "Socket", because the message says that the path does not
  // lead to a socket.
  errAgentCompanionNotSocket: (socket, agent) =>
    `Unter diesem Pfad gibt es keinen SSH-Agenten: Es ist kein Socket. Prüfen Sie, ob der SSH-Agent${ofAgent(agent)} läuft. Pfad: ${socket}`,
  errAgentCompanionNotOwner: (socket, agent) =>
    `Der SSH-Agent${ofAgent(agent)} gehört einem anderen Benutzer auf diesem Mac, deshalb verbindet sich Tolvix Agent nicht mit ihm. Socket: ${socket}`,
  errAgentCompanionBadRequest: (socket) =>
    `Tolvix Agent hat die Anfrage nicht verstanden. Prüfen Sie den Socket-Pfad: ${socket}`,
  errAgentCompanionStopped: (socket, agent) =>
    `Tolvix Agent antwortet nicht. Tolvix braucht es, um ${agent ? `den SSH-Agenten von ${agent}` : 'diesen SSH-Agenten'} zu erreichen. Öffnen Sie Tolvix Agent und versuchen Sie es erneut. Socket: ${socket}`,
  // The limit comes from macOS, whose socket address field holds 104 bytes including the closing
  // NUL. It counts bytes, not characters, so an umlaut in UTF-8 takes two.
  // errAgentCustomPathInvalid quotes the same figure.
  errAgentCompanionPathTooLong: (socket) =>
    `Tolvix Agent funktioniert mit diesem macOS-Benutzerkonto nicht: Der Pfad seines Sockets ist länger als die 103 Byte, die macOS erlaubt, weil der Pfad des Benutzerordners zu lang ist. Socket: ${socket}`,
  errAgentCompanionBusy: (socket) =>
    `Tolvix Agent hat zu viele offene Verbindungen. Versuchen Sie es gleich noch einmal. Socket: ${socket}`,
  errAgentRefused:
    'Der SSH-Agent hat die Anfrage abgelehnt. Prüfen Sie, ob er entsperrt ist, versuchen Sie es erneut und bestätigen Sie mit Touch ID oder im Agenten.',
  // One of four refusal texts, split by whether the agent is named and whether the computer is a
  // Mac. Only the Mac pair mentions Touch ID; the NotMac pair asks for a touch on the security
  // key. A change to the shared advice has to be made in all four.
  errAgentRefusedBy: (agent) =>
    `Der SSH-Agent hat die Anfrage abgelehnt (${agent}). Prüfen Sie, ob er entsperrt ist, versuchen Sie es erneut und bestätigen Sie mit Touch ID oder im Agenten.`,
  errAgentRefusedNotMac:
    'Der SSH-Agent hat die Anfrage abgelehnt. Prüfen Sie, ob er entsperrt ist, versuchen Sie es erneut und berühren Sie Ihren Sicherheitsschlüssel oder bestätigen Sie im Agenten.',
  errAgentRefusedByNotMac: (agent) =>
    `Der SSH-Agent hat die Anfrage abgelehnt (${agent}). Prüfen Sie, ob er entsperrt ist, versuchen Sie es erneut und berühren Sie Ihren Sicherheitsschlüssel oder bestätigen Sie im Agenten.`,
  errAgentNoKeys: (agent) => `Der SSH-Agent enthält keine Schlüssel (${agent}).`,
  // The noun stays outside the branch because its accusative is the same for one and many: "die 3
  // vom SSH-Agenten angebotenen Schlüssel" against "den vom SSH-Agenten angebotenen Schlüssel".
  errAgentKeysRefused: (agent, keys) =>
    `Der Server hat ${keys > 1 ? `die ${keys} vom SSH-Agenten angebotenen` : 'den vom SSH-Agenten angebotenen'} Schlüssel abgelehnt (${agent}). Prüfen Sie, ob der öffentliche Schlüssel auf dem Server installiert ist.`,
  errAgentNoReply: 'Der SSH-Agent hat die Verbindung ohne Antwort geschlossen.',
  errAgentNoReplyFrom: (agent) => `Der SSH-Agent hat die Verbindung ohne Antwort geschlossen (${agent}).`,
  // The error is the first argument although it comes last in the sentence, since the agent is
  // optional and must follow it.
  errAgentOther: (error, agent) => `Fehler des SSH-Agenten${agent ? ` (${agent})` : ''}: ${error}`,
  errAgentNoSocketVar: 'Tolvix kennt keinen Agenten: Die Umgebungsvariable SSH_AUTH_SOCK ist nicht gesetzt.',
  // IdentityAgent and Host are OpenSSH keywords and stay untranslated so the user can search for
  // them in the configuration file. The pattern shows which Host rule to edit.
  errAgentDisabledByConfig: (hostPattern) =>
    `~/.ssh/config schaltet den SSH-Agenten für diesen Server aus (Host ${hostPattern}, IdentityAgent none). Ändern Sie diese Regel oder wählen Sie im Profil einen Agenten.`,
  errAgentConsentRefused: (agent) =>
    `Verbindung abgebrochen: Die Verwendung des SSH-Agenten von ${agent} wurde nicht erlaubt.`,
  // Addressed to a request by the assistant, so it offers two ways for the user to give
  // permission: in the settings, or by connecting once in person.
  errAgentConsentMcp: (agent) =>
    `Der Assistent kann den SSH-Agenten von ${agent} nicht verwenden: Er ist auf diesem Mac noch nicht erlaubt. Erlauben Sie ihn unter Einstellungen › Verbindung › SSH-Agent oder verbinden Sie sich einmal selbst mit diesem Server.`,
  errAgentConsentMissing: (socket) =>
    `Dieser SSH-Agent ist auf diesem Mac nicht erlaubt. Erlauben können Sie ihn unter Einstellungen › Verbindung › SSH-Agent. Socket: ${socket}`,
  // Kept apart from errAgentConsentMissing so the user learns that an earlier permission was
  // withdrawn, not that none was ever given.
  errAgentConsentWithdrawn: (agent) =>
    `Die Erlaubnis für den SSH-Agenten von ${agent} wurde auf diesem Mac widerrufen. Erneut erlauben können Sie ihn unter Einstellungen › Verbindung › SSH-Agent.`,
  errAgentNoCustomPath:
    'Für den eigenen SSH-Agenten ist kein Pfad angegeben. Tragen Sie ihn unter Einstellungen › Verbindung › SSH-Agent ein.',
  errAgentUnknownSource: (agent) =>
    `Der SSH-Agent „${agent}“ ist auf diesem Computer nicht verfügbar. Wählen Sie einen anderen.`,
  errAgentCustomPathInvalid:
    'Ungültiger Socket-Pfad: Geben Sie einen absoluten Pfad von höchstens 103 Byte an.',
  errAgentTimeout: (agent) => `Der SSH-Agent hat nicht rechtzeitig geantwortet (${agent}).`,
};
