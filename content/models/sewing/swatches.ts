/** Drawings of cloth, each in the units of its piece. */
import { inGrid } from '../../art/arranged';
import { heart, star, star4 } from '../../art/motifs';
import {
  across,
  at,
  box,
  contour,
  disc,
  down,
  downFrom,
  each,
  filled,
  group,
  line,
  moved,
  oval,
  path,
  times,
} from '../../art/svg';
import { mix, seeded } from '../shape/numbers';
import type { ClothColors } from './colors';

export const flat = (color: string) => filled(1024, 1024, color);
/** A gradient from the top to the bottom of a piece of this height. */
export const fade = (height: number, ...colors: string[]) => filled(1024, height, downFrom(0, height, ...colors));

type Motif = (x: number, y: number, size: number, fill: string) => string;
const blossom: Motif = (x, y, size, fill) =>
  at(
    x,
    y,
    size / 100,
    size * 7,
    each([0, 72, 144, 216, 288], (turn) => oval(0, -28, 20, 24, { fill, transform: `rotate(${turn})` })) +
      disc(0, 0, 14, { fill: '#fff3b0' }),
  );
export const motifs = {
  dot: (x, y, size, fill) => disc(x, y, size / 2, { fill }),
  star: (x, y, size, fill) => star(x, y, size, { fill }),
  spark: star4,
  heart: (x, y, size, fill) => heart(x, y, size, { fill }),
  blossom,
  bow: (x, y, size, fill) =>
    at(
      x,
      y,
      size / 100,
      0,
      path('M0,0 C-14,-34 -50,-30 -48,0 C-50,30 -14,34 0,0 C14,-34 50,-30 48,0 C50,30 14,34 0,0Z', { fill }) +
        oval(0, 0, 9, 12, { fill: '#fff' }),
    ),
  cherry: (x, y, size, fill) =>
    at(
      x,
      y,
      size / 100,
      0,
      path('M-16,20 C-8,-10 4,-30 16,-40 C16,-20 18,0 20,20', contour('#58a868', 7)) +
        disc(-18, 30, 20, { fill }) +
        disc(22, 30, 20, { fill }),
    ),
} satisfies Record<string, Motif>;
type MotifName = keyof typeof motifs;

/** The same motif in staggered rows, about this far apart. Like scattered ones, they continue at the other side. */
export function printed(
  width: number,
  height: number,
  motif: MotifName,
  size: number,
  gap: number,
  ...fills: string[]
): string {
  const marks: string[] = [];
  const columns = Math.round(width / gap);
  for (let row = 0; (row - 0.5) * gap < height; row++) {
    for (let column = 0; column <= columns; column++) {
      const x = ((column + (row % 2) / 2) * width) / columns;
      const y = (row + 0.5) * gap * 0.9;
      marks.push(motifs[motif](x, y, size, fills[(row + (column % columns)) % fills.length]!));
    }
  }
  return marks.join('');
}
/**
 * Randomly scattered motifs, denser at the bottom. Parts that reach over one side continue at the other, because both
 * sides meet on the doll.
 */
export function scattered(
  width: number,
  height: number,
  motif: MotifName,
  count: number,
  sizes: readonly [number, number],
  ...fills: string[]
) {
  const random = seeded(count);
  return times(count, (i) => {
    const x = random() * width;
    const y = random() ** 0.7 * height;
    const size = mix(...sizes, random());
    const places = [x, x - width, x + width].filter((place) => place > -size && place < width + size);
    return each(places, (place) => motifs[motif](place, y, size, fills[i % fills.length]!));
  });
}
export const stripes = (width: number, height: number, count: number, thick: number, color: string) =>
  times(count, (i) => box((i * width) / count, 0, thick, height, 0, { fill: color }));
/** Bands at given heights. */
export const bands = (width: number, color: string, ...rows: readonly (readonly [y: number, height: number])[]) =>
  each(rows, ([y, height]) => box(0, y, width, height, 0, { fill: color }));
/** White scallops with holes, hanging from `y` or standing on it. */
export function lace(width: number, y: number, size: number, hole: string, isUp = false): string {
  const side = isUp ? -1 : 1;
  return times(Math.ceil(width / size), (i) => {
    const x = (i + 0.5) * size;
    return disc(x, y, size * 0.53, { fill: '#fff' }) + disc(x, y + side * size * 0.06, size * 0.16, { fill: hole });
  });
}
/**
 * See-through lace, hanging from its top edge: `count` scallops with hearts and eyelets cut out, and a thin line in
 * `thread`, so that white lace is visible on white.
 */
export function openLace(width: number, height: number, count: number, thread: string): string {
  const step = width / count;
  const hole = (x: number, y: number, rx: number, ry: number) =>
    `M${x - rx},${y} a${rx},${ry} 0 1 0 ${2 * rx},0 a${rx},${ry} 0 1 0 ${-2 * rx},0Z`;
  const edge = times(count, (i) => {
    const x = width - i * step;
    return `C${x - step * 0.04},${height * 1.12} ${x - step * 0.96},${height * 1.12} ${x - step},${height * 0.5}`;
  });
  const holes = times(count, (i) => {
    const x = (i + 0.5) * step;
    const heart = `M${x},${height * 0.76} C${x - step * 0.34},${height * 0.56} ${x - step * 0.16},${height * 0.36} ${x},${height * 0.5} C${x + step * 0.16},${height * 0.36} ${x + step * 0.34},${height * 0.56} ${x},${height * 0.76}Z`;
    return (
      heart +
      hole(x - step * 0.29, height * 0.64, step * 0.055, height * 0.07) +
      hole(x + step * 0.29, height * 0.64, step * 0.055, height * 0.07) +
      each([-0.34, 0, 0.34], (aside) => hole(x + aside * step, height * 0.22, step * 0.09, height * 0.08))
    );
  });
  return path(`M0,0 H${width} V${height * 0.5} ${edge} V0Z${holes}`, {
    fill: '#fff',
    'fill-rule': 'evenodd',
    stroke: thread,
    'stroke-width': height * 0.035,
  });
}
/**
 * The soft shade in the hollow of a fold, deeper towards the hem. It is for a picture that is repeated in each fold,
 * and lies over everything else: without it, white cloth would be one bright area.
 */
export const hollow = (width: number, height: number, shade: string) =>
  group(
    { style: 'mix-blend-mode:multiply' },
    each([0.42, 0.35, 0.28, 0.21, 0.14, 0.07], (half) =>
      path(
        `M${width / 2},0 Q${width * (0.5 - half * 0.5)},${height * 0.4} ${width * (0.5 - half)},${height} ` +
          `H${width * (0.5 + half)} Q${width * (0.5 + half * 0.5)},${height * 0.4} ${width / 2},0Z`,
        { fill: shade, opacity: 0.17 },
      ),
    ),
  );
/** Knitted wool, 128 wide: columns of stitches, each like a V. */
export function knit(height: number, columns: number, rows: number, color: string): string {
  const wide = 128 / columns;
  const tall = height / rows;
  const half = (side: number) =>
    line(
      `M0,${tall * 0.52} Q${side * wide * 0.1},${-tall * 0.3} ${side * wide * 0.42},${-tall * 0.5}`,
      '#fff',
      wide * 0.3,
    );
  const stitch = each([1, -1], half);
  return (
    flat(color) +
    path('M0,0 H1024 V1024 H0Z', { fill: '#7a3a94', opacity: 0.2 }) +
    group(
      { opacity: 0.5 },
      inGrid(wide / 2, tall / 2, wide, tall, columns, rows, (x, y) => moved(x, y, stitch)),
    )
  );
}
export const scales = (width: number, height: number, size: number, ...fills: string[]) => {
  const rows: string[] = [];
  for (let row = Math.ceil(height / (size * 0.6)); row >= 0; row--) {
    for (let column = -1; column <= width / size; column++) {
      const x = (column + (row % 2 ? 0.5 : 0)) * size + size / 2;
      rows.push(
        oval(x, row * size * 0.6, size * 0.54, size * 0.6, {
          fill: fills[(row + column + 8) % fills.length],
          stroke: '#fff',
          'stroke-width': size * 0.05,
          'stroke-opacity': 0.7,
        }),
      );
    }
  }
  return rows.join('');
};

/** A bodice of 512 x 256, whose two ends meet in front: there are laces over a pale panel, and a lace border above. */
export function bodice({ deep, main, light, accent }: ClothColors): string {
  const seams = [90, 148, 206, 256, 306, 364, 422].map((x) =>
    path(`M${x},0 V256`, { stroke: deep, 'stroke-width': 2.4, opacity: 0.4 }),
  );
  // A piece loses its outermost 3 units, where the two halves of each cross meet.
  const laces = Array.from({ length: 6 }, (_, i) => {
    const y = 44 + i * 32;
    return `M25,${y} L3,${y + 16} L25,${y + 32} M487,${y} L509,${y + 16} L487,${y + 32}`;
  });
  const eyelets = Array.from({ length: 7 }, (_, i) =>
    each([25, 487], (x) => oval(x, 44 + i * 32, 3.6, 4.6, { fill: accent })),
  );
  const panel = (x: number) => box(x, 0, 26, 256, 0, { fill: down('#ffffff', light) });
  return [
    filled(512, 256, down(main, deep)),
    ...seams,
    panel(0),
    panel(486),
    path('M27,0 V256 M485,0 V256', { stroke: deep, 'stroke-width': 4, opacity: 0.55 }),
    line(laces.join(''), deep, 4.4),
    ...eyelets,
    filled(512, 20, '#fff'),
    lace(512, 20, 16, main),
    box(0, 244, 512, 12, 0, { fill: accent }),
  ].join('');
}

/** A sleeve of 256 x 128. */
export const sleeve = ({ main, light }: ClothColors) =>
  filled(256, 128, down(main, light, main)) + filled(256, 10, '#fff') + box(0, 112, 256, 16, 0, { fill: '#fff' });

/** A petal of 256 x 256, with its tip at the bottom. An open sheet has no dark line behind its rim, so one is drawn. */
export function petalCloth({ deep, main, light }: ClothColors): string {
  const veins = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) =>
    path(
      `M${128 + i * 6},0 C${128 + i * 16},90 ${128 + i * 26},150 ${128 + i * 24},246`,
      contour(deep, i ? 2.2 : 3.4, { opacity: 0.45 }),
    ),
  );
  return [
    filled(256, 256, down(deep, main, light)),
    ...veins,
    filled(256, 256, across(`${deep}/.5`, `${deep}/0`, '#fff/.16', `${deep}/0`, `${deep}/.5`)),
    // Not near the waist, where the petals cut through each other.
    path('M3,120 V253 H253 V120', contour('#fff', 16, { opacity: 0.7 })),
    path('M0,20 V256 H256 V20', contour(deep, 7, { opacity: 0.7 })),
  ].join('');
}

/** Tulle of 256 x 512, repeated around the doll: scallops with hearts at the hem. */
export const tulle = ({ under, underDeep }: ClothColors) =>
  filled(256, 512, down(under, under, underDeep)) +
  each(
    [
      [50, 330],
      [190, 280],
      [120, 220],
      [215, 372],
      [30, 250],
    ],
    ([x, y]) => star4(x, y, 26),
  ) +
  each(
    [0, 64, 128, 192],
    (x) =>
      path(`M${x},512 V452 A32,24 0 0 1 ${x + 64},452 V512Z`, { fill: '#fff' }) +
      heart(x + 32, 466, 20, { fill: underDeep }),
  ) +
  box(0, 494, 256, 5, 0, { fill: underDeep }) +
  box(0, 420, 256, 4, 0, { fill: '#fff' }) +
  hollow(256, 512, underDeep);
