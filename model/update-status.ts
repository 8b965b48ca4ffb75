export interface LinuxRepositoryStatus {
  depot?: string;
  actif: boolean;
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
