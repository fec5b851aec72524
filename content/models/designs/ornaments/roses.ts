/** Three roses with leaves. */
import { stuff } from '../../sewing/materials';
import { onBelt, ornament, out } from '../../sewing/ornament';
import { ball, flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { cross, v } from '../../shape/vectors';

const leaf = (x: number, up: number, turn: number) => {
  const along = v(Math.cos(turn), Math.sin(turn), 0.1).normalize();
  return ball(onBelt(x, up), v(0.024, 0.004, 0.011), {
    picture: stuff.on('feltDeep'),
    axes: [along, out, cross(along, out)],
    columns: 8,
    rows: 5,
  });
};

const smallRose = { petals: 6, picture: stuff.on('feltLight'), heart: stuff.on('felt') };

export default ornament(
  () => ({
    cloth: Shape.join(
      flower(onBelt(0, 0, 0.006), out, 0.036, {
        petals: 7,
        picture: stuff.on('felt'),
        heart: stuff.on('feltLight'),
      }),
      flower(onBelt(-0.046, 0.012), v(-0.5, 0.2, 1), 0.025, smallRose),
      flower(onBelt(0.044, -0.012), v(0.5, 0, 1), 0.027, smallRose),
      leaf(-0.03, -0.026, -2.3),
      leaf(0.03, 0.028, 0.7),
      leaf(0.012, -0.04, -1.2),
    ),
  }),
  1700,
);
