/** Light sandals with shells and crossed straps. */
import type { Triple } from '../../../../src/tables/types';
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin, soft } from '../../sewing/materials';
import { beads } from '../../sewing/metal';
import { aroundLeg, onFoot, onLeg, sole } from '../../sewing/shoes';
import { flower, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds an open sandal from a sole and thin tubes that run over the foot and around the ankle.
 * The tubes share one picture, while the beads reuse the swatch of the flower's heart, so
 * recolouring one recolours the other.
 */
const cloth = new Swatches({ strap: solid, sole: solid, flower: solid, heart: solid });

export default {
  triangles: 2100,
  shapes: async () => {
    const picture = cloth.on('strap');
    // For straps with hand-placed points. Those that follow the skin call tube directly with
    // places from onFoot, onLeg or aroundLeg.
    const strap = (...points: Triple[]) =>
      tube(
        points.map((place) => v(...place)),
        0.0032,
        { rings: 10, sides: 5, picture },
      );
    // The two cross straps begin and end at 0.008, low beside the sole, and peak at 0.0355 over
    // the toes and 0.063 over the instep. The strap along the foot and the one behind the heel
    // both end at 0.092, the height of the ankle ring, so move all three together. The beads run
    // 0.008 above it. The flower sits just above and in front of the toe strap's peak.
    const left = Shape.join(
      await sole({ picture: cloth.on('sole'), heel: 0.012, thick: 0.006 }),
      strap(
        [0.0235, 0.008, 0.05],
        [0.032, 0.032, 0.052],
        [0.0485, 0.0355, 0.055],
        [0.065, 0.031, 0.052],
        [0.0735, 0.008, 0.05],
      ),
      strap(
        [0.025, 0.008, 0.018],
        [0.029, 0.044, 0.022],
        [0.047, 0.063, 0.024],
        [0.0645, 0.044, 0.022],
        [0.0695, 0.008, 0.018],
      ),
      // Two straps hold the ring around the ankle.
      tube([...[0.052, 0.036, 0.022].map((z) => onFoot(0.048, z, 0.003)), onLeg(0, 0.092, 0.003)], 0.0032, {
        rings: 10,
        sides: 5,
        picture,
      }),
      strap([0.0445, 0.01, -0.036], [0.0445, 0.04, -0.043], [0.0445, 0.07, -0.037], [0.0445, 0.092, -0.032]),
      tube(aroundLeg(0.092, 0.0022, 14), 0.003, { isClosed: true, rings: 19, sides: 5, picture }),
      beads(aroundLeg(0.1, 0.0035, 14), 0.0036, cloth.on('heart')),
      flower(v(0.0485, 0.039, 0.058), v(0, 0.8, 0.6), 0.0165, {
        picture: cloth.on('flower'),
        heart: cloth.on('heart'),
      }),
    );
    // Everything above is placed for the left foot, and the pair gets its weights once both feet
    // exist.
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  picture: ({ main, under, accent, light }) =>
    cloth.draw({ strap: satin(main), sole: soft(light), flower: soft(under), heart: soft(accent) }, 128),
} satisfies Design;
