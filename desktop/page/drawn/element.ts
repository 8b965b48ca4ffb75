type Attributes = Record<string, string | number | boolean | undefined>;

/** An element with its attributes and children; an attribute that is true stands alone, a false one is left out. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Attributes = {},
  ...children: (Node | string | undefined | false)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  setAttributes(made, attributes);
  made.append(...children.filter((child) => child !== undefined && child !== false));
  return made;
}

export function setAttributes(changed: Element, attributes: Attributes): void {
  for (const [name, value] of Object.entries(attributes)) {
    if (value === undefined || value === false) changed.removeAttribute(name);
    else changed.setAttribute(name, value === true ? '' : String(value));
  }
}

/** A drawing on a field of 24 × 24, in the colour of the text around it. */
export function icon(path: string, className = 'icon'): SVGElement {
  const space = 'http://www.w3.org/2000/svg';
  const drawing = document.createElementNS(space, 'svg');
  setAttributes(drawing, { viewBox: '0 0 24 24', class: className, 'aria-hidden': 'true' });
  const line = document.createElementNS(space, 'path');
  line.setAttribute('d', path);
  drawing.append(line);
  return drawing;
}
