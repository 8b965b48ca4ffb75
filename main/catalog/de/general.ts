/*
 * Collects the short German words shared across the interface, such as button labels, edit
 * commands, states and toast titles. All are fixed strings except two functions that put a label
 * before an error.
 */
import type { GeneralTexts } from '../fr/general.ts';

export const general: GeneralTexts = {
  ok: 'OK',
  yes: 'Ja',
  no: 'Nein',
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  save: 'Speichern',
  create: 'Erstellen',
  add: 'Hinzufügen',
  edit: 'Bearbeiten',
  delete: 'Löschen',
  browse: 'Durchsuchen',
  search: 'Suchen',
  refresh: 'Aktualisieren',
  reload: 'Neu laden',

  undo: 'Rückgängig',
  redo: 'Wiederholen',
  cut: 'Ausschneiden',
  copy: 'Kopieren',
  paste: 'Einfügen',

  name: 'Name',
  nameRequired: 'Name erforderlich',
  descriptionOptional: 'Beschreibung (optional)',
  optional: 'optional',
  none: 'Keine',
  loading: 'Wird geladen…',
  success: 'Fertig',

  error: 'Fehler',
  // With "Timeout" this gives "Fehler: Timeout", whereas failurePrefix gives "Fehlgeschlagen:
  // Timeout", which reports a failed action.
  errorPrefix: (error) => `Fehler: ${error}`,
  failurePrefix: (error) => `Fehlgeschlagen: ${error}`,
  unexpectedError: 'Unerwarteter Fehler',

  toastSuccessLabel: 'Erfolg',
  toastErrorLabel: 'Fehler',
  toastWarningLabel: 'Warnung',
  toastInfoLabel: 'Information',
};
