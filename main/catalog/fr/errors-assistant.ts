/**
 * Gives the French errors of the AI assistant, several of which send the user to the settings page
 * where the cause can be corrected. Cut answers have two texts: one for a partial answer, one for
 * when the limit came before any answer.
 */
export const errorsAssistant = {
  errAiCompatibleNoModel: 'Indiquez le nom du modèle dans Réglages > Assistant IA.',
  errAiBaseUrlInvalid:
    'Adresse du serveur invalide : indiquez une URL en http:// ou https:// dans Réglages > Assistant IA.',
  errAiTruncated: 'Réponse incomplète : le modèle a atteint sa limite de longueur.',
  errAiTruncatedEmpty:
    'Aucune réponse : le modèle a atteint sa limite de longueur avant de répondre. Posez une question plus courte.',
  errAiEmptyResponse: "Le modèle n'a rien répondu. Réessayez.",
  errAiUnknown: "Erreur inconnue de l'assistant IA",
  errAiTimeout: "Le fournisseur d'IA n'a pas répondu à temps. Réessayez.",
  // The model name is quoted exactly as given, so a typing mistake in it stays visible.
  errAiModelNotFound: (model: string) =>
    `Le fournisseur ne connaît pas le modèle « ${model} ». Choisissez-en un autre dans Réglages > Assistant IA.`,
};

export type ErrorsAssistantTexts = typeof errorsAssistant;
