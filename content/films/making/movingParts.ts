/** Fits the clips of a prop into the time of its film. */
import { sampleTrack } from '../../../src/platform/3d/animation/sampling';
import type { Track } from '../../../src/platform/files3d/write';
import { Vector4 } from '../../../src/platform/math';
import type { Prop } from '../language/cast';
import { FPS } from '../language/film';
import { BEAT, type Schedule, shareOf, type Timed } from './Schedule';

/**
 * The frame is one of the film; finding the right moment in the clip is left to `valueAt`.
 */
interface MovingPart extends Pick<Track, 'path' | 'part'> {
  readonly valueAt: (frame: number) => number[];
}

/**
 * Samples into four numbers, enough for a quaternion, and drops the fourth for positions and
 * scales.
 */
export function valueOfTrack(track: Track, seconds: number): number[] {
  const value = new Vector4();
  sampleTrack(track, seconds, value);
  const { x, y, z, w } = value;
  return track.part === 'rotation' ? [x, y, z, w] : [x, y, z];
}

/**
 * Tracks of different clips with the same key move the same thing, and are joined into one part.
 */
const keyOf = ({ path, part }: Track) => `${path.join('/')} ${part}`;

/**
 * A clip that plays once is stretched over its act. A repeating one is fitted to the beat with a
 * whole number of passes, at least one: with a beat of 1 second, a clip of 0.3 seconds runs three
 * times, a little slower than written.
 */
function secondsInClip(schedule: Schedule, act: Timed<'clip'>, frame: number): number {
  const { duration } = act.clip;
  if (!act.repeats) return shareOf(act, frame) * duration;
  const passesPerBeat = Math.max(1, Math.round(BEAT / FPS / duration));
  const passes = Math.max(0, schedule.beat(frame) - schedule.beat(act.from)) * passesPerBeat;
  return (passes % 1) * duration;
}

/** Each part follows the latest clip that moves it. Before the first one it is as at the start of that clip. */
export function movingParts(schedule: Schedule, prop: Prop): MovingPart[] {
  const uses = schedule.actsOf(prop, 'clip').flatMap((act) => act.clip.tracks.map((track) => ({ act, track })));
  return [...new Set(uses.map(({ track }) => keyOf(track)))].map((key) => {
    const own = uses.filter(({ track }) => keyOf(track) === key);
    const first = own[0]!;
    const valueAt = (frame: number) => {
      // A later clip takes over only the parts it has tracks for; the others stay with their
      // earlier clip.
      const { act, track } = own.findLast((use) => use.act.from <= frame) ?? first;
      return valueOfTrack(track, secondsInClip(schedule, act, frame));
    };
    return { path: first.track.path, part: first.track.part, valueAt };
  });
}
