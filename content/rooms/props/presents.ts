/**
 * Boxes with a bow: the one that the doll packs for a customer, and the blind box. The lid is a separate part, so that
 * it can hover or fly off.
 */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { contour, disc, down, path } from '../../art/svg';
import { block, moved } from '../../films/things/forms';
import { tones } from '../../kit/theme/color';
import { ROOT, type Skeleton } from '../../models/doll/bones';
import { animator, modelOf, type Slot } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import type { Drawing } from '../../models/file/pictures';
import { bow, sheet } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { sum, v } from '../../models/shape/vectors';
import { motion } from './motion';
import type { Props } from './props';
import { Ramps, shadesOf } from './ramps';

const { pink, lilac, gold, mint } = tones;
const ramps = new Ramps(
  {
    pink: [pink.deep, pink.main, pink.main, '#ffa8cf', pink.light],
    lilac: [lilac.deep, '#a78bee', lilac.main, '#cbb6fb', lilac.light],
    gold: ['#e0903c', gold.deep, gold.main, gold.light],
    mint: shadesOf(mint),
    inside: ['#7d5fc8', '#a88bea', '#c9b4f6'],
  },
  lilac.line,
);
const PICTURE = 'res/texture/prop/presents.webp';
type Color = 'pink' | 'lilac' | 'gold' | 'mint' | 'inside';

const FRONT = v(0, 0, 1);
const material = { type: 'unlit', texture: PICTURE } as const;

/** A soft box that stands at this height. */
const box = (color: Color, size: Triple, radius: number, y: number) =>
  ramps.paint(color, moved(block(...size, radius), 0, y));

/** Body and lid, around the upright axis and standing on y = 0. The lid is pink and lies on the body. */
function present(color: Color, size: number, height: number): { body: Shape; lid: Shape } {
  const wide = size * 1.1;
  const rim = height * 0.28;
  const over = size * 0.012;
  const inside = box('inside', [size * 0.9, 0.004, size * 0.9], 0.0015, height * 0.97);
  return {
    body: Shape.join(
      ramps.outlined(
        box(color, [size, height, size], size * 0.05, 0),
        box('gold', [size * 0.2, height * 0.99, size + over], size * 0.006, 0),
        box('gold', [size + over, height * 0.99, size * 0.2], size * 0.006, 0),
      ),
      inside,
    ),
    lid: ramps.outlined(
      box('pink', [wide, rim, wide], size * 0.05, height * 0.86),
      box('gold', [size * 0.21, rim + over, wide + over], size * 0.006, height * 0.86),
      box('gold', [wide + over, rim + over, size * 0.21], size * 0.006, height * 0.86),
      ramps.paint('gold', bow(v(0, height * 0.86 + rim + size * 0.09, size * 0.05), FRONT, size * 0.42, { tails: 0 })),
    ),
  };
}

// The gift box, which the doll holds in front of her.

const GIFT = { size: 0.2, height: 0.14, place: v(0, 0.85, 0.25) };
const LID_LIFT = 0.1;

function giftBox(): ModelFile {
  const { size, height, place } = GIFT;
  const shapes = present('mint', size, height);
  const placed = (shape: Shape, bone: string) => shape.move((corner) => corner.add(place)).on(bone);
  const shape = Shape.join(placed(shapes.body, 'gift'), placed(shapes.lid, 'lid'));
  const skeleton: Skeleton = {
    gift: { place, parent: null },
    lid: { place, parent: 'gift' },
    inside: { place: sum(place, v(0, height, 0)), parent: 'gift' },
  };
  return modelOfShape('lihe', 'present', shape, material, { skeleton, animator });
}

/** The doll closes the box, lifts it, and throws it to the customer. Her own clip, `packing.ts`, has the same times. */
const CLOSING = 64 / 30;
const closing = motion(CLOSING, (_, second) => {
  const shut = smooth(0.1, 0.42, second);
  const lifted = smooth(0.6, 0.9, second) * (1 - smooth(1, 1.3, second));
  const thrown = smooth(1.4, 2.05, second);
  const { y, z } = GIFT.place;
  return {
    gift: {
      place: [0, y + 0.08 * lifted + 0.75 * thrown, z + 0.5 * thrown],
      turn: [0, 360 * thrown, 6 * Math.sin(second * 2 * TURN) * lifted],
      scale: 1 + 0.1 * Math.sin(Math.PI * smooth(0.36, 0.6, second)) - 0.98 * smooth(1.7, 2.08, second),
    },
    'gift/lid': { place: [0, LID_LIFT * (1 - shut), -0.02 * (1 - shut)], turn: [-14 * (1 - shut), 0, 0] },
  };
});

const giftClips: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.P_LIHE_IDLE]: motion(2, (t) => ({
    gift: { place: [0, GIFT.place.y, GIFT.place.z], turn: [0, 0, 0], scale: 1 },
    'gift/lid': {
      place: [0, LID_LIFT + 0.012 * Math.sin(t * 2 * TURN), -0.02],
      turn: [-14, 0, 5 * Math.sin(t * TURN)],
    },
  })),
  [MODEL_ANIM.P_LIHE_CLOSE]: closing,
};

// The blind box.

const BLIND = { size: 0.3, height: 0.27 };
/** The sign on its front, in a box of 100. */
const sign: Drawing = {
  width: 100,
  height: 100,
  pixels: 128,
  isLayer: true,
  body:
    disc(50, 50, 47, { fill: '#fff' }) +
    disc(50, 50, 41, { fill: down('#fff6cf', gold.light, gold.main) }) +
    path('M36,38 C36,18 66,18 66,38 C66,52 51,50 51,64', contour(lilac.deep, 11, { 'stroke-linecap': 'round' })) +
    disc(51, 79, 7, { fill: lilac.deep }),
};
const SIGN_PICTURE = 'res/texture/prop/question.webp';

/** The shape of the box alone, for the six boxes in the shop. */
export function blindBox(): readonly Slot[] {
  const { size, height } = BLIND;
  const { body, lid } = present('lilac', size, height);
  const plate = sheet((u, fall) => v((u - 0.5) * 0.17, 0.205 - fall * 0.17, size / 2 + 0.012), { columns: 1, rows: 1 });
  return [
    { shape: Shape.join(body.on('box'), lid.on('lid')), material },
    { shape: plate.on('box'), material: { type: 'unlit', texture: SIGN_PICTURE, mode: 'cutout' } },
  ];
}
function openingBox(): ModelFile {
  const skeleton: Skeleton = {
    box: ROOT,
    lid: { place: v(0, BLIND.height, 0), parent: 'box' },
    itemNode: { place: v(0, BLIND.height * 0.7, 0), parent: null },
  };
  return modelOf({ name: 'manghe', meshes: [{ name: 'present', slots: blindBox() }], skeleton, animator });
}

/** The seconds of its opening, and when it bursts. The effect of the opening has the same times. */
export const OPENING = { seconds: 2, burst: 1.1 };

const blindClips: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.MH_IDLE1]: motion(2, (t) => ({
    box: { place: [0, 0, 0], turn: [0, 0, 0], scale: 1 + 0.02 * Math.sin(t * TURN) },
    'box/lid': { place: [0, BLIND.height, 0], turn: [0, 0, 0] },
  })),
  /** It makes a little hop. */
  [MODEL_ANIM.MH_IDLE2]: motion(1.5, (t) => {
    const hop = Math.abs(Math.sin(t * TURN)) * (1 - t);
    return {
      box: { place: [0, 0.06 * hop, 0], turn: [0, 0, 6 * Math.sin(t * 2 * TURN) * (1 - t)], scale: 1 },
      'box/lid': { place: [0, BLIND.height + 0.03 * hop, 0], turn: [0, 0, 0] },
    };
  }),
  /** It rattles more and more, crouches, and bursts open. */
  [MODEL_ANIM.MH_OPEN]: motion(OPENING.seconds, (_, second) => {
    const { burst } = OPENING;
    const open = second - burst;
    const rattle = smooth(0, burst * 0.8, second) * (1 - smooth(burst - 0.15, burst, second));
    const crouch = smooth(burst - 0.25, burst - 0.02, second) * (1 - smooth(burst - 0.02, burst + 0.08, second));
    const flying = Math.max(0, open);
    return {
      box: {
        place: [0.012 * Math.sin(second * 9 * TURN) * rattle, 0.03 * rattle * Math.abs(Math.sin(second * 5 * TURN)), 0],
        turn: [0, 0, 11 * Math.sin(second * 5 * TURN) * rattle],
        scale: 1 - 0.14 * crouch + 0.16 * Math.sin(Math.PI * smooth(0, 0.3, open)),
      },
      'box/lid': {
        place: [0.35 * flying, BLIND.height + 0.02 * rattle + 1.9 * flying - 1.6 * flying ** 2, -0.3 * flying],
        turn: [-220 * flying, 0, -190 * flying],
      },
    };
  }),
};

export default {
  models: { lihe: giftBox, manghe: openingBox },
  pictures: { [PICTURE]: ramps.drawing, [SIGN_PICTURE]: sign },
  clips: { ...giftClips, ...blindClips },
} satisfies Props;
