/** What garments are painted with: the cloth of each colour and each print, and their icons. */
import { colorIcon, colorPicture, colors, type PaintColor } from '../../garments/colors';
import { type PaintPrint, printIcon, printPicture, prints } from '../../garments/prints';
import { seeded } from '../../models/shape/numbers';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, clipped, down, each, filled, moved, oval, path, scaled, times } from '../svg';

/** The width and height of a picture for cloth. */
const CLOTH = 256;
/** Glitter that continues across opposite edges, so that no edge is visible when it is repeated. */
function glitter(size: number, count: number) {
  const random = seeded(count);
  return times(count, () => {
    const x = size * (0.06 + 0.88 * random());
    const y = size * (0.06 + 0.88 * random());
    return star4(x, y, size * (0.04 + 0.08 * random() ** 2), '#ffffff', 0.55 + 0.45 * random());
  });
}
const clothOf = ({ tones: [main, other = main], glitters }: PaintColor) =>
  filled(CLOTH, CLOTH, down(main, other, main)) + (glitters ? glitter(CLOTH, 90) : '');

const paints = colors.map(
  (color): Picture => ({
    path: colorPicture(color.id),
    width: CLOTH,
    height: CLOTH,
    draw: () => clothOf(color),
    in3D: true,
  }),
);

const DROP = 'M0,-46 C14,-22 38,-2 38,18 A38,32 0 0 1 -38,18 C-38,-2 -14,-22 0,-46Z';

const drops = colors.map(({ id, sign, tones: [main, other = main], glitters }) =>
  sticker(
    colorIcon(id),
    () =>
      path(DROP, { fill: down(main, other) }) +
      (glitters ? clipped(path(DROP), moved(-50, -50, glitter(100, 16))) : '') +
      oval(-7, -23, 3, 8, { fill: '#ffffff', opacity: 0.75, transform: 'rotate(28 -7 -23)' }) +
      stuck(emoji(sign), 0, 14, 60),
  ),
);

/** Places of the things on a print, in a square of 100: two large ones and two small ones. */
const PLACES = [
  [26, 28, 0.4, -10, 0],
  [76, 76, 0.4, 12, 0],
  [76, 24, 0.22, 8, 1],
  [25, 77, 0.22, -14, 1],
] as const;
const printed = ({ things }: PaintPrint) =>
  each(PLACES, ([x, y, size, turn, thing]) => at(x, y, size, turn, emoji(things[thing]!)()));

const PRINT = 320;
const rolls = prints.map(
  (print): Picture => ({
    path: printPicture(print.id),
    width: PRINT,
    height: PRINT,
    draw: () => scaled(PRINT / 100, printed(print)),
    in3D: true,
  }),
);
const PATCH = 'M-40,-26 Q-40,-40 -26,-40 H26 Q40,-40 40,-26 V26 Q40,40 26,40 H-26 Q-40,40 -40,26Z';
const patches = prints.map((print) =>
  sticker(
    printIcon(print.id),
    () => path(PATCH, { fill: '#fff4fa' }) + clipped(path(PATCH), at(-41, -41, 0.82, 0, printed(print))),
  ),
);

export default [...paints, ...drops, ...rolls, ...patches];
