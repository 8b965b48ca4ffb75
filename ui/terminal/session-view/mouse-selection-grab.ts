import type { IDisposable, Terminal } from '@xterm/xterm';

type MouseTracking = Terminal['modes']['mouseTrackingMode'];

/** Private modes by which programs ask for the mouse. */
const mouseTrackingModes = new Map<number, Exclude<MouseTracking, 'none'>>([
  [9, 'x10'],
  [1000, 'vt200'],
  [1002, 'drag'],
  [1003, 'any'],
]);

const mouseTrackingOffSequence = '\x1b[?9l\x1b[?1000l\x1b[?1002l\x1b[?1003l';

function mouseTrackingOnSequence(tracking: MouseTracking): string {
  const mode = [...mouseTrackingModes].find(([, name]) => name === tracking)?.[0];
  return mode === undefined ? '' : `\x1b[?${mode}h`;
}

export type GrabbedTerminal = Pick<Terminal, 'modes' | 'parser' | 'write'>;

/** The terminal drops what the program asked for; a new shell after a reconnection hasn't asked for anything. */
export function stopMouseTracking(terminal: GrabbedTerminal): void {
  if (terminal.modes.mouseTrackingMode !== 'none') terminal.write(mouseTrackingOffSequence);
}

/**
 * Takes the mouse from the remote program, so that it selects text, until it is given back. What the program
 * asks for meanwhile is remembered, not followed.
 */
export class MouseSelectionGrab {
  readonly #terminal: GrabbedTerminal;
  readonly #handlers: IDisposable[];
  #remoteWish: MouseTracking;
  #isOwnWrite = false;
  #isAlive = true;

  constructor(terminal: GrabbedTerminal) {
    this.#terminal = terminal;
    this.#remoteWish = terminal.modes.mouseTrackingMode;
    const follow = (final: 'h' | 'l') =>
      terminal.parser.registerCsiHandler({ prefix: '?', final }, (parameters) => {
        this.#follow(parameters, final === 'h');
        return false;
      });
    this.#handlers = [follow('h'), follow('l')];
    this.#suppress();
  }

  intentionDistant(): MouseTracking {
    return this.#remoteWish;
  }

  rendre(): void {
    this.liberer();
    this.#terminal.write(mouseTrackingOnSequence(this.#remoteWish));
  }

  /** Gives nothing back. */
  liberer(): void {
    this.#isAlive = false;
    for (const handler of this.#handlers) handler.dispose();
  }

  #follow(parameters: readonly (number | number[])[], isSet: boolean): void {
    if (this.#isOwnWrite) return;
    for (const parameter of parameters) {
      const mode = mouseTrackingModes.get(Array.isArray(parameter) ? (parameter[0] ?? 0) : parameter);
      if (!mode) continue;
      this.#remoteWish = isSet ? mode : 'none';
      if (isSet) queueMicrotask(() => this.#suppress());
    }
  }

  /** The first write only marks the place in the stream where ours begins: output may wait before it. */
  #suppress(): void {
    if (!this.#isAlive) return;
    this.#terminal.write('', () => {
      this.#isOwnWrite = true;
    });
    this.#terminal.write(mouseTrackingOffSequence, () => {
      this.#isOwnWrite = false;
    });
  }
}
