/*
 * Asks the X server which formats the clipboard's owner offers. A small window is created to
 * receive the answer; the owner puts a list of atom numbers into a property of it, and each number
 * is then turned into its name. One time limit covers connecting and all the questions.
 */
import type { Client } from 'x11';

const answerLimitMs = 2_000;

/** The formats that the owner of the X clipboard offers. None of its content is asked for. */
export async function readX11ClipboardFormats(display: string): Promise<string[]> {
  const { default: x11 } = await import('x11');
  let client: Client | undefined;
  let timer: NodeJS.Timeout | undefined;
  const formats = new Promise<string[]>((resolve, reject) => {
    // An owner that never replies would otherwise leave the promise pending.
    timer = setTimeout(() => reject(new Error('the clipboard does not answer')), answerLimitMs);
    const connection = x11.createClient({ display }, (error, opened) => {
      if (error) return reject(error);
      client = opened.client;
      const [screen] = opened.screen;
      askFormats(client, screen?.root ?? 0).then(resolve, reject);
    });
    connection.on('error', reject);
  });
  return formats.finally(() => {
    clearTimeout(timer);
    client?.terminate();
  });
}

async function askFormats(client: Client, root: number): Promise<string[]> {
  const clipboard = await atom(client, 'CLIPBOARD');
  const targets = await atom(client, 'TARGETS');
  const window = client.AllocID();
  client.CreateWindow(window, root, 0, 0, 1, 1);
  const answered = new Promise<number>((resolve) => {
    client.on('event', ({ name, property }) => name === 'SelectionNotify' && resolve(property));
  });
  // `targets` is both what is asked for and the property that takes the answer, so `GetProperty`
  // below reads the same atom.
  client.ConvertSelection(window, clipboard, targets, targets, 0);
  // No property stands for no owner, or one that offers nothing.
  if ((await answered) === 0) return [];
  const { data } = await new Promise<{ data: Buffer }>((resolve, reject) => {
    // Removes the property once read. The length counts units of four bytes, so at most 1,024
    // atoms come back.
    client.GetProperty(1, window, targets, 0, 0, 1_024, (error, found) =>
      error ? reject(error) : resolve(found),
    );
  });
  // Four bytes an atom: 12 bytes give three.
  const atoms = Array.from({ length: data.length / 4 }, (_, index) => data.readUInt32LE(index * 4));
  return Promise.all(atoms.map((id) => atomName(client, id)));
}

function atom(client: Client, name: string): Promise<number> {
  return new Promise((resolve, reject) => {
    // False creates a name that the server doesn't know yet, instead of answering with no atom.
    client.InternAtom(false, name, (error, id) => (error ? reject(error) : resolve(id)));
  });
}

function atomName(client: Client, id: number): Promise<string> {
  return new Promise((resolve, reject) => {
    client.GetAtomName(id, (error, name) => (error ? reject(error) : resolve(name)));
  });
}
