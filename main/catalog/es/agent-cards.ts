/*
 * Holds the Spanish wording for SSH agent cards: repairing a failed agent login, first-time setup,
 * and presenting or updating the Tolvix Agent helper program. A repair card combines a title, one
 * sentence for the cause, one for the number of steps left, and then the steps themselves.
 * Functions insert an agent, profile, server or version name; several have a companion string
 * without a name for when none is known. Where the version may be missing, the function itself
 * chooses the shorter sentence.
 */
import type { AgentCardsTexts } from '../fr/agent-cards.ts';

export const agentCards: AgentCardsTexts = {
  reparationAgentSurtitre: 'Autenticación por agente SSH',
  // The profile name opens the sentence as its subject, so it is inserted with no article or
  // quotes.
  reparationAgentTitre: (profile) => `${profile} espera al agente que guarda tus claves`,
  // For an agent that answered and offered keys which the server turned down. The next text covers
  // the other case, where the agent had no usable key to offer.
  reparationAgentTexteRefusees: (agent) => `El servidor ha rechazado las claves ofrecidas por ${agent}.`,
  reparationAgentTexteAucuneCle: (agent) => `No se ha encontrado ninguna clave utilizable en ${agent}.`,
  reparationAgentTexteBacASable: 'macOS impide que Tolvix acceda al agente SSH previsto para este servidor.',
  // The obstacle here is a missing permission in Tolvix, not a fault of the agent, which is why
  // one authorisation is enough according to reparationAgentSuiteAccord.
  reparationAgentTexteAccord: (agent) => `Tolvix no está autorizado a usar ${agent} en este ordenador.`,
  reparationAgentSuiteDeux: 'Bastan dos pasos, una sola vez.',
  reparationAgentSuiteUn: 'Autoriza el agente que guarda la clave correcta.',
  reparationAgentSuiteAccord: 'Basta con una autorización, una sola vez.',
  reparationAgentEtape1Titre: 'Leer ~/.ssh/config',
  reparationAgentEtape1Texte:
    'Este archivo indica qué agente corresponde a cada servidor. Elige tu carpeta .ssh para que Tolvix pueda leerlo.',
  reparationAgentEtape1Bouton: 'Elegir carpeta…',
  reparationAgentEtape1SansAgent: 'No hay ningún IdentityAgent para este servidor.',
  reparationAgentEtape2TitreDefaut: 'Autorizar el agente',
  // Needs a known agent name; reparationAgentEtape2TitreDefaut is the form without one.
  reparationAgentEtape2Titre: (agent) => `Autorizar ${agent}`,
  // Explains that the agent signs on behalf of Tolvix, so the keys themselves stay where they are.
  // reparationAgentEtape2TexteDefaut takes its place when no agent is assigned.
  reparationAgentEtape2Texte: (agent) => `Tus claves se quedan en ${agent}, que firma por Tolvix.`,
  reparationAgentEtape2TexteDefaut: 'Este servidor todavía no tiene ningún agente asignado.',
  reparationAgentEtape2Profil: 'Se recordará para este perfil.',
  reparationAgentEtape2Bouton: 'Autorizar y conectar',
  reparationAgentPied: 'O elige directamente el agente de este perfil',
  reparationAgentAutre: 'Otro…',
  // Names both the agent the user wants and the helper that has to answer first. The strings that
  // follow cover the two remedies: installing the helper, or opening it when it is installed but
  // not running.
  reparationAgentTexteCompagnon: (agent) =>
    `Para usar ${agent}, Tolvix necesita el programa Tolvix Agent, que no responde.`,
  reparationAgentEtapeCompagnonTitre: 'Instalar Tolvix Agent',
  reparationAgentEtapeCompagnonTexte: 'Descárgalo desde su página, instálalo, ábrelo y vuelve a intentarlo.',
  reparationAgentEtapeCompagnonOuvrirTitre: 'Abrir Tolvix Agent',
  reparationAgentEtapeCompagnonOuvrirTexte:
    'Está instalado, pero no está en marcha. Ábrelo y vuelve a intentarlo.',
  reparationAgentReessayer: 'Reintentar',
  reparationAgentConnexion: (server) => `Conectando a ${server}…`,

  onboardingAgentTitre: '¿Tienes las claves SSH en una caja fuerte?',
  onboardingAgentTexte: 'Puede firmar tus conexiones en Tolvix sin que las claves salgan nunca de ella.',
  onboardingAgentDetecte: 'Agente detectado',
  onboardingAgentAutorise: 'Autorizado',
  onboardingAgentUtiliser: 'Usar',
  onboardingAgentPret: 'Listo',
  onboardingAgentConfigTitre: 'Seguir ~/.ssh/config',
  onboardingAgentConfigAide: 'Este archivo puede indicar el agente de cada servidor.',
  onboardingAgentConfigLu: 'Cada servidor usa el agente que le indica este archivo.',
  // An agent chosen for all servers takes priority over the one named in ~/.ssh/config, so the
  // message says that following the file has no effect for now and gives that agent's name.
  onboardingAgentConfigDevance: (agent) =>
    `Sin efecto por ahora: hay un agente elegido para todos los servidores (${agent}).`,
  onboardingAgentConfigRenouveler: 'Hay que renovar el acceso a este archivo.',
  onboardingAgentAutoriser: 'Autorizar',
  onboardingAgentLu: 'Leído',
  onboardingAgentMacos: 'Mis claves están en el agente de macOS',
  onboardingAgentTous: 'Todos los agentes…',
  // Forms the title of a notice whose body is onboardingAgentPretToastMessage. That body has no
  // subject of its own and relies on the agent named here.
  onboardingAgentPretToast: (agent) => `${agent} está listo`,
  onboardingAgentPretToastMessage: 'A partir de ahora firmará tus conexiones SSH.',

  // agents is inserted as ready-made text after "de", so several names must already be joined in
  // Spanish. The macOS agent has its own title below because it needs the article, "del agente".
  presentationCompagnonTitre: (agents) => `Usa tus claves de ${agents} en Tolvix`,
  presentationCompagnonTitreMacos: 'Usa las claves del agente de macOS en Tolvix',
  presentationCompagnonTexte:
    'macOS impide que Tolvix acceda directamente a tu caja fuerte. Tolvix Agent, un pequeño programa que se instala una sola vez, los conecta.',
  presentationCompagnonTexteMacos:
    'macOS impide que Tolvix acceda directamente al agente SSH del sistema. Tolvix Agent, un pequeño programa que se instala una sola vez, los conecta.',
  presentationCompagnonMacosAussi: 'También da acceso a las claves del agente de macOS.',
  // Meant for users whose connections already depend on these agents: it says the helper is
  // required, where the general presentation only offers it.
  presentationCompagnonDejaUtilise: (agents) =>
    `Tus conexiones que usan ${agents} necesitan Tolvix Agent para funcionar.`,
  presentationCompagnonPoint1: 'Tus claves se quedan donde están',
  presentationCompagnonPoint2: 'Ningún agente se usa sin tu autorización',
  presentationCompagnonPoint3: 'Puedes desinstalarlo cuando quieras',
  presentationCompagnonAttente: 'Esperando a Tolvix Agent. Cuando se haya descargado, instálalo y ábrelo.',
  presentationCompagnonArrete: 'Tolvix Agent está instalado, pero no está en marcha. Ábrelo para continuar.',
  // With version 1.2 it reads "Tolvix Agent 1.2 está listo"; a missing or empty version leaves the
  // number out without a double space.
  presentationCompagnonPret: (version) =>
    version ? `Tolvix Agent ${version} está listo` : 'Tolvix Agent está listo',
  presentationCompagnonPretTexte: 'Tus conexiones SSH ya pueden usar tus agentes.',
  presentationCompagnonPlusTard: 'Ahora no',
  presentationCompagnonTermine: 'Listo',
  presentationCompagnonPied: 'Siempre disponible en Ajustes › Conexión › Agente SSH.',

  compagnonTitre: 'Tolvix Agent',
  compagnonTexte: 'Conecta Tolvix con tus agentes SSH, a los que macOS no le deja acceder directamente.',
  // The version is optional here too: the state alone is shown when it is missing or empty.
  compagnonActif: (version) => (version ? `En marcha, versión ${version}` : 'En marcha'),
  compagnonNonInstalle: 'No instalado',
  compagnonArrete: 'Instalado, pero detenido',
  // The pronoun follows the subject: "actualizarla" refers to "versión", while "actualizarlo"
  // refers to the program when no version is given. Changing one branch means checking the
  // agreement in the other.
  compagnonAMettreAJour: (version) =>
    version ? `Versión ${version}, hay que actualizarla` : 'Hay que actualizarlo',
  compagnonMettreAJour: 'Actualizar Tolvix Agent',
  // Announces an update that is available, a milder state than the previous text, which says that
  // updating is necessary.
  compagnonMajDisponible: (version) =>
    version ? `Versión ${version}, actualización disponible` : 'Actualización disponible',
  compagnonOuvrir: 'Abrir Tolvix Agent',
  compagnonTelecharger: 'Descargar Tolvix Agent',
  compagnonRetirer: 'Para quitarlo: abre Tolvix Agent y haz clic en Desinstalar, o muévelo a la papelera.',
};
