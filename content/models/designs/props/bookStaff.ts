/** A book of spells on a staff, open at a page with a star, with a ribbon between its leaves. */
import { HEART, STAR5, star4 } from '../../../art/motifs';
import { at, down, each, path } from '../../../art/svg';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, metal, satin } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { FACE, held, stick } from '../../sewing/props';
import { ball, bow, ribbon, sheet } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { along, sum, v } from '../../shape/vectors';

const cloth = new Swatches({ pages: [512, 320], cover: solid, gold: solid, silk: solid });
const TOP = v(0, 0, 0.262);
/** Half the width of the open book, and half its height. */
const HALF = 0.062;
const TALL = 0.044;

/** The leaves rise from the middle and fall towards both sides. */
const page = (u: number, low: number) => {
  const x = 2 * u - 1;
  const rise = 0.016 * Math.sin(Math.PI * (Math.abs(x) * 0.86 + 0.06)) - 0.006 * Math.abs(x);
  return along(TOP, FACE, x * HALF, (1 - 2 * low) * TALL, rise);
};
const cover = (u: number, low: number) => {
  const x = 2 * u - 1;
  return along(TOP, FACE, x * HALF * 1.09, (1 - 2 * low) * TALL * 1.12, -0.005 - 0.006 * Math.abs(x));
};

export default {
  triangles: 1900,
  shapes: () => {
    const gold = cloth.on('gold');
    const corners = [1, -1].flatMap((x) =>
      [1, -1].map((y) =>
        ball(along(TOP, FACE, x * HALF * 1.06, y * TALL * 1.08, -0.009), v(0.0085, 0.0045, 0.0085), { picture: gold }),
      ),
    );
    const mark = [page(0.54, 0.9), page(0.55, 1.04), along(TOP, FACE, 0.012, -TALL * 1.6, 0.008)];
    return held({
      cloth: Shape.join(
        sheet(page, { columns: 20, rows: 2, picture: cloth.on('pages') }),
        // The cover from both sides, and the top and bottom edges of the leaves.
        sheet(cover, { columns: 8, rows: 1, picture: cloth.on('cover') }),
        sheet((u, low) => cover(1 - u, low), { columns: 8, rows: 1, picture: cloth.on('cover') }),
        sheet((u, depth) => page(u, 1).lerp(cover(u, 0.95), depth), { columns: 20, rows: 1, picture: edgeOfLeaves }),
        sheet((u, depth) => page(1 - u, 0).lerp(cover(1 - u, 0.05), depth), {
          columns: 20,
          rows: 1,
          picture: edgeOfLeaves,
        }),
        ribbon(mark, v(0, -1, 0), () => 0.009, { rows: 5, picture: cloth.on('silk') }),
        bow(v(0, -0.008, 0.196), v(0, -1, 0), 0.029, { up: v(0, 0, 1), tails: 0.9, picture: cloth.on('silk') }),
      ),
      gold: Shape.join(
        stick(-0.09, 0.226, 0.0042, gold),
        ball(v(0, 0, -0.093), 0.008, { picture: gold }),
        ball(v(0, 0, 0.212), 0.0095, { picture: gold }),
        plate(star(), sum(TOP, v(0, 0.004, TALL + 0.018)), FACE, 0.019, 0.006, gold),
        ...corners,
      ),
    });
  },
  picture: ({ main, deep, light }) =>
    cloth.draw({ pages: spells(main, deep, light), cover: lacquer(deep), gold: metal(), silk: satin(main) }, 512),
} satisfies Design;

/** The middle of a page is white enough. */
function edgeOfLeaves(): readonly [number, number] {
  return cloth.on('pages')(0.2, 0.06);
}

/** Two pages: lines of writing with a heart, and a large star. */
function spells(main: string, deep: string, light: string): string {
  const line = { stroke: deep, 'stroke-width': 11, 'stroke-linecap': 'round', opacity: 0.55 };
  return (
    path('M0,0H512V320H0Z', { fill: '#fffdf2' }) +
    path('M196,0H316V320H196Z', { fill: down('#f4dcc4', '#f4dcc4'), opacity: 0.35 }) +
    path('M256,0V320', { stroke: deep, 'stroke-width': 6, opacity: 0.5 }) +
    path('M48,62H198 M48,100H176 M48,230H198 M48,268H150', line) +
    at(122, 166, 0.62, 0, path(HEART, { fill: main })) +
    at(
      384,
      156,
      1.5,
      0,
      path(STAR5, { fill: '#ffd25c', stroke: '#e9a23c', 'stroke-width': 7, 'stroke-linejoin': 'round' }),
    ) +
    each(
      [
        [312, 60],
        [456, 74],
        [320, 262],
        [452, 254],
      ],
      ([x, y]) => star4(x, y, 40, light),
    )
  );
}
