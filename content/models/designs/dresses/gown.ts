/** A ball gown: four ruffled tiers under a skirt that is open in front. */
import { box, each } from '../../../art/svg';
import { radiusOf } from '../../doll/figure';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, stone } from '../../sewing/materials';
import { backBow, dipped, hemLace, hug, onChest, puffs, type Skirt, skirt, sweetheart } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bands, bodice, fade, hollow, lace, openLace, scattered, sleeve } from '../../sewing/swatches';
import { bow, gem, sheet } from '../../shape/forms';
import { curve, mix, smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.02;
/** How far the lace hangs below each tier. */
const LACE = 0.03;
const cloth = new Swatches({
  over: [1024, 400],
  bodice: [512, 256],
  tier: [256, 256],
  lace: [256, 128],
  sleeve: [256, 128],
  trim: solid,
  gem: solid,
});
const radius = curve([0, 0.064], [0.06, 0.1], [0.16, 0.158], [0.32, 0.212], [0.55, 0.262], [0.8, 0.3], [1, 0.322]);
const height = (down: number) => mix(0.942, HEM, down);

const tiers = (
  [
    [0, 0.27, 12],
    [0.22, 0.51, 14],
    [0.46, 0.76, 16],
    [0.71, 1, 18],
  ] as const
).map(
  ([from, to, folds], i): Skirt => ({
    top: height(from),
    bottom: height(to) + LACE * 0.6,
    radius: (down) =>
      radius(mix(from, to, down)) * 0.955 +
      (i ? 0.014 : 0.006) * Math.sin(Math.min(1, down * 1.6) * (Math.PI / 2)) +
      0.008 * down ** 2,
    folds,
    turn: i,
    depth: (down) => (0.007 + 0.003 * i) * smooth(0.1, 1, down),
    isTier: i > 0,
    picture: cloth.on('tier'),
    repeats: folds,
    columns: folds * 4,
    rows: 5,
    lining: 0.25,
    hem: HEM,
  }),
);

/** One edge of the open skirt is at u = 0, on the doll's left; the other is at u = 1. */
const overAt = (u: number, down: number, inside = 0) => {
  const open = mix(0.3, 0.62, smooth(0, 1, down));
  const angle = mix(open, TURN - open, u);
  const fold = Math.cos(12 * angle + 0.35 * Math.sin(angle * 2));
  const fit = smooth(0, 0.075, down);
  const waist = radiusOf(angle, 0.942, 0.007) + 0.004 + 0.3 * down;
  const far =
    mix(waist, radius(down * 0.8) * 0.995 + 0.026 + 0.012 * down, fit) + 0.02 * smooth(0.08, 1, down) * fold - inside;
  const low = 0.235 + 0.03 * Math.abs(Math.cos(6 * angle + 0.3)) - 0.02 * Math.cos(angle);
  return v(Math.sin(angle) * far, mix(0.944, low, down), Math.cos(angle) * far * mix(1, 0.92, fit));
};

export default {
  triangles: 8600,
  bones: skirtBones(HEM, 0.3),
  shapes: () => {
    const trim = cloth.on('trim');
    const options = { columns: 84, picture: cloth.on('over') };
    const bows = [0.3, 0.62, 0.95].flatMap((down) =>
      [1, -1].map((side) => {
        const edge = overAt(0, down);
        return bow(v(side * edge.x, edge.y, edge.z + 0.004), v(side * 0.5, 0.12, 1), 0.03 + 0.012 * down, {
          tails: 0.5,
          picture: trim,
        });
      }),
    );
    const jewel = { picture: cloth.on('gem') };
    const jewels = hangFromHips(
      Shape.join(
        gem(onChest(0, 1.085, 0.008), v(0, 0.1, 1), 0.0115, { ...jewel, tall: 1.25 }),
        gem(onChest(0.021, 1.093, 0.008), v(0.17, 0.1, 1), 0.006, jewel),
        gem(onChest(-0.021, 1.093, 0.008), v(-0.17, 0.1, 1), 0.006, jewel),
        gem(onChest(0, 0.932, 0.014), v(0, 0, 1), 0.01, jewel),
        hug({ top: dipped(0.957, 0.016), bottom: dipped(0.934, 0.02), off: 0.01, full: 0.004, rows: 3, picture: trim }),
        backBow(0.085, 1.5, { picture: trim }),
      ),
      HEM,
    );
    return {
      cloth: Shape.join(...tiers.map(skirt)),
      satin: Shape.join(
        hug({ top: sweetheart(1.098), bottom: dipped(0.935, 0.02), picture: cloth.on('bodice') }),
        puffs({ from: 0.008, to: 0.07, radius: 0.052, drop: 0.01, picture: cloth.on('sleeve') }),
        hangFromHips(
          Shape.join(
            sheet(overAt, { ...options, rows: 12 }),
            sheet((u, down) => overAt(u, down, 0.003), { ...options, rows: 8, isTurned: true, line: 0 }),
            ...bows,
          ),
          HEM,
        ),
        jewels,
      ),
      lace: Shape.join(...tiers.map((tier) => hemLace(tier, cloth.on('lace'), LACE))),
    };
  },
  picture: (colors) => {
    const { deep, main, light, under, underDeep, accent } = colors;
    return cloth.drawLayer(
      {
        over:
          fade(400, deep, main, light) +
          scattered(1024, 380, 'spark', 90, [6, 20], '#fff', accent) +
          bands(1024, accent, [372, 5], [383, 17]) +
          each([0, 1006], (x) => box(x, 0, 18, 400, 0, { fill: accent })),
        bodice: bodice(colors),
        tier:
          fade(256, under, underDeep) +
          scattered(256, 150, 'spark', 5, [16, 28], '#fff') +
          lace(256, 214, 42, underDeep, true) +
          bands(256, '#fff', [214, 20]) +
          hollow(256, 256, underDeep) +
          bands(256, accent, [232, 24]),
        sleeve: sleeve(colors),
        trim: metal(accent),
        gem: stone(light),
        lace: openLace(256, 128, 3, underDeep),
      },
      1024,
    );
  },
} satisfies Design;
