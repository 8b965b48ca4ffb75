import type { DevtoolsSession } from './devtools.ts';

/** The value of an expression in a page, once it is there; fails when the page takes longer than the limit. */
export async function evaluate(
  session: DevtoolsSession,
  expression: string,
  limitMs: number,
): Promise<unknown> {
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('the page does not answer')), limitMs);
  });
  const evaluation = session.send('Runtime.evaluate', {
    expression,
    awaitPromise: true,
    returnByValue: true,
  });
  // It may fail when nobody waits any more.
  evaluation.catch(() => {});
  try {
    const { result, exceptionDetails } = await Promise.race([evaluation, limit]);
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  } finally {
    clearTimeout(timer);
  }
}
