/**
 * Lists the French labels for the remaining fields of a connection: the file protocol, folder,
 * tags, colours, saved account, startup command and remote tunnels. Each entry is a fixed string,
 * so there are no parameters and no plural forms to handle. The protocol hints also tell the user
 * which choices encrypt the traffic, so they must stay in line with how each protocol really
 * connects.
 */
export const connectionOptions = {
  newConnection: 'Nouvelle connexion',
  newConnectionShort: 'Nouvelle connexion…',
  editConnection: 'Modifier la connexion',

  fileProtocolLabel: 'Protocole',
  fileProtocolSftpHint: 'SFTP : transfert de fichiers par SSH (chiffré, recommandé).',
  fileProtocolFtpsHint: 'FTPS : FTP sur TLS (connexion chiffrée).',
  fileProtocolFtpWarning:
    "FTP simple : identifiants et fichiers circulent EN CLAIR. À éviter hors d'un réseau de confiance.",

  folder: 'Dossier',
  groupNone: 'Sans dossier',
  groupNew: 'Nouveau dossier…',
  groupNamePlaceholder: 'Nom du dossier',
  tags: 'Étiquettes',
  tagsPlaceholder: 'Ajouter une étiquette…',

  couleurRouge: 'Rouge',
  couleurOrange: 'Orange',
  couleurJaune: 'Jaune',
  couleurVert: 'Vert',
  couleurCyan: 'Cyan',
  couleurBleu: 'Bleu',
  couleurViolet: 'Violet',
  couleurRose: 'Rose',

  searchAccount: 'Rechercher un compte…',
  savePassword: 'Enregistrer le mot de passe (stocké de façon sûre)',

  advancedOptions: 'Options avancées',
  startupCommandLabel: 'Commande de démarrage',
  startupCommandPlaceholder: 'ex. : tmux attach',
  startupCommandHint: 'Exécutée dans le terminal dès que la session est ouverte.',
  remoteTunnels: 'Tunnels distants',
  remoteTunnelAdd: '+ Ajouter',
  remoteTunnelNone: 'Aucun tunnel distant',
  remoteHostPlaceholder: 'hôte distant',
  remotePortPlaceholder: 'port distant',
};
/**
 * Since each member is a string, this type amounts to the list of required keys.
 */
export type ConnectionOptionsTexts = typeof connectionOptions;
