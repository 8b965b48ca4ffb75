/**
 * Supplies the French wording for the MCP server: its settings, the servers and folders the
 * assistant may reach, the set-up of clients, and the outcome of commands and sessions. Functions
 * insert counts, names and delays, and choose between singular and plural where needed. The
 * mcpExec texts are lowercase fragments without a final full stop, made to fit after a label or
 * inside a longer report. The text mcpDesktopPromptIntro contains a literal {path}: it is a plain
 * string and not a template, so the code that displays it must replace that mark itself.
 */
export const mcp = {
  mcpFolderMissing:
    'Dossier introuvable : renommé ou supprimé ? Cette exclusion ne couvre plus aucun serveur.',
  mcpAllowConnect: "Laisser l'assistant ouvrir des sessions",
  mcpAllowConnectDesc:
    "L'assistant se connecte lui-même aux serveurs de son périmètre, avec leurs identifiants enregistrés.",
  mcpAllowConnectWarning:
    "L'assistant peut ouvrir seul une session sur chacun de ces serveurs. Retirez ceux qu'il ne doit jamais joindre.",
  mcpRdpControl: "Laisser l'assistant voir et piloter les sessions Windows (RDP)",
  mcpRdpControlDesc:
    "Dans les sessions RDP que vous avez ouvertes, l'assistant voit l'écran, clique et tape au clavier. Vous pouvez l'arrêter à tout moment depuis l'onglet.",
  mcpLocalFoldersPanelTitle: "Autoriser un dossier pour l'assistant",
  mcpLocalFoldersPanelMessage:
    "Choisissez un dossier où l'assistant pourra lire et écrire des fichiers pendant ses transferts.",
  mcpLocalFoldersPanelButton: 'Autoriser',
  mcpLocalFoldersErrNotKept: "macOS n'a pas conservé l'accès à ce dossier. Réessayez.",
  mcpLocalFoldersErrTooBroad:
    "Ce dossier contient votre dossier personnel et ceux d'autres comptes. Choisissez votre dossier personnel, ou un dossier qu'il contient.",
  // The limit comes from the caller, so the message follows the value that is really applied: 10
  // gives « 10 dossiers au plus. », then the advice to remove one first.
  mcpLocalFoldersErrTooMany: (limit: number) =>
    `${limit} dossiers au plus. Retirez-en un avant d'en ajouter un autre.`,
  mcpLocalFoldersTitle: 'Dossiers de ce Mac',
  mcpLocalFoldersDesc:
    "Pendant ses transferts, l'assistant lit et écrit dans le dossier Téléchargements et dans les dossiers autorisés ici.",
  mcpLocalFoldersAdd: 'Autoriser un dossier…',
  mcpLocalFoldersRemove: 'Retirer',
  // Names the folder, unlike the bare « Retirer » of mcpLocalFoldersRemove, so that buttons
  // repeated on several rows can be told apart when only their label is read.
  mcpLocalFoldersRemoveLabel: (folder: string) => `Retirer ${folder}`,
  mcpLocalFoldersEmpty: 'Aucun dossier autorisé : Téléchargements seulement.',
  mcpLocalFoldersRenew: 'Accès à renouveler',
  // Noun and adjective agree together: 1 gives « 1 serveur joignable », 4 gives « 4 serveurs
  // joignables ». Zero would give « 0 serveur joignable »; mcpReachableNone is the fuller text for
  // having no server at all.
  mcpReachableCount: (count: number) =>
    `${count} serveur${count > 1 ? 's' : ''} joignable${count > 1 ? 's' : ''}`,
  mcpReachableNone:
    'Aucun profil SSH ou SFTP pour le moment. Ceux que vous créerez seront joignables, sauf si vous les retirez ici.',
  mcpScopeRule:
    'Tous vos profils SSH et SFTP en font partie, les nouveaux aussi, tant que vous ne les retirez pas.',
  mcpRemoveServer: 'Retirer un serveur…',
  // Says « élément » rather than « serveur » because a removed entry can be a folder as well as a
  // server. A count of 2 gives « 2 éléments retirés »; mcpNothingRemoved is the wording for an
  // empty list.
  mcpRemovedCount: (count: number) => `${count} élément${count > 1 ? 's' : ''} retiré${count > 1 ? 's' : ''}`,
  mcpNothingRemoved: 'Aucun serveur retiré',
  mcpPickerSearch: 'Rechercher un serveur ou un dossier…',
  // The count describes the content of the folder and may be 0, which stays singular in French: «
  // Dossier, 0 serveur ». With 5 it reads « Dossier, 5 serveurs ».
  mcpPickerFolder: (servers: number) => `Dossier, ${servers} serveur${servers > 1 ? 's' : ''}`,
  mcpPickerNone: 'Aucun résultat.',
  mcpRestoreAll: 'Tout rétablir',
  mcpFolderHint: 'Retirer un dossier retire aussi les serveurs que vous y ajouterez plus tard.',
  // Reaching the delay does not prove that the remote command has stopped, so the text says that
  // the output is partial and that the command may still be running. The delay is printed without
  // conversion: 30000 gives « délai de 30000 ms dépassé ».
  mcpExecTimedOut: (milliseconds: number) =>
    `délai de ${milliseconds} ms dépassé, sortie partielle, la commande tourne peut-être encore sur le serveur`,
  mcpExecTruncatedCode: 'inconnu (sortie coupée à la limite, canal fermé)',
  mcpJobLostAttached:
    'Le canal SSH a été coupé avant la fin de la commande : son résultat est inconnu, et elle tourne peut-être encore sur le serveur.',
  mcpJobLostDetached:
    'Le processus a disparu sans laisser de code de sortie : il a été tué, ou le serveur a redémarré.',
  mcpJobAttachedNote: 'Commande suivie par son canal SSH : elle ne survit pas à une coupure de la session.',
  // Unlike mcpExecTimedOut, this one states that the command goes on and gives the means to follow
  // it. The jobId must be the exact identifier of the job, because the reader passes it on to the
  // two tools named in the text. Those tool names, ssh_job_status and ssh_job_cancel, are
  // identifiers and must stay untranslated.
  mcpExecPromoted: (milliseconds: number, jobId: string) =>
    `toujours en cours après ${milliseconds} ms, sortie partielle ci-dessous. La commande continue, suivie sous le jobId ${jobId} : ssh_job_status pour la suite, ssh_job_cancel pour l'arrêter`,
  mcpExecNoExitStatus:
    "inconnu (canal fermé sans code de sortie : la connexion a été coupée, ou le serveur n'en envoie pas)",
  // Opens with « aucun » because a command killed by a signal has no exit code to report. With
  // 'KILL' the result is « aucun, commande tuée par le signal KILL ». The texts that begin with «
  // inconnu » cover the cases where the outcome could not be learned.
  mcpExecSignal: (signal: string) => `aucun, commande tuée par le signal ${signal}`,
  mcpExecInterrupted: "inconnu, commande interrompue par l'utilisateur depuis Tolvix",
  mcpExecInterruptedUnconfirmed:
    "inconnu, commande interrompue par l'utilisateur depuis Tolvix. Attention : le serveur n'a pas confirmé l'arrêt, la commande tourne peut-être encore",
  mcpJobCancelUnconfirmed: "Le serveur n'a pas confirmé l'arrêt : la commande tourne peut-être encore.",
  mcpSessionEndLost: 'connexion perdue, la reconnexion automatique a abandonné',
  mcpSessionEndExit: "le shell distant s'est terminé",
  mcpSessionEndClosed: "fermée depuis l'application",
  mcpTitle: 'Serveur MCP',
  mcpDesc: "Donne aux assistants IA de cet ordinateur l'accès à vos sessions et à vos fichiers.",
  mcpEnabled: 'Activer le serveur MCP',
  mcpEnabledDesc: 'Les assistants IA de cet ordinateur peuvent utiliser vos sessions SSH et vos fichiers.',
  mcpPort: 'Port',
  mcpPortDesc: 'Port local du serveur, de 1024 à 65535',
  mcpToken: "Jeton d'accès (Bearer)",
  mcpTokenDesc: 'Le secret que chaque client IA présente pour se connecter',
  mcpTokenCopy: 'Copier',
  mcpTokenRegen: 'Régénérer',
  mcpTokenRegenConfirm: 'Confirmer ?',
  mcpRunning: 'Actif',
  mcpStopped: 'Arrêté',
  mcpConfigClaudeCode: 'Claude Code : CLI et extension IDE',
  mcpConfigDesktop: 'Claude Desktop (application autonome) : SSE via mcp-remote',
  mcpConfigSSE: 'Autre client SSE',
  mcpPathClaudeCode: '~/.claude.json (et non ~/.claude/settings.json, qui gère les autorisations, pas MCP)',
  mcpPathCursor: '~/.cursor/mcp.json',
  mcpPathClaudeDesktop: '~/Library/Application Support/Claude/claude_desktop_config.json',
  mcpHintClaudeCodeCli: 'Ligne de commande : ajoute le serveur pour tous vos projets',
  mcpDesktopPromptLabel: 'Consigne à coller dans une IA',
  mcpDesktopPromptIntro:
    'Ajoutez ce serveur MCP à ma configuration de Claude Desktop, dans le fichier {path}. Fusionnez-le dans la clé mcpServers existante (sans retirer mes autres serveurs) et copiez ses arguments et son bloc env tels quels :',
  mcpAutoConfig: "Tolvix configure lui-même les clients IA qu'il reconnaît sur cet ordinateur.",
  mcpExtensionTitle: 'Extension pour Claude Desktop',
  mcpExtensionDesc: 'Ajoute Tolvix à Claude Desktop sans modifier de fichier à la main.',
  mcpExtensionButton: "Installer l'extension",
  mcpExtensionOpened: 'Extension ouverte',
  mcpExtensionOpenedDetail: "Terminez l'installation dans Claude Desktop.",
  mcpExtensionMissing: "Extension introuvable dans l'application.",
  mcpTabServer: 'Serveur',
  mcpTabScope: 'Périmètre',
  mcpTabClients: 'Clients',
  mcpAdvanced: 'Avancé : port, jeton',
  mcpSensitive: 'Sensible',
  mcpStoppedHint:
    'Serveur arrêté : aucun assistant ne peut joindre vos sessions. Activez-le pour définir le périmètre et connecter un client.',
  // The arrow belongs to the text, so the link needs no added symbol. With 1 server it reads «
  // Gérer le périmètre (1 serveur) → », with 2 « Gérer le périmètre (2 serveurs) → ».
  mcpManageScopeLink: (servers: number) =>
    `Gérer le périmètre (${servers} serveur${servers > 1 ? 's' : ''}) →`,
  mcpScopeWithoutAutonomy:
    "L'assistant n'ouvre pas de session seul : sur ces serveurs, il utilise celles que vous avez ouvertes.",
  mcpAutonomyLink: "Régler l'autonomie →",
  mcpSectionExclusions: "Serveurs à la portée de l'assistant",
  mcpSectionManual: 'Connecter un client',
  mcpHelpEnable:
    "Le serveur n'écoute que sur cet ordinateur (127.0.0.1) et ne répond qu'aux programmes qui ont son jeton.",
  mcpHelpAutonomy:
    "Sans cette autorisation, l'assistant n'utilise que les sessions que vous avez ouvertes. La retirer ferme celles qu'il a ouvertes lui-même.",
  mcpHelpPort: 'Changez-le si un autre programme occupe déjà ce port.',
  mcpHelpToken:
    "Tout programme qui a ce jeton peut utiliser le serveur. S'il a pu être divulgué, régénérez-le : l'ancien cesse aussitôt de fonctionner.",
  mcpHelpScope: "Le périmètre est l'ensemble des serveurs que l'assistant peut utiliser.",
  mcpHelpManual:
    "La version App Store ne peut pas modifier les fichiers d'autres applications : copiez chaque configuration dans le fichier indiqué.",
  mcpHelpManualAuto:
    'Claude Code, Cursor et Claude Desktop sont configurés au démarrage du serveur. Pour un autre client, copiez une configuration dans son fichier de réglages.',
  mcpManualConfig: "Pour les autres, copiez l'une des configurations ci-dessous.",
  mcpOpenFolder: 'Ouvrir le dossier',
  mcpCopyPath: 'Copier le chemin',
  mcpPathCopied: 'Chemin copié dans le presse-papiers',
  mcpPortRestart: 'Changer le port demande de redémarrer le serveur.',
  mcpClientsRestart: "Redémarrez les clients IA pour qu'ils détectent la configuration.",
  mcpSecurityWarning:
    "Tout programme local qui a ce jeton peut exécuter des commandes sur vos serveurs SSH et lire ou écrire vos fichiers. N'activez MCP que si vous faites confiance aux programmes de cet ordinateur.",
  mcpStartError: "Le serveur MCP n'a pas pu démarrer",
  mcpStopError: "Le serveur MCP n'a pas pu être arrêté",
  mcpRegenError: "Le jeton n'a pas pu être régénéré",
};

/**
 * Function entries keep their parameter types here, so a translation checked against this type
 * cannot expect a string where mcpExecTimedOut receives a number. It may ignore a parameter that
 * its language does not need, since TypeScript accepts a function with fewer parameters.
 */
export type McpTexts = typeof mcp;
