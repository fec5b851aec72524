/** A tree in blossom. It grows out of a seed when its size does. */
import type { ToneName } from '../../kit/theme/color';
import { ball, tube } from '../../models/shape/forms';
import { seeded, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { build, type Thing } from '../language/things';
import { blossom, bold } from './forms';

const CROWN = [
  [0, 2.2, 0, 0.5],
  [-0.42, 1.98, 0.05, 0.38],
  [0.44, 2, 0, 0.4],
  [-0.2, 2.45, -0.05, 0.34],
  [0.24, 2.42, 0.05, 0.34],
  [0.05, 1.92, 0.24, 0.34],
] as const;

export const tree = (tone: ToneName, isInBlossom = true): Thing =>
  build(tone, { height: 2.8, middle: 1.4 }, (ramps) => {
    const chance = seeded(3);
    const leaves = CROWN.map(([x, y, z, radius]) => {
      const shape = ball(v(x, y, z), radius, { columns: 20, rows: 12 });
      return bold(
        3,
        ramps.paint(
          'mint',
          shape,
          (corner) => 0.1 + 0.55 * (shape.corners[corner]!.place.y - 1.75) + 0.4 * shape.corners[corner]!.normal.y,
        ),
      );
    });
    const blossoms = CROWN.flatMap(([x, y, z, radius], puff) =>
      Array.from({ length: 6 }, (_, i) => {
        const angle = ((i + chance() * 0.6) / 6 + puff * 0.13) * TURN;
        const out = v(Math.cos(angle) * 0.75, Math.sin(angle) * 0.75, 0.65).normalize();
        return ramps.paint(
          i % 3 ? 'body' : 'white',
          blossom(v(x, y, z).addScaledVector(out, radius * 0.98), out, 0.085),
        );
      }),
    );
    const branch = (side: number) =>
      tube([v(0, 1.1, 0), v(side * 0.2, 1.5, 0), v(side * 0.42, 1.9, 0)], (t) => 0.06 - 0.02 * t);
    return [
      bold(
        3,
        ramps.paint(
          'wood',
          tube([v(0.05, 0, 0), v(0, 0.5, 0), v(0.04, 1.1, 0), v(0, 1.9, 0)], (t) => 0.15 - 0.09 * t ** 0.5, {
            sides: 12,
          }),
        ),
      ),
      ...[1, -1].map((side) => ramps.paint('wood', branch(side))),
      ...leaves,
      ...(isInBlossom ? blossoms : []),
    ];
  });

/** The first two leaves of a plant. */
export const sprout = (tone: ToneName): Thing =>
  build(tone, { height: 0.3, middle: 0.15 }, (ramps) => {
    const leaf = (side: number) =>
      ball(v(side * 0.1, 0.24, 0.02), v(0.11, 0.022, 0.06), {
        columns: 14,
        axes: [v(0.9, side * 0.43, 0), v(side * -0.43, 0.9, 0), v(0, 0, 1)],
      });
    return [
      bold(2, ramps.paint('mint', tube([v(0, 0, 0), v(0.015, 0.1, 0), v(0, 0.22, 0)], 0.016))),
      ...[1, -1].map((side) => bold(2, ramps.paint('mint', leaf(side)))),
      ramps.paint('wood', ball(v(0, 0, 0), v(0.13, 0.035, 0.13), { columns: 16 })),
    ];
  });
