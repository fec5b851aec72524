/** Earrings hang from the left ear; the right one is its mirror image. */
import { fromHead } from '../doll/head';
import { Shape } from '../shape/Shape';
import { type Axes, axesOf, sum, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { eachShape } from './eachShape';
import { stuff, stuffPicture } from './materials';
import { beads, wire } from './metal';

/** The lobe, and the direction that a flat pendant faces. */
const LOBE = fromHead(0.446, 0.29, -0.072);
export const OUT: Axes = axesOf(v(0.55, 0, 1));
export const below = (y: number, x = 0, z = 0) => sum(LOBE, v(x, -y, z));

/** A hook with a little ball. */
export const hook = (length: number) =>
  Shape.join(
    beads([LOBE], 0.0042, stuff.on('gold')),
    wire([LOBE, below(length * 0.5), below(length)], 0.0011, stuff.on('gold')),
  );

export const earrings = (left: () => Shapes): Design => ({
  triangles: 1100,
  shapes: () => eachShape(left(), (shape) => shape.withTwin()),
  picture: stuffPicture,
});
