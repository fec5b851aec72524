/** Turns a motion into the keys of an animation. */
import { degrees } from '../../models/shape/numbers';
import { animationOf, type BonePose, RATE } from '../../skeletons/keys';
import { isOpen } from '../face';
import { type Expression, moods, mouthWork } from '../moods';
import { ARM_AT_REST, SIDES, type Side, signOf } from '../rig';
import { ARM, limited, type Motion, moodAt, readerAt } from './language';

/** How many seconds later than the body the hair and the cloth move. */
const LAG = 0.13;
/** The seconds of one breath, and of one beat of the wings; a motion takes a whole number of them. */
const BREATH = 1.7;
const WING_BEAT = 0.9;
/** Shorter motions have no blink. */
const BLINKS_FROM = 1.5;

const armOf = (motion: Motion, side: Side) =>
  (side === 'Left' ? motion.leftArm : motion.rightArm) ?? motion.arms ?? ARM.rest;

/** What each bone adds to its rest pose at a phase of the motion. */
function poseAt(motion: Motion, phase: number): Record<string, BonePose> {
  const { now, lately, beat } = readerAt(phase, motion.seconds, LAG);
  const { rise, shift, stretch, roll, lean, tilt, look, nod, tuck } = motion;

  // Hanging parts stay behind when the person moves, keep hanging down when she tilts, and fly out when she falls.
  const drag = limited(lately(shift) * 0.9 - 1.3 * (lately(roll) + lately(lean) + lately(tilt)), 16);
  const hang = drag - 0.7 * (now(lean) + now(tilt));
  const flare = limited(-lately(rise), 16);
  const lying = Math.sin(degrees(now(roll))) ** 2;
  const breath = beat(BREATH);
  const shadowSize = 1 - Math.max(0, now(rise)) / 130;

  const pose: Record<string, BonePose> = {
    shadow: { move: [now(shift), 0], scale: [shadowSize, shadowSize] },
    feet: { move: [now(shift), -now(rise)], scale: [1 - now(stretch) * 0.7, 1 + now(stretch)] },
    hips: { rotate: [now(roll)] },
    skirt: {
      rotate: [limited(lately(shift) * 0.6 - lately(roll) - lately(lean) + lately(motion.rightLeg?.swing) * 0.1, 7)],
      scale: [1 + flare * 0.009 + now(tuck) * 0.4 - lying * 0.22, 1 - flare * 0.008 - now(tuck)],
    },
    cape: { rotate: [hang * 0.6], scale: [1 + flare * 0.012, 1 - flare * 0.006] },
    chest: { rotate: [now(lean)], move: [0, breath * 0.6] },
    head: { rotate: [now(tilt)], move: [0, now(nod) * 0.4 + breath * 0.3] },
    face: { move: [now(look) * 0.7, now(nod) * 0.7] },
    mane: { rotate: [hang * 0.5], move: [-now(look) * 0.25, 0], scale: [1 + flare * 0.003, 1 - flare * 0.003] },
    sign: { rotate: [beat(1.1) * 7 - now(roll)], move: [0, beat(0.8) * 3] },
  };
  for (const side of SIDES) {
    const sign = signOf(side);
    const { lift, bend, size = 1 } = armOf(motion, side);
    const { swing, knee, raise } = (side === 'Left' ? motion.leftLeg : motion.rightLeg) ?? {};
    pose[`arm${side}`] = { rotate: [ARM_AT_REST - now(lift)], scale: [now(size), now(size)] };
    pose[`forearm${side}`] = { rotate: [-now(bend)] };
    pose[`leg${side}`] = { rotate: [-now(swing) * sign], move: [0, -now(raise)] };
    pose[`shin${side}`] = { rotate: [now(knee) * sign] };
    pose[`lock${side}`] = { rotate: [hang * 0.7 * sign - flare * 0.5] };
    pose[`tail${side}`] = { rotate: [hang * sign - flare * 1.1 + breath + lying * 20] };
    pose[`wing${side}`] = { rotate: [beat(WING_BEAT) * 3], scale: [0.93 + beat(WING_BEAT) * 0.07, 1] };
  }
  return pose;
}

/** A lid comes down and goes up again, one pose after the other. */
const BLINK = ['half', 'shut', 'shut', 'shut', 'half'];

/** The picture that each changing slot shows at a time: "mouth" shows "mouth/grin". */
function picturesAt(motion: Motion, time: number): Record<string, string | undefined> {
  const { seconds, mood = 'calm', mouth, sign, holds } = motion;
  const face: Expression = moods[moodAt(mood, time / seconds)];
  const blink = seconds >= BLINKS_FROM ? BLINK[Math.round((time - seconds * 0.7) * RATE)] : undefined;
  const blinking = (eye: Expression['eyes']) => (isOpen(eye) ? (blink ?? eye) : eye);
  const work = mouth && mouthWork[mouth];
  return {
    eyeLeft: blinking(face.eyes),
    eyeRight: blinking(face.rightEye ?? face.eyes),
    brows: face.brows,
    mouth: work ? work.shapes[Math.floor(time / work.seconds) % work.shapes.length] : face.mouth,
    flush: face.flush,
    sign: sign ?? face.sign,
    held: holds,
    forearmLeft: armOf(motion, 'Left').hand,
    forearmRight: armOf(motion, 'Right').hand,
  };
}

export const bake = (name: string, motion: Motion) =>
  animationOf(
    name,
    motion.seconds,
    (phase) => poseAt(motion, phase),
    (time) => picturesAt(motion, time),
  );
