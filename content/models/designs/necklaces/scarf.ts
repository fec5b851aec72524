/** A knitted scarf, wound twice around the neck, with striped ends. */
import { group } from '../../../art/svg';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { soft } from '../../sewing/materials';
import { onChest } from '../../sewing/pieces';
import { bands, knit } from '../../sewing/swatches';
import { ball, ribbon, sheet, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { sum, type Vector3, v } from '../../shape/vectors';

const cloth = new Swatches({ wound: [128, 192], end: [128, 512], fringe: solid });
const WIDTH = 0.046;

/** One turn around the neck, lower in front. `lean` tilts it. */
const loop = (y: number, radius: number, drop: number, lean: number) =>
  sheet(
    (u, around) => {
      const angle = u * TURN;
      const side = around * TURN;
      const front = (1 + Math.cos(angle)) / 2;
      const far = radius + 0.014 * front + (0.0175 + 0.0014 * Math.cos(angle * 7)) * Math.cos(side);
      const up = y - drop * front ** 2 + lean * Math.sin(angle) + 0.0185 * Math.sin(side);
      return v(Math.sin(angle) * far, up, Math.cos(angle) * far - 0.01);
    },
    { columns: 42, rows: 10, picture: cloth.on('wound'), repeats: 7, isTurned: true },
  );

/** An end with its fringe. It lies over the other clothes there. */
function end(knot: Vector3, x: number, low: number, off: number): Shape {
  const way = [knot, onChest(x * 0.7, 1.135, off), onChest(x, 1.06, off), onChest(x * 1.1, low, off + 0.004)];
  const hem = way.at(-1)!;
  const threads = [-2, -1, 0, 1, 2].map((i) => {
    const top = sum(hem, v((i * WIDTH) / 5, 0.003, 0.001));
    const tip = sum(top, v(i * 0.0006, -0.024, 0.001));
    return tube([top, tip], 0.0026, { rings: 3, sides: 5, picture: cloth.on('fringe') });
  });
  return Shape.join(
    ribbon(way, v(0, 0, 1), () => WIDTH, { rows: 14, picture: cloth.on('end') }),
    ...threads,
  );
}

export default {
  triangles: 2200,
  shapes: () => {
    const knot = v(0.028, 1.178, 0.078);
    return {
      cloth: Shape.join(
        loop(1.224, 0.052, 0.012, 0.004),
        loop(1.2, 0.062, 0.02, -0.005),
        ball(knot, v(0.019, 0.021, 0.013), { picture: cloth.on('wound'), columns: 12, rows: 8 }),
        end(knot, 0.046, 0.965, 0.026),
        end(knot, 0.012, 1.02, 0.031),
      ).lead(trunkWeights),
    };
  },
  picture: ({ main, light, deep }) =>
    cloth.draw(
      {
        wound: knit(192, 5, 11, main),
        end: knit(512, 5, 24, main) + stripes(light, deep),
        fringe: soft(light),
      },
      512,
    ),
} satisfies Design;

/** Opaque stripes would hide the stitches. */
const stripes = (light: string, deep: string) =>
  group({ style: 'mix-blend-mode:multiply' }, bands(128, deep, [330, 22], [470, 22])) +
  group({ opacity: 0.8 }, bands(128, light, [362, 34], [422, 34]));
