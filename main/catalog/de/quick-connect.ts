/*
 * Gives the German text for quick connect, connection results, the history list and the steps for
 * reaching this Mac over SSH. Callers pass plain values such as a target or an age, and the
 * functions return a finished label. No state is kept, and the type import is erased on
 * compilation, so it does not load the French catalogue.
 */
import type { QuickConnectTexts } from '../fr/quick-connect.ts';

export const quickConnect: QuickConnectTexts = {
  quickConnectSearch: 'Profil suchen oder benutzer@host:port eingeben…',
  quickConnectTo: (target) => `Mit ${target} verbinden`,
  quickConnectSSHAgent: 'SSH über Agent',
  quickConnectNavigate: 'Navigieren',
  quickConnectConnect: 'Verbinden',

  connected: 'Verbunden',
  connectedToProfile: (profile) => `Mit ${profile} verbunden`,
  connectionFailed: 'Verbindung fehlgeschlagen',
  connectionFailedToProfile: (profile) => `Verbindung zu ${profile} fehlgeschlagen`,
  disconnect: 'Trennen',
  disconnectError: 'Fehler beim Trennen',

  historySearchPlaceholder: 'Verbindungsverlauf durchsuchen…',
  historySearchEmpty: 'Keine Verbindungen im Verlauf',
  historySearchNoProfile: 'Profil nicht gefunden (gelöscht?)',
  historyJustNow: 'gerade eben',
  // “Min.” is the same in singular and plural, so no case is needed, and the same holds for “Std.”
  // below.
  historyMinutes: (minutes) => `${minutes} Min.`,
  historyHours: (hours) => `${hours} Std.`,
  // Expects whole days, since nothing is converted or rounded here: 1 gives “1 Tag”, 2 gives “2
  // Tage”.
  historyDays: (days) => (days > 1 ? `${days} Tage` : `${days} Tag`),
  historyClear: 'Verlauf löschen',
  historyClearConfirm: 'Den gesamten Verbindungsverlauf löschen?',

  thisMacTerminal: 'Terminal auf diesem Mac',
  thisMacIntro:
    'Die App-Store-Version darf keine Shell starten, kann sich aber über SSH mit diesem Mac verbinden wie mit einem Server.',
  thisMacStep1: 'Schalten Sie unter Systemeinstellungen › Allgemein › Teilen die „Entfernte Anmeldung“ ein.',
  thisMacOpenSharing: 'Einstellungen für „Teilen“ öffnen',
  thisMacStep2:
    'Verbinden Sie sich mit Ihrem Benutzerkonto auf diesem Mac. Sie werden nach dessen Passwort gefragt.',
  thisMacUsername: 'Benutzername auf diesem Mac',
  thisMacConnect: 'Verbinden',
  thisMacProfileName: 'Dieser Mac',
  thisMacSharingError: 'Die Einstellungen für „Teilen“ konnten nicht geöffnet werden',
};
