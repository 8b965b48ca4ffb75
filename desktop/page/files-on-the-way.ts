/** Files whose paths the main process looks up: it takes them from here, for they can't be sent to it. */
export class FilesOnTheWay {
  readonly #waiting = new Map<number, File[]>();
  readonly #askPaths: (id: number) => Promise<unknown>;
  #lastId = 0;

  constructor(askPaths: (id: number) => Promise<unknown>) {
    this.#askPaths = askPaths;
  }

  readonly take = (id: number): File[] => {
    const files = this.#waiting.get(id) ?? [];
    this.#waiting.delete(id);
    return files;
  };

  async pathsOf(files: File[]): Promise<string[]> {
    const id = ++this.#lastId;
    this.#waiting.set(id, files);
    try {
      return (await this.#askPaths(id)) as string[];
    } catch {
      return files.map(() => '');
    }
  }
}
