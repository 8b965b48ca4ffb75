/*
 * Gives the Spanish text for protecting stored secrets: the master password, Touch ID and the
 * system keyring, including what happens when no keyring answers. Most entries are fixed strings,
 * and three functions insert a minimum length, a server or a keyring name. The keyring texts
 * describe connected states, so they should be reworded together.
 */
import type { SecurityTexts } from '../fr/security.ts';

/**
 * Without a keyring or a master password, the texts say that secrets are not stored and that the
 * password is asked for at each connection. With a master password alone, coffreOuvert says they
 * are encrypted with it. Code that changes when secrets are kept has to keep these statements
 * true.
 */
export const security: SecurityTexts = {
  secMasterPasswordTitle: 'Contraseña maestra',
  secMasterPasswordDesc:
    'Protege la aplicación con una contraseña al iniciarla. Tus credenciales se cifran localmente.',
  secMasterPasswordActive: 'Contraseña maestra activa',
  secCurrentPassword: 'Contraseña actual',
  secNewPassword: 'Nueva contraseña (para cambiarla)',
  secNewPasswordPlaceholder: 'Nueva contraseña',
  secChoosePassword: 'Elige una contraseña',
  secConfirmPasswordPlaceholder: 'Confirmar la contraseña',
  secChangePassword: 'Cambiar la contraseña',
  secDisable: 'Desactivar',
  secEnableMasterPassword: 'Activar la contraseña maestra',
  // The minimum is passed in, so the message follows the rule being applied: 8 gives "(8
  // caracteres como mínimo)".
  secPasswordTooShort: (min) => `Contraseña demasiado corta (${min} caracteres como mínimo)`,
  secPasswordsMismatch: 'Las contraseñas no coinciden',
  secMasterPasswordEnabled: 'Contraseña maestra activada',
  secCurrentPasswordRequired: 'Escribe tu contraseña actual',
  secMasterPasswordDisabled: 'Contraseña maestra desactivada',
  secPasswordWrong: 'Contraseña incorrecta',
  secPasswordChanged: 'Contraseña cambiada',
  secCurrentPasswordWrong: 'La contraseña actual es incorrecta',
  secOtpPasswordRequired: 'Escribe la contraseña de tu caja fuerte OTP',

  touchId: 'Touch ID',
  touchIdDesc: 'Exigir Touch ID antes de descifrar las contraseñas',
  touchIdRefused: 'Autenticación con Touch ID rechazada',
  touchIdReasonUi: 'desbloquear la conexión SSH',
  // Like the other touchIdReason entries, this is a lower-case verb phrase without a full stop, so
  // it can follow a lead-in. It names the server so the user knows which session the assistant
  // would open.
  touchIdReasonMcp: (server) => `permitir que el asistente de IA abra una sesión en ${server}`,
  touchIdReasonAppLock: 'desbloquear Tolvix',
  touchIdReasonOtpEnable: 'activar Touch ID para la caja fuerte OTP',
  touchIdReasonOtpUnlock: 'desbloquear la caja fuerte OTP',

  trousseauTitre: 'Llavero del sistema',
  // Names the keyring in use, as in "El llavero del sistema (KWallet)"; trousseauAbsent words the
  // opposite case, where none responds.
  trousseauSur: (keyring) =>
    `El llavero del sistema (${keyring}) cifra las contraseñas, las claves y las frases de contraseña.`,
  trousseauAbsent:
    'Ningún llavero del sistema responde. Sin una contraseña maestra, Tolvix no guarda contraseñas, claves ni frases de contraseña, y pide la contraseña en cada conexión.',
  trousseauAbsentAide:
    'Activa la contraseña maestra más abajo o desbloquea un llavero (GNOME Keyring, KeePassXC con Secret Service o KWallet) y reinicia Tolvix.',
  coffreOuvert:
    'Sin llavero del sistema: tus secretos están cifrados con la contraseña maestra de Tolvix y nadie puede leerlos sin ella.',
  secretSansTrousseauMotDePasse:
    'Sin llavero del sistema ni contraseña maestra, Tolvix no guarda la contraseña: la pide en cada conexión. Para guardarla, activa la contraseña maestra en Ajustes › Seguridad.',
  secretSansTrousseauPassphrase:
    'Sin llavero del sistema ni contraseña maestra, Tolvix no guarda la frase de contraseña de la clave. Para guardarla, activa la contraseña maestra en Ajustes › Seguridad.',
  profilEnregistreSansMotDePasse: 'Conexión guardada, sin su contraseña',
  profilEnregistreSansPassphrase: 'Conexión guardada, sin la frase de contraseña de su clave',
};
