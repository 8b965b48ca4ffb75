/*
 * Edits a list of tags that the parent owns: each tag is a chip with its own delete button, and a
 * text input after them takes the next one. Only the text being typed is local state. Additions
 * and removals go out through `onChange` as a new list, and the chips change once the parent
 * passes that list back in.
 */
import { X } from 'lucide-react';
import { type KeyboardEvent, useRef, useState } from 'react';
import { Field } from '../../../shell/controls/field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { addTag } from './add-tag.ts';

interface TagFieldProps {
  tags: string[];
  onChange(tags: string[]): void;
}

export function TagField({ tags, onChange }: TagFieldProps) {
  const { t } = currentCatalog();
  const [typed, setTyped] = useState('');
  const input = useRef<HTMLInputElement>(null);

  const onKeyDown = (event: KeyboardEvent) => {
    // A blank entry doesn't count, so Enter then keeps its default action and a comma is typed as
    // text.
    if ((event.key === 'Enter' || event.key === ',') && typed.trim()) {
      event.preventDefault();
      onChange(addTag(tags, typed));
      setTyped('');
    } else if (event.key === 'Backspace' && !typed && tags.length > 0) {
      // Spaces in the input count as text: Backspace removes those before it takes the last tag.
      onChange(tags.slice(0, -1));
    }
  };

  return (
    <Field className="connection-half" label={t.tags}>
      {(control) => (
        <div className="field-control connection-tags">
          {tags.map((tag) => (
            <span key={tag} className="connection-tag">
              {tag}
              <button
                type="button"
                aria-label={`${t.delete} ${tag}`}
                onClick={() => {
                  onChange(tags.filter((other) => other !== tag));
                  // The clicked button vanishes with its chip, so the focus is moved to the input
                  // instead of being lost.
                  input.current?.focus();
                }}
              >
                <X size={12} aria-hidden />
              </button>
            </span>
          ))}
          <input
            ref={input}
            {...control}
            type="text"
            autoComplete="off"
            spellCheck={false}
            placeholder={tags.length === 0 ? t.tagsPlaceholder : undefined}
            value={typed}
            onChange={(event) => setTyped(event.target.value)}
            onKeyDown={onKeyDown}
          />
        </div>
      )}
    </Field>
  );
}
