/*
 * Supplies the German wording for contacting support, naming the installed edition and asking for
 * an App Store rating. Fixed strings are used as they stand, while entries that need runtime
 * values are functions returning the finished text. SupportTexts is imported as a type only, so it
 * is gone at run time; it gives those functions their parameter types.
 */
import type { SupportTexts } from '../fr/support.ts';

export const support: SupportTexts = {
  supportMailSubject: 'Tolvix: Problem melden',
  feedbackMailSubject: 'Tolvix: Feedback und Vorschläge',
  feedbackMailGreeting: 'Guten Tag,',
  // Joins a heading and five labelled values with "\n", giving six lines of plain text with no
  // trailing break. Values go in unchanged, so a field that is undefined would print as the word
  // "undefined".
  supportMailDiagnostic: (diagnostic) =>
    [
      'Technische Angaben für den Support:',
      `Version: ${diagnostic.version}`,
      `System: ${diagnostic.system}`,
      `Prozessor: ${diagnostic.processor}`,
      `Sprache: ${diagnostic.language}`,
      `Bezugsquelle: ${diagnostic.channel}`,
    ].join('\n'),
  supportNoMailClient:
    'Es ist kein E-Mail-Programm eingerichtet. Die Adresse wurde in die Zwischenablage kopiert.',
  supportCopyAddress: 'Support-Adresse kopieren',
  sendFeedback: 'Feedback oder Vorschlag senden',

  supportCopierInfos: 'Angaben für den Support kopieren',
  supportInfosCopiees: 'Angaben kopiert: Fügen Sie sie in Ihre Nachricht an den Support ein.',
  supportInfosEchec: 'Kopieren nicht möglich.',
  supportSysteme: 'System',

  editionLabel: 'Edition',
  editionMas: 'Mac App Store',
  editionDirecte: 'Außerhalb des App Store (Tolvix-Website)',
  editionWindows: 'Windows',
  editionLinux: 'Linux (Tolvix-Website)',
  editionVersion: (version) => `Version ${version}`,
  editionVersionBuild: (version, build) => `Version ${version} (Build ${build})`,

  reviewPromptTitle: 'Gefällt Ihnen Tolvix?',
  reviewPromptMessage: 'Eine Bewertung im App Store hilft anderen, Tolvix zu entdecken.',
  reviewPromptRate: 'Im App Store bewerten',
  reviewPromptFeedback: 'Feedback senden',
  reviewPromptLater: 'Später',
  reviewPromptDismiss: 'Nicht mehr anzeigen',
  reviewPageOpened: 'Bewertungsseite geöffnet',
};
