/** Writes animation clips as turns of the doll's bones, in degrees around the axes of the world while she stands. */
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { bones, pathTo } from '../doll/bones';
import { planted } from './feet';
import { lazyClip } from './lazyClip';
import { rotation } from './rotation';

const names = {
  root: 'Bip001',
  hips: 'Bip001 Pelvis',
  spine: 'Bip001 Spine',
  chest: 'Bip001 Spine1',
  neck: 'Bip001 Neck',
  head: 'Bip001 Head',
  collarL: 'Bip001 L Clavicle',
  armL: 'Bip001 L UpperArm',
  elbowL: 'Bip001 L Forearm',
  handL: 'Bip001 L Hand',
  fingersL: 'Bip001 L Finger1',
  thighL: 'Bip001 L Thigh',
  kneeL: 'Bip001 L Calf',
  footL: 'Bip001 L Foot',
  collarR: 'Bip001 R Clavicle',
  armR: 'Bip001 R UpperArm',
  elbowR: 'Bip001 R Forearm',
  handR: 'Bip001 R Hand',
  fingersR: 'Bip001 R Finger1',
  thighR: 'Bip001 R Thigh',
  kneeR: 'Bip001 R Calf',
  footR: 'Bip001 R Foot',
} as const;
export type BoneName = keyof typeof names;
/** Around x, y and z, and then around the arm itself. */
export type Turn = readonly [x: number, y: number, z: number, twist?: number];
export type Pose = { [Bone in BoneName]?: Turn } & {
  /** How far the doll is from her place, in metres. */
  readonly shift?: readonly [x: number, y: number, z: number];
};

/** The bones that any of these poses turns. */
export const bonesOf = (...poses: readonly Pose[]) =>
  [...new Set(poses.flatMap((pose) => Object.keys(pose)))].filter((key) => key !== 'shift') as BoneName[];

/** `at` returns the pose from 0, the start, to 1, the end. Legs that it does not mention stand on the floor. */
export const clip = (seconds: number, at: (share: number) => Pose, keys = Math.ceil(seconds * 10)): ClipFile =>
  lazyClip(seconds, () => tracksOf(seconds, at, keys));

function tracksOf(seconds: number, at: (share: number) => Pose, keys: number): Track[] {
  const poses = Array.from({ length: keys + 1 }, (_, i) => planted(at(i / keys)));
  const times = Float32Array.from(poses, (_, i) => (i / keys) * seconds);
  const tracks = bonesOf(...poses).map((bone): Track => {
    const turns = poses.flatMap((pose) => rotation(pose[bone] ?? [0, 0, 0], bone).toArray());
    return { path: pathTo(bones, names[bone]), part: 'rotation', ...thinned(times, turns, 4) };
  });
  if (poses.some(({ shift }) => shift)) {
    const { x, y, z } = bones.Bip001!.place;
    const places = poses.flatMap(({ shift: [right, up, ahead] = [0, 0, 0] }) => [x + right, y + up, z + ahead]);
    tracks.push({ path: ['Bip001'], part: 'position', ...thinned(times, places, 3) });
  }
  return tracks;
}

/** Makes a track smaller: a value that never changes needs only one key. */
function thinned(times: Float32Array, values: readonly number[], size: number): Pick<Track, 'times' | 'values'> {
  const rounded = values.map((value) => Math.round(value * 20000) / 20000);
  const isStill = rounded.every((value, i) => value === rounded[i % size]);
  return isStill
    ? { times: times.slice(0, 1), values: Float32Array.from(rounded.slice(0, size)) }
    : { times, values: Float32Array.from(rounded) };
}
