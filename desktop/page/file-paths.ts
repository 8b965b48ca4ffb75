import { copyDropped, watchDroppedEntries } from './dropped-entries.ts';

/**
 * The paths of files that the user dropped or chose. The main process alone can tell them, so they are asked
 * for before the page's own code sees the file: it then has the path at once.
 */
export class FilePaths {
  readonly #known = new WeakMap<object, string>();
  readonly #waiting = new Map<number, { files: File[]; done: () => void }>();
  readonly #ask: (id: number, files: File[]) => void;
  #lastId = 0;

  constructor(ask: (id: number, files: File[]) => void) {
    this.#ask = ask;
    // Files inside dropped folders come one by one, long after the drop.
    watchDroppedEntries((file) => this.#learn([file]));
    window.addEventListener('drop', (event) => this.#holdDrop(event), true);
    window.addEventListener('change', (event) => this.#holdChange(event), true);
  }

  of(file: unknown): string {
    return (typeof file === 'object' && file !== null && this.#known.get(file)) || '';
  }

  receive({ id, paths }: { id: number; paths: string[] }): void {
    const waiting = this.#waiting.get(id);
    this.#waiting.delete(id);
    for (const [index, file] of (waiting?.files ?? []).entries()) this.#known.set(file, paths[index] ?? '');
    waiting?.done();
  }

  #learn(files: Iterable<File> = []): Promise<void> {
    const unknown = [...files].filter((file) => !this.#known.has(file));
    if (unknown.length === 0) return Promise.resolve();
    return new Promise((resolve) => {
      const id = ++this.#lastId;
      this.#waiting.set(id, { files: unknown, done: resolve });
      this.#ask(id, unknown);
    });
  }

  /** A drop is told again once the paths are there. Its own data is gone by then, so a copy takes its place. */
  #holdDrop(event: DragEvent): void {
    const { dataTransfer, target } = event;
    if (!event.isTrusted || !dataTransfer?.files.length) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    const copy = copyDropped(dataTransfer);
    const details = new Proxy(event, {
      get: (_event, name) => (name === 'dataTransfer' ? copy : Reflect.get(event, name)),
    });
    void this.#learn(copy.files).then(() => target?.dispatchEvent(new DragEvent('drop', details)));
  }

  /** A choice in a file field is told again once the paths are there. */
  #holdChange(event: Event): void {
    const field = event.target;
    if (!event.isTrusted || !(field instanceof HTMLInputElement) || field.type !== 'file') return;
    event.stopImmediatePropagation();
    void this.#learn(field.files ?? []).then(() =>
      field.dispatchEvent(new Event('change', { bubbles: true, cancelable: false })),
    );
  }
}
