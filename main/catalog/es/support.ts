/*
 * Holds the Spanish texts for contacting support, describing the installed edition and asking for
 * a store rating. The diagnostic function turns a small record into the text of a message, while
 * the remaining entries are labels, notices and version lines.
 */
import type { SupportTexts } from '../fr/support.ts';

export const support: SupportTexts = {
  supportMailSubject: 'Tolvix: informar de un problema',
  feedbackMailSubject: 'Tolvix: opiniones y sugerencias',
  feedbackMailGreeting: 'Hola:',
  // Builds one line per field and joins them with newlines, with none after the last, so the
  // caller adds its own spacing around the block. Values are inserted unescaped: a caller that
  // puts the text in a mail link must encode it there, or line breaks and reserved characters
  // would be lost.
  supportMailDiagnostic: (diagnostic) =>
    [
      'Información técnica para el soporte:',
      `Versión: ${diagnostic.version}`,
      `Sistema: ${diagnostic.system}`,
      `Procesador: ${diagnostic.processor}`,
      `Idioma: ${diagnostic.language}`,
      `Distribución: ${diagnostic.channel}`,
    ].join('\n'),
  supportNoMailClient:
    'No hay ninguna aplicación de correo configurada. La dirección se ha copiado en el portapapeles.',
  supportCopyAddress: 'Copiar la dirección de soporte',
  sendFeedback: 'Enviar una opinión o una sugerencia',

  supportCopierInfos: 'Copiar la información para el soporte',
  supportInfosCopiees: 'Información copiada: pégala en tu mensaje al soporte.',
  supportInfosEchec: 'No se ha podido copiar.',
  supportSysteme: 'Sistema',

  editionLabel: 'Edición',
  editionMas: 'Mac App Store',
  editionDirecte: 'Fuera de la App Store (web de Tolvix)',
  editionWindows: 'Windows',
  editionLinux: 'Linux (web de Tolvix)',
  editionVersion: (version) => `Versión ${version}`,
  // Takes two arguments where editionVersion takes one, so a caller without a build number uses
  // the shorter form rather than showing empty parentheses.
  editionVersionBuild: (version, build) => `Versión ${version} (compilación ${build})`,

  reviewPromptTitle: '¿Te resulta útil Tolvix?',
  reviewPromptMessage: 'Una valoración en la App Store ayuda a otras personas a descubrirlo.',
  reviewPromptRate: 'Valorar en la App Store',
  reviewPromptFeedback: 'Enviar una opinión',
  reviewPromptLater: 'Más tarde',
  reviewPromptDismiss: 'No volver a mostrar',
  reviewPageOpened: 'Página de valoraciones abierta',
};
