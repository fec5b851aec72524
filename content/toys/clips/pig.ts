/** The piggy bank stands on the right, with the kitten on his right side. He keeps everything that he gets. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { act, type Pose, together } from '../acting';
import { dizzy, glad, hiccups, hop, inTurn, isDizzy, looksUp, stands, wave } from './poses';

/**
 * The clips in which he gets sweets, the drumstick or riches end in this pose, and
 * 'jz_anim-idle03' stands in it, so he can go on from one to the other without a jump.
 */
const proud: Pose = { left: [0.2, 0.42, 0.1], right: [-0.2, 0.42, 0.1], lean: [-5, 0, 0], head: [-5, 0, 0] };
/** The thing in his left hand is in front of his mouth. */
const eats: Pose = { left: [-0.05, 0.82, 0.25], eyes: 'joy', mouth: 'laugh', head: [-6, 0, 0] };
/**
 * Spreading `proud` also takes his hands back to his sides, so the first chew lowers the hand that
 * was at his mouth. With four times from `inTurn` he goes chew, smile, chew, smile, while his
 * height changes between 1.03 and 0.96.
 */
const chews = (up: boolean): Pose => ({
  ...proud,
  eyes: 'joy',
  mouth: up ? 'chew' : 'smile',
  tall: up ? 1.03 : 0.96,
  emote: 'heart',
});
/**
 * Body and head turn to his left, away from the kitten. 'jz_anim-idle06' alternates this pose with
 * one that tilts the head to -8 and the body to 8, which makes him rock with his treasure.
 */
const shows: Pose = {
  left: [0.1, 0.74, 0.22],
  lean: [-6, 12, 0],
  head: [0, 12, 8],
  eyes: 'love',
  mouth: 'laugh',
  emote: 'sparkle',
};
/**
 * 'jz_anim-idle07' uses this with the 'drinking' grip of the same hand. It tips the head from -16
 * to -26 degrees and back, and keeps the sideways -6 in both, so that he only nods.
 */
const drinks: Pose = { left: [0.24, 0.82, 0.2], tip: [0, 0, 20], head: [-16, 0, -6], eyes: 'joy', mouth: 'oh' };

/**
 * Some clips continue others: 'jz_anim-idle07' ends in `isDizzy`, the pose in which
 * 'jz_anim-idle08' begins. The -1 there makes his sideways sway the mirror image of the robot's,
 * which uses 1. In 'jz_anim-idle06' the hop from 2.75 ends at 3.29, which leaves little time
 * before the last key at 3.4.
 */
export const pigClips: Readonly<Record<string, ClipFile>> = {
  'jz_anim-idle01': stands([0.2, 1.4]),
  /** He admires his new arm. */
  'jz_anim-idle02': act({
    seconds: 1.6,
    keys: inTurn([0, 0.4, 0.8, 1.2, 1.6], (isLow) => ({
      ...glad,
      right: isLow ? [-0.34, 0.72, 0.1] : [-0.24, 0.86, 0.1],
      head: [0, -20, 6],
    })),
    // Height is a factor around 1, so the sine is added to 1 and gives 0.98 to 1.02. Its two
    // rounds take 0.8 seconds each, as long as the arm needs to go up and down again. The five
    // times of the keys make the last pose equal to the first.
    always: (now) => ({ tall: 1 + 0.02 * wave(now, 1.6, 2) }),
  }),
  'jz_anim-idle03': stands([1, 1.3], proud),
  /** Something sweet: he leaps at it and swallows it whole. */
  'jz_anim-idle04': act({
    seconds: 2.5,
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.8, left: [0.3, 0.6, 0.1] })],
      [0.58, { at: [0.1, 0.24, 0], tall: 1.08, left: [0.32, 1.14, 0], eyes: 'love', mouth: 'laugh' }],
      [0.82, { at: [0.02, 0, 0], tall: 0.82, left: [0.14, 0.9, 0.2], eyes: 'love', mouth: 'laugh' }],
      [1.1, eats],
      [1.3, together(eats, { head: [-12, 0, 0] })],
      [1.55, together(eats, { head: [4, 0, 0], tall: 0.94 })],
      ...inTurn([1.7, 1.85, 2, 2.15], chews),
      [2.5, proud],
    ],
  }),
  /** The kitten gives him her drumstick. */
  'jz_anim-idle05': act({
    seconds: 1.7,
    grip: { R: 'taking' },
    keys: [
      [0, { eyes: 'wide', mouth: 'oh', head: [0, -16, 0] }],
      [0.28, { right: [-0.27, 0.75, 0.16], eyes: 'love', mouth: 'laugh', head: [0, -16, 0] }],
      [0.6, { right: [-0.03, 0.7, 0.4], eyes: 'joy', mouth: 'laugh', head: [-8, 0, 0] }],
      [0.78, { right: [-0.03, 0.7, 0.4], eyes: 'joy', mouth: 'laugh', head: [6, 0, 0], tall: 0.94 }],
      ...inTurn([0.9, 1.05, 1.2, 1.35], chews),
      [1.7, proud],
    ],
  }),
  /** Riches: he shows them off, and puts them into his hat. */
  'jz_anim-idle06': act({
    seconds: 3.4,
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.84, left: [0.3, 0.7, 0.1] })],
      [0.58, { at: [0.08, 0.1, 0], tall: 1.06, left: [0.34, 1.08, 0], eyes: 'love', mouth: 'laugh' }],
      [0.85, together(shows, { tall: 0.88 })],
      [1.2, shows],
      [1.5, together(shows, { head: [0, 12, -8], lean: [-6, 12, 8] })],
      [1.8, shows],
      [2.1, together(shows, { head: [0, 12, -8], lean: [-6, 12, 8] })],
      [2.5, { left: [-0.02, 1.26, 0], head: [-4, 0, 0], eyes: 'sly', mouth: 'smile' }],
      [2.65, { left: [-0.02, 1.16, 0], tall: 0.94, eyes: 'sly', mouth: 'smile' }],
      ...hop(2.75, 0.08, { ...proud, ...glad, emote: 'sparkle' }),
      [3.4, proud],
    ],
  }),
  /** The fizzy drink: he empties it in one go. */
  'jz_anim-idle07': act({
    seconds: 1.9,
    grip: { L: 'drinking' },
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.82, left: [0.34, 0.7, 0.1] })],
      [0.58, { at: [0.18, 0.12, 0], tall: 1.06, left: [0.4, 1.08, 0], eyes: 'love', mouth: 'laugh' }],
      [0.9, drinks],
      [1.2, together(drinks, { head: [-26, 0, -6], tall: 0.95 })],
      [1.55, drinks],
      [1.7, hiccups],
      [1.9, isDizzy],
    ],
  }),
  'jz_anim-idle08': dizzy(-1),
  /** He dances hand in hand with the kitten. */
  'jz_anim-idle09': act({
    seconds: 1.2,
    keys: [
      [
        0,
        {
          right: [-0.31, 0.62, 0.27],
          left: [0.3, 0.7, 0.1],
          lean: [0, -8, 0],
          head: [0, -14, 0],
          ...glad,
          emote: 'heart',
        },
      ],
    ],
    // The counterpart of 'tz_anim-idle15', with the same 1.2 seconds and the same bounce. His
    // right hand, which holds hers, moves with the sign of her left hand. The lean has the
    // opposite sign, so the two sway as mirror images.
    always: (now) => ({
      at: [0, Math.abs(0.07 * wave(now, 1.2)), 0],
      right: [0, 0.13 * wave(now, 1.2), 0],
      left: [0, -0.13 * wave(now, 1.2), 0],
      lean: [0, 0, -6 * wave(now, 1.2)],
    }),
  }),
};
