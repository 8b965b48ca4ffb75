/**
 * State of the application's updates, including the package repository on Linux.
 */
export interface LinuxRepositoryStatus {
  depot: 'apt' | 'dnf' | null;
  /**
   * Either true or missing, so false is not a value to test for.
   */
  desactive?: true;
}

export interface UpdateStatus {
  prisEnCharge: boolean;
  active: boolean;
  etat: 'attente' | 'verification' | 'telechargement' | 'pret' | 'erreur' | 'inactif';
  versionCourante: string;
  versionPrete?: string;
  derniereVerification?: number;
  erreur?: string;
  cause?: string;
  linux?: LinuxRepositoryStatus;
}
