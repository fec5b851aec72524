/** Trading cards: the table, the place for the offer, the heart that shows the trader's patience, and her faces. */
import { palette, tones } from '../../kit/theme/color';
import { kittenFaces } from '../items/kittenFaces';
import { sticker } from '../items/sticker';
import { eyeLights, heart, shaded, star } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { swapTable } from '../scenes/swapTable';
import { at, box, down, each, path, times } from '../svg';

const FOLDER = 'res/ui/pnl_card_deal_operation';
const FACE = 132;
const { gold, lilac, pink, rose } = tones;

/** The offer lies in two rows of four. */
export const TRAY = { width: 400, height: 296, columns: 4, rows: 2 };
const tray: Picture = {
  path: `${FOLDER}/tray.png`,
  width: TRAY.width,
  height: TRAY.height,
  draw: () => {
    const width = (TRAY.width - 8) / TRAY.columns;
    const height = (TRAY.height - 12) / TRAY.rows;
    return (
      box(2, 2, TRAY.width - 4, TRAY.height - 4, 24, {
        fill: palette.paper,
        'fill-opacity': 0.78,
        stroke: gold.main,
        'stroke-width': 3.5,
      }) +
      times(TRAY.columns * TRAY.rows, (index) =>
        box(
          4 + (index % TRAY.columns) * width + 7,
          6 + Math.floor(index / TRAY.columns) * height + 8,
          width - 14,
          height - 16,
          12,
          { fill: lilac.light, 'fill-opacity': 0.4, stroke: lilac.main, 'stroke-width': 2, 'stroke-dasharray': '7 6' },
        ),
      )
    );
  },
};

const HEART = { width: 92, height: 84 };
const heartOf = (name: string, fill: string, line: string, isFull: boolean): Picture => ({
  path: `${FOLDER}/${name}.png`,
  ...HEART,
  draw: () =>
    at(
      46,
      43,
      0.92,
      0,
      heart(0, 0, 100, { fill: '#fff', stroke: '#fff', 'stroke-width': 9, 'stroke-linejoin': 'round' }),
      heart(0, 0, 94, { fill, stroke: line, 'stroke-width': 3 }),
      isFull ? eyeLights(-24, -22, 34, 0.85) : '',
    ),
});

/** Replaces the power on a card while only its beauty counts. */
const charm: Picture = {
  path: `${FOLDER}/charm.png`,
  width: 76,
  height: 30,
  draw: () =>
    each(
      [
        [15, 17, 19, -12],
        [38, 14, 26, 0],
        [61, 17, 19, 12],
      ],
      ([x, y, size, turn]) =>
        star(x, y, size, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 9, 'paint-order': 'stroke' }, turn),
    ),
};

/** The bubble for the trader's words. Its tail is on the left, where she sits. */
const bubble: Picture = {
  path: `${FOLDER}/bubble.png`,
  width: 120,
  height: 64,
  grid: [28, 30, 30, 44],
  draw: () =>
    path(
      'M44,3 H92 A26,26 0 0 1 118,29 V35 A26,26 0 0 1 92,61 H44 A26,26 0 0 1 19,42 Q11,45 3,43 Q13,37 18,29 A26,26 0 0 1 44,3Z',
      { fill: palette.paper, stroke: lilac.deep, 'stroke-width': 3, 'stroke-linejoin': 'round' },
    ),
};

export default [
  bubble,
  { path: 'res/ui/bg/card_trade.jpg', ...FULL_SCREEN, draw: swapTable },
  tray,
  charm,
  heartOf('patience', down(pink.light, rose.main, rose.deep), rose.line, true),
  heartOf('patience_gone', down('#f6edfb', '#e5d5f2'), lilac.main, false),
  sticker(`${FOLDER}/icon11.png`, kittenFaces.pouts, FACE),
  sticker(`${FOLDER}/icon12.png`, kittenFaces.sulks, FACE),
  sticker(`${FOLDER}/icon13.png`, kittenFaces.begs, FACE),
  sticker(`${FOLDER}/icon21.png`, kittenFaces.shines, FACE),
  sticker(`${FOLDER}/icon22.png`, kittenFaces.loves, FACE),
] satisfies Picture[];
