import type { Terminal } from '@xterm/xterm';
import './suggestion-overlay.css';

interface CellSize {
  width: number;
  height: number;
}

/** Shows the rest of a suggested command behind the cursor, over the emulator's screen. */
export class SuggestionOverlay {
  readonly #terminal: Terminal;
  readonly #completion: () => string;
  readonly #element = document.createElement('span');
  #cellSize: CellSize | undefined;
  #isComposing = false;

  constructor(terminal: Terminal, completion: () => string) {
    this.#terminal = terminal;
    this.#completion = completion;
    this.#element.className = 'terminal-suggestion';
    this.#element.ariaHidden = 'true';
    this.#element.hidden = true;
    this.#screen()?.append(this.#element);
    this.takeLooks();
  }

  /** Font and colour are the terminal's own. */
  takeLooks(): void {
    const { fontFamily, fontSize, theme } = this.#terminal.options;
    const color = theme?.foreground || '#9aa';
    Object.assign(this.#element.style, { fontFamily, fontSize: `${fontSize}px`, color });
    this.#cellSize = undefined;
  }

  handleResize(): void {
    this.#cellSize = undefined;
    this.renderInlineSuggestion();
  }

  setComposing(isComposing: boolean): void {
    this.#isComposing = isComposing;
    this.renderInlineSuggestion();
  }

  renderInlineSuggestion(): void {
    const text = this.#textToShow();
    this.#element.hidden = !text;
    if (!text) return;
    const { baseY, cursorX, cursorY, viewportY } = this.#terminal.buffer.active;
    const { width, height } = this.#measureCell();
    this.#element.textContent = text;
    Object.assign(this.#element.style, {
      left: `${cursorX * width}px`,
      top: `${(baseY + cursorY - viewportY) * height}px`,
      height: `${height}px`,
      lineHeight: `${height}px`,
    });
  }

  #textToShow(): string {
    const completion = this.#completion();
    const { textarea, cols, rows, buffer } = this.#terminal;
    if (!completion || this.#isComposing || document.activeElement !== textarea) return '';
    const { active } = buffer;
    const row = active.baseY + active.cursorY;
    if (row - active.viewportY >= rows) return '';
    const text = completion.slice(0, cols - active.cursorX);
    // Some shells write suggestions of their own there.
    const covered = active
      .getLine(row)
      ?.translateToString(true, active.cursorX, active.cursorX + text.length);
    return covered ? '' : text;
  }

  #measureCell(): CellSize {
    if (this.#cellSize) return this.#cellSize;
    const { cols, rows, options } = this.#terminal;
    const { clientWidth = 0, clientHeight = 0 } = this.#screen() ?? {};
    if (!clientWidth || !clientHeight) {
      const { fontSize = 0 } = options;
      return { width: 0.6 * fontSize, height: 1.2 * fontSize };
    }
    this.#cellSize = { width: clientWidth / cols, height: clientHeight / rows };
    return this.#cellSize;
  }

  #screen(): Element | null | undefined {
    return this.#terminal.element?.querySelector('.xterm-screen');
  }
}
