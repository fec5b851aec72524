/** Golden pins with flowers and hanging beads, for old-style dresses. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { beads, wire } from '../../sewing/metal';
import { flower, gem, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const gold = stuff.on('gold');
const petal = { picture: stuff.on('feltLight'), heart: gold, petals: 6 };

function side(): { gold: Shape; gem: Shape } {
  // All hairstyles are equally thick there, so the strings lie on the hair.
  const tie = over(53, 37, 0.165);
  const strings = [0, 1, 2].map((i) =>
    Array.from({ length: 7 - i }, (_, k) => over(56 - 3.4 * i, 32 - 3.5 * k, 0.172)),
  );
  return {
    gold: Shape.join(
      wire([over(38, 50, 0.1), over(54, 36, 0.16), over(72, 21, 0.2)], 0.003, gold),
      ...strings.map((string) => tube([tie, ...string], 0.0011, { rings: 4, sides: 4, picture: gold })),
      flower(over(42, 49, 0.16), way(36, 32), 0.02, petal),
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
