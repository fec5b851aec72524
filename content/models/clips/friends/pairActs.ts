/** What a boy (left) and a girl (right) of a pair do together. Each act is made for its own camera. */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { onBothSides } from '../gesture';
import { held } from '../held';
import { adoresBack, arm, arms, body, onRight, together, turned } from '../moves';
import type { Pose } from '../pose';
import { leftHand } from '../reaching';
import { PAIR_ACTS } from './acts';
import { duet, look, meet, named, UP } from './duet';
import { holds } from './holds';

/**
 * Negative head angles lift the face. Only the boy uses this pose, at 2.5 s of the secret, while
 * the girl already giggles.
 */
const lookUp: Pose = { head: [-14, 8, 0], neck: [-4, 0, 0] };

/** Holding both hands, they whirl around, while the camera circles them too. */
const FACING = { apart: 0.25, turned: 64 };
/**
 * The near wrist stops 3 cm short of the middle: 0.25 - 0.03 puts it 0.22 m from the dancer's own
 * feet. The mirror image does the same from the other side, so 6 cm between the two wrists are
 * left for the hands.
 */
const joined = together(
  meet(FACING, [-0.03, 1.04, -0.09], [1, 0, 0], [0, -1, 0]),
  onRight(meet({ ...FACING, turned: -90 }, [-0.03, 1.04, -0.09], [1, 0, 0], [0, -1, 0])),
  { spine: [-6, 0, 0], head: [4, 0, 0] },
);
/**
 * `circle` acts on the loop alone: `duet` turns both by share * 360, which is 60 degrees a second
 * over 6 s. A whole turn ends where it began, so the loop repeats without a jump; another angle
 * has to be a multiple of 360. The beats alternate between a 3 cm bounce and nothing, laid over
 * `joined`, which the loop takes from `end`.
 */
const whirl = duet({
  ...FACING,
  circle: 360,
  intro: {
    seconds: 2.6,
    beats: [
      [0.7, together(arms.open, body.tiptoe)],
      [1.5, joined],
    ],
    mood: { laugh: [[0.8, 2.6]] },
  },
  end: joined,
  loop: {
    seconds: 6,
    beats: [0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 4.5, 5, 5.5].map((time, i) => [
      time,
      i % 2 ? {} : { shift: [0, 0.03, 0], head: [-8, 0, 0] },
    ]),
    mood: {
      joy: [
        [0.3, 2],
        [3.4, 5.2],
      ],
      laugh: [[0, 6]],
    },
  },
});

/** They clap each other's hands, crosswise and together. */
const CLAP = { apart: 0.24, turned: 48 };
/**
 * `rise` is in metres on top of 1.18, so `palms(0.1)` claps at 1.28 m. Only the near hands meet;
 * the far hand of each stays at the cheek.
 */
const palms = (rise = 0) => together(meet(CLAP, [-0.025, 1.18 + rise, 0.02], UP), onRight(arm.cheek));
/**
 * In the intro each laugh is timed around a clap: 0.7 to 1.1 s around the one at 0.9, 1.5 to 1.9 s
 * around the one at 1.7. Move both together. `duet` adds `end` as the last key of the intro, so
 * the hands have from 3.4 to 4 s to come back to the chest, where the loop starts.
 */
const patACake = duet({
  ...CLAP,
  intro: {
    seconds: 4,
    beats: [
      [0.5, arms.chest],
      [0.9, palms()],
      [1.3, arms.chest],
      [1.7, palms(0.08)],
      [2.1, arms.chest],
      [2.5, palms(0.1)],
      [3, together(arms.up, body.tiptoe)],
      [3.4, together(arms.hip, body.lean)],
    ],
    mood: {
      joy: [[2.4, 3.6]],
      laugh: [
        [0.7, 1.1],
        [1.5, 1.9],
        [2.3, 4],
      ],
    },
  },
  end: arms.chest,
  loop: {
    seconds: 3.2,
    beats: [
      [0.4, palms()],
      [0.8, arms.chest],
      [1.2, palms(0.1)],
      [1.6, arms.chest],
      [2, palms(0.1)],
      [2.5, together(arms.up, body.tiptoe)],
    ],
    mood: { joy: [[1.8, 3]], laugh: [[0, 3.2]] },
  },
});

/** She hides behind him and pops up over his head, while he looks for her. */
const seeks = (turn: number): Pose => ({ ...arms.open, head: [-4, turn, 0], neck: [0, turn / 3, 0] });
/** Her hands lie on his head when she is up. */
const popsUp = (aside: number, up = 0.36): Pose => ({
  ...onBothSides(leftHand([0.09, 1.23, 0.15], [-0.3, -0.2, 1], [0, -1, 0])),
  shift: [aside, up, -0.2],
  head: [-4, 0, aside * -60],
});
/**
 * With `apart` at 0 both stand on the same spot, so this shift alone, 24 cm back and 4 cm down,
 * keeps her behind him.
 */
const hides: Pose = { ...arms.chest, shift: [0, -0.04, -0.24] };
/**
 * Almost everything she does needs its own third entry, or she would mirror his pose inside his
 * body. Her poses are mirrored too: `popsUp(0.07)` brings her to -0.07, while his head turns 20
 * degrees to the positive side, so he looks for her on the wrong side each time. Change the signs
 * of both together.
 */
const hideAndSeek = duet({
  apart: 0,
  turned: 0,
  // The camera is close: they stand low enough for both heads.
  middle: [0.1, -0.13, -0.16],
  intro: {
    seconds: 4.4,
    beats: [
      [0, seeks(0), hides],
      ...held(0.7, 1.3, seeks(38), hides),
      [1.9, seeks(-38), hides],
      [2.4, seeks(-30), hides],
      [2.75, together(arms.up, { head: [-12, 0, 0], shift: [0, 0.03, 0] }), popsUp(0, 0.42)],
      [3.5, arms.cheek, popsUp(0)],
    ],
    mood: { laugh: [[2.6, 4.4]], brows: 'raised' },
    moodRight: { joy: [[2.7, 4]], laugh: [[2.5, 4.4]] },
  },
  end: { ...arms.cheek, head: [-8, 0, 0] },
  endRight: popsUp(0),
  loop: {
    seconds: 4,
    beats: [
      [0.8, { head: [-4, 20, 6], neck: [0, 8, 0] }, popsUp(0.07)],
      [1.6, { head: [-4, 20, 6], neck: [0, 8, 0] }, popsUp(0.07, 0.4)],
      [2.4, { head: [-4, -20, -6], neck: [0, -8, 0] }, popsUp(-0.07)],
      [3.2, { head: [-4, -20, -6], neck: [0, -8, 0] }, popsUp(-0.07, 0.4)],
    ],
    mood: {
      joy: [
        [0.2, 1.4],
        [2.2, 3.4],
      ],
      laugh: [[0, 4]],
    },
    moodRight: { joy: [[1, 2.2]], laugh: [[0, 4]] },
  },
});

/** She whispers a secret. He can hardly believe it, and then both giggle. */
const NEAR = { apart: 0.2, turned: 14, middle: [0.08, 0, -0.36] as const };
/**
 * Written for the left side like every pose here, and mirrored by `duet` because it stands in the
 * place for the right friend. Her `root` turn is added to that of the spot: 14 + 18 makes 32
 * degrees towards him.
 */
const whispers: Pose = {
  ...meet({ ...NEAR, turned: 50 }, [-0.02, 1.36, 0.06], [0.5, 1, 0], [0, 0, -1]),
  root: [0, 18, 0],
  head: [-2, 14, -12],
  spine: [0, 0, -8],
};
/**
 * His head turns 10 degrees away from her, where `look` turns towards the other one, so that his
 * ear is on her side. The negative tilt still leans him to her.
 */
const listens: Pose = { head: [4, -10, -10], spine: [0, 0, -6], ...onRight(arm.chest) };
// The camera looks down on them, so they lift their faces.
const giggles = together(arms.cheek, { head: [-6, 12, -6], neck: [-3, 0, 0] });
/**
 * `moodRight` replaces `mood` as a whole instead of adding to it, so the raised brows are his
 * alone. The loop gives neither a right pose nor a right mood: from there on both giggle in step,
 * as mirror images.
 */
const secret = duet({
  ...NEAR,
  intro: {
    seconds: 4.4,
    beats: [
      [0.6, listens, whispers],
      [1.9, { ...listens, head: [2, -14, -12] }, { ...whispers, head: [-4, 18, -14] }],
      [2.5, together(arms.open, body.leanAway, lookUp), giggles],
      [3.2, together(arms.cheek, body.leanAway, look), giggles],
    ],
    mood: { laugh: [[2.2, 4.4]], brows: 'raised' },
    moodRight: {
      shut: [[0.6, 0.8]],
      laugh: [
        [0.9, 1.2],
        [1.5, 1.8],
        [2.6, 4.4],
      ],
    },
  },
  end: giggles,
  loop: {
    seconds: 3,
    beats: [
      [0.5, { head: [-12, 12, -6], shift: [0, 0.012, 0] }],
      [1, { head: [-2, 12, -6] }],
      [1.5, { head: [-12, 12, -6], shift: [0, 0.012, 0] }],
      [2.2, { head: [-6, 2, -12] }],
    ],
    mood: { joy: [[0.2, 2.6]], laugh: [[0.2, 2.7]] },
  },
});

/** He bows and offers his hand; she curtsies, takes it, and turns under his arm. */
const BALL = { apart: 0.26, turned: 36, middle: [0.05, 0, -0.1] as const };
/**
 * Both use this hold, he as written and she mirrored, so the near hands stay joined at 1.46 m
 * while she turns below them.
 */
const holdsHigh = together(meet(BALL, [-0.02, 1.46, 0.06], UP), onRight(arm.back));
/**
 * She turns once between 2.2 and 3.6 s. Every later pose of hers, `endRight` and the loop
 * included, repeats `turned(360)`: going back to 0 would look the same standing still, but would
 * unwind the whole turn on the way.
 */
const ball = duet({
  ...BALL,
  intro: {
    seconds: 4.6,
    beats: [
      [0.8, together(arm.open, onRight(arm.chest), body.bow), together(arms.skirt, { head: [0, 10, 6] })],
      [1.5, together(arm.ahead, onRight(arm.back), body.bow), together(arms.skirt, body.curtsy)],
      [2.2, holdsHigh, together(holdsHigh, onRight(arm.skirt))],
      [3.6, together(holdsHigh, body.tiptoe), together(holdsHigh, onRight(arm.skirt), turned(360), body.tiptoe)],
      [4.1, together(onRight(arm.back), arm.ahead), together(arms.skirt, turned(360), body.curtsy)],
    ],
    mood: { shut: [[0.7, 1.4]], laugh: [[2.2, 4.2]] },
    moodRight: { joy: [[2.4, 4]], laugh: [[1.8, 4.2]] },
  },
  end: together(onRight(arm.back), arm.ahead, look),
  endRight: together(arms.skirt, turned(360), look),
  loop: {
    seconds: 4,
    beats: [
      [1, body.lean, together(arms.skirt, turned(360), body.lean)],
      [2, together(onRight(arm.chest), arm.open, body.bow), together(arms.skirt, turned(360), body.curtsy)],
      [3, {}, together(arms.skirt, turned(360), look)],
    ],
    mood: { joy: [[1.5, 2.6]] },
  },
});

/** One picture with a kind face, one with a funny one. */
const PHOTO = { apart: 0.225, turned: 6, middle: [0.04, 0, -0.3] as const };
/**
 * Like `camera`, this moves nothing but the right arm, so head and body are free for `look` or
 * `cheeks`. That is the far arm, also for her, since her mirror image raises the left one.
 */
const victory: Pose = { armR: [-30, 0, 30], elbowR: [-118, 0, 44], handR: [0, 0, 0] };
const camera: Pose = { armR: [0, 70, -44], elbowR: [0, 0, -10] };
/**
 * Head and neck together tilt 11 degrees towards the other friend. As she mirrors it, the two
 * heads lean to each other.
 */
const cheeks: Pose = { head: [0, 0, -8], neck: [0, 0, -3] };
/**
 * The two held stretches, 1 to 1.9 s and 2.4 to 3.4 s, are the two pictures, and the faces are
 * timed to them: her eyes are shut from 2.3 to 3.3 s, for the second. In the loop she copies his
 * tilt at 1 s and has a pose of her own only at 2 and 3 s.
 */
const photos = duet({
  ...PHOTO,
  intro: {
    seconds: 4.4,
    beats: [
      [0.5, together(camera, look), together(victory, look)],
      ...held(1, 1.9, together(camera, cheeks), together(victory, cheeks)),
      ...held(2.4, 3.4, together(camera, body.leanAway), adoresBack),
      [3.9, together(camera, cheeks), together(arms.cheek, cheeks)],
    ],
    mood: { joy: [[1.1, 1.8]], laugh: [[2.4, 4.4]] },
    moodRight: {
      shut: [[2.3, 3.3]],
      laugh: [
        [0.8, 1.9],
        [3.6, 4.4],
      ],
    },
  },
  end: together(camera, cheeks),
  endRight: together(victory, cheeks),
  loop: {
    seconds: 4,
    beats: [
      [1, { head: [0, 0, 8] }],
      [2, { head: [0, 0, -12] }, arms.cheek],
      [3, { head: [-6, 8, -6] }, arms.cheek],
    ],
    mood: { joy: [[0.9, 2]], laugh: [[2, 3.6]] },
  },
});

/** Firecrackers go off far behind them. Both cover their ears, and jump at every bang. */
const coversEars: Pose = {
  ...onBothSides(leftHand([0.189, 1.3, 0], [-0.06, 1, -0.25], [-1, 0, 0])),
  head: [0, 0, 0],
  neck: [0, 0, 0],
};
const bang = together(coversEars, body.leapt);
/**
 * Comes 0.3 s before each bang as the crouch for the jump, and again 0.4 s after most of them as
 * the landing.
 */
const waitsForBang = together(coversEars, body.crouch);
/** They lean with the whole back, so that the hands stay on the ears. */
const toFriend: Pose = { ...coversEars, spine: [4, 10, -8] };
/**
 * The opposite tilt of `toFriend`. Since the right friend mirrors it, both lean apart at once, as
 * they lean together in the other pose.
 */
const fromFriend: Pose = { ...coversEars, spine: [0, 4, 8] };
/**
 * The bangs of the loop are at 1.1 and 2.7 s, 1.6 s apart, which is half of its 3.2 s. So the
 * rhythm stays even across the repeat: the next bang comes at 3.2 + 1.1 = 4.3 s.
 */
const firecrackers = duet({
  apart: 0.27,
  turned: 14,
  middle: [0.08, 0, 0],
  intro: {
    seconds: 4.4,
    beats: [
      [0.6, coversEars],
      [1.2, waitsForBang],
      [1.5, bang],
      [1.9, waitsForBang],
      [2.5, toFriend],
      [2.9, waitsForBang],
      [3.2, bang],
      [3.6, waitsForBang],
    ],
    mood: {
      shut: [[0.8, 1.4]],
      joy: [
        [1.5, 2.3],
        [3, 3.9],
      ],
      laugh: [[1.4, 4.4]],
    },
  },
  end: coversEars,
  loop: {
    seconds: 3.2,
    beats: [
      [0.4, toFriend],
      [0.8, waitsForBang],
      [1.1, bang],
      [1.5, waitsForBang],
      [2, fromFriend],
      [2.4, waitsForBang],
      [2.7, bang],
    ],
    mood: {
      joy: [
        [0.8, 1.7],
        [2.4, 3.1],
      ],
      laugh: [[0, 3.2]],
    },
  },
});

/** He lifts a lantern to light the way, and she shows the character for luck. */
const lights = { left: together(holds.lantern, arm.hip), right: together(holds.sign, arm.hip) };
/**
 * Each beat of the intro names the hold again, so that the far hand keeps its prop while the near
 * arm and the body move. The loop gets the holds from `end` and `endRight`, and its beats only add
 * movements that suit both.
 */
const lanterns = duet({
  apart: 0.23,
  turned: 10,
  intro: {
    seconds: 4.2,
    beats: [
      [0.7, together(holds.lantern, arm.open, look), together(holds.sign, arm.open, look)],
      [1.7, together(lights.left, body.lean), together(lights.right, body.lean)],
      [2.5, together(lights.left, body.leanAway), together(lights.right, body.leanAway)],
      [3.3, together(lights.left, body.tiptoe), together(lights.right, body.tiptoe)],
    ],
    mood: {
      joy: [[2.2, 3.6]],
      laugh: [
        [0.8, 1.8],
        [2.4, 4.2],
      ],
    },
  },
  end: together(lights.left, look),
  endRight: together(lights.right, look),
  loop: {
    seconds: 4,
    beats: [
      [1, body.lean],
      [2, { shift: [0, 0.02, 0], head: [-6, 0, 0] }],
      [3, body.leanAway],
    ],
    mood: { joy: [[1.4, 2.8]], laugh: [[1.2, 3]] },
  },
});

/** Red envelopes from her, a gold ingot from him, and a bow of thanks. */
const hasGold = together(holds.onPalm, onRight(arm.hip));
/**
 * At the leap he uses `holds.onPalm` without the hip of `hasGold`, because the far arm goes up
 * while the near palm still carries the gold. The shut eyes from 1.8 to 2.4 s belong to the bow at
 * 2.1 s.
 */
const gifts = duet({
  apart: 0.27,
  turned: 22,
  middle: [-0.05, 0, 0],
  intro: {
    seconds: 4.6,
    beats: [
      [0.6, together(hasGold, look), together(holds.both, look)],
      [1.3, together(hasGold, body.tiptoe, look), together(holds.both, body.tiptoe, look)],
      [2.1, together(hasGold, body.bow), together(holds.both, body.bow)],
      [2.9, together(hasGold, look), together(holds.both, look)],
      [3.4, together(holds.onPalm, onRight(arm.up), body.leapt), together(holds.both, body.leapt)],
      [3.8, together(holds.onPalm, onRight(arm.up), body.crouch), together(holds.both, body.crouch)],
    ],
    mood: {
      shut: [[1.8, 2.4]],
      laugh: [
        [1, 1.8],
        [2.6, 4.6],
      ],
    },
  },
  end: together(hasGold, look),
  endRight: together(holds.both, look),
  loop: {
    seconds: 3.6,
    beats: [
      [0.9, body.lean],
      [1.8, { shift: [0, 0.025, 0] }],
      [2.7, body.leanAway],
    ],
    mood: { joy: [[0.5, 2]], laugh: [[0.2, 3]] },
  },
});

/**
 * The order decides which camera an act gets: the index here is the index in `PAIR_ACTS`. Append
 * or swap in both lists alike.
 */
const acts = [whirl, patACake, hideAndSeek, secret, ball, photos, firecrackers, lanterns, gifts];
/**
 * Nine acts with two friends, each with a body and a face for intro and loop, make 72 clips in one
 * record. The names differ, so none overwrites another.
 */
export default Object.assign(
  {},
  ...acts.flatMap(({ left, right }, act) => {
    // Index 0, the whirl, gives `nan_guanpei_01` and `nv_guanpei_01`. An act beyond the ninth has
    // no entry, and taking it apart would throw on loading.
    const [boy, girl] = PAIR_ACTS[act]!;
    return [named(left, boy), named(right, girl)];
  }),
) as Record<string, ClipFile>;
