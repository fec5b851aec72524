/** Ice skates: laced boots with a cuff of fur, on silver blades. On the ice the clips lift the doll by their height. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fur } from '../../sewing/fur';
import { leftLegWeights } from '../../sewing/leftLegWeights';
import { metal, satin, soft } from '../../sewing/materials';
import { aroundLeg, bootUpper, onLeg, shaft, sole } from '../../sewing/shoes';
import { fade } from '../../sewing/swatches';
import { bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ boot: [64, 128], sole: solid, fur: solid, lace: solid, blade: solid });

/** How far the blade reaches below the sole. */
const BLADE = 0.024;
/** The blade from the heel to its tip, which curls up in front of the toes. */
const EDGE = [
  [0.0445, -BLADE, -0.05],
  [0.0455, -BLADE, 0],
  [0.0475, -BLADE, 0.06],
  [0.0495, -BLADE * 0.9, 0.092],
  [0.05, -BLADE * 0.3, 0.106],
] as const;
const POSTS = [
  [0.0447, -0.032],
  [0.0478, 0.058],
] as const;

export default {
  triangles: 3100,
  shapes: async () => {
    const boot = cloth.on('boot');
    const lace = cloth.on('lace');
    const blade = cloth.on('blade');
    const ring = aroundLeg(0.2, 0.009, 14);
    const cross = [0.17, 0.145, 0.12].map((y) =>
      tube([onLeg(0.34, y, 0.0095), onLeg(0, y - 0.006, 0.0105), onLeg(-0.34, y, 0.0095)], 0.0018, {
        rings: 6,
        sides: 4,
        picture: lace,
      }),
    );
    const left = Shape.join(
      await bootUpper(boot, 0.0068),
      shaft(0.064, 0.2, 0.0078, { picture: boot }),
      await sole({ picture: cloth.on('sole'), heel: 0.022, thick: 0.006 }),
      fur(ring, 0.0125, cloth.on('fur')),
      ...cross,
      bow(onLeg(0, 0.186, 0.013), v(0, 0, 1), 0.017, { tails: 0.8, picture: lace }),
      tube(
        EDGE.map(([x, y, z]) => v(x, y, z)),
        0.0032,
        { rings: 12, sides: 5, picture: blade },
      ),
      ...POSTS.map(([x, z]) => tube([v(x, 0.004, z), v(x, -BLADE, z)], 0.0052, { rings: 3, picture: blade })),
    );
    return { cloth: left.lead(leftLegWeights).withTwin() };
  },
  picture: ({ main, deep, accent }) =>
    cloth.draw(
      {
        boot: fade(128, main, deep),
        sole: soft('#8f75b0'),
        fur: soft('#ffffff'),
        lace: satin(accent),
        blade: metal('#e8ecfc', '#9c9cd8'),
      },
      128,
    ),
} satisfies Design;
