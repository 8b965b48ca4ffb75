/**
 * Supplies the French text for support mail, feedback, the edition labels and the review prompt.
 * The type at the top names the five facts, all strings, that the caller must gather before
 * supportMailDiagnostic can lay them out as text. Sending mail and copying to the clipboard happen
 * elsewhere; the entries here only word the request or its result.
 */
type Diagnostic = Record<'version' | 'system' | 'processor' | 'language' | 'channel', string>;

export const support = {
  supportMailSubject: 'Tolvix : signaler un problème',
  feedbackMailSubject: 'Tolvix : avis et suggestions',
  feedbackMailGreeting: 'Bonjour,',
  // Returns a heading and five labelled lines joined by newlines, with none at the end, so text
  // added afterwards needs its own line break. The values aren't encoded, which matters if the
  // result goes into a link.
  supportMailDiagnostic: (diagnostic: Diagnostic) =>
    [
      'Informations techniques pour le support :',
      `Version : ${diagnostic.version}`,
      `Système : ${diagnostic.system}`,
      `Processeur : ${diagnostic.processor}`,
      `Langue : ${diagnostic.language}`,
      `Distribution : ${diagnostic.channel}`,
    ].join('\n'),
  supportNoMailClient:
    "Aucune application de messagerie n'est configurée. L'adresse a été copiée dans le presse-papiers.",
  supportCopyAddress: "Copier l'adresse de support",
  sendFeedback: 'Envoyer un avis ou une suggestion',

  supportCopierInfos: 'Copier les informations pour le support',
  supportInfosCopiees: 'Informations copiées : collez-les dans votre message au support.',
  supportInfosEchec: 'Copie impossible.',
  supportSysteme: 'Système',

  editionLabel: 'Édition',
  editionMas: 'Mac App Store',
  editionDirecte: 'Hors App Store (site de Tolvix)',
  editionWindows: 'Windows',
  editionLinux: 'Linux (site de Tolvix)',
  editionVersion: (version: string) => `Version ${version}`,
  // Both parts are strings printed as given: "1.2" and "34" give "Version 1.2 (build 34)".
  editionVersionBuild: (version: string, build: string) => `Version ${version} (build ${build})`,

  reviewPromptTitle: 'Tolvix vous est utile ?',
  reviewPromptMessage: "Une note sur l'App Store aide d'autres personnes à le découvrir.",
  reviewPromptRate: "Noter sur l'App Store",
  reviewPromptFeedback: 'Donner votre avis',
  reviewPromptLater: 'Plus tard',
  reviewPromptDismiss: 'Ne plus afficher',
  reviewPageOpened: "Page d'avis ouverte",
};
export type SupportTexts = typeof support;
