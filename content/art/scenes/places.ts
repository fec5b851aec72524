/**
 * Backdrops for stories. Actors stand on the ground at y 920, and there is little detail above their heads, so that
 * pictures can be shown there.
 */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { dress } from '../items/dress';
import { bow, flower, heart, pale, star } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import { at, box, contour, disc, down, each, filled, group, oval, path, round, times } from '../svg';
import { pennants, rainbowTone, rug, stripes } from './furniture';
import { bush, castle, cloud, flowerBank, lightSpots, sparkles } from './nature';
import { cupcake, layerCake, lollipop } from './sweets';

/** The wall meets the floor at this height. */
const FLOOR = 800;

const { pink, lilac, gold, mint, sky, rose, peach } = tones;
const whiteLine = (width: number, opacity = 1) => contour('#fff', width, { opacity });

/** A striped wall with panels along its foot. */
const wall = (colors: string[], panels: Tone) =>
  filled(W, FLOOR, down(...colors)) +
  stripes(64, FLOOR, { fill: '#fff', opacity: 0.2 }) +
  box(0, FLOOR - 130, W, 130, 0, { fill: panels.light }) +
  times(8, (index) => box(index * 96 + 12, FLOOR - 106, 72, 80, 10, whiteLine(4, 0.7))) +
  box(0, FLOOR - 138, W, 12, 0, { fill: '#fff' });

/** A floor of tiles that run towards the viewer. */
function floor(colors: string[]): string {
  const rows = [FLOOR, 846, 908, 990, 1100, H];
  const xAt = (column: number, y: number) => MIDDLE + column * (70 + (y - FLOOR) * 0.2);
  const tile = (column: number, top: number, bottom: number) =>
    path(
      `M${xAt(column, top)},${top} H${xAt(column + 1, top)} L${xAt(column + 1, bottom)},${bottom} H${xAt(column, bottom)}Z`,
      { fill: '#fff', opacity: 0.35 },
    );
  return (
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down(...colors) }) +
    times(5, (row) => times(7, (index) => tile(2 * index - 7 + (row % 2), rows[row]!, rows[row + 1]!))) +
    box(0, FLOOR - 10, W, 14, 0, { fill: '#fff' }) +
    box(0, FLOOR + 4, W, 30, 0, { fill: down('#8a62c9/.2', '#8a62c9/0') })
  );
}

const shelf = (x: number, y: number, width: number) =>
  box(x + 4, y + 10, width - 8, 12, 6, { fill: '#8a62c9', opacity: 0.18 }) + box(x, y, width, 14, 7, { fill: '#fff' });

/** An arched window with the sky in it. */
function archedWindow(x: number, top: number, half: number, height: number): string {
  const arch = `M${x - half},${top + height} V${top + half} a${half},${half} 0 0 1 ${2 * half},0 V${top + height}Z`;
  return (
    path(arch, { fill: down('#b3d2ff', '#dcd9ff', '#ffeaf3') }) +
    cloud(x - half * 0.35, top + height * 0.5, half * 0.45) +
    cloud(x + half * 0.3, top + height * 0.8, half * 0.55) +
    path(`M${x},${top} v${height} M${x - half},${top + half} h${2 * half}`, whiteLine(6, 0.7)) +
    path(arch, whiteLine(14)) +
    shelf(x - half - 18, top + height - 4, 2 * half + 36)
  );
}

export function bakery(): string {
  const awning = (fillOf: (index: number) => string) =>
    times(12, (index) => path(`M${index * 64},0 h64 V168 a32,32 0 0 1 -64,0Z`, { fill: fillOf(index) }));
  const tower = (x: number, ...layers: Tone[]) =>
    oval(x, 856, 112, 16, { fill: '#fff' }) +
    each(layers, (tone, index) => layerCake(x, 852 - index * 68, 190 - index * 34, 70, tone)) +
    heart(x, 830 - layers.length * 68, 52, { fill: rose.main });
  const treats = (x: number, y: number, first: number) =>
    shelf(x, y, 200) + times(3, (index) => cupcake(x + 36 + index * 64, y, 58, rainbowTone(first + index)));
  return (
    wall(['#ffe9d6', '#fff1dd', '#ffe6e6'], mint) +
    archedWindow(MIDDLE, 236, 140, 390) +
    treats(10, 340, 0) +
    treats(10, 470, 2) +
    treats(W - 210, 340, 3) +
    treats(W - 210, 470, 4) +
    floor(['#ffd9e6', '#f9c4de']) +
    lollipop(MIDDLE - 22, 812, 170, pink, -9) +
    lollipop(MIDDLE + 22, 812, 140, sky, 12) +
    box(MIDDLE - 44, 772, 88, 54, 16, { fill: pale(gold), stroke: '#fff', 'stroke-width': 4 }) +
    heart(MIDDLE, 800, 34, { fill: '#fff' }) +
    tower(56, lilac, pink, gold, mint) +
    tower(W - 56, peach, sky, pink, lilac) +
    group(
      { opacity: 0.16, transform: 'translate(0 12)' },
      awning(() => '#8a62c9'),
    ) +
    awning((index) => (index % 2 ? '#fffaf6' : down(pink.main, pink.light))) +
    sparkles(19, 14, W, 460, 210)
  );
}

export function workshop(): string {
  const spool = (x: number, y: number, tone: Tone) =>
    box(x - 17, y - 46, 34, 42, 5, { fill: pale(tone) }) +
    times(3, (index) => path(`M${x - 17},${y - 34 + index * 10} l34,-4`, whiteLine(2, 0.7))) +
    each([y - 52, y - 8], (top) => box(x - 22, top, 44, 8, 4, { fill: peach.main }));
  const spools = (x: number, y: number, first: number) =>
    shelf(x, y, 220) + times(4, (index) => spool(x + 32 + index * 52, y, rainbowTone(first + index)));
  const dummy = (x: number, cloth: Tone, ribbon: Tone) =>
    oval(x, 866, 52, 12, { fill: gold.main }) +
    box(x - 5, 540, 10, 326, 5, { fill: gold.main }) +
    disc(x, 540, 14, { fill: gold.light }) +
    at(x, 672, 2.5, 0, dress('bell')(cloth, ribbon));
  return (
    wall(['#d9f3ec', '#e6f2fb', '#f6e8fb'], lilac) +
    archedWindow(MIDDLE, 250, 124, 370) +
    bow(MIDDLE, 246, 90) +
    spools(10, 330, 0) +
    spools(10, 450, 3) +
    spools(W - 230, 330, 2) +
    spools(W - 230, 450, 4) +
    floor(['#ffe6d2', '#fbd0c0']) +
    rug(MIDDLE, 930, 560) +
    dummy(86, pink, gold) +
    dummy(W - 86, sky, pink) +
    pennants(0, 110, W, 110, 13, 50)
  );
}

export function classroom(): string {
  const desk = (x: number, tone: Tone) =>
    each([x - 74, x + 60], (left) => box(left, 770, 14, 104, 6, { fill: peach.main })) +
    box(x - 82, 764, 164, 40, 10, { fill: pale(tone) }) +
    box(x - 94, 750, 188, 20, 10, { fill: '#fff' }) +
    times(3, (index) => box(x - 40 + index * 5, 734 - index * 16, 80, 16, 4, { fill: rainbowTone(index + x).main }));
  const chalk = { ...whiteLine(7, 0.75), 'stroke-linejoin': 'round' };
  return (
    wall(['#fff3cf', '#fff0dc', '#ffe9e4'], sky) +
    archedWindow(40, 290, 76, 290) +
    archedWindow(W - 40, 290, 76, 290) +
    box(166, 278, 436, 310, 26, { fill: down('#8fd8c0', '#6cc4ad'), stroke: peach.main, 'stroke-width': 16 }) +
    star(226, 338, 52, chalk, -12) +
    heart(544, 340, 54, chalk, 14) +
    path('M296,470 a88,88 0 0 1 176,0 M316,470 a68,68 0 0 1 136,0 M336,470 a48,48 0 0 1 96,0', whiteLine(5, 0.6)) +
    shelf(190, 588, 388) +
    times(3, (index) => box(352 + index * 26, 578, 20, 10, 4, { fill: rainbowTone(index).main })) +
    flower(168, 280, 64, 0, pink) +
    flower(600, 280, 64, 30, lilac) +
    floor(['#f0e0ff', '#d9c8f7']) +
    desk(90, pink) +
    desk(W - 91, mint) +
    pennants(0, 120, W, 120, 13, 50)
  );
}

export function night(): string {
  const roll = dice(77);
  const glow = (x: number, y: number, radius: number) =>
    disc(x, y, radius, { fill: round(['#fff6c8/.85', '#fff0b8/.25', '#fff0b8/0']) });
  const tree = (x: number) =>
    box(x - 18, 520, 36, 360, 14, { fill: '#6a56ae' }) +
    bush(x, 560, 150, ['#8f9fe8', '#6e74cc']) +
    bush(x, 440, 120, ['#a5b4f2', '#7f88d8']);
  const mushroom = (x: number, y: number, size: number) =>
    glow(x, y - 40 * size, 70 * size) +
    at(
      x,
      y,
      size,
      0,
      box(-9, -34, 18, 34, 8, { fill: '#fff6ea' }),
      path('M-36,-30 a36,34 0 0 1 72,0 q-36,10 -72,0Z', { fill: pale(pink) }),
      oval(-13, -44, 7, 5, { fill: '#fff' }),
      oval(13, -48, 5, 4, { fill: '#fff' }),
    );
  return (
    filled(W, 860, down('#4f47a8', '#6f5fc8', '#a583dc', '#f3bfe2')) +
    sparkles(29, 70, W, 640) +
    glow(190, 250, 150) +
    path('M206,192 a60,60 0 1 0 42,78 a50,50 0 0 1 -42,-78Z', { fill: down('#fffbe0', gold.light) }) +
    cloud(610, 330, 80, 0.3) +
    castle(MIDDLE, 800, 250, lilac, 0.7) +
    path(`M0,770 C160,730 280,790 ${MIDDLE},790 S620,730 ${W},770 V${H} H0Z`, { fill: down('#8fb4e2', '#6f86cf') }) +
    oval(MIDDLE, 930, 400, 110, { fill: round(['#eaf6ff/.7', '#eaf6ff/0']) }) +
    tree(30) +
    tree(W - 30) +
    mushroom(110, 880, 1.1) +
    mushroom(W - 116, 870, 0.9) +
    group({ opacity: 0.5 }, lightSpots(5, 8, W, 700)) +
    times(18, () => glow(roll() * W, 520 + roll() * 380, 8 + roll() * 10)) +
    flowerBank(41, -10, W + 10, 1230, 80)
  );
}
