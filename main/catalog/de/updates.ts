/*
 * Supplies the German texts for software updates: the state of the search, the restart prompt and
 * the advice for Linux package sources. Where a version may be unknown, the entry has a second
 * wording that does without it. Dates, versions and package manager names are inserted as given.
 */
import type { UpdatesTexts } from '../fr/updates.ts';

export const updates: UpdatesTexts = {
  majTitre: 'Updates',
  majVersionCourante: (version) => `Installierte Version: ${version}`,
  majAuto: 'Automatisch nach Updates suchen',
  majAutoDesc:
    'Tolvix liest die Liste der Versionen beim Start und danach alle sechs Stunden von seiner Download-Seite. Die Anfrage enthält nichts, was Sie identifiziert.',
  majVerifierMaintenant: 'Jetzt suchen',

  majEtatJamais: 'Seit dem Start noch nicht gesucht.',
  // The time is placed in the sentence unchanged, so it must already be formatted for German
  // readers.
  majEtatAJour: (checkedAt) => `Tolvix ist auf dem neuesten Stand (geprüft: ${checkedAt}).`,
  majEtatVerification: 'Wird geprüft…',
  majEtatTelechargement: 'Eine neue Version wird heruntergeladen…',
  // An empty, null or undefined version selects the sentence without a number, which avoids
  // "Version undefined ist bereit".
  majEtatPret: (version) =>
    version
      ? `Version ${version} ist bereit. Sie wird beim nächsten Neustart installiert.`
      : 'Eine neue Version ist bereit. Sie wird beim nächsten Neustart installiert.',
  majEtatInactif: 'Die automatische Suche ist ausgeschaltet.',
  majEtatErreur: 'Die Suche ist fehlgeschlagen. Sie wird später wiederholt.',
  majErreurVolumeLectureSeule:
    'Tolvix wurde vom Disk-Image gestartet. Ziehen Sie es in den Ordner „Programme“, um Updates zu erhalten.',

  majPreteTitre: 'Update bereit',
  // The inner template changes only the subject: '3.2' gives "Tolvix 3.2 wurde heruntergeladen",
  // no version gives "Tolvix wurde heruntergeladen". The warning about open sessions stays in both
  // cases.
  majPreteCorps: (version) =>
    `${version ? `Tolvix ${version}` : 'Tolvix'} wurde heruntergeladen. Starten Sie die App neu, um das Update zu installieren; offene Sitzungen werden geschlossen.`,
  majRedemarrer: 'Neu starten',
  majPlusTard: 'Später',
  majAucunePrete: 'Es ist kein Update zur Installation bereit.',

  majLinuxDepot: (manager) =>
    `Neue Versionen kommen mit den Systemupdates (${manager}) aus der Paketquelle von Tolvix.`,
  // Meant for a package source that exists but is switched off, unlike the next entry, where none
  // is set up. That is why this text offers two ways out: switching it on again or downloading by
  // hand.
  majLinuxDepotDesactive: (manager) =>
    `Die Paketquelle von Tolvix ist in den Softwarequellen des Systems (${manager}) ausgeschaltet: Es kommen keine neuen Versionen, auch keine Fehlerbehebungen. Schalten Sie sie wieder ein oder laden Sie die neue Version von der Tolvix-Website herunter.`,
  majLinuxSansDepot:
    'Die Paketquelle von Tolvix ist auf diesem Computer nicht eingerichtet. Laden Sie neue Versionen von der Tolvix-Website herunter.',
};
