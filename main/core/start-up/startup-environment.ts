import type { Application, Switches } from '../../../desktop/shell.ts';
import { logInfo, logWarn } from '../log.ts';
import { linuxDesktopName } from '../system/linux-system-info.ts';
import { secretServiceProbe } from './secret-service-probe.ts';

type Environment = NodeJS.ProcessEnv;

export interface TemporaryFolderOptions {
  platform: NodeJS.Platform;
  isStoreBuild: boolean;
  /** The one that the sandbox of the store build allows. */
  sandboxFolder: string;
}

/**
 * One temporary folder for the process and its children. Local shells get back the one that was set at
 * launch, which TOLVIX_TMPDIR_ORIGINE keeps, also when the application was started from such a shell.
 */
export function setTemporaryFolder(environment: Environment, options: TemporaryFolderOptions): void {
  const { platform, isStoreBuild, sandboxFolder } = options;
  if (isStoreBuild) {
    environment.TMPDIR = sandboxFolder;
  } else if (platform === 'linux' || platform === 'darwin') {
    if (platform === 'linux') environment.TOLVIX_TMPDIR_ORIGINE ??= environment.TMPDIR ?? '';
    environment.TMPDIR = '/tmp';
  }
}

/** Names the keyring outside KDE, whose own one the shell finds by itself. */
export function chooseLinuxKeyring(
  switches: Switches,
  environment: Environment,
  hasSecretService = () => secretServiceProbe(environment),
): void {
  const desktop = linuxDesktopName(environment);
  if (switches.has('password-store') || /kde/i.test(desktop) || !hasSecretService()) return;
  const nom = 'password-store';
  const valeur = 'gnome-libsecret';
  switches.append(nom, valeur);
  const raison = `trousseau Secret Service (bureau : ${desktop || 'inconnu'})`;
  logInfo('Linux : option de demarrage', { nom, valeur, raison });
}

const refusedDebugSwitches = ['remote-debugging-port', 'remote-debugging-pipe'];

/** Whoever can debug a packaged application can read everything in it. */
export function refuseDebugging(app: Application): void {
  const option = refusedDebugSwitches.find(
    (name) =>
      app.switches.has(name) ||
      app.launchArguments.some((argument) => argument === `--${name}` || argument.startsWith(`--${name}=`)),
  );
  if (!option) return;
  logWarn('Option de debogage refusee dans un paquet : fermeture', { option });
  app.exit(1);
}
