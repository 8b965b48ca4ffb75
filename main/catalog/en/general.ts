/*
 * Gives the English wording for generic buttons, field states and toast titles. The object is
 * checked against a type exported by the French catalog, so a key cannot be added or renamed here
 * alone.
 */
import type { GeneralTexts } from '../fr/general.ts';

export const general: GeneralTexts = {
  ok: 'OK',
  yes: 'Yes',
  no: 'No',
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  save: 'Save',
  create: 'Create',
  add: 'Add',
  edit: 'Edit',
  delete: 'Delete',
  browse: 'Browse',
  search: 'Search',
  refresh: 'Refresh',
  reload: 'Reload',

  undo: 'Undo',
  redo: 'Redo',
  cut: 'Cut',
  copy: 'Copy',
  paste: 'Paste',

  name: 'Name',
  nameRequired: 'Name is required',
  descriptionOptional: 'Description (optional)',
  optional: 'optional',
  none: 'None',
  loading: 'Loading…',
  success: 'Done',

  error: 'Error',
  // The argument is inserted as text, so `errorPrefix('timeout')` gives `Error: timeout`.
  errorPrefix: (error) => `Error: ${error}`,
  failurePrefix: (error) => `Failed: ${error}`,
  unexpectedError: 'Unexpected error',

  toastSuccessLabel: 'Success',
  toastErrorLabel: 'Error',
  toastWarningLabel: 'Warning',
  toastInfoLabel: 'Information',
};
