/** A pinafore with pockets over a striped shirt. */
import { path, times } from '../../../art/svg';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, satin } from '../../sewing/materials';
import { hug, onChest, skirt, sleeves, straps } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, flat, motifs } from '../../sewing/swatches';
import { blouse, fromFront, necklines } from '../../sewing/tops';
import { ball } from '../../shape/forms';
import { mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';

const HEM = 0.61;
const cloth = new Swatches({
  skirt: [1024, 256],
  shirt: [512, 200],
  bib: [512, 128],
  sleeve: [128, 128],
  band: solid,
  button: solid,
});

const shirtStripes = (width: number, height: number, color: string) =>
  flat('#ffffff') + times(Math.ceil(height / 26), (i) => bands(width, color, [i * 26, 11]));

const stitches = { stroke: '#fff', 'stroke-width': 3.5, 'stroke-dasharray': '10 8' };
/** A pocket with a heart, its middle at x. */
const pocket = (x: number, light: string, accent: string) =>
  path(`M${x - 50},50 h100 v58 q0,34 -50,40 q-50,-6 -50,-40Z`, {
    fill: light,
    ...stitches,
    'stroke-width': 4,
    'stroke-dasharray': '9 7',
  }) + motifs.heart(x, 96, 40, accent);

export default {
  bones: skirtBones(HEM, 0.18),
  triangles: 6000,
  shapes: () => ({
    cloth: Shape.join(
      blouse({ neck: necklines.round, picture: cloth.on('shirt') }),
      sleeves({ to: 0.085, off: 0.009, flare: 0.006, picture: cloth.on('sleeve'), rows: 6 }),
      hug({
        top: (angle) => mix(1.098, 0.985, smooth(0.62, 0.78, fromFront(angle))),
        bottom: 0.935,
        off: 0.0105,
        picture: cloth.on('bib'),
      }),
      straps({
        aside: 0.036,
        shoulder: 0.072,
        width: 0.015,
        low: -4,
        back: 68,
        off: 0.0115,
        picture: cloth.on('band'),
      }),
      Shape.join(
        ...[1, -1].map((side) => ball(onChest(side * 0.036, 1.088, 0.013), 0.0062, { picture: cloth.on('button') })),
      ).lead(trunkWeights),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.092, 0.186, down ** 0.85),
        folds: 10,
        depth: (down) => 0.008 * smooth(0.2, 1, down),
        picture: cloth.on('skirt'),
        columns: 60,
        rows: 8,
      }),
      hug({ top: 0.956, bottom: 0.936, off: 0.0125, rows: 2, picture: cloth.on('band') }),
    ),
  }),
  picture: ({ deep, main, light, accent }) =>
    cloth.draw(
      {
        skirt:
          fade(256, deep, main) +
          pocket(148, main, accent) +
          pocket(876, main, accent) +
          path('M0,226 H1024 M0,238 H1024', { ...stitches, 'stroke-dasharray': '12 9', opacity: 0.9 }),
        shirt: shirtStripes(512, 200, light),
        bib:
          fade(128, main, deep) +
          path('M0,10 H512', stitches) +
          motifs.star(0, 66, 46, accent) +
          motifs.star(512, 66, 46, accent),
        sleeve: shirtStripes(128, 128, light) + bands(128, deep, [110, 18]),
        band: satin(deep),
        button: lacquer(accent),
      },
      1024,
    ),
} satisfies Design;
