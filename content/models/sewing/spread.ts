/**
 * Spreads cloth flat in one picture, so that it can be painted: evenly, every spot at a place of its own, and without a
 * break in any visible part.
 */
import { remembering } from '../../pipeline/lazily';
import { layOut } from '../file/charts';
import { clamp, mix, TURN } from '../shape/numbers';
import { type Corner, copyOf, Shape } from '../shape/Shape';
import { type Axes, cross, type Vector3 } from '../shape/vectors';

/** A piece that lies around an axis. Its seam is opposite its front. */
export interface Roll {
  readonly shape: Shape;
  readonly middle: Vector3;
  readonly down: Vector3;
  readonly front: Vector3;
  /** Where its places are on her, if it does not hang as it was cut. What is painted on it stays in its place. */
  readonly hang?: (place: Vector3) => Vector3;
}

/** Skirts wider than this radius are made narrower, or their back would be tilted in the picture. */
const WIDE = 0.14;
const DRAWN_TOGETHER = 0.6;
const BINS = 60;
/** Pieces are placed on a grid with this many steps along each side of the picture. */
const GRID = 1024;

export function spread(rolls: readonly Roll[]): Shape {
  const pieces = rolls.map(unroll);
  return Shape.join(
    ...layOut(pieces, GRID).map(({ piece, x, y, width, height }) => {
      for (const corner of piece.shape.corners) {
        corner.u = (x + ((corner.u - piece.left) / piece.width) * width) / GRID;
        corner.v = (y + ((corner.v - piece.top) / piece.height) * height) / GRID;
      }
      return piece.shape;
    }),
  );
}

/** A flat copy, in metres. */
function unroll({ shape, middle, down, front, hang }: Roll) {
  const axes: Axes = [cross(down, front).normalize().negate(), down, front];
  const places = shape.corners.map(({ place }) => within(place, middle, axes));
  if (hang) shape.move(hang).smooth();
  const profile = profileOf(places);
  const flat = new Shape();
  /** Copies of corners, some of them a whole turn further on. */
  const turned = remembering((turn: number) =>
    remembering((index: number) => {
      const { angle, along } = places[index]!;
      const { radius, length } = profile(along);
      return flat.corners.push(copyOf(shape.corners[index]!, { u: (angle + turn) * radius, v: length })) - 1;
    }),
  );
  shape.eachTriangle((...corners) => {
    const angles = corners.map((corner) => places[corner]!.angle);
    // A triangle at the seam stays whole, on the side where most of it lies.
    const isAtSeam = Math.max(...angles) - Math.min(...angles) > Math.PI;
    const side = Math.sign(angles.reduce((sum, angle) => sum + Math.sign(angle), 0)) || 1;
    const [a, b, c] = corners.map((corner, i) =>
      turned(isAtSeam && Math.sign(angles[i]!) !== side ? side * TURN : 0)(corner),
    );
    flat.triangle(a!, b!, c!);
  });
  const [left, right] = rangeOf(flat.corners, 'u');
  const [top, bottom] = rangeOf(flat.corners, 'v');
  return { shape: flat, left, top, width: right - left, height: bottom - top };
}

interface Place {
  readonly angle: number;
  readonly along: number;
  readonly far: number;
}
function within(place: Vector3, middle: Vector3, [side, down, front]: Axes): Place {
  const way = place.clone().sub(middle);
  const aside = way.dot(side);
  const ahead = way.dot(front);
  return { angle: Math.atan2(aside, ahead), along: way.dot(down), far: Math.hypot(aside, ahead) };
}

/** How wide a piece is at each height, and how long the cloth is down to there. */
function profileOf(places: readonly Place[]) {
  const alongs = places.map(({ along }) => along);
  const first = Math.min(...alongs);
  const step = (Math.max(...alongs) - first) / BINS;
  const binOf = (along: number) => clamp((along - first) / step, 0, BINS);
  const sums = Array.from({ length: BINS + 1 }, () => ({ far: 0, count: 0 }));
  for (const { along, far } of places) {
    const bin = sums[Math.round(binOf(along))]!;
    bin.far += far;
    bin.count += 1;
  }
  const known = sums.flatMap(({ far, count }, bin) => (count ? [[bin, far / count] as const] : []));
  const measured = (bin: number) => {
    const before = known.findLast(([at]) => at <= bin) ?? known[0]!;
    const after = known.find(([at]) => at >= bin) ?? known.at(-1)!;
    return after[0] === before[0] ? before[1] : mix(before[1], after[1], (bin - before[0]) / (after[0] - before[0]));
  };
  // Folds and single corners must not be visible in the picture.
  const smoothed = sums.map((_, bin) => {
    const near = [-2, -1, 0, 1, 2].map((way) => measured(clamp(bin + way, 0, BINS)));
    return near.reduce((sum, far) => sum + far, 0) / near.length;
  });
  const lengths = [0];
  for (let bin = 1; bin <= BINS; bin++) {
    lengths.push(lengths[bin - 1]! + Math.hypot(step, smoothed[bin]! - smoothed[bin - 1]!));
  }
  const read = (values: readonly number[], at: number) => {
    const bin = Math.min(Math.floor(at), BINS - 1);
    return mix(values[bin]!, values[bin + 1]!, at - bin);
  };
  return (along: number) => {
    const far = read(smoothed, binOf(along));
    return {
      radius: far < WIDE ? far : mix(WIDE, far, DRAWN_TOGETHER),
      length: read(lengths, binOf(along)),
    };
  };
}

const rangeOf = (corners: readonly Corner[], axis: 'u' | 'v') =>
  corners.reduce<readonly [number, number]>(
    ([low, high], corner) => [Math.min(low, corner[axis]), Math.max(high, corner[axis])],
    [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY],
  );
