import type { IDisposable, Terminal } from '@xterm/xterm';
import { asksForSecret } from './asks-for-secret.ts';
import { lineEndingIn, textBeforeCursor } from './screen-text.ts';

const historyLimit = 500;
const shortestCommand = 2;

/** What the user types since the last Enter. */
interface TypedLine {
  text: string;
  /** What stood before the cursor when it began: the prompt. */
  prompt: string;
}

/** What suggestions need of the emulator. */
export type SuggestionScreen = Pick<Terminal, 'buffer' | 'onLineFeed'>;

/**
 * Remembers the commands typed in one terminal and suggests them again. Only what the terminal showed is kept
 * or suggested: text that isn't echoed is a secret, whatever the prompt says.
 */
export class CommandSuggestions {
  readonly #terminal: SuggestionScreen;
  /** Oldest first. */
  readonly #history: string[] = [];
  /** Nothing once keys that move or complete made the line unknown, until it ends. */
  #typed: TypedLine | undefined;
  #isLineUnknown = false;
  #echoListener: IDisposable | undefined;

  constructor(terminal: SuggestionScreen) {
    this.#terminal = terminal;
  }

  /** Follows what the emulator sends for typed keys. */
  follow(input: string): void {
    if (this.#isSecret()) {
      this.#startLine();
      return;
    }
    for (const character of input) {
      if (character === '\r' || character === '\n') this.#endLine();
      else if (character === '\x7f' || character === '\b') this.#removeLast();
      else if (character === '\x03' || character === '\x15') this.#startLine();
      else if (character < ' ') {
        this.loseTrack();
        if (character === '\x1b') return;
      } else this.#append(character);
    }
  }

  /** The rest of the newest command that begins with what was typed and shown; empty when there is none. */
  completion(): string {
    const typed = this.#typed;
    if (!typed?.text || this.#isSecret()) return '';
    const shown = textBeforeCursor(this.#terminal.buffer.active);
    if (shown !== typed.prompt + typed.text && textAfterPrompt(shown) !== typed.text) return '';
    const command = this.#history.findLast(
      (entry) => entry.length > typed.text.length && entry.startsWith(typed.text),
    );
    return command?.slice(typed.text.length) ?? '';
  }

  /** The line changed in a way that the typed keys don't tell. */
  loseTrack(): void {
    this.#typed = undefined;
    this.#isLineUnknown = true;
  }

  dispose(): void {
    this.#echoListener?.dispose();
  }

  #isSecret(): boolean {
    const { active } = this.#terminal.buffer;
    return active.type === 'alternate' || asksForSecret(lineEndingIn(active, active.baseY + active.cursorY));
  }

  #startLine(): void {
    this.#typed = undefined;
    this.#isLineUnknown = false;
  }

  #append(character: string): void {
    if (this.#isLineUnknown) return;
    this.#typed ??= { text: '', prompt: textBeforeCursor(this.#terminal.buffer.active) };
    this.#typed.text += character;
  }

  #removeLast(): void {
    if (this.#typed) this.#typed.text = [...this.#typed.text].slice(0, -1).join('');
  }

  /** What the session echoes of a line is only complete when it moves on to the next. */
  #endLine(): void {
    const typed = this.#typed;
    this.#startLine();
    this.#echoListener?.dispose();
    this.#echoListener = this.#terminal.onLineFeed(() => {
      this.#echoListener?.dispose();
      const { active } = this.#terminal.buffer;
      this.#remember(lineEndingIn(active, active.baseY + active.cursorY - 1), typed);
    });
  }

  #remember(line: string, typed: TypedLine | undefined): void {
    const shown = textAfterPrompt(line) ?? '';
    const command = typed ? typed.text.trim() : shown;
    const isEchoed = !typed || line.startsWith(typed.prompt + typed.text) || shown === command;
    if (!isEchoed || command.length < shortestCommand || command === this.#history.at(-1)) return;
    this.#history.push(command);
    if (this.#history.length > historyLimit) this.#history.shift();
  }
}

/** Also finds a line that was typed before its prompt came. */
function textAfterPrompt(line: string): string | undefined {
  return /[$#%>❯]\s+(.*)$/u.exec(line)?.[1]?.trim();
}
