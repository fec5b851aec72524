/** Combines the parts of the lucky cat: its drawings, its bones, its motions, and a skin for each level of its shop. */
import { at, mirrored, moved } from '../../art/svg';
import { limited, moodAt, readerAt } from '../../people/motions/language';
import { SIGNS } from '../../people/signs';
import { animationOf, type BonePose, RATE } from '../../skeletons/keys';
import type { Puppet, PuppetParts } from '../../skeletons/puppet';
import { coin, foot, holdingArm, liftedArm, paw, shadow, tail, trunk } from './body';
import { cheeks, EYES, ear, head, MOUTHS } from './face';
import { FINERY } from './finery';
import { MOODS, MOTIONS, type Mood, type Motion } from './motions';
import { BONES, LAYERS, TAIL_PIECES } from './rig';

/** How many seconds later than the body its tail, ears and bell move. */
const LAG = 0.12;
/** Seconds of one breath, and of one swing of the tail; a motion takes a whole number of them. */
const BREATH = 1.6;
const TAIL_SWING = 1.6;

/** The most by which loose parts swing, in degrees. */
const SWING = 22;

/** What each bone adds to its rest pose at a phase of the motion. */
function poseAt(motion: Motion, phase: number): Record<string, BonePose> {
  const { now, lately, beat } = readerAt(phase, motion.seconds, LAG);
  const { rise, shift, stretch, roll, tilt, look, nod, beckon, sink, show, fold, kick } = motion;

  // Loose parts lag behind when the cat turns, and fly up when it falls.
  const drag = limited(-1.4 * (lately(roll) + lately(tilt)) + lately(shift), SWING);
  const lift = limited(-lately(rise) * 0.5, SWING);
  const height = Math.max(0, now(rise));
  const shadowSize = 1 / (1 + height / 160);
  const press = Math.max(0, -now(stretch)) + (height > 1 ? -0.05 : 0);

  const pose: Record<string, BonePose> = {
    shadow: { move: [now(shift), 0], scale: [shadowSize, shadowSize] },
    cushion: { scale: [1 + press * 0.12, 1 - press * 0.5] },
    seat: {
      move: [now(shift), -now(rise)],
      rotate: [now(roll)],
      scale: [1 - now(stretch) * 0.8, 1 + now(stretch)],
    },
    trunk: { scale: [1 + beat(BREATH) * 0.008, 1 + beat(BREATH) * 0.012] },
    head: { rotate: [now(tilt)], move: [now(look) * 0.3, now(nod) * 0.5] },
    face: { move: [now(look) * 0.8, now(nod) * 0.8] },
    hat: { rotate: [drag * 0.25], move: [0, -Math.max(0, lift) * 0.5] },
    bell: { rotate: [drag - now(roll) - lift * 0.4] },
    sign: { rotate: [beat(1.1) * 7 - now(roll)], move: [0, beat(0.8) * 3] },
    holding: { rotate: [-now(show)] },
    arm: { rotate: [now(sink)] },
    paw: { rotate: [-now(beckon) * 0.5], scale: [1, 1 - Math.max(0, now(beckon)) * 0.006] },
    earLeft: { rotate: [-now(fold) + drag * 0.3 + lift * 0.5] },
    earRight: { rotate: [now(fold) + drag * 0.3 - lift * 0.5] },
    footLeft: { rotate: [-now(kick)] },
    footRight: { rotate: [now(kick)] },
  };
  for (let index = 0; index < TAIL_PIECES; index++) {
    pose[`tail${index}`] = { rotate: [beat(TAIL_SWING, index * 0.12) * (2 + index * 1.6) + lift * 0.5 + drag * 0.2] };
  }
  return pose;
}

/** A lid comes down and goes up again, one pose after the other. */
const BLINK = ['half', 'shut', 'shut', 'half'];
/** The cat blinks after this fraction of a motion. */
const BLINKS_AT = 0.8;
/** In shorter motions it does not blink. */
const LEAST_SECONDS = 2;

function picturesAt({ seconds, mood = 'calm' }: Motion, time: number): Record<string, string | undefined> {
  const face: Mood = MOODS[moodAt(mood, time / seconds)];
  const blink = seconds >= LEAST_SECONDS ? BLINK[Math.round((time - seconds * BLINKS_AT) * RATE)] : undefined;
  const eyes = face.eyes === 'open' ? (blink ?? face.eyes) : face.eyes;
  return { eyeLeft: eyes, eyeRight: face.rightEye ?? eyes, mouth: face.mouth, sign: face.sign };
}

const bake = ([name, motion]: [string, Motion]) =>
  animationOf(
    name,
    motion.seconds,
    (phase) => poseAt(motion, phase),
    (time) => picturesAt(motion, time),
  );

function drawAll(): Record<string, string> {
  const drawings: Record<string, string> = {
    shadow: shadow(),
    trunk: trunk(),
    earLeft: ear('left'),
    earRight: ear('right'),
    head: head(),
    cheeks: cheeks(),
    coin: coin(),
    holding: holdingArm(),
    arm: liftedArm(),
    paw: paw(),
    footLeft: foot(),
    footRight: foot(),
  };
  for (let index = 0; index < TAIL_PIECES; index++) {
    drawings[`tail-edge${index}`] = tail.edge();
    drawings[`tail-fur${index}`] = index < TAIL_PIECES - 2 ? tail.fur() : tail.tip();
  }
  for (const [kind, draw] of Object.entries(EYES)) {
    drawings[`eyeLeft/${kind}`] = draw(-1);
    drawings[`eyeRight/${kind}`] = draw(1);
  }
  for (const [kind, draw] of Object.entries(MOUTHS)) drawings[`mouth/${kind}`] = draw();
  for (const { sign } of Object.values<Mood>(MOODS)) {
    if (sign) drawings[`sign/${sign}`] = SIGNS[sign]();
  }
  return drawings;
}

/** Before any motion plays, the cat looks as it does at the start of the first. */
const OPENING: Readonly<Record<string, string | null>> = {
  eyeLeft: 'eyeLeft/open',
  eyeRight: 'eyeRight/open',
  mouth: 'mouth/smile',
  sign: null,
};

const makeParts = (): PuppetParts => ({
  bones: BONES,
  slots: LAYERS.map(([name, bone]) => ({ name, bone, ...(name in OPENING && { show: OPENING[name] }) })),
  drawings: drawAll(),
  ofSkins: FINERY,
  animations: Object.entries(MOTIONS).map(bake),
});

/** The cat's head without its body, around 0, 0 in a box of 100. */
export const catHead = () =>
  at(
    0,
    8,
    0.37,
    0,
    at(-74, -58, 1.08, -20, mirrored(ear('left'))),
    at(74, -58, 1.08, 20, ear('right')),
    head(),
    cheeks(),
    moved(-50, 8, EYES.open(-1)),
    moved(50, 8, EYES.open(1)),
    moved(0, 34, MOUTHS.grin()),
  );

export const cat: Puppet = { opening: 'idle', skins: Object.keys(FINERY), make: makeParts };
