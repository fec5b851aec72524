/** The star staff, and the magic circle of vines that seals it. The flowers on the circle are effects. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ModelFile } from '../../../src/platform/files3d/write';
import { SceneTree } from '../../films/making/SceneTree';
import { staffSlots } from '../../films/things/staves';
import { tones } from '../../kit/theme/color';
import { GONE } from '../../models/doll/bones';
import { modelOf } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, tube } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { axesOf, v } from '../../models/shape/vectors';
import { type Move, motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';

const PICTURE = 'res/texture/prop/tm_fzbk.webp';
const STAFF = { y: 0.28, size: 1.15 };
/** The middle of the circle; the game makes the seal a fifth smaller. */
const MIDDLE = 0.52;

const ramps = new Ramps(
  {
    vine: shadesOf(tones.mint),
    gold: GOLD,
    leaf: [tones.mint.line, tones.mint.main, '#eafff2'],
  },
  tones.lilac.line,
);

function sealedStaff(): ModelFile {
  const tree = new SceneTree('shouchi005_duan');
  // The node has to be called 'staff', since the clips below move it by that name.
  tree.model('staff', modelOf({ name: 'staff', meshes: [{ name: 'staff', slots: staffSlots('starGuide') }] }));
  return tree.file;
}

/** A ring of vines. */
function vines(radius: number, tilt: number, waves: number) {
  // A point on the ring, with angle 0 at the top, tipped about the x axis by `tilt`. The radius
  // swings by 0.014 `waves` times in a turn, so `waves` must be a whole number, or the ends of the
  // closed tube don't meet. With `wave` 0 it is the plain circle.
  const at = (angle: number, wave = 1) => {
    const far = radius + 0.014 * Math.sin(angle * waves) * wave;
    return v(Math.sin(angle) * far, Math.cos(angle) * far * Math.cos(tilt), Math.cos(angle) * far * Math.sin(tilt));
  };
  const line = ringOf(60, (angle) => at(angle));
  const leaves = Array.from({ length: 16 }, (_, i) => {
    const angle = ((i + 0.5) / 16) * TURN;
    // The direction outwards is just the normalized place, because the ring's middle is the origin
    // here; seal() lifts the ring to its height afterwards. The leaves then sit 0.026 outside or
    // inside the plain circle, in turn.
    const out = at(angle).normalize();
    const place = at(angle, 0).addScaledVector(out, i % 2 ? 0.026 : -0.026);
    return ball(place, v(0.011, 0.026, 0.006), { axes: axesOf(v(0, 0, 1), out), columns: 8, rows: 6 });
  });
  // Leaves 0, 4, 8 and 12 are gold. Their numbers are even, so they are all on the inner side.
  return modelOfShape(
    'vines',
    'vines',
    ramps.outlined(
      ramps.paint('vine', tube(line, 0.0085, { rings: 97, isClosed: true })),
      ...leaves.map((leaf, i) => ramps.paint(i % 4 ? 'leaf' : 'gold', leaf)),
    ),
    { type: 'unlit', texture: PICTURE },
  );
}
/** Two rings, which turn against each other. */
function seal(): ModelFile {
  const tree = new SceneTree('tm_fzbk');
  tree.model('outer', vines(0.42, 0.2, 8), { position: [0, MIDDLE, 0] });
  tree.model('inner', vines(0.3, -0.25, 6), { position: [0, MIDDLE, 0] });
  return tree.file;
}

const staff = (up: number, turn: number, tilt: number, size = 1): Record<string, Move> => ({
  staff: { place: [0, STAFF.y + up, 0], turn: [0, turn, tilt], scale: STAFF.size * size },
});
/**
 * Both rings get the same size and opposite turns about z. The names are those of the nodes in
 * seal(), and the place repeats MIDDLE, so that the clips keep the rings where the model has them.
 */
const rings = (turn: number, size = 1): Record<string, Move> => ({
  outer: { place: [0, MIDDLE, 0], turn: [0, 0, turn], scale: size },
  inner: { place: [0, MIDDLE, 0], turn: [0, 0, -turn], scale: size },
});

/**
 * In these clips t runs from 0 to 1. The swings of the staff fade to 0 at both ends or make whole
 * turns, so its three clips begin and end in the same pose, with tilt 4 and size 1, and can follow
 * each other without a jump. The last clip of the rings is different: their size is 1 at the
 * start, 1.2 in the middle and 1.4 - 1.4 = 0 at the end, where Math.max holds it at GONE instead.
 */
export default {
  models: { shouchi005_duan: sealedStaff, tm_fzbk: seal },
  pictures: { [PICTURE]: ramps.drawing },
  clips: {
    [ANIMATION_DB_ID.shouchi005_fzbk_sc05_idle]: motion(4, (t) =>
      staff(0.012 * Math.sin(t * TURN), 12 * Math.sin(t * TURN), 4),
    ),
    /** It pulls at the seal. */
    [ANIMATION_DB_ID.shouchi005_fzbk_sc05_atk]: motion(1, (t) =>
      staff(
        0.03 * Math.sin(Math.PI * t),
        0,
        4 + 9 * Math.sin(t * 5 * TURN) * Math.sin(Math.PI * t),
        1 + 0.1 * Math.sin(Math.PI * t),
      ),
    ),
    [ANIMATION_DB_ID.shouchi005_fzbk_sc05_out]: motion(1, (t) =>
      staff(0.07 * Math.sin(Math.PI * t), 360 * smooth(0, 1, t), 4, 1 + 0.16 * Math.sin(Math.PI * t)),
    ),
    [ANIMATION_DB_ID.tm_fzbk_tm_idle]: motion(8, (t) => rings(360 * t)),
    [ANIMATION_DB_ID.tm_fzbk_tm_atk]: motion(1, (t) =>
      rings(90 * smooth(0, 1, t), 1 - 0.12 * Math.sin(Math.PI * t) + 0.03 * Math.sin(t * 6 * TURN)),
    ),
    [ANIMATION_DB_ID.tm_fzbk_tm_out]: motion(1, (t) =>
      rings(180 * smooth(0, 1, t), Math.max(GONE, 1 + 0.4 * t - 1.4 * smooth(0.5, 1, t))),
    ),
  },
} satisfies Props;
