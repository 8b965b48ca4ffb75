/*
 * Supplies the English text for contacting support, naming the installed edition and asking for a
 * rating. The diagnostic function turns a structured object into a plain text block suited to a
 * message body; the rest are fixed labels or short version strings.
 */
import type { SupportTexts } from '../fr/support.ts';

export const support: SupportTexts = {
  supportMailSubject: 'Tolvix: report a problem',
  feedbackMailSubject: 'Tolvix: feedback and suggestions',
  feedbackMailGreeting: 'Hello,',
  // Builds one "label: value" line per field, joined by line breaks with none at the end, so the
  // caller adds its own spacing around the block. The channel field appears under the label
  // "Distribution".
  supportMailDiagnostic: (diagnostic) =>
    [
      'Technical details for support:',
      `Version: ${diagnostic.version}`,
      `System: ${diagnostic.system}`,
      `Processor: ${diagnostic.processor}`,
      `Language: ${diagnostic.language}`,
      `Distribution: ${diagnostic.channel}`,
    ].join('\n'),
  supportNoMailClient: 'No mail application is set up. The address has been copied to the clipboard.',
  supportCopyAddress: 'Copy Support Address',
  sendFeedback: 'Send feedback or a suggestion',

  supportCopierInfos: 'Copy information for support',
  supportInfosCopiees: 'Information copied: paste it into your message to support.',
  supportInfosEchec: 'Could not copy.',
  supportSysteme: 'System',

  editionLabel: 'Edition',
  editionMas: 'Mac App Store',
  editionDirecte: 'Outside the App Store (Tolvix website)',
  editionWindows: 'Windows',
  editionLinux: 'Linux (Tolvix website)',
  editionVersion: (version) => `Version ${version}`,
  // Used when a build number is known as well: version 2.0 with build 45 reads "Version 2.0 (build
  // 45)".
  editionVersionBuild: (version, build) => `Version ${version} (build ${build})`,

  reviewPromptTitle: 'Do you find Tolvix useful?',
  reviewPromptMessage: 'A rating on the App Store helps other people discover it.',
  reviewPromptRate: 'Rate on the App Store',
  reviewPromptFeedback: 'Send feedback',
  reviewPromptLater: 'Later',
  reviewPromptDismiss: "Don't show again",
  reviewPageOpened: 'Review page opened',
};
