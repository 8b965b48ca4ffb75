const candidates = 'a[href], button, input, select, textarea, summary, [tabindex], [contenteditable="true"]';

function tabStops(container: Element): HTMLElement[] {
  return [...container.querySelectorAll<HTMLElement>(candidates)].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.checkVisibility(),
  );
}

/** Moves the focus as the Tab key does, but round and round inside the container. Answers whether it could. */
export function focusNextInside(container: Element, from: Element | null | undefined, step: 1 | -1): boolean {
  const stops = tabStops(container);
  const index = stops.indexOf(from as HTMLElement);
  const next = index < 0 && step < 0 ? stops.at(-1) : stops[(index + step + stops.length) % stops.length];
  next?.focus();
  return next !== undefined;
}
