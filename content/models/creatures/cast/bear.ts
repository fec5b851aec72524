/** The cotton bear from the misty cliffs: a large soft cloud with a warm heart. */
import { TURN } from '../../shape/numbers';
import { act, type Rig } from '../acting';
import { both, limb, lump, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';

const ears = both(lump('earL', [0.112, 0.398, 0], [0.045, 0.044, 0.024], [0, 0, -30], 0.012));
const muzzle = lump('head', [0, 0.262, 0.105], [0.056, 0.042, 0.042], undefined, 0.02);
const belly = lump('body', [0, 0.12, 0.01], [0.122, 0.118, 0.102], undefined, 0.02);
const arms = both(limb('armL', [0.092, 0.19, 0.03], [0.132, 0.098, 0.08], 0.038, 0.043, 0.014));
const soles = both(lump('footL', [0.092, 0.05, 0.128], [0.047, 0.051, 0.03], [-12, 14, 0], 0.012));
/** Cotton that gathers in puffs: round the neck, on the head, and as a tail. */
const puff = (bone: string, x: number, y: number, z: number, size: number) =>
  lump(bone, [x, y, z], [size, size, size], undefined, 0.009);
const collar = Array.from({ length: 11 }, (_, i) => {
  const angle = (i / 11) * TURN;
  return puff('body', Math.sin(angle) * 0.105, 0.208 - 0.012 * Math.cos(angle), Math.cos(angle) * 0.09, 0.034);
});
const tuft = [
  puff('head', 0, 0.42, 0.045, 0.034),
  puff('head', 0.038, 0.413, 0.03, 0.027),
  puff('head', -0.04, 0.411, 0.032, 0.029),
  puff('head', 0.005, 0.424, -0.005, 0.03),
];

const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.06, 0],
  head: ['body', 0, 0.22, 0.01],
  earL: ['head', 0.1, 0.375, 0],
  armL: ['body', 0.09, 0.19, 0.03],
  footL: ['root', 0.07, 0.045, 0.03],
});
const face: Face = { eye: [0.07, 0.302, 0.029, 0.037], mouth: [0.245, 0.02], nose: [0.276, 0.0165, 0.0115], lashes: 0 };
const rig: Rig = { skeleton: skeletonWithFace(bones, face), chest: 'body', loose: { earL: 0.4, earR: 0.4 } };

export default {
  id: 'wymx',
  bones,
  body: [
    belly,
    lump('head', [0, 0.302, 0.01], [0.152, 0.122, 0.12], undefined, 0.014),
    muzzle,
    ...both(lump('head', [0.09, 0.262, 0.045], [0.065, 0.05, 0.055], undefined, 0.02)),
    ...both(limb('footL', [0.07, 0.045, 0.03], [0.09, 0.048, 0.11], 0.045, 0.044, 0.014)),
    ...ears,
    ...arms,
    ...soles,
    ...collar,
    ...tuft,
    puff('root', 0, 0.09, -0.115, 0.045),
  ],
  coat: {
    colour: '#fff1ec',
    shade: '#c49ade',
    patches: [
      patch('#e9e0ff', (_x, y) => y - 0.1, { edge: 0.1 }),
      near('#ffffff', [muzzle, ...collar, ...tuft], 0.003, { edge: 0.006 }),
      spots('#ffffff', [0, 0.1, 0.1], [0.075, 0.07, 0.05], { edge: 0.012 }),
      spots('#ffb6d2', [0.116, 0.4, 0.03], [0.027, 0.026, 0.03], { edge: 0.006 }),
      spots('#ffa6c4', [0.112, 0.262, 0.11], [0.026, 0.015, 0.06], { edge: 0.013, strength: 0.8 }),
      // The pads of the soles.
      spots('#ffa9cb', [0.095, 0.036, 0.17], [0.022, 0.018, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.068, 0.07, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.094, 0.078, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.12, 0.069, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
    ],
  },
  face,
  eyes: { top: '#4a2b52', middle: '#a25f86', glow: '#ffd9b0', ink: '#54304f' },
  from: [-0.2, -0.01, -0.18],
  to: [0.2, 0.47, 0.18],
  clips: { 'wymx_zjmidle-wymx_idle01': act(rig, { seconds: 4, blinks: [1.4] }) },
} satisfies Creature;
