/*
 * Holds the German wording around SSH agents: forwarding, the question for permission, the
 * settings page, the agent test, the choice of agent and key in a profile, and hints and warnings.
 * Values known only at run time, such as agent names, paths, key counts and rules from
 * ~/.ssh/config, come in as parameters of small functions that return the finished text. These
 * functions choose the grammar or leave out a part that has no value, but they don't validate or
 * escape anything. Keywords such as IdentityAgent, Host and SSH_AUTH_SOCK stay untranslated, since
 * the user has to recognise them in their own configuration.
 */
import type { AgentTexts } from '../fr/agent.ts';

export const agent: AgentTexts = {
  agentForwarding: 'Lokalen SSH-Agenten weiterleiten',
  agentForwardingDesc: 'Auf dem Server gestartete Programme können dann Ihre Schlüssel verwenden.',
  agentSshMacosName: 'macOS-Agent',
  agentForwardInactiveTitle: 'Agent-Weiterleitung inaktiv',
  agentSshSystemName: 'SSH-Agent des Systems (SSH_AUTH_SOCK)',
  agentSshCustomName: 'Eigener Pfad',
  agentSshAutoName: 'Automatisch',
  agentSshNoneName: 'kein Agent (IdentityAgent none)',

  agentConsentTitle: 'SSH-Agent',
  // The agent's name follows "von" without an article, so it has to be a plain name like
  // `Strongbox`.
  agentConsentMessage: (agent) => `Darf Tolvix den SSH-Agenten von ${agent} verwenden?`,
  // Shows the path exactly as passed, so the user can see which socket the permission is about.
  agentConsentSocket: (path) => `Socket: ${path}`,
  agentConsentAllow: 'Erlauben',
  agentConsentDeny: 'Nicht erlauben',
  // Promises that the earlier choice still stands, so it fits only where a refusal leaves the
  // setting untouched.
  agentSshNotApproved: (agent) =>
    `Der SSH-Agent von ${agent} wurde nicht erlaubt. Die bisherige Auswahl bleibt bestehen.`,

  agentSshSection: 'SSH-Agent',
  agentPageDesc:
    'Der SSH-Agent bewahrt Ihre Schlüssel auf und signiert Verbindungen für Tolvix, ohne die Schlüssel herauszugeben.',
  agentPageRecommended: 'Empfohlen',
  agentPageAutoDesc: 'Folgt den Regeln in ~/.ssh/config und nutzt für alle anderen Server den macOS-Agenten.',
  agentPageAutoDescSystem:
    'Folgt den Regeln in ~/.ssh/config und nutzt für alle anderen Server den Agenten des Systems.',
  agentPageMacos: 'macOS-Agent',
  agentPageMacosDesc: 'Der Agent von macOS für alle Server, unabhängig von ~/.ssh/config.',
  agentPageVault: 'Ein Tresor für alle Server',
  agentPageVaultDesc:
    'Strongbox, 1Password, Secretive oder ein anderer Tresor bewahrt Ihre Schlüssel auf und signiert die Verbindungen.',
  agentPageVaultPick: 'Wählen Sie den Agenten, der für Tolvix signieren soll.',
  agentPageVaultNone: 'Auf diesem Mac wurde kein Tresor gefunden.',
  // Zero gets its own words. No plural test is needed beyond that, because "Schlüssel" is the same
  // in singular and plural: 1 gives "1 Schlüssel" and 4 gives "4 Schlüssel".
  agentPageKeys: (keys) => (keys === 0 ? 'keine Schlüssel' : `${keys} Schlüssel`),
  agentPageToApprove: 'noch nicht erlaubt',
  agentPageApproved: 'erlaubt',
  agentPageNotDetected: 'nicht gefunden',
  // Names come after the colon, so one or several fit without changing a verb. They must arrive
  // already joined.
  agentPageNotInstalled: (agents) => `Nicht auf diesem Mac: ${agents}`,
  agentPageCustomLink: 'Eigener Pfad…',
  agentPageConfigUnread: '~/.ssh/config wurde noch nicht gelesen. Überall wird der macOS-Agent verwendet.',
  agentPageConfigStale:
    'Der Zugriff auf ~/.ssh/config muss erneuert werden. Bis dahin wird überall der macOS-Agent verwendet.',
  agentPageConfigGrant: 'Lesen erlauben',
  agentPageConfigServers: 'Server',
  agentPageConfigOthers: 'Alle anderen',
  agentPageConfigAll: 'Alle Server',
  agentPageConfigNoAgent: 'Kein Agent',
  agentPageConfigReadFrom: (path) => `Gelesen aus ${path}`,
  agentPageApprovedTitle: 'Auf diesem Mac erlaubt',
  agentPageDiagnostic: 'Diagnose',
  agentPageRetest: 'Erneut testen',
  // An agent that answers with zero keys is reachable but can't sign anything, so it gets a
  // sentence of its own instead of "0 Schlüssel". With 2 keys the result is "Strongbox antwortet ·
  // 2 Schlüssel".
  agentPageTestReplies: (agent, keys) =>
    keys === 0
      ? `${agent} antwortet, bietet aber keine Schlüssel an.`
      : `${agent} antwortet · ${keys} Schlüssel`,
  // The closing full stop is added here, so the path has to come without one.
  agentPageFooter: (path) => `Ein Profil kann einen anderen Agenten verwenden: ${path}.`,
  agentPageConsentKeysStay: (agent) => `Ihre Schlüssel bleiben in ${agent}`,
  // "Kann" is deliberate in meaning: an agent may ask for confirmation, but the text doesn't
  // promise that it will.
  agentPageConsentMayConfirm: (agent) => `${agent} kann für jede Signatur eine Bestätigung verlangen`,
  agentPageConsentForwarding: 'Server erreichen den Agenten nur, wenn das Profil ihn weiterleitet',
  agentPageConsentRetained:
    'Ihre Erlaubnis wird auf diesem Mac gespeichert und lässt sich in den Einstellungen widerrufen',
  agentPageConsentRetainedMcp:
    'Ihre Erlaubnis wird auf diesem Mac gespeichert, gilt auch für den Assistenten und lässt sich in den Einstellungen widerrufen',

  agentSshMacosOption: 'Nur der macOS-Agent (~/.ssh/config ignorieren)',
  agentSshConfigAccessGranted: (folder) => `Tolvix darf ${folder} lesen.`,
  agentSshConfigAccessStale: 'Der Zugriff auf ~/.ssh/config muss erneuert werden.',
  agentSshConfigRenew: 'Zugriff erneuern',
  agentSshConfigRevoke: 'Zugriff widerrufen',
  agentSshConfigHelp:
    'Wählen Sie Ihren .ssh-Ordner: Tolvix liest dort, welcher Agent für welchen Server vorgesehen ist.',
  agentSshTestConfigFile: (path) => `Gelesene Datei: ${path}`,
  // Repeats the entry in the form it has in ~/.ssh/config, so pattern and socket should be passed
  // as written there, wildcards included.
  agentSshTestConfigEntry: (pattern, socket) => `Host ${pattern}: IdentityAgent ${socket}`,
  agentSshTestConfigNone: 'Kein IdentityAgent in ~/.ssh/config.',
  // Noun and verb change together: 1 gives "1 Match-Block wird ignoriert.", 3 gives "3
  // Match-Blöcke werden ignoriert." The text is worded for at least one block; 0 would take the
  // singular branch.
  agentSshTestConfigMatch: (blocks) =>
    blocks > 1 ? `${blocks} Match-Blöcke werden ignoriert.` : `${blocks} Match-Block wird ignoriert.`,
  // Shows the one rule that was applied, as in "Host web* → Strongbox". The case without a
  // matching rule has the separate fallback text below.
  agentSshTestConfigRetained: (pattern, agent) => `Angewendete Regel: Host ${pattern} → ${agent}`,
  agentSshTestConfigFallback: 'Kein IdentityAgent trifft zu. Der Agent aus SSH_AUTH_SOCK wird verwendet.',

  agentSshHelpSystem: 'Der Agent, auf den die Variable SSH_AUTH_SOCK verweist, für alle Server.',
  agentSshHelpStrongbox: 'Schalten Sie den SSH-Agenten in den Einstellungen von Strongbox ein.',
  agentSshHelp1password:
    'Schalten Sie den SSH-Agenten in den Einstellungen von 1Password unter „Entwickler“ ein.',
  agentSshHelpSecretive: 'Öffnen Sie Secretive einmal und lassen Sie es seinen Agenten installieren.',
  agentSshHelpBitwarden: 'Schalten Sie den SSH-Agenten in den Einstellungen von Bitwarden ein.',
  agentSshHelpGnupg:
    'Fügen Sie die Zeile enable-ssh-support zu ~/.gnupg/gpg-agent.conf hinzu und starten Sie gpg-agent neu.',
  agentSshHelpYubikey:
    'Führen Sie einmal yubikey-agent -setup aus und starten Sie dann den Dienst yubikey-agent.',
  agentSshHelpCustom: 'Der Socket Ihres eigenen Agenten, für alle Server.',
  agentSshNotDetected: 'nicht gefunden',
  agentSshUnavailable: 'hier nicht verfügbar',
  agentSshRevoke: 'Widerrufen',
  // Spells out which agent is meant, unlike the short "Widerrufen", which sounds the same for
  // every entry when read aloud.
  agentSshRevokeAria: (agent) => `Erlaubnis für den SSH-Agenten von ${agent} widerrufen`,
  agentSshRevokeHint: 'Tolvix fragt erneut nach Ihrer Erlaubnis, bevor es diesen Agenten verwendet.',
  agentSshSystemUnset: 'Die Variable SSH_AUTH_SOCK ist nicht gesetzt.',
  // Brings its own brackets and starts in lower case, so it is meant to follow other text rather
  // than stand alone.
  agentSshSystemLinksTo: (agent) => `(führt zu ${agent})`,
  agentSshCustomPathLabel: 'Pfad des Sockets',
  agentSshTest: 'Agenten testen',
  agentSshTesting: 'Test läuft…',
  agentSshTestLink: (target) => `Verweist auf: ${target}`,

  agentSshProfileLabel: 'SSH-Agent',
  agentSshProfileDesc: 'Der Agent, der die Verbindungen dieses Profils signiert.',
  agentKeyLabel: 'Schlüssel des Agenten',
  agentKeyAll: 'Alle Schlüssel des Agenten',
  agentKeyRead: 'Schlüssel lesen',
  agentKeyReading: 'Wird gelesen…',
  agentKeyDesc:
    'Manche Server trennen die Verbindung nach einigen abgelehnten Schlüsseln. Wählen Sie dann den einen Schlüssel, der angeboten werden soll.',
  // Removes the prefix before cutting to eight characters. `SHA256:abcdefghijkl` gives `abcdefgh`;
  // cutting first would leave just one useful character. Only a leading `SHA256:` is removed, and
  // a shorter value is shown whole. The short form helps recognition but doesn't identify a key
  // for certain.
  agentKeySaved: (fingerprint) =>
    `Gespeicherter Schlüssel (${fingerprint.replace(/^SHA256:/, '').slice(0, 8)})`,
  // Used when the agent offers nothing. "Ihn" in the second sentence refers to "Der SSH-Agent", so
  // the name can follow the colon without affecting the grammar.
  agentKeyNone: (agent) =>
    `Der SSH-Agent bietet keine Schlüssel an: ${agent}. Entsperren Sie ihn und lesen Sie die Schlüssel erneut.`,
  // Without a name the brackets hold only "Einstellungen", which avoids a dangling colon or a
  // printed "undefined".
  agentSshProfileDefault: (agent) =>
    agent ? `Standard (Einstellungen: ${agent})` : 'Standard (Einstellungen)',
  agentSshConfigDialogMessage:
    'Wählen Sie den .ssh-Ordner in Ihrem Benutzerordner: Tolvix liest dort, welcher Agent für welchen Server vorgesehen ist.',
  agentSshConfigOutsideFolderHint:
    'Falls diese Datei ein Verweis in einen anderen Ordner ist, wählen Sie einen Ordner, der das Original enthält.',

  barreAgentStatut: (agent) => `Angemeldet über ${agent}`,
  barreAgentProfilLigne: (agent) => `Für diesen Server: ${agent}.`,
  // Names the rule by its Host pattern, so the user can find the line in ~/.ssh/config that led to
  // this agent.
  barreAgentProfilViaConfig: (pattern) => `Laut der Regel Host ${pattern} in ~/.ssh/config.`,
  barreAgentProfilConfigNonLue:
    'Tolvix hat keinen Zugriff auf ~/.ssh/config. Dort kann ein anderer Agent festgelegt sein.',
  barreAgentProfilAutoriserConfig: 'Lesen erlauben',

  hintAgentConfigUnread:
    'Tolvix hat keinen Zugriff auf ~/.ssh/config. Dort kann ein anderer Agent festgelegt sein: Erlauben Sie das Lesen unter Einstellungen › Verbindung › SSH-Agent.',
  hintAgentChooseThirdParty:
    'Falls Ihre Schlüssel in einem Tresor liegen (Strongbox, 1Password, Secretive…), wählen Sie ihn unter Einstellungen › Verbindung › SSH-Agent.',
  hintAgentAddKey:
    'Entsperren Sie den Agenten oder fügen Sie ihm einen Schlüssel hinzu und verbinden Sie sich erneut.',
  // The reason is appended after a blank as a sentence of its own, so it needs a capital letter
  // and its own full stop. The text says first that the session is open: only forwarding failed,
  // not the connection.
  warnAgentForwardInactive: (session, reason) =>
    `Die Sitzung „${session}“ ist geöffnet, aber die auf dem Server gestarteten Programme haben keinen Zugriff auf Ihren SSH-Agenten. ${reason}`,
};
