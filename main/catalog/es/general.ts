/*
 * Supplies the Spanish wording for common buttons, editing commands, form labels, status words and
 * toast labels. The entries are plain strings apart from two functions that put a caller's error
 * after a label. The object is checked at compile time against the type exported by the French
 * texts.
 */
import type { GeneralTexts } from '../fr/general.ts';

export const general: GeneralTexts = {
  ok: 'Aceptar',
  yes: 'Sí',
  no: 'No',
  cancel: 'Cancelar',
  close: 'Cerrar',
  confirm: 'Confirmar',
  save: 'Guardar',
  create: 'Crear',
  add: 'Añadir',
  edit: 'Editar',
  delete: 'Eliminar',
  browse: 'Examinar',
  search: 'Buscar',
  refresh: 'Actualizar',
  reload: 'Recargar',

  undo: 'Deshacer',
  redo: 'Rehacer',
  cut: 'Cortar',
  copy: 'Copiar',
  paste: 'Pegar',

  name: 'Nombre',
  nameRequired: 'El nombre es obligatorio',
  descriptionOptional: 'Descripción (opcional)',
  optional: 'opcional',
  none: 'Ninguno',
  loading: 'Cargando…',
  success: 'Listo',

  error: 'Error',
  // Inserts the argument as received and adds no full stop: "timeout" gives "Error: timeout".
  errorPrefix: (error) => `Error: ${error}`,
  failurePrefix: (error) => `Fallo: ${error}`,
  unexpectedError: 'Error inesperado',

  toastSuccessLabel: 'Correcto',
  toastErrorLabel: 'Error',
  toastWarningLabel: 'Advertencia',
  toastInfoLabel: 'Información',
};
