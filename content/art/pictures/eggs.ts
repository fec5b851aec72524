/** The walls on which colour eggs are collected, and an egg that is waiting to be opened. */
import { type Tone, tones } from '../../kit/theme/color';
import { paintedEgg } from '../items/eggs';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { type Drawing, stuck } from '../items/sticker';
import { bow, edged, flower, heart, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { pennants, swag } from '../scenes/furniture';
import {
  across,
  at,
  blur,
  box,
  clipped,
  contour,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  oval,
  path,
  round,
  times,
} from '../svg';

const { pink, lilac, gold, mint, sky, rose, peach, pearl } = tones;

const WALL = { width: 470, height: 250 };

const wall = (name: string, frame: Tone, scene: () => string): Picture => ({
  path: `res/ui/eggs/wall_${name}.png`,
  ...WALL,
  draw: () =>
    box(6, 11, 458, 236, 30, softShadow(0.35, 3)) +
    clipped(box(6, 6, 458, 234, 28), scene()) +
    box(6, 6, 458, 234, 28, { fill: 'none', ...edged(frame, 12) }) +
    box(6, 6, 458, 234, 28, contour(frame.main, 8)) +
    box(11, 11, 448, 224, 23, contour('#fff', 2.5, { opacity: 0.9 })),
});

/** Three eggs side by side. */
const eggs = (y: number, ...row: readonly (readonly [shell: Tone, band: Tone, hidden: Drawing])[]) =>
  each(row, ([shell, band, hidden], index) =>
    stuck(() => paintedEgg(shell, band, hidden), 95 + index * 140, y, 105, (index - 1) * 4),
  );

/** The blackboard of the classroom with its ledge. */
const blackboard = () =>
  filled(470, 250, down('#8fdcc0', '#6cc6ab', '#58b49b')) +
  group(
    contour('#fff', 3, { 'stroke-linecap': 'round', opacity: 0.5 }),
    path('M34,96 q10,-20 20,0 t20,0 M40,150 h24 M52,138 v24 M402,92 l16,26 h-32Z M396,150 q14,-14 28,0 t14,8'),
    disc(160, 84, 13),
    path('M153,82 h.1 M167,82 h.1 M153,90 q7,7 14,0'),
  ) +
  star(306, 86, 24, contour('#fff', 10, { opacity: 0.5 }), 12) +
  pennants(0, 14, 470, 14, 12, 13) +
  box(0, 180, 470, 76, 0, { fill: down('#ffd9a8', '#f7b87c') }) +
  box(0, 174, 470, 14, 0, { fill: down('#fff0d6', '#ffd29a'), stroke: peach.line, 'stroke-width': 1.5 }) +
  each(
    [
      [36, 206, -8],
      [432, 208, 10],
    ],
    ([x, y, turn]) => at(x, y, 1, turn, box(-16, -5, 32, 10, 5, { fill: '#fff' })),
  );
const classroom = () =>
  blackboard() +
  eggs(128, [sky, pink, emoji('butterfly')], [gold, mint, emoji('tropical-fish')], [pink, gold, emoji('crayon')]);

/** The bottom half of an egg without its top. */
const openShell: Picture = {
  path: 'res/ui/eggs/open_shell.png',
  width: 112,
  height: 84,
  draw: () => {
    const rim = 'M8,20 L22,6 L38,22 L56,6 L74,22 L90,6 L104,20';
    const shell = `${rim} C108,58 84,80 56,80 C28,80 4,58 8,20Z`;
    return (
      clipped(
        path(shell),
        filled(112, 84, down('#ffffff', pink.light, pink.main)),
        box(0, 34, 112, 16, 0, { fill: shaded(gold) }),
        times(8, (index) => oval(7 + index * 14, 50, 7, 5, { fill: gold.deep })),
        times(7, (index) => heart(14 + index * 14, 65, 9, { fill: '#fff', opacity: 0.8 })),
      ) +
      line(shell, pink.line, 3) +
      star4(28, 30, 12)
    );
  },
};

/** The hall of the glass slipper: the eggs lie on cushions in front of its windows. */
const hall = () =>
  filled(470, 250, down('#a893f2', '#c9a9f3', '#f5bfe2')) +
  times(3, (index) =>
    moved(
      95 + index * 140,
      0,
      path('M-56,250 V92 A56,56 0 0 1 56,92 V250Z', { fill: down('#7fa0f3', '#c4c2fb', '#ffdff0') }),
      line('M-56,250 V92 A56,56 0 0 1 56,92 V250 M0,36 V250', '#fff', 5),
      star4(-24, 74, 16),
      star4(28, 62, 12),
    ),
  ) +
  box(0, 178, 470, 80, 0, { fill: down('#fff', '#ecdcff') }) +
  times(3, (index) =>
    moved(
      95 + index * 140,
      174,
      path('M-52,-6 Q0,-22 52,-6 Q62,12 52,24 Q0,34 -52,24 Q-62,12 -52,-6Z', rimmed(rose, 2.5)),
      each([-54, 54], (x) => disc(x, 10, 6, { fill: shaded(gold), stroke: gold.line })),
    ),
  ) +
  eggs(
    110,
    [gold, lilac, emoji('stopwatch')],
    [pearl, rose, emoji('performing-arts')],
    [pink, sky, emoji('love-letter')],
  ) +
  stuck(own('shoe', 'sky', 'pearl'), 428, 206, 50, -8);

/** Its shell has a crack of light at the top. */
const egg: Picture = {
  path: 'res/ui/eggs/egg.png',
  width: 300,
  height: 330,
  draw: () => {
    const shell =
      'M150,20 C216,20 262,120 262,190 C262,262 210,304 150,304 C90,304 38,262 38,190 C38,120 84,20 150,20Z';
    const crack = 'M62,112 L88,128 L104,104 L126,130 L148,100 L170,130 L192,104 L210,126 L238,110';
    return (
      oval(150, 306, 104, 16, softShadow(0.35, 5)) +
      path(shell, { fill: round(['#ffffff', '#fff6cf', gold.light, gold.main, gold.deep], 0.36, 0.3, 0.82) }) +
      clipped(
        path(shell),
        path('M20,168 Q150,214 280,168 V202 Q150,248 20,202Z', {
          fill: shaded(pink),
          stroke: '#fff',
          'stroke-width': 4,
        }),
        times(7, (index) => {
          const x = 54 + index * 32;
          return heart(x, 186 + 22 * (1 - ((x - 150) / 130) ** 2), 20, { fill: '#fff' });
        }),
        times(6, (index) =>
          star(66 + index * 34, 252 + (index % 2) * 18, 22, { fill: '#fff', opacity: 0.85 }, index * 20),
        ),
        line(crack, '#fff7c2', 26, { opacity: 0.9, filter: blur(7) }),
        line(crack, '#fff', 7),
      ) +
      line(shell, gold.line, 4) +
      line('M70,160 C74,112 96,66 122,48', '#fff', 13, { opacity: 0.8 }) +
      bow(150, 214, 84, rose) +
      flower(84, 292, 54, 10) +
      flower(214, 294, 50, -14, pink) +
      flower(150, 306, 44, 0, lilac) +
      star4(236, 48, 46) +
      star4(44, 66, 34) +
      star4(268, 250, 30)
    );
  },
};

/** Closed curtains in front of the eggs of the glass slipper. */
const curtains: Picture = {
  path: 'res/ui/eggs/curtains.png',
  width: 516,
  height: 352,
  draw: () =>
    clipped(
      box(0, 0, 516, 352, 24),
      times(12, (index) =>
        box(index * 43, 0, 44, 352, 0, { fill: across('#f27fb2', '#ffa6cd', '#ffd0e5', '#ffa6cd', '#ee74aa') }),
      ),
      box(0, 300, 516, 52, 0, { fill: down('#c2417f/0', '#c2417f/.25') }),
      oval(258, 176, 230, 150, { fill: round(['#fff8e0/.85', '#fff1e4/.4', '#ffffff/0']) }),
      box(0, 334, 516, 18, 0, { fill: shaded(gold) }),
      swag(516, -8, 4, 40, pink),
      each([0, 129, 258, 387, 516], (x) => bow(x, 30, 54, gold)),
      each(
        [
          [60, 210, 26],
          [120, 290, 18],
          [452, 196, 28],
          [400, 296, 20],
          [90, 130, 16],
          [430, 120, 16],
        ],
        ([x, y, size]) => star4(x, y, size),
      ),
    ),
};

export default [
  curtains,
  wall('class', mint, classroom),
  wall('ledge', mint, blackboard),
  openShell,
  wall('shoe', lilac, hall),
  egg,
] satisfies Picture[];
