/** Golden pins with flowers and hanging beads, for old-style dresses. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { beads, wire } from '../../sewing/metal';
import { flower, gem, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

const gold = stuff.on('gold');
const petal = { picture: stuff.on('feltLight'), heart: gold, petals: 6 };

function side(): { gold: Shape; gem: Shape } {
  const tie = over(72, 34, 0.16);
  const strings = [0, 1, 2].map((i) =>
    Array.from({ length: 7 - i }, (_, k) => sum(tie, v(0.012 * (i - 1), -0.018 - k * 0.0125, 0.012 + 0.004 * i))),
  );
  return {
    gold: Shape.join(
      wire([over(58, 48, 0.1), over(74, 33, 0.15), over(92, 18, 0.2)], 0.003, gold),
      ...strings.map((string) => tube([tie, ...string], 0.0011, { rings: 4, sides: 4, picture: gold })),
      flower(over(60, 47, 0.15), way(48, 30), 0.02, petal),
    ),
    gem: Shape.join(
      ...strings.map((string) =>
        beads(
          string.filter((_, k) => k % 2 === 1),
          0.0042,
          stuff.on('bead'),
        ),
      ),
      ...strings.map((string) => gem(string.at(-1)!, v(0.4, 0, 1), 0.0065, { picture: stuff.on('bead'), tall: 1.4 })),
    ),
  };
}

export default {
  triangles: 2300,
  shapes: () => {
    const left = side();
    return {
      gold: Shape.join(
        left.gold.withTwin(),
        flower(over(0, 74, 0.13), way(0, 52), 0.03, petal),
        flower(over(24, 68, 0.13), way(20, 46), 0.02, petal),
        flower(over(-24, 68, 0.13), way(-20, 46), 0.02, petal),
      ),
      gem: left.gem.withTwin(),
    };
  },
  picture: stuffPicture,
} satisfies Design;
