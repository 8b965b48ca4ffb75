/*
 * Words in French what can go wrong between the app and an SSH agent: unreachable socket, refused
 * request, unusable keys, companion app trouble, consent not given. Two helpers keep the grammar
 * right: one turns an agent's label or socket path into a noun phrase that follows "l'", the other
 * adds « de … » only when a name is known. The messages call them while building their text, and
 * the first is exported so that other error texts name agents in the same way. The label imported
 * here is what tells the system's agent from the others.
 */
import { agent as agentTexts } from './agent.ts';

/** Goes on after "l'". The system's agent comes with the label that lists show, a custom one with its socket. */
export function namedAgent(agent: string): string {
  // This test comes first so that the system's label never reaches the path test below, which
  // would simply repeat it after « agent SSH ». The comparison is exact, so callers must pass the
  // label unchanged.
  if (agent === agentTexts.agentSshSystemName) return 'agent SSH du système (SSH_AUTH_SOCK)';
  // A slash or backslash marks a socket path: `/tmp/a.sock` gives « agent SSH /tmp/a.sock », while
  // a name such as `Demo` gives « agent SSH de Demo ». Every result of this function starts with «
  // agent », which is what makes "l'" correct in front of it.
  return /[/\\]/.test(agent) ? `agent SSH ${agent}` : `agent SSH de ${agent}`;
}

/** An agent that Tolvix recognises is named; any other is known only by its socket. */
const ofAgent = (agent?: string) => (agent ? ` de ${agent}` : '');

export const errorsAgent = {
  errAgentApprovalTimeout: (agent: string) =>
    `La connexion a expiré pendant que l'${namedAgent(agent)} attendait votre accord, ou un contact sur votre clé de sécurité. Réessayez, puis approuvez la demande dans l'agent.`,
  // The plural starts at two: 3 gives « 3 clés », while 0 and 1 give « clé ».
  errAgentChosenKeyAbsent: (agent: string, keys: number) =>
    `La clé choisie dans le profil n'est pas dans l'${namedAgent(agent)}, qui contient ${keys} clé${keys > 1 ? 's' : ''}. Ajoutez-la à l'agent, ou choisissez une autre clé dans le profil.`,
  // Article, noun and verb all change with the number, so the whole opening is chosen at once. A
  // count of 0 would take the singular branch and speak of one key; an agent without keys has its
  // own text, `errAgentNoKeys`.
  errAgentKeysUnsupported: (agent: string, keys: number) =>
    `${keys > 1 ? `Les ${keys} clés de l'${namedAgent(agent)} sont` : `La clé de l'${namedAgent(agent)} est`} d'un type que Tolvix ne peut pas utiliser. Ajoutez à l'agent une clé Ed25519, ECDSA ou RSA.`,
  // Without a name the sentence still reads well, because `ofAgent` then adds nothing: « l'agent
  // SSH : le système le lui interdit ». An empty name counts as no name.
  errAgentSandboxDenied: (socket: string, agent?: string) =>
    `La version App Store de Tolvix n'a pas accès à l'agent SSH${ofAgent(agent)} : le système le lui interdit. Socket : ${socket}`,
  // `knownAgents` is a list already joined into one string, placed before a full stop.
  errAgentSandboxDeniedUnlisted: (socket: string, knownAgents: string) =>
    `La version App Store de Tolvix n'a pas accès à cet agent SSH. Elle peut utiliser : ${knownAgents}. Choisissez l'un d'eux dans Réglages > Connexion > Agent SSH. Socket : ${socket}`,
  errAgentMacosTmpDenied: (socket: string) =>
    `macOS interdit à la version App Store de Tolvix le dossier où se trouve son agent SSH. Choisissez un autre agent dans Réglages > Connexion > Agent SSH. Socket : ${socket}`,
  errAgentNotPermitted: (socket: string, agent?: string) =>
    `Le système interdit à Tolvix l'accès à l'agent SSH${ofAgent(agent)}. Socket : ${socket}`,
  errAgentSocketMissing: (socket: string, agent?: string) =>
    `L'agent SSH${ofAgent(agent)} n'est pas lancé, ou son socket n'existe plus. Lancez-le, puis réessayez. Socket : ${socket}`,
  errAgentNotListening: (socket: string, agent?: string) =>
    `L'agent SSH${ofAgent(agent)} s'est arrêté : plus rien ne répond sur son socket. Relancez-le, puis réessayez. Socket : ${socket}`,
  errAgentAccessDenied: (socket: string, agent?: string) =>
    `Accès refusé à l'agent SSH${ofAgent(agent)} : vérifiez les droits de son socket. Socket : ${socket}`,
  // Here the agent's name is the third argument, where the sibling texts take it second. All three
  // are strings, so a name passed second would compile and appear in brackets as if it were the
  // error code. To give a name without a code, pass `undefined` in between.
  errAgentUnreachable: (socket: string, code?: string, agent?: string) =>
    `Impossible de joindre l'agent SSH${ofAgent(agent)}${code ? ` (${code})` : ''}. Socket : ${socket}`,
  // `ofAgent` does not fit here: without a name the phrase changes from « l'agent SSH de … » to «
  // cet agent SSH », so both forms are written out.
  errAgentCompanionMissing: (socket: string, agent?: string) =>
    `Tolvix a besoin de Tolvix Agent pour joindre ${agent ? `l'agent SSH de ${agent}` : 'cet agent SSH'}. Installez-le depuis sa page de téléchargement, ou ouvrez-le s'il est déjà installé. Socket : ${socket}`,
  errAgentCompanionRefused: (socket: string) =>
    `Tolvix Agent a refusé de se connecter à cet agent SSH. Socket : ${socket}`,
  errAgentCompanionVersion: (socket: string) =>
    `Cette version de Tolvix Agent ne convient pas à Tolvix. Mettez Tolvix Agent à jour, puis réessayez. Socket : ${socket}`,
  // The value is labelled « Chemin » and not « Socket », since the message has just said that it
  // is not a socket.
  errAgentCompanionNotSocket: (socket: string, agent?: string) =>
    `Aucun agent SSH à cet emplacement : ce n'est pas un socket. Vérifiez que l'agent SSH${ofAgent(agent)} est lancé. Chemin : ${socket}`,
  errAgentCompanionNotOwner: (socket: string, agent?: string) =>
    `L'agent SSH${ofAgent(agent)} appartient à un autre utilisateur de ce Mac : Tolvix Agent refuse de s'y connecter. Socket : ${socket}`,
  errAgentCompanionBadRequest: (socket: string) =>
    `Tolvix Agent n'a pas compris la demande. Vérifiez le chemin du socket : ${socket}`,
  errAgentCompanionStopped: (socket: string, agent?: string) =>
    `Tolvix Agent ne répond pas, et Tolvix en a besoin pour joindre ${agent ? `l'agent SSH de ${agent}` : 'cet agent SSH'}. Ouvrez Tolvix Agent, puis réessayez. Socket : ${socket}`,
  // The limit is in bytes, not characters, so an accented letter in the home folder's name takes
  // more than one of the 103.
  errAgentCompanionPathTooLong: (socket: string) =>
    `Tolvix Agent ne peut pas servir ce compte macOS : le chemin de son socket dépasse les 103 octets que macOS permet, à cause de la longueur du dossier personnel. Socket : ${socket}`,
  errAgentCompanionBusy: (socket: string) =>
    `Tolvix Agent a trop de connexions ouvertes. Réessayez dans un instant. Socket : ${socket}`,
  errAgentRefused:
    "L'agent SSH a refusé la demande. Vérifiez qu'il est déverrouillé, puis réessayez et confirmez avec Touch ID ou dans l'agent.",
  // The platform is not tested here. The caller picks this text or its `NotMac` twin, which
  // replaces Touch ID with the security key.
  errAgentRefusedBy: (agent: string) =>
    `L'${namedAgent(agent)} a refusé la demande. Vérifiez qu'il est déverrouillé, puis réessayez et confirmez avec Touch ID ou dans l'agent.`,
  errAgentRefusedNotMac:
    "L'agent SSH a refusé la demande. Vérifiez qu'il est déverrouillé, puis réessayez et touchez votre clé de sécurité ou confirmez dans l'agent.",
  errAgentRefusedByNotMac: (agent: string) =>
    `L'${namedAgent(agent)} a refusé la demande. Vérifiez qu'il est déverrouillé, puis réessayez et touchez votre clé de sécurité ou confirmez dans l'agent.`,
  errAgentNoKeys: (agent: string) => `L'${namedAgent(agent)} ne contient aucune clé.`,
  // With 4 keys the text says « les 4 clés proposées », with 1 « la clé proposée »; the count is
  // dropped in the singular.
  errAgentKeysRefused: (agent: string, keys: number) =>
    `Le serveur a refusé ${keys > 1 ? `les ${keys} clés proposées` : 'la clé proposée'} par l'${namedAgent(agent)}. Vérifiez que la clé publique est installée sur le serveur.`,
  errAgentNoReply: "L'agent SSH a fermé la connexion sans répondre.",
  errAgentNoReplyFrom: (agent: string) => `L'${namedAgent(agent)} a fermé la connexion sans répondre.`,
  // Both branches start with « agent », so the "l'" in front holds with or without a name. The
  // error text is added as received.
  errAgentOther: (error: string, agent?: string) =>
    `Erreur de l'${agent ? namedAgent(agent) : 'agent SSH'} : ${error}`,
  errAgentNoSocketVar:
    "Aucun agent n'est indiqué à Tolvix : la variable d'environnement SSH_AUTH_SOCK n'est pas définie.",
  // The pattern is quoted as given, so that the user can find the matching Host rule in the file.
  errAgentDisabledByConfig: (hostPattern: string) =>
    `~/.ssh/config désactive l'agent SSH pour ce serveur (Host ${hostPattern}, IdentityAgent none). Modifiez cette règle, ou choisissez un agent dans le profil.`,
  // This text and the consent texts that take an `agent` write « de » themselves instead of
  // calling `namedAgent`. They expect a name; an agent known only by its socket goes to
  // `errAgentConsentMissing`.
  errAgentConsentRefused: (agent: string) =>
    `Connexion annulée : l'utilisation de l'agent SSH de ${agent} n'a pas été autorisée.`,
  errAgentConsentMcp: (agent: string) =>
    `L'assistant ne peut pas utiliser l'agent SSH de ${agent} : il n'est pas encore autorisé sur ce Mac. Autorisez-le dans Réglages > Connexion > Agent SSH, ou connectez-vous une fois vous-même à ce serveur.`,
  errAgentConsentMissing: (socket: string) =>
    `Cet agent SSH n'est pas autorisé sur ce Mac. Pour l'autoriser : Réglages > Connexion > Agent SSH. Socket : ${socket}`,
  errAgentConsentWithdrawn: (agent: string) =>
    `L'autorisation de l'agent SSH de ${agent} a été retirée sur ce Mac. Pour l'autoriser à nouveau : Réglages > Connexion > Agent SSH.`,
  errAgentNoCustomPath:
    "Aucun chemin n'est indiqué pour l'agent SSH personnalisé. Indiquez-le dans Réglages > Connexion > Agent SSH.",
  // The value is quoted as it stands, without `namedAgent`, because the source it refers to is not
  // available on this computer.
  errAgentUnknownSource: (agent: string) =>
    `L'agent SSH « ${agent} » n'est pas disponible sur cet ordinateur. Choisissez-en un autre.`,
  errAgentCustomPathInvalid: 'Chemin de socket invalide : indiquez un chemin absolu, de 103 octets au plus.',
  errAgentTimeout: (agent: string) => `L'${namedAgent(agent)} n'a pas répondu à temps.`,
};

export type ErrorsAgentTexts = typeof errorsAgent;
