/** The pages of the staves, and the pieces of the heart staff. */
import { tones } from '../../kit/theme/color';
import { crown, eyeLights, heart, rimmed, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { staffHall } from '../scenes/staffHall';
import { readingRoom, starGarden } from '../scenes/staffPlaces';
import {
  box,
  clipped,
  contour,
  down,
  each,
  filled,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../svg';

const page = (name: string, draw: () => string): Picture => ({
  path: `res/ui/pnl_collect_staff/${name}.jpg`,
  ...FULL_SCREEN,
  draw,
});

/** The heart staff breaks along these lines, around its middle. */
const BOARD = { width: 360, height: 300 };
const X = [0, 128, 236, 360];
const CUTS = [
  [0, 150],
  [118, 168],
  [244, 140],
  [360, 156],
];
const PIECES = [0, 1, 2].flatMap((column) => {
  const [leftX, leftY] = CUTS[column]!;
  const [rightX, rightY] = CUTS[column + 1]!;
  return [
    `M${X[column]},0 H${X[column + 1]} L${rightX},${rightY} L${leftX},${leftY}Z`,
    `M${leftX},${leftY} L${rightX},${rightY} L${X[column + 1]},${BOARD.height} H${X[column]}Z`,
  ];
});

const { gold, pink, sky } = tones;
const wing = times(4, (i) =>
  oval(100 + i * 3, -24 + i * 25, 62 - i * 8, 17, {
    fill: down('#ffffff', sky.light),
    stroke: sky.main,
    'stroke-width': 3,
    transform: `rotate(${-34 + i * 22} 62 ${-4 + i * 14})`,
  }),
);
const heartStaff = () =>
  moved(
    BOARD.width / 2,
    BOARD.height / 2 - 6,
    box(-9, 84, 18, 70, 9, rimmed(gold, 3)),
    onBothSides(wing),
    heart(0, 10, 210, { fill: round(['#f2f9ff', sky.main, '#3f74e4']), stroke: '#fff', 'stroke-width': 4 }),
    heart(0, 4, 104, { fill: pink.main, stroke: '#fff', 'stroke-width': 7 }),
    eyeLights(-54, -38, 60),
    star4(58, -30, 34),
    crown(0, -92, 66),
  );
const pieces = PIECES.map(
  (outline, index): Picture => ({
    path: `res/ui/pnl_staves_kecen/piece_${index + 1}.png`,
    ...BOARD,
    draw: () => clipped(path(outline), heartStaff(), line(outline, '#fff', 5, { opacity: 0.9 })),
  }),
);
const shadow: Picture = {
  path: 'res/ui/pnl_staves_kecen/shadow.png',
  ...BOARD,
  draw: () =>
    group({ opacity: 0.22 }, heartStaff()) +
    each(PIECES, (outline) => path(outline, contour(tones.lilac.main, 2, { 'stroke-dasharray': '7 7', opacity: 0.7 }))),
};

/** The night behind the mirror. */
const window: Picture = {
  path: 'res/ui/pnl_collect_staff/window.png',
  width: 440,
  height: 504,
  isSoft: true,
  draw: () =>
    clipped(
      box(0, 0, 440, 504, 36),
      filled(440, 504, down('#5a48c0', '#9070dc', '#d8a0e4', '#ffd0e4')) +
        oval(220, 230, 210, 230, { fill: round(['#fff8e8/.9', '#ffe0f4/.4', '#fff/0']) }) +
        times(34, (i) => star4(((i * 137) % 430) + 5, ((i * 89) % 470) + 12, 8 + ((i * 7) % 16), '#fff', 0.7)),
    ),
};

export default [
  page('hall', staffHall),
  page('reading', readingRoom),
  page('garden', starGarden),
  window,
  shadow,
  ...pieces,
] satisfies Picture[];
