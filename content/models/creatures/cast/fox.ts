/** The satin fox, whose fur runs through all colours of the evening. */
import { clipIds } from '../../../../src/data/constants/clipIds';
import { bow } from '../../shape/forms';
import { v } from '../../shape/vectors';
import { act, type Rig } from '../acting';
import { both, chain, chainBones, limb, lump, pressed, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';

const TAIL = [
  [0, 0.06, -0.07, 0.026],
  [0.1, 0.07, -0.13, 0.055],
  [0.2, 0.15, -0.14, 0.08],
  [0.235, 0.28, -0.12, 0.066],
  [0.165, 0.385, -0.09, 0.014],
] as const;
const tail = chain('tail', TAIL);
const ears = both(
  pressed(limb('earL', [0.082, 0.366, 0], [0.116, 0.47, -0.005], 0.052, 0.013, 0.024), 0, 0.5),
);
const legs = both(
  limb('armL', [0.036, 0.12, 0.05], [0.037, 0.035, 0.07], 0.024, 0.022, 0.012),
  lump('armL', [0.038, 0.021, 0.083], [0.029, 0.022, 0.035], undefined, 0.01),
  lump('thighL', [0.076, 0.054, 0], [0.043, 0.052, 0.06], undefined, 0.014),
  lump('footL', [0.092, 0.019, 0.058], [0.027, 0.02, 0.044], [0, 20, 0], 0.01),
);
const chest = lump('body', [0, 0.158, 0.042], [0.062, 0.052, 0.045], undefined, 0.02);
const cheeks = both(limb('head', [0.09, 0.25, 0.025], [0.166, 0.236, 0.005], 0.044, 0.015, 0.03));
const muzzle = lump('head', [0, 0.243, 0.105], [0.05, 0.032, 0.04]);

const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.07, 0],
  head: ['body', 0, 0.2, 0.01],
  earL: ['head', 0.088, 0.36, 0],
  armL: ['body', 0.036, 0.12, 0.05],
  thighL: ['root', 0.076, 0.054, 0],
  footL: ['thighL', 0.085, 0.02, 0.03],
  ...chainBones('tail', 'root', TAIL),
});
const face: Face = { eye: [0.074, 0.285, 0.037, 0.046], mouth: [0.227, 0.018], nose: [0.254, 0.0105, 0.0075] };
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  chest: 'body',
  loose: { earL: 1, earR: 1, tail1: 0.3, tail2: 0.5, tail3: 0.7, tail4: 0.8 },
};

export default {
  id: 'dndh',
  bones,
  body: [
    lump('body', [0, 0.1, 0], [0.074, 0.09, 0.068], undefined, 0.02),
    chest,
    lump('head', [0, 0.288, 0.01], [0.148, 0.114, 0.116], undefined, 0.02),
    muzzle,
    ...cheeks,
    ...ears,
    ...legs,
    ...tail,
  ],
  coat: {
    colour: '#aebfff',
    shade: '#8f76e6',
    patches: [
      patch('#c9b0ff', (_x, y) => y - 0.13, { edge: 0.1 }),
      patch('#ffb0dc', (x, y, z) => Math.max(0.1 - x, 0.22 - y, z + 0.05), { edge: 0.08 }),
      patch('#fff4fb', (x, y, z) => Math.max(0.1 - x, 0.36 - y, z + 0.05), { edge: 0.02 }),
      near('#fff8ff', [chest, muzzle, ...cheeks], 0.004, { edge: 0.007 }),
      spots('#fff8ff', [0, 0.318, 0.13], [0.013, 0.05, 0.06], { edge: 0.005 }),
      spots('#ffc4e2', [0.098, 0.408, 0.04], [0.026, 0.05, 0.04], { edge: 0.007 }, [0, 0, -18]),
      spots('#ff9ec4', [0.116, 0.246, 0.1], [0.026, 0.014, 0.06], { edge: 0.013, strength: 0.8 }),
    ],
  },
  face,
  eyes: { top: '#3d2a92', middle: '#7068ec', glow: '#a6f4ff', ink: '#42286a' },
  things: [
    {
      shape: () => bow(v(0, 0.186, 0.098), v(0, 0.1, 1), 0.05).on('body'),
      coat: { colour: '#ff86bd', shade: '#e0488c' },
    },
  ],
  from: [-0.2, -0.01, -0.24],
  to: [0.33, 0.52, 0.18],
  clips: {
    'hl_zjmidle-hl_idle01': act(rig, { seconds: 4, blinks: [1.4] }),
  },
} satisfies Creature;
void clipIds;
