const sandboxFolder = /\/Library\/Containers\/[^/]+\/Data$/;

/** The user's home folder as the page shows it: always a path that begins with "/". */
export function pageHomeFolder(fromMainProcess: unknown, homeVariable: string | undefined): string {
  if (typeof fromMainProcess === 'string' && fromMainProcess.startsWith('/')) return fromMainProcess;
  return homeVariable?.replace(sandboxFolder, '') || '/Users';
}
