/** How keys move a choice along a row of items, as every menu and list of a desktop does. */

/** The next item that can be used, going round at the ends; −1 when there is none. */
export function nextUsable(isUsable: readonly boolean[], from: number, step: 1 | -1): number {
  const count = isUsable.length;
  for (let steps = 1; steps <= count; steps += 1) {
    const index = (from + step * steps + count * (steps + 1)) % count;
    if (isUsable[index]) return index;
  }
  return -1;
}

/** The next item after `from` that begins with the typed text; going on from the current one while it fits. */
export function findTyped(labels: readonly string[], from: number, typed: string): number {
  // One letter again and again walks through all that begin with it.
  const isOneLetter = [...typed].every((letter) => letter === typed[0]);
  const wanted = plain(isOneLetter ? typed.slice(0, 1) : typed);
  const first = isOneLetter ? from + 1 : Math.max(from, 0);
  for (let steps = 0; steps < labels.length; steps += 1) {
    const index = (first + steps) % labels.length;
    if (plain(labels[index] ?? '').startsWith(wanted)) return index;
  }
  return -1;
}

function plain(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/** Gathers letters typed in one go. */
export class TypedText {
  #text = '';
  #lastTime = 0;

  /** The text with this key, or nothing when the key types no letter here. */
  add(
    event: Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'metaKey' | 'altKey' | 'timeStamp'>,
  ): string | undefined {
    if (event.key.length !== 1 || event.ctrlKey || event.metaKey || event.altKey) return undefined;
    if (event.timeStamp - this.#lastTime > 1_000) this.#text = '';
    if (event.key === ' ' && !this.#text) return undefined;
    this.#lastTime = event.timeStamp;
    this.#text += event.key;
    return this.#text;
  }
}
