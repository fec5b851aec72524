/** Flowers in paper. */
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { held } from '../../sewing/props';
import { ball, bow, flower, sheet } from '../../shape/forms';
import { seeded, TURN } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

export default {
  triangles: 1900,
  shapes: () => {
    const random = seeded(5);
    const paper = (side: number) => (u: number, down: number) => {
      const far = 0.012 + 0.068 * (1 - down) ** 1.2 + 0.004 * Math.cos(u * TURN * 6) * (1 - down) - side * 0.002;
      return v(Math.cos(u * TURN) * far, Math.sin(u * TURN) * far, 0.13 - 0.2 * down);
    };
    const blossoms = Array.from({ length: 9 }, (_, i) => {
      const angle = i * 2.4;
      const far = 0.02 * Math.sqrt(i);
      const place = v(Math.cos(angle) * far, Math.sin(angle) * far, 0.15 - far * far * 9 + random() * 0.01);
      return flower(place, v(place.x * 9, place.y * 9, 1), 0.026, {
        picture: stuff.on(i % 3 ? 'felt' : 'white'),
        heart: stuff.on('gold'),
      });
    });
    const leaves = ringOf(8, (angle) =>
      ball(v(Math.cos(angle) * 0.075, Math.sin(angle) * 0.075, 0.125), v(0.011, 0.024, 0.004), {
        picture: stuff.on('leaf'),
        axes: axesOf(v(-Math.cos(angle), -Math.sin(angle), 1), v(Math.cos(angle), Math.sin(angle), 1)),
        columns: 6,
        rows: 3,
      }),
    );
    const options = { columns: 24, rows: 5, picture: stuff.on('white') };
    return held({
      cloth: Shape.join(
        sheet(paper(0), options),
        sheet(paper(1), { ...options, isTurned: true, line: 0 }),
        ...leaves,
        ...blossoms,
        bow(v(0, -0.03, 0.02), v(0, -1, 0), 0.032, { up: v(0, 0, 1), picture: stuff.on('gold') }),
      ),
    });
  },
  picture: stuffPicture,
} satisfies Design;
