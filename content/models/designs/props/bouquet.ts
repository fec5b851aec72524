/** Flowers in paper. */
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { held } from '../../sewing/props';
import { ball, bow, flower, sheet } from '../../shape/forms';
import { curve, seeded, TURN } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

/** Around the paper, from its top down. In the middle it is so narrow that her fingers reach around it. */
const radius = curve([0, 0.082], [0.2, 0.05], [0.45, 0.014], [0.55, 0.009], [0.8, 0.009], [1, 0.02]);

/**
 * The mesh comes from shapes and the colours from the shared stuffPicture, so the swatch names
 * given to stuff.on here must exist in that shared set.
 */
export default {
  triangles: 1900,
  shapes: () => {
    // Drawn from once per blossom, in index order, so another draw placed before the blossoms
    // would shift their heights.
    const random = seeded(5);
    // Six soft folds widen and narrow the paper by 5%, and z falls from 0.13 to -0.07. Side 1 lies
    // 0.002 further in, which must stay below the narrowest radius: 0.009 * 0.95 - 0.002 still
    // leaves about 0.0066.
    const paper = (side: number) => (u: number, down: number) => {
      const far = radius(down) * (1 + 0.05 * Math.cos(u * TURN * 6)) - side * 0.002;
      return v(Math.cos(u * TURN) * far, Math.sin(u * TURN) * far, 0.13 - 0.2 * down);
    };
    // Steps of 2.4 radians with a square root for the distance spread the blossoms evenly without
    // rows. The first sits in the centre. The last is about 0.057 out and 0.029 lower, which
    // rounds the bouquet, and it leans outwards by about 27 degrees.
    const blossoms = Array.from({ length: 9 }, (_, i) => {
      const angle = i * 2.4;
      const far = 0.02 * Math.sqrt(i);
      const place = v(Math.cos(angle) * far, Math.sin(angle) * far, 0.15 - far * far * 9 + random() * 0.01);
      return flower(place, v(place.x * 9, place.y * 9, 1), 0.026, {
        picture: stuff.on(i % 3 ? 'felt' : 'white'),
        heart: stuff.on('gold'),
      });
    });
    // At 0.075 from the axis the leaves stay just inside the paper's rim. The two directions for
    // the axes are at right angles, since their dot product is -1 + 1.
    const leaves = ringOf(8, (angle) =>
      ball(v(Math.cos(angle) * 0.075, Math.sin(angle) * 0.075, 0.125), v(0.011, 0.024, 0.004), {
        picture: stuff.on('leaf'),
        axes: axesOf(v(-Math.cos(angle), -Math.sin(angle), 1), v(Math.cos(angle), Math.sin(angle), 1)),
        columns: 6,
        rows: 3,
      }),
    );
    const options = { columns: 18, rows: 10, picture: stuff.on('white') };
    return held({
      cloth: Shape.join(
        sheet(paper(0), options),
        sheet(paper(1), { ...options, isTurned: true, line: 0 }),
        ...leaves,
        ...blossoms,
        bow(v(-0.014, -0.006, 0.046), v(-1, -0.4, 0), 0.027, { tails: 0, up: v(0, 0, 1), picture: stuff.on('gold') }),
      ),
    });
  },
  picture: stuffPicture,
} satisfies Design;
