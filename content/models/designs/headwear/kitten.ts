/** A hairband with a kitten's ears and a bell. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { hairband } from '../../sewing/hairband';
import { stuff, stuffPicture } from '../../sewing/materials';
import { ball, bow, sheet } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, axesOf, v } from '../../shape/vectors';

/** One ear: a rounded cone, hollow in front. */
function ear(): Shape {
  const foot = over(62, 62, 0.1);
  const axes = axesOf(v(0.25, 0.05, 1), v(0.42, 1, 0));
  const at = (size: number, ahead: number) => (u: number, down: number) => {
    const wide = (1 - (1 - down) ** 1.6) * 0.043 * size;
    const up = 0.078 * (1 - down) * size;
    const deep = wide * 0.36 * Math.sin(u * TURN);
    return along(foot, axes, Math.cos(u * TURN) * wide, up, deep + ahead);
  };
  return Shape.join(
    sheet(at(1, 0), { columns: 14, rows: 8, picture: stuff.on('feltLight'), isTurned: true }),
    sheet(at(0.68, 0.008), { columns: 14, rows: 6, picture: stuff.on('felt'), isTurned: true, line: 0 }),
  );
}

export default {
  triangles: 1800,
  shapes: () => ({
    cloth: Shape.join(
      hairband(86, 0.0055, stuff.on('silkDeep')),
      ear().withTwin(),
      bow(over(46, 50, 0.15), way(30, 30), 0.034, { tails: 0.6, picture: stuff.on('silkDeep') }),
      ball(over(44, 45, 0.2), 0.0085, { picture: stuff.on('gold') }),
    ),
  }),
  picture: stuffPicture,
} satisfies Design;
