import type { BackupError, LastBackup } from './settings.ts';

export interface BackupState {
  configuree: boolean;
  /** The folder as it is shown; its absolute path never reaches the page. */
  dossier?: string;
  derniere?: LastBackup;
  erreur?: BackupError;
  rappelJamais: boolean;
  rappelPlusTardAt?: number;
}

export interface BackupFileInfo {
  jeton: string;
  nom: string;
  chiffre: boolean;
  date?: string;
}

export interface BackupConfigureRequest {
  phrase?: string;
  choisirDossier: boolean;
}

export interface BackupRestoreRequest {
  jeton: string;
  phrase?: string;
}

export type BackupReminderChoice = 'plus-tard' | 'jamais';
