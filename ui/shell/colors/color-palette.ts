/** The colours that profiles, folders and tab groups can have, each with the catalog key of its name. */
export const ColorPalette = [
  { color: '#f7768e', name: 'couleurRouge' },
  { color: '#ff9e64', name: 'couleurOrange' },
  { color: '#e0c04c', name: 'couleurJaune' },
  { color: '#8ccf5e', name: 'couleurVert' },
  { color: '#4fd6c8', name: 'couleurCyan' },
  { color: '#6c9cff', name: 'couleurBleu' },
  { color: '#ae85f5', name: 'couleurViolet' },
  { color: '#f58bcb', name: 'couleurRose' },
] as const;
