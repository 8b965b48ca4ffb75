/** The little that we use of it. */
declare module 'x11' {
  // Node's callback order: the error comes first and is null on success.
  type Answer<Result> = (error: Error | null, result: Result) => void;

  export interface Client {
    AllocID(): number;
    CreateWindow(
      id: number,
      parent: number,
      ...placeAndKind: [x: number, y: number, width: number, height: number, ...kind: number[]]
    ): void;
    InternAtom(onlyIfExists: boolean, name: string, answer: Answer<number>): void;
    GetAtomName(atom: number, answer: Answer<string>): void;
    /**
     * Offset and length count units of four bytes, not bytes.
     */
    GetProperty(
      remove: 0 | 1,
      window: number,
      property: number,
      type: number,
      offset: number,
      length: number,
      answer: Answer<{ data: Buffer }>,
    ): void;
    /**
     * Returns nothing: the outcome comes later as a `SelectionNotify` event, whose property is 0
     * when the request was refused.
     */
    ConvertSelection(window: number, selection: number, target: number, property: number, time: number): void;
    on(event: 'event', listener: (event: { name: string; property: number }) => void): void;
    on(event: 'error', listener: (error: Error) => void): void;
    terminate(): void;
  }

  interface Display {
    client: Client;
    screen: { root: number }[];
  }

  const x11: {
    /**
     * What is returned serves to listen for errors; the client to work with comes through
     * `answer`, once the connection is open.
     */
    createClient(options: { display: string }, answer: Answer<Display>): { on: Client['on'] };
  };
  export default x11;
}
