/*
 * Runs an xterm emulator inside a container on behalf of one session. Typed input goes out through
 * routeTerminalInput, and output comes in through connectSession. The constructor wires keys,
 * mouse, preferences, size and search around the emulator in an order that matters. What must be
 * undone is put on a clean-up list, tied to one abort signal, or left to the terminal's own
 * disposal. The suggestions follow the typed input, and are told to lose track when text reaches
 * the session by paste or composition.
 */
import { FitAddon } from '@xterm/addon-fit';
import { type ISearchResultChangeEvent, SearchAddon } from '@xterm/addon-search';
import { Unicode11Addon } from '@xterm/addon-unicode11';
import { WebLinksAddon } from '@xterm/addon-web-links';
import { Terminal } from '@xterm/xterm';
import '@xterm/xterm/css/xterm.css';
import { shallow } from 'zustand/shallow';
import { isDialogOpen } from '../../shell/focus/is-dialog-open.ts';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { sessionActivationEvent } from '../../shell/sessions/activate-session-view.ts';
import { UnreadOutputStore } from '../../shell/sessions/unread-output-store.ts';
import type { TerminalMode } from '../../shell/window-views.ts';
import { filterTerminalKey } from '../input/filter-terminal-key.ts';
import { OptionKeys } from '../input/option-as-meta.ts';
import { routeTerminalInput } from '../input/route-terminal-input.ts';
import { CommandSuggestions } from '../suggestions/command-suggestions.ts';
import { SuggestionOverlay } from '../suggestions/suggestion-overlay.ts';
import { connectSession } from './connect-session.ts';
import { remoteClipboardText } from './remote-clipboard.ts';
import { searchHighlightLimit, type TerminalSearchOptions, withDecorations } from './search-options.ts';
import { copyWithNotice, pasteClipboard, pasteText } from './terminal-clipboard.ts';
import { terminalContextMenuEvent } from './terminal-events.ts';
import { namedLinks, openLink, terminalLooks } from './terminal-options.ts';
import { TerminalRegistry } from './terminal-registry.ts';
import { fitToContainer, isDisplayed, resizeSession, type TerminalDimensions } from './terminal-size.ts';
import { webglContexts } from './webgl-contexts.ts';

export interface TerminalControllerOptions {
  sessionId: string;
  mode: TerminalMode;
  container: HTMLElement;
  /** The tab that shows the terminal; a split tab has several. */
  tabId: string;
  /**
   * Gets undefined when the search highlights are cleared.
   */
  onSearchResults(results: ISearchResultChangeEvent | undefined): void;
  onDimensions(dimensions: TerminalDimensions): void;
}

/** Binds one emulator to one session, for as long as its view lives. */
export class TerminalController {
  readonly terminal: Terminal;
  readonly #options: TerminalControllerOptions;
  readonly #fit = new FitAddon();
  readonly #search = new SearchAddon({ highlightLimit: searchHighlightLimit });
  readonly #suggestions: CommandSuggestions;
  readonly #suggestionOverlay: SuggestionOverlay;
  readonly #optionKeys = new OptionKeys();
  readonly #gpu;
  /**
   * Run by dispose in the order in which they were added.
   */
  readonly #cleanUps: (() => void)[] = [];
  /**
   * One abort removes the DOM listeners that were added with its signal.
   */
  readonly #listeners = new AbortController();
  #pendingFrame = 0;
  /**
   * Kept so that stepping to the next or previous match needs no term.
   */
  #lastSearchTerm = '';

  constructor(options: TerminalControllerOptions) {
    const { container, sessionId, mode, tabId } = options;
    const preferences = UiPrefsStore.getState();
    this.#options = options;
    this.terminal = new Terminal({
      ...terminalLooks(preferences),
      scrollback: preferences.terminalScrollback,
      allowProposedApi: true,
      macOptionClickForcesSelection: true,
      linkHandler: namedLinks(container),
    });
    this.#loadAddons();
    // The emulator's textarea exists only from here on, and the key listeners below need it.
    this.terminal.open(container);

    this.#suggestions = new CommandSuggestions(this.terminal);
    this.#suggestionOverlay = new SuggestionOverlay(this.terminal, () => this.#suggestions.completion());
    this.#gpu = webglContexts.inscrire(this.terminal, () => isDisplayed(container));
    this.#cleanUps.push(() => this.#gpu.retirer());

    TerminalRegistry.add(sessionId, { terminal: this.terminal, tabId });
    this.#cleanUps.push(() => TerminalRegistry.remove(sessionId));

    this.#followEmulator();
    this.#followKeys();
    this.#followMouse();
    this.#followPreferences();
    this.#followSize();
    // Comes after the listeners: output kept from before is written at once, and xterm's replies
    // to queries in it must find onData connected.
    this.#cleanUps.push(connectSession(this.terminal, mode, sessionId));
    this.#takeFocus();
  }

  /** Answers whether there is a match. */
  search(term: string, options: TerminalSearchOptions): boolean {
    // An empty term is kept too: the search then answers false without asking the addon.
    this.#lastSearchTerm = term;
    return this.searchNext(options);
  }

  searchNext(options: TerminalSearchOptions): boolean {
    return this.#find('findNext', options);
  }

  searchPrevious(options: TerminalSearchOptions): boolean {
    return this.#find('findPrevious', options);
  }

  clearSearchDecorations(): void {
    this.#search.clearDecorations();
    this.#options.onSearchResults(undefined);
  }

  pasteClipboard(): void {
    const { mode, sessionId } = this.#options;
    // Pasted text goes to the session without passing onData, so the suggestions would otherwise
    // complete a line they no longer know.
    this.#suggestions.loseTrack();
    void pasteClipboard(this.terminal, mode, sessionId);
  }

  /**
   * The pending frame goes first, so that it can't fit a disposed terminal. The clean-ups run
   * while the terminal still exists, and its own disposal comes last.
   */
  dispose(): void {
    cancelAnimationFrame(this.#pendingFrame);
    this.#listeners.abort();
    for (const cleanUp of this.#cleanUps) cleanUp();
    this.#suggestions.dispose();
    this.terminal.dispose();
  }

  /**
   * Answers false without a term, without a match, or when the addon throws.
   */
  #find(direction: 'findNext' | 'findPrevious', options: TerminalSearchOptions): boolean {
    if (!this.#lastSearchTerm) return false;
    try {
      return this.#search[direction](this.#lastSearchTerm, withDecorations(options));
    } catch {
      // A regular expression that isn't finished yet.
      return false;
    }
  }

  #loadAddons(): void {
    const { terminal } = this;
    terminal.loadAddon(this.#fit);
    terminal.loadAddon(this.#search);
    terminal.loadAddon(new WebLinksAddon(openLink));
    try {
      // Relies on allowProposedApi from the constructor: without it xterm throws here, and the
      // older character widths stay.
      terminal.loadAddon(new Unicode11Addon());
      terminal.unicode.activeVersion = '11';
    } catch {
      // Some newer characters then take one cell instead of two.
    }
  }

  #followEmulator(): void {
    const { terminal } = this;
    const { sessionId, mode, tabId, onSearchResults, onDimensions } = this.#options;
    const { markUnreadOutput } = UnreadOutputStore.getState();
    const redraw = () => this.#suggestionOverlay.renderInlineSuggestion();

    terminal.onData((input) => {
      // The suggestions learn of the input before it is sent, and the redraw afterwards shows what
      // now fits it.
      this.#suggestions.follow(input);
      routeTerminalInput(mode, sessionId, input);
      redraw();
    });
    // The old encoding adds 32 to a position: column 95 gives 127 and passes, column 96 gives 128,
    // and the whole report is dropped.
    terminal.onBinary((report) => {
      // Old mouse reports: beyond column 95 they hold bytes that no text can carry.
      if (/^[\0-\x7f]*$/.test(report)) routeTerminalInput(mode, sessionId, report);
    });
    terminal.onWriteParsed(() => {
      // Full-screen programs use the alternate buffer and repaint it at will, so their output
      // doesn't count as unread. A bell counts in either buffer.
      if (terminal.buffer.active.type === 'normal') markUnreadOutput(tabId);
    });
    terminal.onBell(() => markUnreadOutput(tabId));
    terminal.onRender(redraw);
    terminal.onSelectionChange(() => this.#copyOnSelect());
    // Comes when the number of columns or rows has changed, and passes the new size on to the
    // session and the view.
    terminal.onResize((size) => {
      this.#suggestionOverlay.handleResize();
      resizeSession(mode, sessionId, size);
      onDimensions(size);
    });
    this.#search.onDidChangeResults(onSearchResults);
    // Returning true marks the sequence as handled, even when the preference is off or there is no
    // valid text and nothing is copied.
    terminal.parser.registerOscHandler(52, (sequence) => {
      const text = UiPrefsStore.getState().remoteClipboardWrite && remoteClipboardText(sequence);
      if (text) ignoreFailure(api.clipboard.writeText(text));
      return true;
    });
  }

  #followKeys(): void {
    const { terminal } = this;
    const { isMac } = api.system;
    terminal.attachCustomKeyEventHandler((event) => {
      // xterm calls this handler before it treats the key itself, so the Option setting already
      // holds for this very key.
      if (isMac) this.#updateOptionAsMeta(event);
      return filterTerminalKey(event, isMac, {
        acceptSuggestion: () => this.#acceptSuggestion(),
        copySelection: () => {
          // The browser has its own use for some of these keys.
          event.preventDefault();
          return this.#copySelection();
        },
      });
    });

    const { textarea } = terminal;
    const { signal } = this.#listeners;
    const listen = (event: string, listener: () => void) =>
      textarea?.addEventListener(event, listener, { signal });
    listen('compositionstart', () => this.#suggestionOverlay.setComposing(true));
    listen('compositionend', () => {
      // A composed text isn't followed key by key, so what the suggestions know of the line is
      // given up.
      this.#suggestions.loseTrack();
      this.#suggestionOverlay.setComposing(false);
    });
    listen('focus', () => this.#suggestionOverlay.renderInlineSuggestion());
    listen('blur', () => {
      // The key may be let go while another element has the focus, and that keyup would never
      // arrive here.
      this.#optionKeys.release();
      this.#suggestionOverlay.renderInlineSuggestion();
    });
  }

  #updateOptionAsMeta(event: KeyboardEvent): void {
    this.#optionKeys.follow(event);
    const isMeta = this.#optionKeys.isMeta(UiPrefsStore.getState().terminalOptionAsMeta);
    // Written only on a change, as this runs for each key event.
    if (this.terminal.options.macOptionIsMeta !== isMeta) this.terminal.options.macOptionIsMeta = isMeta;
  }

  #followMouse(): void {
    const { container, sessionId, mode } = this.#options;
    // In the capture phase the container gets the event before the elements inside it, so
    // swallowing it also keeps it from xterm's own handlers.
    const options = { capture: true, signal: this.#listeners.signal };
    container.addEventListener(
      'mousedown',
      (event) => {
        this.terminal.focus();
        TerminalRegistry.setLastClicked(sessionId);
        // Button 1 is the middle one. The others go on to xterm, which needs them for selecting
        // and for mouse reports.
        if (event.button !== 1) return;
        swallow(event);
        this.pasteClipboard();
      },
      options,
    );
    container.addEventListener(
      'mouseup',
      (event) => {
        // On Linux the browser would now paste the last selection as well.
        if (event.button === 1) swallow(event);
      },
      options,
    );
    container.addEventListener(
      'contextmenu',
      (event) => {
        swallow(event);
        const detail = { x: event.clientX, y: event.clientY };
        // The event's name contains the session id, so a listener hears of its own terminal alone.
        // The position is relative to the window.
        window.dispatchEvent(new CustomEvent(terminalContextMenuEvent(sessionId), { detail }));
      },
      options,
    );
    container.addEventListener(
      'paste',
      (event) => {
        // Otherwise xterm would handle the paste as well, and the text would be sent twice.
        swallow(event);
        this.#suggestions.loseTrack();
        pasteText(this.terminal, mode, sessionId, event.clipboardData?.getData('text/plain') ?? '');
      },
      options,
    );
  }

  #followPreferences(): void {
    this.#cleanUps.push(
      UiPrefsStore.subscribe((preferences, former) => {
        const looks = terminalLooks(preferences);
        // The store tells of every change of preference. Those that leave the looks alone end
        // here, without a refit.
        if (shallow(looks, terminalLooks(former))) return;
        this.terminal.options = looks;
        this.#suggestionOverlay.takeLooks();
        // Another font or size changes the cells, and with them how many fit into the container.
        this.#fitOnNextFrame();
      }),
    );
  }

  #followSize(): void {
    const { container, sessionId } = this.#options;
    const observer = new ResizeObserver(() => this.#fitOnNextFrame());
    // Observing also reports the current size once, which brings about the first fit.
    observer.observe(container);
    this.#cleanUps.push(() => observer.disconnect());
    window.addEventListener(
      sessionActivationEvent(sessionId),
      () => {
        this.#fitOnNextFrame();
        this.#takeFocus();
      },
      { signal: this.#listeners.signal },
    );
  }

  #fitOnNextFrame(): void {
    // Several requests before the next frame end in a single fit: each cancels the one before.
    cancelAnimationFrame(this.#pendingFrame);
    this.#pendingFrame = requestAnimationFrame(() => {
      this.#gpu.actualiser();
      fitToContainer(this.terminal, this.#fit, this.#options.container);
    });
  }

  /** What is typed into a dialog must not end up in a shell that opens meanwhile. */
  #takeFocus(): void {
    if (!isDialogOpen()) this.terminal.focus();
  }

  /**
   * Sends the rest of the suggested command as if it was typed. This bypasses onData, so the
   * suggestions are told by hand. Without a completion it sends nothing and answers false.
   */
  #acceptSuggestion(): boolean {
    const completion = this.#suggestions.completion();
    if (!completion) return false;
    const { mode, sessionId } = this.#options;
    this.#suggestions.follow(completion);
    routeTerminalInput(mode, sessionId, completion);
    return true;
  }

  /**
   * Answers whether there was something to copy, not whether the copy succeeded. Except on a Mac
   * the selection is cleared, so pressing the key again finds none and answers false.
   */
  #copySelection(): boolean {
    const text = this.terminal.getSelection();
    if (!text) return false;
    if (!api.system.isMac) this.terminal.clearSelection();
    void copyWithNotice(text);
    return true;
  }

  /** Only what the user selects in the terminal: a search selects each match too. */
  #copyOnSelect(): void {
    // While the user types in a search field, the focus isn't on the emulator's textarea, and the
    // matches selected meanwhile stay out of the clipboard.
    if (!UiPrefsStore.getState().copyOnSelect || document.activeElement !== this.terminal.textarea) return;
    const text = this.terminal.getSelection();
    if (text) ignoreFailure(api.clipboard.writeText(text));
  }
}

/**
 * Stops both the browser's default action and the way to further listeners on other elements.
 */
function swallow(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}
