/** An open book in which it rains softly. One drop floats above its pages. */
import { flower, star4 } from '../../../art/motifs';
import { across, each, oval, path, round, times } from '../../../art/svg';
import { ART, horn, magicStaff, paint } from '../../sewing/magicStaff';
import { FACE } from '../../sewing/props';
import { ball, bow, type PictureMap, sheet } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { along, sum, type Vector3, v } from '../../shape/vectors';

const WIDTH = 0.225;
const HEIGHT = 0.15;
/** How many metres the pages lean back from the spine. */
const OPEN = 0.32;

type Half = readonly [across: -1 | 1, up: -1 | 1];
/** The quarters of the open book: first the top ones, and the left one on the screen before the right one. */
export const HALVES: readonly Half[] = [
  [-1, 1],
  [1, 1],
  [-1, -1],
  [1, -1],
];

interface Leaf {
  readonly size: number;
  readonly off: number;
  readonly picture: PictureMap;
  /** Only this quarter, with a torn edge. */
  readonly half?: Half;
}
/** An open leaf over the whole book; `size` 1 is a page. */
function leaf(middle: Vector3, { size, off, picture, half }: Leaf): Shape {
  const torn = (share: number) => 0.02 * Math.sin(share * 23) + 0.014 * Math.sin(share * 41 + 1);
  const inside = (u: number, down: number): readonly [number, number] => {
    if (!half) return [u, down];
    const across = half[0] < 0 ? u * (0.5 + torn(down)) : 1 - (1 - u) * (0.5 - torn(down));
    const below = half[1] > 0 ? down * (0.5 + torn(u)) : 1 - (1 - down) * (0.5 - torn(u));
    return [across, below];
  };
  const place = (u: number, down: number, more: number) => {
    const x = (u - 0.5) * WIDTH * size;
    const arch = 0.016 * Math.sin(Math.min(1, Math.abs(u - 0.5) * 2) * Math.PI) ** 0.8;
    return along(middle, FACE, x, (0.5 - down) * HEIGHT * size, arch - OPEN * Math.abs(x) + off + more);
  };
  const rows = half ? 12 : 3;
  return Shape.join(
    sheet((u, down) => place(...inside(u, down), 0), {
      columns: 20,
      rows,
      picture: (u, down) => picture(...inside(u, down)),
    }),
    sheet((u, down) => place(...inside(1 - u, down), -0.004), { columns: 20, rows, picture: paint('deep') }),
  );
}
const cover = { size: 1.1, off: -0.006, picture: paint('main') };
const pages = { size: 1, off: 0.003, picture: paint('art') };

/** A quarter of the book with its golden corner, around the middle of the whole book. */
export function pieceOfBook(half: Half): Shape {
  const middle = v(0, 0, 0);
  return Shape.join(leaf(middle, { ...cover, half }), leaf(middle, { ...pages, half }), corner(middle, ...half));
}
const corner = (middle: Vector3, x: number, y: number) =>
  ball(along(middle, FACE, x * WIDTH * 0.53, y * HEIGHT * 0.53, -OPEN * WIDTH * 0.53), 0.0115, {
    picture: paint('gold'),
    columns: 8,
    rows: 6,
  });

/** A stream runs from the left page into the right one, under a rainy moon. */
const scene =
  path(`M0,0H${ART}V${ART}H0Z`, { fill: across('#fff6dc', '#fffdf4', '#e8dcc4', '#fffdf4', '#fff6dc') }) +
  path('M22,300 C90,220 140,330 190,270 S300,180 362,250 V350 H22Z', { fill: '#7fd0f4' }) +
  path('M22,318 C90,250 140,350 190,296 S300,214 362,280', { fill: 'none', stroke: '#fff', 'stroke-width': 10 }) +
  oval(282, 108, 52, 52, { fill: round(['#fffbe0', '#ffe48a']) }) +
  oval(306, 94, 46, 46, { fill: '#fffaf0' }) +
  each(
    [
      [54, 90],
      [92, 140],
      [136, 84],
      [70, 196],
      [124, 196],
    ],
    ([x, y]) =>
      path('M0,-22 C10,-4 14,2 14,10 A14,14 0 1 1 -14,10 C-14,2 -10,-4 0,-22Z', {
        fill: '#5aa8f0',
        transform: `translate(${x} ${y})`,
      }),
  ) +
  flower(330, 226, 60) +
  flower(44, 290, 54) +
  times(3, (i) => star4(216 + i * 30, 60 + (i % 2) * 46, 34, '#ffd25c'));

export default magicStaff({
  magic: 'drop',
  main: '#6cb4f4',
  light: '#dff4ff',
  deep: '#3c6cd0',
  accent: '#7ce0f4',
  shaft: ['#e6f6ff', '#8fc8ff', '#5a8ae8'],
  from: -0.15,
  to: 0.12,
  lift: 0.1,
  art: scene,
  head: (top) => {
    const drop = sum(top, v(0, -0.02, 0.125));
    return {
      gold: Shape.join(
        ...HALVES.map((half) => corner(top, ...half)),
        horn(
          [v(-0.05, 0, -0.085), v(0, -0.01, -0.098), v(0.05, 0, -0.085)].map((at) => sum(top, at)),
          0.009,
        ),
      ),
      gem: Shape.join(
        ball(drop, v(0.0195, 0.0195, 0.0195), { picture: paint('accent'), columns: 14, rows: 9 }),
        horn([drop, sum(drop, v(0, 0, 0.022)), sum(drop, v(0, 0, 0.045))], 0.012, paint('accent'), 0.05),
      ),
      cloth: Shape.join(
        leaf(top, cover),
        leaf(top, pages),
        bow(sum(top, v(0, -0.02, -0.085)), v(0, -1, 0), 0.036, { up: v(0, 0, 1), tails: 1, picture: paint('main') }),
      ),
    };
  },
});
