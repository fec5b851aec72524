/** The box in which dolls come: an arch with a bow on a round stand. She steps out of it before her photo is taken. */

import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { tones } from '../../kit/theme/color';
import { modelOf } from '../../models/file/model';
import { ball, bow, flower, tube } from '../../models/shape/forms';
import { smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { shapeOf } from '../build/piece';
import { arch, board } from '../build/shapes';
import { motion } from './motion';
import type { Props } from './props';
import { Ramps } from './ramps';

const WIDTH = 1;
const HEIGHT = 1.9;
const BACK = -0.32;
const FOOT = 0.04;

const boxRamps = new Ramps(
  {
    wall: ['#ffd3e6', '#ffe9f3', '#fffafd'],
    rim: [tones.pink.deep, tones.pink.main, tones.pink.light],
    stand: ['#cdb9f2', '#e6daff', '#ffffff'],
    gold: ['#e0903c', '#ffd25c', '#fff6c8'],
  },
  tones.pink.line,
);
const BOX_PICTURE = 'res/texture/prop/wawahe.webp';

function dollBox(): ModelFile {
  const outline = arch(WIDTH, HEIGHT).map(([x, y]) => v(x, y + FOOT, BACK));
  const wall = shapeOf(board({ paint: '' }, arch(WIDTH, HEIGHT)))
    .move(({ x, y }) => v(x, y + FOOT, BACK))
    .smooth();
  const rim = (radius: number, out: number) =>
    tube(
      outline.map(({ x, y }) => v(x, y, BACK + out)),
      radius,
      { rings: 61, sides: 8 },
    );
  const studs = [-1, 1].flatMap((side) =>
    [0.35, 0.75, 1.15].map((y) => flower(v((side * WIDTH) / 2, y, BACK + 0.07), v(0, 0, 1), 0.05)),
  );
  const front = v(0, 0, 1);
  const shape = boxRamps.outlined(
    boxRamps.paint('wall', wall, () => 0.75),
    boxRamps.paint('rim', rim(0.045, 0.02)),
    boxRamps.paint('gold', rim(0.014, 0.065)),
    boxRamps.paint('stand', ball(v(0, 0, 0), v(0.72, FOOT, 0.5), { columns: 40, rows: 8 })),
    boxRamps.paint('rim', bow(v(0, HEIGHT + FOOT + 0.02, BACK + 0.09), front, 0.2)),
    ...studs.map((stud) => boxRamps.paint('gold', stud)),
  );
  const material = { type: 'unlit', texture: BOX_PICTURE } as const;
  return modelOf({
    name: 'wawahe',
    meshes: [{ name: 'box', slots: [{ shape, material }] }],
    animator: { layers: [{ name: '', playOnWake: false, states: [] }] },
  });
}

/** An invisible model that carries the camera which films the doll. */
export const filmCamera = (name: string): ModelFile => ({
  root: {
    name,
    animator: { layers: [{ name: '', playOnWake: false, states: [] }] },
    children: [{ name: 'camera', position: [0, 1, 3.4], camera: { fieldOfView: 40, near: 0.01, far: 30 } }],
  },
});

/** At a share of the film: where the camera stands, and by how many degrees it leans back and turns aside. */
type Station = readonly [share: number, place: readonly [number, number, number], turn: readonly [number, number]];

/** The camera shows the whole doll, then her face, then her dress, and ends on her portrait. */
const AFTER_HER_ENTRANCE: readonly Station[] = [
  [0.5, [-0.4, 1.1, 2.3], [0, -9]],
  [0.62, [0, 1.34, 1.45], [0, 0]],
  [0.72, [0, 1.34, 1.35], [0, 0]],
  [0.82, [0, 0.93, 3], [0, 0]],
  [0.93, [0, 0.93, 2.9], [0, 0]],
  [1, [0, 1.36, 2], [0, 0]],
];

const cameraRide = (stations: readonly Station[]) =>
  motion(7, (t) => {
    const next = Math.max(
      1,
      stations.findIndex(([share]) => share >= t),
    );
    const [from, place, turn] = stations[next - 1]!;
    const [to, nextPlace, nextTurn] = stations[next]!;
    const share = smooth(from, to, t);
    const between = (a: readonly number[], b: readonly number[]) =>
      a.map((value, i) => value + (b[i]! - value) * share);
    const [x, y, z] = between(place, nextPlace) as [number, number, number];
    const [lean, aside] = between(turn, nextTurn) as [number, number];
    return { camera: { place: [x, y, z], turn: [lean, aside, 0] } };
  });

const filmClips: Readonly<Record<string, ClipFile>> = {
  'shexiangji_gj_jiesuan-shexiangji_gj_jiesuan': cameraRide([
    [0, [0, 0.98, 3.3], [0, 0]],
    [0.16, [0.35, 1.05, 2.9], [0, 6]],
    [0.3, [0, 1, 2.6], [0, 0]],
    ...AFTER_HER_ENTRANCE,
  ]),
  /** The ride for human characters begins far enough away to show the whole magic door. */
  'shexiangji_rl_gjjiesuan-rl_gjjiesuan': cameraRide([
    [0, [0, 1.1, 3.7], [-1, 0]],
    [0.16, [0, 1.1, 4.1], [-1, 0]],
    [0.32, [0.25, 1.1, 3.3], [-1, 4]],
    ...AFTER_HER_ENTRANCE,
  ]),
  /** The box rocks with joy, then folds away. */
  'wawahe_gj_jiesuan-wawahe_gj_jiesuan': motion(7, (t) => ({
    box: {
      place: [0, 0, 0],
      turn: [0, 0, 2.5 * Math.sin(t * 14 * TURN) * (1 - smooth(0.2, 0.4, t))],
      scale: 1 - 0.999 * smooth(0.4, 0.47, t),
    },
  })),
};

export default {
  models: {
    wawahe: dollBox,
    shexiangji_gj_jiesuan: () => filmCamera('shexiangji_gj_jiesuan'),
    shexiangji_rl_gjjiesuan: () => filmCamera('shexiangji_rl_gjjiesuan'),
  },
  pictures: { [BOX_PICTURE]: boxRamps.drawing },
  clips: filmClips,
} satisfies Props;
