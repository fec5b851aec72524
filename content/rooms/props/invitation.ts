/**
 * The envelope with an invitation, which a princess gives to a friend. It flies around her into her hands, waits there,
 * and flies on. `models/clips/invitation.ts` moves her hands at the same times.
 */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { bow, heart, pale, shaded, star4 } from '../../art/motifs';
import { box, down, each, line, path } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { Swatches } from '../../models/file/Swatches';
import { sheet } from '../../models/shape/forms';
import { between, mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { loop, motion, playing } from './motion';
import type { Props } from './props';

const { gold, pink, rose } = tones;

/** Metres. */
const SIZE = { width: 0.3, height: 0.2, thickness: 0.006 };
/** Where it is in the princess's hands, and where the friend's hands are when both have turned to each other. */
const HANDS = [0, 0.95, 0.265] as const;
const FRIEND = [0.54, 0.98, 0.53] as const;
/** The friend looks back at the princess. */
const TURNED_BACK = -60;

/**
 * The same 3 : 2 as SIZE, so that the drawing isn't stretched on the paper.
 */
const ART = { width: 450, height: 300 };
const sides = new Swatches({ front: [ART.width, ART.height], back: [ART.width, ART.height] });

/**
 * Both sides start from this sheet. The inset of 5 leaves room for the outer half of the stroke,
 * 4.5, which would be cut off at the edge otherwise.
 */
const paper = box(5, 5, ART.width - 10, ART.height - 10, 28, {
  fill: down('#fff2f8', '#ffc4de'),
  stroke: pink.deep,
  'stroke-width': 9,
});
/**
 * Later parts cover earlier ones: the heart has to follow the flap, whose point it hides like a
 * seal.
 */
const front =
  paper +
  line('M16,270 L180,140 M434,270 L270,140', '#fff', 9) +
  path('M12,30 Q14,10 34,10 H416 Q436,10 438,30 L254,172 Q225,192 196,172Z', {
    fill: down('#ffe4f0', '#ff9cc8'),
    stroke: pink.deep,
    'stroke-width': 8,
    'stroke-linejoin': 'round',
  }) +
  heart(225, 168, 96, { fill: shaded(rose), stroke: '#fff', 'stroke-width': 7 }) +
  each(
    [
      [62, 232, 34],
      [392, 236, 40],
      [90, 58, 26],
      [368, 58, 30],
    ],
    ([x, y, size]) => star4(x, y, size, gold.main),
  );
const back = paper + box(0, 126, ART.width, 46, 0, { fill: pale(gold) }) + bow(225, 150, 150, rose);

/** The game hangs its trail on this bone. */
const BONE = 'xinfeng 1';
/**
 * The envelope is modelled around HANDS, and its bone rests there too. So the places in the clips
 * are those of the envelope's middle, not distances from the hands.
 */
const skeleton: Skeleton = { [BONE]: { place: v(...HANDS), parent: null } };

const PICTURE = 'res/texture/prop/twd_xinfeng.webp';
function envelope(): ModelFile {
  const [x, y, z] = HANDS;
  const side = (name: 'front' | 'back') => {
    const out = name === 'front' ? 1 : -1;
    // For the back x runs the other way, so that its picture isn't mirrored for someone behind it.
    return sheet(
      (u, fall) => v(x + out * (u - 0.5) * SIZE.width, y + (0.5 - fall) * SIZE.height, z + (out * SIZE.thickness) / 2),
      { columns: 1, rows: 1, picture: sides.on(name) },
    ).on(BONE);
  };
  return modelOfShape(
    'twd_xinfeng',
    'paper',
    Shape.join(side('front'), side('back')),
    { type: 'unlit', texture: PICTURE, mode: 'cutout', bothSides: true },
    { skeleton, animator: playing('wait', waits) },
  );
}

/**
 * The flight is over at ARRIVES, and the envelope rests in the hands for the remaining 0.667
 * seconds. The clip of her hands keeps the same times, so they have to change together.
 */
const ENTRY = 3.167;
const ARRIVES = 2.5;
/** It comes from above, once around the princess, into her hands. */
const comes: ClipFile = motion(ENTRY, (_, second) => {
  const way = smooth(0, ARRIVES, second);
  // The share of the way that is left. The offsets from HANDS shrink to 0 with it: at the start
  // the envelope is about 0.86 away at a height of 2.05; at 0 it is exactly in HANDS with a tilt
  // of -14, the pose in which `waits` begins.
  const left = 1 - way;
  const angle = -1.2 * TURN * left;
  const far = HANDS[2] + 0.6 * Math.sin(left * Math.PI * 0.55);
  return {
    [BONE]: {
      place: [Math.sin(angle) * far, HANDS[1] + 1.1 * left ** 1.3, Math.cos(angle) * far],
      turn: [-14, -360 * left, 26 * Math.sin(left * 3 * TURN)],
      scale: mix(0.35, 1, Math.min(1, way * 2)),
    },
  };
});
/**
 * The loop starts and ends in the pose in which `comes` ends and `flies` begins. 1 - cos is never
 * negative, so the envelope floats up by 0.012 at most and doesn't sink below the hands.
 */
const waits: ClipFile = loop(3, (share) => ({
  [BONE]: {
    place: [HANDS[0], HANDS[1] + 0.006 * (1 - Math.cos(share * TURN)), HANDS[2]],
    turn: [-14, 0, 2 * Math.sin(share * TURN)],
    scale: 1,
  },
}));
const GIVES = 1.5;
const flies: ClipFile = motion(GIVES, (_, second) => {
  // It stays in the hands until 0.3. The arcs below are sines that vanish at both ends, so it
  // arrives exactly at FRIEND, after a turn of 360 - 60 = 300 degrees.
  const way = smooth(0.3, 1.45, second);
  const [x, y, z] = between(HANDS, FRIEND, way);
  return {
    [BONE]: {
      place: [x, y + 0.34 * Math.sin(way * Math.PI), z + 0.1 * Math.sin(way * Math.PI)],
      turn: [-14, (360 + TURNED_BACK) * way, -20 * Math.sin(way * TURN)],
      scale: 1,
    },
  };
});

export default {
  models: { twd_xinfeng: envelope },
  pictures: { [PICTURE]: sides.drawLayer({ front, back }, 1024) },
  clips: {
    [ANIMATION_DB_ID.xingfeng_zhaopian_in]: comes,
    [ANIMATION_DB_ID.xingfeng_zhaopian_idle]: waits,
    [ANIMATION_DB_ID.xingfeng_zhaopian_song]: flies,
  },
} satisfies Props;
