/*
 * Draws one toggle button for each tag. The choice lives in the parent: a click reports the tag,
 * or undefined if it was already chosen, and the pressed look follows from the prop.
 */
import { classNames } from '../../shell/class-names.ts';
import './tag-filter.css';
import { useArrowKeys } from './use-arrow-keys.ts';

/** Shows only the profiles with one tag; a second click on it shows all again. */
export function TagFilter({
  tags,
  tag,
  onChange,
}: {
  /**
   * Must hold no duplicates, as each tag is both React key and arrow key id.
   */
  tags: readonly string[];
  tag: string | undefined;
  onChange(tag: string | undefined): void;
}) {
  const { listProps, stopProps } = useArrowKeys(tags);
  if (tags.length === 0) return null;
  return (
    <div className="tag-filter" {...listProps}>
      {tags.map((name) => (
        <button
          key={name}
          type="button"
          className={classNames('tag-chip', name === tag && 'tag-chip-chosen')}
          aria-pressed={name === tag}
          data-tooltip={name}
          data-tooltip-if-cut=""
          {...stopProps(name)}
          onClick={() => onChange(name === tag ? undefined : name)}
        >
          {name}
        </button>
      ))}
    </div>
  );
}
