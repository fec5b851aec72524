/** A bow as large as wings, with long ends. */
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { bands, fade, printed } from '../../sewing/swatches';
import { beating, wingBones } from '../../sewing/wings';
import { bow, ribbon } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ silk: [256, 256] });

export default {
  bones: wingBones,
  animator: beating(3, 4),
  triangles: 1300,
  shapes: () => {
    const picture = cloth.on('silk');
    const end = (side: 1 | -1) =>
      ribbon(
        [v(side * 0.02, 1.06, -0.1), v(side * 0.09, 0.9, -0.2), v(side * 0.13, 0.7, -0.25), v(side * 0.2, 0.48, -0.27)],
        v(0, 0, -1),
        (out) => 0.05 + 0.03 * out,
        { rows: 12, picture },
      );
    const whole = Shape.join(bow(v(0, 1.08, -0.11), v(0, 0.05, -1), 0.25, { tails: 0, picture }), end(1), end(-1));
    return { satin: whole.lead(({ x }) => [[x > 0 ? 'yi_L' : 'yi_R', 1]]) };
  },
  picture: ({ main, deep, light }) =>
    cloth.draw(
      {
        silk: fade(256, light, main, deep) + printed(256, 256, 'heart', 26, 70, '#fff') + bands(256, '#fff', [236, 8]),
      },
      256,
    ),
} satisfies Design;
