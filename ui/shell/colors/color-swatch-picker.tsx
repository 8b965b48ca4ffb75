/*
 * Offers the palette's colours as a row of toggle buttons, with a cross for no colour. It keeps no
 * choice of its own: the pressed button follows from `valeur`, and a click only calls `onChoisir`.
 */
import { X } from 'lucide-react';
import { useId } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { classNames } from '../class-names.ts';
import { ColorPalette } from './color-palette.ts';
import './color-swatch-picker.css';
import { normalizeColor } from './normalize-color.ts';

interface ColorSwatchPickerProps {
  /** Caption and accessible name. */
  titre: string;
  /**
   * May be in any form that `normalizeColor` accepts; anything else counts as no colour.
   */
  valeur: string | undefined;
  /** Without a colour: none. */
  onChoisir(color: string | undefined): void;
  t: Dictionary;
  /** "No colour" is offered only when there is one. */
  aucuneSiChoisie?: boolean;
  className?: string;
}

export function ColorSwatchPicker(props: ColorSwatchPickerProps) {
  const { titre, valeur, onChoisir, t, aucuneSiChoisie = false, className } = props;
  const titleId = useId();
  // The palette is written in lower case with six digits, so "F7768E" has to become "#f7768e"
  // before it can match a swatch. A valid colour outside the palette, such as "#123456", leaves
  // every button unpressed, the cross included.
  const current = normalizeColor(valeur);
  return (
    // biome-ignore lint/a11y/useSemanticElements: the caption stands in the row's own layout.
    <div className={classNames('color-swatches', className)} role="group" aria-labelledby={titleId}>
      <span className="color-swatches-title" id={titleId}>
        {titre}
      </span>
      <div className="color-swatches-row">
        {ColorPalette.map(({ color, name }) => (
          <button
            key={color}
            type="button"
            className="color-swatch"
            style={{ backgroundColor: color }}
            aria-label={t[name]}
            data-tooltip={t[name]}
            aria-pressed={color === current}
            onClick={() => onChoisir(color)}
          />
        ))}
        {!(aucuneSiChoisie && !current) && (
          <button
            type="button"
            className="color-swatch color-swatch-none"
            aria-label={t.profileColorNone}
            data-tooltip={t.profileColorNone}
            aria-pressed={!current}
            onClick={() => onChoisir(undefined)}
          >
            <X size={12} aria-hidden />
          </button>
        )}
      </div>
    </div>
  );
}
