/*
 * Provides the Spanish text for saving profiles to a file, with or without encryption, and for
 * bringing them back from such a file, an SSH configuration or another tool. Fixed strings cover
 * the choices, warnings and errors. Functions build the results that depend on counts or key
 * names, and choose singular or plural themselves, so callers pass bare numbers.
 */
import type { ImportExportTexts } from '../fr/import-export.ts';

/**
 * Some strings state facts that live in other code too: the 8-character minimum for the
 * passphrase, the encryption scheme, and the name of the backup kept when an OTP vault is
 * replaced. The vault detail text also contains a line break that separates what happens in both
 * cases from what replacing does.
 */
export const importExport: ImportExportTexts = {
  exportProfiles: 'Exportar los perfiles',
  exportDesc: 'Guarda tus perfiles y cuentas en un archivo',
  exportWithoutPasswords: 'Sin contraseñas',
  exportWithPasswords: 'Con contraseñas (cifrado)',
  exportToFile: 'Exportar a un archivo…',
  exportKeysIncluded: 'Se incluyen las claves SSH gestionadas de estos perfiles, con su frase de contraseña.',
  exportIncludeOTP: 'Incluir la caja fuerte OTP',
  exportIncludeOTPDesc: 'requiere cifrado',
  exportPlainWarning:
    'Archivo sin cifrar: cualquiera puede leer en él las direcciones de tus servidores y los nombres de usuario.',
  exportIncludeSettings: 'Incluir los ajustes',
  exportSettingsRestored: 'Ajustes restaurados.',
  exportEncryptionDesc: 'AES-256-GCM + scrypt: se pide una frase de contraseña al importar',
  exportPassphraseRequired: 'Escribe una frase de contraseña',
  exportPassphrasesMismatch: 'Las frases de contraseña no coinciden',
  exportPassphraseTooShort: 'La frase de contraseña debe tener al menos 8 caracteres',
  exportSuccessEncrypted: 'Perfiles exportados a un archivo cifrado.',
  exportSuccessPlain: 'Perfiles exportados, sin contraseñas.',
  exporting: 'Exportando…',
  importProfiles: 'Importar perfiles',
  importFromFile: 'Elegir un archivo .tolvix…',
  importOtpVaultConflictTitle: 'Ya hay una caja fuerte OTP',
  importOtpVaultConflictMessage:
    'Este archivo contiene una caja fuerte OTP y este ordenador ya tiene la suya.',
  importOtpVaultConflictDetail:
    'Los perfiles se importan en ambos casos.\nSi reemplazas la caja fuerte, se pierden sus tokens actuales y después se abre con la contraseña de la exportada. En la carpeta de datos queda una copia de la anterior: otp-vault.json.bak.',
  importOtpVaultKeep: 'Conservar mi caja fuerte actual',
  importOtpVaultReplace: 'Reemplazar por la del archivo',
  importOtpVaultUnreadable:
    'Caja fuerte OTP no restaurada: la del archivo no se puede leer, está dañada o está vacía. La de este ordenador no se ha modificado.',
  // Takes the names as one ready-made piece of text, so the caller does the joining: "work, home"
  // appears in that form after the colon.
  importManagedKeysUnreadable: (keyNames) =>
    `Claves SSH no restauradas porque su contenido es ilegible: ${keyNames}. Comprueba la clave de los perfiles que las usan.`,
  importMerge: 'Combinar',
  importReplace: 'Reemplazar todo',
  importSSHConfig: 'Importar ~/.ssh/config',
  importMergeDesc: 'Añade los perfiles del archivo a los que ya tienes',
  importReplaceDesc: 'Elimina todos los perfiles existentes antes de importar; no se puede deshacer',
  importFileEncryptedPrompt: 'Este archivo está cifrado. Escribe su frase de contraseña.',
  importFileDescription: 'Restaura los perfiles y cuentas de un archivo exportado por Tolvix.',
  importExternalTitle: 'Importar de otra herramienta',
  // Noun and participle both change with number, hence a whole sentence per branch: 1 gives "1
  // perfil importado." and 4 gives "4 perfiles importados."
  importExternalSuccess: (profiles) =>
    profiles > 1 ? `${profiles} perfiles importados.` : `${profiles} perfil importado.`,
  // Reports sessions left out because of their protocol; the plural form starts at 2.
  importExternalSkipped: (sessions) =>
    sessions > 1
      ? `${sessions} sesiones omitidas: su protocolo no es compatible.`
      : `${sessions} sesión omitida: su protocolo no es compatible.`,
  importExternalLoading: 'Importando…',
  importExternalChooseFile: 'Elegir un archivo',
  importExternalModeLabel: 'Modo de importación:',
  importExternalModeDesc: 'se elige más arriba',
  // Each noun is chosen from its own count, so mixed results read correctly: 3 profiles and 1
  // account give "3 perfiles y 1 cuenta".
  importSuccess: (profiles, accounts) =>
    `Se han importado ${profiles} ${profiles > 1 ? 'perfiles' : 'perfil'} y ${accounts} ${accounts > 1 ? 'cuentas' : 'cuenta'}.`,
  importCommandesNonRestaurees: 'No se han restaurado los comandos rápidos del archivo.',
  importing: 'Importando…',
  decryptBtn: 'Descifrar',
};
