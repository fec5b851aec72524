/** The marks of the detective games. */
import { tones } from '../../kit/theme/color';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { letters } from '../letters';
import { shaded } from '../motifs';
import type { Picture } from '../picture';
import { at, box, contour } from '../svg';

const FOLDER = 'res/ui/clue_marks';
const { gold, lilac } = tones;

export default [
  sticker(`${FOLDER}/right.png`, emoji('check-mark-button'), 92),
  sticker(`${FOLDER}/wrong.png`, emoji('cross-mark'), 92),
  {
    path: `${FOLDER}/focus.png`,
    width: 166,
    height: 216,
    draw: () =>
      box(6, 6, 154, 204, 26, contour('#fff', 12)) +
      box(6, 6, 154, 204, 26, contour(gold.deep, 7)) +
      at(140, 28, 0.44, 0, emoji('check-mark-button')()),
  },
  {
    path: `${FOLDER}/unknown.png`,
    width: 150,
    height: 200,
    draw: () => box(3, 3, 144, 194, 21, { fill: shaded(lilac) }) + letters('？', 75, 128, 90, lilac),
  },
] satisfies Picture[];
