/** The robot catches everything that falls from above, and offers it to the kitten on its left. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { act, type Keys, type Pose, together } from '../acting';
import { armsUp, dizzy, glad, hiccups, hop, isDizzy, looksUp, stands, wave } from './poses';

/** The robot's right hand reaches over to the kitten. */
const offers: Pose = { right: [0.19, 0.57, 0.31], lean: [4, 8, 0], head: [0, 16, 5], ...glad };
const offersLeft: Pose = { left: [0.36, 0.57, 0.22], lean: [4, 8, 0], head: [0, 16, 5], ...glad };
const munches: Pose = { right: [-0.08, 0.7, 0.27], head: [4, 0, -4], eyes: 'joy', mouth: 'chew' };
const holdsTummy: Pose = {
  left: [0.09, 0.4, 0.19],
  right: [-0.09, 0.4, 0.19],
  lean: [12, 0, 0],
  eyes: 'tight',
  mouth: 'wavy',
  emote: 'stink',
};
const adores: Pose = { eyes: 'love', mouth: 'laugh', emote: 'heart', left: [0.1, 0.6, 0.22], right: [-0.1, 0.6, 0.22] };
const drinks: Pose = { left: [0.25, 0.73, 0.24], tip: [0, 0, 24], head: [-14, 0, -6], eyes: 'joy', mouth: 'oh' };
/** The robot is turned to the kitten then, but looks back at the camera. */
const hugs: Pose = {
  left: [0.16, 0.52, 0.34],
  right: [-0.16, 0.52, 0.34],
  lean: [-6, -16, 0],
  head: [0, -46, 0],
  eyes: 'love',
  mouth: 'laugh',
};

/** Something falls from above, and the robot raises its arms. */
const reaches: Keys = [
  [0, looksUp],
  [0.25, together(looksUp, armsUp)],
];

export const robotClips: Readonly<Record<string, ClipFile>> = {
  'mtr_anim-idle01': stands([0.9, 1.9]),
  /** The kitten's head: it lands in the robot's hand. */
  'mtr_anim-idle02': act({
    seconds: 1.1,
    keys: [
      ...reaches,
      [0.6, together(looksUp, { right: [-0.2, 1, 0.08], left: [0.26, 0.9, 0.06] })],
      [0.7, together(looksUp, { right: [-0.2, 0.93, 0.08], left: [0.26, 0.8, 0.06], tall: 0.9, eyes: 'joy' })],
      [1.1, offers],
    ],
  }),
  /** The robot has given a part away, with one hand or the other. */
  'mtr_anim-idle03': act({
    seconds: 0.8,
    keys: [[0, together(offers, offersLeft)]],
    always: (now) => ({ head: [5 * wave(now, 0.8), 0, 0] }),
  }),
  /** The kitten's arm: it comes down on the robot's left, and the robot jumps for it. */
  'mtr_anim-idle04': act({
    seconds: 1.1,
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.82, left: [0.26, 0.6, 0.1] })],
      [0.58, together(looksUp, { at: [0.02, 0.14, 0], tall: 1.08, left: [0.19, 1.05, 0.1], right: [-0.3, 0.7, 0] })],
      [0.78, together(glad, { tall: 0.86, left: [0.27, 0.88, 0.17] })],
      [1.1, offersLeft],
    ],
  }),
  /** The robot's own leg: the robot puts it on, and tries it out. */
  'mtr_anim-idle05': act({
    seconds: 2,
    keys: [
      ...reaches,
      [0.6, together(looksUp, { right: [-0.1, 1.1, 0.05], left: [0.28, 0.95, 0] })],
      [0.72, { right: [-0.12, 0.95, 0.16], tall: 0.92, eyes: 'joy', mouth: 'oh' }],
      [1.06, { right: [-0.19, 0.12, 0.09], lean: [14, 0, 6], head: [16, 0, 0], eyes: 'open', mouth: 'oh' }],
      [1.2, { tall: 1.08, steps: [0, 30], ...glad }],
      ...hop(1.35, 0.1, { ...glad, ...armsUp, emote: 'sparkle' }),
      [2, {}],
    ],
  }),
  /** The old drumstick: the robot offers it politely, and then eats it alone. */
  'mtr_anim-idle06': act({
    seconds: 2.5,
    keys: [
      ...reaches,
      [0.6, together(looksUp, { right: [-0.1, 1.18, 0], left: [0.28, 0.8, 0] })],
      [0.72, together(glad, { right: [-0.1, 1.05, 0.1], tall: 0.9 })],
      [1.1, offers],
      [2, offers],
      [2.25, { right: [-0.12, 0.62, 0.3], eyes: 'open', mouth: 'smile', head: [0, 0, 10] }],
      [2.5, munches],
    ],
  }),
  'mtr_anim-idle07': act({
    seconds: 0.3,
    keys: [[0, munches]],
    always: (now) => ({ head: [6 * wave(now, 0.3), 0, 0], tall: 1 + 0.03 * wave(now, 0.3) }),
  }),
  'mtr_anim-idle08': act({
    seconds: 0.5,
    keys: [[0, holdsTummy]],
    always: (now) => ({
      at: [0.012 * wave(now, 0.5, 2), 0, 0],
      head: [0, 0, 7 * wave(now, 0.5)],
      ears: [0, 0, 20 * wave(now, 0.5, 2)],
    }),
  }),
  /** Treasure: the robot looks only at the kitten, and gives it all to her. */
  'mtr_anim-idle09': act({
    seconds: 1.2,
    keys: [
      ...reaches,
      [0.6, together(looksUp, { right: [-0.1, 1.13, 0], left: [0.28, 0.95, 0] })],
      [0.72, together(glad, { right: [-0.1, 1, 0.1], tall: 0.9, emote: 'sparkle' })],
      [1.2, together(offers, { eyes: 'love' })],
    ],
  }),
  'mtr_anim-idle10': act({
    seconds: 0.8,
    keys: [[0, together(offers, { eyes: 'love' })]],
    always: (now) => ({ tall: 1 + 0.02 * wave(now, 0.8, 2), ears: [0, 0, 12 * wave(now, 0.8, 2)] }),
  }),
  'mtr_anim-idle11': act({
    seconds: 1.5,
    keys: [[0, adores], ...hop(0.15, 0.1, adores), ...hop(0.75, 0.07, adores), [1.5, {}]],
    always: (now) => ({ lean: [0, 0, 7 * wave(now, 1.5, 2)], ears: [0, 0, 20 * wave(now, 1.5, 4)] }),
  }),
  /** The fizzy drink. */
  'mtr_anim-idle12': act({
    seconds: 3,
    grip: { L: 'drinking' },
    keys: [
      ...reaches,
      [0.6, together(looksUp, { left: [0.2, 1.2, 0], right: [-0.28, 0.9, 0] })],
      [0.75, together(glad, { left: [0.24, 1, 0.12], tall: 0.92 })],
      [1.1, drinks],
      [1.5, together(drinks, { head: [-20, 0, -6], tall: 0.97 })],
      [1.9, drinks],
      [2.3, together(drinks, { head: [-24, 0, -6], tall: 0.97 })],
      [2.6, drinks],
      [2.75, hiccups],
      [3, isDizzy],
    ],
  }),
  'mtr_anim-idle13': dizzy(1),
  /** The robot is well again, and runs into the kitten's arms. */
  'mtr_anim-idle14': act({
    seconds: 0.7,
    keys: [[0, { eyes: 'wide', mouth: 'oh' }], ...hop(0.1, 0.14, { ...glad, ...armsUp }), [0.7, hugs]],
  }),
  'mtr_anim-idle15': act({
    seconds: 0.4,
    keys: [[0, { ...hugs, emote: 'heart' }]],
    always: (now) => ({ at: [0, 0.03 + 0.03 * wave(now, 0.4, 2), 0], lean: [0, 0, 5 * wave(now, 0.4)] }),
  }),
  'mtr_anim-idle16': act({
    seconds: 1.6,
    keys: [[0, { ...hugs, emote: 'heart' }]],
    always: (now) => ({
      lean: [0, 0, 3 * wave(now, 1.6)],
      turn: [0, 10 * wave(now, 1.6), 0],
      ears: [0, 0, 12 * wave(now, 1.6, 2)],
    }),
  }),
};
