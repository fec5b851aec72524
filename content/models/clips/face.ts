/** Writes the clips of the doll's face: bones of the eyes, brows and lips change their size or place. */
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { GONE, pathTo, SIDES, SIGN, SKULL } from '../doll/bones';
import { faceSkeleton } from '../face/skeleton';
import { degrees } from '../shape/numbers';

/** Spans of time, in seconds. */
export type Spans = readonly (readonly [from: number, to: number])[];
/** Times are in seconds; a size of 0 hides the bone. */
type Keys = readonly (readonly [time: number, size: number])[];

const SHOWN = 1;

const scaled = (bone: string, keys: Keys, isFlat = false): Track => ({
  path: pathTo(faceSkeleton, bone),
  part: 'scale',
  times: Float32Array.from(keys.map(([time]) => time)),
  values: Float32Array.from(
    keys.flatMap(([, size]) => {
      const height = Math.max(size, GONE);
      const width = isFlat && height > GONE ? 1 : height;
      return [width, height, width];
    }),
  ),
});
const both = (bone: string, keys: Keys, isFlat?: boolean) =>
  SIDES.map((side) => scaled(`${bone}_${side}`, keys, isFlat));

/**
 * The times at which the lids are down. They change within a frame or two: an eye that is squashed for longer looks
 * shrunken.
 */
function lids(downs: Spans, lid: 'shut' | 'joy', duration: number): Track[] {
  const open: [number, number][] = [[0, SHOWN]];
  const closed: [number, number][] = [[0, GONE]];
  for (const [from, to] of downs) {
    open.push([from + 0.04, SHOWN], [from + 0.08, 0.86], [from + 0.081, GONE]);
    open.push([to, GONE], [to + 0.001, 0.86], [to + 0.05, SHOWN]);
    closed.push([from + 0.08, GONE], [from + 0.081, SHOWN], [to, SHOWN], [to + 0.001, GONE]);
  }
  return [...both('eye', within(open, duration), true), ...both(lid, within(closed, duration))];
}

/** Cuts keys to the clip's duration, because a movement may start before the clip or end after it. */
function within(keys: Keys, duration: number): Keys {
  const before = keys.findLast(([time]) => time <= 0) ?? keys[0]!;
  return [[0, before[1]], ...keys.filter(([time]) => time > 0 && time <= duration)];
}

export interface Mood {
  /** When the lids are down. */
  readonly shut?: Spans;
  /** When the lids are down and smile. */
  readonly joy?: Spans;
  /** When the mouth is open. */
  readonly laugh?: Spans;
  readonly brows?: keyof typeof browMoods;
}
interface FaceMove extends Mood {
  readonly duration: number;
  readonly looping?: boolean;
}

/** How far the brows rise, in metres, and how far their inner ends turn up, in degrees. */
const browMoods = { raised: [0.0045, 0], sad: [0.001, 15], cross: [-0.0028, -14] } as const;

function brows(mood: keyof typeof browMoods, duration: number): Track[] {
  const [rise, turn] = browMoods[mood];
  const times = Float32Array.of(0, duration * 0.12, duration * 0.85, duration);
  return SIDES.flatMap((side): Track[] => {
    const bone = `brow_${side}`;
    const path = pathTo(faceSkeleton, bone);
    const place = faceSkeleton[bone]!.place.clone().sub(SKULL);
    const angle = degrees(-SIGN[side] * turn) / 2;
    const still = [0, 0, 0, 1];
    const moved = [0, 0, Math.sin(angle), Math.cos(angle)];
    const low = place.toArray();
    const high = place
      .clone()
      .setY(place.y + rise)
      .toArray();
    return [
      { path, part: 'rotation', times, values: Float32Array.from([still, moved, moved, still].flat()) },
      { path, part: 'position', times, values: Float32Array.from([low, high, high, low].flat()) },
    ];
  });
}
export function faceClip({ duration, looping, shut = [], joy = [], laugh = [], brows: mood }: FaceMove): ClipFile {
  const mouth = (isOpen: boolean): Keys => {
    const [before, during] = isOpen ? [GONE, SHOWN] : [SHOWN, GONE];
    const keys: [number, number][] = [[0, before]];
    for (const [from, to] of laugh) {
      keys.push([from, before], [from + 0.005, during], [to, during], [to + 0.005, before]);
    }
    return within(keys, duration);
  };
  const eyes = joy.length ? lids(joy, 'joy', duration) : lids(shut, 'shut', duration);
  const lips = [scaled('lips', mouth(false)), scaled('laugh', mouth(true))];
  return { duration, looping, tracks: [...eyes, ...lips, ...(mood ? brows(mood, duration) : [])] };
}
