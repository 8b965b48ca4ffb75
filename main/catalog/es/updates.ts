/*
 * Supplies the Spanish texts for application updates: settings, the states of a check, the prompt
 * to restart and guidance for Linux installations. The state entries describe distinct stages,
 * from never checked to ready to install, and some take a version or a time already formatted for
 * display.
 */
import type { UpdatesTexts } from '../fr/updates.ts';

/**
 * The six-hour interval in majAutoDesc is plain text, so changing the schedule of the checks means
 * editing this wording as well.
 */
export const updates: UpdatesTexts = {
  majTitre: 'Actualizaciones',
  majVersionCourante: (version) => `Versión instalada: ${version}`,
  majAuto: 'Buscar actualizaciones automáticamente',
  majAutoDesc:
    'Tolvix consulta la lista de versiones en su sitio de descargas al iniciarse y después cada seis horas. La consulta no lleva ningún identificador.',
  majVerifierMaintenant: 'Buscar ahora',

  majEtatJamais: 'No se han buscado actualizaciones desde que se abrió Tolvix.',
  majEtatAJour: (checkedAt) => `Tolvix está actualizado (comprobado: ${checkedAt}).`,
  majEtatVerification: 'Comprobando…',
  majEtatTelechargement: 'Se está descargando una versión nueva…',
  // The version may be empty or undefined: the sentence then speaks of "una versión nueva" instead
  // of leaving a gap where the number would go.
  majEtatPret: (version) =>
    version
      ? `La versión ${version} está lista. Se instalará la próxima vez que reinicies Tolvix.`
      : 'Hay una versión nueva lista. Se instalará la próxima vez que reinicies Tolvix.',
  majEtatInactif: 'La búsqueda automática está desactivada.',
  majEtatErreur: 'La comprobación ha fallado. Se repetirá más tarde.',
  majErreurVolumeLectureSeule:
    'Tolvix se está ejecutando desde la imagen de disco. Arrástralo a la carpeta Aplicaciones para recibir actualizaciones.',

  majPreteTitre: 'Actualización lista',
  // Only the subject depends on the version, giving "Tolvix 2.0 se ha descargado" or "Tolvix se ha
  // descargado"; the warning that open sessions will close stays in both.
  majPreteCorps: (version) =>
    `${version ? `Tolvix ${version}` : 'Tolvix'} se ha descargado. Reinicia la aplicación para instalarlo; las sesiones abiertas se cerrarán.`,
  majRedemarrer: 'Reiniciar',
  majPlusTard: 'Más tarde',
  majAucunePrete: 'No hay ninguna actualización lista para instalar.',

  // The manager name is shown in parentheses so the user knows which system tool delivers the
  // update.
  majLinuxDepot: (manager) =>
    `Las versiones nuevas llegan con las actualizaciones del sistema (${manager}), desde el repositorio de Tolvix.`,
  // Differs from majLinuxDepot in that the repository exists but is switched off, so the text
  // gives two ways out: enable it again or download by hand.
  majLinuxDepotDesactive: (manager) =>
    `El repositorio de Tolvix está desactivado en los orígenes de software del sistema (${manager}): no llegan versiones nuevas, ni siquiera correcciones. Vuelve a activarlo o descarga la versión nueva del sitio web de Tolvix.`,
  majLinuxSansDepot:
    'El repositorio de Tolvix no está configurado en este ordenador. Descarga las versiones nuevas del sitio web de Tolvix.',
};
