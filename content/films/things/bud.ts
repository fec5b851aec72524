/** A bud as tall as a girl. Its leaves open like a flower, and somebody stands in it. */
import { Euler, Quaternion } from 'three';
import type { ToneName } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { ball, sheet } from '../../models/shape/forms';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Move, motion } from '../../rooms/props/motion';
import { build, type Thing } from '../language/things';
import { bold } from './forms';

const HEIGHT = 2.05;
const COLUMNS = 16;
const ROWS = [
  { count: 6, reach: 0.6, start: 0.5, opens: 54, lift: 1 },
  { count: 6, reach: 0.66, start: 0, opens: 66, lift: 0.86 },
] as const;
const petals = ROWS.flatMap((row, ring) =>
  Array.from({ length: row.count }, (_, index) => {
    const angle = ((index + row.start) / row.count) * TURN;
    return {
      ...row,
      ring,
      angle,
      name: `petal${ring}${index}`,
      foot: v(0.1 * Math.sin(angle), 0.05, 0.1 * Math.cos(angle)),
    };
  }),
);
const bones: Skeleton = {
  foot: { place: v(0, 0, 0), parent: null },
  ...Object.fromEntries(petals.map(({ name, foot }) => [name, { place: foot, parent: null }])),
};

export const bud = (tone: ToneName, sepals: 'mint' | 'body' = 'mint'): Thing =>
  build(tone, { height: HEIGHT, middle: 0.95, bones }, (ramps) => {
    const leaves = petals.map(({ angle, reach, lift, ring, name }) => {
      const at = (round: number, up: number) => {
        const belly = reach * Math.sin(Math.PI * up ** 0.72) ** 0.8;
        const half = 0.68 * (1 - up ** 7);
        const across = angle + half * Math.cos(round * TURN);
        const out = belly + 0.022 * Math.sin(round * TURN) + 0.02 * ring;
        return v(Math.sin(across) * out, HEIGHT * lift * up, Math.cos(across) * out);
      };
      const shape = sheet(at, { columns: COLUMNS, rows: 14 });
      // Brighter towards the tip, and along its middle.
      const light = (corner: number) =>
        0.04 +
        0.5 * (shape.corners[corner]!.place.y / HEIGHT) +
        0.42 * Math.abs(Math.sin(((corner % (COLUMNS + 1)) / COLUMNS) * TURN)) ** 3;
      return bold(3, ramps.paint(ring ? sepals : 'body', shape, light)).on(name);
    });
    return [...leaves, ramps.paint('gold', ball(v(0, 0.03, 0), v(0.16, 0.05, 0.16))).on('foot')];
  });

/** The leaf tips over its foot, away from the middle. */
function tipped(angle: number, degrees: number): Move['turn'] {
  const turn = new Quaternion().setFromAxisAngle(v(Math.cos(angle), 0, -Math.sin(angle)), (degrees / 360) * TURN);
  const { x, y, z } = new Euler().setFromQuaternion(turn, 'YXZ');
  return [x, y, z].map((part) => (part / TURN) * 360) as [number, number, number];
}
const look = (open: number): Record<string, Move> =>
  Object.fromEntries(
    petals.map(({ name, angle, foot, opens }) => [
      name,
      { place: foot.toArray(), turn: tipped(angle, opens * open), scale: 1 - 0.55 * open },
    ]),
  );

export const budActs = {
  sleeps: motion(3, (t) => look(0.015 + 0.015 * Math.sin(t * TURN))),
  opens: motion(2.2, (t) => look(mix(0, 1, smooth(0, 0.7, t)) + 0.08 * Math.sin(t * Math.PI) ** 2)),
  closes: motion(2, (t) => look(1 - smooth(0, 1, t))),
  open: motion(1, () => look(1)),
};
