/** The doll's hand mirror. It lies in her left palm, and its glass faces the same way as the palm. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { tones } from '../../kit/theme/color';
import { HAND } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, flower, tube } from '../../models/shape/forms';
import { ringOf } from '../../models/shape/ringOf';
import { along, type Vector3, v } from '../../models/shape/vectors';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';

const RADIUS = 0.055;
/** The distance from the grip to the middle of the glass. */
const REACH = 0.125;

const mirrorRamps = new Ramps(
  {
    glass: ['#b9cfff', '#dfe9ff', '#ffffff'],
    pink: shadesOf(tones.pink),
    gold: GOLD,
  },
  tones.pink.line,
);
const MIRROR_PICTURE = 'res/texture/prop/jingzi.webp';

function handMirror(): ModelFile {
  const [, thumb, palm] = HAND;
  // Measures from the grip in the hand's own directions: y towards the thumb, z out of the palm.
  // All parts are placed with it, so the mirror follows if HAND changes.
  const at = (x: number, y: number, z: number) => along(v(0, 0, 0), HAND, x, y, z);
  const disc = (radius: number, depth: number, out: number): [Vector3, Vector3] => [
    at(0, REACH, out),
    v(radius, radius, depth),
  ];
  const ring = ringOf(24, (angle) => at(Math.cos(angle) * RADIUS, REACH + Math.sin(angle) * RADIUS, 0.003));
  // The glass has to stand out in front of the pink back below. It reaches 0.004 + 0.003 = 0.007
  // out of the palm, the back only -0.002 + 0.007 = 0.005.
  const glass = ball(...disc(RADIUS, 0.003, 0.004), { axes: HAND, columns: 24, rows: 6 });
  // The shade of the glass is 0 at its lower edge, 0.07 along the thumb, 0.5 in the middle at
  // 0.125, and 1 at the top at 0.18. The handle ends at REACH - RADIUS = 0.07, just where the
  // glass begins, so both stay joined if either constant changes.
  const shape = mirrorRamps.outlined(
    // Bright at the top, like glass.
    mirrorRamps.paint('glass', glass, ({ place }) => 0.5 + (place.dot(thumb) - REACH) / RADIUS / 2),
    mirrorRamps.paint('pink', ball(...disc(RADIUS * 1.04, 0.007, -0.002), { axes: HAND, columns: 24, rows: 6 })),
    mirrorRamps.paint(
      'pink',
      tube([at(0, -0.045, 0), at(0, 0.02, 0), at(0, REACH - RADIUS, 0)], 0.0065, { rings: 8, sides: 8 }),
    ),
    mirrorRamps.paint('gold', tube(ring, 0.0045, { rings: 41, isClosed: true })),
    mirrorRamps.paint('gold', ball(at(0, -0.05, 0), 0.0095)),
    mirrorRamps.paint('gold', flower(at(0, REACH - RADIUS, 0.008), palm, 0.014)),
  );
  return modelOfShape('jingzi', 'mirror', shape, { type: 'unlit', texture: MIRROR_PICTURE });
}

export default {
  models: { jingzi: handMirror },
  pictures: { [MIRROR_PICTURE]: mirrorRamps.drawing },
} satisfies Props;
