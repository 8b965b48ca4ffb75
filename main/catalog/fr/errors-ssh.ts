/*
 * Words in French the failures of an SSH connection, from finding the key and the host to
 * authentication, shells, tunnels, jump hosts and the reading of `~/.ssh/config`. Most function
 * entries add a technical detail at the end of a French sentence, as received, so the caller
 * decides how readable it is. Agents are named through the imported helper, which keeps them
 * worded as in the agent errors. The entries share no state, and the caller picks the one that
 * fits the cause.
 */
import { namedAgent } from './errors-agent.ts';

export const errorsSsh = {
  errKeyNotFound: 'Clé introuvable',
  errKeyFileUnreadable: 'Fichier de clé illisible : sélectionnez-le à nouveau avec « Parcourir ».',
  errSshKeyMissing: 'Clé SSH manquante : sélectionnez à nouveau le fichier de clé dans le profil.',
  // The declared `string` matters: without it the result would be inferred as these two exact
  // sentences, and the type derived from this object would accept no other wording. The flag only
  // changes the explanation, iCloud or the system's keychain; the remedy is the same.
  errManagedKeyUnavailable: (syncedByIcloud: boolean): string =>
    syncedByIcloud
      ? 'Clé gérée indisponible sur cet appareil (supprimée, ou pas encore synchronisée par iCloud). Régénérez la clé ou choisissez un fichier dans le profil.'
      : 'Clé gérée indisponible sur cet ordinateur (supprimée, ou illisible dans le trousseau du système). Régénérez la clé ou choisissez un fichier dans le profil.',
  errDiagnosticsUnavailable: 'Diagnostic indisponible pour cette session',
  errMetricsUnavailable: 'Impossible de relever les mesures',
  errSSHOpenShell: (error: string) => `Impossible d'ouvrir le shell : ${error}`,
  errJumpHostTunnel: (error: string) => `Échec du tunnel par l'hôte de rebond : ${error}`,
  // Begins with the port because several forwards may fail in one session, and the number shows
  // which one did.
  errLocalForwardPort: (port: number, error: string) => `Port ${port} : ${error}`,
  errRemoteForwardPort: (port: number, error: string) => `Redirection distante, port ${port} : ${error}`,
  errSOCKSPort: (port: number, error: string) => `Port SOCKS ${port} : ${error}`,
  errParentSessionNotFound: (sessionId: string) => `Session parente ${sessionId} introuvable`,
  errSSHOpenExtraShell: (error: string) => `Impossible d'ouvrir un shell supplémentaire : ${error}`,
  errSessionNotFoundExec: (sessionId: string) => `Session ${sessionId} introuvable`,
  // The value is shown in milliseconds without conversion: 30000 gives « 30000 ms ».
  errExecTimeout: (milliseconds: number) => `Délai dépassé après ${milliseconds} ms`,
  errAuthFailed: "Échec d'authentification : vérifiez identifiant, mot de passe, clé ou passphrase",
  errCipherMismatch: 'Algorithme de chiffrement incompatible avec le serveur',
  errConnRefused: 'Connexion refusée (port SSH fermé ou serveur inaccessible)',
  errServerNotFound: "Serveur introuvable : vérifiez l'adresse (hôte ou IP)",
  errConnTimeout: 'Délai dépassé : le serveur ne répond pas',
  // `serverPort` is a port on the server, and the sentence says so, because the same number may be
  // free on this computer.
  errTunnelRemoteFailed: (serverPort: number, error: string) =>
    `Le tunnel distant n'a pas pu être ouvert sur le port ${serverPort} du serveur : ${error}`,
  // For a tunnel that worked before the connection dropped. A sentence follows the detail, so the
  // full stop is added here and the error should not bring its own.
  errTunnelRemoteRestoreFailed: (serverPort: number, error: string) =>
    `Le tunnel distant du port ${serverPort} du serveur n'a pas été rétabli après la reconnexion : ${error}. Le serveur réserve peut-être encore ce port à la connexion perdue.`,
  errTunnelSocksFailed: (port: number, error: string) =>
    `Le proxy SOCKS n'a pas pu être ouvert sur le port ${port} : ${error}`,
  errLocalNetworkBlocked:
    "Hôte injoignable. macOS bloque peut-être l'accès de Tolvix au réseau local : ouvrez Réglages Système > Confidentialité et sécurité > Réseau local, activez Tolvix, puis reconnectez-vous. Si Tolvix y est déjà activé, vérifiez que l'appareil est allumé et sur le même réseau.",
  errPasswordPromptCancelled: 'Connexion annulée : aucun mot de passe saisi',
  errConnReset: 'Connexion interrompue par le serveur',
  errAuthAbandonedByServer:
    "Le serveur a fermé la connexion pendant l'authentification. Réessayez en répondant plus vite à sa demande.",
  errAuthTooMany: "Le serveur a coupé après trop d'essais d'authentification (MaxAuthTries).",
  // Names the agent and its number of keys because each key offered can use up one of the server's
  // attempts. With 6 keys it reads « 6 clés », and choosing one in the profile is the way out.
  errAuthTooManyAgentKeys: (agent: string, keys: number) =>
    `Le serveur a coupé après trop d'essais d'authentification (MaxAuthTries) : l'${namedAgent(agent)} lui a proposé ${keys} clé${keys > 1 ? 's' : ''}. Choisissez dans le profil la clé à utiliser.`,
  errConnLostBeforeHandshake:
    "Le serveur a coupé dès l'ouverture de la connexion. Il reçoit peut-être trop de connexions à la fois (MaxStartups), ou écarte un moment cette adresse après des échecs. Attendez une minute, puis réessayez.",
  errAuthAbandonedPasswordRefused:
    'Le serveur a refusé le mot de passe enregistré, puis fermé la connexion. Vérifiez le mot de passe dans le profil.',
  errSSHUnknown: 'Erreur de connexion SSH inconnue',
  // Reports two failures in order of weight: the server's refusal, then why the agent could not
  // help. The second is passed in already worded and ends the message.
  errAuthFailedAfterAgent: (agentError: string) =>
    `Le serveur a refusé vos réponses, et l'agent SSH n'avait pas pu servir : ${agentError}`,
  errSSHSessionNotFound: (sessionId: string) => `Session SSH ${sessionId} introuvable`,
  errTunnelLocalFailed: (port: number, error: string) =>
    `Le tunnel local n'a pas pu être ouvert sur le port ${port} : ${error}`,
  errKeyDeployInvalidKey: 'Format de clé publique inattendu : installation refusée par sécurité.',
  errCannotResolveHostname: (host: string) => `Impossible de résoudre le nom d'hôte : ${host}`,
  // The hop number is shown as received, with nothing added. Callers that count from 0 must add
  // one first if the first hop is to read as 1; the two entries below work the same way.
  errJumpHopClientUnavailable: (hop: number) =>
    `Impossible de récupérer la connexion de l'hôte de rebond ${hop}`,
  errJumpHopConnectFailed: (hop: number, error: string) => `Échec de l'hôte de rebond ${hop} : ${error}`,
  errJumpHopFailed: (hop: number, error: string) => `Hôte de rebond ${hop} : ${error}`,
  errKeyFileMissingHint:
    'Le fichier a peut-être été déplacé ou supprimé : sélectionnez-le à nouveau dans le profil avec « Parcourir ».',
  errKeyFilePermissionHint:
    "Tolvix n'a pas le droit de le lire : sélectionnez-le à nouveau dans le profil avec « Parcourir ».",
  // Gives only the path. The likely cause and the remedy are in the two hints above, which are
  // full sentences of their own.
  errSshKeyUnreadable: (path: string) => `Clé SSH inaccessible : ${path}`,

  errNoSshConfigEntries: 'Aucune entrée trouvée dans ~/.ssh/config',
  errSshConfigAccessNotKept: "macOS n'a pas conservé l'accès à ce dossier. Choisissez-le à nouveau.",
  errSshConfigNotInFolder:
    'Aucun fichier config dans ce dossier. Choisissez le dossier .ssh de votre dossier personnel.',
  errSshConfigUnreadable: (path: string) => `Fichier config illisible : ${path}.`,
};

export type ErrorsSshTexts = typeof errorsSsh;
