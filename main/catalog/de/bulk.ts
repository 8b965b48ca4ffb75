/*
 * Supplies the German texts for opening or reconnecting many sessions at once: confirmations,
 * running counters, stop states and closing tallies. Texts that depend on numbers are functions
 * working from their arguments alone, so the caller does the counting. The type taken from the
 * French catalog lets the compiler check keys and signatures.
 */
import type { BulkTexts } from '../fr/bulk.ts';

/**
 * Shared by both confirmations so the limit is worded once. It only states the figure; nothing
 * here enforces it.
 */
const atMostFour = 'Höchstens vier Verbindungen gleichzeitig.';

export const bulk: BulkTexts = {
  bulkOpenConfirm: (sessions, folder, alreadyOpen) => {
    const lines = [`${sessions} Sitzungen aus dem Ordner „${folder}“ und seinen Unterordnern öffnen?`];
    // German changes the verb for one session, hence two exclusive branches; with 0 neither adds a
    // line. For 12 and 3 the result has three lines: question, "3 sind bereits geöffnet…", limit.
    if (alreadyOpen === 1) lines.push('1 ist bereits geöffnet und wird nicht erneut geöffnet.');
    if (alreadyOpen > 1) lines.push(`${alreadyOpen} sind bereits geöffnet und werden nicht erneut geöffnet.`);
    return [...lines, atMostFour].join('\n');
  },
  bulkReconnectAll: 'Alle erneut verbinden',
  bulkReconnectN: (sessions) => `${sessions} Sitzung${sessions > 1 ? 'en' : ''} erneut verbinden`,
  bulkReconnectConfirm: (sessions) =>
    `${sessions} getrennte Sitzungen erneut verbinden, jede in ihrem Tab?\n${atMostFour}`,

  bulkProgressOpen: (done, total) => `Sitzungen werden geöffnet: ${done} von ${total}`,
  bulkProgressReconnect: (done, total) => `Sitzungen werden erneut verbunden: ${done} von ${total}`,
  bulkStop: 'Stoppen',
  bulkStopping: 'Wird nach den laufenden Verbindungen gestoppt',
  bulkAlreadyRunning: 'Es läuft bereits eine Sammelaktion',

  bulkSummaryOpened: (count) => {
    if (count === 0) return 'Keine Sitzung geöffnet';
    return count === 1 ? '1 Sitzung geöffnet' : `${count} Sitzungen geöffnet`;
  },
  bulkSummaryReconnected: (count) => {
    if (count === 0) return 'Keine Sitzung erneut verbunden';
    return count === 1 ? '1 Sitzung erneut verbunden' : `${count} Sitzungen erneut verbunden`;
  },
  bulkSummaryAlreadyOpen: (count) => `${count} bereits geöffnet`,
  // The number comes from count; sessions is inserted unchanged after the colon, so it must arrive
  // as readable text.
  bulkSummaryFailed: (count, sessions) => `${count} fehlgeschlagen: ${sessions}`,
  bulkSummaryRepair: (count) => `${count} zu reparieren (SSH-Agent)`,
  bulkSummaryStopped: (count) => `${count} nicht gestartet`,
};
