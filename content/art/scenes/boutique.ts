/**
 * The boutique behind the doll: two tall cabinets full of clothes, and a window between them under a striped awning.
 */
import { tones } from '../../kit/theme/color';
import { onArch, staggered } from '../arranged';
import { drawn } from '../items/drawn';
import { dress, skirtNames } from '../items/dress';
import { bow, flower, heart, pale, shaded, softShadow } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import { at, box, disc, down, downFrom, each, filled, mirrored, moved, oval, path, round, times } from '../svg';
import { joints, stripes, toneAt } from './furniture';
import { cloud, lightSpots, sparkles } from './nature';

const FLOOR = 900;

const { gold, pink, rose } = tones;

const wall = () =>
  filled(W, FLOOR + 20, down('#d6bff8', '#eecdf6', '#ffdcec', '#ffe9e4')) +
  stripes(48, FLOOR + 20, { fill: '#fff', opacity: 0.26 }) +
  staggered(36, 300, 96, 66, 8, 9, (x, y) => heart(x, y, 12, { fill: '#fff' }));

/** The evening sky in an arch of lamps. */
function archWindow(): string {
  const half = 152;
  const top = 268;
  const arch = (more: number) =>
    `M${MIDDLE - half - more},${FLOOR} V${top + half} a${half + more},${half + more} 0 0 1 ${2 * (half + more)},0 V${FLOOR}Z`;
  return (
    path(arch(22), { fill: pale(gold), stroke: '#fff', 'stroke-width': 5 }) +
    path(arch(0), { fill: downFrom(top, FLOOR, '#a9b8ff', '#dcc8ff', '#ffd6e6', '#fff0d8') }) +
    cloud(MIDDLE - 70, 560, 80) +
    cloud(MIDDLE + 60, 690, 100) +
    cloud(MIDDLE - 40, 840, 120) +
    onArch(MIDDLE, top + half, half + 11, half + 11, 15, (x, y) => disc(x, y, 5, { fill: '#fffdf0' }))
  );
}

const CABINET = { x: 8, width: 196, top: 286 };
const SHELF_GAP = 146;

/** Things on a board, each standing on it with its bottom edge. */
const onBoard = (y: number, things: readonly (() => string)[], scale: number) =>
  each(things, (thing, index) =>
    at(((index + 0.5) / things.length) * (CABINET.width - 24) + 12, y - 46 * scale, scale, 0, thing()),
  );

/** A white cabinet with a round top, drawn for the left side. */
function cabinet(first: number): string {
  const { width } = CABINET;
  const frame = { fill: '#fff', stroke: pink.main, 'stroke-width': 3 };
  const dressAt = (index: number) => () => dress(skirtNames[index % 3]!)(toneAt(index), gold);
  const boards = [
    { things: [() => drawn.bag(toneAt(first), gold), drawn.crown], scale: 0.72 },
    { things: [dressAt(first), dressAt(first + 1)], scale: 0.95 },
    { things: [() => drawn.shoe(toneAt(first + 2), gold), () => drawn.shoe(toneAt(first + 4), gold)], scale: 0.72 },
    { things: [dressAt(first + 3), dressAt(first + 5)], scale: 0.95 },
  ];
  return (
    path(`M0,${FLOOR - CABINET.top} V40 Q${width / 2},-56 ${width},40 V${FLOOR - CABINET.top}Z`, frame) +
    path(`M12,${FLOOR - CABINET.top - 12} V46 Q${width / 2},-34 ${width - 12},46 V${FLOOR - CABINET.top - 12}Z`, {
      fill: down('#c9aef2', '#ecd2f7', '#ffe1ee'),
    }) +
    each(boards, ({ things, scale }, row) => {
      const y = 116 + row * SHELF_GAP;
      return (
        oval(width / 2, y - 50, 84, 58, { fill: round(['#fffbe4/.8', '#fff4d0/0']) }) +
        onBoard(y, things, scale) +
        box(6, y, width - 12, 12, 4, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 2 })
      );
    }) +
    bow(width / 2, -2, 62, rose) +
    flower(18, 30, 34, 10) +
    flower(width - 18, 30, 34, -10)
  );
}

const STRIPE = 64;
const awning = () =>
  times(W / STRIPE, (index) =>
    path(`M${index * STRIPE},0 h${STRIPE} V198 a${STRIPE / 2},30 0 0 1 ${-STRIPE},0Z`, {
      fill: index % 2 ? down('#f3e2f8', '#fff') : down(pink.deep, pink.main, pink.light),
      stroke: pink.main,
      'stroke-width': 2,
    }),
  ) + times(W / STRIPE, (index) => heart((index + 0.5) * STRIPE, 200, 18, { fill: index % 2 ? pink.main : '#fff' }));

const floor = () =>
  box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#ffd3e2', '#f2b9d8') }) +
  joints(FLOOR, 13, { back: 70, front: 168 }, { 'stroke-width': 3, opacity: 0.4 }) +
  box(0, FLOOR - 8, W, 16, 0, { fill: '#fff' });

export function boutique(): string {
  const left = moved(CABINET.x, CABINET.top, cabinet(0));
  const right = moved(W - CABINET.x, CABINET.top, mirrored(cabinet(3)));
  return (
    wall() +
    archWindow() +
    floor() +
    left +
    right +
    box(0, 16, W, 214, 0, softShadow(0.22, 6, '#8a62c9')) +
    awning() +
    box(0, 0, W, H, 0, { fill: '#fff2fb', opacity: 0.2 }) +
    lightSpots(11, 18, W, 860) +
    sparkles(23, 22, W, 800, 230) +
    each([MIDDLE - 176, MIDDLE + 176], (x) => oval(x, FLOOR + 6, 40, 8, { fill: '#b878b8', opacity: 0.25 }))
  );
}
