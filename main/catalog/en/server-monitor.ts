/*
 * Supplies the English wording of the server monitoring view as one object, checked at compile
 * time against the type exported by the fr catalog. Only the partitions title is computed, from a
 * count.
 */
import type { ServerMonitorTexts } from '../fr/server-monitor.ts';

export const serverMonitor: ServerMonitorTexts = {
  monitorTitle: 'Monitoring',
  monitorFetching: 'Fetching data…',
  monitorFetchError: 'Unable to collect server metrics',
  monitorCpu: 'CPU',
  monitorRam: 'RAM',
  monitorDisk: 'Disks',
  monitorLoad: 'Load',
  monitorUptime: 'Uptime',
  monitorProcesses: 'Processes',
  monitorUser: 'User',
  monitorRefresh: 'Refresh',
  monitorAutoRefresh: 'Auto-refresh',
  monitorLastUpdate: 'Last update',

  diskFree: 'free',
  diskStorageLabel: 'storage',
  diskPartitionsTitle: (partitions) => `Partitions (${partitions})`,
  diskUsedLabel: 'used',
  diskFreeLabel: 'free /',
};
