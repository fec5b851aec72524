/** `npx tsx content/shoes/look.ts FILE` shows each princess with her foot, her shoe and her portraits. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { filled, moved, toSvg } from '../art/svg';
import { foot, hem, nails } from './foot';
import { ornament } from './ornaments';
import { FRONT } from './parts';
import { card, head } from './portraits';
import { accentOf, colorOf, emblemOf, type Princess, princesses } from './princesses';
import { sole } from './soles';
import { farSide, nearSide } from './vamps';

/**
 * The first argument is the file to write, relative to the working directory; an existing file is
 * overwritten.
 */
const [file = 'shoes.png'] = process.argv.slice(2);
const CELL = { width: 560, height: 760 };
const COLUMNS = 4;

/**
 * Later drawings cover earlier ones, so the foot has to stand between the far and the near side of
 * the vamp. The ornament is drawn around 0, 0 and needs the move to `FRONT`.
 */
function tryOn(princess: Princess): string {
  const { heel, cut, setting } = princess;
  const color = colorOf(princess);
  const accent = accentOf(princess);
  const emblem = emblemOf(princess);
  return (
    sole(heel, color, accent) +
    farSide(cut, color) +
    foot(princess.looks.skin) +
    nails(color, emblem) +
    nearSide(cut, color, accent, emblem) +
    moved(FRONT.x, FRONT.y, ornament(setting, accent, emblem)) +
    hem(color, accent, emblem)
  );
}

/**
 * Fills the rows from the left: index 5 is in column 1 of row 1, at 560, 760.
 */
const cells = princesses.map((princess, index) =>
  moved(
    (index % COLUMNS) * CELL.width,
    Math.floor(index / COLUMNS) * CELL.height,
    moved(250, 560, tryOn(princess)),
    moved(10, 10, card(princess)),
    moved(430, 20, head(princess)),
  ),
);
const width = COLUMNS * CELL.width;
/**
 * Rounds up so that a last row that is not full still fits: 12 princesses make 3 rows, 2280 high.
 */
const height = Math.ceil(princesses.length / COLUMNS) * CELL.height;
const svg = toSvg(width, height, filled(width, height, '#ecdff8') + cells.join(''));
const picture = await renderAsync(svg, { fitTo: { mode: 'width', value: 1900 }, font: { loadSystemFonts: false } });
writeFileSync(file, picture.asPng());
