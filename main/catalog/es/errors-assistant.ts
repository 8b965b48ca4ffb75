/*
 * Spanish sentences for failures of the AI assistant, from a missing model name to a truncated,
 * empty or late answer; one of them takes a value, the others are fixed.
 */
import type { ErrorsAssistantTexts } from '../fr/errors-assistant.ts';

export const errorsAssistant: ErrorsAssistantTexts = {
  errAiCompatibleNoModel: 'Indica el nombre del modelo en Ajustes › Asistente de IA.',
  errAiBaseUrlInvalid:
    'Dirección del servidor no válida: indica una URL http:// o https:// en Ajustes › Asistente de IA.',
  errAiTruncated: 'Respuesta incompleta: el modelo ha alcanzado su límite de longitud.',
  errAiTruncatedEmpty:
    'Sin respuesta: el modelo ha alcanzado su límite de longitud antes de responder. Haz una pregunta más corta.',
  errAiEmptyResponse: 'El modelo no ha respondido nada. Vuelve a intentarlo.',
  errAiUnknown: 'Error desconocido del asistente de IA',
  errAiTimeout: 'El proveedor de IA no ha respondido a tiempo. Vuelve a intentarlo.',
  // The guillemets show where the model's name ends, even if it contains spaces or punctuation.
  errAiModelNotFound: (model) =>
    `El proveedor no conoce el modelo «${model}». Elige otro en Ajustes › Asistente de IA.`,
};
