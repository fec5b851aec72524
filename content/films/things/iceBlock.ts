/** A block of clear ice with a sleeping character in it. Its foot is its origin. */
import type { ToneName } from '../../kit/theme/color';
import { ball } from '../../models/shape/forms';
import { v } from '../../models/shape/vectors';
import { stone } from '../../rooms/props/stones';
import { build, type Thing } from '../language/things';
import { SceneTree } from '../making/SceneTree';
import { moved } from './forms';
import { clear } from './magicMirror';

const HALF = v(0.6, 0.56, 0.5);

export function iceBlock(tone: ToneName): Thing {
  // A ball whose sides are pressed flat.
  const block = ball(v(0, 0, 0), 1, { columns: 32, rows: 20 }).move(({ x, y, z }) => {
    const press = (x ** 4 + y ** 4 + z ** 4) ** -0.25;
    return v(x * press * HALF.x, y * press * HALF.y + HALF.y - 0.04, z * press * HALF.z);
  });
  // The streaks of light lie on it as on a window.
  for (const corner of block.corners) {
    corner.u = 0.5 + 0.6 * corner.place.x;
    corner.v = 0.5 - 0.6 * (corner.place.y - HALF.y);
  }
  const crystals = build(tone, { height: 0.3 }, (ramps) =>
    [-0.62, -0.42, 0.36, 0.6].map((x, index) => {
      const { shape, light } = stone('crystal', 0.13 + 0.04 * (index % 2));
      return ramps.paint('own', moved(shape, x, 0.1, 0.46), (_, i) => 0.2 + 0.8 * light[i]!);
    }),
  );
  const tree = new SceneTree();
  tree.model('block', clear('ice', block, [0.8, 0.94, 1, 0.75]));
  tree.model('crystals', crystals.model);
  return { model: tree.file, tone, height: 1.1, middle: 0.55 };
}
