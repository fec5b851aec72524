import type { Done } from '../../contracts/shared';
import { type PointerInput, type Sprite, stage } from '../../platform';

interface Stroke {
  readonly press?: (input: PointerInput) => void;
  /** Runs when the pointer moves while it is pressed, even where another node covers the area. */
  readonly drag: (input: PointerInput) => void;
  readonly release?: Done;
}

/**
 * Follows a finger that presses an area: over the whole screen, until it is lifted or interrupted, or the area
 * disappears.
 */
export function followPointer(area: Sprite, { press, drag, release }: Stroke) {
  const end = () => {
    stage.offCaller(area);
    if (!area.destroyed) release?.();
  };
  area.on('mousedown', area, (input) => {
    press?.(input);
    stage.on('mousemove', area, (move) => (area.destroyed ? end() : drag(move)));
    stage.on('mouseup', area, end);
    stage.on('mouseout', area, end);
  });
}
