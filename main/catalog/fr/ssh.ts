/**
 * Supplies the French text for SSH connections: defaults, reconnection, jump hosts, tunnels,
 * diagnostics, approved host keys and the import of an SSH configuration. The import messages work
 * as a set, some counting what was done and others listing what was left out. Both kinds take
 * strings, so lists must be joined and counts converted before the call. No entry refers to
 * another, so the caller decides which ones to show and in what order.
 */
export const ssh = {
  sshDefaultPort: 'Port par défaut',
  sshDefaultPortDesc: "Proposé à la création d'un profil SSH ou SFTP",
  sshKeepalive: 'Maintien de la connexion',
  sshKeepaliveDesc: 'Intervalle entre les signaux de maintien, 0 pour les désactiver',
  sshTimeout: 'Délai de connexion',
  sshTimeoutDesc: "Temps laissé au serveur pour répondre, avant l'authentification (1 s au moins)",
  autoReconnect: 'Reconnexion automatique',
  autoReconnectDesc: 'Rétablit une session SSH dont la connexion a été perdue',

  sshVerifyingConnection: 'Vérification de la connexion…',
  sshReconnecting: 'Reconnexion…',
  // The attempt comes before the maximum and is counted from 1: (2, 5) gives "Reconnexion… (essai
  // 2/5)", and the last try reads 5/5.
  sshReconnectAttempt: (attempt: number, maximum: number) => `Reconnexion… (essai ${attempt}/${maximum})`,
  sshReconnectSuccess: 'Connexion rétablie',
  sshReconnectFailed: 'Échec de la reconnexion automatique',
  sshReconnectedFreshShell:
    "Reconnecté (nouveau shell : le dossier, l'environnement et les processus précédents sont perdus)",
  unknownSSHError: 'Erreur SSH inconnue',

  sshJumpChain: 'Hôtes de rebond',
  sshAddHop: 'Ajouter un rebond',
  sshRemoveHop: 'Retirer ce rebond',
  sshMaxHops: 'Limite de 5 rebonds atteinte',
  jumpHostNone: 'Aucun (connexion directe)',
  jumpTargetDefault: 'cible',

  localTunnels: 'Tunnels locaux',
  localTunnelAdd: '+ Ajouter',
  localTunnelNone: 'Aucun tunnel local',
  localHostPlaceholder: 'hôte local',
  localPortPlaceholder: 'port local',
  socksProxy: 'Proxy SOCKS5',
  socksProxyDesc: 'port sur cet ordinateur',
  socksProxyPlaceholder: 'ex. : 1080',

  tunnelStatus: 'Tunnels SSH',
  tunnelLocal: 'Local',
  tunnelRemote: 'Distant',
  tunnelSocks: 'SOCKS',
  tunnelClose: 'Fermer le tunnel',
  tunnelConnections: 'connexion(s)',
  tunnelNew: 'Nouveau tunnel',
  tunnelCreate: 'Créer le tunnel',
  tunnelCreateError: "Le tunnel n'a pas pu être créé",
  tunnelNotStarted: 'Tunnel non démarré',
  tunnelLocalPortLabel: 'Port local',
  tunnelRemoteHostLabel: 'Hôte distant',
  tunnelRemotePortLabel: 'Port distant',
  tunnelLocalHostLabel: 'Hôte local',

  sshDiagnostics: 'Diagnostic SSH',
  sshCipher: 'Chiffrement',
  sshMac: 'MAC',
  sshCompression: 'Compression',
  sshKeyExchange: 'Échange de clés',
  sshHostKeyAlgo: "Algorithme de la clé d'hôte",
  sshAuthMethod: "Méthode d'authentification",
  sshFingerprint: 'Empreinte du serveur',
  sshTiming: 'Durée de la connexion',
  sshBanner: "Message d'accueil du serveur",
  sshDiagExport: 'Exporter le diagnostic',
  sshSecurityExcellent: 'Excellent',
  sshSecurityBon: 'Bon',
  sshSecurityMauvais: 'Mauvais',
  sshSecurityDangereux: 'Dangereux',
  sshSecurityWeaknesses: 'Algorithmes faibles détectés',
  diagnosisUnavailable: 'Diagnostic indisponible',

  knownHostsTitle: "Clés d'hôte approuvées",
  knownHostsDesc:
    'Serveurs SSH dont vous avez accepté la clé. Retirez un serveur après sa réinstallation, ou pour vérifier sa clé à la prochaine connexion.',
  knownHostsEmpty: "Aucune clé d'hôte approuvée",
  knownHostsAlgorithm: 'Algorithme',
  knownHostsAddedAt: 'Ajouté le',
  knownHostsRemove: 'Retirer',
  knownHostsRemoveConfirm: 'Confirmer le retrait',
  knownHostsRemoved: 'Hôte retiré des clés approuvées',

  sshUrlReceived: 'Lien SSH reçu',
  sshUrlCreateProfile: 'aucun profil pour ce serveur : créez-en un',

  sshConfigSelectFolderDialogTitle: 'Sélectionner votre dossier .ssh',
  sshConfigSelectFolderDialogMessage:
    "Choisissez le dossier .ssh de votre dossier personnel : Tolvix y lit le fichier config, les fichiers qu'il inclut et vos clés.",
  // Takes one string, already joined by the caller. The full stop is added here, so the list must
  // not end with its own. The wording is plural however many files are listed.
  sshConfigIncludesUnreadable: (files: string) =>
    `Fichiers inclus illisibles, leurs hôtes n'ont pas été importés : ${files}.`,
  // Follows the same convention of a single joined string. The names come last, after the colon,
  // so a long list doesn't split the instruction on how to choose the keys.
  sshConfigKeysUnreachable: (files: string) =>
    `Clés illisibles, à choisir dans le profil avec « Parcourir » : ${files}.`,
  // Unlike the two messages above, the list is followed by another sentence. A separator left at
  // its end would therefore show in the middle of the text, just before the full stop.
  sshConfigIdentityAgentUnknown: (agents: string) =>
    `IdentityAgent non repris, Tolvix ne reconnaît pas cet agent : ${agents}. Ces serveurs utiliseront l'agent choisi dans Réglages › Connexion › Agent SSH, ou celui de leur profil.`,
  sshConfigOutsideFolderHint:
    "Tolvix ne lit que le dossier choisi : pour un fichier situé ailleurs, relancez l'import en choisissant un dossier qui le contient.",
  // The count arrives as text: Number converts it for the plural test only, and the text itself is
  // printed. "1" gives "1 profil importé" and "4" gives "4 profils importés". Pass plain digits,
  // since a grouped count such as "1 200" converts to NaN, fails the comparison and gets the
  // singular.
  sshConfigImportedCount: (profiles: string) =>
    Number(profiles) > 1 ? `${profiles} profils importés` : `${profiles} profil importé`,
  // Uses the same conversion, and both the noun and the participle change: "1" gives "1 doublon
  // ignoré", "3" gives "3 doublons ignorés".
  sshConfigSkippedCount: (duplicates: string) =>
    Number(duplicates) > 1 ? `${duplicates} doublons ignorés` : `${duplicates} doublon ignoré`,
  // The count stands near the end here, so only the last noun varies: "2" gives "accès à la clé
  // rétabli pour 2 profils".
  sshConfigRepairedCount: (profiles: string) =>
    Number(profiles) > 1
      ? `accès à la clé rétabli pour ${profiles} profils`
      : `accès à la clé rétabli pour ${profiles} profil`,
};
/**
 * The import counters are typed as taking a string, so passing a number to them is a compile
 * error, unlike the counters in the status and tab texts.
 */
export type SshTexts = typeof ssh;
