/** Warm boots with fur and pompons. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fur } from '../../sewing/fur';
import { leftLegWeights } from '../../sewing/leftLegWeights';
import { satin, soft } from '../../sewing/materials';
import { aroundLeg, bootUpper, onLeg, shaft, sole } from '../../sewing/shoes';
import { fade } from '../../sewing/swatches';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

/**
 * Builds one boot with a fur cuff and two hanging pompons, gives it weights and then mirrors it.
 * The cuff and the pompons share the fur swatch, so they change colour together.
 */
const cloth = new Swatches({ boot: [64, 128], sole: solid, fur: solid, cord: solid });

export default {
  triangles: 2900,
  shapes: async () => {
    const boot = cloth.on('boot');
    const white = cloth.on('fur');
    const ring = aroundLeg(0.19, 0.011, 14);
    // Both cords start at one point in the cuff, spread to their own angle and hang down from
    // there. The second ends 0.012 lower, at 0.116, so the pompons are not level.
    const cords = [0.24, 0.62].map((angle, i) => [
      onLeg(0.42, 0.185, 0.018),
      onLeg(angle, 0.155, 0.022),
      onLeg(angle, 0.128 - i * 0.012, 0.022),
    ]);
    // The cuff's height of 0.19 equals the shaft's top and hides its open edge, so change the two
    // together. A pompon is centred on its cord's last point.
    const left = Shape.join(
      await bootUpper(boot, 0.0092),
      shaft(0.062, 0.19, 0.0115, { picture: boot }),
      await sole({ picture: cloth.on('sole'), heel: 0.01, thick: 0.0085 }),
      fur(ring, 0.0145, white),
      ...cords.map((cord) => tube(cord, 0.0018, { rings: 8, sides: 4, picture: cloth.on('cord') })),
      ...cords.map((cord) => ball(cord[2]!, 0.0105, { picture: white, columns: 8, rows: 6 })),
    );
    // The weights are for the left leg, so they must be set before the twin is made.
    return { cloth: left.lead(leftLegWeights).withTwin() };
  },
  picture: ({ main, deep, accent }) =>
    cloth.draw({ boot: fade(128, main, deep), sole: soft('#8a6478'), fur: soft('#ffffff'), cord: satin(accent) }, 128),
} satisfies Design;
