/** Writes the clips of the doll's face: bones of the eyes, brows and lips change their size or place. */
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { pathTo, SKULL } from '../doll/bones';
import { faceSkeleton } from '../face/skeleton';

/** Times are in seconds; a size of 0 hides the bone. */
type Keys = readonly (readonly [time: number, size: number])[];

const HIDDEN = 0.001;
const SHOWN = 1;

const scaled = (bone: string, keys: Keys, isFlat: boolean): Track => ({
  path: pathTo(faceSkeleton, bone),
  part: 'scale',
  times: Float32Array.from(keys.map(([time]) => time)),
  values: Float32Array.from(
    keys.flatMap(([, size]) => {
      const height = Math.max(size, HIDDEN);
      const width = isFlat && height > HIDDEN ? 1 : height;
      return [width, height, width];
    }),
  ),
});
const both = (bone: string, keys: Keys, isFlat = false) =>
  ['L', 'R'].map((side) => scaled(`${bone}_${side}`, keys, isFlat));

/**
 * The times at which the lids are down. They change within a frame or two: an eye that is squashed for longer looks
 * shrunken.
 */
function lids(downs: readonly (readonly [from: number, to: number])[], lid: 'shut' | 'joy', duration: number): Track[] {
  const open: [number, number][] = [[0, SHOWN]];
  const closed: [number, number][] = [[0, HIDDEN]];
  for (const [from, to] of downs) {
    open.push([from + 0.04, SHOWN], [from + 0.08, 0.86], [from + 0.081, HIDDEN]);
    open.push([to, HIDDEN], [to + 0.001, 0.86], [to + 0.05, SHOWN]);
    closed.push([from + 0.08, HIDDEN], [from + 0.081, SHOWN], [to, SHOWN], [to + 0.001, HIDDEN]);
  }
  const inside = (keys: [number, number][]) => within(keys, duration);
  return [...both('eye', inside(open), true), ...both(lid, inside(closed))];
}

/** Cuts keys to the clip's duration, because a movement may start before the clip or end after it. */
function within(keys: readonly (readonly [time: number, size: number])[], duration: number): Keys {
  const before = keys.findLast(([time]) => time <= 0) ?? keys[0]!;
  return [[0, before[1]], ...keys.filter(([time]) => time > 0 && time <= duration)];
}

interface FaceMove {
  readonly duration: number;
  readonly looping?: boolean;
  /** The spans of time in which the lids are down. */
  readonly shut?: readonly (readonly [number, number])[];
  /** The spans in which the lids are down and smile. */
  readonly joy?: readonly (readonly [number, number])[];
  /** When the mouth is open. */
  readonly laugh?: readonly (readonly [number, number])[];
  readonly brows?: keyof typeof browMoods;
}

/** How far the brows rise, in metres, and how far their inner ends turn up, in degrees. */
const browMoods = { raised: [0.0045, 0], sad: [0.001, 15], cross: [-0.0028, -14] } as const;

function brows(mood: keyof typeof browMoods, duration: number): Track[] {
  const [rise, turn] = browMoods[mood];
  const times = Float32Array.of(0, duration * 0.12, duration * 0.85, duration);
  return (['L', 'R'] as const).flatMap((side): Track[] => {
    const bone = `brow_${side}`;
    const path = pathTo(faceSkeleton, bone);
    const place = faceSkeleton[bone]!.place.clone().sub(SKULL);
    const angle = ((side === 'L' ? -turn : turn) * Math.PI) / 360;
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
    const keys: [number, number][] = [[0, isOpen ? HIDDEN : SHOWN]];
    for (const [from, to] of laugh) {
      const [before, during] = isOpen ? [HIDDEN, SHOWN] : [SHOWN, HIDDEN];
      keys.push([from, before], [from + 0.005, during], [to, during], [to + 0.005, before]);
    }
    return within(keys, duration);
  };
  const eyes = joy.length ? lids(joy, 'joy', duration) : lids(shut, 'shut', duration);
  const lips = [scaled('lips', mouth(false), false), scaled('laugh', mouth(true), false)];
  return { duration, looping, tracks: [...eyes, ...lips, ...(mood ? brows(mood, duration) : [])] };
}
