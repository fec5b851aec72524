/** A golden harp. */
import type { ToneName } from '../../kit/theme/color';
import { ball, flower, tube } from '../../models/shape/forms';
import { mix } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { build, type Thing } from '../language/things';
import { block, moved } from './forms';

export const harp = (tone: ToneName): Thing =>
  build(tone, { height: 1.7, middle: 0.85 }, (ramps) => {
    const pillar = [v(0.45, 0.12, 0), v(0.5, 0.8, 0), v(0.5, 1.6, 0)];
    // It begins at the last point of the pillar and ends at the first point of the belly, so these
    // shared corners must move together. The order also matters for the radius, which shrinks from
    // 0.06 to 0.04 along the way.
    const neck = [v(0.5, 1.6, 0), v(0.3, 1.66, 0), v(0.05, 1.42, 0), v(-0.22, 1.4, 0), v(-0.4, 1.5, 0)];
    const belly = [v(-0.4, 1.5, 0), v(-0.12, 0.85, 0), v(0.4, 0.12, 0)];
    const strings = Array.from({ length: 11 }, (_, i) => {
      // The shares run from 1/12 to 11/12, which keeps strings away from both ends.
      const share = (i + 1) / 12;
      const foot = v(mix(-0.32, 0.38, share), mix(1.33, 0.2, share), 0);
      // The top has the x of the foot, so each string is upright. Tops stay at 1.4 for the first
      // half and then climb with the neck: at share 0.75 the string runs from 0.48 to 1.51.
      const top = v(foot.x, share < 0.5 ? 1.4 : mix(1.4, 1.62, (share - 0.5) * 2), 0);
      return ramps.paint(i % 3 ? 'white' : 'rose', tube([foot, top], 0.006, { rings: 2, sides: 4 }));
    });
    return [
      ramps.paint('gold', tube(pillar, 0.045, { sides: 10 })).bold(3),
      ramps
        .paint(
          'gold',
          tube(neck, (t) => 0.06 - 0.02 * t, { sides: 10 }),
        )
        .bold(3),
      ramps
        .paint(
          'body',
          tube(belly, (t) => 0.05 + 0.07 * t, { sides: 10 }),
        )
        .bold(3),
      ramps.paint('gold', moved(block(0.62, 0.1, 0.3), 0.32, 0)).bold(3),
      ramps.paint('gold', ball(v(0.5, 1.68, 0), 0.075)).bold(2),
      ...strings,
      ...[0.5, 0.85, 1.2].map((y) => ramps.paint('body', flower(v(0.5, y, 0.05), v(0, 0, 1), 0.05))),
    ];
  });
