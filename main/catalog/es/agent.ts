/*
 * Supplies the Spanish wording for SSH agent choice, consent, testing and forwarding, as one
 * object checked against a type declared beside the French catalogue. Fixed sentences are plain
 * strings; those that depend on a name, path or count are functions that return the finished text.
 * These functions hold no state and read nothing but their arguments, so call order does not
 * matter. Wording that differs by number is settled inside the function, which leaves callers to
 * pass raw counts. Names and paths are printed as received, without escaping, trimming or change
 * of case.
 */
import type { AgentTexts } from '../fr/agent.ts';

export const agent: AgentTexts = {
  agentForwarding: 'Reenviar el agente SSH local',
  agentForwardingDesc: 'Así, los programas ejecutados en el servidor pueden usar tus claves.',
  agentSshMacosName: 'el agente de macOS',
  agentForwardInactiveTitle: 'El reenvío del agente no está activo',
  agentSshSystemName: 'Agente SSH del sistema (SSH_AUTH_SOCK)',
  agentSshCustomName: 'Ruta personalizada',
  agentSshAutoName: 'Automático',
  agentSshNoneName: 'ningún agente (IdentityAgent none)',

  agentConsentTitle: 'Agente SSH',
  // The name lands right after "de", where Spanish contracts "de" and "el" into "del". The
  // template does no contraction, so the wording of the argument decides whether the question
  // reads well.
  agentConsentMessage: (agent) => `¿Autorizar a Tolvix a usar el agente SSH de ${agent}?`,
  agentConsentSocket: (path) => `Socket: ${path}`,
  agentConsentAllow: 'Autorizar',
  agentConsentDeny: 'No autorizar',
  // Two statements in one message: the refusal, and the fact that the earlier choice stays. The
  // second is only wording here, so the caller has to leave the setting untouched for it to hold.
  agentSshNotApproved: (agent) =>
    `No se ha autorizado el agente SSH de ${agent}. Se mantiene la elección anterior.`,

  agentSshSection: 'Agente SSH',
  agentPageDesc:
    'El agente SSH guarda tus claves y firma las conexiones por Tolvix, sin entregarle nunca las claves.',
  agentPageRecommended: 'Recomendado',
  agentPageAutoDesc: 'Sigue las reglas de ~/.ssh/config y usa el agente de macOS para los demás servidores.',
  agentPageAutoDescSystem:
    'Sigue las reglas de ~/.ssh/config y usa el agente del sistema para los demás servidores.',
  agentPageMacos: 'Agente de macOS',
  agentPageMacosDesc:
    'El agente incluido en macOS, para todos los servidores, sin tener en cuenta ~/.ssh/config.',
  agentPageVault: 'Una caja fuerte para todos los servidores',
  agentPageVaultDesc:
    'Strongbox, 1Password, Secretive u otra caja fuerte guarda tus claves y firma las conexiones.',
  agentPageVaultPick: 'Elige el agente que firmará por Tolvix.',
  agentPageVaultNone: 'No se ha detectado ninguna caja fuerte en este Mac.',
  // Zero gets words instead of a digit, and one is split off because the noun changes: 0 gives
  // "ninguna clave", 1 gives "1 clave", 3 gives "3 claves".
  agentPageKeys: (keys) => (keys === 0 ? 'ninguna clave' : keys === 1 ? '1 clave' : `${keys} claves`),
  agentPageToApprove: 'pendiente de autorizar',
  agentPageApproved: 'autorizado',
  agentPageNotDetected: 'no detectado',
  // Neither joins nor counts: the text form of the argument is printed after the colon, so
  // separators between several names must already be right when it arrives.
  agentPageNotInstalled: (agents) => `Sin instalar en este Mac: ${agents}`,
  agentPageCustomLink: 'Ruta personalizada…',
  agentPageConfigUnread:
    'Todavía no se ha leído ~/.ssh/config: se usa el agente de macOS para todos los servidores.',
  agentPageConfigStale:
    'Hay que renovar el acceso a ~/.ssh/config. Mientras tanto, se usa el agente de macOS para todos los servidores.',
  agentPageConfigGrant: 'Autorizar la lectura',
  agentPageConfigServers: 'Servidores',
  agentPageConfigOthers: 'Todos los demás',
  agentPageConfigAll: 'Todos los servidores',
  agentPageConfigNoAgent: 'Ningún agente',
  agentPageConfigReadFrom: (path) => `Leído en ${path}`,
  agentPageApprovedTitle: 'Autorizados en este Mac',
  agentPageDiagnostic: 'Diagnóstico',
  agentPageRetest: 'Probar de nuevo',
  // Zero is handled first because an agent that answers without keys needs a different sentence,
  // not just another number. The later test therefore only separates one from several: 1 ends in
  // "1 clave", 3 in "3 claves".
  agentPageTestReplies: (agent, keys) =>
    keys === 0
      ? `${agent} responde, pero no ofrece ninguna clave.`
      : `${agent} responde · ${keys} clave${keys > 1 ? 's' : ''}`,
  // A full stop follows the path directly, so the argument should not bring its own closing
  // punctuation.
  agentPageFooter: (path) => `Un perfil puede elegir otro agente: ${path}.`,
  agentPageConsentKeysStay: (agent) => `Tus claves se quedan en ${agent}`,
  // The name opens the sentence and is not capitalised here, so it appears with whatever first
  // letter the caller passes.
  agentPageConsentMayConfirm: (agent) => `${agent} puede pedirte que confirmes cada firma`,
  agentPageConsentForwarding: 'Los servidores solo acceden al agente si el perfil lo reenvía',
  agentPageConsentRetained: 'Tu autorización se recuerda en este Mac; puedes quitarla en los ajustes',
  agentPageConsentRetainedMcp:
    'Tu autorización se recuerda en este Mac y vale también para el asistente; puedes quitarla en los ajustes',

  agentSshMacosOption: 'Solo el agente de macOS (ignorar ~/.ssh/config)',
  agentSshConfigAccessGranted: (folder) => `Tolvix puede leer ${folder}.`,
  agentSshConfigAccessStale: 'Hay que renovar el acceso a ~/.ssh/config.',
  agentSshConfigRenew: 'Renovar el acceso',
  agentSshConfigRevoke: 'Quitar el acceso',
  agentSshConfigHelp: 'Elige tu carpeta .ssh: Tolvix lee en ella qué agente corresponde a cada servidor.',
  agentSshTestConfigFile: (path) => `Archivo leído: ${path}`,
  // Host and IdentityAgent are OpenSSH configuration keywords. They stay untranslated so that the
  // line can be matched with what the user sees in ~/.ssh/config.
  agentSshTestConfigEntry: (pattern, socket) => `Host ${pattern}: IdentityAgent ${socket}`,
  agentSshTestConfigNone: 'No hay ningún IdentityAgent en ~/.ssh/config.',
  // Both the verb and the noun depend on the count, which is why the whole sentence is duplicated
  // instead of adding an "s": 2 gives "Se ignoran 2 bloques Match.", 1 gives "Se ignora 1 bloque
  // Match."
  agentSshTestConfigMatch: (blocks) =>
    blocks > 1 ? `Se ignoran ${blocks} bloques Match.` : `Se ignora ${blocks} bloque Match.`,
  agentSshTestConfigRetained: (pattern, agent) => `Regla aplicada: Host ${pattern} → ${agent}`,
  agentSshTestConfigFallback: 'No se aplica ningún IdentityAgent: se usa el agente de SSH_AUTH_SOCK.',

  agentSshHelpSystem: 'El agente que indica la variable SSH_AUTH_SOCK, para todos los servidores.',
  agentSshHelpStrongbox: 'Activa el agente SSH en los ajustes de Strongbox.',
  agentSshHelp1password: 'Activa el agente SSH en los ajustes de 1Password, apartado Desarrollador.',
  agentSshHelpSecretive: 'Abre Secretive una vez y deja que instale su agente.',
  agentSshHelpBitwarden: 'Activa el agente SSH en los ajustes de Bitwarden.',
  agentSshHelpGnupg: 'Añade la línea enable-ssh-support a ~/.gnupg/gpg-agent.conf y reinicia gpg-agent.',
  agentSshHelpYubikey: 'Ejecuta yubikey-agent -setup una vez y después inicia el servicio yubikey-agent.',
  agentSshHelpCustom: 'El socket de tu propio agente, para todos los servidores.',
  agentSshNotDetected: 'no detectado',
  agentSshUnavailable: 'no disponible aquí',
  agentSshRevoke: 'Quitar',
  agentSshRevokeAria: (agent) => `Quitar la autorización del agente SSH de ${agent}`,
  agentSshRevokeHint: 'Tolvix volverá a pedirte autorización antes de usar este agente.',
  agentSshSystemUnset: 'La variable SSH_AUTH_SOCK no está definida.',
  // A bracketed fragment in lower case with no full stop, worded to follow another label and not
  // to stand alone as a sentence.
  agentSshSystemLinksTo: (agent) => `(lleva a ${agent})`,
  agentSshCustomPathLabel: 'Ruta del socket',
  agentSshTest: 'Probar el agente',
  agentSshTesting: 'Probando…',
  agentSshTestLink: (target) => `Enlace a: ${target}`,

  agentSshProfileLabel: 'Agente SSH',
  agentSshProfileDesc: 'El agente que firma las conexiones de este perfil.',
  agentKeyLabel: 'Clave del agente',
  agentKeyAll: 'Todas las claves del agente',
  agentKeyRead: 'Leer las claves',
  agentKeyReading: 'Leyendo…',
  agentKeyDesc:
    'Algunos servidores cortan la conexión tras varias claves rechazadas. En ese caso, elige la única clave que se debe ofrecer.',
  // Shortens the fingerprint for display: the leading "SHA256:" is dropped, then eight characters
  // are kept, so "SHA256:abcdefghijkl" shows as "abcdefgh". The pattern is anchored at the start
  // and case-sensitive; a value without that prefix simply loses everything after its eighth
  // character. The result is too short to serve as an identifier, so comparisons need the full
  // fingerprint.
  agentKeySaved: (fingerprint) => `Clave guardada (${fingerprint.replace(/^SHA256:/, '').slice(0, 8)})`,
  // Here the name follows a colon, so a form with an article, such as "el agente de macOS", fits
  // without any contraction.
  agentKeyNone: (agent) =>
    `El agente SSH no ofrece ninguna clave: ${agent}. Desbloquéalo y vuelve a leer las claves.`,
  // The name is optional. Null, undefined and an empty string all count as absent and select the
  // short form, which avoids a dangling colon inside the brackets.
  agentSshProfileDefault: (agent) =>
    agent ? `Predeterminado (Ajustes: ${agent})` : 'Predeterminado (Ajustes)',
  agentSshConfigDialogMessage:
    'Elige la carpeta .ssh de tu carpeta personal: Tolvix lee en ella qué agente corresponde a cada servidor.',
  agentSshConfigOutsideFolderHint:
    'Si este archivo es un enlace a otra carpeta, elige una carpeta que contenga el original.',

  barreAgentStatut: (agent) => `Autenticado con ${agent}`,
  barreAgentProfilLigne: (agent) => `Para este servidor: ${agent}.`,
  barreAgentProfilViaConfig: (pattern) => `Según la regla Host ${pattern} de ~/.ssh/config.`,
  barreAgentProfilConfigNonLue: 'Tolvix no tiene acceso a ~/.ssh/config, que puede indicar otro agente.',
  barreAgentProfilAutoriserConfig: 'Autorizar la lectura',

  hintAgentConfigUnread:
    'Tolvix no tiene acceso a ~/.ssh/config, que puede indicar otro agente: autoriza su lectura en Ajustes › Conexión › Agente SSH.',
  hintAgentChooseThirdParty:
    'Si tus claves están en una caja fuerte (Strongbox, 1Password, Secretive…), elígela en Ajustes › Conexión › Agente SSH.',
  hintAgentAddKey: 'Desbloquea el agente o añádele una clave y vuelve a conectarte.',
  // The reason is appended after a full stop and a space, so it should be a complete sentence with
  // its own capital and final punctuation.
  warnAgentForwardInactive: (session, reason) =>
    `La sesión «${session}» está abierta, pero los programas ejecutados en el servidor no tendrán acceso a tu agente SSH. ${reason}`,
};
