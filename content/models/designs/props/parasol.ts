/** A parasol with scallops. */
import { path } from '../../../art/svg';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal } from '../../sewing/materials';
import { held, stick } from '../../sewing/props';
import { fade, lace, motifs, openLace } from '../../sewing/swatches';
import { ball, sheet } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds a domed canopy with a lining, a lace frill at its rim and a stick with a knob at both
 * ends. The frill takes its start from the canopy's own formula, so changing the dome moves the
 * lace with it.
 */
const cloth = new Swatches({ silk: [128, 256], lace: [128, 64], gold: solid });

export default {
  triangles: 2000,
  shapes: () => {
    // The dome falls from 0.55 at the tip to about 0.40 at the rim. The cosine peaks eight times
    // in a turn, which gives eight ribs; between them the cloth draws in by up to 4.5% and sags by
    // 0.012. off lowers the whole surface for the lining.
    const at = (off: number) => (u: number, down: number) => {
      const rib = Math.abs(Math.cos(u * TURN * 4));
      const far = 0.26 * Math.sin(down * 1.35) * (0.955 + 0.045 * rib);
      return v(
        Math.cos(u * TURN) * far,
        Math.sin(u * TURN) * far,
        0.55 - 0.19 * (1 - Math.cos(down * 1.35)) - off - 0.012 * (1 - rib) * down,
      );
    };
    // Starts 0.002 above the rim so that no gap shows, then flares by 2% and ends 0.028 below it,
    // following the scallops.
    const edge = (u: number, down: number) => {
      const rim = at(0)(u, 1);
      return v(rim.x * (1 + 0.02 * down), rim.y * (1 + 0.02 * down), rim.z + 0.002 - 0.03 * down);
    };
    // Eight repeats give one picture to a panel, and 48 columns give it six, so ribs and hollows
    // both fall on columns. Keep the columns a multiple of 16.
    const options = { columns: 48, rows: 7, picture: cloth.on('silk'), repeats: 8 };
    return held({
      cloth: Shape.join(
        sheet(at(0), options),
        sheet(at(0.0025), { ...options, isTurned: true, line: 0 }),
        stick(-0.11, 0.57, 0.004, cloth.on('gold')),
        ball(v(0, 0, -0.113), 0.0095, { picture: cloth.on('gold') }),
        ball(v(0, 0, 0.575), 0.0085, { picture: cloth.on('gold') }),
      ),
      frill: sheet(edge, { columns: 48, rows: 2, picture: cloth.on('lace'), repeats: 16 }),
    });
  },
  // The line at x = 0 lies on the seam between repeats, which is where the ribs are.
  picture: ({ main, light, accent, deep }) =>
    cloth.drawLayer(
      {
        silk:
          fade(256, main, light) +
          motifs.blossom(64, 150, 46, '#fff') +
          lace(128, 240, 32, main) +
          path('M0,0 V256', { stroke: deep, 'stroke-width': 4 }),
        gold: metal(accent),
        lace: openLace(128, 64, 2, light),
      },
      256,
    ),
} satisfies Design;
