/** Gathered hair: from all around the head to one place. */
import { onSkull } from '../doll/head';
import { smooth } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { mirrored, type Vector3 } from '../shape/vectors';
import { lock, way } from './lock';

/** Directions from the middle of the head: around it and up, and how wide the lock is. */
export type Root = readonly [turn: number, up: number, width: number];

/** How high a lock lies above the skull, at shares of its way to the tie. */
const HEIGHTS = [
  [0, 0.008],
  [0.12, 0.034],
  [0.35, 0.05],
  [0.6, 0.055],
  [0.82, 0.06],
  [1, 0.07],
] as const;

/** Locks that run over the skull from the hairline to the tie. */
export function gathered(roots: readonly Root[], tie: Vector3): Shape {
  return Shape.join(
    ...roots.map(([turn, up, width], i) => {
      const root = way(turn, up);
      const points = HEIGHTS.map(([share, height]) => onSkull(root.clone().lerp(tie, share).normalize(), height));
      const profile = (along: number) => 0.55 + 0.45 * smooth(0, 0.2, along) - 0.55 * smooth(0.55, 1, along);
      return lock(points, { width, rings: 12, isDark: i % 2 === 1, profile });
    }),
  );
}
/** The same on both sides of the head; `tie` is the left one. */
export function gatheredOnBothSides(roots: readonly Root[], tie: Vector3): Shape {
  const right = roots.map(([turn, up, width]): Root => [-turn, up, width]);
  return Shape.join(gathered(roots, tie), gathered(right, mirrored(tie)));
}
