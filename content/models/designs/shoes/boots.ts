/** High boots with a folded edge and buttons. */
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import { ribbonRing } from '../../sewing/bands';
import type { Design } from '../../sewing/design';
import { lacquer, satin, soft } from '../../sewing/materials';
import { aroundLeg, bootUpper, onLeg, shaft, sole } from '../../sewing/shoes';
import { fade } from '../../sewing/swatches';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds the left boot, doubles it for the other foot and then ties the pair to the body. Parts
 * are layered by their distance from the leg, so the edge and buttons lie outside the shaft.
 */
const cloth = new Swatches({ boot: [64, 128], sole: solid, edge: solid, button: solid });

export default {
  triangles: 3000,
  shapes: async () => {
    const boot = cloth.on('boot');
    // The edge sits at 0.282, just under the shaft's top at 0.285. The buttons' middles are 0.0023
    // outside the shaft, less than their radius, so they stay partly sunk in it. The bow faces
    // (0.5, 0, 1), close to its angle of 0.5 around the leg.
    const left = Shape.join(
      await bootUpper(boot, 0.0055),
      shaft(0.066, 0.285, 0.0062, { picture: boot }),
      await sole({ picture: cloth.on('sole') }),
      ribbonRing(aroundLeg(0.282, 0.0085), 0.032, cloth.on('edge'), 0.003),
      ...[0.22, 0.18, 0.14].map((y) =>
        ball(onLeg(0.9, y, 0.0085), 0.0048, { picture: cloth.on('button'), columns: 7, rows: 5 }),
      ),
      bow(onLeg(0.5, 0.28, 0.014), v(0.5, 0, 1), 0.022, { tails: 0.6, picture: cloth.on('button') }),
    );
    // The twin comes first here, as bodyWeights is applied to both feet together.
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  picture: ({ main, deep, light, accent }) =>
    cloth.draw(
      { boot: fade(128, main, deep), sole: soft('#6a4a5c'), edge: satin(light), button: lacquer(accent) },
      128,
    ),
} satisfies Design;
