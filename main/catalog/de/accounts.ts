/*
 * German wording for picking, creating, editing and deleting an account; the type from
 * `../fr/accounts.ts` lets the compiler check the keys.
 */
import type { AccountsTexts } from '../fr/accounts.ts';

export const accounts: AccountsTexts = {
  account: 'Konto',
  accountNone: 'Kein Konto (eigene Anmeldedaten)',
  accountNew: 'Neues Konto',
  accountEdit: 'Konto bearbeiten',
  accountShared: 'Gemeinsame Konten',
  accountNoShared: 'Keine gemeinsamen Konten',
  accountNoResults: 'Keine Treffer',
  accountReuse: 'Mit einem Konto nutzen Sie dieselben Anmeldedaten für mehrere Verbindungen',
  accountName: 'Kontoname',
  accountNamePlaceholder: 'z. B. Admin Produktion',
  accountNameExample: 'z. B. Produktionsserver',
  accountNoUsername: 'Das gewählte Konto hat keinen Benutzernamen',
  accountPasswordEdit: 'leer lassen, um das aktuelle zu behalten',
  accountEncrypted: 'Verschlüsselt und sicher auf diesem Computer gespeichert',
  accountWillUse: 'Verwendet wird:',
  accountSaving: 'Wird gespeichert…',
  accountCreateError: 'Das Konto konnte nicht erstellt werden',
  accountUpdateError: 'Das Konto konnte nicht geändert werden',
  accountDeleteConfirm: 'Dieses Konto löschen?',
  // The name goes in exactly as passed, between German quotation marks: `Admin` gives „Admin“ wird
  // endgültig gelöscht. An empty name would leave an empty pair of quotes. The second sentence
  // warns about connections that use the account, so keep it when rewording.
  accountDeleteDetail: (name) =>
    `„${name}“ wird endgültig gelöscht. Verbindungen, die dieses Konto verwenden, müssen neu eingerichtet werden.`,
  manageAccounts: 'Konten verwalten',
};
