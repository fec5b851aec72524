/** Wings on the doll's back. They hang on bones of their own and always move a little. */
import { Quaternion } from 'three';
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import { holders, type Skeleton } from '../doll/bones';
import { type PictureMap, sheet } from '../shape/forms';
import { degrees, TURN } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { sum, v } from '../shape/vectors';
import type { Design } from './design';

const BACK = holders.Guadian_beibu!.place;
export const wingBones: Skeleton = {
  yi_L: { place: sum(BACK, v(0.014, 0, -0.02)), parent: null },
  yi_R: { place: sum(BACK, v(-0.014, 0, -0.02)), parent: null },
};

/** A clip in which the wings beat back and forth by `reach` degrees. */
function beat(seconds: number, reach: number): ClipFile {
  const KEYS = 12;
  const times = Float32Array.from({ length: KEYS + 1 }, (_, i) => (i / KEYS) * seconds);
  const tracks = ['yi_L', 'yi_R'].map((bone, side): Track => {
    const turns = [...times].flatMap((time) => {
      const angle = degrees(reach) * Math.sin((time / seconds) * TURN) * (side ? -1 : 1);
      return new Quaternion().setFromAxisAngle(v(0, 1, 0), angle).toArray();
    });
    return { path: [bone], part: 'rotation', times, values: Float32Array.from(turns) };
  });
  return { duration: seconds, looping: true, tracks };
}
export const beating = (seconds = 2.2, reach = 7): Design['animator'] => ({
  layers: [{ name: '', default: 'beat', states: [{ name: 'beat', clip: beat(seconds, reach) }] }],
});

interface Sail {
  readonly width: number;
  readonly height: number;
  /** The height of its bottom edge. */
  readonly bottom: number;
  /** How far it leans backwards at its tip. */
  readonly lean?: number;
  readonly picture: PictureMap;
}
/** A painted wing: the picture's left edge is at the doll's back. */
export const sail = ({ width, height, bottom, lean = 0.55, picture }: Sail): Shape =>
  sheet(
    (u, down) => {
      const x = u * width;
      return v(
        0.012 + x,
        bottom + (1 - down) * height,
        -0.1 - 0.32 * x * lean - 0.25 * x * x + 0.03 * Math.sin(down * 3),
      );
    },
    { columns: 8, rows: 8, picture },
  );
export const bothWings = (left: Shape) => left.on('yi_L').withTwin();
