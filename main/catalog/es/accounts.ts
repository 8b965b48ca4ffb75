/*
 * Supplies the Spanish wording for shared accounts, checked at compile time against the type
 * exported by the fr catalog. Apart from the deletion warning, which inserts the account name, the
 * values are fixed strings.
 */
import type { AccountsTexts } from '../fr/accounts.ts';

export const accounts: AccountsTexts = {
  account: 'Cuenta',
  accountNone: 'Ninguna (credenciales directas)',
  accountNew: 'Nueva cuenta',
  accountEdit: 'Editar la cuenta',
  accountShared: 'Cuentas compartidas',
  accountNoShared: 'No hay cuentas compartidas',
  accountNoResults: 'Sin resultados',
  accountReuse: 'Una cuenta permite reutilizar las mismas credenciales en varias conexiones',
  accountName: 'Nombre de la cuenta',
  accountNamePlaceholder: 'p. ej. Admin Producción',
  accountNameExample: 'p. ej. Servidor de producción',
  accountNoUsername: 'La cuenta elegida no tiene nombre de usuario',
  accountPasswordEdit: 'déjala vacía para conservar la actual',
  accountEncrypted: 'Cifrada y protegida en este ordenador',
  accountWillUse: 'Se usará:',
  accountSaving: 'Guardando…',
  accountCreateError: 'No se ha podido crear la cuenta',
  accountUpdateError: 'No se ha podido modificar la cuenta',
  accountDeleteConfirm: '¿Eliminar esta cuenta?',
  // Completes the short question in accountDeleteConfirm with the consequence: connections that
  // use the account must be set up again. The name is set in Spanish angle quotes.
  accountDeleteDetail: (name) =>
    `«${name}» se eliminará definitivamente. Habrá que volver a configurar las conexiones que usan esta cuenta.`,
  manageAccounts: 'Gestionar las cuentas',
};
