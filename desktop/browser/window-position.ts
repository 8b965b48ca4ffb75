import type { Rectangle, WindowOptions } from '../window.ts';
import type { DevtoolsSession } from './devtools.ts';

/**
 * The displays are known only once the browser is up: a place on one that is gone gives way to the middle of
 * another. Answers where to go, if anywhere.
 */
export async function findBetterPosition(
  session: DevtoolsSession,
  { position, width, height, acceptsPosition }: WindowOptions,
): Promise<{ x: number; y: number } | undefined> {
  if (!position || !acceptsPosition) return undefined;
  const { screenInfos } = await session.send('Emulation.getScreenInfos');
  const workAreas = screenInfos.map(({ availLeft, availTop, availWidth, availHeight }) => ({
    ...{ x: availLeft, y: availTop, width: availWidth, height: availHeight },
  }));
  const best = bestMatch({ ...position, width, height }, workAreas);
  if (!best || acceptsPosition(best)) return undefined;
  return {
    x: Math.round(best.x + Math.max(0, (best.width - width) / 2)),
    y: Math.round(best.y + Math.max(0, (best.height - height) / 2)),
  };
}

/** The area that holds most of the window, or the nearest to it when none holds any. */
export function bestMatch(window: Rectangle, areas: readonly Rectangle[]): Rectangle | undefined {
  const overlap = (start: number, size: number, otherStart: number, otherSize: number) =>
    Math.min(start + size, otherStart + otherSize) - Math.max(start, otherStart);
  const score = (area: Rectangle) => {
    const across = overlap(window.x, window.width, area.x, area.width);
    const down = overlap(window.y, window.height, area.y, area.height);
    return across > 0 && down > 0 ? across * down : Math.min(across, 0) + Math.min(down, 0);
  };
  return [...areas].sort((a, b) => score(b) - score(a))[0];
}
