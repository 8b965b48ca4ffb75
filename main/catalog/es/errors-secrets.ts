/*
 * Spanish sentences about stored secrets: passwords, the OTP vault, Touch ID, the master password
 * and the system keychain. Nearly all are fixed strings. The password length bounds are written
 * into some of them, whereas the master password's minimum is supplied by the caller. Some key
 * names are in French and must stay as they are, since the imported type uses them.
 */
import type { ErrorsSecretsTexts } from '../fr/errors-secrets.ts';

export const errorsSecrets: ErrorsSecretsTexts = {
  errOtpSecretInvalid:
    'Secreto no válido: solo puede contener las letras de la A a la Z y las cifras del 2 al 7. Comprueba que no hayas escrito un 0 en lugar de una O, o un 1 en lugar de una I.',
  errCredentialSaveFailed:
    'No se ha podido guardar la contraseña. Comprueba el espacio disponible en el disco.',
  errTrousseauIndisponible:
    'Este ordenador no tiene llavero del sistema y la contraseña maestra no está activada: no se ha guardado nada. Activa la contraseña maestra (Ajustes › Seguridad), que cifrará los secretos, o instala un llavero (GNOME Keyring, KeePassXC, KWallet) y reinicia Tolvix.',
  // The test is for exactly 1, which is spelled out: 1 gives "un secreto guardado", 4 gives "4
  // secretos guardados". The sentence explains that these secrets would be left with nothing to
  // encrypt them.
  errCoffreDesactivation: (secrets) =>
    `No se puede quitar la contraseña maestra: cifra ${secrets === 1 ? 'un secreto guardado' : `${secrets} secretos guardados`} en este ordenador y no hay ningún llavero del sistema que pueda hacerlo en su lugar. Elimina antes esas contraseñas, frases y claves, o instala un llavero y reinicia Tolvix.`,
  errTouchIdRefused: 'Autenticación con Touch ID rechazada',
  errTouchIdUnavailable: 'Touch ID no disponible',
  errTouchIdNotSetOtp: 'Touch ID no está configurado para la caja fuerte OTP',
  errTouchIdKeyInvalid: 'Clave de Touch ID no válida: hay que configurarla de nuevo',
  errInvalidPassword: 'Contraseña no válida',
  errPasswordLength: 'Contraseña no válida (de 8 a 128 caracteres)',
  errPasswordsLength: 'Contraseñas no válidas (de 8 a 128 caracteres)',
  errWrongPassword: 'Contraseña incorrecta',
  errOldPasswordWrong: 'La contraseña anterior es incorrecta',
  errVaultExists: 'Ya existe una caja fuerte',
  errVaultLocked: 'Caja fuerte bloqueada',
  errVaultLockedOrMissing: 'Caja fuerte bloqueada o inexistente',
  errTokenNotFoundOrLocked: 'Token no encontrado o caja fuerte bloqueada',
  errAppLocked: 'Tolvix está bloqueado. Desbloquea la aplicación para continuar.',
  errApiKeyStoreFailed: 'No se ha podido guardar la clave de API',
  errAppLockEnableFailed: 'No se ha podido activar la contraseña maestra',
  errCurrentPasswordWrong: 'La contraseña actual es incorrecta',
  // Taking the minimum as an argument keeps the sentence in line with the rule the caller applies;
  // 12 gives "mínimo 12 caracteres".
  errMasterPasswordMinLength: (minimum) => `Contraseña no válida (mínimo ${minimum} caracteres)`,
  errTokenNotFound: 'Token no encontrado',
};
