/** Draws all babies side by side, some with ornaments and faces: `npx tsx content/babies/sheet.ts FILE`. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { filled, moved, toSvg } from '../art/svg';
import { BABY, drawBaby, faces } from './baby';
import { babies, looks } from './parents';
import { drawOrnament, ornaments } from './things';

/**
 * Lays the babies out in a grid of eight columns, draws each as a piece of SVG moved to its cell,
 * and renders the joined pieces over one background as a PNG. The path comes from the first
 * argument.
 */
const [file = 'babies.png'] = process.argv.slice(2);
const COLUMNS = 8;
const CELL = { width: BABY.width + 8, height: BABY.height + 50 };
const cells = babies.map(({ look, school }, index) => {
  return moved(
    (index % COLUMNS) * CELL.width + BABY.x,
    Math.floor(index / COLUMNS) * CELL.height + BABY.y + 50,
    drawBaby(looks[look], school),
    [faces.happy, faces.unhappy, () => ''][index % 3]!(),
    index % 2 ? drawOrnament(ornaments[(index - 1) / 2]!) : '',
  );
});
const width = COLUMNS * CELL.width;
/**
 * The division isn't rounded, so the number of babies has to fill whole rows: 24 / 8 gives 3.
 */
const height = (babies.length / COLUMNS) * CELL.height;
const body = filled(width, height, '#f6edff') + cells.join('');
writeFileSync(file, (await renderAsync(toSvg(width, height, body))).asPng());
