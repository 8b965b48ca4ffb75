/**
 * Provides the French texts for choosing, approving, testing and revoking an SSH agent, in the
 * settings, in a profile and in the status details of a session. Most entries are fixed strings;
 * the functions insert names, paths or counts that the caller has already worked out, and several
 * choose between singular, plural and empty forms. Nothing is looked up, checked or remembered
 * here, so a sentence such as the one about a retained approval is true only if the caller shows
 * it at the right moment. Some results are fragments without a capital or a full stop, meant to
 * sit beside other text.
 */
export const agent = {
  agentForwarding: "Rediriger l'agent SSH local",
  agentForwardingDesc: 'Les programmes lancés sur le serveur peuvent alors utiliser vos clés.',
  agentSshMacosName: "l'agent macOS",
  agentForwardInactiveTitle: "Redirection de l'agent inactive",
  agentSshSystemName: 'Agent SSH du système (SSH_AUTH_SOCK)',
  agentSshCustomName: 'Chemin personnalisé',
  agentSshAutoName: 'Automatique',
  agentSshNoneName: 'aucun agent (IdentityAgent none)',

  agentConsentTitle: 'Agent SSH',
  // The name lands directly after "de", and neither elision nor an article is handled here, so a
  // bare name that starts with a consonant fits best.
  agentConsentMessage: (agent: string) => `Autoriser Tolvix à utiliser l'agent SSH de ${agent} ?`,
  agentConsentSocket: (path: string) => `Socket : ${path}`,
  agentConsentAllow: 'Autoriser',
  agentConsentDeny: 'Ne pas autoriser',
  // Shown after a refusal, and it also promises that the earlier choice still stands. The caller
  // must therefore leave the stored agent unchanged before using it.
  agentSshNotApproved: (agent: string) =>
    `L'agent SSH de ${agent} n'a pas été autorisé. Le choix précédent est conservé.`,

  agentSshSection: 'Agent SSH',
  agentPageDesc:
    "L'agent SSH garde vos clés et signe les connexions pour Tolvix, sans jamais lui confier les clés.",
  agentPageRecommended: 'Recommandé',
  agentPageAutoDesc: "Suit les règles de ~/.ssh/config et utilise l'agent macOS pour les autres serveurs.",
  agentPageAutoDescSystem:
    "Suit les règles de ~/.ssh/config et utilise l'agent du système pour les autres serveurs.",
  agentPageMacos: 'Agent macOS',
  agentPageMacosDesc: "L'agent fourni par macOS, pour tous les serveurs, sans tenir compte de ~/.ssh/config.",
  agentPageVault: 'Un coffre, pour tous les serveurs',
  agentPageVaultDesc:
    'Strongbox, 1Password, Secretive ou un autre coffre garde vos clés et signe les connexions.',
  agentPageVaultPick: "Choisissez l'agent qui signera pour Tolvix.",
  agentPageVaultNone: 'Aucun coffre détecté sur ce Mac.',
  // Zero and one have their own wording, and other counts fall through to the plural: 0 gives
  // "aucune clé", 1 gives "1 clé" and 3 gives "3 clés". The result is a lower-case fragment, not a
  // sentence.
  agentPageKeys: (keys: number) => (keys === 0 ? 'aucune clé' : keys === 1 ? '1 clé' : `${keys} clés`),
  agentPageToApprove: 'à autoriser',
  agentPageApproved: 'autorisé',
  agentPageNotDetected: 'non détecté',
  // Receives the absent agents as one string already joined; an empty list would leave nothing
  // after the colon.
  agentPageNotInstalled: (agents: string) => `Absent de ce Mac : ${agents}`,
  agentPageCustomLink: 'Chemin personnalisé…',
  agentPageConfigUnread: "~/.ssh/config n'a pas encore été lu : l'agent macOS est utilisé partout.",
  agentPageConfigStale:
    "L'accès à ~/.ssh/config doit être renouvelé : d'ici là, l'agent macOS est utilisé partout.",
  agentPageConfigGrant: 'Autoriser la lecture',
  agentPageConfigServers: 'Serveurs',
  agentPageConfigOthers: 'Tous les autres',
  agentPageConfigAll: 'Tous les serveurs',
  agentPageConfigNoAgent: 'Aucun agent',
  agentPageConfigReadFrom: (path: string) => `Lu dans ${path}`,
  agentPageApprovedTitle: 'Autorisés sur ce Mac',
  agentPageDiagnostic: 'Diagnostic',
  agentPageRetest: 'Tester à nouveau',
  // Zero is tested first because an agent that answers without keys deserves its own sentence
  // rather than a count. Otherwise the "s" is added above one, so 1 ends in "1 clé" and 2 in "2
  // clés".
  agentPageTestReplies: (agent: string, keys: number) =>
    keys === 0
      ? `${agent} répond, mais ne propose aucune clé.`
      : `${agent} répond · ${keys} clé${keys > 1 ? 's' : ''}`,
  // The path is the place in the interface where a profile's agent is chosen. The full stop is
  // added here, so the value must not bring its own.
  agentPageFooter: (path: string) => `Un profil peut choisir un autre agent : ${path}.`,
  agentPageConsentKeysStay: (agent: string) => `Vos clés restent dans ${agent}`,
  agentPageConsentMayConfirm: (agent: string) => `${agent} peut vous demander de confirmer chaque signature`,
  agentPageConsentForwarding: "Les serveurs n'ont accès à l'agent que si le profil le redirige",
  agentPageConsentRetained: 'Votre accord est mémorisé sur ce Mac ; vous pouvez le retirer dans les réglages',
  agentPageConsentRetainedMcp:
    "Votre accord est mémorisé sur ce Mac et vaut aussi pour l'assistant ; vous pouvez le retirer dans les réglages",

  agentSshMacosOption: 'Agent macOS seulement (ignorer ~/.ssh/config)',
  agentSshConfigAccessGranted: (folder: string) => `Tolvix peut lire ${folder}.`,
  agentSshConfigAccessStale: "L'accès à ~/.ssh/config doit être renouvelé.",
  agentSshConfigRenew: "Renouveler l'accès",
  agentSshConfigRevoke: "Retirer l'accès",
  agentSshConfigHelp: "Choisissez votre dossier .ssh : Tolvix y lit l'agent prévu pour chaque serveur.",
  agentSshTestConfigFile: (path: string) => `Fichier lu : ${path}`,
  // Both parameters are strings, so the compiler would accept them swapped; the Host pattern comes
  // first and the IdentityAgent value second.
  agentSshTestConfigEntry: (pattern: string, socket: string) => `Host ${pattern} : IdentityAgent ${socket}`,
  agentSshTestConfigNone: 'Aucun IdentityAgent dans ~/.ssh/config.',
  // The noun, the verb and the participle all change with the number, hence two whole sentences
  // instead of an added "s". For example, 1 gives "1 bloc Match est ignoré." and 2 gives "2 blocs
  // Match sont ignorés."
  agentSshTestConfigMatch: (blocks: number) =>
    blocks > 1 ? `${blocks} blocs Match sont ignorés.` : `${blocks} bloc Match est ignoré.`,
  // Names the agent that the winning rule leads to, whereas agentSshTestConfigEntry prints the raw
  // socket value for a rule.
  agentSshTestConfigRetained: (pattern: string, agent: string) =>
    `Règle retenue : Host ${pattern} → ${agent}`,
  agentSshTestConfigFallback: "Aucun IdentityAgent ne s'applique : l'agent de SSH_AUTH_SOCK est utilisé.",

  agentSshHelpSystem: "L'agent désigné par la variable SSH_AUTH_SOCK, pour tous les serveurs.",
  agentSshHelpStrongbox: "Activez l'agent SSH dans les réglages de Strongbox.",
  agentSshHelp1password: "Activez l'agent SSH dans les réglages de 1Password, rubrique Développeur.",
  agentSshHelpSecretive: 'Ouvrez Secretive une fois et laissez-le installer son agent.',
  agentSshHelpBitwarden: "Activez l'agent SSH dans les réglages de Bitwarden.",
  agentSshHelpGnupg:
    'Ajoutez la ligne enable-ssh-support à ~/.gnupg/gpg-agent.conf, puis redémarrez gpg-agent.',
  agentSshHelpYubikey: 'Lancez yubikey-agent -setup une fois, puis démarrez le service yubikey-agent.',
  agentSshHelpCustom: 'Le socket de votre propre agent, pour tous les serveurs.',
  agentSshNotDetected: 'non détecté',
  agentSshUnavailable: 'indisponible ici',
  agentSshRevoke: 'Retirer',
  // Spells out which agent is concerned, because the short label "Retirer" is the same for each
  // agent in a list.
  agentSshRevokeAria: (agent: string) => `Retirer l'autorisation de l'agent SSH de ${agent}`,
  agentSshRevokeHint: 'Tolvix demandera de nouveau votre accord avant de se servir de cet agent.',
  agentSshSystemUnset: "La variable SSH_AUTH_SOCK n'est pas définie.",
  // The brackets are part of the text, so it can follow the name of the system agent without
  // further punctuation.
  agentSshSystemLinksTo: (agent: string) => `(mène à ${agent})`,
  agentSshCustomPathLabel: 'Chemin du socket',
  agentSshTest: "Tester l'agent",
  agentSshTesting: 'Test en cours…',
  agentSshTestLink: (target: string) => `Lien vers : ${target}`,

  agentSshProfileLabel: 'Agent SSH',
  agentSshProfileDesc: "L'agent qui signe les connexions de ce profil.",
  agentKeyLabel: "Clé de l'agent",
  agentKeyAll: "Toutes les clés de l'agent",
  agentKeyRead: 'Lire les clés',
  agentKeyReading: 'Lecture…',
  agentKeyDesc:
    'Certains serveurs coupent après quelques clés refusées : choisissez alors la seule clé à proposer.',
  // Drops a leading "SHA256:" and keeps the next eight characters, so "SHA256:abcdEFGH1234" is
  // shown as "abcdEFGH". The prefix has to go before the cut, or it would take up seven of the
  // eight characters. A fingerprint without the prefix is simply cut, and a shorter one is kept
  // whole. The result is for display and is too short to identify a key for certain.
  agentKeySaved: (fingerprint: string) =>
    `Clé enregistrée (${fingerprint.replace(/^SHA256:/, '').slice(0, 8)})`,
  agentKeyNone: (agent: string) =>
    `L'agent SSH ne propose aucune clé : ${agent}. Déverrouillez-le, puis relancez la lecture.`,
  // The name is left out when it is undefined or empty, so the label stays correct while the agent
  // set in the settings is unknown.
  agentSshProfileDefault: (agent: string | undefined) =>
    agent ? `Par défaut (Réglages : ${agent})` : 'Par défaut (Réglages)',
  agentSshConfigDialogMessage:
    "Choisissez le dossier .ssh de votre dossier personnel : Tolvix y lit l'agent prévu pour chaque serveur.",
  agentSshConfigOutsideFolderHint:
    "Si ce fichier est un lien vers un autre dossier, choisissez plutôt un dossier qui contient l'original.",

  barreAgentStatut: (agent: string) => `Authentifié par ${agent}`,
  barreAgentProfilLigne: (agent: string) => `Pour ce serveur : ${agent}.`,
  // Quotes the Host pattern of the rule that applied, as a sentence that can follow
  // barreAgentProfilLigne.
  barreAgentProfilViaConfig: (pattern: string) => `Selon la règle Host ${pattern} de ~/.ssh/config.`,
  barreAgentProfilConfigNonLue: "Tolvix n'a pas accès à ~/.ssh/config, qui peut désigner un autre agent.",
  barreAgentProfilAutoriserConfig: 'Autoriser la lecture',

  // Each of these follows the sentence that says why the agent could not sign.
  hintAgentConfigUnread:
    "Tolvix n'a pas accès à ~/.ssh/config, qui peut désigner un autre agent : autorisez sa lecture dans Réglages > Connexion > Agent SSH.",
  hintAgentChooseThirdParty:
    'Si vos clés sont dans un coffre (Strongbox, 1Password, Secretive…), choisissez-le dans Réglages > Connexion > Agent SSH.',
  hintAgentAddKey: "Déverrouillez l'agent ou ajoutez-lui une clé, puis reconnectez-vous.",
  // The reason is placed after a full stop, so it must be a complete sentence with its own capital
  // and punctuation.
  warnAgentForwardInactive: (session: string, reason: string) =>
    `La session « ${session} » est ouverte, mais les programmes lancés sur le serveur n'auront pas accès à votre agent SSH. ${reason}`,
};
/**
 * Derived from the object, so adding or removing an entry, or changing its parameters, changes the
 * type as well and the compiler flags code that relies on the old shape.
 */
export type AgentTexts = typeof agent;
