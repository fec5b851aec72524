/** The pages of the pets: the meadow in the clouds where they live, and the nest for each. */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { alongFront } from '../arranged';
import { figureInLight, jigsaw } from '../jigsaw';
import { edged, flower, heart, pale, softShadow } from '../motifs';
import { FULL_SCREEN, H, MIDDLE, type Picture, W } from '../picture';
import { flowerRim } from '../scenes/islands';
import { bush, cloud, flowerBank, lightSpots, rainbow, sky, sparkles, sunGlow } from '../scenes/nature';
import { at, blur, box, down, filled, group, line, moved, oval, path, round, times } from '../svg';

const { lilac, mint, peach, pink, rose } = tones;

const hill = (y: number, height: number, colors: string[]) =>
  path(
    `M0,${y} C${W * 0.2},${y - height} ${W * 0.42},${y - height * 0.2} ${W * 0.6},${y - height * 0.7} T${W},${y} V${H} H0Z`,
    { fill: down(...colors) },
  );

/** A small house for animals, with a heart over its door. */
const hutch = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 100,
    0,
    box(-38, -58, 76, 60, 8, { fill: down('#fff8ee', '#ffe6d6'), stroke: '#fff', 'stroke-width': 3 }),
    path('M-52,-52 L0,-100 L52,-52Z', {
      fill: pale(pink),
      stroke: '#fff',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }),
    path('M-17,2 V-22 a17,17 0 0 1 34,0 V2Z', { fill: pale(lilac) }),
    heart(0, -62, 22, { fill: rose.main }),
  );

const meadow = () =>
  sky(W, H) +
  sunGlow(MIDDLE, 470, 520) +
  lightSpots(13, 18, W, 800) +
  cloud(90, 190, 92, 0.7) +
  cloud(680, 260, 84, 0.65) +
  cloud(330, 120, 60, 0.5) +
  group({ filter: blur(1) }, hill(800, 120, ['#d9f5dc', '#c3ecd0'])) +
  hutch(170, 772, 96) +
  hutch(612, 764, 78) +
  bush(60, 800, 84) +
  bush(716, 790, 92) +
  hill(880, 110, ['#cdf2cb', '#a5e2b8']) +
  flowerBank(31, -10, 150, 880, 40) +
  flowerBank(37, 620, W + 10, 880, 40) +
  box(0, 900, W, H - 900, 0, { fill: down('#b6e8bf/0', '#ffe4f2/.7') }) +
  sparkles(43, 26, W, 760, 60);

/** A wicker nest with a soft cushion; the pet sits in its middle. */
const NEST = { width: 470, height: 150 };
const nest = () => {
  const x = NEST.width / 2;
  const roll = dice(19);
  return (
    oval(x, 112, 214, 30, softShadow(0.3, 6, lilac.line)) +
    path(`M${x - 214},58 C${x - 204},116 ${x - 130},132 ${x},132 S${x + 204},116 ${x + 214},58Z`, {
      fill: down('#ffdfb2', '#f6bd86', '#dd9465'),
      stroke: peach.line,
      'stroke-width': 3,
    }) +
    times(3, (row) =>
      line(
        `M${x - 206 + row * 10},${76 + row * 17} q${206 - row * 10},${46 - row * 6} ${412 - row * 20},0`,
        '#fff3da',
        4,
        { 'stroke-dasharray': '16 12', opacity: 0.8 },
      ),
    ) +
    oval(x, 58, 214, 40, { fill: down('#ffe9c4', '#f7c894'), ...edged(peach, 3) }) +
    oval(x, 54, 186, 31, { fill: down('#fff', pink.light), stroke: '#fff', 'stroke-width': 3 }) +
    oval(x, 50, 150, 22, { fill: round(['#fff', '#fff6fb/.6', '#fff/0']) }) +
    alongFront(x, 68, 206, 40, 11, (flowerX, flowerY, i) =>
      flower(flowerX, flowerY, 22 + roll() * 14, roll() * 72, [undefined, pink, mint, lilac, rose][i % 5]),
    )
  );
};

/** The page of the picture scroll: three shelves of cloud in the evening sky, each with room for two pets. */
const PAGE = { width: 528, height: 752 };
const shelf = (x: number, y: number, seed: number) =>
  oval(x, y + 20, 112, 24, softShadow(0.22, 6, lilac.line)) +
  cloud(x, y + 12, 96, 1) +
  oval(x, y - 4, 92, 17, { fill: down('#dcf8cf', '#a9e6b9'), stroke: '#fff', 'stroke-width': 3 }) +
  moved(x, y - 4, flowerRim(184, seed));
const scrollPage = () =>
  filled(PAGE.width, PAGE.height, down('#b7c6ff', '#d3c4fb', '#f7cfe8', '#ffe3d8')) +
  sunGlow(264, 330, 330) +
  lightSpots(23, 16, PAGE.width, PAGE.height) +
  group({ filter: blur(2) }, rainbow(264, 620, 244, 13, 0.55)) +
  // The rainbow ends in clouds.
  cloud(50, 622, 70, 1) +
  cloud(478, 622, 70, 1) +
  sparkles(11, 30, PAGE.width, PAGE.height) +
  times(3, (row) => shelf(134, 218 + row * 238, 7 + row) + shelf(394, 218 + row * 238, 17 + row));

export default [
  ...[2, 5, 6].flatMap((pet) =>
    jigsaw(`res/icon_pet_fragment/${pet}`, 4, figureInLight(`content/taken/res/icon/pet/${pet}.png`)),
  ),
  { path: 'res/ui/pnl_collect_pet/meadow.jpg', ...FULL_SCREEN, isSoft: true, draw: meadow },
  { path: 'res/ui/pnl_collect_pet/nest.png', ...NEST, draw: nest },
  { path: 'res/ui/pnl_collect_pet/page.jpg', ...PAGE, isSoft: true, draw: scrollPage },
] satisfies Picture[];
