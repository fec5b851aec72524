/** A fluffy bathrobe with a belt, for skincare and lazy mornings. */

import { onBust } from '../../doll/figure';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fur } from '../../sewing/fur';
import { satin, soft } from '../../sewing/materials';
import { hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, printed } from '../../sewing/swatches';
import { blouse, necklines } from '../../sewing/tops';
import { bow } from '../../shape/forms';
import { degrees, mix } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.5;
const cloth = new Swatches({ robe: [512, 384], sleeve: [256, 256], band: solid, belt: solid });

export default {
  bones: skirtBones(HEM, 0.16),
  triangles: 5000,
  shapes: () => ({
    cloth: Shape.join(
      blouse({ neck: necklines.deep, picture: (u, down) => cloth.on('robe')(u, down * 0.25), off: 0.009 }),
      sleeves({ to: 0.25, off: 0.008, flare: 0.017, picture: cloth.on('sleeve') }),
      fur((angle) => onBust(angle, degrees(necklines.deep(angle)), 0.011), 0.0135, cloth.on('band'), 32).lead(
        trunkWeights,
      ),
      skirt({
        cling: 0.8,
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.094, 0.162, down ** 0.8),
        folds: 6,
        depth: (down) => 0.006 * down,
        picture: (u, down) => cloth.on('robe')(u, 0.25 + down * 0.75),
        columns: 48,
        rows: 10,
      }),
      hug({ top: () => 0.962, bottom: () => 0.934, off: 0.0145, full: 0.003, rows: 2, picture: cloth.on('belt') }),
      bow(onChest(0, 0.948, 0.022), v(0, 0.1, 1), 0.045, { tails: 1.5, picture: cloth.on('belt') }).lead(trunkWeights),
    ),
  }),
  picture: ({ main, light, under }) =>
    cloth.draw({
      robe: fade(384, under, light) + printed(512, 384, 'heart', 20, 62, '#fff', main) + bands(512, '#fff', [362, 22]),
      sleeve:
        fade(256, under, light) + printed(256, 256, 'heart', 20, 62, '#fff', main) + bands(256, '#fff', [222, 34]),
      band: soft('#ffffff'),
      belt: satin(main),
    }),
} satisfies Design;
