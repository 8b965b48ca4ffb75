/**
 * Supplies the French names of keyboard shortcuts, the messages shown while one is being changed,
 * and the key names for screen readers. The two maps serve nomTouche, which tries the macOS names
 * first when onMac is true, then the general names, and finally returns the key itself.
 * requiredKeys words the modifier rule for both messages about an unsuitable combination, so they
 * can't disagree. The platform is an argument of each call; it is neither detected nor remembered
 * here.
 */
const keyNames = new Map([
  ['Cmd', 'Commande'],
  ['Shift', 'Maj'],
  ['Alt', 'Alt'],
  ['Ctrl', 'Ctrl'],
  ['Tab', 'Tab'],
  ['Enter', 'Entrée'],
  ['Backspace', 'Retour arrière'],
  ['Delete', 'Suppression'],
  ['Escape', 'Échap'],
  ['Space', 'Espace'],
  ['ArrowUp', 'Flèche haut'],
  ['ArrowDown', 'Flèche bas'],
  ['ArrowLeft', 'Flèche gauche'],
  ['ArrowRight', 'Flèche droite'],
  ['+', 'Plus'],
  [',', 'Virgule'],
]);

/**
 * Holds only the names that differ on a Mac. With onMac true, "Alt" gives "Option", while "Tab"
 * isn't found here and falls through to the general map. With onMac false this map is skipped, so
 * "Alt" stays "Alt".
 */
const macKeyNames = new Map([
  ['Alt', 'Option'],
  ['Ctrl', 'Contrôle'],
]);

// The modifiers keep the names that the list of shortcuts shows.
const requiredKeys = (onMac: boolean, needsShift?: boolean) => {
  // The platform is tested first, so needsShift has no effect on macOS.
  if (onMac) return 'Cmd, sans Ctrl';
  // When needsShift is omitted it is undefined, which selects the phrase for Ctrl alone. Each
  // phrase returned here has to read on directly after "demande", so a new one must be a noun
  // phrase without a final full stop.
  return needsShift ? 'Ctrl et Shift' : 'la touche Ctrl';
};

export const shortcuts = {
  shortcuts: 'Raccourcis clavier',
  shortcutCatGeneral: 'Général',
  shortcutCatTerminal: 'Terminal',
  shortcutCatNavigation: 'Navigation',

  shortcutNewConnection: 'Nouvelle connexion',
  shortcutNewConnectionDesc: 'Ouvrir la fenêtre de connexion',
  shortcutLocalTerminal: 'Terminal local',
  shortcutLocalTerminalDesc: 'Ouvrir un terminal sur cet ordinateur',
  shortcutCloseTab: "Fermer l'onglet",
  shortcutCloseTabDesc: "Fermer l'onglet actif",
  shortcutSettings: 'Réglages',
  shortcutSettingsDesc: 'Ouvrir les réglages',
  shortcutQuickConnect: 'Connexion rapide',
  shortcutQuickConnectDesc: 'Trouver un profil et se connecter',
  shortcutSearchHistory: "Recherche dans l'historique",
  shortcutSearchHistoryDesc: 'Retrouver une connexion passée',

  shortcutSplitH: 'Division horizontale',
  shortcutSplitHDesc: 'Ouvrir un volet à côté du terminal',
  shortcutSplitV: 'Division verticale',
  shortcutSplitVDesc: 'Ouvrir un volet sous le terminal',
  shortcutSFTPDesc: 'Afficher ou masquer le panneau SFTP',
  shortcutSnippets: 'Commandes rapides',
  shortcutSnippetsDesc: 'Afficher ou masquer les commandes rapides',
  shortcutBroadcast: 'Diffusion',
  shortcutBroadcastDesc: 'Envoyer une commande à toutes les sessions SSH',
  shortcutClearTerminal: 'Effacer le terminal',
  shortcutClearTerminalDesc: 'Effacer le contenu du terminal actif',

  shortcutNextTab: 'Onglet suivant',
  shortcutNextTabDesc: "Passer à l'onglet suivant",
  shortcutPrevTab: 'Onglet précédent',
  shortcutPrevTabDesc: "Revenir à l'onglet précédent",
  shortcutSidebar: 'Barre latérale',
  shortcutSidebarDesc: 'Afficher ou masquer la barre latérale',
  shortcutFocusTabs: "Aller à la barre d'onglets",
  shortcutFocusTabsDesc: 'Parcourir les onglets au clavier',

  shortcutUnassigned: 'Aucune touche',
  shortcutsEditHint:
    'Cliquez sur une touche pour la changer, puis appuyez sur la nouvelle combinaison. Échap annule.',
  shortcutsEditElsewhere: 'Les raccourcis se modifient dans Réglages > Raccourcis.',
  shortcutsChange: 'Changer ce raccourci',
  shortcutsPressKeys: 'Appuyez…',
  shortcutsReset: 'Tout réinitialiser',
  shortcutsResetOne: 'Revenir au raccourci par défaut',
  // The return type is written out because two bare literals would otherwise be inferred as a
  // union of these exact French strings, and ShortcutsTexts would then demand them word for word.
  shortcutsFixedByMenu: (onMac: boolean): string => (onMac ? 'fixé par le menu macOS' : 'fixé par le menu'),
  // The guillemets set the action's label apart, so it can be any phrase without having to agree
  // with the sentence.
  shortcutsConflict: (action: string) => `Cette combinaison est déjà prise par « ${action} ».`,
  // Must receive the same two arguments as the check that turned the combination down, or the text
  // will name the wrong modifier.
  shortcutsNeedsAppModifier: (onMac: boolean, needsShift?: boolean) => {
    // Left without closing punctuation, since each return below ends the sentence in its own way.
    const start = `Cette action demande ${requiredKeys(onMac, needsShift)}`;
    if (onMac) return `${start} : sur macOS, Ctrl reste au terminal.`;
    // Away from macOS, the reason is added only when Shift is needed: true ends with "demande Ctrl
    // et Shift : Ctrl seul reste au terminal.", while false or undefined stops at "demande la
    // touche Ctrl."
    return needsShift ? `${start} : Ctrl seul reste au terminal.` : `${start}.`;
  },
  // Places the shared modifier phrase mid-text, so (false, true) gives "l'action demande Ctrl et
  // Shift." before the request to choose another combination.
  shortcutsKeyIgnored: (onMac: boolean, needsShift?: boolean) =>
    `Cette combinaison ne fait rien : l'action demande ${requiredKeys(onMac, needsShift)}. Choisissez-en une autre.`,

  /** How screen readers name one key of a shortcut. */
  nomTouche: (key: string, onMac: boolean) =>
    (onMac ? macKeyNames.get(key) : undefined) ?? keyNames.get(key) ?? key,
};
export type ShortcutsTexts = typeof shortcuts;
