/** A small astronaut: a padded white suit with coloured seams, a ring for the helmet, and a pack on the back. */
import { bodyWeights, trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, metal, satin, soft } from '../../sewing/materials';
import { hug, onChest, sleeves } from '../../sewing/pieces';
import { bootUpper, shaft, sole } from '../../sewing/shoes';
import { bands, fade, motifs } from '../../sewing/swatches';
import { jacket, piping } from '../../sewing/tops';
import { trousers } from '../../sewing/trousers';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds an outfit's mesh and its texture around one table of swatches. `shapes` asks `cloth.on`
 * for the swatch that a piece wears, and `picture` hands `cloth.draw` a drawing under each name in
 * the table, so a renamed swatch has to change in all three places. Sizes are [width, height], and
 * the drawings count in these units.
 */
const cloth = new Swatches({
  suit: [512, 200],
  sleeve: [128, 256],
  trousers: [64, 256],
  boot: [64, 128],
  white: solid,
  ring: solid,
  red: solid,
  gold: solid,
  pack: solid,
});

export default {
  triangles: 9000,
  // Shoe, suit and panel are joined separately because they get their bone weights in different
  // ways. In the panel, `side` is 1 and then -1, which puts the tanks at x 0.038 and -0.038. With
  // a radius of 0.034 they stay 0.008 apart, and the flattened balls at their ends have the same
  // radius to close the tubes.
  shapes: async () => {
    const boot = cloth.on('boot');
    const shoe = Shape.join(
      await bootUpper(boot, 0.0105),
      shaft(0.066, 0.22, 0.015, { picture: boot }),
      await sole({ picture: cloth.on('ring'), heel: 0.016, thick: 0.012 }),
    );
    // The belt's `off` of 0.0225 is larger than the jacket's 0.0165, so it lies on top of the
    // cloth. It ends at 0.915, just above the jacket's edge at 0.9.
    const suit = Shape.join(
      jacket({ neck: 66, bottom: 0.9, off: 0.0165, full: 0.005, picture: cloth.on('suit') }),
      piping(60, 0.015, cloth.on('ring'), 0.02),
      sleeves({ to: 0.305, off: 0.0145, picture: cloth.on('sleeve') }),
      hug({ top: 0.95, bottom: 0.915, off: 0.0225, rows: 2, picture: cloth.on('ring') }),
    );
    // A panel with lamps in front of the chest, and two tanks behind.
    const panel = Shape.join(
      ball(onChest(0, 1.045, 0.02), v(0.043, 0.03, 0.009), { picture: cloth.on('pack'), columns: 16, rows: 8 }),
      ball(onChest(-0.02, 1.052, 0.03), 0.0062, { picture: cloth.on('red'), columns: 8, rows: 6 }),
      ball(onChest(0, 1.052, 0.031), 0.0062, { picture: cloth.on('gold'), columns: 8, rows: 6 }),
      ball(onChest(0.02, 1.052, 0.03), 0.0062, { picture: cloth.on('ring'), columns: 8, rows: 6 }),
      ...[1, -1].map((side) =>
        tube([v(side * 0.038, 0.98, -0.12), v(side * 0.038, 1.05, -0.125), v(side * 0.038, 1.13, -0.12)], 0.034, {
          rings: 8,
          sides: 12,
          picture: cloth.on('pack'),
        }),
      ),
      ...[1, -1].flatMap((side) => [
        ball(v(side * 0.038, 1.13, -0.12), v(0.034, 0.024, 0.034), { picture: cloth.on('ring'), columns: 12, rows: 6 }),
        ball(v(side * 0.038, 0.98, -0.12), v(0.034, 0.024, 0.034), { picture: cloth.on('ring'), columns: 12, rows: 6 }),
      ]),
    );
    // `lead` comes after `withTwin`, so the weights are set with both shoes in place. The trousers
    // go down to 0.16 while the boot shafts reach 0.22, and this overlap leaves no gap at the leg.
    return {
      cloth: Shape.join(
        suit,
        panel.lead(trunkWeights),
        await trousers({ bottom: 0.16, off: 0.011, wide: 0.014, picture: cloth.on('trousers') }),
        shoe.withTwin().lead(bodyWeights),
      ),
    };
  },
  // Later drawings paint over earlier ones, so each `fade` comes first. A band is [start, height]:
  // on the sleeve, 230 and 26 end exactly at the swatch's edge, 256.
  picture: ({ main, deep, accent }) =>
    cloth.draw({
      suit:
        fade(200, '#ffffff', '#eef0ff') +
        bands(512, main, [120, 9]) +
        motifs.star(130, 60, 40, accent) +
        motifs.star(382, 60, 40, accent),
      sleeve: fade(256, '#ffffff', '#eef0ff') + bands(128, main, [70, 16], [96, 7]) + bands(128, deep, [230, 26]),
      trousers: fade(256, '#ffffff', '#e4e8ff') + bands(64, main, [126, 18]),
      boot: fade(128, '#ffffff', '#e4e8ff') + bands(64, deep, [0, 14]),
      white: soft('#ffffff'),
      ring: metal(deep),
      red: lacquer('#ff6f93'),
      gold: metal(),
      pack: satin('#dfe4ff'),
    }),
} satisfies Design;
