/**
 * Contains the French labels, examples and test results of the connection form for SSH, RDP, VNC,
 * Telnet and FTP. The test messages differ in what they claim: the SSH, RDP and FTP ones say that
 * the login was accepted, while the VNC ones state that the password was not tried. The functions
 * insert a method, a type or an agent that the caller has already determined.
 */
export const connectionForm = {
  connectionType: 'Type de connexion',
  serverPlaceholder: 'ex. : Serveur web',
  host: 'Hôte',
  hostRequired: "L'hôte est requis",
  hostPlaceholder: 'ex. : 192.168.1.10 ou serveur.exemple.fr',
  username: "Nom d'utilisateur",
  usernameRequired: "Le nom d'utilisateur est requis",
  usernamePlaceholder: 'ex. : root',
  usernamePlaceholderExample: 'administrateur',
  usernameExample: 'ex. : admin',
  domain: 'Domaine',
  domainPlaceholder: 'DOMAINE',
  domainExample: 'ex. : CORP',
  password: 'Mot de passe',
  authentication: 'Authentification',
  authPassword: 'Mot de passe',
  authPrivateKey: 'Clé privée',
  authAgent: 'Agent SSH',

  testConnection: 'Tester la connexion',
  testInProgress: 'Test en cours…',
  testSSHSuccess: 'Test SSH réussi',
  testSSHSuccessDetail: "Le serveur répond et accepte l'authentification.",
  testRDPSuccess: 'Test RDP réussi',
  testRDPSuccessDetail: 'Le Bureau à distance répond et accepte vos identifiants.',
  testVNCSuccess: 'Test VNC réussi',
  // Reports only the authentication method the server announced, so a success here does not mean
  // the password is right.
  testVNCMethod: (method: string) =>
    `Méthode d'authentification : ${method}. Le mot de passe n'a pas été essayé.`,
  // Takes several candidate methods as one joined string, for servers where the choice is settled
  // only at connection time.
  testVNCMethodUndecided: (methods: string) =>
    `Méthode d'authentification : ${methods}, précisée seulement à la connexion. Le mot de passe n'a pas été essayé.`,
  // For the case where the application itself, and not the viewer, authenticates to the server.
  testVNCBridged: (method: string) =>
    `Tolvix s'authentifiera lui-même auprès du serveur (${method}). Le mot de passe n'a pas été essayé.`,
  testTelnetSuccess: 'Test Telnet réussi',
  testTelnetSuccessDetail: 'Le serveur Telnet répond et la négociation des options aboutit.',
  testFTPSuccess: 'Test FTP réussi',
  testFTPSSuccess: 'Test FTPS réussi',
  testFTPSuccessDetail: 'Le serveur répond et accepte vos identifiants.',
  testUnsupportedForType: (type: string) =>
    `Le test n'existe pas encore pour les connexions de type ${type}.`,

  connexionGroupSshAuth: 'Authentification SSH',
  connexionAgentDesc: 'Le programme qui garde vos clés et signe les connexions',
  connexionAgentAuto: (agent: string) => `Automatique · ${agent}`,
  connexionAgentMacos: 'agent macOS',
  connexionAgentSystem: 'agent du système',
  // Here the parameter is a count, unlike the agent names in the entries around it: 1 gives "1
  // agent détecté" and 3 gives "3 agents détectés".
  connexionAgentDetected: (agents: number) =>
    agents === 1 ? '1 agent détecté' : `${agents} agents détectés`,
  // The agent comes first and the host second; both are strings, so a swap would compile.
  connexionAgentFor: (agent: string, host: string) => `${agent} pour ${host}`,
  connexionVncShortDesc:
    "Désactivé par défaut : le bouton Coller, et Cmd+V sur un Mac, l'envoient à la demande.",
  connexionVncDetailsText:
    "Le texte du presse-papiers local est envoyé au serveur à la connexion, à votre retour dans la fenêtre et à chaque clic dans le bureau distant, même si vous ne collez rien. Si la connexion n'est pas chiffrée, par exemple avec l'authentification VNC classique, il circule en clair.",
  connexionDetails: 'Détails',
  connexionDetailsHide: 'Masquer les détails',
};
export type ConnectionFormTexts = typeof connectionForm;
