/*
 * Runs the WebGL context pool on a hand-set clock with fake add-ons, so neither a GPU nor a
 * browser is needed. One test opens more terminals than the default capacity of eight and checks
 * whose context is given up. The other fires context losses at chosen times and checks whether GPU
 * drawing goes off.
 */
import { expect, test } from 'vitest';
import { WebglContextPool } from './webgl-context-pool.ts';

function createPool() {
  const clock = { now: 0 };
  const reasons: string[] = [];
  const lossListeners: (() => void)[] = [];
  const pool = new WebglContextPool({
    maintenant: () => clock.now,
    surDesactivation: (reason) => reasons.push(reason),
    creerAddon: () => ({
      activate() {},
      dispose() {},
      onContextLoss(listener) {
        lossListeners.push(listener);
        return { dispose() {} };
      },
    }),
  });
  const open = () => {
    const view = { isVisible: true };
    const terminal = { element: undefined, loadAddon() {} };
    const membership = pool.inscrire(terminal, () => view.isVisible);
    membership.actualiser();
    return { view, membership };
  };
  return { pool, clock, reasons, lossListeners, open };
}

test('hidden terminals give their context up, the longest hidden first, visible ones never', () => {
  const { pool, open } = createPool();
  const terminals = Array.from({ length: 9 }, open);
  const active = () => terminals.map(({ membership }) => membership.actif());
  expect(active().indexOf(false)).toBe(8);

  const [first, second, , , , , , , ninth] = terminals;
  if (!first || !second || !ninth) throw new Error('no terminals');
  // Already attached, so this only renews its display order: the second terminal now counts as
  // hidden longer and loses its context at index 1.
  first.membership.actualiser();
  first.view.isVisible = false;
  second.view.isVisible = false;
  expect(ninth.membership.actualiser()).toBe(true);
  expect(active().indexOf(false)).toBe(1);
  expect(first.membership.actualiser()).toBe(false);
  ninth.membership.retirer();
  expect(pool.etat()).toEqual({ actifs: 7, inscrits: 8, desactive: false });
});

test.each([
  ['one cause loses several', [0, 500, 900, 1_300], false],
  ['they are rare', [0, 40_000, 80_000, 120_000], false],
  ['they go on', [0, 2_000, 4_000], true],
])('lost contexts when %s: GPU drawing off?', (_case, times, isDisabled) => {
  const { pool, clock, reasons, lossListeners, open } = createPool();
  const { membership } = open();
  // Each refresh attaches a new add-on, whose listener takes the next loss. Losses at 0 and 1300
  // count, but 500 and 900 fall within a second of the first, which leaves two, below the limit of
  // three.
  for (const time of times) {
    clock.now = time;
    lossListeners.at(-1)?.();
    membership.actualiser();
  }
  expect(pool.etat().desactive).toBe(isDisabled);
  expect(reasons).toEqual(isDisabled ? ['3 pertes de contexte WebGL en 60 s'] : []);
});
