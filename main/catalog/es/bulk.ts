/*
 * Builds the Spanish text for opening or reconnecting many sessions at once: confirmation,
 * progress, then a summary in pieces. The functions are independent and take their counts from the
 * caller.
 */
import type { BulkTexts } from '../fr/bulk.ts';

/**
 * Shared by both confirmations so that they state the same limit. It is wording only: changing it
 * does not change how many connections run at once.
 */
const atMostFour = 'Como máximo, cuatro conexiones a la vez.';

export const bulk: BulkTexts = {
  // Starts with the question, adds at most one line about sessions already open, and ends with the
  // limit. With 5 sessions and 2 already open the result has three lines; with none open it has
  // two.
  bulkOpenConfirm: (sessions, folder, alreadyOpen) => {
    const lines = [
      `¿Abrir ${sessions} ${sessions > 1 ? 'sesiones' : 'sesión'} de la carpeta «${folder}», incluidas las subcarpetas?`,
    ];
    if (alreadyOpen === 1) lines.push('1 ya está abierta y no se volverá a abrir.');
    if (alreadyOpen > 1) lines.push(`${alreadyOpen} ya están abiertas y no se volverán a abrir.`);
    return [...lines, atMostFour].join('\n');
  },
  bulkReconnectAll: 'Reconectar todas',
  bulkReconnectN: (sessions) =>
    sessions > 1 ? `Reconectar ${sessions} sesiones` : `Reconectar ${sessions} sesión`,
  bulkReconnectConfirm: (sessions) =>
    `¿Reconectar ${sessions} sesiones desconectadas, cada una en su pestaña?\n${atMostFour}`,

  bulkProgressOpen: (done, total) => `Abriendo sesiones: ${done} de ${total}`,
  bulkProgressReconnect: (done, total) => `Reconectando: ${done} de ${total}`,
  bulkStop: 'Detener',
  bulkStopping: 'Se detendrá al terminar las conexiones en curso',
  bulkAlreadyRunning: 'Ya hay una acción en grupo en curso',

  // Zero has its own sentence, since "0 sesiones abiertas" would read poorly as a result.
  bulkSummaryOpened: (count) => {
    if (count === 0) return 'No se ha abierto ninguna sesión';
    return count === 1 ? '1 sesión abierta' : `${count} sesiones abiertas`;
  },
  bulkSummaryReconnected: (count) => {
    if (count === 0) return 'No se ha reconectado ninguna sesión';
    return count === 1 ? '1 sesión reconectada' : `${count} sesiones reconectadas`;
  },
  bulkSummaryAlreadyOpen: (count) => (count > 1 ? `${count} ya abiertas` : `${count} ya abierta`),
  bulkSummaryFailed: (count, sessions) => `${count} con error: ${sessions}`,
  bulkSummaryRepair: (count) => `${count} por reparar (agente SSH)`,
  bulkSummaryStopped: (count) => `${count} sin iniciar`,
};
