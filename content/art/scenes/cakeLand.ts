/** The land of the cake towers. */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { inGrid } from '../arranged';
import { edged, heart, softShadow } from '../motifs';
import { FULL_SCREEN } from '../picture';
import { box, down, filled, oval, path, round, times } from '../svg';
import { castle, cloud, haze, sparkles } from './nature';
import { cupcake, layerCake, lollipop } from './sweets';

export const CAKE_SKY = { ...FULL_SCREEN, height: FULL_SCREEN.height + 350 };
const { width: W, height: H } = CAKE_SKY;
const { pink, lilac, mint, peach, sky, gold } = tones;

/** A hill of icing along the ground. */
const hill = (y: number, rise: number, from: string, to: string) =>
  path(`M0,${y} Q${W * 0.26},${y - rise} ${W * 0.52},${y - rise * 0.3} T${W},${y - rise * 0.5} V${H} H0Z`, {
    fill: down(from, to),
  });

type Colors = readonly [from: string, to: string];
interface LandLook {
  readonly skies: readonly string[];
  readonly hills: readonly [far: Colors, middle: Colors, near: Colors];
  /** How opaque the clouds are. */
  readonly clouds: number;
}

function land({ skies, hills: [far, middle, near], clouds }: LandLook) {
  const roll = dice(11);
  return (
    filled(W, H, down(...skies)) +
    sparkles(5, 40, W, H * 0.7) +
    times(9, (index) => cloud(roll() * W, 90 + index * 118, 70 + roll() * 70, clouds)) +
    hill(H - 400, 90, ...far) +
    castle(150, H - 400, 200, lilac, 0.7) +
    castle(640, H - 384, 150, pink, 0.6) +
    haze(W, H - 440) +
    hill(H - 300, 110, ...middle) +
    layerCake(600, H - 300, 150, 74, peach) +
    layerCake(600, H - 374, 110, 62, pink) +
    lollipop(62, H - 250, 190, mint, -6) +
    lollipop(700, H - 226, 150, sky, 8) +
    hill(H - 180, 80, ...near) +
    cupcake(190, H - 120, 130, pink) +
    cupcake(560, H - 96, 150, lilac) +
    lollipop(390, H - 100, 130, gold, 4) +
    times(26, (index) => {
      const tone = [pink, mint, sky, gold][index % 4]!;
      return oval(roll() * W, H - 20 - roll() * 130, 7, 4, { fill: tone.main, opacity: 0.8 });
    })
  );
}

export const cakeDay = () =>
  land({
    skies: ['#9fc8ff', '#bcd6ff', '#e2d3fb', '#ffd9ea', '#fff0e2'],
    hills: [
      ['#e6dcff', '#d5c8fb'],
      ['#ffe3f0', '#ffc9e1'],
      ['#fffaf0', '#ffe9d2'],
    ],
    clouds: 0.8,
  });
export const cakeNight = () =>
  land({
    skies: ['#5a4bb0', '#7a62c9', '#a67fd8', '#d79ae0', '#f6bfe0'],
    hills: [
      ['#9a83dc', '#8a71cf'],
      ['#c79ae6', '#b385da'],
      ['#efd0f4', '#dcb3ea'],
    ],
    clouds: 0.35,
  });

/** The stall with the sweets of the levels, three on each board, and a counter below. */
export const STALL = {
  width: 560,
  height: 706,
  /** The middle of the first sweet, and the distance to the next one. */
  first: { x: 108, y: 118 },
  column: 172,
  row: 186,
  /** How far a board is below the middle of its sweets, and how thick it is. */
  board: { y: 34, height: 38 },
};

export function cakeStall(): string {
  const { width, first, column, row, board } = STALL;
  const counter = first.y + 2 * row + board.y + board.height;
  const stripe = width / 14;
  const niche = (x: number, y: number) =>
    box(x - 78, y - 98, 156, 136, 20, { fill: down('#ffe3c4', '#fff1dc', '#fffaf0') }) +
    oval(x, y - 24, 76, 62, { fill: round(['#fffdf0', '#fff6d8/.7', '#fff6d8/0']) });
  const shelf = (y: number) =>
    box(18, y + board.height - 4, width - 36, 14, 0, { fill: down('#b0608f/.32', '#b0608f/0') }) +
    box(6, y, width - 12, board.height, 12, {
      fill: down('#ffffff', pink.light, pink.main),
      ...edged(pink, 2.5),
    });
  const awning = (index: number) =>
    path(`M${index * stripe},8 h${stripe} V34 a${stripe / 2},15 0 0 1 ${-stripe},0Z`, {
      fill: index % 2 ? down('#f6e6f7', '#fff') : down(pink.deep, pink.main),
      stroke: pink.line,
      'stroke-width': 2.5,
    });
  return (
    oval(width / 2, STALL.height - 16, width / 2, 14, softShadow(0.3, 5)) +
    box(12, 14, width - 24, counter, 18, { fill: down('#ffc9a8', '#ffd9bd'), ...edged(pink, 2.5) }) +
    inGrid(first.x, first.y, column, row, 3, 3, niche) +
    times(3, (index) => shelf(first.y + index * row + board.y)) +
    box(12, counter + 4, width - 24, 122, 18, {
      fill: down(pink.light, '#ffe3ef'),
      ...edged(pink, 2.5),
    }) +
    times(13, (index) => heart(38 + index * 40.3, counter + 108, 14, { fill: index % 2 ? '#fff' : pink.main })) +
    box(10, 30, width - 20, 34, 0, { fill: down('#8a4a86/.28', '#8a4a86/0') }) +
    times(14, awning) +
    box(0, 0, width, 14, 7, { fill: down('#fff', gold.light, gold.main), ...edged(gold, 2.5) })
  );
}

/** A plate on a foot, on which a sweet stands. */
export const cakeStand = () =>
  path('M50,20 h16 l8,18 h-32Z', { fill: down('#e8dcfb', '#fff'), stroke: lilac.deep, 'stroke-width': 2 }) +
  oval(58, 13, 54, 11, { fill: down('#fff', lilac.light), stroke: lilac.deep, 'stroke-width': 2 }) +
  oval(58, 10, 44, 6, { fill: '#fff' });
