/** The five scenes of the album of suits. In each of them the suits are in up to four rows, one below the other. */
import { type Tone, tones } from '../../kit/theme/color';
import { edged, flower, heart, shaded, star, star4 } from '../motifs';
import {
  across,
  blur,
  box,
  disc,
  down,
  each,
  filled,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../svg';
import { curtain, stripes } from './furniture';
import { bush, castle, cloud, flowerBank, rainbow, sparkles, starDust, sunGlow } from './nature';
import { cupcake, lollipop } from './sweets';

export const PAGE = { width: 520, height: 1160 };
/** The heights of the rows, in the units of the page. */
const ROWS = [355, 610, 865, 1120];

const { width: W, height: H } = PAGE;
const MIDDLE = W / 2;
const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/** A soft disc that makes a row stand out from the scene. */
const spotlight = (y: number) => oval(MIDDLE, y - 120, 230, 120, { fill: round(['#fff/.55', '#fff/.2', '#fff/0']) });

/** A cake with a tier for each row. */
export function candyPage(): string {
  const creams = [pink, peach, lilac, mint];
  const tier = (y: number, index: number) => {
    const half = 196 + index * 18;
    const tone = creams[index]!;
    const drips = 9;
    const drip = (2 * half) / drips;
    const icing = `M${MIDDLE - half},${y} H${MIDDLE + half} v22${times(drips, (turn) => ` q${-drip / 2},${turn % 2 ? 20 : 40} ${-drip},0`)}Z`;
    return (
      box(MIDDLE - half, y, 2 * half, 262, 0, {
        fill: across(tone.main, tone.light, '#fffaf6', tone.light, tone.main),
      }) +
      times(7, (place) =>
        heart(MIDDLE - half + (place + 0.5) * ((2 * half) / 7), y + 214, 20, { fill: '#fff', opacity: 0.8 }),
      ) +
      path(icing, { fill: down('#ffffff', '#fff1f7') }) +
      oval(MIDDLE, y, half, 17, { fill: down('#ffffff', '#ffe9f3') })
    );
  };
  return (
    filled(W, H, down('#ffd3e6', '#ffe2ea', '#fff0dc')) +
    stripes(62, H, { fill: '#fff', opacity: 0.28 }) +
    onBothSides(cloud(40, 150, 70, 0.9) + cloud(10, 260, 60, 0.8), W) +
    sparkles(5, 30, W, H) +
    each(ROWS, tier) +
    onBothSides(
      lollipop(34, 356, 92, rose, -8) +
        cupcake(30, 612, 52, lilac) +
        cupcake(26, 868, 54, sky) +
        lollipop(24, 1120, 96, mint, -6),
      W,
    )
  );
}

/** A palace with a flight of marble steps to each row. */
export function palacePage(): string {
  const cloth = { light: '#e3d3ff', main: '#cdb6f8', deep: '#ad90e6', line: lilac.line };
  const arch = (x: number, y: number) =>
    path(`M${x - 62},${y} V${y - 150} a62,62 0 0 1 124,0 V${y}Z`, {
      fill: down('#b9cbff', '#e2d8ff', '#ffe6f0'),
      stroke: '#fff',
      'stroke-width': 7,
    }) + castle(x, y, 88, lilac, 0.5);
  const column = (y: number) =>
    box(7, y - 238, 26, 238, 4, { fill: across('#e9dcfa', '#ffffff', '#e3d2f6') }) +
    each([y - 242, y - 12], (top) => box(2, top, 36, 12, 5, { fill: shaded(gold) }));
  const landing = (y: number) =>
    each([MIDDLE - 160, MIDDLE, MIDDLE + 160], (x) => arch(x, y - 8)) +
    onBothSides(column(y - 4), W) +
    spotlight(y) +
    box(0, y - 8, W, 14, 0, { fill: down('#ffffff', '#f0e4fb') }) +
    box(0, y + 6, W, 9, 0, { fill: '#dcc9f2' }) +
    path(`M${MIDDLE - 130},${y - 8} h260 l22,23 h-304Z`, { fill: down(rose.light, pink.main) }) +
    path(`M${MIDDLE - 130},${y - 8} l-22,23 M${MIDDLE + 130},${y - 8} l22,23`, {
      stroke: gold.main,
      'stroke-width': 4,
    });
  return (
    filled(W, H, down('#d9c8f8', '#eadcfb', '#f6e6f8')) +
    each(ROWS, landing) +
    onBothSides(
      curtain(
        [
          [0, 76],
          [150, 34],
          [250, 22],
        ],
        4,
        cloth,
      ),
      W,
    ) +
    path(`M${MIDDLE},0 v34`, { stroke: gold.deep, 'stroke-width': 4 }) +
    sparkles(12, 34, W, H)
  );
}

/** Hills in bloom. */
export function gardenPage(): string {
  const hill = (y: number, index: number) =>
    path(`M0,${y + 4} Q${W * (index % 2 ? 0.3 : 0.7)},${y - 36} ${W},${y + 2} V${H} H0Z`, {
      fill: down(index % 2 ? '#c9f0bd' : '#bdeecb', '#8fd9ae'),
    }) +
    spotlight(y + 14) +
    path(`M60,${y - 2} Q${MIDDLE},${y - 22} ${W - 60},${y - 2} Q${MIDDLE},${y + 30} 60,${y - 2}Z`, {
      fill: '#f6ffe9',
      opacity: 0.7,
    });
  return (
    filled(W, H, down('#a9d8ff', '#d6ecff', '#f3fbe6')) +
    sunGlow(MIDDLE, 200, 220) +
    rainbow(MIDDLE, 350, 250, 13, 0.5) +
    onBothSides(cloud(66, 170, 70) + cloud(30, 250, 50), W) +
    each(ROWS, hill) +
    onBothSides(bush(8, 350, 66) + bush(-4, 604, 76) + bush(2, 862, 74), W) +
    each(
      ROWS,
      (y, index) => flowerBank(index * 7 + 3, 0, 54, y + 4, 34) + flowerBank(index * 5 + 2, W - 54, W, y + 4, 34),
    ) +
    sparkles(23, 26, W, H)
  );
}

/** Clouds under a night full of stars. */
export function nightPage(): string {
  const bank = (y: number, index: number) =>
    spotlight(y) +
    times(6, (place) => cloud(place * 104 + (index % 2 ? 4 : -18), y + 26, 92, 0.96)) +
    star(index % 2 ? W - 32 : 32, y - 176, 34, { fill: gold.light, stroke: '#fff', 'stroke-width': 6 }, 12);
  return (
    filled(W, H, down('#3f3a95', '#6a58bf', '#9c7fdc', '#d9a9e4', '#f8cfe6')) +
    starDust(91, 90, W, H * 0.9) +
    disc(416, 190, 62, { fill: '#fff3c4', opacity: 0.35, filter: blur(12) }) +
    path('M438,136 a58,58 0 1 0 30,82 a48,48 0 1 1 -30,-82Z', { fill: down('#fffbe2', gold.light) }) +
    line('M30,210 Q150,120 300,150', '#fff', 2, { opacity: 0.5 }) +
    star4(300, 150, 40, gold.light) +
    each(ROWS, bank) +
    sparkles(37, 44, W, H * 0.95)
  );
}

/** A pavilion among mountains, lanterns and plum blossoms. */
export function pavilionPage(): string {
  const plum: Tone = { light: '#ffe3ea', main: '#ff9db4', deep: '#f06a8b', line: '#b8405f' };
  const mountain = (x: number, y: number, size: number, opacity: number) =>
    path(
      `M${x - size},${y} Q${x - size * 0.35},${y - size * 0.5} ${x},${y - size * 1.1} Q${x + size * 0.4},${y - size * 0.45} ${x + size},${y}Z`,
      { fill: down('#9fc9c4', '#dcefe6/.3'), opacity },
    );
  const terrace = (y: number) =>
    mountain(120, y, 120, 0.5) +
    mountain(390, y, 140, 0.42) +
    spotlight(y) +
    times(5, (place) => box(place * 128 - 2, y - 46, 10, 46, 3, { fill: rose.main })) +
    box(0, y - 50, W, 8, 4, { fill: rose.deep }) +
    box(0, y - 28, W, 5, 2, { fill: rose.deep, opacity: 0.7 }) +
    box(0, y - 8, W, 16, 0, { fill: down('#fff6e4', '#f3dcb8') }) +
    box(0, y + 8, W, 10, 0, { fill: down('#dcae7d', '#c98f62') });
  const lantern = (y: number) =>
    moved(
      24,
      y,
      path('M0,-70 V-26', { stroke: gold.deep, 'stroke-width': 2.5 }),
      oval(0, 0, 21, 25, { fill: across(rose.deep, rose.main, rose.deep), ...edged(rose) }),
      line('M-9,-22 Q-15,0 -9,22 M9,-22 Q15,0 9,22', gold.main, 2),
      each([-30, 22], (top) => box(-10, top, 20, 8, 3, { fill: shaded(gold) })),
      line('M0,30 v18', gold.main, 5),
    );
  const branch =
    line('M0,150 Q70,150 104,206 M52,160 Q90,140 126,150', '#a5705c', 7) +
    each(
      [
        [36, 150, 30],
        [76, 168, 34],
        [102, 204, 28],
        [124, 148, 26],
        [92, 144, 22],
      ],
      ([x, y, size]) => flower(x, y, size, x, plum),
    );
  /** Tiled roofs whose ends curve upwards. */
  const roof =
    path(`M-6,118 Q70,150 120,92 Q${MIDDLE},70 ${W - 120},92 Q${W - 70},150 ${W + 6},118 V160 Q${MIDDLE},104 -6,160Z`, {
      fill: down('#6fb7ae', '#4c9a95'),
      stroke: '#2f7a78',
      'stroke-width': 2.5,
    }) +
    times(15, (place) => {
      const x = 24 + place * 33.7;
      const sag = 104 + 44 * ((x - MIDDLE) / MIDDLE) ** 2;
      return oval(x, sag + 8, 12, 8, { fill: '#8fd0c6', stroke: '#2f7a78', 'stroke-width': 1.5 });
    });
  const mist = (y: number) =>
    each(
      [
        [90, y - 70, 90],
        [420, y - 96, 110],
      ],
      ([x, height, size]) => oval(x, height, size, 14, { fill: '#fff', opacity: 0.7, filter: blur(5) }),
    );
  return (
    filled(W, H, down('#cfeee6', '#f4f4df', '#ffeedd')) +
    disc(MIDDLE, 236, 92, { fill: '#ffd9c2', opacity: 0.75 }) +
    each(ROWS, (y) => terrace(y) + mist(y)) +
    roof +
    onBothSides(branch, W) +
    onBothSides(each([520, 776, 1030], lantern), W) +
    sparkles(71, 20, W, H)
  );
}
