/**
 * Words the confirmation, progress and summary of actions that open or reconnect many sessions at
 * once. This sentence is shared by both confirmations so that they state the same limit; it only
 * announces the limit of four and does not enforce it.
 */
const atMostFour = 'Quatre connexions au plus en même temps.';

export const bulk = {
  // Builds the question line by line: 5 sessions with 2 already open give three lines, and with
  // none open the middle one is left out.
  bulkOpenConfirm: (sessions: number, folder: string, alreadyOpen: number) => {
    const lines = [`Ouvrir ${sessions} sessions du dossier « ${folder} », sous-dossiers compris ?`];
    // One and several are separate tests because verb and participle change; zero matches neither.
    if (alreadyOpen === 1) lines.push('1 est déjà ouverte et ne sera pas rouverte.');
    if (alreadyOpen > 1) lines.push(`${alreadyOpen} sont déjà ouvertes et ne seront pas rouvertes.`);
    return [...lines, atMostFour].join('\n');
  },
  bulkReconnectAll: 'Tout reconnecter',
  bulkReconnectN: (sessions: number) =>
    sessions > 1 ? `Reconnecter ${sessions} sessions` : `Reconnecter ${sessions} session`,
  bulkReconnectConfirm: (sessions: number) =>
    `Reconnecter ${sessions} sessions déconnectées, chacune dans son onglet ?\n${atMostFour}`,

  bulkProgressOpen: (done: number, total: number) => `Ouverture des sessions : ${done} sur ${total}`,
  bulkProgressReconnect: (done: number, total: number) => `Reconnexion : ${done} sur ${total}`,
  bulkStop: 'Arrêter',
  bulkStopping: 'Arrêt après les connexions en cours',
  bulkAlreadyRunning: 'Une action groupée est déjà en cours',

  // Zero gets its own sentence, since a count of 0 would read poorly in a summary.
  bulkSummaryOpened: (count: number) => {
    if (count === 0) return 'Aucune session ouverte';
    return count === 1 ? '1 session ouverte' : `${count} sessions ouvertes`;
  },
  bulkSummaryReconnected: (count: number) => {
    if (count === 0) return 'Aucune session reconnectée';
    return count === 1 ? '1 session reconnectée' : `${count} sessions reconnectées`;
  },
  bulkSummaryAlreadyOpen: (count: number) => `${count} déjà ouverte${count > 1 ? 's' : ''}`,
  // The failed session names arrive already joined in one string.
  bulkSummaryFailed: (count: number, sessions: string) => `${count} en échec : ${sessions}`,
  bulkSummaryRepair: (count: number) => `${count} à réparer (agent SSH)`,
  bulkSummaryStopped: (count: number) => `${count} non lancée${count > 1 ? 's' : ''}`,
};
export type BulkTexts = typeof bulk;
