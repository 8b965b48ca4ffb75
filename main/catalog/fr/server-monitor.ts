/**
 * Supplies the French labels of the server monitoring view; the measurements themselves are shown
 * by the caller, apart from the partition count.
 */
export const serverMonitor = {
  monitorTitle: 'Surveillance',
  monitorFetching: 'Lecture des mesures…',
  monitorFetchError: 'Impossible de relever les mesures du serveur',
  monitorCpu: 'CPU',
  monitorRam: 'RAM',
  monitorDisk: 'Disques',
  monitorLoad: 'Charge',
  monitorUptime: "Temps d'activité",
  monitorProcesses: 'Processus',
  monitorUser: 'Utilisateur',
  monitorRefresh: 'Actualiser',
  monitorAutoRefresh: 'Actualisation automatique',
  monitorLastUpdate: 'Dernière mise à jour',

  diskFree: 'libres',
  diskStorageLabel: 'stockage',
  // The heading stays in the plural for every count, with the number set apart in brackets: 3
  // gives "Partitions (3)".
  diskPartitionsTitle: (partitions: number) => `Partitions (${partitions})`,
  diskUsedLabel: 'utilisés',
  // The total follows at once.
  diskFreeLabel: 'libres /',
};
export type ServerMonitorTexts = typeof serverMonitor;
