/*
 * Finds and reads the user's SSH configuration in one of two modes. On a store build, a read opens
 * the folder saved in the settings with its bookmark, works on it and releases it again; otherwise
 * the file is taken straight from the reader's SSH folder. The outcome is a state whose `acces`
 * says whether access is direct, granted, yet to be granted or due for renewal. The two settings
 * `sshConfigDir` and `sshConfigDirBookmark` are written and cleared together, since one without
 * the other counts as no grant.
 */
import { dirname, join } from 'node:path';
import type { Dialogs } from '../../../desktop/dialogs.ts';
import type { MacFeatures } from '../../../desktop/mac.ts';
import type { SshConfigAccessLevel } from '../../../model/ssh-agent.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import type { EventDelivery } from '../../core/event-delivery.ts';
import { logInfo, logWarn } from '../../core/log.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import { resolveLinks, statsOf } from '../file-stats.ts';
import type { Machine } from '../machine.ts';
import { displayHomePath } from './home-path.ts';
import type { SshConfigReader, SshConfigReadReport } from './ssh-config-reader.ts';

export interface SshConfigAccessState {
  acces: SshConfigAccessLevel;
  /** The folder that the user granted. */
  dossier?: string;
  fichier?: string;
  /**
   * Set together with `fichier`, and only after a successful read. With `accorde` but no
   * `lecture`, the folder could be reached, but either no configuration file was found or nobody
   * asked for a read.
   */
  lecture?: SshConfigReadReport;
}

/**
 * `annule` tells a closed dialog from a chosen folder that holds no configuration; both carry a
 * text for the user.
 */
export type SshConfigFolderChoice =
  { dossier: string; fichier: string; bookmark?: string } | { error: string; annule?: true };

export interface SshConfigAccessOptions {
  machine: Machine;
  reader: SshConfigReader;
  settings: Pick<SettingsService, 'getAll' | 'update'>;
  dialogs: Pick<Dialogs, 'showOpenDialog'>;
  events: Pick<EventDelivery, 'promptWindow'>;
  startAccessing: MacFeatures['startAccessing'];
}

/**
 * The way to the user's `~/.ssh/config`. The sandboxed store build needs the user to grant the folder, and
 * keeps that grant as a bookmark; every other build simply reads the file.
 */
export class SshConfigAccess {
  readonly #options: SshConfigAccessOptions;

  constructor(options: SshConfigAccessOptions) {
    this.#options = options;
  }

  get #needsGrant(): boolean {
    return this.#options.machine.isStoreBuild;
  }

  /** Without reading the file. */
  etat(): SshConfigAccessState {
    if (!this.#needsGrant) return { acces: 'direct' };
    // The folder check has to run inside the grant, as the sandbox may hide the folder from it
    // otherwise.
    return this.#withGrant((dossier) => ({ acces: isFolder(dossier) ? 'accorde' : 'a-renouveler', dossier }));
  }

  lire(): SshConfigAccessState {
    const { reader } = this.#options;
    if (this.#needsGrant) return this.#withGrant((dossier) => this.#readGranted(dossier));
    const fichier = join(reader.sshFolder, 'config');
    // A missing file is a normal case, so unlike a failed read it leaves no warning in the log.
    if (!isFile(fichier)) return { acces: 'direct' };
    try {
      return { acces: 'direct', fichier, lecture: reader.lireIdentityAgents(fichier) };
    } catch (error) {
      logWarn('~/.ssh/config illisible : agent de SSH_AUTH_SOCK', { error: errorMessage(error) });
      return { acces: 'direct' };
    }
  }

  /** Asks the user for the folder where that is needed. */
  async accorder(): Promise<{ applique: boolean; message?: string; annule?: true }> {
    if (!this.#needsGrant) return { applique: true };
    const texts = getTranslations();
    const choice = await this.pickSshConfigFolder(texts.agentSshConfigDialogMessage);
    if ('error' in choice) {
      return { applique: false, message: choice.error, ...(choice.annule && { annule: true }) };
    }
    const { dossier, fichier, bookmark } = choice;
    // Without a bookmark `#withGrant` couldn't open the folder again later, so this ends as a
    // failure and nothing is saved.
    if (!bookmark) return { applique: false, message: texts.errSshConfigAccessNotKept };
    try {
      // A trial read whose result is dropped: it comes before the settings are updated, so an
      // unreadable file leaves an earlier grant as it was. The folder passed is the one that holds
      // the file, which isn't `dossier` when the user chose the parent of `.ssh`.
      this.#options.reader.lireIdentityAgents(fichier, dirname(fichier));
    } catch {
      return {
        applique: false,
        message: this.describeUnreadableSshConfig(fichier, texts.agentSshConfigOutsideFolderHint),
      };
    }
    this.#options.settings.update({ sshConfigDir: dossier, sshConfigDirBookmark: bookmark });
    logInfo('Acces a ~/.ssh/config accorde');
    return { applique: true };
  }

  retirer(): void {
    this.#options.settings.update({ sshConfigDir: '', sshConfigDirBookmark: '' });
    logInfo('Acces a ~/.ssh/config retire');
  }

  /** Spares the user a second question after an import; a grant that still works stays. */
  retenirDepuisImport(dossier: string, bookmark: string | undefined): void {
    // `etat` opens the saved bookmark and looks for the folder, so a grant that has gone stale is
    // replaced here, while a working one is kept.
    if (!bookmark || this.etat().acces === 'accorde') return;
    try {
      this.#options.settings.update({ sshConfigDir: dossier, sshConfigDirBookmark: bookmark });
      logInfo("Acces a ~/.ssh/config retenu depuis l'import");
    } catch (error) {
      // A failed save is only logged, so it doesn't reach the caller as an error.
      logWarn("Acces a ~/.ssh/config non retenu apres l'import", { error: errorMessage(error) });
    }
  }

  async pickSshConfigFolder(message: string): Promise<SshConfigFolderChoice> {
    const { dialogs, events, reader } = this.#options;
    const texts = getTranslations();
    const { canceled, filePaths, bookmarks } = await dialogs.showOpenDialog(
      {
        title: texts.sshConfigSelectFolderDialogTitle,
        message,
        defaultPath: reader.sshFolder,
        properties: ['openDirectory', 'showHiddenFiles'],
      },
      events.promptWindow(),
    );
    const [dossier] = filePaths;
    // An empty selection is treated like a cancelled dialog.
    if (canceled || !dossier) return { error: texts.errCancelledByUser, annule: true };
    const fichier = findConfigFile(dossier);
    if (!fichier) return { error: texts.errSshConfigNotInFolder };
    return { dossier, fichier, ...(bookmarks?.[0] && { bookmark: bookmarks[0] }) };
  }

  describeUnreadableSshConfig(path: string, detail: string): string {
    // With the home folder `/home/me`, a resolved path `/home/me/dotfiles/config` is shown as
    // `~/dotfiles/config`.
    const shown = displayHomePath(resolveLinks(path), this.#options.machine.home);
    return `${getTranslations().errSshConfigUnreadable(shown)} ${detail}`;
  }

  /**
   * Call it only through `#withGrant`, which holds the folder open while this runs.
   */
  #readGranted(dossier: string): SshConfigAccessState {
    if (!isFolder(dossier)) {
      logWarn('Acces a ~/.ssh/config a renouveler : dossier accorde introuvable', {
        dossier: displayHomePath(dossier, this.#options.machine.home),
      });
      return { acces: 'a-renouveler', dossier };
    }
    const fichier = findConfigFile(dossier);
    // The grant itself still works, so the user isn't asked to renew it just because there is no
    // configuration file.
    if (!fichier) return { acces: 'accorde', dossier };
    try {
      const lecture = this.#options.reader.lireIdentityAgents(fichier, dirname(fichier));
      return { acces: 'accorde', dossier, fichier, lecture };
    } catch (error) {
      logWarn('Acces a ~/.ssh/config a renouveler : fichier illisible', { error: errorMessage(error) });
      return { acces: 'a-renouveler', dossier };
    }
  }

  #withGrant(read: (dossier: string) => SshConfigAccessState): SshConfigAccessState {
    const { sshConfigDir: dossier, sshConfigDirBookmark: bookmark } = this.#options.settings.getAll();
    if (!dossier || !bookmark) return { acces: 'a-accorder' };
    let release: () => void;
    try {
      release = this.#options.startAccessing(bookmark);
    } catch {
      logWarn('Acces a ~/.ssh/config a renouveler : bookmark refuse par macOS');
      return { acces: 'a-renouveler', dossier };
    }
    try {
      // `read` has to finish its work before it returns: the grant is released right after, even
      // when it throws, so a callback that went on asynchronously would lose its access halfway.
      return read(dossier);
    } finally {
      release();
    }
  }
}

/** The user may choose the .ssh folder or the one that holds it. */
function findConfigFile(folder: string): string | undefined {
  // The order decides when both exist: for the folder `/home/me`, a regular file `/home/me/config`
  // is taken before `/home/me/.ssh/config`.
  return [join(folder, 'config'), join(folder, '.ssh', 'config')].find(isFile);
}

function isFile(path: string): boolean {
  return statsOf(path)?.isFile() ?? false;
}

function isFolder(path: string): boolean {
  return statsOf(path)?.isDirectory() ?? false;
}
