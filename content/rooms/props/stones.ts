/** Cut stones, the same from front and back, about 1 high in each direction from their middle. */
import type { Point } from '../../../src/tables/types';
import { clamp, degrees, heartAt, mix, seeded } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { Shape } from '../../models/shape/Shape';
import { normalOf, type Vector3, v } from '../../models/shape/vectors';
import { brightness } from './ramps';

/** A polygon with `each` points on every side. */
const polygon = (corners: readonly Point[], each: number) =>
  corners.flatMap(([x, y], i) => {
    // The last corner leads back to the first, which closes the outline.
    const [nextX, nextY] = corners[(i + 1) % corners.length]!;
    // `k / each` never reaches 1, because the next side begins with that point. So five corners
    // with 3 points each give 15 points, none of them twice.
    return Array.from({ length: each }, (_, k): Point => [mix(x, nextX, k / each), mix(y, nextY, k / each)]);
  });

/** The outlines of the cuts, counter-clockwise. */
const cuts = {
  drop: ringOf(14, (angle) => [-0.86 * Math.sin(angle) * Math.sin(angle / 2), Math.cos(angle)]),
  heart: ringOf(16, (angle) => {
    const [x, y] = heartAt(angle);
    return [-0.98 * x, 1.03 * y + 0.08];
  }),
  brilliant: polygon(
    [
      [0.52, 0.78],
      [-0.52, 0.78],
      [-0.95, 0.32],
      [0, -0.95],
      [0.95, 0.32],
    ],
    3,
  ),
  oval: ringOf(14, (angle) => [-0.76 * Math.sin(angle), Math.cos(angle)]),
  crystal: ringOf(6, (angle) => [-0.7 * Math.sin(angle), Math.cos(angle)]),
  star: ringOf(10, (angle) => {
    // The points are 36 degrees apart: even ones are tips, odd ones are notches. Rounding takes
    // away the small errors of the division before the remainder is tested.
    const radius = Math.round(angle / degrees(36)) % 2 ? 0.62 : 1.04;
    return [-Math.sin(angle) * radius, Math.cos(angle) * radius];
  }),
} satisfies Record<string, readonly Point[]>;
export type Cut = keyof typeof cuts;

/**
 * `light` follows the order of `shape.corners`, as `Ramps.paint` expects, so paint the stone
 * before joining it to something else.
 */
export interface Stone {
  readonly shape: Shape;
  /** The brightness of each corner. */
  readonly light: readonly number[];
  /** The points of the stone's edge. */
  readonly rim: readonly Vector3[];
}

export function stone(cut: Cut, size: number): Stone {
  const outline = cuts[cut];
  const count = outline.length;
  // Seeded, so a cut gets the same sparkle each time it is built.
  const roll = seeded(count);
  const shape = new Shape();
  const light: number[] = [];
  // Every triangle gets three corners of its own with one shared direction. Corners shared between
  // faces would make the stone look round instead of cut.
  const face = (...places: readonly [Vector3, Vector3, Vector3]) => {
    const [a, b, c] = places;
    const normal = normalOf(a, b, c);
    // Neighbours shine differently, as in every cut stone.
    const own = 0.12 + 0.62 * brightness(normal) ** 2 + 0.3 * (roll() - 0.4);
    const corners = places.map((place) => {
      // Pushed together with its corner, to keep both lists in step. Dividing by `size` gives
      // small and large stones the same shading, lighter towards the upper left.
      light.push(clamp(own + 0.16 * (place.y / size) - 0.1 * (place.x / size)));
      return shape.corner(place.clone(), 0, 0, 1, normal.clone());
    }) as [number, number, number];
    shape.triangle(...corners);
  };
  for (const side of [1, -1]) {
    const ring = (i: number, share: number, depth: number) => {
      // `i` runs from -1, for the crown before the first point, up to `count`. Adding `count`
      // first keeps the remainder from being negative: with 14 points, -1 becomes 13.
      const [x, y] = outline[(i + count) % count]!;
      return v(x * share, y * share, side * depth).multiplyScalar(size);
    };
    const table = (i: number) => ring(i, 0.52, 0.42);
    const girdle = (i: number) => ring(i, 1, 0.05);
    // Crown points lie halfway between two outline points, which makes the slanting facets.
    const crown = (i: number) => ring(i, 0.8, 0.27).lerp(ring(i + 1, 0.8, 0.27), 0.5);
    // The back is a mirror image, which would turn its triangles inside out; swapping two corners
    // makes them face outwards again.
    const add = (a: Vector3, b: Vector3, c: Vector3) => (side > 0 ? face(a, b, c) : face(a, c, b));
    for (let i = 0; i < count; i++) {
      // The flat middle first, then four triangles from there to the edge. That makes five for
      // each outline point and side, or 140 for a cut with 14 points.
      add(v(0, 0, side * 0.42 * size), table(i), table(i + 1));
      add(table(i), crown(i), table(i + 1));
      add(table(i), crown(i - 1), girdle(i));
      add(table(i), girdle(i), crown(i));
      add(crown(i), girdle(i), girdle(i + 1));
    }
  }
  return { shape, light, rim: polygon(outline, 4).map(([x, y]) => v(x, y, 0).multiplyScalar(size)) };
}
