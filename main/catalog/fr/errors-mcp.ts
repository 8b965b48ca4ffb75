/** Most of these texts go back to the AI client, which acts on them: they name its own tools and arguments. */
export const errorsMcp = {
  errMcpSessionIdCommandRequired: 'sessionId et command sont requis',
  errMcpProfileIdRequired: 'profileId est requis',
  errMcpSessionIdRequired: 'sessionId est requis',
  // No tool is named as a next step: approving a fingerprint is left to a person in the app, and
  // the client may try again only after that.
  errMcpHostKeyUnknown: (host: string, port: number) =>
    `Clé d'hôte inconnue pour ${host}:${port}. Approuver une empreinte doit rester un geste humain : connectez-vous une fois depuis l'application, puis réessayez.`,
  // Unlike the unknown key above, this one states a refusal and asks for the server to be checked
  // before a new attempt.
  errMcpHostKeyChanged: (host: string, port: number) =>
    `La clé d'hôte de ${host}:${port} a changé depuis la dernière connexion. Connexion refusée. Vérifiez le serveur depuis l'application avant de réessayer.`,
  errMcpTouchIdRefused: "Authentification Touch ID refusée : l'assistant n'a pas pu ouvrir la session.",
  errMcpSessionNotOwned:
    "Cette session a été ouverte par l'utilisateur et ne peut être fermée que depuis l'application.",
  errMcpProfileNotSsh: "Ce profil n'est pas une connexion SSH ou SFTP.",
  errMcpConnectNotAllowed:
    "L'assistant n'est pas autorisé à ouvrir des sessions. Activez « Laisser l'assistant ouvrir des sessions » dans Réglages > MCP.",
  errMcpProfileNotAllowed:
    "Ce serveur a été mis hors de portée de l'assistant. Pour le rendre accessible : Réglages > MCP, liste des serveurs.",
  errMcpUnavailable: "Le serveur MCP n'est pas disponible.",
  errMcpConnectFailed: 'La connexion a échoué.',
  errMcpAppLocked:
    "Tolvix est verrouillé. Déverrouillez l'application pour que l'assistant puisse reprendre.",
  // Gives the kinds of places kept out of reach and then a usable alternative, so that the client
  // can pick another folder instead of repeating the call.
  errMcpLocalPathDenied: (path: string) =>
    `Accès refusé : ${path} reste hors de portée de l'assistant, comme le dossier de données de Tolvix et les dossiers cachés du dossier personnel. Utilisez un dossier visible, par exemple Documents ou Téléchargements.`,
  // `readonly` lets callers pass their own list of folders without it being changed here. An empty
  // list is valid and gets its own sentence.
  errMcpLocalFolderNotAuthorized: (path: string, allowedFolders: readonly string[]) => {
    // Joining an empty list would leave « Dossiers autorisés : . », hence the second wording. With
    // `/a` and `/b` the result is « Dossiers autorisés : /a, /b. ».
    const folders =
      allowedFolders.length > 0
        ? `Dossiers autorisés : ${allowedFolders.join(', ')}.`
        : 'Aucun dossier autorisé pour le moment.';
    // « l'un d'eux » points back to the folders just listed, so that sentence has to stay directly
    // before it. When none is authorised, it still refers to the Downloads folder named earlier.
    return `Tolvix n'a pas accès à ${path}. Dans la version Mac App Store, l'assistant ne lit et n'écrit que dans le dossier Téléchargements (~/Downloads) et dans les dossiers que l'utilisateur lui a autorisés (Réglages > MCP > Dossiers de ce Mac). ${folders} Passez par l'un d'eux, ou demandez à l'utilisateur d'autoriser ce dossier.`;
  },
  errMcpNoWindow:
    "Aucune fenêtre de Tolvix n'est ouverte : la session ne peut pas être affichée. Ouvrez l'application, puis réessayez.",
  errMcpSessionIdRemotePathRequired: 'sessionId et remotePath sont requis',
  errMcpRemoteTildeUser: "Le raccourci ~utilisateur n'est pas résolu. Donnez un chemin absolu.",
  errMcpEditOldStringRequired: 'oldString est requis et ne peut pas être vide.',
  errMcpEditNoop: "oldString et newString sont identiques : il n'y a rien à modifier.",
  errMcpEditNotUtf8: "Ce fichier n'est pas du texte UTF-8. Le modifier l'abîmerait.",
  // The client is told that nothing was written, so this belongs to a check made before the file
  // is touched. The same goes for the ambiguous match below.
  errMcpEditNotFound: (path: string) => `Texte introuvable dans ${path}. Rien n'a été écrit.`,
  // Meant for two matches or more; zero has the text above. It offers two ways out: a longer
  // `oldString` that matches once, or `replaceAll` to change them all.
  errMcpEditAmbiguous: (matches: number) =>
    `Texte trouvé ${matches} fois. Ajoutez du contexte autour pour le rendre unique, ou passez replaceAll à true. Rien n'a été écrit.`,
  errMcpReadIsDirectory: 'Ce chemin est un dossier. Utilisez sftp_list.',
  errMcpRmdirNotEmpty: "Le dossier n'est pas vide. Passez recursive à true pour supprimer son contenu.",
  // Size first, limit second, both in bytes: 2048 and 1024 give « 2048 octets, limite : 1024 ».
  // The compiler cannot notice a swap of two numbers.
  errMcpFileTooLarge: (size: number, limit: number) =>
    `Fichier trop volumineux (${size} octets, limite : ${limit})`,
  // Names the tools to use instead. If one of them is renamed, this sentence must change too,
  // since the client follows it literally.
  errMcpContentTooLarge: (limit: number) =>
    `Contenu trop volumineux (limite : ${limit} octets) : utilisez sftp_write_file_chunk ou sftp_write_from_local_path.`,
  errMcpBase64DataRequired: 'base64Data est requis et ne peut pas être vide.',
  // Counts characters of base64 text, not bytes of the file. Four characters carry at most three
  // bytes, so 4000 characters hold up to 3000 bytes.
  errMcpBase64TooLarge: (length: number) =>
    `base64Data trop long (${length} caractères) : envoyez le fichier en plusieurs blocs.`,
  errMcpBase64Invalid: 'base64Data invalide (caractères étrangers au base64)',
  errMcpChunkTooLarge: (size: number, limit: number) =>
    `Bloc trop volumineux (${size} octets, limite : ${limit})`,
  errMcpSessionLocalRemoteRequired: 'sessionId, localPath et remotePath sont requis',
  errMcpNotAFile: (path: string) => `${path} n'est pas un fichier`,
  errMcpCwdInvalid: "cwd doit être le chemin d'un dossier du serveur, sur une seule ligne.",
  errMcpEnvInvalid:
    'env doit être un objet : des noms faits de lettres, de chiffres et de « _ », sans chiffre en tête, et des valeurs de type texte, nombre ou booléen.',
  // Says that the command did not run, so it must not be used for a command that started and then
  // failed.
  errMcpCwdMissing: (folder: string) =>
    `Le dossier ${folder} n'existe pas sur le serveur, ou n'est pas accessible : la commande n'a pas été lancée.`,
  // `||` and not `??`, so that an empty answer also becomes « aucune » instead of leaving nothing
  // after the colon.
  errMcpJobStartFailed: (serverAnswer: string) =>
    `La tâche de fond n'a pas pu être lancée : il lui faut un shell POSIX (sh) sur le serveur et un dossier personnel accessible en écriture. Réponse du serveur : ${serverAnswer || 'aucune'}`,
  // The profile identifier is included so that the client can call `ssh_connect` straight away.
  // The message also says that the task goes on, which keeps the client from starting it a second
  // time.
  errMcpJobNoSession: (profileId: string) =>
    `Aucune session n'est ouverte sur le serveur de cette tâche. Rouvrez-en une avec ssh_connect (profileId ${profileId}), puis appelez à nouveau cet outil : la tâche continue sur le serveur.`,
  errMcpJobStatusFailed: (serverAnswer: string) =>
    `L'état de la tâche n'a pas pu être lu. Réponse du serveur : ${serverAnswer || 'aucune'}`,
  // An unknown identifier may come from a restart of the app, so the client is told to add a
  // `sessionId` on the same server before giving up on the task.
  errMcpJobUnknown: (jobId: string) =>
    `Tâche inconnue : ${jobId}. Si Tolvix a redémarré depuis son lancement, réessayez avec jobId et sessionId, une session ouverte sur le même serveur.`,
  errMcpJobCommandRequired: 'sessionId et command sont requis.',
  // Three strings in a fixed order: reason, server, profile. The reason sits inside brackets in
  // mid-sentence and should have no full stop.
  errMcpSessionGone: (reason: string, server: string, profileId: string) =>
    `Cette session est fermée (${reason}). Serveur : ${server}. Rouvrez-la avec ssh_connect, profileId ${profileId}.`,
  // The advice is ordered: wait and try again first, and call `ssh_connect` only if the session
  // does not come back.
  errMcpSessionReconnecting: (profileId: string) =>
    `La session se reconnecte automatiquement et n'est pas revenue à temps. Réessayez dans quelques secondes ; si elle ne revient pas, utilisez ssh_connect avec profileId ${profileId}.`,
  errMcpRemoteParentMissing: (folder: string) =>
    `Le dossier distant ${folder} n'existe pas : rien n'a été écrit. Créez-le avec sftp_mkdir (recursive: true), ou passez createParents: true.`,
  // The hash of what was sent comes first, the one read back second. Unlike the edit errors, this
  // one cannot say that nothing was written: the remote file exists, but it differs and has to be
  // sent again.
  errMcpChecksumMismatch: (sent: string, readBack: string) =>
    `Le fichier écrit ne correspond pas au fichier envoyé (SHA-256 envoyé ${sent}, relu ${readBack}). Le fichier distant est à renvoyer.`,
  errMcpCopySameFile: 'La source et la destination sont le même fichier.',
  errMcpCopyArgsRequired: 'sourceSessionId, sourcePath, targetSessionId et targetPath sont requis',
  errMcpLocalFileInaccessible: (detail: string) => `Fichier local inaccessible : ${detail}`,
  // An old transfer and one that never existed get the same answer, and the text says so instead
  // of choosing.
  errMcpTransferUnknown: (transferId: string) =>
    `Transfert inconnu : ${transferId}. Il est peut-être terminé depuis longtemps, ou n'a jamais existé.`,
  // For a file over the limit of a synchronous call. It names both the tool that starts the upload
  // and the one that follows it, because the first answers before the transfer is finished.
  errMcpUseBackgroundUpload: (size: number, limit: number) =>
    `Fichier de ${size} octets, au-delà des ${limit} octets qu'un appel synchrone peut prendre : utilisez sftp_upload_start, qui répond aussitôt et se suit avec sftp_transfer_status.`,
  errMcpSessionRemoteLocalRequired: 'sessionId, remotePath et localPath sont requis',
  errMcpSessionPathsRequired: 'sessionId, oldPath et newPath sont requis',
  errMcpUnknownTool: (tool: string) => `Outil inconnu : ${tool}`,
  errMcpRdpControlOff:
    "L'assistant n'est pas autorisé à voir et piloter les sessions Windows. Activez « Laisser l'assistant voir et piloter les sessions Windows (RDP) » dans Réglages > MCP.",
  errMcpRdpSessionNotFound:
    "Session RDP introuvable : elle a été fermée, ou cet identifiant n'est pas celui d'une session RDP. Utilisez rdp_list_sessions.",
  errMcpRdpStopped:
    "L'utilisateur a arrêté l'assistant sur cette session, depuis le bandeau de son onglet. Il peut l'y autoriser à nouveau : ne réessayez pas d'ici là.",
  // Pixels count from 0, so the last valid one is the size minus one: a capture of 1920 by 1080
  // accepts x up to 1919 and y up to 1079. Pass the size of the whole capture, not that of a
  // region.
  errMcpRdpCoordinates: (width: number, height: number) =>
    `Coordonnées hors de la capture : x de 0 à ${width - 1} et y de 0 à ${height - 1}, en pixels de la capture entière (rdp_screenshot sans region).`,
  // These are sizes and not last positions, so nothing is subtracted here.
  errMcpRdpRegion: (width: number, height: number) =>
    `Zone invalide : x, y, width et height en pixels de la capture entière (${width} x ${height}). Elle commence dans la capture et mesure au moins un pixel de chaque côté.`,
  errMcpRdpCaptureFailed:
    "Capture indisponible : la session n'a encore rien affiché, ou vient de se fermer. Réessayez dans un instant.",
  // The accepted names are written out by hand. A key added to or removed from the code that reads
  // them must be changed here as well, or the client will be misled.
  errMcpRdpKeyUnknown: (key: string) =>
    `Touche inconnue : « ${key} ». Noms acceptés : ctrl, alt, shift, win, enter, tab, escape, space, backspace, delete, insert, home, end, pageup, pagedown, up, down, left, right, f1 à f12, menu, printscreen, ou un seul caractère, joints par +.`,
  errMcpRdpKeysRequired:
    'keys est requis : une touche ou une combinaison jointe par +, par exemple ctrl+s ou enter, 64 caractères au plus.',
  errMcpRdpClipboardUnavailable:
    "Le presse-papiers de cette session n'a pas pris le texte (écran de connexion, ou redirection interdite par une stratégie). Tapez-le avec rdp_type.",
  // This limit is in bytes while the one for typed text below is in characters, so the two numbers
  // are not interchangeable.
  errMcpRdpClipboardTooLarge: (limit: number) =>
    `Texte trop volumineux pour le presse-papiers (limite : ${limit} octets).`,
  errMcpRdpTextRequired: 'text est requis et ne peut pas être vide.',
  // Sends the client to the clipboard, while `errMcpRdpClipboardUnavailable` sends it back to
  // typing: each route is the fallback of the other.
  errMcpRdpTextTooLong: (limit: number) =>
    `Texte trop long pour être tapé (limite : ${limit} caractères). Utilisez rdp_clipboard_set, puis rdp_key avec ctrl+v.`,
  errMcpRdpButton: 'button vaut left, right ou middle.',
  errMcpRdpDirection: 'direction vaut up, down, left ou right.',
  // Both bounds are included. `field` is the argument's name as the client writes it: `count`, 1
  // and 3 give « count est un nombre entier de 1 à 3. ».
  errMcpRdpInteger: (field: string, min: number, max: number) =>
    `${field} est un nombre entier de ${min} à ${max}.`,
};

export type ErrorsMcpTexts = typeof errorsMcp;
