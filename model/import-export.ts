/*
 * Shapes for exporting and importing profiles, settings and interface preferences, with a report
 * for each kind of import.
 */
import type { ProfileRecord } from './profile.ts';
import type { SettingsRecord } from './settings.ts';

export interface UiPrefsExport {
  shortcuts?: Record<string, string>;
  toolbarOrder?: string[];
  otpFolders?: string[];
}

export interface ExportRequest {
  includePasswords: boolean;
  includeOTP?: boolean;
  includeSettings?: boolean;
  uiPrefs?: UiPrefsExport;
  /**
   * Optional, as is the one in ImportRequest, so both allow data without a pass phrase.
   */
  passphrase?: string;
}

export type ImportMode = 'merge' | 'replace';

export interface ImportRequest {
  json: string;
  passphrase?: string;
  mode: ImportMode;
}

/**
 * Takes the content together with its file name, and has no pass phrase field.
 */
export interface ExternalImportRequest {
  content: string;
  fileName: string;
  mode: ImportMode;
}

export interface ImportResult {
  profiles: number;
  accounts: number;
  commandes?: number;
  empreintes?: number;
  /**
   * Partial, so an import may bring only some settings.
   */
  settings?: Partial<SettingsRecord>;
  uiPrefs?: UiPrefsExport;
  avertissements?: string[];
}

export interface SshConfigImportResult {
  total: number;
  imported: number;
  skipped: number;
  repaired: number;
  profiles: ProfileRecord[];
  avertissements: string[];
}
