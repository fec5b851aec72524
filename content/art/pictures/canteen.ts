/** The canteen of the fairy school: the room, its counter, the dishes, and how well the duty was done. */
import { dishes, pictureOf } from '../../classroom/dishes';
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { pale, rich, shaded, softShadow, star } from '../motifs';
import { FULL_SCREEN, type Picture, W } from '../picture';
import { canteen, counter } from '../scenes/canteen';
import { at, box, disc, down, oval, path, times } from '../svg';

const FOLDER = 'res/ui/pnl_canteen';
const { gold, lilac, pink, sky } = tones;

const COUNTER = 720;
const PLATE = { width: 156, height: 60 };
const plate = () =>
  oval(78, 36, 72, 20, softShadow(0.25, 4, '#8a5a8c')) +
  oval(78, 28, 74, 24, { fill: down('#ffffff', sky.light), stroke: sky.main, 'stroke-width': 3 }) +
  oval(78, 26, 52, 15, { fill: down(sky.light, '#ffffff') });

const TABLE = { width: 280, height: 128 };
/** The table of a dialog, with a cloth that reaches the floor. */
const table = () =>
  path('M8,26 Q14,84 2,116 Q140,134 278,116 Q266,84 272,26Z', { fill: pale(pink) }) +
  times(5, (index) => path(`M${50 + index * 45},46 v70`, { stroke: '#fff', 'stroke-width': 4, opacity: 0.45 })) +
  oval(140, 26, 134, 24, { fill: down('#fff', '#fff4fa'), stroke: pink.main, 'stroke-width': 3 });

/** How many of the three plates were right. */
const rating = (good: number) =>
  times(3, (index) =>
    star(50 + index * 74, index === 1 ? 44 : 54, index === 1 ? 84 : 70, {
      fill: index < good ? shaded(gold) : down('#f6f0ff', lilac.light),
      stroke: index < good ? gold.line : lilac.main,
      'stroke-width': 5,
    }),
  );

const BADGE = { width: 81, height: 95 };
/** The badge of the student on duty. */
const badge = () =>
  path('M22,56 L10,92 L27,84 L40,94 L53,84 L71,92 L59,56Z', {
    fill: rich(pink),
    stroke: '#fff',
    'stroke-width': 4,
    'stroke-linejoin': 'round',
  }) +
  disc(40.5, 36, 33, { fill: pale(gold), stroke: '#fff', 'stroke-width': 5 }) +
  at(40.5, 36, 0.44, 0, emoji('fork-and-knife')());

export default [
  { path: `${FOLDER}/bg.jpg`, ...FULL_SCREEN, draw: canteen },
  { path: `${FOLDER}/counter.png`, width: W, height: COUNTER, draw: () => counter(COUNTER) },
  { path: `${FOLDER}/plate.png`, ...PLATE, draw: plate },
  { path: `${FOLDER}/table.png`, ...TABLE, draw: table },
  // This counts classmates, whether they got what they wanted or not, so it praises nobody.
  {
    path: `${FOLDER}/done.png`,
    width: 56,
    height: 56,
    draw: () => box(6, 6, 44, 44, 22, { fill: shaded(lilac), stroke: '#fff', 'stroke-width': 5 }),
  },
  {
    path: `${FOLDER}/undone.png`,
    width: 56,
    height: 56,
    draw: () => box(6, 6, 44, 44, 22, { fill: lilac.light, stroke: lilac.main, 'stroke-width': 3 }),
  },
  ...[0, 1, 2, 3].map((good) => ({
    path: `${FOLDER}/icon_0${good + 1}.png`,
    width: 248,
    height: 100,
    draw: () => rating(good),
  })),
  { path: 'res/icon_canteen/tag.png', ...BADGE, draw: badge },
  ...dishes.map((dish) => sticker(pictureOf(dish.id), dish.drawing)),
] satisfies Picture[];
