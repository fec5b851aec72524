/** The stage of the toy theatre: painted hills between two curtains. The toys stand 239 pixels below the middle. */
import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { heart, shaded, star } from '../motifs';
import { blur, box, down, each, group, moved, onBothSides, oval, path, round, times } from '../svg';
import { bush, castle, cloud, sparkles, sunGlow } from './nature';
import { pennants, WOOD } from './school';

const W = screen.maxWidth;
const H = screen.maxHeight;
const MIDDLE = { x: W / 2, y: H / 2 };
const { gold, lilac, pink, rose } = tones;

/** Where the boards start and where they end. */
const BACK = MIDDLE.y + 168;
const EDGE = MIDDLE.y + 300;
const TOP = MIDDLE.y - 512;
/** Half the width between the curtains. */
const OPEN = 262;

const hill = (x: number, y: number, width: number, height: number, colours: readonly [string, string]) =>
  oval(x, y, width, height, { fill: down(...colours) });
const rainbow = () =>
  each(
    [
      [236, '#ffb3c8'],
      [216, '#ffd6a8'],
      [196, '#fff2b0'],
      [176, '#c3f0d2'],
      [156, '#c4dcff'],
    ],
    ([radius, colour]) =>
      path(`M${MIDDLE.x - radius},${BACK} A${radius},${radius} 0 0 1 ${MIDDLE.x + radius},${BACK}`, {
        fill: 'none',
        stroke: colour,
        'stroke-width': 21,
        opacity: 0.75,
      }),
  );
/** Clouds and stars hang on strings, as in every toy theatre. */
const hanging = (x: number, length: number, thing: string) =>
  path(`M${x},${TOP} V${TOP + length}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.85 }) +
  moved(x, TOP + length, thing);
const golden = { fill: down(gold.light, gold.main), stroke: '#fff', 'stroke-width': 8 };

const scenery = () =>
  box(0, 0, W, BACK + 4, 0, { fill: down('#a9cfff', '#c6ddff', '#e9e4ff', '#ffeaf2') }) +
  sunGlow(MIDDLE.x + 150, TOP + 236, 210) +
  rainbow() +
  group({ opacity: 0.9 }, castle(MIDDLE.x - 168, BACK - 48, 150, lilac, 0.95)) +
  hill(MIDDLE.x - 190, BACK + 40, 250, 112, ['#c9f2c6', '#94dcae']) +
  hill(MIDDLE.x + 210, BACK + 44, 270, 136, ['#d7f6c4', '#9fe0a8']) +
  bush(MIDDLE.x + 214, BACK - 26, 62) +
  bush(MIDDLE.x - 226, BACK - 14, 54) +
  hanging(MIDDLE.x - 152, 214, cloud(0, 18, 54, 1)) +
  hanging(MIDDLE.x + 86, 158, cloud(0, 14, 40, 1)) +
  hanging(MIDDLE.x + 168, 270, cloud(0, 16, 46, 1)) +
  hanging(MIDDLE.x - 66, 148, star(0, 20, 44, golden)) +
  hanging(MIDDLE.x + 22, 236, star(0, 18, 34, golden)) +
  hanging(MIDDLE.x - 208, 128, heart(0, 16, 34, { fill: pink.main, stroke: '#fff', 'stroke-width': 10 })) +
  sparkles(7, 16, W, 420, TOP + 60);

const boards = () =>
  path(`M0,${BACK} H${W} V${EDGE} H0Z`, { fill: down('#f7d2a4', '#ffe3bd', '#ffe9c9') }) +
  times(17, (i) => {
    const share = i / 16 - 0.5;
    return path(`M${MIDDLE.x + share * W * 1.16},${BACK} L${MIDDLE.x + share * W * 1.5},${EDGE}`, {
      stroke: WOOD.deep,
      'stroke-width': 2.5,
      'stroke-opacity': 0.45,
    });
  }) +
  oval(MIDDLE.x - 10, MIDDLE.y + 242, 258, 44, { fill: round(['#fffbe4/.95', '#fff6d0/.6', '#fff6d0/0']) }) +
  box(0, BACK - 5, W, 12, 0, { fill: WOOD.deep, opacity: 0.35, filter: blur(5) });
/** Below the stage is the toy box, from which all things are handed out. */
const toyBox = () =>
  box(0, EDGE, W, H - EDGE, 0, { fill: down(lilac.main, '#a184e6', lilac.deep) }) +
  times(13, (i) => heart(MIDDLE.x + (i - 6) * 64, EDGE + 78 + (i % 2) * 54, 30, { fill: '#fff', opacity: 0.22 })) +
  box(-10, EDGE - 8, W + 20, 30, 12, {
    fill: shaded(gold),
    stroke: '#fff',
    'stroke-width': 3,
  }) +
  times(15, (i) =>
    oval(MIDDLE.x + (i - 7) * 54, EDGE + 7, 8, 8, { fill: '#fffbe0', stroke: gold.deep, 'stroke-width': 2 }),
  );

/** The right curtain, from its edge outwards. */
const curtain = () =>
  path(
    `M${OPEN},${TOP - 120} H${W} V${EDGE - 4} H${OPEN + 26} C${OPEN - 4},${MIDDLE.y + 160} ${OPEN + 58},${MIDDLE.y + 60} ${OPEN + 34},${MIDDLE.y + 20} C${OPEN + 4},${MIDDLE.y - 120} ${OPEN - 14},${TOP + 120} ${OPEN - 30},${TOP - 120}Z`,
    { fill: down(pink.deep, rose.main, pink.main), stroke: '#fff', 'stroke-width': 4 },
  ) +
  times(5, (i) =>
    path(
      `M${OPEN + 18 + i * 40},${TOP - 120} C${OPEN + 20 + i * 40},${MIDDLE.y - 160} ${OPEN + 52 + i * 30},${MIDDLE.y} ${OPEN + 56 + i * 30},${MIDDLE.y + 34} S${OPEN + 24 + i * 38},${MIDDLE.y + 190} ${OPEN + 44 + i * 40},${EDGE - 6}`,
      { fill: 'none', stroke: rose.deep, 'stroke-width': 9, 'stroke-opacity': 0.3 },
    ),
  ) +
  path(
    `M${OPEN + 26},${MIDDLE.y + 14} Q${OPEN + 120},${MIDDLE.y + 52} ${W},${MIDDLE.y + 18} V${MIDDLE.y + 44} Q${OPEN + 120},${MIDDLE.y + 80} ${OPEN + 26},${MIDDLE.y + 40}Z`,
    {
      fill: shaded(gold),
      stroke: '#fff',
      'stroke-width': 3,
    },
  );
const scallops = () =>
  times(9, (i) => {
    const x = MIDDLE.x + (i - 4.5) * 96;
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
  moved(MIDDLE.x, 0, onBothSides(curtain())) +
  scallops() +
  pennants(0, TOP + 6, W, TOP + 6, 15);
