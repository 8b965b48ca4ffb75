/*
 * Gives the German messages for failures of the AI assistant, from a missing model name or invalid
 * server address to cut-off, empty or late answers. Where a setting is the cause, the text names
 * the menu path to correct it.
 */
import type { ErrorsAssistantTexts } from '../fr/errors-assistant.ts';

export const errorsAssistant: ErrorsAssistantTexts = {
  errAiCompatibleNoModel: 'Geben Sie den Namen des Modells unter Einstellungen › KI-Assistent an.',
  errAiBaseUrlInvalid:
    'Ungültige Serveradresse: Geben Sie unter Einstellungen › KI-Assistent eine URL mit http:// oder https:// an.',
  errAiTruncated: 'Unvollständige Antwort: Das Modell hat seine Längenbegrenzung erreicht.',
  errAiTruncatedEmpty:
    'Keine Antwort: Das Modell hat seine Längenbegrenzung erreicht, bevor es geantwortet hat. Stellen Sie eine kürzere Frage.',
  errAiEmptyResponse: 'Das Modell hat nichts geantwortet. Versuchen Sie es erneut.',
  errAiUnknown: 'Unbekannter Fehler des KI-Assistenten',
  errAiTimeout: 'Der KI-Anbieter hat nicht rechtzeitig geantwortet. Versuchen Sie es erneut.',
  // Quotes the model name unchanged, so a typing error in the setting becomes visible to the user.
  errAiModelNotFound: (model) =>
    `Der Anbieter kennt das Modell „${model}“ nicht. Wählen Sie unter Einstellungen › KI-Assistent ein anderes.`,
};
