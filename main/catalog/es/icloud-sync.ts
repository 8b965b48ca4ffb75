/*
 * Holds the Spanish text for a settings area about iCloud sync: the switch, the account state, the
 * last sync, privacy promises and the warning about oversized private keys. These are all fixed
 * strings, so choosing the entry that matches the current account state is left to the code that
 * reads them.
 */
import type { IcloudSyncTexts } from '../fr/icloud-sync.ts';

/**
 * The 2560-byte limit is written out in both syncKeysTooLargeDesc and syncKeyTooLargeProfileDesc,
 * so a change to it has to reach both. The first also says which key types fit and which do not,
 * and that list depends on the same figure.
 */
export const icloudSync: IcloudSyncTexts = {
  syncHelp:
    'Tus perfiles, cuentas y secretos se sincronizan entre tu Mac, tu iPhone y tu iPad mediante la cuenta de iCloud con la que ya has iniciado sesión en este Mac. No hay que introducir ninguna credencial.',
  syncEnable: 'Activar la sincronización con iCloud',
  syncEnableDesc:
    'Los perfiles pasan por tu base de datos privada de iCloud; las contraseñas, frases de contraseña y claves privadas, por el llavero de iCloud, cifrado de extremo a extremo. No interviene ningún servidor de Kastimbra.',
  syncAccountLabel: 'Cuenta de iCloud',
  syncAccountAvailable: 'Conectada',
  syncAccountNoAccount: 'No hay ninguna cuenta de iCloud en este Mac',
  syncAccountRestricted: 'Restringida',
  syncAccountUnavailable: 'No disponible por el momento',
  syncAccountUnknown: 'Desconocida',
  syncLast: 'Última sincronización',
  syncNever: 'Nunca',
  syncErrorLabel: 'Error',
  syncKeysTooLarge: 'Clave privada no sincronizada: es demasiado grande',
  syncKeysTooLargeDesc:
    'Las claves de más de 2560 bytes no pasan por el llavero de iCloud; es el caso de las claves RSA de 3072 y 4096 bits. Estos perfiles llegan a tus otros dispositivos sin su clave; en este Mac no cambia nada. Las claves Ed25519, ECDSA y RSA de 2048 bits sí se sincronizan.',
  syncKeyTooLargeProfileDesc:
    'La clave de este perfil supera los 2560 bytes que admite el llavero de iCloud: el perfil llega a tus otros dispositivos sin ella. En este Mac no cambia nada.',
  syncNowBtn: 'Sincronizar ahora',
  syncing: 'Sincronizando…',
  syncPrivacyNote:
    'Tus datos se quedan en tu iCloud privado, cifrados por Apple. Kastimbra no tiene acceso a ellos, no conserva ningún dato, no tiene servidores y no pide ningún registro.',
};
