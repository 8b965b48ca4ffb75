import type { ComponentProps } from 'react';
import { classNames } from '../class-names.ts';
import './icon-button.css';

export interface IconButtonProps extends ComponentProps<'button'> {
  /** What it does: read out, and shown as its tooltip. */
  label: string;
  /** When the tooltip says more than the label, such as the shortcut. */
  tooltip?: string;
}

/** A small button that shows only an icon, given as its child. */
export function IconButton({ label, tooltip = label, className, ...button }: IconButtonProps) {
  return (
    <button
      type="button"
      className={classNames('icon-button', className)}
      aria-label={label}
      data-tooltip={tooltip}
      {...button}
    />
  );
}
