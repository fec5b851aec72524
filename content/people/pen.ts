/** The strokes that people are drawn with. Lines of points are written as in SVG: '0,-80 20,-50 24,-6'. */

import type { Point } from '../../src/tables/types';
import { glossy } from '../art/motifs';
import {
  type Attributes,
  blur,
  clipped,
  disc,
  down,
  line as drawLine,
  group,
  mirrored,
  oval,
  path,
  times,
} from '../art/svg';
import type { Tone } from '../kit/theme/color';
import { clamp, smoothWay } from '../models/shape/numbers';

/** The width of every outline. */
export const OUTLINE = 1.4;

export const pointsOf = (text: string): Point[] =>
  [...text.matchAll(/(-?[\d.]+),(-?[\d.]+)/g)].map(([, x, y]) => [Number(x), Number(y)]);
export const textOf = (points: readonly Point[]) => points.map(([x, y]) => `${x.toFixed(2)},${y.toFixed(2)}`).join(' ');

/** The place at a fraction of the way along the smooth curve through the points. */
export function along(points: readonly Point[], share: number): Point {
  const last = points.length - 1;
  const index = clamp(Math.floor(share * last), 0, last - 1);
  const coordinate = (axis: 0 | 1) => {
    const from = points[index]![axis];
    const to = points[index + 1]![axis];
    const before = points[index - 1]?.[axis] ?? 2 * from - to;
    const after = points[index + 2]?.[axis] ?? 2 * to - from;
    return smoothWay(before, from, to, after, share * last - index);
  };
  return [coordinate(0), coordinate(1)];
}

/** The place beside the curve, at this distance from it. */
export function beside(points: readonly Point[], share: number, distance: number): Point {
  const [x, y] = along(points, share);
  const [nextX, nextY] = along(points, share + 0.001);
  const reach = distance / Math.hypot(nextX - x, nextY - y);
  return [x + (nextY - y) * reach, y - (nextX - x) * reach];
}

const STEPS = 36;

interface Taper {
  /** The fraction of the way at which the stroke is widest. */
  readonly belly?: number;
  /** The width at its start, as a fraction of its full width. */
  readonly root?: number;
  /** The larger, the blunter its tip. */
  readonly blunt?: number;
}

/** The outline of a brush stroke through the points. It swells to its width and ends in a tip. */
export function stroke(line: string, width: number, { belly = 0.5, root = 0, blunt = 2 }: Taper = {}): string {
  const points = pointsOf(line);
  const sides: [Point[], Point[]] = [[], []];
  for (let step = 0; step <= STEPS; step++) {
    const t = step / STEPS;
    const swell = t < belly ? 1 - (1 - root) * (1 - t / belly) ** 2 : 1 - ((t - belly) / (1 - belly)) ** blunt;
    sides[0].push(beside(points, t, (width * swell) / 2));
    sides[1].unshift(beside(points, t, (-width * swell) / 2));
  }
  return `M${textOf(sides.flat())}Z`;
}

/** The smooth curve through the points, without its leading "M". */
export function curve(line: string): string {
  const points = pointsOf(line);
  return textOf(Array.from({ length: STEPS + 1 }, (_, step) => along(points, step / STEPS)));
}

/** Closes the right half of a shape, written with M, L, Q and C from top to bottom, with its mirror image. */
export function symmetric(half: string): string {
  const pieces = [...half.matchAll(/([MLQC])([^MLQC]+)/g)].map(([, kind, line]) => ({
    kind,
    points: pointsOf(line!).map(([x, y]): Point => [-x, y]),
  }));
  const back = pieces.slice(1).map(({ kind, points }, index) => {
    const start = pieces[index]!.points.at(-1)!;
    return `${kind}${textOf([...points.slice(0, -1).reverse(), start])}`;
  });
  return `${half} L${textOf(pieces.at(-1)!.points.slice(-1))} ${back.reverse().join(' ')}Z`;
}

/** Repeats the drawings of the right side on the left side. */
export const both = (...drawings: string[]) => mirrored(...drawings) + drawings.join('');

/** Shows the drawings only inside the shape. */
export const inside = (shape: string, ...drawings: string[]) => clipped(path(shape), ...drawings);

export const line = (shape: string, color: string, width = OUTLINE, more: Attributes = {}) =>
  drawLine(shape, color, width, more);
export const fill = (shape: string, paint: string, opacity = 1) => path(shape, { fill: paint, opacity });
/** Blurred light or shade. */
export const soft = (deviation: number, ...drawings: string[]) => group({ filter: blur(deviation) }, ...drawings);

/** A shape in a material, lit from above and outlined. The details stay inside it. */
export const piece = (shape: string, tone: Tone, ...details: string[]) =>
  fill(shape, down(tone.light, tone.main, tone.main, tone.deep)) +
  (details.length > 0 ? inside(shape, ...details) : '') +
  line(shape, tone.line);

/** A pearl, a button or a gem. */
export const bead = (x: number, y: number, radius: number, tone: Tone) =>
  disc(x, y, radius, {
    fill: glossy(tone),
    stroke: tone.line,
    'stroke-width': Math.min(radius / 3, 1.1),
  }) + oval(x - radius * 0.3, y - radius * 0.35, radius * 0.3, radius * 0.25, { fill: '#fff', opacity: 0.9 });

/** Draws something at this many evenly spread places on a curve, from end to end. */
export function strung(through: string, count: number, draw: (x: number, y: number, index: number) => string): string {
  const points = pointsOf(through);
  return times(count, (index) => draw(...along(points, index / (count - 1)), index));
}
