import './context-menu.css';

export interface MenuItemLooks {
  libelle: string;
  /** Read out in place of the label. */
  etiquette?: string;
  /** A short text after the label. */
  detail?: string;
  /** Draws a dot before the label; an empty text draws it in the muted colour. */
  couleur?: string;
  /** Shown, but can't be chosen now. */
  desactive?: boolean;
}

interface MenuItemProps {
  /** "coche" is for what can be on or off. */
  entry: MenuItemLooks & { coche?: boolean };
  onChoose(): void;
}

/** One line of a menu that can be chosen. The pointer moves the focus, so that one line is marked at a time. */
export function MenuItem({ entry, onChoose }: MenuItemProps) {
  const { libelle, etiquette, detail, couleur, desactive, coche } = entry;
  return (
    <button
      type="button"
      className="context-menu-item"
      {...(coche === undefined ? { role: 'menuitem' } : { role: 'menuitemcheckbox', 'aria-checked': coche })}
      tabIndex={-1}
      aria-label={etiquette}
      disabled={desactive}
      onClick={onChoose}
      onMouseMove={(event) => event.currentTarget.focus({ preventScroll: true })}
    >
      {coche !== undefined && <span className="context-menu-tick">{coche ? '✓' : ''}</span>}
      <MenuDot color={couleur} />
      <span className="context-menu-label">{libelle}</span>
      {detail && <span className="context-menu-detail">{detail}</span>}
    </button>
  );
}

export function MenuDot({ color }: { color: string | undefined }) {
  if (color === undefined) return null;
  return <span className="context-menu-dot" style={color ? { background: color } : undefined} />;
}
