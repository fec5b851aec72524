/** A round silk fan. */

import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, satin } from '../../sewing/materials';
import { circle, wire } from '../../sewing/metal';
import { FACE, held, stick } from '../../sewing/props';
import { fade, scattered } from '../../sewing/swatches';
import { sheet, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, v } from '../../shape/vectors';

const cloth = new Swatches({ silk: [256, 256], gold: solid, tassel: solid });

export default {
  triangles: 1200,
  shapes: () => {
    const middle = v(0, 0, 0.16);
    const disc = (side: number) => (u: number, down: number) =>
      along(middle, FACE, Math.sin(u * TURN) * down * 0.082, Math.cos(u * TURN) * down * 0.082, side * 0.0015);
    const flatly = (u: number, down: number) =>
      cloth.on('silk')(0.5 + Math.sin(u * TURN) * down * 0.5, 0.5 - Math.cos(u * TURN) * down * 0.5);
    const options = { columns: 28, rows: 3, picture: flatly };
    return held({
      cloth: Shape.join(
        sheet(disc(1), { ...options, isTurned: true }),
        sheet(disc(-1), options),
        wire(circle(middle, FACE, 0.083, 28), 0.0036, cloth.on('gold'), true),
        stick(-0.075, 0.085, 0.0048, cloth.on('gold')),
        tube([v(0, 0, -0.075), v(0.004, 0, -0.1), v(0, 0, -0.15)], (down) => 0.002 + 0.005 * down, {
          rings: 7,
          sides: 7,
          picture: cloth.on('tassel'),
        }),
      ),
    });
  },
  picture: ({ main, light, under, trim, accent, deep }) =>
    cloth.draw(
      {
        silk: fade(256, under, light) + scattered(256, 250, 'blossom', 9, [34, 74], main, '#fff', trim),
        gold: metal(accent),
        tassel: satin(deep),
      },
      256,
    ),
} satisfies Design;
