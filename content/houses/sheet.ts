/** Draws every look of every plaything on one sheet: `npx tsx content/houses/sheet.ts FILE candy sea`. */
import { writeFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { box, moved, path, toSvg } from '../art/svg';
import { namesOf } from '../pipeline/namesOf';
import { pictureOf, playthings } from './playthings/all';
import { type ThemeName, themes } from './themes';

/**
 * The first argument is always the file, so themes can only be named after it. Without arguments
 * the sheet shows candy and goes to sheet.png.
 */
const [file = 'sheet.png', ...named] = process.argv.slice(2);
/**
 * The cast checks nothing: the names must be keys of `themes`.
 */
const shown = (named.length ? named : ['candy']) as ThemeName[];
const WIDTH = 1900;
const ROW = 245;

let body = '';
let y = 0;
for (const theme of shown) {
  const pictures = namesOf(playthings).flatMap((name) =>
    playthings[name].looks.map((_, look) => pictureOf(name, theme, look)),
  );
  // A full row to begin with makes the first picture open a new one, so themes never share a row.
  let x = WIDTH;
  for (const picture of pictures) {
    // With x at 1800, a picture 150 wide would end at 1950, beyond 1900, and so starts the next
    // row.
    if (x + picture.width > WIDTH) {
      x = 10;
      y += ROW;
      // From here on `y` is the lower edge of the current row. The wall is added before the
      // pictures, as SVG paints later shapes over earlier ones.
      body += box(0, y - ROW, WIDTH, ROW, 0, { fill: themes[theme].wall.main });
      body += path(`M0,${y - 18} H${WIDTH}`, { stroke: themes[theme].wall.deep, 'stroke-width': 3 });
    }
    body += moved(x, y - 5 - picture.height, picture.draw());
    x += picture.width;
  }
}
// After the last row `y` is the height of the whole sheet.
writeFileSync(file, (await renderAsync(toSvg(WIDTH, y, body))).asPng());
