/** Chess pieces, and the squares on which they hop. */
import type { ToneName } from '../../kit/theme/color';
import { ball, sheet, tube } from '../../models/shape/forms';
import { ringOf } from '../../models/shape/ringOf';
import type { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { stone } from '../../rooms/props/stones';
import { build, type Paint, type Thing } from '../language/things';
import { biscuit, moved, outline, turned } from './forms';

/**
 * Makes chess pieces and a board out of painted shapes. The table men holds one recipe per piece;
 * chessman picks a recipe and passes on the color, which goes to the foot and the head, while
 * collars, crown, mane and faces keep their own paints. Pawn and queen share a face on a round
 * head, and the knight is cut from flat outlines. The board is built separately, with its middle
 * square at the origin.
 */
type Man = 'pawn' | 'queen' | 'knight';
type Color = 'body' | 'white';

/**
 * Here z must suit the head. The pawn's ball of radius 0.15 has its surface at about 0.141 where
 * the eyes are, so 0.145 lets them stand out a little.
 */
function face(ramps: Paint, y: number, z: number): Shape[] {
  const eye = (x: number) => ramps.paint('dark', ball(v(x, y, z), v(0.017, 0.024, 0.01)));
  const cheek = (x: number) => ramps.paint('rose', ball(v(x, y - 0.035, z - 0.006), v(0.02, 0.014, 0.01)));
  return [eye(-0.05), eye(0.05), cheek(-0.085), cheek(0.085)];
}
/**
 * Pairs of radius and height, from the neck down. The upper three heights grow with the neck, but
 * the base is fixed, so a neck below 0.375 would push the third point under 0.12 and fold the
 * outline.
 */
const foot = (neck: number) =>
  turned([
    [0.06, neck],
    [0.075, neck * 0.6],
    [0.13, neck * 0.32],
    [0.2, 0.12],
    [0.21, 0.05],
    [0.2, 0],
    [0.001, 0],
  ]);

const men: Record<Man, (ramps: Paint, color: Color) => Shape[]> = {
  pawn: (ramps, color) => [
    ramps.paint(color, foot(0.42)).bold(3),
    ramps.paint('gold', ball(v(0, 0.42, 0), v(0.12, 0.03, 0.12), { columns: 18 })).bold(3),
    ramps.paint(color, ball(v(0, 0.57, 0), 0.15, { columns: 22, rows: 14 })).bold(3),
    ...face(ramps, 0.57, 0.145),
  ],
  queen: (ramps, color) => {
    // The balls sit on the crown's upper edge, which has the same radius of 0.17 at height 1.02.
    const points = ringOf(7, (angle) => v(Math.sin(angle) * 0.17, 1.06, Math.cos(angle) * 0.17));
    const heart = stone('heart', 0.06);
    return [
      ramps.paint(color, foot(0.6)).bold(3),
      ramps.paint('gold', ball(v(0, 0.61, 0), v(0.14, 0.03, 0.14), { columns: 18 })).bold(3),
      ramps.paint(color, ball(v(0, 0.77, 0), 0.16, { columns: 22, rows: 14 })).bold(3),
      ramps
        .paint(
          'gold',
          turned([
            [0.17, 1.02],
            [0.13, 0.93],
            [0.12, 0.87],
            [0.001, 0.87],
          ]),
        )
        .bold(3),
      ...points.map((place) => ramps.paint('gold', ball(place, 0.034))),
      ramps.paint('rose', moved(heart.shape, 0, 0.95, 0.15), heart.light),
      ...face(ramps, 0.76, 0.155),
    ];
  },
  knight: (ramps, color) => {
    // Drawn from the side with the snout towards negative x, so the knight gets one eye on either
    // side instead of the shared face. The eyes are at 0.085, half of the head's thickness of
    // 0.17.
    const head = outline(
      [
        [-0.14, 0.4],
        [0.13, 0.4],
        [0.17, 0.62],
        [0.15, 0.84],
        [0.04, 1.02],
        [-0.03, 0.95],
        [-0.15, 0.88],
        [-0.29, 0.74],
        [-0.26, 0.65],
        [-0.1, 0.68],
        [-0.07, 0.6],
      ],
      4,
    );
    // The mane is thinner than the head, so it has to reach beyond the back of it to be seen: to
    // 0.24, against 0.17.
    const mane = outline(
      [
        [0.15, 0.44],
        [0.24, 0.62],
        [0.23, 0.84],
        [0.1, 1.04],
        [0.09, 0.9],
        [0.14, 0.7],
      ],
      4,
    );
    return [
      ramps.paint(color, foot(0.42)).bold(3),
      ramps.paint(color, biscuit(head, 0.17, 0.05)).bold(3),
      ramps.paint('gold', biscuit(mane, 0.1, 0.03)).bold(2),
      ...[1, -1].map((side) => ramps.paint('dark', ball(v(-0.07, 0.83, side * 0.085), v(0.02, 0.03, 0.01)))),
    ];
  },
};
/**
 * The pawn's height is the top of its head, 0.57 + 0.15 = 0.72.
 */
export const chessman = (man: Man, tone: ToneName, color: Color = 'body'): Thing =>
  build(tone, { height: man === 'pawn' ? 0.72 : 1.1, middle: man === 'pawn' ? 0.36 : 0.55 }, (ramps) =>
    men[man](ramps, color),
  );

/** The length of one square. */
export const FIELD = 0.56;
export const chessboard = (tone: ToneName): Thing =>
  build(tone, { height: 0.05 }, (ramps) => {
    const fields = Array.from({ length: 49 }, (_, i) => {
      const x = (i % 7) - 3;
      const z = Math.floor(i / 7) - 3;
      const field = sheet((across, near) => v((x + across - 0.5) * FIELD, 0, (z + near - 0.5) * FIELD), {
        columns: 1,
        rows: 1,
      });
      // The remainder of a negative sum is negative, as in -5 % 2 = -1, so a test for 1 would miss
      // white squares. The middle and the four corners come out in the tone.
      const isWhite = (x + z) % 2 !== 0;
      return ramps.paint(isWhite ? 'white' : 'body', field, () => (isWhite ? 0.72 : 0.45)).unlined();
    });
    // The squares end at 3.5 * 0.56 = 1.96. The edge runs at about 1.994 with a radius of 0.03, so
    // it lies just outside them.
    const half = 3.56 * FIELD;
    const edge = [v(half, -0.02, half), v(half, -0.02, -half), v(-half, -0.02, -half), v(-half, -0.02, half)];
    const sides = edge.map((place, i) => tube([place, edge[(i + 1) % 4]!], 0.03, { rings: 2 }));
    return [...fields, ...sides.map((side) => ramps.paint('gold', side))];
  });
