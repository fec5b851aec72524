/** What her face does: bones of the eyes, brows and lips change their size or place. */
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { pathTo } from '../doll/bones';
import { faceSkeleton } from '../face/skeleton';

/** Times in seconds; a size of 0 hides. */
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
const both = (bone: string, keys: Keys, isFlat = false) => ['L', 'R'].map((side) => scaled(`${bone}_${side}`, keys, isFlat));

/** Times at which her lids are down: the open eye is squashed, then the closed lid takes its place. */
function lids(downs: readonly (readonly [from: number, to: number])[], lid: 'shut' | 'joy', duration: number): Track[] {
  const open: [number, number][] = [[0, SHOWN]];
  const closed: [number, number][] = [[0, HIDDEN]];
  for (const [from, to] of downs) {
    open.push([from, SHOWN], [from + 0.05, 0.55], [from + 0.08, 0.35], [from + 0.085, HIDDEN]);
    open.push([to, HIDDEN], [to + 0.005, 0.35], [to + 0.05, 0.6], [to + 0.12, SHOWN]);
    closed.push([from + 0.08, HIDDEN], [from + 0.085, SHOWN], [to, SHOWN], [to + 0.005, HIDDEN]);
  }
  const inside = (keys: [number, number][]) => keys.filter(([time]) => time <= duration);
  return [...both('eye', inside(open), true), ...both(lid, inside(closed))];
}

interface FaceMove {
  readonly duration: number;
  readonly looping?: boolean;
  /** From and to when the lids are down. */
  readonly shut?: readonly (readonly [number, number])[];
  /** The same with a smile. */
  readonly joy?: readonly (readonly [number, number])[];
  /** When her mouth is open. */
  readonly laugh?: readonly (readonly [number, number])[];
}
export function faceClip({ duration, looping, shut = [], joy = [], laugh = [] }: FaceMove): ClipFile {
  const mouth = (isOpen: boolean): Keys => {
    const keys: [number, number][] = [[0, isOpen ? HIDDEN : SHOWN]];
    for (const [from, to] of laugh) {
      const [before, during] = isOpen ? [HIDDEN, SHOWN] : [SHOWN, HIDDEN];
      keys.push([from, before], [from + 0.005, during], [to, during], [to + 0.005, before]);
    }
    return keys;
  };
  const eyes = joy.length ? lids(joy, 'joy', duration) : lids(shut, 'shut', duration);
  return { duration, looping, tracks: [...eyes, scaled('lips', mouth(false), false), scaled('laugh', mouth(true), false)] };
}
