/** A close-fitting dress with a high collar, knots for buttons and a golden edge. */
import { onBust } from '../../doll/figure';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, soft } from '../../sewing/materials';
import { onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, scattered } from '../../sewing/swatches';
import { blouse, piping } from '../../sewing/tops';
import { flower, sheet, strip, tube } from '../../shape/forms';
import { curve, degrees, mix, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.55;
const cloth = new Swatches({ body: [512, 512], sleeve: [128, 128], gold: solid, flower: solid });
const radius = curve([0, 0.072], [0.14, 0.099], [0.3, 0.106], [0.6, 0.11], [1, 0.126]);

/** A collar that stands around the neck, open in front. */
const standingCollar = () => {
  const at = (off: number) => (u: number, down: number) => {
    const angle = mix(0.12, TURN - 0.12, u);
    const foot = onBust(angle, degrees(62), 0.006);
    const lean = 0.92 + off;
    return v(foot.x * mix(lean, 1, down), foot.y + 0.026 * (1 - down), (foot.z + 0.012) * mix(lean, 1, down) - 0.012);
  };
  const options = { columns: 24, rows: 3, picture: cloth.on('gold') };
  return Shape.join(
    sheet(at(0), { ...options, picture: cloth.on('sleeve') }),
    sheet(at(-0.03), { ...options, isTurned: true, line: 0 }),
  );
};

export default {
  bones: skirtBones(HEM, 0.12),
  triangles: 6000,
  shapes: () => {
    const knots = (
      [
        [0.012, 1.158],
        [0.036, 1.118],
        [0.056, 1.082],
      ] as const
    ).map(([x, y]) =>
      flower(onChest(x, y, 0.011), v(x * 4, 0.2, 1), 0.0072, {
        picture: cloth.on('gold'),
        heart: cloth.on('flower'),
      }),
    );
    const opening = (
      [
        [0.004, 1.168],
        [0.022, 1.14],
        [0.046, 1.112],
        [0.064, 1.07],
        [0.068, 1.03],
      ] as const
    ).map(([x, y]) => onChest(x, y, 0.0085));
    return {
      satin: Shape.join(
        // It reaches a little below the top of the skirt, so its picture does too: no flower is cut at the waist.
        blouse({ neck: 62, bottom: 0.935, picture: strip(cloth.on('body'), 0, 0.318), yoke: cloth.on('sleeve') }),
        sleeves({ to: 0.05, off: 0.008, flare: 0.008, picture: cloth.on('sleeve'), rows: 5 }),
        skirt({
          top: 0.945,
          bottom: HEM,
          radius,
          folds: 2,
          depth: () => 0,
          picture: strip(cloth.on('body'), 0.3, 1),
          columns: 44,
          rows: 14,
          flat: 0.82,
        }),
        Shape.join(
          standingCollar(),
          tube(opening, 0.0024, { rings: 12, sides: 4, picture: cloth.on('gold') }),
          ...knots,
        ).lead(trunkWeights),
        piping(63, 0.0026, cloth.on('gold')),
      ),
    };
  },
  picture: ({ deep, main, light, accent, trim }) =>
    cloth.draw(
      {
        body:
          fade(512, main, deep) +
          scattered(512, 490, 'blossom', 34, [20, 62], light, '#fff', trim) +
          bands(512, accent, [486, 6], [498, 14]),
        sleeve: fade(128, main, main) + bands(128, accent, [112, 16], [0, 8]),
        gold: metal(accent),
        flower: soft('#ffffff'),
      },
      1024,
    ),
} satisfies Design;
