/** A round mirror on a stand. A staff floats in its glass; code shows or hides it by its name. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { thingPicture, thingRamps } from '../../films/language/things';
import { SceneTree } from '../../films/making/SceneTree';
import { mirrorFrame, type Oval } from '../../films/things/magicMirror';
import { earned } from '../../films/things/staves';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, sheet, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import type { Corner } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import type { Props } from './props';

/**
 * Glass, frame and staff all take their place from this. The glass reaches from 0.545 to 1.745 in
 * height, so the posts, which begin at 0.55, meet its lower edge.
 */
const OVAL: Oval = { across: 0.6, up: 0.6, middle: 1.145, front: 0 };
const TONE = 'lilac';
export const STAFF_IN_MIRROR = 'zlv_ip012_shouchi_anim';

function mirror(): ModelFile {
  const ramps = thingRamps(TONE);
  // Rings around the middle: `round` goes once around from the top, `out` from the middle to the
  // edge. The eight rows give the shine enough corners to show its curve, since brightness is set
  // per corner.
  const glass = sheet(
    (round, out) =>
      v(Math.sin(round * TURN) * OVAL.across * out, OVAL.middle + Math.cos(round * TURN) * OVAL.up * out, -0.01),
    { columns: 40, rows: 8, isTurned: true },
  );
  // It shines from its middle, with a broad streak of light over it.
  const shine = ({ place: { x, y } }: Corner) => {
    // Dividing both directions by `across` is right only while the glass is as high as it is wide.
    const out = Math.hypot(x, y - OVAL.middle) / OVAL.across;
    const across = (x + y - OVAL.middle) / OVAL.across;
    // Away from the streak, the light falls from 0.96 in the middle to 0.34 at the edge. The
    // streak adds up to 0.2 along the slanting line where `across` is 0.55.
    return 0.96 - 0.62 * out ** 1.6 + 0.2 * Math.exp(-((across - 0.55) ** 2) / 0.02);
  };
  const post = (side: number) =>
    tube(
      [v(side * 0.1, 0.55, -0.04), v(side * 0.16, 0.3, -0.02), v(side * 0.42, 0.04, 0.06)],
      (down) => 0.045 - 0.012 * down,
      {
        rings: 14,
        sides: 9,
      },
    );
  const shape = ramps.outlined(
    ramps.paint('sky', glass, shine).unlined(),
    ...mirrorFrame(ramps, OVAL),
    ...[1, -1].flatMap((side) => [
      ramps.paint('white', post(side)).bold(2),
      ramps.paint('gold', ball(v(side * 0.43, 0.035, 0.07), v(0.06, 0.045, 0.06))),
    ]),
    ramps.paint('gold', ball(v(0, 0.55, 0), v(0.14, 0.06, 0.07))),
  );
  return modelOfShape('jingzi01', 'mirror', shape, { type: 'unlit', texture: thingPicture(TONE) });
}

function withStaff(): ModelFile {
  // The staff is a model of its own beside the mirror, so that it can be hidden while the glass
  // stays.
  const tree = new SceneTree('jingzi01');
  tree.model('jingzi', mirror());
  tree.model(STAFF_IN_MIRROR, earned('lyre').model, { position: [0, OVAL.middle - 0.2, 0.06], scale: [1.5, 1.5, 1.5] });
  return tree.file;
}

export default { models: { jingzi01: withStaff } } satisfies Props;
