/** A small crown that sits on any hair. */
import { Euler } from 'three';
import { fromHead } from '../../doll/head';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { beads, wire } from '../../sewing/metal';
import { tilted } from '../../sewing/tilted';
import { gem, tube } from '../../shape/forms';
import { mix, TURN } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const RADIUS = 0.056;
const POINTS = 7;
const at = (angle: number, y: number, radius: number) => v(Math.sin(angle) * radius, y, Math.cos(angle) * radius);
const ring = (y: number, radius: number) => ringOf(24, (angle) => at(angle, y, radius));

export default {
  triangles: 3600,
  shapes: () => {
    const gold = stuff.on('gold');
    const golden = [wire(ring(0, RADIUS), 0.005, gold, true), wire(ring(0.013, RADIUS * 1.03), 0.003, gold, true)];
    const stones: Shape[] = [];
    for (let i = 0; i < POINTS; i++) {
      const angle = (i / POINTS) * TURN;
      const size = i === 0 ? 1.3 : i === 1 || i === POINTS - 1 ? 1.08 : 0.92;
      const top = at(angle, 0.046 * size + 0.008, RADIUS * 1.2);
      for (const side of [0.5, -0.5]) {
        const foot = ((i + side) / POINTS) * TURN;
        const way = [
          at(foot, 0.013, RADIUS * 1.03),
          at(mix(foot, angle, 0.15), 0.03 * size, RADIUS * 1.1),
          at(mix(foot, angle, 0.62), 0.04 * size, RADIUS * 1.14),
          top,
        ];
        golden.push(tube(way, (along) => 0.003 - 0.0008 * along, { rings: 6, sides: 5, picture: gold }));
      }
      golden.push(
        beads([at(angle, 0.046 * size + 0.015, RADIUS * 1.21)], 0.0058, gold),
        beads([at(((i + 0.5) / POINTS) * TURN, 0.02, RADIUS * 1.05)], 0.0042, gold),
      );
      const picture = stuff.on(i % 2 ? 'gemLight' : 'gem');
      const facing = at(angle, 0.1, 1).normalize();
      stones.push(
        gem(at(angle, 0.026 * size, RADIUS * 1.11), facing, 0.0088 * size, { picture, depth: 0.55, tall: 1.35 }),
      );
    }
    const place = (shape: Shape) => tilted(shape, new Euler(0.16, 0, -0.1), fromHead(0.02, 1.075, 0.02));
    return { gold: place(Shape.join(...golden)), gem: place(Shape.join(...stones)) };
  },
  picture: stuffPicture,
} satisfies Design;
