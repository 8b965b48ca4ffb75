/*
 * Checks each keydown in the window against the latest list of patterns; a match is stopped and
 * reported through `tell`, any other key passes untouched.
 */
import type { KeyPattern, KeyPress } from '../window.ts';

/**
 * A modifier left undefined may be up or down, while false demands it up: `{ keys: ['f'], ctrl:
 * true }` also takes Ctrl+Shift+F.
 */
export function matchesPattern(press: KeyPress, pattern: KeyPattern): boolean {
  const modifiers = ['ctrl', 'meta', 'alt', 'shift'] as const;
  return (
    pattern.keys.some((key) => key.toLowerCase() === press.key.toLowerCase()) &&
    modifiers.every((modifier) => pattern[modifier] === undefined || pattern[modifier] === press[modifier])
  );
}

/** Registered before anything else listens: neither the page nor the menu bar gets a captured key. */
export function captureKeys(
  onPatterns: (listener: (patterns: readonly KeyPattern[]) => void) => void,
  tell: (press: KeyPress) => void,
): void {
  let patterns: readonly KeyPattern[] = [];
  onPatterns((newPatterns) => {
    // Replaces the whole list, so an empty one ends the capture.
    patterns = newPatterns;
  });
  window.addEventListener(
    'keydown',
    (event) => {
      const { key, code, ctrlKey: ctrl, metaKey: meta, altKey: alt, shiftKey: shift } = event;
      const press = { key, code, ctrl, meta, alt, shift };
      // Keydowns dispatched by a script are untrusted and never reported.
      if (!event.isTrusted || !patterns.some((pattern) => matchesPattern(press, pattern))) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      tell(press);
    },
    true,
  );
}
