import type { OptionAsMeta } from '../../../model/settings.ts';

export function normalizeOptionAsMeta(value: unknown): OptionAsMeta {
  return value === 'left' || value === 'right' || value === 'both' ? value : 'off';
}

/**
 * Tells on macOS whether a key typed with Option is meant as Meta. Key events don't say which of the two
 * Option keys is held, so their presses and releases are followed.
 */
export class OptionKeys {
  #isLeftHeld = false;
  #isRightHeld = false;

  follow(event: Pick<KeyboardEvent, 'type' | 'code' | 'altKey'>): void {
    const isHeld = event.type !== 'keyup';
    if (event.code === 'AltLeft') this.#isLeftHeld = isHeld;
    else if (event.code === 'AltRight') this.#isRightHeld = isHeld;
    else if (!event.altKey) this.release();
  }

  /** Releases that happen in another window are never told. */
  release(): void {
    this.#isLeftHeld = false;
    this.#isRightHeld = false;
  }

  isMeta(setting: OptionAsMeta): boolean {
    switch (normalizeOptionAsMeta(setting)) {
      case 'both':
        return true;
      case 'left':
        return this.#isLeftHeld;
      case 'right':
        return this.#isRightHeld;
      default:
        return false;
    }
  }
}
