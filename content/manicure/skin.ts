/** Paints the hand: soft light on its form, rosy joints and tips, and a fine outline. */
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { clipped, contour, disc, each, group, line, path, round } from '../art/svg';
import { between, clamp } from '../models/shape/numbers';
import { lazily } from '../pipeline/lazily';
import { depthAt, fingerList, fingers, type Joint, turnOf } from './hand';

/** The area of the hand's picture, in the coordinates of the hand. */
export const FRAME = { left: -290, top: -860, width: 580, height: 1180 } as const;

/** Design pixels between two samples of light; the light is soft, and the outline stays sharp. */
const CELL = 3;

/**
 * Red, green and blue, each from 0 to 255.
 */
type Color = readonly [number, number, number];
/** From the shade to the light. */
const SKIN: readonly (readonly [light: number, color: Color])[] = [
  [0, [232, 150, 146]],
  [0.3, [246, 182, 168]],
  [0.55, [255, 212, 195]],
  [0.78, [255, 230, 216]],
  [1, [255, 243, 235]],
];
/**
 * The light must be from 0 to 1: above the last edge no entry is found and the lookup fails, so
 * the caller clamps it first. A light of 0.4 lies between the edges 0.3 and 0.55, and its share is
 * 0.1 / 0.25 = 0.4 of the way to the lighter colour.
 */
function skinAt(light: number): Color {
  const next = SKIN.findIndex(([edge]) => edge >= light);
  if (next === 0) return SKIN[0]![1];
  const [from, one] = SKIN[next - 1]!;
  const [to, other] = SKIN[next]!;
  return between(one, other, (light - from) / (to - from));
}

/**
 * The extra sample puts the last one on or past the frame's edge: 580 / 3 rounds up to 194 steps,
 * which need 195 samples.
 */
const columns = Math.ceil(FRAME.width / CELL) + 1;
const rows = Math.ceil(FRAME.height / CELL) + 1;
const xOf = (column: number) => FRAME.left + column * CELL;
const yOf = (row: number) => FRAME.top + row * CELL;

/**
 * Gives two fields, row by row: the distance to the edge of the hand, negative inside, and the
 * height of its surface.
 */
function sample() {
  const out = new Float32Array(columns * rows);
  const height = new Float32Array(columns * rows);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const depth = depthAt(xOf(column), yOf(row));
      const i = row * columns + column;
      out[i] = depth.out;
      const inside = clamp(-depth.out / depth.thickness);
      // The profile is a quarter of a circle, steep at the edge and level at full depth. Halfway
      // in, the height is already 0.87 of the thickness; outside the hand it is 0.
      height[i] = depth.thickness * Math.sqrt(1 - (1 - inside) ** 2);
    }
  }
  return { out, height };
}

/**
 * Blurs along the rows and then along the columns, which gives the same result as a square of
 * weights with far less work. Each pass writes to a new array, so the given field stays as it was
 * and no blurred value is read too early.
 */
function blurred(field: Float32Array, radius: number): Float32Array {
  let from = field;
  for (const [step, count, other, others] of [
    [1, columns, columns, rows],
    [columns, rows, 1, columns],
  ] as const) {
    const to = new Float32Array(field.length);
    for (let line = 0; line < others; line++) {
      for (let i = 0; i < count; i++) {
        let sum = 0;
        let weights = 0;
        for (let k = -2 * radius; k <= 2 * radius; k++) {
          // Beyond the border the outermost sample is repeated, so the arm does not fade where the
          // picture ends.
          const at = clamp(i + k, 0, count - 1);
          const weight = Math.exp((-k * k) / (2 * radius * radius));
          sum += weight * from[line * other + at * step]!;
          weights += weight;
        }
        to[line * other + i * step] = sum / weights;
      }
    }
    from = to;
  }
  return from;
}

/** The light comes from the top left. */
const SUN = [-0.42, -0.5, 0.76] as const;

/**
 * Blurs the heights first, because the slopes between raw samples would show hard creases where
 * fingers and palm meet.
 */
function shade({ height }: ReturnType<typeof sample>): Uint8ClampedArray {
  const soft = blurred(height, 2);
  const pixels = new Uint8ClampedArray(columns * rows * 4);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const at = (dx: number, dy: number) =>
        soft[clamp(row + dy, 0, rows - 1) * columns + clamp(column + dx, 0, columns - 1)]!;
      // The difference spans two cells, so dividing by their width gives the slope per design
      // pixel, whatever the cell size.
      const slopeX = (at(1, 0) - at(-1, 0)) / (2 * CELL);
      const slopeY = (at(0, 1) - at(0, -1)) / (2 * CELL);
      const length = Math.hypot(slopeX, slopeY, 1);
      const facing = 1 / length;
      const sun = (-slopeX * SUN[0] - slopeY * SUN[1] + SUN[2]) / length;
      // Adds a base, the sun and a part for surfaces that face the viewer. Level skin has sun 0.76
      // and facing 1, so it gets 0.12 + 0.62 * 0.856 + 0.34 = 0.99, almost the lightest colour.
      const light = 0.12 + 0.62 * Math.max(0, sun * 0.6 + 0.4) + 0.34 * facing ** 0.7;
      // Every pixel is opaque, also outside the hand; the clip in bareHand cuts those away.
      pixels.set([...skinAt(clamp(light)).map(Math.round), 255], (row * columns + column) * 4);
    }
  }
  return pixels;
}

function toPng(pixels: Uint8ClampedArray): string {
  const canvas = createCanvas(columns, rows);
  canvas.getContext('2d').putImageData(new ImageData(pixels, columns, rows), 0, 0);
  return canvas.toDataURL();
}

/** The outline, found by following the edge of the field. */
function outline({ out }: ReturnType<typeof sample>): string {
  const points = new Map<string, readonly [number, number]>();
  const links = new Map<string, string[]>();
  const value = (column: number, row: number) => out[row * columns + column]!;
  // Finds where the edge crosses one side of a cell, or gives null if both corners are on the same
  // side. The name comes from the grid, so two neighbouring cells give their shared side the same
  // name, and that joins their pieces of line. With values -1 and 2 the crossing is a third of the
  // way, 1 pixel from the first corner.
  const crossing = (column: number, row: number, isDown: boolean) => {
    const one = value(column, row);
    const other = isDown ? value(column, row + 1) : value(column + 1, row);
    if (one < 0 === other < 0) return null;
    const share = (one / (one - other)) * CELL;
    const name = `${column},${row},${isDown}`;
    points.set(name, isDown ? [xOf(column), yOf(row) + share] : [xOf(column) + share, yOf(row)]);
    return name;
  };
  for (let row = 0; row + 1 < rows; row++) {
    for (let column = 0; column + 1 < columns; column++) {
      const edges = [
        crossing(column, row, false),
        crossing(column + 1, row, true),
        crossing(column, row + 1, false),
        crossing(column, row, true),
      ].filter((name) => name !== null);
      if (edges.length < 2) continue;
      const [a, b] = edges as [string, string];
      links.set(a, [...(links.get(a) ?? []), b]);
      links.set(b, [...(links.get(b) ?? []), a]);
    }
  }
  // The line is open where the arm leaves the picture.
  const start = [...links].find(([, ends]) => ends.length === 1)?.[0];
  // A closed line has two links at every point, so without an edge that runs out of the grid there
  // is nowhere to start.
  if (!start) throw new Error('The hand has no open end');
  const line = [points.get(start)!];
  // Walks from point to point, and never back to the one it just left. It stops at the other open
  // end, where no further link is found.
  for (let last = start, here = links.get(start)![0]; here; ) {
    line.push(points.get(here)!);
    const next: string | undefined = links.get(here)!.find((name) => name !== last);
    last = here;
    here = next;
  }
  // The curves run from middle to middle, with the found points as their control points.
  // Neighbouring curves share a direction where they meet, which hides the steps of the grid.
  const middles = line.slice(1).map(([x, y], i) => [(x + line[i]![0]) / 2, (y + line[i]![1]) / 2] as const);
  const at = ([x, y]: readonly [number, number]) => `${x.toFixed(1)},${y.toFixed(1)}`;
  return `M${at(line[0]!)} L${at(middles[0]!)} ${middles
    .slice(1)
    .map((middle, i) => `Q${at(line[i + 1]!)} ${at(middle)}`)
    .join(' ')} L${at(line.at(-1)!)}`;
}

const blush = ([x, y]: Joint, radius: number, opacity: number) =>
  disc(x, y, radius, { fill: round([`#ff8f8f/${opacity}`, `#ff8f8f/${opacity * 0.55}`, '#ff8f8f/0']) });

/** Two fine folds over a joint. */
function folds(joints: readonly Joint[], at: number, size: number): string {
  // Needs a joint before this one, as the folds are turned by the direction from there.
  const joint = joints[at]!;
  const [x, y] = joint;
  const color = '#e58f88';
  return group(
    { transform: `translate(${x} ${y}) rotate(${turnOf(joints[at - 1]!, joint)}) scale(${size})`, opacity: 0.55 },
    line('M-13,-6 Q0,-10 13,-6', color, 1.7),
    line('M-15,1 Q0,-3 15,1', color, 2),
    line('M-10,8 Q0,5 10,8', color, 1.7),
  );
}

/** The hand around 0, 0. */
export const bareHand = lazily(() => {
  const field = sample();
  // The edge stays open for the strokes, so no line is drawn across the arm; only the clip closes
  // it.
  const edge = outline(field);
  const { left, top } = FRAME;
  // A pixel's middle is its sample, so the image starts half a cell before the frame and is one
  // cell wide per column: from -291.5, and 585 wide.
  const size = `x="${left - CELL / 2}" y="${top - CELL / 2}" width="${columns * CELL}" height="${rows * CELL}"`;
  return (
    clipped(
      path(`${edge}Z`),
      `<image ${size} preserveAspectRatio="none" xlink:href="${toPng(shade(field))}"/>`,
      each(fingerList, (joints) => {
        // Joints are counted back from the tip. The thumb leaves out the fourth one from the end
        // and the folds there.
        const last = joints.length - 1;
        return (
          blush(joints[last]!, 42, 0.4) +
          blush(joints[last - 1]!, 30, 0.18) +
          blush(joints[last - 2]!, 36, 0.24) +
          (joints === fingers.thumb ? '' : blush(joints[last - 3]!, 40, 0.24) + folds(joints, last - 2, 1)) +
          folds(joints, last - 1, 0.8)
        );
      }),
      path(edge, contour('#ef9c94', 9, { opacity: 0.3 })),
    ) + path(edge, contour('#cf7474', 2.6, { 'stroke-linejoin': 'round' }))
  );
});
