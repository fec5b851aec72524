/**
 * The paths of the butterflies. They come from the far end of the street, fly around in front of the player, and leave
 * as they came. Each point says where it is seen: pixels to the right of the middle, pixels from the top edge of the
 * smallest screen, and how far in front of the doll's place, in metres.
 */
import type { Triple } from '../../../src/tables/types';
import { degrees } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import type { View } from '../build/room';

/**
 * The tallest screen shows only 235 pixels to either side, and a near butterfly reaches 45 pixels to either side. The
 * middle of each path is over the wand, in the middle of the screen, where the last butterfly of a game waits.
 */
// biome-ignore format: a path a line
const PATHS: readonly (readonly Triple[])[] = [
  [[-16, 470, -7], [-120, 420, -1], [-165, 270, 1.3], [-60, 380, 1.7], [12, 482, 1.6], [140, 380, 1.7], [90, 220, 1.2], [-30, 260, -2], [20, 230, -7]],
  [[16, 480, -7], [130, 400, -1], [170, 560, 1.2], [90, 540, 1.8], [-12, 482, 1.6], [-140, 400, 1.6], [-160, 220, 1], [-10, 240, -2], [-60, 300, -7]],
  [[-150, 440, -6], [-70, 330, 0], [60, 230, 1.5], [80, 360, 1.5], [12, 486, 1.7], [-110, 540, 1.5], [-165, 400, 1.3], [-60, 260, -2], [90, 210, -7]],
  [[150, 430, -6], [60, 520, 0], [-80, 560, 1.6], [-110, 420, 1.4], [-10, 484, 1.8], [120, 420, 1.5], [100, 230, 1.3], [150, 330, -2], [30, 420, -7]],
  [[0, 500, -7], [0, 380, 0], [110, 240, 1.2], [110, 400, 1.9], [10, 484, 1.7], [-100, 340, 1.5], [-170, 460, 1.1], [-40, 470, -1], [0, 300, -7]],
  [[-60, 260, -7], [-150, 330, -1], [-150, 500, 1.5], [-80, 430, 1.6], [-12, 482, 1.6], [90, 560, 1.5], [165, 400, 1.1], [60, 200, -1], [60, 260, -7]],
];

const DESIGN = 512;

/** The paths as places in the street, for its home camera. */
export function flightPaths({ from, to, fieldOfView }: View): Record<string, Triple[]> {
  const camera = v(...from);
  const ahead = v(...to)
    .sub(camera)
    .normalize();
  const right = ahead
    .clone()
    .cross(v(0, 1, 0))
    .normalize();
  const up = right.clone().cross(ahead);
  const half = Math.tan(degrees(fieldOfView / 2));
  const placeOf = ([x, y, z]: Triple): Triple => {
    const ray = ahead
      .clone()
      .addScaledVector(right, (half * x) / DESIGN)
      .addScaledVector(up, (half * (DESIGN - y)) / DESIGN);
    const place = camera.clone().addScaledVector(ray, (z - camera.z) / ray.z);
    return place.toArray();
  };
  return Object.fromEntries(PATHS.map((path, i) => [`curve${i + 1}`, path.map(placeOf)]));
}
