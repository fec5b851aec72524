/** Things around the doll's neck. */
import { onBust } from '../doll/figure';
import { trunkWeights } from '../doll/weights';
import { degrees, mix, smooth } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { type Vector3, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { eachShape } from './eachShape';
import { stuffPicture } from './materials';

/** How far in front of her skin jewels are: over the shirts that she may wear below them. */
export const ON_CLOTH = 0.0115;

/** A chain that hangs lower in front. `back` and `front` are degrees above the chest. */
export const chain = (back: number, front: number, count = 30, off = 0.004) =>
  ringOf(count, (angle) => {
    const ahead = (1 + Math.cos(angle)) / 2;
    const away = mix(off, Math.max(off, ON_CLOTH), smooth(0.35, 0.75, ahead));
    return onBust(angle, degrees(mix(back, front, ahead ** 3)), away);
  });
/** A ring of points close around the neck. */
export const choker = (y = 1.232): Vector3[] =>
  ringOf(20, (angle) => v(Math.sin(angle) * 0.033, y, Math.cos(angle) * 0.033 - 0.0085));

export const necklace = (shapes: () => Shapes, triangles = 1600): Design => ({
  triangles,
  shapes: () => eachShape(shapes(), (shape) => shape.lead(trunkWeights)),
  picture: stuffPicture,
});
