import './drop-indicator.css';
import type { Side } from './drop-targets.ts';

/** The line that shows where a dragged tab or group would land. */
export function DropIndicator({ side, color }: { side: Side; color?: string | undefined }) {
  return (
    <span
      className={`drop-indicator drop-indicator-${side}`}
      style={{ backgroundColor: color }}
      aria-hidden
    />
  );
}
