export interface ThemeState {
  shouldUseDarkColors: boolean;
  themeSource: 'dark' | 'light' | 'system';
}

export type LinuxPackageFormat = 'appimage' | 'flatpak' | 'snap' | 'deb' | 'pacman' | 'rpm' | 'autre';

export interface LinuxSystemInfo {
  id: string;
  versionId: string;
  /** The distribution's display name. */
  nom: string;
  /** "wayland", "x11" … or empty. */
  session: string;
  bureau: string;
  paquet: LinuxPackageFormat;
}

/** Clipboard text for a remote machine: withheld when a password manager marked it as concealed. */
export interface ClipboardForSync {
  success: true;
  data: string;
  concealed?: true;
}
