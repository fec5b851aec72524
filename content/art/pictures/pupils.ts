/** The students at the bottom of the class stages: their heads look over a desk with a detective's equipment. */
import { tones } from '../../kit/theme/color';
import { silver } from '../items/animalFace';
import { animals } from '../items/animals';
import { emoji } from '../items/emoji';
import { edged, heart, rimmed } from '../motifs';
import type { Picture } from '../picture';
import { WIDE_BOARD, wideBoard } from '../scenes/school';
import { at, box, down, each } from '../svg';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;
const SIZE = { width: 600, height: 290 };
const DESK = 132;

const draw = () =>
  each(
    [
      [animals.rabbit(silver, rose), 96, -6],
      [animals.bear(peach, sky), 228, 4],
      [animals.fox(gold, mint), 370, -4],
      [animals.cat(lilac, gold), 502, 6],
    ],
    ([face, x, turn]) => at(x, 88, 1.3, turn, face),
  ) +
  box(8, DESK, SIZE.width - 16, 168, 24, rimmed(pink, 3)) +
  box(8, DESK, SIZE.width - 16, 26, 13, { fill: down('#ffffff', pink.light), ...edged(pink, 3) }) +
  each([80, 190, 300, 410, 520], (x) => heart(x, DESK + 58, 26, { fill: '#fff', opacity: 0.7 })) +
  each(
    [
      ['books', 162, 0],
      ['magnifying-glass-tilted-left', 299, 0],
      ['red-apple', 436, 8],
    ],
    ([name, x, turn]) => at(x, 122, 0.5, turn, emoji(name)()),
  );

const { border, ...board } = WIDE_BOARD;

export default [
  { path: 'res/ui/house_stage/pupils.png', ...SIZE, draw },
  { path: 'res/ui/house_stage/blackboard.png', ...board, grid: [border, border, border, border], draw: wideBoard },
] satisfies Picture[];
