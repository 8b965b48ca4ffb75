/*
 * Names the metrics and disk figures of the server monitor in German; the labels carry no values,
 * which the caller places beside them.
 */
import type { ServerMonitorTexts } from '../fr/server-monitor.ts';

export const serverMonitor: ServerMonitorTexts = {
  monitorTitle: 'Überwachung',
  monitorFetching: 'Messwerte werden abgerufen…',
  monitorFetchError: 'Die Messwerte des Servers konnten nicht abgerufen werden',
  monitorCpu: 'CPU',
  monitorRam: 'RAM',
  monitorDisk: 'Datenträger',
  monitorLoad: 'Last',
  monitorUptime: 'Betriebszeit',
  monitorProcesses: 'Prozesse',
  monitorUser: 'Benutzer',
  monitorRefresh: 'Aktualisieren',
  monitorAutoRefresh: 'Automatisch aktualisieren',
  monitorLastUpdate: 'Letzte Aktualisierung',

  diskFree: 'frei',
  diskStorageLabel: 'Speicherplatz',
  // The count sits in parentheses after a fixed plural heading, so 1 and 4 need no separate forms.
  diskPartitionsTitle: (partitions) => `Partitionen (${partitions})`,
  diskUsedLabel: 'belegt',
  diskFreeLabel: 'frei /',
};
