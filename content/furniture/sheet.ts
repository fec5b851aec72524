/** Draws all furniture and all hangings on one sheet: `npx tsx content/furniture/sheet.ts FILE bear garden`. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { box, moved, toSvg } from '../art/svg';
import { forms, hangings } from './forms';
import { pictureOf } from './pictures';
import { type RoomThemeName, roomThemes } from './themes';

/**
 * Draws a row for each theme, with the forms and hangings side by side on the theme's wall colour,
 * and writes the rows as one PNG.
 */
const [file = 'sheet.png', ...named] = process.argv.slice(2);
const shown = (named.length ? named : Object.keys(roomThemes)) as RoomThemeName[];
const all = { ...forms, ...hangings };
const ROW = 280;

let body = '';
let width = 0;
for (const [row, theme] of shown.entries()) {
  let x = 10;
  // The row's width is not known yet, so the band gets 3000 and the sheet's edge cuts it. Drawn
  // after the pieces, it would cover them.
  body += box(0, row * ROW, 3000, ROW, 0, { fill: roomThemes[theme].wall.main });
  for (const form of Object.values(all)) {
    const picture = pictureOf('', form, theme);
    // Pictures line up 6 above the row's end; one taller than 274 reaches into the row above.
    body += moved(x, (row + 1) * ROW - 6 - picture.height, picture.draw());
    x += picture.width;
  }
  width = Math.max(width, x);
}
const svg = toSvg(width, shown.length * ROW, body);
writeFileSync(file, (await renderAsync(svg, { fitTo: { mode: 'width', value: 1990 } })).asPng());
