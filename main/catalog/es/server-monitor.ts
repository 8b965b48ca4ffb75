/*
 * Holds the Spanish labels for a server monitoring view: load figures, processes, refresh controls
 * and disk usage.
 */
import type { ServerMonitorTexts } from '../fr/server-monitor.ts';

export const serverMonitor: ServerMonitorTexts = {
  monitorTitle: 'Supervisión',
  monitorFetching: 'Obteniendo datos…',
  monitorFetchError: 'No se han podido obtener los datos del servidor',
  monitorCpu: 'CPU',
  monitorRam: 'RAM',
  monitorDisk: 'Discos',
  monitorLoad: 'Carga',
  monitorUptime: 'Tiempo de actividad',
  monitorProcesses: 'Procesos',
  monitorUser: 'Usuario',
  monitorRefresh: 'Actualizar',
  monitorAutoRefresh: 'Actualización automática',
  monitorLastUpdate: 'Última actualización',

  diskFree: 'libres',
  diskStorageLabel: 'almacenamiento',
  // The count sits in parentheses after a fixed plural heading, so 1 gives "Particiones (1)" and
  // no singular form is needed.
  diskPartitionsTitle: (partitions) => `Particiones (${partitions})`,
  diskUsedLabel: 'usados',
  diskFreeLabel: 'libres /',
};
