import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { startShellTest } from './application.ts';

let application: Awaited<ReturnType<typeof startShellTest>>;
beforeAll(async () => {
  application = await startShellTest();
});
afterAll(() => application.stop());

describe('the way between page and main process', () => {
  it('keeps values as they are, both ways and in order', async () => {
    const differences = await application.page.evaluate(async () => {
      const bytes = Uint8Array.from({ length: 300 }, (_, index) => index);
      const sent = [{ b: undefined, a: null }, Number.NaN, -0, bytes, [undefined], 'é\u2028"\\'];
      const [first, ...others] = (await port.invoke('echo', ...sent)) as typeof sent;
      const found: unknown[] = [];
      if (Object.keys(first as object).join() !== 'b,a') found.push(first);
      if (!Number.isNaN(others[0]) || !Object.is(others[1], -0)) found.push(others);
      if (!(others[2] instanceof Uint8Array) || others[2].join() !== bytes.join()) found.push(others[2]);
      if (!(0 in (others[3] as unknown[])) || others[4] !== sent[5]) found.push(others);

      const told: unknown[] = [];
      const all = new Promise((resolve) => {
        port.on('told', (index) => told.push(index) === 500 && resolve(undefined));
      });
      for (let index = 0; index < 500; index += 1) port.send('tell', index);
      await all;
      if (told.some((value, index) => value !== index)) found.push(told);
      return found;
    });
    expect(differences).toEqual([]);
  });

  it('is there before the first script of the page, with its values', async () => {
    const found = await application.page.evaluate(() => [
      Reflect.get(globalThis, 'pageStarted'),
      initialValues.home,
      'nothing' in initialValues,
      Reflect.get(globalThis, 'desktopStart'),
    ]);
    expect(found).toEqual(['object', '/home/ada', true, undefined]);
  });

  it('tells why a question failed', async () => {
    const reasons = await application.page.evaluate(() =>
      Promise.all(
        [port.invoke('run', '() => { throw new Error("no") }'), port.invoke('unknown')].map((question) =>
          question.catch((error: Error) => error.message),
        ),
      ),
    );
    expect(reasons).toEqual(['no', 'nobody answers "unknown"']);
  });
});
