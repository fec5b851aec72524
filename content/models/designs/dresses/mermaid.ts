/** A mermaid's gown: scales to the knee, then a wide fin. */
import { contour, each, path } from '../../../art/svg';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, pearl } from '../../sewing/materials';
import { hug, onChest, skirt, sweetheart } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { fade, scales, scattered } from '../../sewing/swatches';
import { ball, sheet, strip } from '../../shape/forms';
import { curve, smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { sum, times, v } from '../../shape/vectors';

const HEM = 0.03;
const cloth = new Swatches({ body: [512, 512], fin: [256, 384], shell: solid, pearl: solid });
const radius = curve([0, 0.075], [0.1, 0.1], [0.25, 0.11], [0.5, 0.113], [0.68, 0.125], [0.86, 0.18], [1, 0.25]);

const SHELL = 0.033;
/** A fan with ribs. */
function shell(x: number): Shape {
  const middle = onChest(x, 1.088, 0.007);
  const at = (u: number, down: number) => {
    const angle = (u - 0.5) * Math.PI * 1.15;
    const far = (1 - down) * SHELL * (1 + 0.05 * Math.cos(u * TURN * 6));
    const out = 0.006 * Math.sin(Math.PI * (1 - down) * 0.9) + 0.0016 * Math.cos(u * TURN * 6) * (1 - down);
    return sum(
      middle,
      v(Math.sin(angle) * far, Math.cos(angle) * far - SHELL * 0.55, 0),
      times(v(x * 6, 0.1, 1).normalize(), out + 0.002),
    );
  };
  return sheet(at, { columns: 18, rows: 4, picture: cloth.on('shell') });
}

export default {
  bones: skirtBones(HEM, 0.12),
  triangles: 7500,
  shapes: () => ({
    satin: Shape.join(
      hug({ top: sweetheart(1.092), bottom: 0.935, picture: strip(cloth.on('body'), 0, 0.214) }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius,
        folds: 10,
        depth: (down) => 0.03 * smooth(0.74, 1, down),
        picture: (u, down) => cloth.on('body')(u, down < 0.74 ? 0.2 + down * 1.08 : 1),
        columns: 60,
        rows: 20,
        lining: 0.2,
        flat: 1,
      }),
      skirt({
        top: 0.3,
        bottom: HEM - 0.01,
        isTier: true,
        radius: (down) => radius(0.7 + 0.3 * down) + 0.007 + 0.02 * down,
        folds: 10,
        depth: (down) => 0.034 * smooth(0.15, 1, down),
        picture: cloth.on('fin'),
        repeats: 10,
        columns: 80,
        rows: 8,
        flat: 1,
        hem: HEM,
      }),
      Shape.join(
        shell(0.034),
        shell(-0.034),
        ...[-2, -1, 0, 1, 2].map((i) =>
          ball(onChest(i * 0.011, 1.068 - 0.002 * Math.abs(i), 0.012), i ? 0.0042 : 0.0065, {
            picture: cloth.on('pearl'),
          }),
        ),
      ).lead(trunkWeights),
    ),
  }),
  picture: ({ deep, main, light, under, underDeep, accent }) =>
    cloth.draw({
      // Fifteen scales in three colours: so each row closes in front.
      body:
        fade(512, deep, main) +
        scales(512, 512, 512 / 15, deep, main, light) +
        fade(512, '#fff/0', '#fff/0', `${light}/.5`),
      fin:
        fade(384, light, underDeep, under) +
        each([40, 90, 128, 166, 216], (x) =>
          path(`M128,0 Q${(x + 128) / 2},190 ${x},384`, contour('#fff', 5, { opacity: 0.75 })),
        ) +
        scattered(256, 340, 'spark', 9, [14, 26], '#fff'),
      shell: lacquer(accent),
      pearl: pearl('#fffaf4'),
    }),
} satisfies Design;
