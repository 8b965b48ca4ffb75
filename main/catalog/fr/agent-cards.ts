/**
 * Gathers the French wording for SSH agents: the cards that repair a refused or unreachable agent,
 * the onboarding step, the presentation of the companion program and its status lines. Fixed
 * sentences are plain strings, while those that carry an agent, a server or a version are arrow
 * functions that return the finished sentence. No entry keeps state or calls another, so their
 * order has no effect on the result. Values are inserted as received, without escaping or
 * formatting, so the caller picks the key that fits the situation and passes text ready for
 * display.
 */
export const agentCards = {
  reparationAgentSurtitre: 'Authentification par agent SSH',
  reparationAgentTitre: (profile: string) => `${profile} attend l'agent qui détient vos clés`,
  // The agent name goes in without an added article or quotes, so it has to read well after "par",
  // "dans" and "utiliser". With "l'agent macOS" this gives "Le serveur a refusé les clés proposées
  // par l'agent macOS."
  reparationAgentTexteRefusees: (agent: string) => `Le serveur a refusé les clés proposées par ${agent}.`,
  // Tells of an agent that offered nothing, so the server had no key to judge. The entry before it
  // is for keys that were offered and then rejected; swapping the two would send the user after
  // the wrong cause.
  reparationAgentTexteAucuneCle: (agent: string) => `Aucune clé n'a été proposée par ${agent}.`,
  reparationAgentTexteBacASable: "macOS empêche Tolvix de joindre l'agent SSH prévu pour ce serveur.",
  reparationAgentTexteAccord: (agent: string) =>
    `Tolvix n'est pas autorisé à utiliser ${agent} sur cet ordinateur.`,
  reparationAgentSuiteDeux: 'Deux étapes suffisent, une seule fois.',
  reparationAgentSuiteUn: "Autorisez l'agent qui détient la bonne clé.",
  reparationAgentSuiteAccord: 'Un seul accord suffit, une fois pour toutes.',
  reparationAgentEtape1Titre: 'Lire ~/.ssh/config',
  reparationAgentEtape1Texte:
    "Ce fichier indique l'agent prévu pour chaque serveur. Choisissez votre dossier .ssh pour que Tolvix puisse le lire.",
  reparationAgentEtape1Bouton: 'Choisir le dossier…',
  reparationAgentEtape1SansAgent: 'Aucun IdentityAgent pour ce serveur.',
  reparationAgentEtape2TitreDefaut: "Autoriser l'agent",
  // Needs a real name, since there is no branch for an unknown agent. The fixed title just above
  // covers that case.
  reparationAgentEtape2Titre: (agent: string) => `Autoriser ${agent}`,
  reparationAgentEtape2Texte: (agent: string) => `Vos clés restent dans ${agent}, qui signe pour Tolvix.`,
  reparationAgentEtape2TexteDefaut: "Aucun agent n'est encore désigné pour ce serveur.",
  reparationAgentEtape2Profil: 'Retenu pour ce profil.',
  reparationAgentEtape2Bouton: 'Autoriser et se connecter',
  reparationAgentPied: "Ou choisissez directement l'agent de ce profil",
  reparationAgentAutre: 'Autre…',
  reparationAgentTexteCompagnon: (agent: string) =>
    `Pour utiliser ${agent}, Tolvix a besoin du programme Tolvix Agent, qui ne répond pas.`,
  reparationAgentEtapeCompagnonTitre: 'Installer Tolvix Agent',
  reparationAgentEtapeCompagnonTexte:
    'Téléchargez-le depuis sa page, installez-le et ouvrez-le, puis réessayez.',
  reparationAgentEtapeCompagnonOuvrirTitre: 'Ouvrir Tolvix Agent',
  reparationAgentEtapeCompagnonOuvrirTexte: 'Il est installé, mais arrêté. Ouvrez-le, puis réessayez.',
  reparationAgentReessayer: 'Réessayer',
  reparationAgentConnexion: (server: string) => `Connexion à ${server}…`,

  onboardingAgentTitre: 'Vos clés SSH sont dans un coffre ?',
  onboardingAgentTexte: 'Il peut signer vos connexions dans Tolvix. Les clés, elles, ne le quittent jamais.',
  onboardingAgentDetecte: 'Agent détecté',
  onboardingAgentAutorise: 'Autorisé',
  onboardingAgentUtiliser: 'Utiliser',
  onboardingAgentPret: 'Prêt',
  onboardingAgentConfigTitre: 'Suivre ~/.ssh/config',
  onboardingAgentConfigAide: "Ce fichier peut désigner l'agent de chaque serveur.",
  onboardingAgentConfigLu: "Chaque serveur utilise l'agent que ce fichier lui désigne.",
  // The name in brackets is the agent chosen for every server, which takes precedence over the
  // file, and not one read from the file.
  onboardingAgentConfigDevance: (agent: string) =>
    `Sans effet pour le moment : un agent est choisi pour tous les serveurs (${agent}).`,
  onboardingAgentConfigRenouveler: "L'accès à ce fichier doit être renouvelé.",
  onboardingAgentAutoriser: 'Autoriser',
  onboardingAgentLu: 'Lu',
  onboardingAgentMacos: "Mes clés sont dans l'agent macOS",
  onboardingAgentTous: 'Tous les agents…',
  onboardingAgentPretToast: (agent: string) => `${agent} est prêt`,
  onboardingAgentPretToastMessage: 'Il signera désormais vos connexions SSH.',

  // Takes a single string even for several agents, so joining the names into a readable list is up
  // to the caller.
  presentationCompagnonTitre: (agents: string) => `Utilisez vos clés ${agents} dans Tolvix`,
  presentationCompagnonTitreMacos: "Utilisez les clés de l'agent macOS dans Tolvix",
  presentationCompagnonTexte:
    'macOS empêche Tolvix de joindre directement votre coffre. Tolvix Agent, un petit programme à installer une fois, fait le lien.',
  presentationCompagnonTexteMacos:
    "macOS empêche Tolvix de joindre directement l'agent SSH du système. Tolvix Agent, un petit programme à installer une fois, fait le lien.",
  presentationCompagnonMacosAussi: "Il donne aussi accès aux clés de l'agent macOS.",
  presentationCompagnonDejaUtilise: (agents: string) =>
    `Vos connexions qui utilisent ${agents} ont besoin de Tolvix Agent pour fonctionner.`,
  presentationCompagnonPoint1: 'Vos clés restent où elles sont',
  presentationCompagnonPoint2: 'Aucun agent ne sert sans votre accord',
  presentationCompagnonPoint3: 'Vous pouvez le désinstaller à tout moment',
  presentationCompagnonAttente: 'En attente de Tolvix Agent. Une fois téléchargé, installez-le et ouvrez-le.',
  presentationCompagnonArrete: 'Tolvix Agent est installé, mais arrêté. Ouvrez-le pour continuer.',
  // An undefined or empty version is falsy and selects the sentence without a number, which keeps
  // the word "undefined" off the screen. For example, "1.4" gives "Tolvix Agent 1.4 est prêt" and
  // undefined gives "Tolvix Agent est prêt".
  presentationCompagnonPret: (version: string | undefined) =>
    version ? `Tolvix Agent ${version} est prêt` : 'Tolvix Agent est prêt',
  presentationCompagnonPretTexte: 'Vos connexions SSH peuvent maintenant utiliser vos agents.',
  presentationCompagnonPlusTard: 'Pas maintenant',
  presentationCompagnonTermine: 'Terminé',
  presentationCompagnonPied: 'Toujours disponible dans Réglages > Connexion > Agent SSH.',

  // A companion too old to tell its version is running all the same.
  compagnonTitre: 'Tolvix Agent',
  compagnonTexte: 'Relie Tolvix à vos agents SSH, que macOS lui interdit de joindre directement.',
  compagnonActif: (version: string | undefined) => (version ? `Actif, version ${version}` : 'Actif'),
  compagnonNonInstalle: 'Non installé',
  compagnonArrete: 'Installé, mais arrêté',
  // Both branches are whole texts because "mise à jour" needs its capital when no version comes
  // before it. This one says the update is required, whereas compagnonMajDisponible says that one
  // is merely available.
  compagnonAMettreAJour: (version: string | undefined) =>
    version ? `Version ${version}, mise à jour nécessaire` : 'Mise à jour nécessaire',
  compagnonMettreAJour: 'Mettre à jour Tolvix Agent',
  compagnonMajDisponible: (version: string | undefined) =>
    version ? `Version ${version}, mise à jour disponible` : 'Mise à jour disponible',
  compagnonOuvrir: 'Ouvrir Tolvix Agent',
  compagnonTelecharger: 'Télécharger Tolvix Agent',
  compagnonRetirer:
    'Pour le retirer : ouvrez Tolvix Agent et cliquez sur Désinstaller, ou mettez-le à la corbeille.',
};
/**
 * The object is not declared "as const", so its texts widen to string. The type therefore fixes
 * the keys and the function signatures but not the French words, and an object with other wording
 * can satisfy it.
 */
export type AgentCardsTexts = typeof agentCards;
