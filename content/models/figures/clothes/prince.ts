/** A prince: white coat with gold, dark trousers, tall boots. */
import { box, each } from '../../../art/svg';
import { bodyWeights, trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, satin } from '../../sewing/materials';
import { hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { bootUpper, shaft, sole } from '../../sewing/shoes';
import { bands, fade, motifs } from '../../sewing/swatches';
import { jacket, piping } from '../../sewing/tops';
import { trousers } from '../../sewing/trousers';
import { ball, tube } from '../../shape/forms';
import { mix } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds a coat with tails, trousers and boots, and paints the swatches they share. `shapes` joins
 * pieces that already carry their weights with pieces that get them in the last step, and
 * `picture` draws each swatch named here in the figure's colours. The gold swatch serves buttons,
 * piping, belt, shoulders and soles alike, so a change to it shows on all of them.
 */
const cloth = new Swatches({
  coat: [512, 200],
  tails: [256, 128],
  sleeve: [128, 256],
  trousers: [64, 256],
  boot: [64, 128],
  gold: solid,
  sash: solid,
});

export default {
  shapes: async () => {
    const gold = cloth.on('gold');
    const boot = cloth.on('boot');
    const shoe = Shape.join(
      await bootUpper(boot, 0.007),
      shaft(0.066, 0.34, 0.011, { picture: boot }),
      await sole({ picture: gold, heel: 0.014, thick: 0.007 }),
    );
    // Five points slant across the chest. `i / 4` runs from 0 to 1, so the height falls from 1.14
    // through 1.0525 in the middle to 0.965.
    const sash = [0.075, 0.045, 0.015, -0.02, -0.055].map((x, i) => onChest(x, mix(1.14, 0.965, i / 4), 0.0135));
    // The shoulder pieces follow `bodyWeights`, but buttons and sash follow `trunkWeights`; each
    // group is led before the join so that it keeps its own. The belt, from 0.955 to 0.932, covers
    // the top of the tails at 0.935.
    const coat = Shape.join(
      jacket({ neck: 66, bottom: 0.93, off: 0.011, picture: cloth.on('coat') }),
      piping(66, 0.006, gold, 0.012),
      sleeves({ to: 0.3, off: 0.01, picture: cloth.on('sleeve') }),
      ...[1, -1].map((side) =>
        ball(v(side * 0.112, 1.178, -0.006), v(0.03, 0.0075, 0.026), { picture: gold, rows: 5 }).lead(bodyWeights),
      ),
      Shape.join(
        ...[1.09, 1.05, 1.01, 0.97].flatMap((y) =>
          [1, -1].map((side) => ball(onChest(side * 0.018, y, 0.0125), 0.0048, { picture: gold, columns: 7, rows: 5 })),
        ),
        tube(sash, 0.009, { rings: 12, sides: 5, picture: cloth.on('sash') }),
      ).lead(trunkWeights),
      hug({ top: 0.955, bottom: 0.932, off: 0.014, rows: 2, picture: gold }),
    );
    const tails = skirt({
      top: 0.935,
      // At angle 0 the sine is 0 and the hem is at 0.79; half a turn on it is 1 and the hem drops
      // to 0.72. After a full turn it is back at 0.79, so the edge closes without a step.
      bottom: (angle) => mix(0.79, 0.72, Math.abs(Math.sin(angle / 2))),
      radius: (down) => mix(0.1, 0.128, down),
      folds: 6,
      // No folds at the waist, where the belt lies over the cloth, and the full 0.004 at the hem.
      depth: (down) => 0.004 * down,
      picture: cloth.on('tails'),
      columns: 40,
      rows: 5,
    });
    return {
      cloth: Shape.join(
        coat,
        tails.lead(trunkWeights),
        await trousers({ bottom: 0.3, picture: cloth.on('trousers') }),
        shoe.withTwin().lead(bodyWeights),
      ),
    };
  },
  // The middle stripe is 8 wide from 252 to 260, so it is centred on the 512 wide swatch.
  picture: ({ main, deep, light, accent }) =>
    cloth.draw({
      coat:
        fade(200, '#ffffff', '#f2ecff') +
        each([0, 252, 508], (x) => box(x, 0, 8, 200, 0, { fill: accent })) +
        motifs.star(90, 60, 34, accent),
      tails: fade(128, '#f2ecff', light) + bands(256, accent, [112, 9]),
      sleeve: fade(256, '#ffffff', '#f2ecff') + bands(128, accent, [204, 6], [218, 6]) + bands(128, main, [228, 28]),
      trousers: fade(256, main, deep),
      boot: fade(128, '#5e4f8c', '#3c3260') + bands(64, accent, [0, 9]),
      gold: metal(accent),
      sash: satin(main),
    }),
} satisfies Design;
