/*
 * Shows a dialog for one tab group in the menu layer, outside the strip's own elements. The name
 * and colour are controlled by the caller: each edit goes out through a callback and comes back as
 * a prop. The only state kept here is whether the question before closing the sessions is showing.
 * Keys are handled on the panel itself, while presses outside it are caught on the window.
 */
import { type KeyboardEvent, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { ColorSwatchPicker } from '../colors/color-swatch-picker.tsx';
import { Button } from '../controls/button.tsx';
import { TextField } from '../controls/text-field.tsx';
import { focusNextInside } from '../focus/tab-order.ts';
import { menuLayer } from '../menus/menu-layer.ts';
import type { TabGroup } from '../sessions/tab-layout.ts';
import { cleanGroupName } from './clean-group-name.ts';
import './tab-group-panel.css';

/**
 * 'dehors' is a press outside the panel, 'echap' the Escape key, and 'valider' either Enter in the
 * name field or the OK button.
 */
export type PanelCloseReason = 'dehors' | 'echap' | 'valider';

interface TabGroupPanelProps {
  groupe: TabGroup;
  libelle: string;
  nombre: number;
  couleur: string | undefined;
  x: number;
  y: number;
  nomSelectionne?: boolean;
  t: Dictionary;
  /**
   * Undefined takes the colour away.
   */
  onChoisirCouleur(color: string | undefined): void;
  onNePlusRegrouper(): void;
  onRenommer(name: string): void;
  onDissocier(): void;
  onFermerSessions(): void;
  onFermer(reason: PanelCloseReason): void;
}

const margin = 8;

/** Name, colour and end of one tab group. */
export function TabGroupPanel(props: TabGroupPanelProps) {
  const { groupe, libelle, nombre, couleur, x, y, nomSelectionne = false, t, onFermer } = props;
  // A group bound to a folder gets a hint in place of the name field, and can stop regrouping
  // instead of being dissolved.
  const isFolderBound = groupe.folder !== undefined;
  const titleId = useId();
  const panel = useRef<HTMLDivElement>(null);
  const [isConfirming, setIsConfirming] = useState(false);

  // A layout effect, because the width is known only once the panel is in the document, and the
  // move must come before it is painted.
  useLayoutEffect(() => {
    const element = panel.current;
    if (!element) return;
    const right = window.innerWidth - margin;
    // In a window 1000 wide, a panel of 300 asked for at 900 lands at 992 - 300 = 692. The outer
    // `max` wins in a window too narrow for the panel, so the left edge stays visible.
    element.style.left = `${Math.max(margin, Math.min(x, right - element.offsetWidth))}px`;
    element.style.top = `${y}px`;
  }, [x, y]);

  // Brings the focus into the panel, without which its key handler would get no keys. The name is
  // selected only on request, so that typing replaces it; otherwise the panel itself takes the
  // focus, which its tabIndex of -1 allows.
  useLayoutEffect(() => {
    const nameField = nomSelectionne ? panel.current?.querySelector('input') : null;
    nameField?.select();
    (nameField ?? panel.current)?.focus({ preventScroll: true });
  }, [nomSelectionne]);

  useEffect(() => {
    const onMouseDown = ({ target }: MouseEvent) => {
      // A target that is not a node, such as the window, counts as outside.
      if (!(target instanceof Node && panel.current?.contains(target))) onFermer('dehors');
    };
    // Listens in the capture phase, so an element that stops the event on its way up can't keep
    // the panel open. The removal has to pass the same flag, or the listener would stay.
    window.addEventListener('mousedown', onMouseDown, true);
    return () => window.removeEventListener('mousedown', onMouseDown, true);
  }, [onFermer]);

  // Going back removes the button that had the focus. The frame's delay lets the usual buttons
  // return first; then the focus goes to the one that had asked the question, unless it already is
  // elsewhere in the panel.
  const stopConfirming = () => {
    setIsConfirming(false);
    requestAnimationFrame(() => {
      const closeButton = panel.current?.querySelector<HTMLElement>('.tab-group-panel-close');
      if (!panel.current?.contains(document.activeElement)) (closeButton ?? panel.current)?.focus();
    });
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // React events bubble to the parent components even through a portal, so without this the keys
    // typed here would reach the handlers around the panel as well.
    event.stopPropagation();
    if (event.key === 'Tab' && panel.current) {
      event.preventDefault();
      // Tab moves on within the panel and Shift+Tab goes back, in place of the browser's own step,
      // which could leave it.
      focusNextInside(panel.current, document.activeElement, event.shiftKey ? -1 : 1);
    } else if (event.key === 'Escape') {
      // The first Escape only withdraws the question; the next one closes the panel.
      if (isConfirming) stopConfirming();
      else onFermer('echap');
    }
  };

  return createPortal(
    <div
      ref={panel}
      className="tab-group-panel titlebar-no-drag"
      role="dialog"
      aria-labelledby={titleId}
      tabIndex={-1}
      onKeyDown={onKeyDown}
      onContextMenu={(event) => event.preventDefault()}
    >
      <h2 id={titleId}>{libelle.trim() || t.tabGroupTablist('').trim()}</h2>
      {isFolderBound ? (
        <p>{t.tabGroupFolderHint(groupe.folder ?? '')}</p>
      ) : (
        <TextField
          label={t.name}
          value={groupe.name}
          onChange={(name) => props.onRenommer(cleanGroupName(name))}
          onKeyDown={(event) => {
            // During text composition, Enter accepts the composed characters and must not close
            // the panel.
            if (event.key !== 'Enter' || event.nativeEvent.isComposing) return;
            // The key would press whatever gets the focus next.
            event.preventDefault();
            onFermer('valider');
          }}
        />
      )}
      <ColorSwatchPicker
        titre={isFolderBound ? t.sidebarFolderColor : t.profileColor}
        valeur={couleur}
        onChoisir={props.onChoisirCouleur}
        t={t}
      />
      {isConfirming ? (
        // biome-ignore lint/a11y/useSemanticElements: a question with its answers, not a part of a form.
        <div className="tab-group-panel-confirm" role="group" aria-label={t.tabGroupCloseConfirm(nombre)}>
          <p>{t.tabGroupCloseConfirm(nombre)}</p>
          <Button look="danger" onClick={props.onFermerSessions}>
            {t.close}
          </Button>
          <Button autoFocus onClick={stopConfirming}>
            {t.cancel}
          </Button>
        </div>
      ) : (
        <>
          {isFolderBound ? (
            <Button onClick={props.onNePlusRegrouper}>{t.tabGroupStopRegrouping}</Button>
          ) : (
            <Button onClick={props.onDissocier}>{t.tabGroupUngroup}</Button>
          )}
          <Button className="tab-group-panel-close" onClick={() => setIsConfirming(true)}>
            {t.tabGroupCloseSessions(nombre)}
          </Button>
          <Button look="primary" onClick={() => onFermer('valider')}>
            {t.ok}
          </Button>
        </>
      )}
    </div>,
    menuLayer(),
  );
}
