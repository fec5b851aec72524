/**
 * The places of the slipper game: the hall after the ball, and the shoemaker's room. Both are centred on the canvas.
 */
import { type Tone, tones } from '../../kit/theme/color';
import { accentOf, colorOf, emblemOf, princesses } from '../../shoes/princesses';
import { sole } from '../../shoes/soles';
import { farSide, nearSide } from '../../shoes/vamps';
import { staggered } from '../arranged';
import { edged, flower, heart, rimmed, shaded, softShadow, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import {
  at,
  box,
  clipped,
  contour,
  disc,
  down,
  each,
  line,
  mirrored,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../svg';
import { curtain, joints, stripes, swag } from './furniture';
import { castle, sparkles } from './nature';

const { gold, lilac, pink, rose, sky } = tones;
const VELVET: Tone = { light: '#f9b6d6', main: '#ee86b8', deep: '#cf5f9b', line: rose.line };

const FLOOR = 800;
/** A tall window with the night behind it. */
const nightWindow = (x: number, width: number, top: number, withCastle = false) => {
  const half = width / 2;
  const shape = `M${-half},${FLOOR - 40} V${top + half} A${half},${half} 0 0 1 ${half},${top + half} V${FLOOR - 40}Z`;
  const bars = `${shape} M0,${top} V${FLOOR - 40} M${-half},${top + half + 20} H${half} M${-half},${top + half + 190} H${half}`;
  return moved(
    x,
    0,
    path(shape, { fill: down('#5566cf', '#8d8cf0', '#c9a6f4', '#ffc9e3') }),
    clipped(
      path(shape),
      times(16, (i) => star4(-half + ((i * 53) % width), top + 30 + ((i * 71) % 330), 8 + (i % 4) * 5, '#fff', 0.9)),
      withCastle
        ? disc(0, top + 120, 52, { fill: round(['#fffdf0', '#fff3c4', '#ffe9a6']) }) +
            castle(0, FLOOR - 40, 250, lilac, 0.9)
        : '',
    ),
    line(bars, '#fff', 9),
    line(shape, gold.main, 15),
    line(shape, gold.light, 6),
  );
};

const chandelier = () =>
  moved(
    MIDDLE,
    150,
    oval(0, 20, 180, 110, { fill: round(['#fff6cf/.75', '#fff3c0/0']) }),
    path('M0,-120 V-20', { stroke: gold.deep, 'stroke-width': 5 }),
    onBothSides(line('M0,-14 C20,44 92,40 96,0 M0,-14 C8,24 46,26 50,-8', gold.deep, 5)),
    each(
      [
        [-96, 0],
        [-50, -8],
        [0, -18],
        [50, -8],
        [96, 0],
      ],
      ([cx, cy]) =>
        box(cx - 5, cy - 26, 10, 26, 3, { fill: '#fffaf0' }) +
        oval(cx, cy - 36, 7, 12, { fill: round(['#fff', '#fff1a8', '#ffb84e']) }) +
        oval(cx, cy + 20, 6, 10, { fill: down('#fff', sky.light, sky.main) }),
    ),
  );

/** The hall, lit for the ball, with a cushion on which the slipper lies. */
export function slipperHall(): string {
  const drape = curtain(
    [
      [0, 150],
      [430, 58],
      [FLOOR + 10, 84],
    ],
    5,
    VELVET,
  );
  const tiles = times(8, (row) =>
    times(13, (column) => {
      if ((row + column) % 2) return '';
      const near = (row + 1) ** 1.6 * 13;
      const far = row ** 1.6 * 13;
      const edge = (share: number, depth: number) => MIDDLE + (share - 6.5) * (84 + depth * 0.34);
      return path(
        `M${edge(column, far)},${FLOOR + far} H${edge(column + 1, far)} L${edge(column + 1, near)},${FLOOR + near} H${edge(column, near)}Z`,
        { fill: '#fff', opacity: 0.4 },
      );
    }),
  );
  return (
    backdrop('#b7a0f3', '#d6b6f5', '#f7cfe9') +
    nightWindow(MIDDLE, 250, 190, true) +
    onBothSides(nightWindow(142, 150, 270), W) +
    onBothSides(
      box(212, 120, 34, FLOOR - 130, 4, { fill: down('#fff', '#efe0ff'), stroke: lilac.main, 'stroke-width': 2 }) +
        box(202, 108, 54, 22, 6, { fill: shaded(gold) }) +
        box(202, FLOOR - 30, 54, 26, 6, { fill: shaded(gold) }),
      W,
    ) +
    box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#e6cdf8', '#d7c1f8', '#f1cbe9') }) +
    tiles +
    box(0, FLOOR - 16, W, 20, 0, { fill: down('#fff', lilac.light) }) +
    oval(MIDDLE, FLOOR + 130, 330, 90, { fill: round(['#fff6dc/.9', '#fff0d0/0']) }) +
    onBothSides(drape, W) +
    swag(W, -8, 5, 46, VELVET) +
    chandelier() +
    sparkles(23, 34, W, FLOOR, 60) +
    sparkles(29, 16, W, 300, FLOOR)
  );
}

/** The lost slipper on its cushion. */
export const CUSHION = { width: 250, height: 190 };
export function cushion(): string {
  const [lost] = princesses;
  const glassy: Tone = { light: '#f2fbff', main: '#bfe2ff', deep: '#8fbcf6', line: '#5d7fc9' };
  return (
    oval(125, 176, 112, 12, softShadow(0.35, 4, '#7a52b8')) +
    path('M20,128 Q125,98 230,128 Q246,152 228,172 Q125,190 22,172 Q4,152 20,128Z', {
      fill: down(rose.light, pink.main, rose.deep),
      stroke: rose.line,
      'stroke-width': 3,
    }) +
    line('M24,134 Q125,108 226,134', '#fff', 4, { opacity: 0.6 }) +
    each([18, 232], (x) => disc(x, 150, 10, rimmed(gold, 2))) +
    at(
      130,
      84,
      0.46,
      -3,
      sole('slim', glassy, glassy),
      farSide('pump', glassy),
      nearSide('pump', glassy, glassy, () => ''),
      at(-66, 46, 0.9, 0, emblemOf({ ...lost!, motif: () => heart(0, 0, 90, { fill: sky.main }) })()),
    ) +
    star4(48, 52, 40) +
    star4(206, 36, 30) +
    star4(172, 96, 20)
  );
}

/** A finished shoe on a shelf. */
const onShelf = (index: number, x: number, y: number) => {
  const princess = princesses[index % princesses.length]!;
  const { heel, cut } = princess;
  const color = colorOf(princess);
  const accent = accentOf(princess);
  return at(
    x,
    y,
    0.23,
    0,
    oval(0, 156, 210, 14, { fill: '#8a62c9', opacity: 0.35 }),
    sole(heel, color, accent) + farSide(cut, color) + nearSide(cut, color, accent, () => ''),
  );
};

const SHELF = { width: 220, rise: 138, rows: 5 };
const rack = (first: number) =>
  box(-20, 0, SHELF.width + 20, SHELF.rise * SHELF.rows + 30, 28, {
    fill: down('#fff', '#fff4fb'),
    stroke: pink.main,
    'stroke-width': 3,
  }) +
  box(-20, 14, SHELF.width + 4, SHELF.rise * SHELF.rows + 4, 18, { fill: down('#cbb6f8', '#e6c8f6', '#ffd4e8') }) +
  times(SHELF.rows, (row) => {
    const y = SHELF.rise * (row + 1);
    return (
      oval(100, y - 60, 100, 56, { fill: round(['#fffbe4/.8', '#fff4d0/0']) }) +
      onShelf(first + row * 2, 48, y - 38) +
      onShelf(first + row * 2 + 1, 148, y - 38) +
      box(-20, y, SHELF.width + 6, 13, 5, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 2 })
    );
  });

/** Where the shoe is made: shelves full of finished ones, and a round window in the middle. */
export function shoemakersRoom(): string {
  const floor = H / 2 + 250;
  return (
    backdrop('#fff3fa', '#ffdcec', '#fccbe2') +
    stripes(62, floor, { fill: down('#ffffff/.5', '#ffffff/.2') }) +
    staggered(60, 100, 110, 90, 7, 9, (x, y) => heart(x, y, 14, { fill: pink.light })) +
    disc(MIDDLE, H / 2 + 30, 250, { fill: round(['#fff', '#fffbe8/.9', '#fff3dc/0']) }) +
    moved(0, 190, rack(0)) +
    moved(W, 190, mirrored(rack(6))) +
    box(0, floor, W, H - floor, 0, { fill: down('#f3c9ea', '#dcbdf6', '#c9aef2') }) +
    joints(floor, 15, { back: 48, front: 120 }, { 'stroke-width': 3, opacity: 0.35 }) +
    box(0, floor - 14, W, 20, 0, { fill: down('#fff', '#ffe9f4'), stroke: pink.main, 'stroke-width': 2 }) +
    swag(W, -8, 6, 40, VELVET) +
    sparkles(41, 20, W, floor, 120)
  );
}

/** The round stool on which the shoe stands. */
export const STOOL = { width: 500, height: 210 };
export const stool = () =>
  oval(250, 188, 216, 18, softShadow(0.3, 6, '#7a52b8')) +
  path('M38,52 V128 C38,176 462,176 462,128 V52Z', {
    fill: down(pink.light, pink.main, rose.main),
    stroke: rose.line,
    'stroke-width': 3,
  }) +
  times(11, (i) => {
    const x = 62 + i * 37.6;
    const y = 128 + 32 * (1 - ((x - 250) / 212) ** 2);
    return path(`M${x},${y - 62} V${y}`, { stroke: rose.deep, 'stroke-width': 3, opacity: 0.5 });
  }) +
  path('M38,110 C38,158 462,158 462,110 V128 C462,176 38,176 38,128Z', rimmed(gold, 2)) +
  oval(250, 54, 216, 46, { fill: down('#fff', '#ffeaf4', pink.light), ...edged(rose, 3) }) +
  oval(250, 52, 196, 38, contour(gold.main, 4)) +
  each(
    [
      [70, 150],
      [160, 170],
      [340, 170],
      [430, 150],
    ],
    ([x, y]) => flower(x, y, 40, x),
  );
