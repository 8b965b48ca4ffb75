/*
 * Holds the German wording for cards about signing in through an SSH agent: repairing a blocked
 * login, choosing an agent at the start, and installing or updating the helper program Tolvix
 * Agent. Fixed sentences are plain strings, while those that name a profile, server, agent or
 * version are functions that return the finished sentence. None of them keeps state or checks its
 * input, so the caller decides which text fits the situation. The keys are checked against the
 * type in `../fr/agent-cards.ts`, so a key added or renamed there has to be followed here.
 */
import type { AgentCardsTexts } from '../fr/agent-cards.ts';

export const agentCards: AgentCardsTexts = {
  reparationAgentSurtitre: 'Anmeldung über SSH-Agent',
  // The profile name opens the sentence and is its subject, so an empty one would leave the text
  // starting with a blank.
  reparationAgentTitre: (profile) => `${profile} wartet auf den Agenten mit Ihren Schlüsseln`,
  // The agent stands before a colon, outside the sentence. That way a name needs no article or
  // case ending, whatever its gender. This text is for keys that were offered and refused by the
  // server; the next one is for an agent that offered none.
  reparationAgentTexteRefusees: (agent) => `${agent}: Der Server hat die angebotenen Schlüssel abgelehnt.`,
  reparationAgentTexteAucuneCle: (agent) => `${agent}: Es wurden keine Schlüssel angeboten.`,
  reparationAgentTexteBacASable:
    'macOS hindert Tolvix daran, den SSH-Agenten für diesen Server zu erreichen.',
  // Here the refusal concerns Tolvix itself, which lacks permission to use the agent; the server
  // plays no part in it.
  reparationAgentTexteAccord: (agent) => `Tolvix darf ${agent} auf diesem Computer nicht verwenden.`,
  reparationAgentSuiteDeux: 'Zwei Schritte genügen, und nur beim ersten Mal.',
  reparationAgentSuiteUn: 'Erlauben Sie den Agenten, der den richtigen Schlüssel hat.',
  reparationAgentSuiteAccord: 'Eine einmalige Erlaubnis genügt.',
  reparationAgentEtape1Titre: '~/.ssh/config lesen',
  reparationAgentEtape1Texte:
    'In dieser Datei steht, welcher Agent für welchen Server vorgesehen ist. Wählen Sie Ihren .ssh-Ordner, damit Tolvix sie lesen kann.',
  reparationAgentEtape1Bouton: 'Ordner auswählen…',
  reparationAgentEtape1SansAgent: 'Kein IdentityAgent für diesen Server.',
  reparationAgentEtape2TitreDefaut: 'Agenten erlauben',
  // Needs a real name: `Strongbox` gives "Strongbox erlauben", an empty one only " erlauben". The
  // wording without a name is the separate string just above.
  reparationAgentEtape2Titre: (agent) => `${agent} erlauben`,
  // "Dort" in the second sentence refers back to the agent, so the two sentences have to stay
  // together and in this order.
  reparationAgentEtape2Texte: (agent) => `Ihre Schlüssel bleiben in ${agent}. Dort wird für Tolvix signiert.`,
  reparationAgentEtape2TexteDefaut: 'Für diesen Server ist noch kein Agent festgelegt.',
  reparationAgentEtape2Profil: 'Wird für dieses Profil gespeichert.',
  reparationAgentEtape2Bouton: 'Erlauben und verbinden',
  reparationAgentPied: 'Oder wählen Sie den Agenten dieses Profils direkt aus',
  reparationAgentAutre: 'Anderer…',
  // The missing reply is that of Tolvix Agent, not of the agent named before the colon; keep the
  // two apart when rewording.
  reparationAgentTexteCompagnon: (agent) =>
    `${agent}: Dafür braucht Tolvix das Programm Tolvix Agent, das nicht antwortet.`,
  reparationAgentEtapeCompagnonTitre: 'Tolvix Agent installieren',
  reparationAgentEtapeCompagnonTexte:
    'Laden Sie das Programm von seiner Seite herunter, installieren und öffnen Sie es und versuchen Sie es dann erneut.',
  reparationAgentEtapeCompagnonOuvrirTitre: 'Tolvix Agent öffnen',
  reparationAgentEtapeCompagnonOuvrirTexte:
    'Das Programm ist installiert, läuft aber nicht. Öffnen Sie es und versuchen Sie es dann erneut.',
  reparationAgentReessayer: 'Erneut versuchen',
  reparationAgentConnexion: (server) => `Verbindung zu ${server} wird aufgebaut…`,

  onboardingAgentTitre: 'Liegen Ihre SSH-Schlüssel in einem Tresor?',
  onboardingAgentTexte:
    'Er kann Ihre Verbindungen in Tolvix signieren. Die Schlüssel selbst verlassen ihn nie.',
  onboardingAgentDetecte: 'Agent gefunden',
  onboardingAgentAutorise: 'Erlaubt',
  onboardingAgentUtiliser: 'Verwenden',
  onboardingAgentPret: 'Bereit',
  onboardingAgentConfigTitre: '~/.ssh/config folgen',
  onboardingAgentConfigAide: 'In dieser Datei kann für jeden Server ein Agent festgelegt sein.',
  onboardingAgentConfigLu: 'Jeder Server nutzt den Agenten, der in dieser Datei für ihn festgelegt ist.',
  // Tells the user that the rules in ~/.ssh/config are overridden by one agent chosen for every
  // server, and names that agent in brackets.
  onboardingAgentConfigDevance: (agent) =>
    `Derzeit ohne Wirkung: Für alle Server ist ein Agent ausgewählt (${agent}).`,
  onboardingAgentConfigRenouveler: 'Der Zugriff auf diese Datei muss erneuert werden.',
  onboardingAgentAutoriser: 'Erlauben',
  onboardingAgentLu: 'Gelesen',
  onboardingAgentMacos: 'Meine Schlüssel sind im macOS-Agenten',
  onboardingAgentTous: 'Alle Agenten…',
  // The verb is singular, so this takes one agent name, not a list.
  onboardingAgentPretToast: (agent) => `${agent} ist bereit`,
  onboardingAgentPretToastMessage: 'Ihre SSH-Verbindungen werden ab jetzt dort signiert.',

  // The value is inserted as one piece of text. Nothing here joins several names, so commas or an
  // "und" must already be in it.
  presentationCompagnonTitre: (agents) => `Ihre Schlüssel aus ${agents} in Tolvix verwenden`,
  presentationCompagnonTitreMacos: 'Die Schlüssel des macOS-Agenten in Tolvix verwenden',
  presentationCompagnonTexte:
    'macOS hindert Tolvix daran, Ihren Tresor direkt zu erreichen. Tolvix Agent, ein kleines Programm, das Sie einmal installieren, stellt die Verbindung her.',
  presentationCompagnonTexteMacos:
    'macOS hindert Tolvix daran, den SSH-Agenten des Systems direkt zu erreichen. Tolvix Agent, ein kleines Programm, das Sie einmal installieren, stellt die Verbindung her.',
  presentationCompagnonMacosAussi: 'Es macht auch die Schlüssel des macOS-Agenten zugänglich.',
  // Agents follow "über" without an article, so bare product names fit and an already joined list
  // does too.
  presentationCompagnonDejaUtilise: (agents) =>
    `Ihre Verbindungen über ${agents} funktionieren nur mit Tolvix Agent.`,
  presentationCompagnonPoint1: 'Ihre Schlüssel bleiben, wo sie sind',
  presentationCompagnonPoint2: 'Kein Agent wird ohne Ihre Erlaubnis verwendet',
  presentationCompagnonPoint3: 'Sie können es jederzeit deinstallieren',
  presentationCompagnonAttente:
    'Warten auf Tolvix Agent. Installieren und öffnen Sie das Programm nach dem Herunterladen.',
  presentationCompagnonArrete:
    'Tolvix Agent ist installiert, läuft aber nicht. Öffnen Sie das Programm, um fortzufahren.',
  // A missing or empty version picks the sentence without a number; otherwise the template would
  // print "undefined" or leave a double blank. `1.2` gives "Tolvix Agent 1.2 ist bereit".
  presentationCompagnonPret: (version) =>
    version ? `Tolvix Agent ${version} ist bereit` : 'Tolvix Agent ist bereit',
  presentationCompagnonPretTexte: 'Ihre SSH-Verbindungen können Ihre Agenten jetzt verwenden.',
  presentationCompagnonPlusTard: 'Nicht jetzt',
  presentationCompagnonTermine: 'Fertig',
  presentationCompagnonPied: 'Jederzeit unter Einstellungen › Verbindung › SSH-Agent.',

  compagnonTitre: 'Tolvix Agent',
  compagnonTexte: 'Verbindet Tolvix mit Ihren SSH-Agenten, die es unter macOS nicht direkt erreichen darf.',
  // Same test on the version as in the ready message: `1.2` gives "Aktiv, Version 1.2", no version
  // gives just "Aktiv".
  compagnonActif: (version) => (version ? `Aktiv, Version ${version}` : 'Aktiv'),
  compagnonNonInstalle: 'Nicht installiert',
  compagnonArrete: 'Installiert, läuft aber nicht',
  // "Erforderlich" means the update is required, whereas the similar text further down only says
  // that one is available. Mixing them up would tell the user the wrong thing.
  compagnonAMettreAJour: (version) =>
    version ? `Version ${version}, Update erforderlich` : 'Update erforderlich',
  compagnonMettreAJour: 'Tolvix Agent aktualisieren',
  compagnonMajDisponible: (version) =>
    version ? `Version ${version}, Update verfügbar` : 'Update verfügbar',
  compagnonOuvrir: 'Tolvix Agent öffnen',
  compagnonTelecharger: 'Tolvix Agent herunterladen',
  compagnonRetirer:
    'So entfernen Sie es: Öffnen Sie Tolvix Agent und klicken Sie auf „Deinstallieren“ oder legen Sie es in den Papierkorb.',
};
