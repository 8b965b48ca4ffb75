const candidates = 'a[href], button, input, select, textarea, summary, [tabindex], [contenteditable="true"]';

/** Arrow keys lead through a group of radio buttons; Tab stops only at the chosen one. */
function isPassedOver(element: HTMLElement, container: Element): boolean {
  if (!(element instanceof HTMLInputElement) || element.type !== 'radio' || element.checked) return false;
  return container.querySelector(`[name="${CSS.escape(element.name)}"]:checked`) !== null;
}

function tabStops(container: Element): HTMLElement[] {
  return [...container.querySelectorAll<HTMLElement>(candidates)].filter(
    (element) =>
      element.tabIndex >= 0 &&
      !element.matches(':disabled') &&
      element.checkVisibility() &&
      !isPassedOver(element, container),
  );
}

/** Moves the focus as the Tab key does, but round and round inside the container. Answers whether it could. */
export function focusNextInside(container: Element, from: Element | null | undefined, step: 1 | -1): boolean {
  const stops = tabStops(container);
  const index = stops.indexOf(from as HTMLElement);
  const next = index < 0 && step < 0 ? stops.at(-1) : stops[(index + step + stops.length) % stops.length];
  next?.focus();
  // As the Tab key does: what is typed then replaces the text.
  if (next instanceof HTMLInputElement) next.select();
  return next !== undefined;
}
