import { Ease, tween } from '../../../../core/motion/tween';
import type { Sprite3D, XYZ } from '../../../../platform';

/** The size of a figure that has become a spark. */
const SPARK = 0.01;

/**
 * A figure becomes a spark that flies to `heart`, or comes out of it. If she faded instead, her head would show through
 * her hair for a moment.
 */
function fly({ transform }: Sprite3D, seconds: number, heart: XYZ, wayOf: (progress: number) => number) {
  const show = (progress: number) => {
    const way = wayOf(progress);
    const size = Math.max(1 - way, SPARK);
    transform.localScale = { x: size, y: size, z: size };
    transform.localPosition = { x: heart.x * way, y: heart.y * way, z: heart.z * way };
  };
  show(0);
  tween(transform).during(seconds, show, Ease.sineOut).start();
}
export const becomeSpark = (figure: Sprite3D, seconds: number, heart: XYZ) =>
  fly(figure, seconds, heart, (progress) => progress);
export const comeFromSpark = (figure: Sprite3D, seconds: number, heart: XYZ) =>
  fly(figure, seconds, heart, (progress) => 1 - progress);
