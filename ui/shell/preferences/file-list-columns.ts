/**
 * Describes the optional columns of the file lists and turns stored settings of unknown shape into
 * complete ones. Reading goes from the whole record to one set, then to each column, and whatever
 * is missing or malformed gets its default there without spoiling its neighbours. Changing a width
 * later can go through the same limits as reading one.
 */
export const fileListColumns = ['size', 'permissions', 'date'] as const;
export type FileListColumn = (typeof fileListColumns)[number];

/** The SFTP panel beside a terminal, and the two panes of the file manager. */
export const fileListSets = ['panel', 'local', 'remote'] as const;
export type FileListSet = (typeof fileListSets)[number];

export interface FileListColumnSettings {
  widths: Readonly<Record<FileListColumn, number>>;
  visible: Readonly<Record<FileListColumn, boolean>>;
}
export type SftpColumns = Readonly<Record<FileListSet, FileListColumnSettings>>;

export const sftpColumnDefaultWidths = { size: 64, permissions: 80, date: 110 } as const;
export const sftpColumnMinimumWidths = { size: 40, permissions: 50, date: 70 } as const;
const maximumWidth = 400;

export const defaultColumnSettings: FileListColumnSettings = {
  widths: sftpColumnDefaultWidths,
  visible: { size: true, permissions: true, date: true },
};

/**
 * Rounds first, then clamps: for size, 12.4 becomes 12 and then 40, and 9999 becomes 400. Text,
 * NaN and infinities give the column's default width instead of a limit.
 */
export function columnWidth(column: FileListColumn, width: unknown): number {
  if (typeof width !== 'number' || !Number.isFinite(width)) return sftpColumnDefaultWidths[column];
  return Math.min(maximumWidth, Math.max(sftpColumnMinimumWidths[column], Math.round(width)));
}

type Stored = Record<string, unknown>;

function recordFrom(stored: unknown): Stored {
  return typeof stored === 'object' && stored !== null ? (stored as Stored) : {};
}

/**
 * The defaults are copied before being overwritten, because the same default object is shared by
 * all sets.
 */
function columnSettings(stored: unknown): FileListColumnSettings {
  const storedWidths = recordFrom(recordFrom(stored).widths);
  const storedVisible = recordFrom(recordFrom(stored).visible);
  const widths: Record<FileListColumn, number> = { ...defaultColumnSettings.widths };
  const visible = { ...defaultColumnSettings.visible };
  for (const column of fileListColumns) {
    const isVisible = storedVisible[column];
    if (typeof isVisible === 'boolean') visible[column] = isVisible;
    widths[column] = columnWidth(column, storedWidths[column]);
  }
  return { widths, visible };
}

export function sftpColumnsFrom(stored: unknown): SftpColumns {
  const sets = recordFrom(stored);
  return {
    panel: columnSettings(sets.panel),
    local: columnSettings(sets.local),
    remote: columnSettings(sets.remote),
  };
}
