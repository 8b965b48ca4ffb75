import './shortcut-keys.css';
import { macGlyphs, parseShortcut } from './key-text.ts';

interface ShortcutKeysProps {
  /** "Ctrl+Shift+K", or empty. */
  raccourci: string;
  surMac: boolean;
}

/** A shortcut drawn as key caps. What a screen reader says of it stands beside. */
export function ShortcutKeys({ raccourci, surMac }: ShortcutKeysProps) {
  const { modifiers, keys } = parseShortcut(raccourci, surMac);
  const caps = [...modifiers, ...keys];
  if (caps.length === 0) return null;
  return (
    <span className="shortcut-keys" aria-hidden>
      {caps.map((cap, index) => (
        <span key={cap}>
          {index > 0 && !surMac && '+'}
          <kbd>{(surMac && macGlyphs[cap]) || cap}</kbd>
        </span>
      ))}
    </span>
  );
}
