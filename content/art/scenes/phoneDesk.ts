/** The dressing table with the player's phone, seen from above: a cloth with lace, and pretty things around it. */
import { tones } from '../../kit/theme/color';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { flower, heart, softShadow } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, box, contour, down, each, moved, oval, round, times } from '../svg';

const { gold, lilac, mint, pink, sky } = tones;

const BOARD = 96;
/** Wide boards with a soft grain. */
const boards = () =>
  backdrop('#cdbcff', '#d9c3fb', '#eec5ee') +
  times(
    Math.ceil(W / BOARD),
    (index) =>
      box(index * BOARD, 0, BOARD, H, 0, { fill: index % 2 ? '#fff' : '#8f6fe0', opacity: 0.07 }) +
      box(index * BOARD - 1.5, 0, 3, H, 0, { fill: '#8f6fe0', opacity: 0.3 }) +
      box(index * BOARD + 1.5, 0, 2, H, 0, { fill: '#fff', opacity: 0.5 }),
  );

const CLOTH = { width: 690, height: 1090, edge: 30 };
/** The cloth reaches beyond the phone on wide and on tall screens. */
function cloth(): string {
  const { width, height, edge } = CLOTH;
  const left = (W - width) / 2;
  const top = (H - height) / 2;
  const scallops = (count: number, place: (share: number) => readonly [number, number]) =>
    times(count, (index) => oval(...place((index + 0.5) / count), edge, edge, { fill: '#fff' }));
  const lace =
    scallops(14, (share) => [left + share * width, top]) +
    scallops(14, (share) => [left + share * width, top + height]) +
    scallops(22, (share) => [left, top + share * height]) +
    scallops(22, (share) => [left + width, top + share * height]);
  const dots = staggered(left + 45, top + 50, 75, 77, 9, 14, (x, y) =>
    x < left + width - 20 ? heart(x, y, 15, { fill: '#fff', opacity: 0.75 }) : '',
  );
  return (
    box(left - 20, top - 8, width + 40, height + 44, 40, softShadow(0.35, 12, '#6a4ab0')) +
    lace +
    box(left, top, width, height, 20, { fill: down('#ffdcec', '#ffcfe6', '#fbc6ec') }) +
    box(
      left + 9,
      top + 9,
      width - 18,
      height - 18,
      14,
      contour(pink.main, 3, { 'stroke-dasharray': '10 9', opacity: 0.7 }),
    ) +
    dots
  );
}

/**
 * What lies around the phone, counted from the middle of the screen. On narrow screens only the lower things are
 * visible.
 */
const things: readonly (readonly [name: string, x: number, y: number, size: number, turn: number])[] = [
  ['lipstick', -338, -300, 100, -18],
  ['ribbon', 338, -330, 100, 12],
  ['love-letter', 340, -110, 102, 14],
  ['mirror', -340, -80, 105, 10],
  ['ring', -338, 140, 95, -10],
  ['strawberry', 340, 110, 86, -14],
  ['bouquet', 238, 418, 100, 14],
  ['teddy-bear', -238, 420, 100, -10],
  ['cupcake', -214, 548, 110, 8],
  ['crown', 214, 552, 115, -8],
  ['gem-stone', 10, 560, 80, 0],
];

export function phoneDesk(): string {
  return (
    boards() +
    cloth() +
    oval(MIDDLE, H / 2 - 40, 360, 520, { fill: round(['#fff/.6', '#fff/0']), filter: blur(10) }) +
    moved(
      MIDDLE,
      H / 2,
      each(things, ([name, x, y, size, turn]) => stuck(emoji(name), x, y, size, turn)),
      flower(-336, 380, 50, 10, gold),
      flower(334, 350, 46, -12, mint),
      flower(330, 470, 40, 24, sky),
      flower(330, -470, 52, 10, lilac),
      flower(-330, -470, 56, 0, pink),
    )
  );
}
