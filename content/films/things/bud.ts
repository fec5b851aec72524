/**
 * A bud as tall as a girl. It opens from the outside in, its leaves curl like those of a rose, and a girl stands in it.
 */
import { Quaternion } from 'three';
import type { ToneName } from '../../kit/theme/color';
import { ROOT, type Skeleton } from '../../models/doll/bones';
import { ball, sheet } from '../../models/shape/forms';
import { degrees, smooth, TURN } from '../../models/shape/numbers';
import type { Corner } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';
import { type Move, motion, turnOf } from '../../rooms/props/motion';
import { build, type Paint, type Thing } from '../language/things';

const HEIGHT = 2.05;
const COLUMNS = 16;
const ROWS = 16;
/** A leaf bends at this fraction of its height. */
const BEND = 0.42;

/** From the inside out. Angles are the degrees by which a leaf falls open at its foot, and curls above its bend. */
const RINGS = [
  { count: 5, start: 0.2, tall: 0.97, wide: 0.86, beyond: 0, opens: 30, curls: 24 },
  { count: 6, start: 0.5, tall: 0.9, wide: 0.78, beyond: 0.035, opens: 50, curls: 40 },
  { count: 6, start: 0, tall: 0.4, wide: 0.42, beyond: 0.07, opens: 76, curls: 46 },
];
/** The last ring is green. */
const LEAVES = 2;

const petals = RINGS.flatMap((ring, row) =>
  Array.from({ length: ring.count }, (_, index) => {
    const angle = ((index + ring.start) / ring.count) * TURN;
    const name = `petal${row}${index}`;
    const at = (radius: number, height: number) => v(radius * Math.sin(angle), height, radius * Math.cos(angle));
    const bend = ring.tall * BEND;
    return {
      ...ring,
      row,
      angle,
      name,
      tip: `${name}tip`,
      foot: at(0.1, 0.05),
      knee: at(radiusAt(bend), bend * HEIGHT),
    };
  }),
);
/** The radius of the closed bud at a fraction of its height. */
function radiusAt(height: number): number {
  return 0.66 * Math.sin(Math.PI * (0.02 + 0.93 * height ** 0.74)) ** 0.72;
}
const bones: Skeleton = {
  foot: ROOT,
  ...Object.fromEntries(
    petals.flatMap(({ name, tip, foot, knee }) => [
      [name, { place: foot, parent: null }],
      [tip, { place: knee, parent: name }],
    ]),
  ),
};

function leafOf(ramps: Paint, { angle, tall, wide, beyond, row, name, tip }: (typeof petals)[number]) {
  const place = (round: number, up: number): Vector3 => {
    const across = Math.cos(round * TURN);
    // Round at the top, and slightly wound around the bud.
    const around = angle + wide * (1 - up ** 5) ** 0.5 * across + 0.5 * up * (row === LEAVES ? 0 : 1);
    const out = radiusAt(tall * up) + beyond + 0.02 * Math.sin(round * TURN) + 0.03 * across * up;
    return v(Math.sin(around) * out, HEIGHT * tall * up, Math.cos(around) * out);
  };
  const shape = sheet(place, { columns: COLUMNS, rows: ROWS });
  // Dark at its foot, and pale along its edge.
  const light = (_: Corner, corner: number) => {
    const up = Math.floor(corner / (COLUMNS + 1)) / ROWS;
    const rim = Math.abs(Math.cos(((corner % (COLUMNS + 1)) / COLUMNS) * TURN));
    return 0.08 + 0.1 * (LEAVES - row) + 0.36 * up + 0.24 * Math.max(rim ** 6, up ** 8);
  };
  const bent = ({ y }: Vector3) => smooth(BEND - 0.2, BEND + 0.2, y / (HEIGHT * tall));
  return ramps
    .paint(row === LEAVES ? 'mint' : 'own', shape, light)
    .bold(3)
    .lead((corner) => [
      [name, 1 - bent(corner)],
      [tip, bent(corner)],
    ]);
}

export const bud = (tone: ToneName): Thing =>
  build(tone, { height: HEIGHT, middle: 0.95, bones }, (ramps) => [
    ...petals.map((petal) => leafOf(ramps, petal)),
    ramps.paint('gold', ball(v(0, 0.03, 0), v(0.16, 0.05, 0.16))).on('foot'),
  ]);

/** The leaf tips over by this many degrees, away from the middle. */
const tipped = (angle: number, over: number) =>
  turnOf(new Quaternion().setFromAxisAngle(v(Math.cos(angle), 0, -Math.sin(angle)), degrees(over)));
/** `openOf` says how far each ring is open. */
const look = (openOf: (row: number) => number): Record<string, Move> =>
  Object.fromEntries(
    petals.flatMap(({ name, tip, angle, foot, knee, opens, curls, row }) => {
      const open = openOf(row);
      return [
        [name, { place: foot.toArray(), turn: tipped(angle, opens * open), scale: 1 - 0.5 * open }],
        [`${name}/${tip}`, { place: knee.clone().sub(foot).toArray(), turn: tipped(angle, curls * open) }],
      ];
    }),
  );
/** The green leaves start, and the inner ring comes last. */
const unfolding = (share: number) => (row: number) => {
  const begin = 0.18 * (LEAVES - row);
  return smooth(begin, begin + 0.6, share) + 0.06 * Math.sin(share * Math.PI) ** 2;
};

export const budActs = {
  sleeps: motion(3, (t) => look(() => 0.02 + 0.02 * Math.sin(t * TURN))),
  opens: motion(2.2, (t) => look(unfolding(t))),
  closes: motion(2, (t) => look(unfolding(1 - t))),
  open: motion(3, (t) =>
    look((row) => 1 + 0.03 * Math.sin((t + row * 0.2) * TURN) - 0.03 * Math.sin(row * 0.2 * TURN)),
  ),
};
