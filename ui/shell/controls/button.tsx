import type { ComponentProps } from 'react';
import { classNames } from '../class-names.ts';
import './button.css';

export interface ButtonProps extends ComponentProps<'button'> {
  /** "primary": the one thing to do next. "danger": what can't be taken back. "quiet": without a frame. */
  look?: 'plain' | 'primary' | 'danger' | 'quiet';
}

export function Button({ look = 'plain', className, ...button }: ButtonProps) {
  return <button type="button" className={classNames('button', `button-${look}`, className)} {...button} />;
}
