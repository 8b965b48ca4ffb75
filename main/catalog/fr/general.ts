/**
 * Collects the French words shared across the interface: buttons, editing commands, form labels
 * and notification labels. Cancel and undo are both « Annuler » in French but remain separate
 * keys, since another language may need two words.
 */
export const general = {
  ok: 'OK',
  yes: 'Oui',
  no: 'Non',
  cancel: 'Annuler',
  close: 'Fermer',
  confirm: 'Confirmer',
  save: 'Enregistrer',
  create: 'Créer',
  add: 'Ajouter',
  edit: 'Modifier',
  delete: 'Supprimer',
  browse: 'Parcourir',
  search: 'Rechercher',
  refresh: 'Actualiser',
  reload: 'Recharger',

  undo: 'Annuler',
  redo: 'Rétablir',
  cut: 'Couper',
  copy: 'Copier',
  paste: 'Coller',

  name: 'Nom',
  nameRequired: 'Le nom est requis',
  descriptionOptional: 'Description (facultative)',
  optional: 'facultatif',
  none: 'Aucun',
  loading: 'Chargement…',
  success: 'Terminé',

  error: 'Erreur',
  // Adds only the prefix: 'disque plein' gives « Erreur : disque plein ».
  errorPrefix: (error: string) => `Erreur : ${error}`,
  failurePrefix: (error: string) => `Échec : ${error}`,
  unexpectedError: 'Erreur inattendue',

  // Read out by screen readers before the text of a notification.
  toastSuccessLabel: 'Succès',
  toastErrorLabel: 'Erreur',
  toastWarningLabel: 'Avertissement',
  toastInfoLabel: 'Information',
};
export type GeneralTexts = typeof general;
