/** The stage of the toy theatre: painted hills between two curtains. The toys stand 239 pixels below the middle. */
import { tones } from '../../kit/theme/color';
import { heart, pale, shaded, softShadow, star } from '../motifs';
import { H, MIDDLE, TOP, W } from '../picture';
import { box, disc, down, filled, group, line, moved, onBothSides, oval, path, round, times } from '../svg';
import { pennants } from './furniture';
import { bush, castle, cloud, rainbow, sparkles, sunGlow } from './nature';
import { WOOD } from './school';

const { gold, lilac, pink, rose } = tones;

/** Where the boards start and where they end. */
const BACK = H / 2 + 168;
const EDGE = H / 2 + 300;
/** Half the width between the curtains. */
const OPEN = 262;

const hill = (x: number, y: number, width: number, height: number, colors: readonly [string, string]) =>
  oval(x, y, width, height, { fill: down(...colors) });
/** Clouds and stars hang on strings, as in every toy theatre. */
const hanging = (x: number, length: number, thing: string) =>
  path(`M${x},${TOP} V${TOP + length}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.85 }) +
  moved(x, TOP + length, thing);
const golden = { fill: pale(gold), stroke: '#fff', 'stroke-width': 8 };

const scenery = () =>
  filled(W, BACK + 4, down('#a9cfff', '#c6ddff', '#e9e4ff', '#ffeaf2')) +
  sunGlow(MIDDLE + 150, TOP + 236, 210) +
  rainbow(MIDDLE, BACK, 236, 20, 0.75) +
  group({ opacity: 0.9 }, castle(MIDDLE - 168, BACK - 48, 150, lilac, 0.95)) +
  hill(MIDDLE - 190, BACK + 40, 250, 112, ['#c9f2c6', '#94dcae']) +
  hill(MIDDLE + 210, BACK + 44, 270, 136, ['#d7f6c4', '#9fe0a8']) +
  bush(MIDDLE + 214, BACK - 26, 62) +
  bush(MIDDLE - 226, BACK - 14, 54) +
  hanging(MIDDLE - 152, 214, cloud(0, 18, 54, 1)) +
  hanging(MIDDLE + 86, 158, cloud(0, 14, 40, 1)) +
  hanging(MIDDLE + 168, 270, cloud(0, 16, 46, 1)) +
  hanging(MIDDLE - 66, 148, star(0, 20, 44, golden)) +
  hanging(MIDDLE + 22, 236, star(0, 18, 34, golden)) +
  hanging(MIDDLE - 208, 128, heart(0, 16, 34, { fill: pink.main, stroke: '#fff', 'stroke-width': 10 })) +
  sparkles(7, 16, W, 420, TOP + 60);

const boards = () =>
  path(`M0,${BACK} H${W} V${EDGE} H0Z`, { fill: down('#f7d2a4', '#ffe3bd', '#ffe9c9') }) +
  times(17, (i) => {
    const share = i / 16 - 0.5;
    return path(`M${MIDDLE + share * W * 1.16},${BACK} L${MIDDLE + share * W * 1.5},${EDGE}`, {
      stroke: WOOD.deep,
      'stroke-width': 2.5,
      'stroke-opacity': 0.45,
    });
  }) +
  oval(MIDDLE - 10, H / 2 + 242, 258, 44, { fill: round(['#fffbe4/.95', '#fff6d0/.6', '#fff6d0/0']) }) +
  box(0, BACK - 5, W, 12, 0, softShadow(0.35, 5, WOOD.deep));
/** Below the stage is the toy box, from which all things are handed out. */
const toyBox = () =>
  box(0, EDGE, W, H - EDGE, 0, { fill: down(lilac.main, '#a184e6', lilac.deep) }) +
  times(13, (i) => heart(MIDDLE + (i - 6) * 64, EDGE + 78 + (i % 2) * 54, 30, { fill: '#fff', opacity: 0.22 })) +
  box(-10, EDGE - 8, W + 20, 30, 12, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 3 }) +
  times(15, (i) => disc(MIDDLE + (i - 7) * 54, EDGE + 7, 8, { fill: '#fffbe0', stroke: gold.deep, 'stroke-width': 2 }));

/** The right curtain, from its edge outwards. */
const curtain = () =>
  path(
    `M${OPEN},${TOP - 120} H${W} V${EDGE - 4} H${OPEN + 26} C${OPEN - 4},${H / 2 + 160} ${OPEN + 58},${H / 2 + 60} ${OPEN + 34},${H / 2 + 20} C${OPEN + 4},${H / 2 - 120} ${OPEN - 14},${TOP + 120} ${OPEN - 30},${TOP - 120}Z`,
    { fill: down(pink.deep, rose.main, pink.main), stroke: '#fff', 'stroke-width': 4 },
  ) +
  times(5, (i) =>
    line(
      `M${OPEN + 18 + i * 40},${TOP - 120} C${OPEN + 20 + i * 40},${H / 2 - 160} ${OPEN + 52 + i * 30},${H / 2} ${OPEN + 56 + i * 30},${H / 2 + 34} S${OPEN + 24 + i * 38},${H / 2 + 190} ${OPEN + 44 + i * 40},${EDGE - 6}`,
      rose.deep,
      9,
      { 'stroke-opacity': 0.3 },
    ),
  ) +
  path(
    `M${OPEN + 26},${H / 2 + 14} Q${OPEN + 120},${H / 2 + 52} ${W},${H / 2 + 18} V${H / 2 + 44} Q${OPEN + 120},${H / 2 + 80} ${OPEN + 26},${H / 2 + 40}Z`,
    { fill: shaded(gold), stroke: '#fff', 'stroke-width': 3 },
  );
const scallops = () =>
  times(9, (i) => {
    const x = MIDDLE + (i - 4.5) * 96;
    return path(`M${x},${TOP - 130} H${x + 96} V${TOP + 38} Q${x + 48},${TOP + 106} ${x},${TOP + 38}Z`, {
      fill: down(pink.deep, i % 2 ? rose.main : pink.main, i % 2 ? pink.main : '#ffa9cf'),
      stroke: gold.light,
      'stroke-width': 5,
    });
  });

export const toyTheatre = () =>
  scenery() +
  boards() +
  toyBox() +
  moved(MIDDLE, 0, onBothSides(curtain())) +
  scallops() +
  pennants(0, TOP + 6, W, TOP + 6, 15);
