/** A rabbit's lantern on a stick. */
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { beads, wire } from '../../sewing/metal';
import { held, stick } from '../../sewing/props';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf, sum, v } from '../../shape/vectors';

/**
 * Hangs a round rabbit's head from a bent wire in front of the stick, with ears, a face and a
 * tassel. The head's parts are measured from its middle, while the stick and the start of the wire
 * have places of their own.
 */
export default {
  triangles: 2000,
  shapes: () => {
    const light = stuff.on('white');
    const gold = stuff.on('gold');
    const dark = stuff.on('beadDeep');
    // Moving this point takes the head, ears, face, tassel and the wire's last point along. The
    // other wire points stay with the stick, so a large move also needs a new bend.
    const middle = v(0, -0.1, 0.1);
    const at = (x: number, y: number, z: number) => sum(middle, v(x, y, z));
    // The wire leaves just below the stick's end at 0.2 and stops 0.007 above the head. The inner
    // ears are smaller but sit 0.006 further forward, so they show in front of the white ones. The
    // eyes and nose lie close to the head's surface and stand out about halfway. The tassel begins
    // at -0.045, the head's lowest point.
    return held({
      cloth: Shape.join(
        stick(-0.08, 0.2, 0.0045, dark),
        wire([v(0, 0, 0.198), v(0, -0.06, 0.214), v(0, -0.1, 0.19), at(0, 0, 0.052)], 0.0018, gold),
        ball(middle, v(0.05, 0.046, 0.045), { picture: light, columns: 18, rows: 12 }),
        ...[1, -1].map((side) =>
          ball(at(side * 0.018, 0, 0.062), v(0.0095, 0.032, 0.0075), {
            picture: light,
            axes: axesOf(v(0, -1, 0), v(side * 0.25, 0, 1)),
          }),
        ),
        ...[1, -1].map((side) =>
          ball(at(side * 0.018, -0.006, 0.064), v(0.005, 0.022, 0.004), {
            picture: stuff.on('felt'),
            axes: axesOf(v(0, -1, 0), v(side * 0.25, 0, 1)),
          }),
        ),
        beads([at(0.018, -0.043, 0.01), at(-0.018, -0.043, 0.01)], 0.0048, dark),
        beads([at(0, -0.046, -0.004)], 0.0034, stuff.on('felt')),
        tube([at(0, 0, -0.045), at(0.002, 0, -0.075), at(0, 0, -0.11)], (along) => 0.003 + 0.005 * along, {
          rings: 7,
          sides: 7,
          picture: gold,
        }),
      ),
    });
  },
  picture: stuffPicture,
} satisfies Design;
