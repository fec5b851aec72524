/** `npx tsx content/promotions/look.ts FILE` draws all posters on one sheet, or those whose names follow. */
import sharp from 'sharp';
import { planOf, render } from '../art/render';
import { POSTER, pictureOf } from './poster';
import { posters } from './posters';

/**
 * The first argument is always taken as the output file, so names can only follow an explicit
 * file.
 */
const [file = 'posters.png', ...names] = process.argv.slice(2);
/**
 * A name matches the end of a key, so one name can choose several posters: `Class` finds both
 * PanelActiveClass and PanelActiveRoleHouseStageClass.
 */
const chosen = Object.entries(posters).filter(([panel]) => !names.length || names.some((name) => panel.endsWith(name)));
/**
 * A short choice gets no empty columns: three named posters make three columns, not five.
 */
const columns = Math.min(chosen.length, names.length ? 5 : 13);
const width = names.length ? 380 : 240;
/**
 * Keeps the poster's proportions in whole pixels: 240 wide gives 326 high, and 380 gives 517.
 */
const height = Math.round((width * POSTER.height) / POSTER.width);

/**
 * Cells fill row by row in the order of `posters`. With 13 columns, index 14 lands in column 1 of
 * row 1, at left 240 and top 326. Each cell is a promise, so all of them are awaited together
 * before the sheet is composed.
 */
const cells = chosen.map(async ([panel, poster], index) => {
  const plan = planOf(pictureOf(panel, poster), true);
  const input = Buffer.from(await render({ ...plan, zoom: width / POSTER.width }));
  return { input, left: (index % columns) * width, top: Math.floor(index / columns) * height };
});
/**
 * Rounding up keeps room for a last row that is only partly filled.
 */
const size = { width: columns * width, height: Math.ceil(chosen.length / columns) * height };
await sharp({ create: { ...size, channels: 3, background: '#43288a' } })
  .composite(await Promise.all(cells))
  .png({ palette: true })
  .toFile(file);
