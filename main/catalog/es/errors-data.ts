/*
 * Spanish sentences for import and export files, decryption and iCloud sync. They are fixed
 * strings apart from the decryption failure, which carries a detail from the caller. The import
 * messages separate malformed JSON, an unknown format or version, and unrecognised content, so the
 * user can tell a damaged file from an unsuitable one.
 */
import type { ErrorsDataTexts } from '../fr/errors-data.ts';

export const errorsData: ErrorsDataTexts = {
  errInvalidImportFileContent:
    'Archivo de importación no válido: contenido no reconocido. No se ha modificado nada.',
  errUnknownFormatOrNoProfile: 'Formato no reconocido o archivo sin perfiles',
  errInvalidSnippetFile: 'Archivo de comandos rápidos no válido',
  errPassphraseRequiredForExport: 'La exportación con contraseñas necesita una frase de contraseña',
  errInvalidImportFileJsonMalformed: 'Archivo de importación no válido: JSON mal formado',
  errInvalidImportFileFormatVersion: 'Archivo de importación no válido: formato o versión no reconocidos',
  errEncryptedFilePassphraseRequired: 'Este archivo está cifrado: se necesita la frase de contraseña',
  errIncorrectPassphraseOrCorruptFile: 'Frase de contraseña incorrecta o archivo dañado',
  // The detail is added as received, without translation, so its language and punctuation are
  // those of the caller's text.
  errDecryptionFailed: (error) => `Error de descifrado: ${error}`,

  errCloudSyncDisabled: 'Sincronización desactivada',
  errCloudSyncInProgress: 'Ya hay una sincronización en curso',
  errCloudSyncTimeout: 'La sincronización con iCloud ha tardado demasiado y no ha terminado',
  errCloudAccountNone: 'No hay ninguna cuenta de iCloud conectada en este Mac',
  errCloudAccountRestricted: 'Cuenta de iCloud restringida',
  errCloudAccountUnavailable: 'iCloud no está disponible por el momento',
  errCloudAccountUnknown: 'No se ha podido determinar el estado de iCloud',
  errCloudSyncUnsupported: 'iCloud no está disponible en esta plataforma',
};
