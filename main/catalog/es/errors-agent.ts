/*
 * Spanish sentences shown when something goes wrong between the app, its companion program and an
 * SSH agent. Entries that never vary are plain strings; the others are functions that put values
 * such as a socket path, an agent name or a key count into the sentence. Two helpers phrase the
 * agent: one for messages that have its name, the other for messages where the name may be absent.
 * The functions keep no state, and the object is checked against the type imported from the fr
 * catalog.
 */
import type { ErrorsAgentTexts } from '../fr/errors-agent.ts';
import { agent as agentTexts } from './agent.ts';

/** The system's agent comes with the label that lists show. */
function namedAgent(agent: string): string {
  // The match is on the displayed label, not on an identifier, so it works when the caller passes
  // the label from this same Spanish catalog. Any other text takes the second branch and is
  // treated as an agent's name.
  const isSystems = agent === agentTexts.agentSshSystemName;
  // Neither phrase has an article: callers put "El " in front, giving for example "El agente SSH
  // de Foo ha rechazado la solicitud".
  return isSystems ? 'agente SSH del sistema (SSH_AUTH_SOCK)' : `agente SSH de ${agent}`;
}

/**
 * The leading space is part of the suffix, so callers write it straight after "agente SSH". "Foo"
 * gives "agente SSH de Foo", while undefined or an empty string leaves "agente SSH" with no stray
 * space.
 */
const ofAgent = (agent?: string) => (agent ? ` de ${agent}` : '');

export const errorsAgent: ErrorsAgentTexts = {
  errAgentApprovalTimeout: (agent) =>
    `Se ha agotado el tiempo de conexión mientras el agente SSH esperaba tu aprobación o que tocaras tu llave de seguridad: ${agent}. Vuelve a intentarlo y aprueba la solicitud en el agente.`,
  // Only a count above 1 takes the plural: 1 gives "1 clave", 3 gives "3 claves".
  errAgentChosenKeyAbsent: (agent, keys) =>
    `La clave elegida en el perfil no está en el agente SSH (${agent}, ${keys} clave${keys > 1 ? 's' : ''}). Añádela al agente o elige otra clave en el perfil.`,
  // Article, noun and verb must agree, so the whole opening is switched rather than one ending: 2
  // gives "Las 2 claves … son", 1 gives "La clave … es" without the number.
  errAgentKeysUnsupported: (agent, keys) =>
    `${keys > 1 ? `Las ${keys} claves del agente SSH (${agent}) son` : `La clave del agente SSH (${agent}) es`} de un tipo que Tolvix no puede usar. Añade al agente una clave Ed25519, ECDSA o RSA.`,
  errAgentSandboxDenied: (socket, agent) =>
    `La versión de la App Store de Tolvix no tiene acceso al agente SSH${ofAgent(agent)}: el sistema no se lo permite. Socket: ${socket}`,
  errAgentSandboxDeniedUnlisted: (socket, knownAgents) =>
    `La versión de la App Store de Tolvix no tiene acceso a este agente SSH. Puede usar: ${knownAgents}. Elige uno de ellos en Ajustes › Conexión › Agente SSH. Socket: ${socket}`,
  errAgentMacosTmpDenied: (socket) =>
    `macOS impide que la versión de la App Store de Tolvix acceda a la carpeta donde está su agente SSH. Elige otro agente en Ajustes › Conexión › Agente SSH. Socket: ${socket}`,
  errAgentNotPermitted: (socket, agent) =>
    `El sistema no permite que Tolvix use el agente SSH${ofAgent(agent)}. Socket: ${socket}`,
  errAgentSocketMissing: (socket, agent) =>
    `El agente SSH${ofAgent(agent)} no está en marcha o su socket ya no existe. Inícialo y vuelve a intentarlo. Socket: ${socket}`,
  errAgentNotListening: (socket, agent) =>
    `El agente SSH${ofAgent(agent)} se ha detenido: ya nada responde en su socket. Inícialo de nuevo y vuelve a intentarlo. Socket: ${socket}`,
  errAgentAccessDenied: (socket, agent) =>
    `Acceso denegado al agente SSH${ofAgent(agent)}: comprueba los permisos de su socket. Socket: ${socket}`,
  // The agent comes last because it may be omitted. The code gets its own space and brackets only
  // when it is not empty, as in "agente SSH de Foo (EIO). Socket: …".
  errAgentUnreachable: (socket, code, agent) =>
    `No se puede contactar con el agente SSH${ofAgent(agent)}${code ? ` (${code})` : ''}. Socket: ${socket}`,
  // With no name the article changes too, from "el" to "este", which the suffix helper cannot do.
  errAgentCompanionMissing: (socket, agent) =>
    `Tolvix necesita Tolvix Agent para conectar con ${agent ? `el agente SSH de ${agent}` : 'este agente SSH'}. Instálalo desde su página de descarga, o ábrelo si ya está instalado. Socket: ${socket}`,
  errAgentCompanionRefused: (socket) =>
    `Tolvix Agent ha rechazado la conexión con este agente SSH. Socket: ${socket}`,
  errAgentCompanionVersion: (socket) =>
    `Esta versión de Tolvix Agent no es compatible con Tolvix. Actualiza Tolvix Agent y vuelve a intentarlo. Socket: ${socket}`,
  // The path is labelled "Ruta" here because the sentence has just said that it is not a socket.
  errAgentCompanionNotSocket: (socket, agent) =>
    `No hay ningún agente SSH en esta ubicación: no es un socket. Comprueba que el agente SSH${ofAgent(agent)} esté en marcha. Ruta: ${socket}`,
  errAgentCompanionNotOwner: (socket, agent) =>
    `El agente SSH${ofAgent(agent)} pertenece a otro usuario de este Mac, así que Tolvix Agent no se conecta a él. Socket: ${socket}`,
  errAgentCompanionBadRequest: (socket) =>
    `Tolvix Agent no ha entendido la solicitud. Comprueba la ruta del socket: ${socket}`,
  errAgentCompanionStopped: (socket, agent) =>
    `Tolvix Agent no responde, y Tolvix lo necesita para conectar con ${agent ? `el agente SSH de ${agent}` : 'este agente SSH'}. Abre Tolvix Agent y vuelve a intentarlo. Socket: ${socket}`,
  // The limit counts bytes, not characters, so an accented letter in the home folder's name uses
  // two or more in UTF-8. The figure is plain text here and in errAgentCustomPathInvalid, so both
  // must change together.
  errAgentCompanionPathTooLong: (socket) =>
    `Tolvix Agent no puede funcionar con esta cuenta de macOS: la ruta de su socket supera los 103 bytes que permite macOS, porque la ruta de la carpeta personal es demasiado larga. Socket: ${socket}`,
  errAgentCompanionBusy: (socket) =>
    `Tolvix Agent tiene demasiadas conexiones abiertas. Vuelve a intentarlo en un momento. Socket: ${socket}`,
  errAgentRefused:
    'El agente SSH ha rechazado la solicitud. Comprueba que esté desbloqueado, vuelve a intentarlo y confirma con Touch ID o en el agente.',
  // The name appears twice: the helper phrases the first, and the end uses the label as received,
  // so the long SSH_AUTH_SOCK form is not repeated.
  errAgentRefusedBy: (agent) =>
    `El ${namedAgent(agent)} ha rechazado la solicitud. Comprueba que esté desbloqueado, vuelve a intentarlo y confirma con Touch ID o en ${agent}.`,
  errAgentRefusedNotMac:
    'El agente SSH ha rechazado la solicitud. Comprueba que esté desbloqueado, vuelve a intentarlo y toca tu llave de seguridad o confirma en el agente.',
  // Counterpart of errAgentRefusedBy for systems other than macOS: Touch ID gives way to touching
  // a security key.
  errAgentRefusedByNotMac: (agent) =>
    `El ${namedAgent(agent)} ha rechazado la solicitud. Comprueba que esté desbloqueado, vuelve a intentarlo y toca tu llave de seguridad o confirma en ${agent}.`,
  errAgentNoKeys: (agent) => `El agente SSH no contiene ninguna clave (${agent}).`,
  errAgentKeysRefused: (agent, keys) =>
    `El servidor ha rechazado ${keys > 1 ? `las ${keys} claves ofrecidas` : 'la clave ofrecida'} por el agente SSH (${agent}). Comprueba que la clave pública esté instalada en el servidor.`,
  errAgentNoReply: 'El agente SSH ha cerrado la conexión sin responder.',
  errAgentNoReplyFrom: (agent) => `El ${namedAgent(agent)} ha cerrado la conexión sin responder.`,
  errAgentOther: (error, agent) => `Error del agente SSH${ofAgent(agent)}: ${error}`,
  errAgentNoSocketVar:
    'Tolvix no sabe qué agente usar: la variable de entorno SSH_AUTH_SOCK no está definida.',
  // "Host" and "IdentityAgent none" are ssh_config keywords and stay untranslated, so that the
  // user can find the rule by searching for them.
  errAgentDisabledByConfig: (hostPattern) =>
    `~/.ssh/config desactiva el agente SSH para este servidor (Host ${hostPattern}, IdentityAgent none). Cambia esa regla o elige un agente en el perfil.`,
  errAgentConsentRefused: (agent) =>
    `Conexión cancelada: no se ha autorizado el uso del agente SSH de ${agent}.`,
  errAgentConsentMcp: (agent) =>
    `El asistente no puede usar el agente SSH de ${agent}: todavía no está autorizado en este Mac. Autorízalo en Ajustes › Conexión › Agente SSH o conéctate tú una vez a este servidor.`,
  errAgentConsentMissing: (socket) =>
    `Este agente SSH no está autorizado en este Mac. Para autorizarlo: Ajustes › Conexión › Agente SSH. Socket: ${socket}`,
  errAgentConsentWithdrawn: (agent) =>
    `Se ha retirado la autorización del agente SSH de ${agent} en este Mac. Para autorizarlo de nuevo: Ajustes › Conexión › Agente SSH.`,
  errAgentNoCustomPath:
    'No se ha indicado ninguna ruta para el agente SSH personalizado. Indícala en Ajustes › Conexión › Agente SSH.',
  errAgentUnknownSource: (agent) =>
    `El agente SSH «${agent}» no está disponible en este ordenador. Elige otro.`,
  errAgentCustomPathInvalid: 'Ruta de socket no válida: indica una ruta absoluta de 103 bytes como máximo.',
  errAgentTimeout: (agent) => `El agente SSH no ha respondido a tiempo (${agent}).`,
};
