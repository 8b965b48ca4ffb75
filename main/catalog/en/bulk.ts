/*
 * Supplies the English texts for opening or reconnecting many sessions at once: the question
 * beforehand, the progress while it runs and the summary afterwards. Progress and summary
 * functions only format the counts they are given.
 */
import type { BulkTexts } from '../fr/bulk.ts';

/**
 * Shared by both confirmation questions so that they state the same limit. The sentence does not
 * enforce anything and must match the limit applied when connecting.
 */
const atMostFour = 'At most four connections at a time.';

export const bulk: BulkTexts = {
  // Builds the question line by line: (6, 'Web', 2) gives the question, "2 are already open and
  // will not be reopened." and the limit, joined by line breaks.
  bulkOpenConfirm: (sessions, folder, alreadyOpen) => {
    const lines = [`Open ${sessions} sessions from the folder "${folder}", subfolders included?`];
    // This test and the next exclude each other, so at most one line is added; with 0 open
    // sessions there is none.
    if (alreadyOpen === 1) lines.push('1 is already open and will not be reopened.');
    if (alreadyOpen > 1) lines.push(`${alreadyOpen} are already open and will not be reopened.`);
    return [...lines, atMostFour].join('\n');
  },
  bulkReconnectAll: 'Reconnect all',
  bulkReconnectN: (sessions) => `Reconnect ${sessions} session${sessions > 1 ? 's' : ''}`,
  bulkReconnectConfirm: (sessions) =>
    `Reconnect ${sessions} disconnected sessions, each in its own tab?\n${atMostFour}`,

  bulkProgressOpen: (done, total) => `Opening sessions: ${done} of ${total}`,
  bulkProgressReconnect: (done, total) => `Reconnecting: ${done} of ${total}`,
  bulkStop: 'Stop',
  bulkStopping: 'Stopping after the connections in progress',
  bulkAlreadyRunning: 'A bulk action is already running',

  // Zero gets its own sentence, "No session opened", instead of a figure.
  bulkSummaryOpened: (count) => {
    if (count === 0) return 'No session opened';
    return count === 1 ? '1 session opened' : `${count} sessions opened`;
  },
  bulkSummaryReconnected: (count) => {
    if (count === 0) return 'No session reconnected';
    return count === 1 ? '1 session reconnected' : `${count} sessions reconnected`;
  },
  bulkSummaryAlreadyOpen: (count) => `${count} already open`,
  bulkSummaryFailed: (count, sessions) => `${count} failed: ${sessions}`,
  bulkSummaryRepair: (count) => `${count} to repair (SSH agent)`,
  bulkSummaryStopped: (count) => `${count} not started`,
};
