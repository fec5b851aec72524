/** Slippers with a small heel, tied with ribbons up the calf. */
import { bodyWeights } from '../../doll/weights';
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { ribbonsUpTheLeg, sole, upper } from '../../sewing/shoes';
import { flat } from '../../sewing/swatches';
import { flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ shoe: [64, 64], sole: [64, 64], flower: [64, 64], heart: [64, 64] });

export default {
  triangles: 2600,
  shapes: async () => {
    const blossom = { picture: cloth.on('flower'), heart: cloth.on('heart') };
    const left = Shape.join(
      await upper({ picture: cloth.on('shoe') }),
      await sole({ picture: cloth.on('sole') }),
      flower(v(0.049, 0.0425, 0.0545), v(0.05, 0.8, 0.6), 0.0175, blossom),
      ribbonsUpTheLeg(cloth.on('shoe')),
    );
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  picture: ({ deep, trim, accent }) =>
    cloth.draw({ shoe: flat(deep), sole: flat('#ffffff'), flower: flat(trim), heart: flat(accent) }, 128),
} satisfies Design;
