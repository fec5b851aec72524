/** The eight cracks of a round mirror. Each runs from a place on its glass, as ice does. */
import { tones } from '../../kit/theme/color';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, tube } from '../../models/shape/forms';
import { seeded, TURN } from '../../models/shape/numbers';
import type { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { Ramps } from '../../rooms/props/ramps';
import type { Thing } from '../language/things';

/** The glass of the standing mirror: its radius, the height of its middle, and a place just in front of it. */
export const GLASS = { radius: 0.56, y: 1.145, z: 0.13 };

const BLOWS = [
  [0.1, 0.2],
  [-0.2, -0.08],
  [0.22, -0.18],
  [-0.16, 0.26],
  [0.02, -0.3],
  [0.3, 0.1],
  [-0.32, 0.08],
  [0, 0],
] as const;
export const CRACKS = BLOWS.length;

export const crackRamps = new Ramps({ ice: ['#a8c8ff', '#ffffff'], light: ['#ffffff', '#ffffff'] }, tones.lilac.main);
export const CRACK_PICTURE = 'res/texture/prop/mirror_cracks.webp';

/** One crack, 0 to 7, around the middle of the mirror. The last one reaches the frame on all sides. */
function crackShape(index: number): Shape {
  const random = seeded(index + 5);
  const [x, y] = BLOWS[index]!;
  const arms = index === CRACKS - 1 ? 9 : 5;
  const reach = index === CRACKS - 1 ? 0.5 : 0.17 + 0.012 * index;
  const inside = (px: number, py: number) => v(px, py, 0).clampLength(0, GLASS.radius - 0.02);
  const lines = Array.from({ length: arms }, (_, arm) => {
    const angle = ((arm + 0.5 * random()) / arms) * TURN;
    const length = reach * (0.7 + 0.5 * random());
    const corners = Array.from({ length: 5 }, (_, step) => {
      const share = step / 4;
      const bend = angle + (step % 2 ? 0.3 : -0.24) * (0.4 + random());
      return inside(x + Math.cos(bend) * length * share, y + Math.sin(bend) * length * share);
    });
    // Ice breaks in straight lines.
    const points = corners.flatMap((corner, step) => {
      const next = corners[step + 1];
      return next ? [0, 0.06, 0.5, 0.94].map((share) => corner.clone().lerp(next, share)) : [corner];
    });
    return crackRamps.paint(
      'ice',
      tube(points, (share) => 0.0085 * (1 - share) + 0.0012, { rings: 30, sides: 4 }),
      () => 0.9,
    );
  });
  const heart = crackRamps.paint('light', ball(v(x, y, 0), v(0.022, 0.022, 0.008), { columns: 7, rows: 4 }));
  return crackRamps.outlined(heart, ...lines);
}

export function crack(index: number): Thing {
  const model = modelOfShape('crack', 'crack', crackShape(index), { type: 'unlit', texture: CRACK_PICTURE });
  return { model, tone: 'sky', height: 1 };
}
