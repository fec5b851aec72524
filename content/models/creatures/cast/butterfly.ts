/** The butterfly of the flowering vine: a soft little body between wings of petals. */
import { ANIMATION_DB_ID as clips } from '../../../../src/data/constants/resourceIds';
import { Swatches } from '../../file/Swatches';
import { film } from '../../sewing/wingPaint';
import { ball, sheet, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { act, type Pose, type Rig, type Spot } from '../acting';
import { both, limb, lump, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { floatsIn, glad, hold, looks, stageClips } from '../moves';

/**
 * Describes the butterfly with three kinds of surface: rounded lumps for the body, tubes for the
 * feelers, and thin sheets that carry painted wings. The names upper and lower tie each sheet to
 * its drawing, since both go through the same cloth. The ring of tufts around the neck serves
 * twice, as part of the body and as the guide for its white patch. For motion, flutter turns the
 * wing bones at each moment while keys move the whole creature, and both meet in act together with
 * the rig.
 */
const collar = ringOf(10, (angle) =>
  lump(
    'body',
    [Math.sin(angle) * 0.05, 0.142 - 0.006 * Math.cos(angle), Math.cos(angle) * 0.045],
    [0.024, 0.024, 0.024],
    0.008,
  ),
);

/**
 * The two wing bones lie close to the inner edge of the sheets, at nearly the same x and z, so a
 * turn about y swings each wing like a door on its hinge. Upper and lower wings have separate
 * bones because they do not beat in step.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.1, 0],
  head: ['body', 0, 0.15, 0],
  feeler_L: ['head', 0.03, 0.3, 0.02],
  arm_L: ['body', 0.035, 0.12, 0.02],
  wing_L: ['body', 0.012, 0.115, -0.045],
  under_L: ['body', 0.012, 0.095, -0.045],
});
const face: Face = { eye: [0.062, 0.213, 0.033, 0.042], mouth: [0.173, 0.0145], lashes: 2 };
/**
 * Both sides are named one by one here, unlike in the bone list. The wings are not in it: flutter
 * turns them directly.
 */
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  loose: { feeler_L: 1.2, feeler_R: 1.2, arm_L: 0.4, arm_R: 0.4 },
};

/**
 * The ball sits on the end of the tube and, being much thicker, covers it. The bone is set before
 * the twin is made, as in the other paired shapes.
 */
const feelers = () =>
  Shape.join(
    tube([v(0.03, 0.29, 0.02), v(0.05, 0.345, 0.03), v(0.085, 0.375, 0.03), v(0.112, 0.362, 0.03)], 0.0048, {
      rings: 14,
      sides: 7,
    }),
    ball(v(0.114, 0.356, 0.03), 0.0135, { columns: 12, rows: 9 }),
  )
    .on('feeler_L')
    .withTwin();

const cloth = new Swatches({ upper: [512, 512], lower: [512, 512] });
/**
 * Here u runs outwards from the body and down runs from the top edge to the bottom, as in a
 * picture. The squared term bends the wing backwards more and more: the upper one starts at z
 * -0.05 and ends at -0.155.
 */
const sail = (bone: string, name: 'upper' | 'lower', width: number, height: number, bottom: number) =>
  sheet((u, down) => v(0.008 + u * width, bottom + (1 - down) * height, -0.05 - 0.25 * u * u * width - 0.04 * u), {
    columns: 8,
    rows: 8,
    picture: cloth.on(name),
  }).on(bone);
/**
 * The wings overlap between y 0.085 and 0.135. The lower one is narrower and so bends back sooner,
 * which keeps it behind the upper one: at x 0.198 they lie at z -0.1375 and about -0.114.
 */
const wings = () =>
  Shape.join(sail('wing_L', 'upper', 0.26, 0.26, 0.085), sail('under_L', 'lower', 0.19, 0.19, -0.055)).withTwin();
/**
 * Drawings use the 512 by 512 squares of the cloth, with the body at the left edge. The upper wing
 * grows from the bottom left corner and the lower from the top left, which brings both roots
 * together: height 478 in the upper picture lands at y 0.102, and 24 in the lower at about 0.126.
 */
const wingDrawing = cloth.drawLayer(
  {
    upper: film({
      outline:
        'M8,478 C20,330 70,170 180,80 C260,14 360,14 402,80 C440,40 500,70 500,150 C500,260 420,350 320,410 C220,466 100,496 8,492Z',
      veins: [
        'M14,484 C120,380 210,240 260,110',
        'M14,486 C170,390 320,270 420,130',
        'M14,488 C180,440 320,380 440,260',
      ],
      sparks: [
        [300, 130, 1.6],
        [420, 190, 1.3],
        [210, 240, 1.2],
        [330, 290, 1],
      ],
      inner: '#ffc2ea',
      outer: '#b78cff',
      edge: '#9a6ae0',
    }),
    lower: film({
      outline:
        'M8,24 C150,10 330,40 400,120 C460,200 430,290 350,310 C350,390 290,470 220,480 C150,486 130,420 140,350 C90,270 30,150 8,60Z',
      veins: ['M14,36 C140,110 260,170 380,190', 'M14,40 C110,170 180,280 220,430'],
      sparks: [
        [300, 200, 1.3],
        [210, 330, 1.2],
      ],
      inner: '#ffd9f2',
      outer: '#ff9ecf',
      edge: '#e06aae',
    }),
  },
  1024,
);

const HUB: Spot = { at: [0.37, 1.02, 0.14], turn: -10, size: 1.2 };

/**
 * Speed counts beats per second. The clips of 4 seconds use 1 and 2.5, which gives 4 and 10 whole
 * beats, so they close without a jump.
 */
const flutter =
  (speed: number, reach = 26) =>
  (now: number): Pose => {
    const beat = Math.sin(now * speed * TURN);
    // The lower wings trail by 0.7 radians, about a ninth of a beat.
    const late = Math.sin(now * speed * TURN - 0.7);
    // With the usual reach of 26 the upper wing runs from -12 to 40 degrees; the lower one, with
    // 0.7 of the reach, stays within -8.2 and 28.2.
    const wing = 14 - reach * beat;
    const under = 10 - 0.7 * reach * late;
    // The slow bob of 0.012 takes two seconds whatever the wing speed, and the small one of 0.004
    // follows each beat.
    return {
      turn: { wing_L: [0, wing, 0], wing_R: [0, -wing, 0], under_L: [0, under, 0], under_R: [0, -under, 0] },
      move: { root: [0, 0.012 * Math.sin(now * 0.5 * TURN) + 0.004 * beat, 0] },
    };
  };

/**
 * In the flight the root turns through 180 to 360 degrees and drops the turn a hundredth of a
 * second later. Both headings are the same, so nothing seems to change, and the next turn to -46
 * starts from 0 instead of unwinding the whole circle.
 */
const motions: Creature['clips'] = {
  [clips.twd_chushang_twd_idle02]: act(rig, {
    seconds: 4,
    spot: HUB,
    blinks: [1.1, 3.4],
    always: flutter(1),
    keys: [...hold(1.8, 2.4, looks.toDoll), ...hold(3.1, 3.3, looks.tilted, 0.3)],
  }),
  /** The butterfly flies a loop, and kisses the doll's cheek. */
  [clips.twd_chushang_twd_idle01]: act(rig, {
    seconds: 4,
    spot: HUB,
    always: flutter(2.5, 32),
    keys: [
      [0.5, { move: { root: [0.05, 0.1, 0.05] }, ...glad }],
      [0.9, { move: { root: [-0.02, 0.17, 0] }, turn: { root: [0, 180, 10] }, ...glad }],
      [1.3, { move: { root: [-0.06, 0.1, 0.05] }, turn: { root: [0, 360, 0] }, ...glad }],
      [1.31, { move: { root: [-0.06, 0.1, 0.05] }, joy: 1 }],
      [1.9, { move: { root: [-0.09, 0.12, 0.03] }, turn: { root: [0, -46, 0], head: [4, -14, 0] }, joy: 1 }],
      [2.3, { move: { root: [-0.09, 0.12, 0.03] }, turn: { root: [0, -46, 0], head: [4, -14, 0] }, joy: 1 }],
      [3, { move: { root: [0, 0.04, 0] }, ...glad }],
    ],
  }),
  [clips.twd_chushang_twd_chuchang]: act(rig, { seconds: 2.8, spot: HUB, always: flutter(2.5, 32), keys: floatsIn }),
};

export const onStage = stageClips(rig, flutter(2));

/**
 * The coat colours where a function is below zero: |y - 0.078| - 0.006 makes a stripe from y 0.072
 * to 0.084. The corners from and to enclose the body lumps only; the wings reach x 0.268, well
 * past the 0.16 limit, and are handed over separately with their drawing.
 */
export default {
  id: 'twd',
  bones,
  body: [
    lump('body', [0, 0.105, 0], [0.046, 0.05, 0.042], 0.02),
    lump('body', [0, 0.055, -0.004], [0.037, 0.042, 0.035], 0.012),
    lump('body', [0, 0.018, -0.012], [0.025, 0.03, 0.024], 0.012),
    lump('head', [0, 0.216, 0.01], [0.112, 0.092, 0.09], 0.012),
    ...both(
      lump('head', [0.066, 0.187, 0.035], [0.048, 0.04, 0.042], 0.02),
      limb('arm_L', [0.035, 0.12, 0.02], [0.07, 0.092, 0.05], 0.0125, 0.0145, 0.008),
    ),
    ...collar,
  ],
  coat: {
    color: '#e2ccff',
    shade: '#a878e4',
    patches: [
      patch('#ffc9ec', (_x, y) => y - 0.13, { edge: 0.03 }),
      near('#fffaff', collar, 0.003, { edge: 0.006 }),
      patch('#b78cff', (_x, y) => Math.abs(y - 0.078) - 0.006, { edge: 0.004, strength: 0.6 }),
      patch('#b78cff', (_x, y) => Math.abs(y - 0.034) - 0.005, { edge: 0.004, strength: 0.6 }),
      spots('#ff9ecf', [0.088, 0.178, 0.1], [0.021, 0.012, 0.06], { edge: 0.011, strength: 0.85 }),
      spots('#ffffff', [0, 0.268, 0.08], [0.012, 0.014, 0.05], { edge: 0.004, strength: 0.9 }),
    ],
  },
  face,
  eyes: { top: '#4b2a86', middle: '#9a62e0', glow: '#ffc8f0', ink: '#4e2c74' },
  things: [{ shape: feelers, coat: { color: '#ffb0de', shade: '#c878e0' } }],
  sails: { shape: wings, drawing: wingDrawing },
  height: 0.38,
  from: [-0.16, -0.04, -0.1],
  to: [0.16, 0.33, 0.13],
  clips: motions,
} satisfies Creature;
