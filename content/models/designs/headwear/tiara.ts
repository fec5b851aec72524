/** A fine tiara with drops over the forehead. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { beads, plate, star, wire } from '../../sewing/metal';
import { gem } from '../../shape/forms';
import { smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

const OFF = 0.15;
/** Its ends go into the hair, however thin that is. */
const offAt = (turn: number) => OFF - 0.07 * smooth(46, 80, Math.abs(turn));

export default {
  triangles: 2600,
  shapes: () => {
    const silver = stuff.on('silver');
    const line = (lift: number) =>
      Array.from({ length: 21 }, (_, i) => {
        const turn = -80 + i * 8;
        return over(turn, 50 + lift * Math.cos((turn / 80) * (Math.PI / 2)) - 0.0012 * turn * turn, offAt(turn));
      });
    const stars = [-2, -1, 0, 1, 2].map((i) => {
      const turn = i * 17;
      return plate(
        star(i ? 4 : 8, i ? 0.34 : 0.5),
        over(turn, 62 - 2.6 * i * i, OFF + 0.03),
        axesOf(way(turn, 24)),
        i ? 0.021 : 0.034,
        0.0045,
        silver,
      );
    });
    const stones = [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5].map((i) => {
      const turn = i * 17;
      return gem(over(turn, 54 - 2 * i * i, OFF + 0.02), way(turn, 20), 0.0085, {
        picture: stuff.on('gem'),
        tall: 1.3,
      });
    });
    const drop = gem(over(0, 43, 0.1), v(0, 0.1, 1), 0.009, { picture: stuff.on('gem'), tall: 1.5 });
    return {
      silver: Shape.join(
        wire(line(0), 0.0042, silver),
        wire(line(8), 0.0028, silver),
        ...stars,
        beads([over(0, 48, 0.115)], 0.004, silver),
      ),
      gem: Shape.join(...stones, drop),
    };
  },
  picture: stuffPicture,
} satisfies Design;
