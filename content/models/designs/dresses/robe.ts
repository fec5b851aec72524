/** A fluffy bathrobe with a belt, for skincare and lazy mornings. */
import { each, path } from '../../../art/svg';
import { onBust } from '../../doll/figure';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { soft } from '../../sewing/materials';
import { hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, printed } from '../../sewing/swatches';
import { blouse, necklines } from '../../sewing/tops';
import { bow, strip, tube } from '../../shape/forms';
import { degrees, mix } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.5;
const cloth = new Swatches({ robe: [512, 384], sleeve: [256, 256], band: solid, belt: solid });

/** A plush roll from behind the neck over the chest to the other side of the belt. */
const lapel = (side: 1 | -1, off: number) => {
  const aroundNeck = [3.3, 2.8, 2.2, 1.6, 1.1].map((angle) => onBust(side * angle, degrees(60), off));
  const shoulder = [0.8, 0.55].map((angle, i) => onBust(side * angle, degrees(52 - i * 14), off));
  const chest = (
    [
      [0.02, 1.085],
      [-0.012, 1.052],
      [-0.032, 1.005],
      [-0.04, 0.962],
    ] as const
  ).map(([x, y]) => onChest(side * x, y, off));
  return tube([...aroundNeck, ...shoulder, ...chest], 0.0125, {
    rings: 34,
    sides: 7,
    picture: cloth.on('band'),
  }).lead(trunkWeights);
};
const pocket = (x: number, color: string) =>
  path(`M${x},176 h54 v54 q0,16 -16,16 h-22 q-16,0 -16,-16z`, { fill: color }) +
  path(`M${x},180 h54`, { stroke: '#fff', 'stroke-width': 14 });

export default {
  bones: skirtBones(HEM, 0.16),
  triangles: 5000,
  shapes: () => ({
    cloth: Shape.join(
      blouse({ neck: necklines.deep, picture: strip(cloth.on('robe'), 0, 0.25), off: 0.009 }),
      sleeves({ to: 0.25, off: 0.008, flare: 0.017, picture: cloth.on('sleeve') }),
      lapel(1, 0.012),
      lapel(-1, 0.016),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.094, 0.162, down ** 0.8),
        folds: 6,
        depth: (down) => 0.006 * down,
        picture: strip(cloth.on('robe'), 0.25, 1),
        columns: 48,
      }),
      hug({ top: 0.962, bottom: 0.934, off: 0.0145, full: 0.003, rows: 2, picture: cloth.on('belt') }),
      bow(onChest(0, 0.948, 0.022), v(0, 0.1, 1), 0.042, { tails: 2.6, picture: cloth.on('belt') }).lead(trunkWeights),
    ),
  }),
  picture: ({ deep, main, light }) =>
    cloth.draw({
      // The edge that lies over the other one, and two pockets.
      robe:
        fade(384, light, main) +
        printed(512, 384, 'dot', 7, 24, light) +
        bands(512, '#fff', [362, 22]) +
        path('M25,96 V384', { stroke: '#fff', 'stroke-width': 15 }) +
        each([44, 414], (x) => pocket(x, light)),
      sleeve: fade(256, light, main) + printed(256, 256, 'dot', 7, 24, light) + bands(256, '#fff', [198, 58]),
      band: soft('#ffffff'),
      belt: soft(deep),
    }),
} satisfies Design;
