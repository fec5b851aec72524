/** A straw hat with a ribbon. */
import { Euler } from 'three';
import { times } from '../../../art/svg';
import { fromHead } from '../../doll/head';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin, soft } from '../../sewing/materials';
import { bands, fade } from '../../sewing/swatches';
import { tilted } from '../../sewing/tilted';
import { bow, flower, sheet } from '../../shape/forms';
import { curve, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ straw: [256, 256], ribbon: solid, flower: solid, heart: solid });
// From the middle of its top over the crown to the rim.
const radius = curve([0, 0.001], [0.2, 0.103], [0.34, 0.14], [0.5, 0.168], [0.62, 0.187], [1, 0.285]);
const height = curve([0, 0.1], [0.2, 0.094], [0.34, 0.072], [0.5, 0.012], [0.62, -0.004], [1, -0.03]);

export default {
  triangles: 2200,
  shapes: () => {
    const at = (off: number) => (u: number, down: number) => {
      const angle = u * TURN;
      const wave = 0.012 * Math.sin(angle * 3) * Math.max(0, down - 0.6) * 2.5;
      return v(
        Math.sin(angle) * (radius(down) - off),
        height(down) + wave - off * 0.4,
        Math.cos(angle) * (radius(down) - off) * 0.98,
      );
    };
    const straw = { columns: 36, picture: cloth.on('straw') };
    const whole = Shape.join(
      sheet(at(0), { ...straw, rows: 14 }),
      sheet((u, down) => at(0.002)(u, 1 - down * 0.42), { ...straw, rows: 5, line: 0 }),
      sheet((u, down) => at(-0.0035)(u, 0.42 + down * 0.1), { columns: 36, rows: 2, picture: cloth.on('ribbon') }),
      bow(v(0.124, 0.046, 0.116), v(0.8, 0.1, 0.8), 0.05, { tails: 0.48, picture: cloth.on('ribbon') }),
      flower(v(0.085, 0.05, 0.148), v(0.4, 0.2, 1), 0.02, { picture: cloth.on('flower'), heart: cloth.on('heart') }),
    );
    return { cloth: tilted(whole, new Euler(-0.16, 0, -0.06), fromHead(0, 0.95, -0.1)) };
  },
  picture: ({ main, trim, accent }) =>
    cloth.draw(
      {
        straw: fade(256, '#f8dfa0', '#f2cc84') + times(16, (i) => bands(256, '#e2b468', [i * 16, 3])),
        ribbon: satin(main),
        flower: soft(trim),
        heart: soft(accent),
      },
      256,
    ),
} satisfies Design;
