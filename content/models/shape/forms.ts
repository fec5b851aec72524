/** Forms that many things are made of. Each uses one piece of its picture. */
import { mix, TURN } from './numbers';
import { ringOf } from './ringOf';
import { Shape } from './Shape';
import { type Axes, along, axesOf, cross, path, sum, times, towards, type Vector3, v, WORLD } from './vectors';

/** From a place on a form, 0 to 1, to a place in the picture. */
export interface PictureMap {
  (u: number, v: number): readonly [u: number, v: number];
  /** The piece shows a ball of one material. A form takes from it the places that face the same way. */
  readonly isSolid?: boolean;
}
const wholePicture: PictureMap = (u, v) => [u, v];
/** The part of a picture to which `at` leads. A solid one has no parts. */
export const partOf = (picture: PictureMap, at: PictureMap): PictureMap =>
  picture.isSolid ? picture : (u, v) => picture(...at(u, v));

/** The part of a picture between two heights, from 0 at its top to 1. */
export const strip = (picture: PictureMap, from: number, to: number) =>
  partOf(picture, (u, down) => [u, mix(from, to, down)]);

interface Sheet {
  readonly columns: number;
  readonly rows: number;
  readonly picture?: PictureMap;
  /** How many times the picture is repeated side by side. */
  readonly repeats?: number;
  /** The outside of a turned sheet is the side from which u runs to the left. */
  readonly isTurned?: boolean;
  readonly line?: number;
}

/** A bent sheet, seen from outside with u to the right and v down. */
export function sheet(at: (u: number, v: number) => Vector3, options: Sheet): Shape {
  const { columns, rows, picture = wholePicture, repeats = 1, isTurned = false, line = 1 } = options;
  const shape = new Shape();
  const each = Math.ceil(columns / repeats);
  for (let part = 0; part < repeats; part++) {
    const first = shape.corners.length;
    for (let row = 0; row <= rows; row++) {
      for (let column = 0; column <= each; column++) {
        const u = column / each;
        const down = row / rows;
        shape.corner(at((part + u) / repeats, down), ...picture(u, down), line);
      }
    }
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < each; column++) {
        const corner = first + row * (each + 1) + column;
        const below = corner + each + 1;
        if (isTurned) shape.quad(corner, corner + 1, below + 1, below);
        else shape.quad(corner, below, below + 1, corner + 1);
      }
    }
  }
  return (picture.isSolid ? shape.of(picture) : shape).smooth();
}

interface Tube {
  readonly rings?: number;
  readonly sides?: number;
  readonly isClosed?: boolean;
  readonly picture?: PictureMap;
  readonly line?: number;
}
export function tube(points: readonly Vector3[], radius: number | ((along: number) => number), options: Tube = {}) {
  const { rings = 24, sides = 6, isClosed = false, picture, line } = options;
  const way = path(isClosed ? [...points, points[0]!] : points, rings);
  const size = typeof radius === 'number' ? () => radius : radius;
  const frames: Axes[] = [];
  for (let i = 0; i < rings; i++) {
    const [before, after] = isClosed
      ? [way[(i + rings - 2) % (rings - 1)]!, way[(i + 1) % (rings - 1)]!]
      : [way[Math.max(i - 1, 0)]!, way[Math.min(i + 1, rings - 1)]!];
    const ahead = towards(before, after);
    const old = frames.at(-1)?.[0] ?? cross(ahead, Math.abs(ahead.y) > 0.9 ? v(1, 0, 0) : v(0, 1, 0));
    const side = old.clone().addScaledVector(ahead, -old.dot(ahead)).normalize();
    frames.push([side, cross(ahead, side), ahead]);
  }
  const at = (u: number, down: number) => {
    const ring = Math.round(down * (rings - 1));
    const reach = Math.max(size(down), 1e-4);
    return along(way[ring]!, frames[ring]!, Math.cos(u * TURN) * reach, Math.sin(u * TURN) * reach, 0);
  };
  return sheet(at, { columns: sides, rows: rings - 1, picture, line, isTurned: true });
}

interface Ball {
  readonly columns?: number;
  readonly rows?: number;
  readonly picture?: PictureMap;
  readonly axes?: Axes;
  readonly line?: number;
}
export function ball(middle: Vector3, radius: number | Vector3, options: Ball = {}) {
  const { columns = 10, rows = 7, picture, axes = WORLD, line } = options;
  const size = typeof radius === 'number' ? v(radius, radius, radius) : radius;
  const at = (u: number, down: number) => {
    const turn = u * TURN;
    const fall = down * Math.PI;
    const ring = Math.sin(fall);
    return along(middle, axes, Math.sin(turn) * ring * size.x, Math.cos(fall) * size.y, Math.cos(turn) * ring * size.z);
  };
  return sheet(at, { columns, rows, picture, line });
}

interface Gem {
  readonly picture?: PictureMap;
  readonly sides?: number;
  /** The thickness as a fraction of its radius. */
  readonly depth?: number;
  /** The ratio of height to width. */
  readonly tall?: number;
  /** The width of its flat top, and the height at which it is widest, as fractions. */
  readonly table?: number;
  readonly girdle?: number;
}
/** A cut stone with flat faces. */
export function gem(middle: Vector3, facing: Vector3, radius: number, options: Gem): Shape {
  const { picture = wholePicture, sides = 8, depth = 0.6, tall = 1, table: flat = 0.55, girdle: wide = 0.35 } = options;
  const axes = axesOf(facing);
  const ring = (size: number, out: number) =>
    ringOf(sides, (angle) =>
      along(middle, axes, Math.cos(angle) * size * radius, Math.sin(angle) * size * radius * tall, out * radius),
    );
  const table = ring(flat, depth);
  const girdle = ring(1, depth * wide);
  const foot = ring(0.9, -0.1);
  const top = along(middle, axes, 0, 0, radius * depth);
  const shape = new Shape();
  const face = (...places: Vector3[]) => shape.face(places, 0.8);
  for (let i = 0; i < sides; i++) {
    const next = (i + 1) % sides;
    face(top, table[i]!, table[next]!);
    face(table[i]!, girdle[i]!, girdle[next]!, table[next]!);
    face(girdle[i]!, foot[i]!, foot[next]!, girdle[next]!);
  }
  return shape.of(picture);
}

/** A band that gets wider or narrower, with its two flat sides. */
export function ribbon(
  points: readonly Vector3[],
  facing: Vector3,
  width: (along: number) => number,
  options: Partial<Sheet> = {},
) {
  const { rows = 8, picture, line } = options;
  const way = path(points, rows + 1);
  const at = (side: number) => (u: number, down: number) => {
    const i = Math.round(down * rows);
    const ahead = towards(way[Math.max(i - 1, 0)]!, way[Math.min(i + 1, rows)]!);
    const aside = cross(ahead, facing).normalize();
    const out = cross(aside, ahead).normalize();
    return sum(way[i]!, times(aside, (0.5 - u) * width(down) * side), times(out, side * 0.0006));
  };
  const flat = { columns: 2, rows, picture, line };
  return Shape.join(sheet(at(1), flat), sheet(at(-1), flat));
}

interface Bow {
  readonly up?: Vector3;
  /** Length of the loose ends; 0 for none. */
  readonly tails?: number;
  /** How far what lies below the bow stands out, by the distance from the knot down: the ends hang over it. */
  readonly below?: (drop: number) => number;
  readonly picture?: PictureMap;
  readonly knot?: PictureMap;
}
/** A ribbon bow, `size` from its knot to the tip of a loop. */
export function bow(middle: Vector3, facing: Vector3, size: number, options: Bow = {}): Shape {
  const { up, tails = 1, below = () => 0, picture, knot = picture } = options;
  const axes = axesOf(facing, up);
  const place = (x: number, y: number, z: number) => along(middle, axes, x * size, y * size, z * size);
  const hanging = (x: number, y: number, z: number) => place(x, -y * tails, z + below(y * tails * size) / size);
  /** Large bows have finer loops. */
  const [columns, rows] = size > 0.15 ? [24, 16] : size > 0.05 ? [14, 9] : [10, 6];
  const parts = ([1, -1] as const).flatMap((side) => {
    const loop = sheet(
      (u, down) => {
        const turn = u * TURN;
        // The rings are closest at the tip, which is round.
        const out = 1 - (1 - down) ** 1.6;
        const full = Math.sin(Math.min(out * 1.15, 1) * Math.PI * 0.5) ** 1.2;
        const rim = Math.sqrt(1 - Math.max(0, (out - 0.86) / 0.14) ** 2);
        const tall = (0.1 + 0.5 * full * (1 - 0.55 * Math.max(0, (out - 0.78) / 0.22) ** 2)) * rim;
        const deep = (0.09 + 0.16 * Math.sin(Math.PI * (out * 0.9 + 0.05))) * rim;
        return place(side * (0.08 + out * 0.92), Math.cos(turn) * tall * 0.8 + 0.1 * out, Math.sin(turn) * deep + 0.05);
      },
      { columns, rows, picture, isTurned: side > 0 },
    );
    if (!tails) return [loop];
    const end = [
      place(side * 0.04, -0.05, 0.02),
      hanging(side * 0.3, 0.55, 0.12),
      hanging(side * 0.42, 1.15, 0.05),
      hanging(side * 0.62, 1.75, 0.1),
    ];
    return [loop, ribbon(end, axes[2], (out) => size * (0.2 + 0.2 * out), { rows: 6, picture })];
  });
  return Shape.join(
    ...parts,
    ball(place(0, 0, 0.12), v(0.15, 0.17, 0.12).multiplyScalar(size), {
      picture: knot,
      axes,
      columns: columns - 2,
      rows: 6,
    }),
  );
}

interface Flower {
  readonly petals?: number;
  readonly picture?: PictureMap;
  readonly heart?: PictureMap;
}
export function flower(
  middle: Vector3,
  facing: Vector3,
  size: number,
  { petals = 5, picture, heart = picture }: Flower = {},
) {
  const [x, y, z] = axesOf(facing);
  const petal = { columns: size > 0.018 ? 14 : 11, rows: 2 };
  const parts = ringOf(petals, (turn) => {
    const angle = turn + 0.3;
    const out = times(x, Math.cos(angle)).addScaledVector(y, Math.sin(angle));
    const place = sum(middle, times(out, size * 0.55), times(z, size * 0.12));
    return ball(place, v(0.4, 0.13, 0.5).multiplyScalar(size), { picture, axes: [cross(z, out), z, out], ...petal });
  });
  return Shape.join(
    ...parts,
    ball(sum(middle, times(z, size * 0.28)), size * 0.26, { picture: heart, columns: 9, rows: 4 }),
  );
}
