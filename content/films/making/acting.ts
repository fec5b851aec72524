/** The clips of a doll's body and face, each as long as the film. */
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { planted } from '../../models/clips/feet';
import { bonesOf, clip, type Pose } from '../../models/clips/pose';
import { turnOf } from '../../models/clips/reaching';
import { rotation } from '../../models/clips/rotation';
import { stand } from '../../models/clips/stand';
import { GONE, pathTo, SIDES, SKULL } from '../../models/doll/bones';
import { faceSkeleton } from '../../models/face/skeleton';
import { degrees, smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import type { Doll } from '../language/cast';
import { type Face, faces } from '../language/faces';
import { FPS } from '../language/film';
import { GOWNED } from '../language/gowns';
import { type LivePose, poses } from '../language/poses';
import { type Schedule, shareOf } from './Schedule';

/**
 * Both numbers count frames. A blink gets its chance at each multiple of 87 and lasts four frames,
 * so the first can cover frames 87 to 90.
 */
const BLINK_EVERY = 87;
const BLINK_FRAMES = 4;
/** Eyes and mouth change within this many seconds, because the states in between look wrong. */
const SWITCH = 0.002;

/**
 * The angles of a bone that a pose does not mention, and the shift of a pose that has none.
 */
const STILL = [0, 0, 0] as const;

/** Each bone turns the shortest way, so that a staff in her hand does not swing through her head. */
function blend(from: Pose, to: Pose, share: number): Pose {
  // A finished blend hands back the pose itself, with its angles untouched by the way through
  // quaternions.
  if (share === 1) return to;
  const turns = bonesOf(from, to).map((bone) => {
    // A bone that only one of the poses names turns from or to zero angles.
    const turn = rotation(from[bone] ?? STILL, bone).slerp(rotation(to[bone] ?? STILL, bone), share);
    return [bone, turnOf(turn)];
  });
  // The shift is a movement and not a turn, so it is mixed in a straight line, apart from the
  // bones.
  const shift = v(...(from.shift ?? STILL)).lerp(v(...(to.shift ?? STILL)), share);
  return { ...Object.fromEntries(turns), shift: shift.toArray() };
}

const LEGS = ['thighL', 'thighR', 'kneeL', 'kneeR'] as const;
/** How much of a step remains under a gown. */
const UNDER_GOWN = 0.3;
/**
 * Scales the angles of thighs and knees and leaves the rest of the pose as it is: an angle of 40
 * becomes 12. A leg bone that the pose lacks gets zero angles.
 */
const smallSteps = (pose: Pose): Pose => ({
  ...pose,
  ...Object.fromEntries(LEGS.map((bone) => [bone, (pose[bone] ?? STILL).map((angle) => (angle ?? 0) * UNDER_GOWN)])),
});

/**
 * Works out each frame's pose from the schedule alone, with nothing carried over from the frame
 * before, so frames can be asked for in any order.
 */
export function bodyClip(schedule: Schedule, doll: Doll): ClipFile {
  const { frames } = schedule.film;
  const isInGown = GOWNED.includes(doll.cue.role ?? -1);
  const acts = schedule.actsOf(doll, 'pose');
  const poseAt = (frame: number) => {
    const beat = schedule.beat(frame);
    const whole = (live: LivePose) => {
      // The acted pose lies over the standing one, so bones it does not name keep the movement of
      // standing. Its swings are sines of the beat: a larger `times` swings faster.
      const acted = { ...stand(beat), ...live((times) => Math.sin(beat * times * TURN)) };
      const pose = planted(acted);
      return isInGown ? smallSteps(pose) : pose;
    };
    const begun = acts.filter(({ from }) => from <= frame);
    // When she has fully taken a pose, nothing is left of the poses before it.
    const taken = begun.findLastIndex((act) => shareOf(act, frame) === 1);
    // The poses still being taken are laid over each other in order, so one that begins during
    // another's blend starts from the mixture. With shares of 1, 0.6 and 0.2 the first is the
    // ground, the second is blended in, then the third. With none fully taken the index is -1:
    // standing is the ground and no act is skipped.
    return begun
      .slice(taken + 1)
      .reduce(
        (now, act) => blend(now, whole(poses[act.pose]), smooth(0, 1, shareOf(act, frame))),
        whole(poses[begun[taken]?.pose ?? 'stand']),
      );
  };
  return clip(frames / FPS, (share) => poseAt(Math.round(share * frames)), frames);
}

/**
 * Her face at every frame. It never changes while the game's player blends, because lids would grow and shrink then.
 */
function facesOf(schedule: Schedule, doll: Doll): Face[] {
  const { blends, film } = schedule;
  const changes = schedule.actsOf(doll, 'face').map(({ from, face }) => {
    // A change strictly inside a blend waits for the first whole frame at or after its end: with a
    // blend from 100 to 107.5, a change at 103 moves to 108. If two wait for the same frame, the
    // later one in the list wins.
    const blended = blends.find((span) => from > span.from && from < span.to);
    return { from: blended ? Math.ceil(blended.to) : from, face };
  });
  // A blink may not even touch a blend or the end of a window, since both comparisons include
  // equality. One from 87 reaches to 91, so a blend that starts at 91 forbids it.
  const mayBlink = (from: number) => {
    const to = from + BLINK_FRAMES;
    const edges = schedule.windows.map((window) => ({ from: window.to, to: window.to }));
    return ![...blends, ...edges].some((span) => from <= span.to && to >= span.from);
  };
  return Array.from({ length: film.frames + 1 }, (_, frame): Face => {
    const face: Face = faces[changes.findLast(({ from }) => from <= frame)?.face ?? 'smile'];
    const sinceChance = frame % BLINK_EVERY;
    // The question is asked for the blink's first frame, so all four frames get the same answer
    // and no blink is cut in half.
    const isBlinking = frame >= BLINK_EVERY && sinceChance < BLINK_FRAMES && mayBlink(frame - sinceChance);
    const isOpen = face.eyes.every((eye) => eye === 'eye');
    return isBlinking && isOpen ? { ...face, eyes: ['shut', 'shut'] } : face;
  });
}

export function faceClip(schedule: Schedule, doll: Doll): ClipFile {
  const all = facesOf(schedule, doll);
  const track = (bone: string, part: Track['part'], read: (face: Face) => number[]): Track => {
    const values = all.map(read);
    // A value is written only where it changes. The old one is held until 0.004 seconds before the
    // new frame and the new one stands 0.002 seconds before it, so the player has almost no time
    // to mix them. Frame 0 has nothing before it and gives the one key that each track needs.
    const keys = values.flatMap((value, frame) => {
      const before = values[frame - 1];
      if (!before) return [{ time: 0, value }];
      if (`${before}` === `${value}`) return [];
      return [
        { time: frame / FPS - 2 * SWITCH, value: before },
        { time: frame / FPS - SWITCH, value },
      ];
    });
    const times = Float32Array.from(keys, ({ time }) => time);
    return {
      path: pathTo(faceSkeleton, bone),
      part,
      times,
      values: Float32Array.from(keys.flatMap(({ value }) => value)),
    };
  };
  const shown = (bone: string, isShown: (face: Face) => boolean) =>
    track(bone, 'scale', (face) => Array(3).fill(isShown(face) ? 1 : GONE));
  const sides = SIDES.flatMap((side, index) => {
    const brow = `brow_${side}`;
    // The place is cloned because `sub` changes the vector it is called on, and the skeleton is
    // shared. The track sets the whole position, so the brow's rest place has to be part of each
    // value.
    const { x, y, z } = faceSkeleton[brow]!.place.clone().sub(SKULL);
    return [
      ...['eye', 'shut', 'joy'].map((eye) => shown(`${eye}_${side}`, ({ eyes }) => eyes[index] === eye)),
      track(brow, 'position', ({ brows }) => [x, y + (brows?.[0] ?? 0), z]),
      track(brow, 'rotation', ({ brows }) => {
        // The left brow turns the other way, so that the two mirror each other. A quaternion takes
        // half the angle: a tilt of 20 degrees becomes 10, negative on the left.
        const half = degrees((brows?.[1] ?? 0) * (side === 'L' ? -1 : 1)) / 2;
        return [0, 0, Math.sin(half), Math.cos(half)];
      }),
    ];
  });
  const mouths = ['lips', 'laugh'].map((bone) => shown(bone, ({ mouth }) => mouth === bone));
  return { duration: schedule.film.frames / FPS, tracks: [...sides, ...mouths] };
}
