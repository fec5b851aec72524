/** Pictures of cuts, drawn point by point from the sewn cloth. */
import sharp from 'sharp';
import type { Point } from '../../../src/tables/types';
import { areaOf, blend, type FlatTriangle, sharesAt } from '../shape/flatTriangle';
import { clamp } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import type { Cut } from './cuts';

/** Calls a function for each point of a picture that is in the triangle, or at most `margin` beside it. */
function eachPoint(
  triangle: FlatTriangle,
  size: number,
  margin: number,
  visit: (at: number, shares: readonly number[]) => void,
) {
  const [a, b, c] = triangle;
  const area = areaOf(triangle);
  if (Math.abs(area) < 1e-6) return;
  const reach = (one: Point, other: Point) =>
    (margin * Math.hypot(other[0] - one[0], other[1] - one[1])) / Math.abs(area);
  const beyond = [reach(b, c), reach(c, a), reach(a, b)];
  const range = (axis: 0 | 1) => {
    const values = [a[axis], b[axis], c[axis]];
    return [
      clamp(Math.floor(Math.min(...values) - margin), 0, size - 1),
      clamp(Math.ceil(Math.max(...values) + margin), 0, size - 1),
    ] as const;
  };
  const [left, right] = range(0);
  const [top, bottom] = range(1);
  for (let y = top; y <= bottom; y++) {
    for (let x = left; x <= right; x++) {
      const shares = sharesAt(triangle, x + 0.5, y + 0.5);
      if (shares.every((share, i) => share >= -beyond[i]!)) visit(y * size + x, shares);
    }
  }
}

const PICTURE = 768;
/** The cut's edge is soft over about a point. */
const POINTS_PER_METRE = 500;
/** Cloth continues beyond its edge, because neighbouring points are mixed. */
const MARGIN = 3;

/** Red is what can be cut off. */
export function cutPictureOf(cloth: Shape, cut: Cut): Promise<Buffer> {
  const data = Buffer.alloc(PICTURE * PICTURE * 3);
  for (const margin of [MARGIN, 0]) {
    cloth.eachTriangle((...indices) => {
      const corners = indices.map((index) => cloth.corners[index]!);
      const points = corners.map(({ u, v: down }): Point => [u * PICTURE, down * PICTURE]) as [Point, Point, Point];
      eachPoint(points, PICTURE, margin, (at, shares) => {
        const place = blend(
          corners.map((corner) => corner.place),
          shares,
        );
        data[at * 3] = 255 * clamp(0.5 + cut(place) * POINTS_PER_METRE);
      });
    });
  }
  return sharp(data, { raw: { width: PICTURE, height: PICTURE, channels: 3 } })
    .webp({ lossless: true })
    .toBuffer();
}

const ICON = 320;
/** An icon is drawn this many times larger, because each of its points is there or not: so its edges become smooth. */
const FINE = 3;
const SIZE = ICON * FINE;
/** The widths of its lines. */
const INNER = SIZE / 240;
const OUTER = SIZE / 120;
/** The room around the garment, as a fraction of its size. */
const ROOM = 1.07;
const LIGHT = v(0.12, 0.2, 1).normalize();
const CLOTH = [255, 255, 255];
const SHADE = [206, 184, 230];
const CUT_OFF = [255, 130, 184];
const LINE = [138, 90, 134];
const INNER_LINE = [178, 146, 204];
/** Where the cloth lies this many metres behind its neighbour, a piece ends. */
const STEP = 0.0075;

/** The garment from the front. What will be cut off is pink. */
export function cutIconOf(cloth: Shape, trimmings: Shape, cut: Cut): Promise<Buffer> {
  const data = Buffer.alloc(SIZE * SIZE * 4);
  const depths = new Float32Array(SIZE * SIZE).fill(Number.NEGATIVE_INFINITY);
  const places = [...cloth.corners, ...trimmings.corners].map(({ place }) => place);
  const heights = places.map(({ y }) => y);
  const low = Math.min(...heights);
  const high = Math.max(...heights);
  const wide = 2 * Math.max(...places.map(({ x }) => x));
  const zoom = SIZE / (ROOM * Math.max(high - low, wide));
  const onIcon = ({ x, y }: Vector3): Point => [SIZE / 2 + x * zoom, SIZE / 2 - (y - (low + high) / 2) * zoom];
  const draw = (shape: Shape, colorAt: (place: Vector3) => readonly number[]) =>
    shape.eachTriangle((...indices) => {
      const corners = indices.map((index) => shape.corners[index]!);
      const places = corners.map(({ place }) => place);
      const normals = corners.map(({ normal }) => normal);
      eachPoint(places.map(onIcon) as [Point, Point, Point], SIZE, 0.5, (at, shares) => {
        const place = blend(places, shares);
        if (place.z < depths[at]!) return;
        depths[at] = place.z;
        // As soft as on the doll, so that folds show in front, too.
        const lit = clamp((blend(normals, shares).normalize().dot(LIGHT) - 0.6) / 0.36);
        const color = colorAt(place);
        for (const [i, part] of color.entries()) data[at * 4 + i] = part * (lit + ((1 - lit) * SHADE[i]!) / 255);
        data[at * 4 + 3] = 255;
      });
    });
  draw(cloth, (place) => (cut(place) > 0 ? CUT_OFF : CLOTH));
  draw(trimmings, () => CLOTH);
  innerLines(data, depths);
  outline(data);
  return sharp(data, { raw: { width: SIZE, height: SIZE, channels: 4 } })
    .resize(ICON)
    .webp({ quality: 90 })
    .toBuffer();
}

/** Draws a fine line where one piece lies on another: a cape, a collar, a bow. */
function innerLines(data: Buffer, depths: Float32Array) {
  const border = INNER * SIZE;
  for (let at = border; at < SIZE * SIZE - border; at++) {
    const isEdge = [INNER, -INNER, border, -border].some((way) => depths[at + way]! - depths[at]! > STEP);
    if (isEdge && data[at * 4 + 3]) data.set(INNER_LINE, at * 4);
  }
}

/** Draws a line around everything that is visible. */
function outline(data: Buffer) {
  const isThere = Uint8Array.from({ length: SIZE * SIZE }, (_, at) => (data[at * 4 + 3] ? 1 : 0));
  const reach = Array.from({ length: 2 * OUTER + 1 }, (_, step) => step - OUTER);
  const around = reach.flatMap((down) =>
    reach.filter((right) => Math.hypot(right, down) <= OUTER).map((right) => right + down * SIZE),
  );
  for (let at = 0; at < isThere.length; at++) {
    if (!isThere[at] || [1, -1, SIZE, -SIZE].every((way) => isThere[at + way])) continue;
    for (const way of around) if (!isThere[at + way]) data.set([...LINE, 255], (at + way) * 4);
  }
}
