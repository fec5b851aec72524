/** A bride's veil under a row of little flowers. */
import { box, down, each, filled, moved } from '../../../art/svg';
import { HEAD } from '../../doll/bones';
import { Swatches, solid } from '../../file/Swatches';
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { soft } from '../../sewing/materials';
import { openLace, scattered } from '../../sewing/swatches';
import { flower, sheet } from '../../shape/forms';
import { curve, degrees, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ veil: [512, 512], flower: solid, heart: solid });

/** How far from the skull it lies, by degrees above the ears. Of all hairstyles only buns and tails come through. */
const off = curve([10, 0.27], [20, 0.255], [34, 0.21], [50, 0.188], [62, 0.172], [70, 0.155], [90, 0.13]);

/** How much room it leaves for a plait around the back of her head, in head heights. */
const PLAIT = 0.045;

export default {
  triangles: 2200,
  shapes: () => {
    const at = (u: number, down: number) => {
      const turn = mix(86, 274, u);
      const up = mix(66, 10, Math.min(1, down * 2.4));
      const x = Math.sin(degrees(turn));
      const z = Math.cos(degrees(turn));
      const plait = PLAIT * smooth(0, -0.7, z) * smooth(40, 20, up);
      const crown = over(turn, up, off(up) + plait);
      const share = smooth(0.3, 1, down);
      const far = mix(0.22 + plait * HEAD, 0.25, share) + 0.012 * Math.cos(u * 40) * share;
      return crown.lerp(v(x * far, mix(1.42, 0.72, (down - 0.3) / 0.7), -0.02 + z * far), smooth(0.26, 0.5, down));
    };
    const blossoms = Array.from({ length: 9 }, (_, i) => {
      const turn = -76 + i * 19;
      return flower(over(turn, 63 - 0.0016 * turn * turn, 0.16), way(turn, 40), i % 2 ? 0.015 : 0.021, {
        picture: cloth.on('flower'),
        heart: cloth.on('heart'),
      });
    });
    return { cloth: Shape.join(...blossoms), sheer: sheet(at, { columns: 40, rows: 16, picture: cloth.on('veil') }) };
  },
  picture: ({ main, light, under, accent }) =>
    cloth.drawLayer(
      {
        veil:
          filled(512, 484, down(`${light}/.35`, `${light}/.3`, `${main}/.75`)) +
          scattered(512, 480, 'spark', 46, [10, 24], '#fff') +
          // Its hem is visible in front of any room.
          each([0, 503], (x) => box(x, 0, 9, 484, 0, { fill: '#fff' })) +
          moved(0, 478, openLace(512, 34, 22, light)),
        flower: soft(under),
        heart: soft(accent),
      },
      512,
    ),
} satisfies Design;
