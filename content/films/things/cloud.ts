/** A small cloud with a face. It can carry a girl, or grumble a little. */
import type { ToneName } from '../../kit/theme/color';
import { ball, tube } from '../../models/shape/forms';
import { v } from '../../models/shape/vectors';
import { build, type Paint, type Thing } from '../language/things';

/**
 * Builds a cloud from overlapping balls with a face on its front. The mood changes the eyes alone
 * and the color the puffs alone; cheeks and smile stay the same.
 */
type Mood = 'glad' | 'asleep';
type Color = 'white' | 'body';

/**
 * Centre x, y and z, then the radius across. The balls are made a little flatter in height and
 * depth.
 */
const PUFFS = [
  [0, 0.04, 0, 0.3],
  [-0.3, -0.02, 0.02, 0.23],
  [0.3, -0.03, 0, 0.24],
  [-0.14, 0.17, -0.05, 0.22],
  [0.16, 0.16, -0.04, 0.2],
  [-0.52, -0.08, 0, 0.15],
  [0.52, -0.09, 0, 0.15],
  [0.1, -0.08, 0.12, 0.22],
  [-0.16, -0.08, 0.1, 0.2],
] as const;

function cloudShapes(ramps: Paint, mood: Mood, color: Color) {
  const puffs = PUFFS.map(([x, y, z, radius]) => {
    const shape = ball(v(x, y, z), v(radius, radius * 0.92, radius * 0.85), { columns: 20, rows: 12 });
    // The light depends on the height in the whole cloud as well as on the slope, so low puffs are
    // darker than high ones. The top of the middle puff gets 0.42 + 0.28 + 0.32, about 1.02.
    return ramps.paint(color, shape, ({ place, normal }) => 0.42 + 0.9 * place.y + 0.32 * normal.y).bold(3);
  });
  // A sleeping eye is a line that sags from 0.05 to 0.028 in its middle.
  const eye = (x: number) =>
    mood === 'glad'
      ? ramps.paint('dark', ball(v(x, 0.05, 0.3), v(0.03, 0.042, 0.015)))
      : ramps.paint('dark', tube([v(x - 0.045, 0.05, 0.31), v(x, 0.028, 0.318), v(x + 0.045, 0.05, 0.31)], 0.009));
  const cheek = (x: number) => ramps.paint('rose', ball(v(x, -0.025, 0.3), v(0.04, 0.026, 0.015)));
  const smile = ramps.paint('dark', tube([v(-0.035, -0.01, 0.32), v(0, -0.035, 0.325), v(0.035, -0.01, 0.32)], 0.009));
  return [...puffs, eye(-0.12), eye(0.12), cheek(-0.2), cheek(0.2), smile];
}

export const cloud = (tone: ToneName, mood: Mood = 'glad', color: Color = 'white'): Thing =>
  build(tone, { height: 0.7 }, (ramps) => cloudShapes(ramps, mood, color));
