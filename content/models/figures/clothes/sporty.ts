/** A boy in a hooded jumper, with rolled trousers and sports shoes. */
import { bodyWeights, trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, satin, soft } from '../../sewing/materials';
import { collar, onChest, sleeves } from '../../sewing/pieces';
import { sock, sole, upper } from '../../sewing/shoes';
import { bands, fade, flat, motifs } from '../../sewing/swatches';
import { jacket, piping } from '../../sewing/tops';
import { trousers } from '../../sewing/trousers';
import { tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds a hooded jumper, trousers and shoes, and paints their swatches. `shapes` makes one shoe
 * and doubles it at the end, and joins the hood and its cords to the jumper; `picture` fills each
 * swatch named here. The hood's swatch also covers the piping at the neck, so both change
 * together.
 */
const cloth = new Swatches({
  jumper: [512, 200],
  sleeve: [128, 256],
  trousers: [64, 256],
  sock: [64, 128],
  shoe: solid,
  white: solid,
  hood: solid,
});

export default {
  triangles: 8000,
  shapes: async () => {
    const shoe = Shape.join(
      await sock(0.16, { picture: cloth.on('sock') }),
      await upper({ picture: cloth.on('shoe'), off: 0.0075, back: 0.085, front: 0.058, toes: 0.075 }),
      await sole({ picture: cloth.on('white'), heel: 0.014, thick: 0.0095 }),
    );
    // The two cords mirror each other through `side`. Their last point gets another 0.004 in z,
    // which keeps the loose ends off the cloth.
    const jumper = Shape.join(
      jacket({ neck: 62, bottom: 0.875, off: 0.0125, full: 0.004, picture: cloth.on('jumper') }),
      collar({
        top: 68,
        // Only the sine is cubed, since `**` binds before `*`. The edge is at 48 for angle 0,
        // about 34 after a quarter turn and 8 after half a turn, so the hood hangs deepest there.
        bottom: (angle) => 48 - 40 * Math.abs(Math.sin(angle / 2)) ** 3,
        off: 0.021,
        flare: 0.012,
        picture: cloth.on('hood'),
      }),
      piping(66, 0.012, cloth.on('hood'), 0.016),
      sleeves({ to: 0.295, off: 0.0115, picture: cloth.on('sleeve') }),
      ...[1, -1].map((side) =>
        tube(
          [
            onChest(side * 0.022, 1.15, 0.03),
            onChest(side * 0.024, 1.11, 0.027),
            onChest(side * 0.02, 1.06, 0.0165).add(v(0, 0, 0.004)),
          ],
          0.0026,
          {
            rings: 8,
            sides: 5,
            picture: cloth.on('white'),
          },
        ).lead(trunkWeights),
      ),
    );
    // The socks are made with 0.16 and the trousers end at 0.13, so they overlap.
    return {
      cloth: Shape.join(
        jumper,
        await trousers({ bottom: 0.13, wide: 0.011, picture: cloth.on('trousers') }),
        shoe.withTwin().lead(bodyWeights),
      ),
    };
  },
  // The stars centred on x 0 and x 512 each show only half inside the swatch; the halves make one
  // star where its two edges meet. The last band, 182 plus 18, ends exactly at the height of 200.
  picture: ({ main, deep, light, accent }) =>
    cloth.draw({
      jumper:
        fade(200, main, main) +
        bands(512, '#ffffff', [76, 16]) +
        bands(512, light, [100, 8]) +
        motifs.star(0, 50, 50, accent) +
        motifs.star(512, 50, 50, accent) +
        bands(512, deep, [182, 18]),
      sleeve: fade(256, main, main) + bands(128, '#ffffff', [90, 20]) + bands(128, deep, [236, 20]),
      trousers: fade(256, '#6a72b4', '#525a9c') + bands(64, '#c8ccf0', [236, 20]),
      sock: flat('#ffffff'),
      shoe: lacquer(accent),
      white: soft('#ffffff'),
      hood: satin(deep),
    }),
} satisfies Design;
