/** The surface of a distance field as a shape. */
import { MeshoptSimplifier } from 'meshoptimizer';
import { type Field, slope } from './fields';
import { clamp, mix } from './numbers';
import { Shape } from './Shape';
import { type Vector3, v } from './vectors';

/** Cells are examined in blocks, and only if they are near the surface. */
const BLOCK = 8;
/** The edges of a cell by their ends. The number of a corner is 1 if it is further in x, plus 2 for y and 4 for z. */
const EDGES = [
  ...[0, 2, 4, 6].map((corner) => [corner, corner + 1] as const),
  ...[0, 1, 4, 5].map((corner) => [corner, corner + 2] as const),
  ...[0, 1, 2, 3].map((corner) => [corner, corner + 4] as const),
];

interface Options {
  readonly from: Vector3;
  readonly to: Vector3;
  /** The size of the cells with which the surface is found. */
  readonly cell: number;
  /** How many triangles are left after simplifying. */
  readonly triangles: number;
  readonly seen?: Simplifying['seen'];
}

/** The surface of a field inside the box from `from` to `to`. */
export async function surfaceOf(field: Field, { from, to, cell, triangles, seen }: Options): Promise<Shape> {
  const whole = netOf(field, from, to, cell);
  return settle(await simplify(settle(whole, field), triangles, { seen }), field);
}

/** The values of a field at the points of a grid. There is a cell between eight neighbouring points. */
interface Grid {
  readonly from: Vector3;
  readonly cell: number;
  readonly values: Float32Array;
  /** How many points there are along each axis. */
  readonly size: readonly [x: number, y: number, z: number];
  /** The steps in `values` from a point to the next one in y and in z. */
  readonly row: number;
  readonly layer: number;
}

/** One corner in each cell that the surface crosses, and faces between them. */
function netOf(field: Field, from: Vector3, to: Vector3, cell: number): Shape {
  const grid = measure(field, from, to, cell);
  const shape = new Shape();
  addFaces(shape, grid, addCorners(shape, grid));
  return shape;
}

/** Blocks far from the surface only get the value of their middle. */
function measure(field: Field, from: Vector3, to: Vector3, cell: number): Grid {
  const size = (['x', 'y', 'z'] as const).map(
    (axis) => Math.ceil((to[axis] - from[axis]) / cell / BLOCK) * BLOCK + 1,
  ) as [number, number, number];
  const [nx, ny, nz] = size;
  const at = (i: number, j: number, k: number) => field(from.x + i * cell, from.y + j * cell, from.z + k * cell);
  const row = nx;
  const layer = nx * ny;
  const values = new Float32Array(nx * ny * nz).fill(Number.NaN);
  const reach = cell * BLOCK * 1.74;
  for (let k0 = 0; k0 < nz - 1; k0 += BLOCK) {
    for (let j0 = 0; j0 < ny - 1; j0 += BLOCK) {
      for (let i0 = 0; i0 < nx - 1; i0 += BLOCK) {
        const middle = at(i0 + BLOCK / 2, j0 + BLOCK / 2, k0 + BLOCK / 2);
        const isNear = Math.abs(middle) < reach;
        for (let k = k0; k <= k0 + BLOCK; k++) {
          for (let j = j0; j <= j0 + BLOCK; j++) {
            for (let i = i0; i <= i0 + BLOCK; i++) {
              const place = k * layer + j * row + i;
              if (isNear) values[place] = at(i, j, k);
              else if (Number.isNaN(values[place]!)) values[place] = middle;
            }
          }
        }
      }
    }
  }
  return { from, cell, values, size, row, layer };
}

/** Returns the number of the corner in each cell, or -1. */
function addCorners(shape: Shape, { from, cell, values, size: [nx, ny, nz], row, layer }: Grid): Int32Array {
  const corners = new Int32Array(values.length).fill(-1);
  const cube = [0, 1, row, row + 1, layer, layer + 1, layer + row, layer + row + 1];
  for (let k = 0; k < nz - 1; k++) {
    for (let j = 0; j < ny - 1; j++) {
      for (let i = 0; i < nx - 1; i++) {
        const place = k * layer + j * row + i;
        const isInside = values[place]! < 0;
        if (cube.every((step) => values[place + step]! < 0 === isInside)) continue;
        const middle = crossingOf(cube.map((step) => values[place + step]!))
          .add(v(i, j, k))
          .multiplyScalar(cell)
          .add(from);
        corners[place] = shape.corner(middle);
      }
    }
  }
  return corners;
}

/** The middle of all places where the surface crosses the edges of a cell, as fractions of its size. */
function crossingOf(ends: readonly number[]): Vector3 {
  const crossing = v(0, 0, 0);
  let count = 0;
  for (const [a, b] of EDGES) {
    const one = ends[a]!;
    const other = ends[b]!;
    if (one < 0 === other < 0) continue;
    const share = one / (one - other);
    crossing.add(v(mix(a & 1, b & 1, share), mix((a >> 1) & 1, (b >> 1) & 1, share), mix(a >> 2, b >> 2, share)));
    count += 1;
  }
  return crossing.divideScalar(count);
}

/** A face for each edge between inside and outside, through the cells around it. */
function addFaces(shape: Shape, { values, size: [nx, ny, nz], row, layer }: Grid, corners: Int32Array): void {
  const edges = [
    { next: 1, one: row, other: layer, isTurned: false },
    { next: row, one: 1, other: layer, isTurned: true },
    { next: layer, one: 1, other: row, isTurned: false },
  ];
  for (let k = 1; k < nz - 1; k++) {
    for (let j = 1; j < ny - 1; j++) {
      for (let i = 1; i < nx - 1; i++) {
        const place = k * layer + j * row + i;
        const isInside = values[place]! < 0;
        for (const { next, one, other, isTurned } of edges) {
          if (isInside === values[place + next]! < 0) continue;
          const ring = [place, place - one, place - one - other, place - other].map((cellAt) => corners[cellAt]!);
          if (ring.some((corner) => corner < 0)) continue;
          const [a, b, c, d] = ring as [number, number, number, number];
          if (isInside !== isTurned) shape.quad(a, b, c, d);
          else shape.quad(a, d, c, b);
        }
      }
    }
  }
}

/** Moves the corners onto the surface and takes their normals from the field. */
function settle(shape: Shape, field: Field): Shape {
  for (const { place, normal } of shape.corners) {
    for (let step = 0; step < 2; step++) {
      const way = slope(field, place);
      const steepness = way.length() || 1;
      const distance = clamp(field(place.x, place.y, place.z) / steepness, -0.004, 0.004);
      place.addScaledVector(way, -distance / steepness);
    }
    normal.copy(slope(field, place)).normalize();
  }
  return shape;
}

interface Simplifying {
  /** How far a corner may be off, as a fraction of the whole shape's size. */
  readonly error?: number;
  /** How much normals count. With a small number more triangles are used for the outline, and fewer for the shading. */
  readonly shading?: number;
  /** Moves places apart where the camera comes close, so that more triangles stay there. */
  readonly seen?: (place: Vector3) => Vector3;
}
const STEP = 0.02;
/** Higher than any hair or hat, in metres. */
const TALLEST = 2;
/** Moves a place as if each height were seen from its own distance. `closeness` is how large things look there. */
export function seenFrom(closeness: (y: number) => number): (place: Vector3) => Vector3 {
  const heights = [0];
  for (let y = 0; y < TALLEST; y += STEP) heights.push(heights.at(-1)! + closeness(y) * STEP);
  return ({ x, y, z }) => {
    const at = clamp(y, 0, TALLEST - STEP) / STEP;
    const row = Math.floor(at);
    const size = closeness(y);
    return v(x * size, mix(heights[row]!, heights[row + 1]!, at - row), z * size);
  };
}
/** Fewer triangles with the same look: normals and the picture count as much as the form. */
export async function simplify(
  shape: Shape,
  triangles: number,
  { error = 0.01, shading = 0.25, seen }: Simplifying = {},
): Promise<Shape> {
  if (shape.triangles.length / 3 <= triangles) return shape;
  await MeshoptSimplifier.ready;
  // Where a round piece meets itself, the last digits differ. Each side of that seam would be simplified in its own
  // way, and the seam would open when the doll moves.
  const places = Float32Array.from(
    shape.corners.flatMap(({ place }) => (seen ? seen(place) : place).toArray()),
    (metres) => Math.round(metres * 1e6) / 1e6,
  );
  const looks = Float32Array.from(shape.corners.flatMap(({ normal: { x, y, z }, u, v }) => [x, y, z, u, v]));
  const [kept] = MeshoptSimplifier.simplifyWithAttributes(
    Uint32Array.from(shape.triangles),
    places,
    3,
    looks,
    5,
    [shading, shading, shading, 0.5, 0.5],
    null,
    triangles * 3,
    error,
  );
  const lean = new Shape();
  lean.corners.push(...shape.corners);
  lean.triangles = [...kept];
  return lean.only(() => true);
}
