/*
 * Takes a search text and three options, has the owner search the terminal through callbacks, and
 * shows where the current match stands. Typing waits for a short pause, whereas a changed option
 * searches at once and Enter or an arrow button brings a waiting search forward before it steps.
 * Whether there is a match comes from the callbacks' return values; the position and count come
 * separately through `searchResultInfo`.
 */
import type { ISearchResultChangeEvent } from '@xterm/addon-search';
import { ChevronDown, ChevronUp, X } from 'lucide-react';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import type { TerminalSearchOptions } from '../emulator/search-options.ts';
import './terminal-search-bar.css';

/** Between the last key and the search: a long scrollback takes a while to go through. */
const typingPauseMs = 140;

interface TerminalSearchBarProps {
  /** Each answers whether there is a match. */
  onSearch(query: string, options: TerminalSearchOptions): boolean;
  /**
   * Gets no query: it goes on from the text of the last `onSearch`, which therefore has to run
   * first.
   */
  onSearchNext(options: TerminalSearchOptions): boolean;
  onSearchPrevious(options: TerminalSearchOptions): boolean;
  onClose(): void;
  searchResultInfo: ISearchResultChangeEvent | undefined;
}

export function TerminalSearchBar(props: TerminalSearchBarProps) {
  const { onSearch, onSearchNext, onSearchPrevious, onClose, searchResultInfo } = props;
  const { t } = currentCatalog();
  const [query, setQuery] = useState('');
  // Undefined before the first search and after the field is emptied. While the user types on, the
  // former answer stays until the new search has run.
  const [hasMatch, setHasMatch] = useState<boolean>();
  const [options, setOptions] = useState<TerminalSearchOptions>({
    caseSensitive: false,
    wholeWord: false,
    regex: false,
  });
  const input = useRef<HTMLInputElement>(null);
  // Keeps the search beside its timer, so that `goTo` can run it early instead of waiting for the
  // pause.
  const pendingSearch = useRef<{ timer: ReturnType<typeof setTimeout>; run(): void }>(undefined);

  const cancelSearch = () => {
    clearTimeout(pendingSearch.current?.timer);
    // Without this, `goTo` would repeat a search that has already been done.
    pendingSearch.current = undefined;
  };
  useEffect(() => {
    input.current?.select();
    // A timer that outlived the bar would still call `onSearch` after closing.
    return () => clearTimeout(pendingSearch.current?.timer);
  }, []);

  const search = (text: string, chosen: TerminalSearchOptions) => {
    // The timer's own call passes here as well, which clears its entry once it has fired.
    cancelSearch();
    setHasMatch(text ? onSearch(text, chosen) : undefined);
  };
  const type = (text: string) => {
    setQuery(text);
    cancelSearch();
    if (!text) {
      setHasMatch(undefined);
      return;
    }
    // Holds the options of this render. That is enough, because `toggle` cancels the waiting
    // search and starts one with the new options.
    const run = () => search(text, options);
    pendingSearch.current = { timer: setTimeout(run, typingPauseMs), run };
  };
  const goTo = (find: (chosen: TerminalSearchOptions) => boolean) => {
    if (!query) return;
    // With "ab" typed and Enter pressed within 140 ms, "ab" is searched first and then stepped
    // through; otherwise the step would still use the older text.
    pendingSearch.current?.run();
    setHasMatch(find(options));
  };
  const toggle = (name: keyof TerminalSearchOptions) => {
    // The new options are passed on directly, since `options` keeps its old value until the next
    // render.
    const chosen = { ...options, [name]: !options[name] };
    setOptions(chosen);
    search(query, chosen);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const isInInput = event.target === input.current;
    // Enter on a focused button is left alone, so that it presses that button. Escape closes the
    // bar from any of its controls.
    if (event.key === 'Enter' && isInInput) goTo(event.shiftKey ? onSearchPrevious : onSearchNext);
    else if (event.key === 'Escape') onClose();
    else return;
    event.preventDefault();
    // Handled keys stop here and don't reach handlers further up the tree.
    event.stopPropagation();
  };

  const status = () => {
    if (!query || hasMatch === undefined) return '';
    if (!hasMatch) return t.terminalSearchNoMatch;
    // A match was reported but its position hasn't arrived yet, so nothing is claimed.
    if (!searchResultInfo) return '';
    const { resultCount, resultIndex } = searchResultInfo;
    if (resultCount === 0) return t.terminalSearchNoMatch;
    // The search addon gives index -1 when there are too many matches to tell the position; the
    // count is shown alone.
    if (resultIndex < 0) return t.terminalSearchResultsOverflow(resultCount);
    // The index starts at 0: index 0 of 5 matches is shown as 1 of 5.
    return t.terminalSearchResults(resultIndex + 1, resultCount);
  };
  const isError = query !== '' && hasMatch === false;
  const toggles = [
    { name: 'caseSensitive', text: 'Aa', label: t.terminalSearchCaseSensitive },
    { name: 'wholeWord', text: <u>ab</u>, label: t.terminalSearchWholeWord },
    { name: 'regex', text: '.*', label: t.terminalSearchRegex },
  ] as const;

  return (
    <search
      className="terminal-search"
      onKeyDown={onKeyDown}
      onMouseDown={(event) => {
        // Whoever presses a button goes on typing.
        if (event.target !== input.current) event.preventDefault();
      }}
    >
      <input
        ref={input}
        className="terminal-search-input"
        // biome-ignore lint/a11y/noAutofocus: the user just asked to search.
        autoFocus
        value={query}
        placeholder={t.terminalSearchPlaceholder}
        aria-label={t.terminalSearch}
        aria-invalid={isError}
        spellCheck={false}
        onChange={(event) => type(event.target.value)}
      />
      <span className="terminal-search-status" data-error={isError || undefined} role="status">
        {status()}
      </span>
      {toggles.map(({ name, text, label }) => (
        <IconButton key={name} label={label} aria-pressed={options[name]} onClick={() => toggle(name)}>
          {text}
        </IconButton>
      ))}
      <IconButton
        label={t.terminalSearchPrev}
        tooltip={`${t.terminalSearchPrev} (Shift+Enter)`}
        disabled={!query}
        onClick={() => goTo(onSearchPrevious)}
      >
        <ChevronUp />
      </IconButton>
      <IconButton
        label={t.terminalSearchNext}
        tooltip={`${t.terminalSearchNext} (Enter)`}
        disabled={!query}
        onClick={() => goTo(onSearchNext)}
      >
        <ChevronDown />
      </IconButton>
      <IconButton label={t.terminalSearchClose} tooltip={`${t.terminalSearchClose} (Esc)`} onClick={onClose}>
        <X />
      </IconButton>
    </search>
  );
}
