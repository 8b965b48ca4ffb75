/*
 * Provides the English text for update checks: the setting, the state of the last check, the
 * restart prompt and the messages for Linux systems served by a package repository. Version
 * numbers may be absent in the two "ready" messages, which then fall back to wording without one.
 * The texts state the timing of checks but do not control it.
 */
import type { UpdatesTexts } from '../fr/updates.ts';

export const updates: UpdatesTexts = {
  majTitre: 'Updates',
  majVersionCourante: (version) => `Installed version: ${version}`,
  majAuto: 'Check for updates automatically',
  majAutoDesc:
    'Tolvix reads the list of versions from its download site at launch, then every six hours. The request contains no identifier.',
  majVerifierMaintenant: 'Check now',

  majEtatJamais: 'No check since launch.',
  // checkedAt lands right after the word "checked", so it must already be formatted to read well
  // there, for example "at 14:05".
  majEtatAJour: (checkedAt) => `Tolvix is up to date (checked ${checkedAt}).`,
  majEtatVerification: 'Checking…',
  majEtatTelechargement: 'A new version is downloading…',
  // A missing or empty version selects the general sentence instead of printing a gap or
  // "undefined".
  majEtatPret: (version) =>
    version
      ? `Version ${version} is ready. It will be installed at the next restart.`
      : 'A new version is ready. It will be installed at the next restart.',
  majEtatInactif: 'Automatic checks are turned off.',
  majEtatErreur: 'The check failed. It will be retried later.',
  majErreurVolumeLectureSeule:
    'Tolvix is running from the disk image. Drag it to the Applications folder to receive updates.',

  majPreteTitre: 'Update ready',
  // Only the subject of the sentence changes: "Tolvix 3.1 has been downloaded" with a version,
  // "Tolvix has been downloaded" without one.
  majPreteCorps: (version) =>
    `${version ? `Tolvix ${version}` : 'Tolvix'} has been downloaded. Restart to install it; open sessions will be closed.`,
  majRedemarrer: 'Restart',
  majPlusTard: 'Later',
  majAucunePrete: 'No update is ready to install.',

  majLinuxDepot: (manager) =>
    `New versions arrive with the system updates (${manager}), from the Tolvix repository.`,
  // Differs from the text above in that the repository exists but is switched off, so it offers
  // two ways out: enabling it again or downloading by hand.
  majLinuxDepotDesactive: (manager) =>
    `The Tolvix repository is turned off in the system's software sources (${manager}): new versions, fixes included, no longer arrive. Turn it back on, or download the new version from the Tolvix website.`,
  majLinuxSansDepot:
    'The Tolvix repository is not set up on this computer. Download new versions from the Tolvix website.',
};
