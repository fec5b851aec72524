/** How the doll and her friends move in all clips. */
import { MathUtils, Quaternion, Vector3 } from 'three';
import { describe, expect, test } from 'vitest';
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { bones, holders, inHand, placeOf, SIDES } from '../doll/bones';
import { curve } from '../shape/numbers';
import { mirrored, v } from '../shape/vectors';
import { holdClips } from './holding';

const files = import.meta.glob<Record<string, ClipFile>>(['./**/*.ts', '!./**/*.test.ts'], {
  import: 'default',
  eager: true,
});
const clips = Object.values(files).flatMap((file) =>
  Object.entries(file ?? {}).filter(([id, clip]) => !/face|_lian-|^huabing/.test(id) && clip?.tracks),
);
const FPS = 12;
/** Boys wear trousers. */
const isBoy = (id: string) => /nan[_-]/.test(id);

function valueAt({ times, values }: ClipFile['tracks'][number], second: number): number[] {
  const size = values.length / times.length;
  const keyAt = (index: number) => values.subarray(index * size, (index + 1) * size);
  const next = times.findIndex((time) => time >= second);
  if (next < 1) return [...keyAt(next < 0 ? times.length - 1 : 0)];
  const from = keyAt(next - 1);
  const to = keyAt(next);
  const share = (second - times[next - 1]!) / (times[next]! - times[next - 1]!);
  // A turn has two ways to be written, with opposite signs.
  const sign = size === 4 && from.reduce((sum, value, i) => sum + value * to[i]!, 0) < 0 ? -1 : 1;
  return Array.from(from, (value, i) => value * (1 - share) + sign * to[i]! * share);
}

/** Where a place on a bone is at a moment, as seen from the floor, or from her hips. */
function whereIs(clip: ClipFile, second: number, place: Vector3, bone: string, top = ''): Vector3 {
  const { parent, place: joint } = bones[bone]!;
  const track = (part: string) => clip.tracks.find((each) => each.part === part && each.path.at(-1) === bone);
  const turn = track('rotation');
  const way = track('position');
  const at = place.clone().sub(joint);
  if (turn && bone !== top) at.applyQuaternion(new Quaternion(...valueAt(turn, second)).normalize());
  at.add(way && bone !== top ? new Vector3(...valueAt(way, second)) : joint);
  return parent && bone !== top ? whereIs(clip, second, at, parent, top) : at;
}
const moments = ({ duration }: ClipFile) => Array.from({ length: Math.ceil(duration * FPS) }, (_, i) => i / FPS);

test('no hand goes through a skirt', () => {
  /** The skirt of the first dress, by metres below its waist. */
  const skirt = curve([0, 0.062], [0.035, 0.088], [0.11, 0.142], [0.22, 0.194], [0.33, 0.232], [0.44, 0.262]);
  const PALM = inHand(0.03, 0);
  const inSkirt = clips.flatMap(([id, clip]) => {
    if (isBoy(id)) return [];
    const caught = moments(clip).filter((second) =>
      [PALM, mirrored(PALM)].some((palm, i) => {
        const { x, y, z } = whereIs(clip, second, palm, `Bip001 ${i ? 'R' : 'L'} Hand`, 'Bip001');
        // A hand on the hip lies on the belt.
        return y < 0.92 && y > 0.5 && Math.hypot(x, z / 0.92) < skirt(0.945 - y) - 0.012;
      }),
    );
    return caught.length > 1 ? `${id} at ${caught.map((second) => second.toFixed(1))}` : [];
  });
  expect(inSkirt).toEqual([]);
});

test('whoever holds flowers shows their blossoms', () => {
  const GRIP = holders.Guadian_shouchi!.place;
  const clip = clips.find(([id]) => id === holdClips.chest)![1];
  const [stems, blossoms] = [GRIP, GRIP.clone().add(v(0, 0, 1))].map((at) => whereIs(clip, 0, at, 'Bip001 R Hand'));
  // Upright, they would hide behind their paper.
  const towardsUs = MathUtils.radToDeg(Math.asin(blossoms!.z - stems!.z));
  expect(towardsUs).toBeGreaterThan(30);
  expect(blossoms!.y).toBeGreaterThan(stems!.y);
});

test('no joint jumps from one frame to the next', () => {
  const FRAMES = 30;
  const MOST = 60;
  /** A clip may begin or end with a cut. */
  const CUT = 0.1;
  /** Here she flies away, and lands out of sight. */
  const VANISHES = 'rl_jcqy-rl_jcqy';
  const jumping = clips.flatMap(([id, { duration, tracks }]) => {
    if (id === VANISHES) return [];
    const count = Math.floor((duration - 2 * CUT) * FRAMES);
    return tracks.flatMap((track) => {
      if (track.part !== 'rotation' || track.times.length === 1 || track.path.length === 1) return [];
      const turns = Array.from({ length: count }, (_, i) =>
        new Quaternion(...valueAt(track, CUT + i / FRAMES)).normalize(),
      );
      const angles = turns.slice(1).map((turn, i) => MathUtils.radToDeg(turn.angleTo(turns[i]!)));
      const most = Math.max(0, ...angles);
      const when = CUT + angles.indexOf(most) / FRAMES;
      return most > MOST ? `${id}: ${track.path.at(-1)} by ${most.toFixed()}° at ${when.toFixed(2)}` : [];
    });
  });
  expect(jumping).toEqual([]);
});

describe('the feet', () => {
  const floor = placeOf('Bip001 L Toe0').y + 0.012;
  /** In these clips the game moves the doll, or she comes from far away. */
  const goes = (id: string) => /move|jcqy/.test(id);
  /** A figure that turns faster than this, in degrees per second, turns on the balls of her feet. */
  const PIVOT = 150;

  test('carry her without sliding', () => {
    const FRAMES = 24;
    const sliding = clips.flatMap(([id, clip]) => {
      if (goes(id)) return [];
      const root = clip.tracks.find(({ part, path }) => part === 'rotation' && path.at(-1) === 'Bip001');
      const steps = Array.from({ length: Math.floor(clip.duration * FRAMES) }, (_, i) => {
        const feet = SIDES.map((side) => `Bip001 ${side} Toe0`);
        return {
          feet: feet.map((bone) => whereIs(clip, i / FRAMES, placeOf(bone), bone)),
          turn: root ? new Quaternion(...valueAt(root, i / FRAMES)).normalize() : new Quaternion(),
        };
      });
      const ways = steps.slice(1).map(({ feet, turn }, i) => {
        const before = steps[i]!;
        if (MathUtils.radToDeg(turn.angleTo(before.turn)) * FRAMES > PIVOT) return 0;
        // The other foot may draw a line on the floor.
        const carrying = feet.flatMap((toes, k) => {
          const last = before.feet[k]!;
          return toes.y < floor && last.y < floor ? [Math.hypot(toes.x - last.x, toes.z - last.z)] : [];
        });
        return carrying.length ? Math.min(...carrying) : 0;
      });
      const speed = ways.reduce((sum, way) => sum + way, 0) / clip.duration;
      return speed > 0.06 ? `${id}: ${(speed * 100).toFixed(1)} cm a second` : [];
    });
    expect(sliding).toEqual([]);
  });

  test('stay under a long gown', () => {
    /** The radius of its skirt, by metres below the waist, and how far a foot may peep out of it. */
    const gown = curve([0, 0.064], [0.06, 0.1], [0.15, 0.158], [0.3, 0.212], [0.5, 0.262], [0.74, 0.3], [0.92, 0.322]);
    const PEEP = 0.05;
    const HEM = 0.06;
    const tips = [
      ['Bip001 L Calf', v(0.047, 0.26, -0.03)],
      ['Bip001 L Foot', v(0.045, 0.048, -0.03)],
      ['Bip001 L Toe0', v(0.048, 0.018, 0.075)],
    ] as const;
    const HIPS = 'Bip001 Pelvis';
    /** Who skates wears a short dress. */
    const skates = (id: string) => id.startsWith('tgz');
    const bare = clips.flatMap(([id, clip]) => {
      if (goes(id) || skates(id) || isBoy(id)) return [];
      const seen = moments(clip).filter((second) => {
        const isBelowFloor = whereIs(clip, second, placeOf(HIPS), HIPS).y < 0;
        return tips.some(([bone, tip]) =>
          [tip, mirrored(tip)].some((place, i) => {
            const own = i ? bone.replace(' L ', ' R ') : bone;
            const { x, y, z } = whereIs(clip, second, place, own, HIPS);
            return !isBelowFloor && y > HEM && Math.hypot(x, z / 0.92) > gown(0.942 - y) + PEEP;
          }),
        );
      });
      return seen.length > 0 ? `${id} at ${seen.map((second) => second.toFixed(1))}` : [];
    });
    expect(bare).toEqual([]);
  });
});

test('the doll who goes into her gem becomes small before her head leaves the screen, and comes out of it small', () => {
  const { y: hips } = placeOf('Bip001');
  const crown = 1.62;
  /** Above her standing there is this much room in her bedroom, in metres. */
  const room = 0.15;
  const read = (id: string, part: string, second: number) => {
    const { tracks } = clips.find(([each]) => each === id)![1];
    const track = tracks.find((each) => each.part === part && each.path.length === 1);
    return track ? valueAt(track, second)[1]! : 1;
  };
  const { CHEN_SHUI, XING_LAI } = MODEL_ANIM;
  for (let now = 0; now < 4; now += 1 / FPS) {
    const head = read(CHEN_SHUI, 'position', now) + (crown - hips) * read(CHEN_SHUI, 'scale', now);
    expect(head, `after ${now.toFixed(2)} seconds`).toBeLessThan(crown + room);
  }
  expect(read(CHEN_SHUI, 'scale', 4)).toBeLessThan(0.1);
  expect(read(XING_LAI, 'scale', 0)).toBeLessThan(0.1);
  expect(read(XING_LAI, 'scale', 4)).toBe(1);
});
