/** Three balloons on their strings. */
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { heart, plate, wire } from '../../sewing/metal';
import { FACE, held } from '../../sewing/props';
import { ball } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

export default {
  triangles: 1900,
  shapes: () => {
    const tops = [v(-0.044, 0, 0.31), v(0.078, 0.02, 0.27), v(0.022, -0.02, 0.41)];
    return held({
      gem: Shape.join(
        ball(tops[0]!, v(0.056, 0.056, 0.068), { picture: stuff.on('bead'), columns: 16, rows: 12 }),
        ball(tops[1]!, v(0.052, 0.052, 0.064), { picture: stuff.on('beadLight'), columns: 16, rows: 12 }),
        plate(heart, tops[2]!, FACE, 0.066, 0.036, stuff.on('beadDeep')),
      ),
      cloth: Shape.join(
        ...tops.map((top) =>
          wire(
            [v(0, 0, -0.06), v(0, 0, 0.05), top.clone().lerp(v(0, 0, 0.05), 0.45), sum(top, v(0, 0, -0.06))],
            0.0013,
            stuff.on('white'),
          ),
        ),
      ),
    });
  },
  picture: stuffPicture,
} satisfies Design;
