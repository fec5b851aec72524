/** The striped deer, clear as water and crowned with blossom. */
import { ball, flower, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { act, type Rig } from '../acting';
import { both, limb, lump, pressed, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';

const ears = both(pressed(limb('earL', [0.11, 0.455, 0.1], [0.205, 0.485, 0.09], 0.036, 0.016, 0.014), 0.095, 0.5));
const muzzle = lump('head', [0, 0.375, 0.215], [0.05, 0.035, 0.04], undefined, 0.024);
const hooves = both(
  lump('shinL', [0.043, 0.016, 0.06], [0.024, 0.019, 0.026], undefined, 0.005),
  lump('calfL', [0.05, 0.016, -0.098], [0.024, 0.019, 0.026], undefined, 0.005),
);

const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.2, -0.02],
  neck: ['body', 0, 0.24, 0.05],
  head: ['neck', 0, 0.33, 0.1],
  earL: ['head', 0.105, 0.452, 0.1],
  armL: ['body', 0.043, 0.18, 0.05],
  shinL: ['armL', 0.043, 0.1, 0.056],
  thighL: ['body', 0.048, 0.18, -0.08],
  calfL: ['thighL', 0.05, 0.1, -0.1],
  tail: ['body', 0, 0.25, -0.12],
});
const face: Face = { eye: [0.076, 0.425, 0.038, 0.048], mouth: [0.357, 0.017], nose: [0.388, 0.0125, 0.009], lashes: 2 };
const rig: Rig = { skeleton: skeletonWithFace(bones, face), chest: 'body', loose: { earL: 0.7, earR: 0.7, tail: 0.8 } };

/** Golden twigs, in bloom. */
function antlers(): Shape {
  const branch = (points: readonly (readonly [number, number, number])[], size: number) =>
    tube(points.map(([x, y, z]) => v(x, y, z)), (along) => size * (1 - 0.55 * along), { rings: 10, sides: 7 });
  const left = Shape.join(
    branch([[0.05, 0.51, 0.1], [0.085, 0.57, 0.09], [0.08, 0.63, 0.08], [0.108, 0.685, 0.08]], 0.0125),
    branch([[0.083, 0.575, 0.09], [0.127, 0.603, 0.1], [0.143, 0.643, 0.1]], 0.0092),
    branch([[0.081, 0.627, 0.08], [0.046, 0.66, 0.09], [0.036, 0.69, 0.09]], 0.0082),
  );
  return left.on('head').withTwin();
}
const blossoms = () =>
  Shape.join(
    flower(v(0.07, 0.525, 0.13), v(0.25, 0.5, 1), 0.03),
    flower(v(0.03, 0.523, 0.135), v(-0.1, 0.55, 1), 0.021),
    flower(v(0.143, 0.648, 0.108), v(0.2, 0.3, 1), 0.021),
    flower(v(0.109, 0.69, 0.088), v(0.1, 0.4, 1), 0.018),
  )
    .on('head')
    .withTwin();
const hearts = () =>
  Shape.join(
    ball(v(0.074, 0.533, 0.142), 0.009, { columns: 10, rows: 7 }),
    ball(v(0.146, 0.651, 0.117), 0.006, { columns: 8, rows: 6 }),
  )
    .on('head')
    .withTwin();

export default {
  id: 'bxcl',
  bones,
  body: [
    lump('body', [0, 0.205, -0.025], [0.075, 0.07, 0.112], undefined, 0.02),
    limb('neck', [0, 0.24, 0.045], [0, 0.32, 0.09], 0.055, 0.05, 0.03),
    lump('head', [0, 0.425, 0.11], [0.146, 0.114, 0.112], undefined, 0.014),
    ...both(lump('head', [0.088, 0.39, 0.15], [0.06, 0.046, 0.05], undefined, 0.02)),
    muzzle,
    ...ears,
    ...both(
      limb('armL', [0.043, 0.18, 0.05], [0.043, 0.1, 0.056], 0.029, 0.024, 0.014),
      limb('shinL', [0.043, 0.1, 0.056], [0.043, 0.028, 0.058], 0.024, 0.021, 0.01),
      limb('thighL', [0.046, 0.19, -0.08], [0.05, 0.1, -0.1], 0.042, 0.025, 0.014),
      limb('calfL', [0.05, 0.1, -0.1], [0.05, 0.028, -0.1], 0.025, 0.021, 0.01),
    ),
    ...hooves,
    lump('tail', [0, 0.255, -0.14], [0.027, 0.034, 0.03], [30, 0, 0], 0.012),
  ],
  coat: {
    colour: '#bfe4ff',
    shade: '#7f8ff0',
    patches: [
      patch('#e8dcff', (_x, y) => y - 0.12, { edge: 0.1 }),
      near('#ffffff', [muzzle], 0.004, { edge: 0.007 }),
      spots('#ffffff', [0, 0.21, 0.08], [0.05, 0.07, 0.05], { edge: 0.01 }),
      near('#8f9bf0', hooves, 0.001, { edge: 0.003 }),
      ...[-0.1, -0.06, -0.02, 0.015].map((z) =>
        spots('#ffffff', [0.055, 0.255, z], [0.05, 0.035, 0.0075], { edge: 0.003 }, [12, 0, 0]),
      ),
      ...[0.03, 0.062, 0.094].map((x, i) => spots('#ffffff', [x, 0.515 - i * 0.012, 0.17], [0.0085, 0.0095, 0.04], { edge: 0.003 })),
      spots('#ffc0dc', [0.16, 0.47, 0.12], [0.04, 0.015, 0.03], { edge: 0.006 }, [0, 0, 20]),
      spots('#ffa4cf', [0.118, 0.382, 0.2], [0.026, 0.014, 0.06], { edge: 0.013, strength: 0.8 }),
    ],
  },
  face,
  eyes: { top: '#27408e', middle: '#4f8fe6', glow: '#b4fff0', ink: '#35407c' },
  things: [
    { shape: antlers, coat: { colour: '#ffe9a8', shade: '#ffc45c' } },
    { shape: blossoms, coat: { colour: '#ffc3e0', shade: '#ff8dc0' } },
    { shape: hearts, coat: { colour: '#fff3b4', shade: '#ffd25c' } },
  ],
  from: [-0.24, -0.01, -0.24],
  to: [0.24, 0.56, 0.28],
  clips: { 'bxcl_anim-idle01': act(rig, { seconds: 4, blinks: [1.4] }) },
} satisfies Creature;
