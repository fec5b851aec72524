/** A princess's curls, with the sides tied behind in a band of hair. */
import { degrees, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { wound } from '../braid';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { curtain, overShoulder } from '../hanging';
import { over } from '../lock';
import { scalp } from '../scalp';
import { hangingBones, hangingWeights } from '../sway';

/** One ringlet, from one direction of the head to another at its tip. */
function ringlet(turn: number, end: number, width: number, tip = turn): Shape {
  const down = [0, 0.33, 0.66, 1].map((share) => {
    const radius = mix(0.142, 0.168, share);
    const angle = degrees(mix(turn, tip, smooth(0, 0.6, share)));
    return v(Math.sin(angle) * radius, mix(1.27, end, share), -0.014 + Math.cos(angle) * radius * 0.9);
  });
  return wound(overShoulder([over(turn, 12, 0.05), ...down]), {
    // One open spiral: several strands would look like a plait.
    strands: 1,
    width: width * 0.78,
    thickness: width * 0.62,
    turns: 7.5,
    rings: 84,
    tip: 5,
    reach: (along) => width * smooth(0.06, 0.3, along) * (0.86 - 0.3 * along),
  });
}

export default {
  bones: hangingBones,
  shape: () =>
    Shape.join(
      scalp(0.034),
      ...curtain(70, 290, 12, () => ({ end: 1.2, far: 0.13, width: 0.05, tip: 4, rings: 38 })),
      ...[106, 131, 156, 181, 206, 231, 255].map((turn, i) => ringlet(turn, 0.88 + 0.03 * (i % 2), 0.029)),
      // These fall over her chest, in front of any sleeves.
      ...[1, -1].map((side) => ringlet(side * 78, 0.99, 0.024, side * 56)),
      // The band around the back.
      wound(
        [88, 112, 136, 158, 180, 202, 224, 248, 272].map((turn) => {
          const behind = Math.abs(Math.cos(degrees(turn)));
          // It lies on the hair, and both ends go in.
          return over(turn, 22 - 8 * behind, 0.12 + 0.06 * smooth(0.15, 0.85, behind));
        }),
        {
          strands: 3,
          width: 0.02,
          turns: 5,
          rings: 44,
          tip: 20,
          reach: () => 0.009,
        },
      ),
      fringe('middle'),
    ).lead(hangingWeights),
} satisfies Hairstyle;
