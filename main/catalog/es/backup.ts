/*
 * Contains the Spanish text for automatic encrypted backups: setting them up, reporting failures,
 * restoring a file and reminding users who have no copy. Several texts take a flag for macOS,
 * because the advice names iCloud Drive or "este Mac" there and a synchronised folder or "este
 * ordenador" elsewhere. Limits such as passphrase length and retention are passed in, which keeps
 * the wording in step with the values the caller uses. The restore card is the one text chosen by
 * edition. No function keeps state or touches a file.
 */
import type { BackupTexts } from '../fr/backup.ts';

export const backup: BackupTexts = {
  sauvegardeOnglet: 'Copia de seguridad',
  sauvegardeTitre: 'Copia de seguridad automática',
  // Both branches make the same promise and differ in the closing advice: iCloud Drive on a Mac, a
  // synchronised folder elsewhere. A change to the shared first sentence has to be made twice.
  sauvegardeIntro: (onMac) =>
    onMac
      ? 'Tolvix guarda con regularidad una copia cifrada de tus perfiles, secretos y ajustes en la carpeta que elijas. Si está en iCloud Drive, sobrevive a la pérdida de este Mac.'
      : 'Tolvix guarda con regularidad una copia cifrada de tus perfiles, secretos y ajustes en la carpeta que elijas. Si es una carpeta sincronizada, la copia sobrevive a la pérdida de este ordenador.',
  sauvegardeNonConfiguree: 'No hay ninguna copia de seguridad automática configurada.',
  sauvegardeConfigurer: 'Configurar',
  sauvegardeDossierLibelle: 'Carpeta',
  sauvegardeDerniereLibelle: 'Última copia',
  sauvegardeAucunePourLInstant: 'Ninguna por ahora',
  sauvegardeMaintenant: 'Crear una copia ahora',
  sauvegardeOuvrirDossier: 'Abrir la carpeta',
  sauvegardeChangerDossier: 'Cambiar de carpeta',
  sauvegardeChangerPhrase: 'Cambiar la frase de contraseña',
  sauvegardeDesactiver: 'Desactivar',
  sauvegardeDesactiverConfirmer:
    '¿Desactivar la copia de seguridad automática?\nTolvix olvidará la carpeta y la frase de contraseña. Las copias ya guardadas se conservan.',
  sauvegardeDesactiverBouton: 'Desactivar',
  // The date follows "desde el", so it should start with the day, as in "el 3 de mayo", and come
  // already formatted; a raw Date object would be printed in its long default form.
  sauvegardeEchecDepuis: (date) => `La copia de seguridad automática falla desde el ${date}`,
  sauvegardeReparerDossier: 'Elegir una carpeta',
  sauvegardeReparerPhrase: 'Escribir una frase de contraseña',
  sauvegardeReessayer: 'Reintentar',
  // Describes the retention rule to the user with the caller's numbers: with 10 and 30 it promises
  // the 10 newest copies plus the newest of each of the last 30 days. The file name pattern, by
  // contrast, is fixed text, with AAAA standing for the year in Spanish, so a change to the naming
  // scheme must be repeated here.
  sauvegardeRegles: (recent, days) =>
    `Cada copia de seguridad es un archivo Tolvix-sauvegarde-AAAA-MM-DD-HHMMSS.tolvix. Tolvix conserva las ${recent} más recientes y la más reciente de cada uno de los últimos ${days} días, y no toca ningún otro archivo de la carpeta.`,
  sauvegardeRestaurerTitre: 'Restaurar una copia de seguridad',
  sauvegardeRestaurerDesc:
    'Añade a este ordenador los perfiles, secretos y ajustes de una copia de seguridad.',
  sauvegardeRestaurerBouton: 'Elegir una copia',
  sauvegardeEcrite: 'Copia de seguridad creada',
  sauvegardeConfiguree: 'Copia de seguridad automática activada',
  sauvegardePhraseEnregistree: 'Frase de contraseña guardada',
  sauvegardeConfigTitre: 'Configurar la copia de seguridad automática',
  // Both variants state the order of the steps, passphrase first and folder second, which the
  // button label "Elegir la carpeta y activar" also assumes. Reordering the setup would make these
  // texts wrong.
  sauvegardeConfigIntro: (onMac) =>
    onMac
      ? 'Elige una frase de contraseña y luego la carpeta de las copias: mejor en iCloud Drive o en otro disco.'
      : 'Elige una frase de contraseña y luego la carpeta de las copias: mejor una carpeta sincronizada u otro disco.',
  sauvegardePhraseTitre: 'Cambiar la frase de contraseña',
  sauvegardePhraseIntro:
    'Las próximas copias se cifrarán con esta frase de contraseña. Las ya guardadas conservan la anterior.',
  // The minimum is shown before typing, and the too-short error further down takes its own
  // argument. Pass the same number to both, or the label and the error will contradict each other.
  sauvegardePhrase: (min) => `Frase de contraseña (${min} caracteres como mínimo)`,
  sauvegardePhraseConfirmer: 'Confirmar la frase de contraseña',
  sauvegardeAvertissementPhrase:
    'Sin esta frase de contraseña no se puede leer ninguna copia, y nadie puede recuperarla. Guárdala en un lugar seguro, fuera de este ordenador.',
  sauvegardeChoisirDossierEtActiver: 'Elegir la carpeta y activar',
  sauvegardeEnregistrerPhrase: 'Guardar la frase de contraseña',
  sauvegardePhrasesDifferentes: 'Las dos frases de contraseña no coinciden.',
  // States the rule but does not check it. "Al menos" is inclusive, so a passphrase of exactly the
  // minimum length must be accepted for the sentence to be true.
  sauvegardePhraseTropCourte: (min) => `La frase de contraseña debe tener al menos ${min} caracteres.`,
  sauvegardePanneauTitre: 'Carpeta de las copias de seguridad',
  sauvegardePanneauMessage: 'Elige la carpeta en la que Tolvix guardará sus copias de seguridad.',
  sauvegardePanneauBouton: 'Elegir',
  sauvegardeRestaurerPanneauTitre: 'Restaurar una copia de seguridad',
  sauvegardeRestaurerPanneauMessage: 'Elige el archivo de copia de seguridad que quieres restaurar.',
  sauvegardeErrDossierApplication:
    'Esta es la carpeta de datos de Tolvix: una copia guardada aquí se perdería con ellos. Elige otra.',
  sauvegardeErrAccesNonRetenu: 'macOS no ha concedido acceso permanente a esta carpeta. Vuelve a elegirla.',
  sauvegardeErrNonConfiguree: 'La copia de seguridad automática no está configurada.',
  sauvegardeErrDossierIntrouvable:
    'No se encuentra la carpeta de las copias de seguridad: se ha movido, ha cambiado de nombre o está en un disco desconectado. Vuelve a elegirla.',
  sauvegardeErrAccesARenouveler:
    'macOS ya no da acceso a la carpeta de las copias de seguridad. Vuelve a elegirla para renovar el acceso.',
  sauvegardeErrEcritureRefusee:
    'No se permite escribir en la carpeta de las copias de seguridad. Comprueba sus permisos o elige otra carpeta.',
  sauvegardeErrDisquePlein:
    'El disco de la carpeta de las copias de seguridad está lleno. Libera espacio y vuelve a intentarlo.',
  sauvegardeErrPhraseAbsente:
    'No se encuentra la frase de contraseña de las copias de seguridad. Escribe una nueva.',
  sauvegardeErrAutre: 'La última copia de seguridad ha fallado. Vuelve a intentarlo o elige otra carpeta.',
  sauvegardeErrFichierIllisible: 'Este archivo no se puede leer.',
  sauvegardeErrFichierExpire: 'El archivo elegido ya no está disponible. Vuelve a elegirlo.',
  sauvegardeErrPhraseIncorrecte: 'Frase de contraseña incorrecta o archivo dañado.',
  sauvegardeRestaurerFichier: (fileName) => `Archivo: ${fileName}`,
  sauvegardeRestaurerDate: (date) => `Guardado el ${date}`,
  sauvegardeRestaurerExplication:
    'Los perfiles, cuentas y claves del archivo se añaden a los que ya tienes; no se elimina nada. Sus ajustes reemplazan los actuales y, si incluye una caja fuerte OTP distinta de la tuya, Tolvix pregunta cuál conservar.',
  sauvegardeRestaurerPhrase: 'Frase de contraseña de la copia',
  sauvegardeRestaurerAction: 'Restaurar',
  sauvegardeRestaurerEnCours: 'Restaurando',
  sauvegardeRestaureeTitre: 'Copia de seguridad restaurada',
  // The two nouns are chosen independently, and the test is for exactly one, so zero takes the
  // plural: 1 profile and 0 accounts give "1 perfil y 0 cuentas".
  sauvegardeRestaureeCorps: (profiles, accounts) =>
    `Se han restaurado ${profiles} ${profiles === 1 ? 'perfil' : 'perfiles'} y ${accounts} ${accounts === 1 ? 'cuenta' : 'cuentas'}.`,
  sauvegardeRappelTitre: 'Tus perfiles no tienen ninguna copia de seguridad',
  // Only the first sentence depends on the platform; the explanation of the automatic copy is the
  // same in both branches.
  sauvegardeRappelCorps: (onMac) =>
    onMac
      ? 'Solo están en este Mac. La copia de seguridad automática guarda una copia cifrada en la carpeta que elijas.'
      : 'Solo están en este ordenador. La copia de seguridad automática guarda una copia cifrada en la carpeta que elijas.',
  sauvegardeRappelConfigurer: 'Configurar',
  sauvegardeRappelPlusTard: 'Más tarde',
  sauvegardeRappelJamais: 'No volver a mostrar',
  // Same wording as the failure line in the settings text above, kept under a separate key for the
  // reminder. Edit the two together if they should go on matching.
  sauvegardeRappelEchecTitre: (date) => `La copia de seguridad automática falla desde el ${date}`,
  sauvegardeRappelReparer: 'Solucionar',
  sauvegardeCarteTitre: '¿Ya usas Tolvix?',
  // Picks the advice by edition. The cases return directly, so there is no fall-through, and the
  // default branch guarantees a string for an unlisted value.
  sauvegardeCarteCorps: (edition) => {
    switch (edition) {
      case 'mas':
        return 'Si estrenas Mac o has reinstalado, restaura la copia de seguridad que hiciste antes. Se crea en Ajustes › Copia de seguridad, con una frase de contraseña.';
      // This variant alone mentions coming from the App Store, and it says the copy is made in the
      // version being left. Someone switching has to create the file there before it can be
      // restored here.
      case 'dmg':
        return 'Si vienes de la versión de la App Store, estrenas Mac o has reinstalado, restaura la copia de seguridad que hiciste antes. Se crea en Ajustes › Copia de seguridad de la versión de origen, con una frase de contraseña.';
      // Speaks of "ordenador" where the two cases above say "Mac", so it suits systems other than
      // macOS.
      case 'autre':
        return 'Si estrenas ordenador o has reinstalado, restaura la copia de seguridad que hiciste antes. Se crea en Ajustes › Copia de seguridad, con una frase de contraseña.';
      default:
        return '';
    }
  },
  sauvegardeCarteBouton: 'Restaurar una copia de seguridad',
};
