/** A bow as large as wings, with long ends. */
import { HEART } from '../../../art/motifs';
import { each, group, path } from '../../../art/svg';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin } from '../../sewing/materials';
import { bands, fade, motifs } from '../../sewing/swatches';
import { beating, wingBones } from '../../sewing/wings';
import { bow, ribbon } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds a large bow with two long ribbon ends, worn as wings, and draws its cloth. `cloth`
 * reserves three named swatches; the shapes point at them through `cloth.on`, and `picture` fills
 * them under the same names. The joined shape is then split between a left and a right bone.
 */
const cloth = new Swatches({ loop: [256, 256], end: [64, 512], knot: solid });

/**
 * Half of a loop's picture is its front, drawn lying on its side and much too low: these hearts are upright and whole.
 */
const hearts = each(
  [
    [66, 96, 40],
    [44, 152, 52],
    [88, 160, 52],
    [62, 212, 44],
  ],
  ([x, y, size]) =>
    each([x, x + 128], (across) =>
      group(
        { transform: `translate(${across} ${y}) scale(0.34 1) rotate(-90) scale(${size / 100})` },
        path(HEART, { fill: '#fff' }),
      ),
    ),
);

export default {
  bones: wingBones,
  animator: beating(3, 4),
  triangles: 1500,
  shapes: () => {
    // The points run down and outwards from beside the knot, and `side` mirrors them. The ribbon's
    // width value grows from 0.05 to 0.08.
    const end = (side: 1 | -1) =>
      ribbon(
        [v(side * 0.02, 1.06, -0.1), v(side * 0.09, 0.9, -0.2), v(side * 0.13, 0.7, -0.25), v(side * 0.2, 0.48, -0.27)],
        v(0, 0, -1),
        (out) => 0.05 + 0.03 * out,
        { rows: 16, picture: cloth.on('end') },
      );
    // The bow's own tails are set to 0, since the two long ends take their place.
    const whole = Shape.join(
      bow(v(0, 1.08, -0.11), v(0, 0.05, -1), 0.25, { tails: 0, picture: cloth.on('loop'), knot: cloth.on('knot') }),
      end(1),
      end(-1),
    );
    // Full weight goes to one bone by the sign of x, without blending at the middle. Points at
    // exactly x = 0 go with `yi_R`.
    return { satin: whole.lead(({ x }) => [[x > 0 ? 'yi_L' : 'yi_R', 1]]) };
  },
  // The end's hearts are 90 apart and stop at 420, which leaves room for the white band at 484.
  picture: ({ main, deep, light }) =>
    cloth.draw(
      {
        loop: fade(256, deep, main, light, main) + hearts,
        end:
          fade(512, main, light, main) +
          each([60, 150, 240, 330, 420], (y) => motifs.heart(32, y, 34, '#fff')) +
          bands(64, '#fff', [484, 10]),
        knot: satin(main),
      },
      384,
    ),
} satisfies Design;
