/** `npx tsx content/promotions/look.ts FILE` draws all posters on one sheet, or those whose names follow. */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { FONT_FILES } from '../art/render';
import { toSvg } from '../art/svg';
import { POSTER, pictureOf } from './poster';
import { posters } from './posters';

const [file = 'posters.png', ...names] = process.argv.slice(2);
const chosen = Object.entries(posters).filter(([panel]) => !names.length || names.some((name) => panel.endsWith(name)));
const columns = Math.min(chosen.length, names.length ? 5 : 13);
const width = names.length ? 380 : 240;
const height = Math.round((width * POSTER.height) / POSTER.width);

const font = { fontFiles: FONT_FILES, loadSystemFonts: false, defaultFontFamily: 'ZCOOL KuaiLe' };
const cells = chosen.map(async ([panel, poster], index) => {
  const svg = toSvg(POSTER.width, POSTER.height, pictureOf(panel, poster).draw());
  const picture = await renderAsync(svg, { fitTo: { mode: 'width', value: width }, font });
  return { input: picture.asPng(), left: (index % columns) * width, top: Math.floor(index / columns) * height };
});
const size = { width: columns * width, height: Math.ceil(chosen.length / columns) * height };
await sharp({ create: { ...size, channels: 3, background: '#43288a' } })
  .composite(await Promise.all(cells))
  .png({ palette: true })
  .toFile(file);
