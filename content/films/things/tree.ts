/** A tree in blossom. Increasing its size makes it grow out of a seed. */
import type { ToneName } from '../../kit/theme/color';
import { ball, tube } from '../../models/shape/forms';
import { seeded } from '../../models/shape/numbers';
import type { Corner } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { brightness } from '../../rooms/props/ramps';
import { build, type Thing } from '../language/things';
import { blossom } from './forms';

/** The crown is an egg of many soft balls. */
const CROWN = { middle: v(0.02, 2.16, 0), half: v(0.68, 0.5, 0.46) };
const PUFFS = 26;
/** In blossom only the lowest balls are green. */
const GREEN_BELOW = 1.82;
/** The angle between two neighbours on a spiral that covers the crown evenly. */
const GOLDEN = 2.39996;

const puffs = Array.from({ length: PUFFS }, (_, i) => {
  const up = 1 - (2 * (i + 0.5)) / PUFFS;
  const aside = Math.sqrt(1 - up * up);
  const way = v(Math.cos(i * GOLDEN) * aside, up, Math.sin(i * GOLDEN) * aside);
  return { way, at: way.clone().multiply(CROWN.half).add(CROWN.middle), radius: 0.25 - 0.05 * Math.abs(up) };
});

/** In blossom it is pink, and a few leaves are visible below. */
export const tree = (tone: ToneName, isInBlossom = true): Thing =>
  build(tone, { height: 2.8, middle: 1.4 }, (ramps) => {
    const chance = seeded(3);
    const crown = [{ at: CROWN.middle, radius: CROWN.half }, ...puffs].map(({ at, radius }) => {
      const shape = ball(at, radius, { columns: 14, rows: 9 });
      // All balls together are darker at the bottom, and each has its own light.
      const light = ({ place, normal }: Corner) => 0.12 + 0.42 * (place.y - 1.55) + 0.3 * brightness(normal);
      return ramps.paint(isInBlossom && at.y > GREEN_BELOW ? 'body' : 'mint', shape, light).bold(2);
    });
    const blossoms = puffs
      .filter(({ way }) => way.z > -0.2)
      .flatMap(({ at, radius, way }) =>
        Array.from({ length: 3 }, () => {
          const out = v(way.x + chance() * 1.6 - 0.8, way.y + chance() * 1.6 - 0.8, way.z + 0.7).normalize();
          const size = 0.06 + 0.03 * chance();
          return ramps.paint('white', blossom(at.clone().addScaledVector(out, radius * 0.99), out, size));
        }),
      );
    const branch = (side: number) =>
      tube([v(0, 1.05, 0), v(side * 0.2, 1.4, 0), v(side * 0.42, 1.9, 0)], (t) => 0.065 - 0.02 * t);
    const trunk = tube(
      [v(0.05, 0, 0), v(-0.03, 0.5, 0), v(0.04, 1.1, 0), v(0, 1.9, 0)],
      (t) => 0.15 - 0.09 * t ** 0.5 + 0.07 * (1 - t) ** 9,
      { sides: 12 },
    );
    return [
      ramps.paint('wood', trunk).bold(3),
      ...[1, -1].map((side) => ramps.paint('wood', branch(side))),
      ...crown,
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
      ramps.paint('mint', tube([v(0, 0, 0), v(0.015, 0.1, 0), v(0, 0.22, 0)], 0.016)).bold(2),
      ...[1, -1].map((side) => ramps.paint('mint', leaf(side)).bold(2)),
      ramps.paint('wood', ball(v(0, 0, 0), v(0.13, 0.035, 0.13), { columns: 16 })),
    ];
  });
