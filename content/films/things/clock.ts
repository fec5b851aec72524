/** A clock with ears. At twelve its face opens like a curtain, and somebody comes out like a cuckoo. */
import type { ToneName } from '../../kit/theme/color';
import { GONE, ROOT } from '../../models/doll/bones';
import { ball, sheet, tube } from '../../models/shape/forms';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import type { Corner, Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { stone } from '../../rooms/props/stones';
import { build, type Paint, type Thing } from '../language/things';
import { biscuit, circle, moved, outline, tilted, towardsInside } from './forms';

const RADIUS = 0.94;
const MIDDLE = 1.12;
const HANDS = 0.09;
/** How far the room behind the face reaches back. */
const DEPTH = 0.85;
/** How much of each half of the face remains visible when it is open. */
const FOLDED = 0.05;

/** The room behind the face, which glows like a lamp. */
function roomShapes(ramps: Paint) {
  const WALL = 0.55;
  const inside = sheet(
    (round, back) => {
      const radius = RADIUS * (1 - smooth(WALL, 1, back));
      const angle = round * TURN;
      return v(Math.sin(angle) * radius, MIDDLE + Math.cos(angle) * radius, -DEPTH * Math.min(1, back / WALL));
    },
    { columns: 40, rows: 16 },
  );
  const glow = ({ place: { x, y, z } }: Corner) =>
    mix(0.5, 0.8, -z / DEPTH) + 0.2 * (1 - Math.hypot(x, y - MIDDLE) / RADIUS);
  const outside = sheet(
    (round, back) => {
      const angle = round * TURN;
      const radius = (RADIUS + 0.05) * (1 - smooth(0.9, 1, back));
      return v(Math.sin(angle) * radius, MIDDLE + Math.cos(angle) * radius, -(DEPTH + 0.03) * Math.min(1, back / 0.9));
    },
    { columns: 40, rows: 10, isTurned: true },
  );
  const stars = Array.from({ length: 8 }, (_, i) => {
    const angle = ((i + 0.5) / 8) * TURN;
    const star = stone('star', i % 2 ? 0.05 : 0.075);
    const far = i % 2 ? 0.62 : 0.74;
    const place = moved(star.shape, Math.sin(angle) * far, MIDDLE + Math.cos(angle) * far, 0.03 - DEPTH);
    return ramps.paint('gold', place, star.light).unlined();
  });
  return [
    ramps.paint('lit', towardsInside(inside, v(0, MIDDLE, -DEPTH / 2)), glow).unlined(),
    ramps.paint('body', outside).bold(3),
    ...stars,
  ];
}

/** The ring with its room, ears and feet, which stands still. */
function caseShapes(ramps: Paint) {
  const ring = circle(RADIUS + 0.05).map(([x, y]) => v(x, MIDDLE + y, 0));
  const ear = (side: number) => {
    const shape = (size: number) =>
      outline([
        [-0.2 * size, -0.06],
        [0.2 * size, -0.06],
        [0.05 * size, 0.34 * size],
        [-0.05 * size, 0.34 * size],
      ]);
    const place = (part: Shape, z: number) => moved(tilted(part, -32 * side), side * 0.58, MIDDLE + 0.9, z);
    return [
      ramps.paint('body', place(biscuit(shape(1.1), 0.12), 0)).bold(3),
      ramps.paint('pink', place(biscuit(shape(0.62), 0.04), 0.06)),
    ];
  };
  const foot = (side: number) => ball(v(side * 0.45, 0.1, 0.05), v(0.17, 0.1, 0.16));
  return [
    ramps.paint('body', tube(ring, 0.085, { rings: 61, sides: 12, isClosed: true })).bold(3),
    ...roomShapes(ramps),
    ...ear(1),
    ...ear(-1),
    ...[1, -1].map((side) => ramps.paint('body', foot(side)).bold(3)),
  ];
}
export const clockCase = (tone: ToneName): Thing => build(tone, { height: 2.3, middle: MIDDLE }, caseShapes);

const bones = {
  left: { place: v(-RADIUS, MIDDLE, 0), parent: null },
  right: { place: v(RADIUS, MIDDLE, 0), parent: null },
  hour: { place: v(0, MIDDLE, HANDS), parent: null },
  minute: { place: v(0, MIDDLE, HANDS + 0.03), parent: null },
};

function faceShapes(ramps: Paint) {
  const halves = [1, -1].flatMap((side) => {
    const bone = side > 0 ? 'right' : 'left';
    const half = circle(RADIUS, 24, side > 0 ? -0.25 : 0.25, side > 0 ? 0.25 : 0.75);
    const marks = Array.from({ length: 7 }, (_, hour) => {
      const angle = (hour / 12) * TURN;
      // Twelve and six are on the line between the halves; each half has its own.
      const x = side * Math.max(Math.sin(angle) * 0.78, 0.06);
      const y = Math.cos(angle) * 0.78;
      if (hour % 3) return ramps.paint('gold', ball(v(x, MIDDLE + y, 0.05), v(0.045, 0.045, 0.03)));
      const heart = stone('heart', 0.09);
      return ramps.paint('rose', moved(heart.shape, x, MIDDLE + y, 0.05), heart.light);
    });
    const plate = moved(biscuit(half, 0.05, 0.015), 0, MIDDLE);
    const rim = half.map(([x, y]) => v(x * 0.93, MIDDLE + y * 0.93, 0.03));
    return [ramps.paint('white', plate).bold(3), ramps.paint('gold', tube(rim, 0.012, { rings: 31 })), ...marks].map(
      (shape) => shape.on(bone),
    );
  });
  const hand = (length: number, width: number, bone: 'hour' | 'minute') => {
    const shape = outline([
      [-width, -0.05],
      [width, -0.05],
      [width * 1.5, length * 0.72],
      [0, length],
      [-width * 1.5, length * 0.72],
    ]);
    const { x, y, z } = bones[bone].place;
    return ramps
      .paint('lilac', moved(biscuit(shape, 0.025), x, y, z))
      .bold(2)
      .on(bone);
  };
  const knob = ball(v(0, MIDDLE, HANDS + 0.05), v(0.07, 0.07, 0.04));
  return [...halves, hand(0.42, 0.03, 'hour'), hand(0.66, 0.022, 'minute'), ramps.paint('gold', knob).on('minute')];
}
/** The face with its two halves and its hands. */
export const clockFace = (tone: ToneName): Thing => build(tone, { height: 1.9, middle: MIDDLE, bones }, faceShapes);

/** Everything in one. */
export const catClock = (tone: ToneName): Thing =>
  build(tone, { height: 2.3, middle: MIDDLE, bones: { ...bones, case: ROOT } }, (ramps) => [
    ...caseShapes(ramps).map((shape) => shape.on('case')),
    ...faceShapes(ramps),
  ]);

/** An open half is hidden behind the ring. */
const folded = (open: number) => [mix(1, FOLDED, open), mix(1, 0.25, open ** 3), 1] as const;
/** `time` counts hours. */
const look = (time: number, open = 0) =>
  ({
    left: { place: bones.left.place.toArray(), scale: folded(open) },
    right: { place: bones.right.place.toArray(), scale: folded(open) },
    hour: { place: bones.hour.place.toArray(), turn: [0, 0, -30 * time], scale: Math.max(GONE, 1 - 3 * open) },
    minute: { place: bones.minute.place.toArray(), turn: [0, 0, -360 * time], scale: Math.max(GONE, 1 - 3 * open) },
  }) as const;

export const clock = {
  /** The hand moves back and forth. */
  ticks: motion(2, (t) => look(10.12 + 0.012 * Math.sin(t * 2 * TURN))),
  /** The hands run to twelve, and the face opens. */
  strikes: motion(3.6, (t) => look(10.12 + 1.88 * smooth(0, 0.55, t), smooth(0.68, 0.95, t))),
  /** The face closes, and the hands run back. */
  closes: motion(2.4, (t) => look(12 - 2 * smooth(0.5, 1, t), 1 - smooth(0, 0.4, t))),
  open: motion(1, () => look(12, 1)),
};
