/** An open book in which it rains softly. One drop floats above its pages. */
import { flower } from '../../../art/motifs';
import { across, contour, disc, each, line, path, round, times } from '../../../art/svg';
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
/**
 * Places on an open leaf; `size` 1 is a page. From the spine the paper swells up and ahead, so that everybody sees a
 * book and not a scroll.
 */
const onLeaf = (middle: Vector3, size: number, off: number) => (u: number, down: number) => {
  const x = (u - 0.5) * WIDTH * size;
  const away = Math.abs(u - 0.5) * 2;
  const arch = 0.016 * Math.sin(away * Math.PI) ** 0.8;
  const swell = 0.026 * Math.sin(0.74 * Math.PI * away ** 0.7);
  return along(middle, FACE, x, (0.5 - down) * HEIGHT * size + swell, arch - OPEN * Math.abs(x) + off);
};

/** An open leaf over the whole book. */
function leaf(middle: Vector3, { size, off, picture, half }: Leaf): Shape {
  const torn = (share: number) => 0.02 * Math.sin(share * 23) + 0.014 * Math.sin(share * 41 + 1);
  const inside = (u: number, down: number): readonly [number, number] => {
    if (!half) return [u, down];
    const across = half[0] < 0 ? u * (0.5 + torn(down)) : 1 - (1 - u) * (0.5 - torn(down));
    const below = half[1] > 0 ? down * (0.5 + torn(u)) : 1 - (1 - down) * (0.5 - torn(u));
    return [across, below];
  };
  const front = onLeaf(middle, size, off);
  const back = onLeaf(middle, size, off - 0.004);
  const rows = half ? 12 : 3;
  return Shape.join(
    sheet((u, down) => front(...inside(u, down)), {
      columns: 20,
      rows,
      picture: (u, down) => picture(...inside(u, down)),
    }),
    sheet((u, down) => back(...inside(1 - u, down)), { columns: 20, rows, picture: paint('deep') }),
  );
}
const cover = { size: 1.13, off: -0.006, picture: paint('main') };
const pages = { size: 1, off: 0.003, picture: paint('art') };

/** A quarter of the book with its golden corner, around the middle of the whole book. */
export function pieceOfBook(half: Half): Shape {
  const middle = v(0, 0, 0);
  return Shape.join(leaf(middle, { ...cover, half }), leaf(middle, { ...pages, half }), corner(middle, ...half));
}
/** A golden triangle over a corner of the cover. */
function corner(middle: Vector3, x: number, y: number): Shape {
  const place = onLeaf(middle, 1.15, 0.006);
  const at = (aside: number, down: number) =>
    place(Math.abs((x > 0 ? 1 : 0) - aside * (1 - down) * 0.15), Math.abs((y > 0 ? 0 : 1) - down * 0.22));
  return sheet(at, { columns: 3, rows: 3, picture: paint('gold'), isTurned: x * y > 0 });
}

const SPINE = ART / 2;
/** Rain over a stream on the left page, and its tale on the right one, under a moon. */
const scene =
  path(`M0,0H${ART}V${ART}H0Z`, { fill: '#fffdf4' }) +
  path(`M22,290 C70,220 120,320 ${SPINE},262 V356 H22Z`, { fill: '#7fd0f4' }) +
  path(`M22,312 C70,246 120,342 ${SPINE},288`, contour('#fff', 10)) +
  each(
    [
      [46, 70],
      [92, 116],
      [140, 66],
      [48, 170],
      [138, 172],
    ],
    ([x, y]) =>
      path('M0,-22 C10,-4 14,2 14,10 A14,14 0 1 1 -14,10 C-14,2 -10,-4 0,-22Z', {
        fill: '#5aa8f0',
        transform: `translate(${x} ${y}) scale(1.25)`,
      }),
  ) +
  flower(44, 300, 56) +
  disc(290, 84, 44, { fill: round(['#fff0a0', '#ffcf58']) }) +
  disc(310, 72, 38, { fill: '#fffdf4' }) +
  times(6, (i) => line(`M226,${154 + i * 34} H${i === 5 ? 290 : 350}`, '#8fa6dc', 11)) +
  // The edges of the pages below, and the hollow at the spine.
  each([5, 13, ART - 13, ART - 5], (x) => line(`M${x},0 V${ART}`, '#cdb894', 3)) +
  path(`M${SPINE - 34},0 h68 V${ART} h-68Z`, { fill: across('#a98a6a/0', '#a98a6a/.75', '#a98a6a/0') }) +
  line(`M${SPINE},0 V${ART}`, '#7c5a48', 5);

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
        bow(sum(top, v(0, -0.02, -0.085)), v(0, -1, 0), 0.036, { up: v(0, 0, 1), picture: paint('main') }),
      ),
    };
  },
});
