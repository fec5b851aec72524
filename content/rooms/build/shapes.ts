/** Surfaces for building rooms, in metres. They stand on y = 0 and face the camera; charts run right and down. */
import { ShapeUtils, Vector2 } from 'three';
import type { Point } from '../../../src/tables/types';
import { clamp, mix, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { cross, path, times, towards, type Vector3, v } from '../../models/shape/vectors';
import type { Look, Piece } from './piece';

/**
 * Gives both ends as well, so there is one value more than `count`: steps(4) is 0, 0.25, 0.5,
 * 0.75, 1.
 */
const steps = (count: number) => Array.from({ length: count + 1 }, (_, i) => i / count);

/** A grid over any function: with this many columns and rows, or with lines at these places. */
export function sheet(
  look: Look,
  columns: number | readonly number[],
  rows: number | readonly number[],
  at: Piece['at'],
): Piece {
  // A number gives even lines. A list is used as it is, so it has to rise from 0 to 1 to cover the
  // whole surface.
  const xs = typeof columns === 'number' ? steps(columns) : columns;
  const ys = typeof rows === 'number' ? steps(rows) : rows;
  // Measures a curve as 24 straight pieces. The first step has no point before it and adds 0.
  const length = (line: (t: number) => Vector3) =>
    steps(24).reduce((sum, t, i) => (i ? sum + line(t).distanceTo(line((i - 1) / 24)) : 0), 0);
  // Takes the longest of three lines across the sheet and leaves out its very edges, which may
  // shrink to a point, as at the poles of a ball. The minimum of 0.01 keeps the size above zero.
  const longest = (line: (across: number) => (t: number) => Vector3) =>
    Math.max(0.01, ...[0.1, 0.5, 0.9].map((across) => length(line(across))));
  const triangles: number[] = [];
  for (let row = 0; row < ys.length - 1; row++) {
    for (let column = 0; column < xs.length - 1; column++) {
      // Points are numbered row by row. With three lines across, the first cell has corner 0 and
      // below 3, which gives the triangles 0, 3, 4 and 0, 4, 1. Both run counterclockwise when x
      // goes right and y goes down, and that decides which side is the front.
      const corner = row * xs.length + column;
      const below = corner + xs.length;
      triangles.push(corner, below, below + 1, corner, below + 1, corner + 1);
    }
  }
  return {
    ...look,
    at,
    width: longest((y) => (x) => at(x, y)),
    height: longest((x) => (y) => at(x, y)),
    points: ys.flatMap((y) => xs.map((x): Point => [x, y])),
    triangles,
  };
}

/** A flat form with holes. */
export function board(look: Look, outline: readonly Point[], ...holes: readonly (readonly Point[])[]): Piece {
  const xs = outline.map(([x]) => x);
  const ys = outline.map(([, y]) => y);
  // The chart starts at the top left, so x is measured from the left edge and y from the top one.
  const left = Math.min(...xs);
  const top = Math.max(...ys);
  const width = Math.max(...xs) - left;
  const height = top - Math.min(...ys);
  // Callers may list an outline or a hole in either direction, because it is reversed here where
  // necessary.
  const wound = (points: readonly Point[], isClockwise: boolean) => {
    const list = points.map(([x, y]) => new Vector2(x, y));
    return ShapeUtils.isClockWise(list) === isClockwise ? list : list.reverse();
  };
  const edge = wound(outline, false);
  const gaps = holes.map((hole) => wound(hole, true));
  // The triangles number the points of the edge first and then those of each hole, so `points` has
  // to keep that same order. `at` undoes the division in `points`: if the outline goes from -1 to
  // 1 and is 3 high, the chart point 0.25, 0 lies at -0.5, 3.
  return {
    ...look,
    at: (x, y) => v(left + x * width, top - y * height, 0),
    width,
    height,
    points: [edge, ...gaps].flat().map(({ x, y }) => [(x - left) / width, (top - y) / height]),
    triangles: ShapeUtils.triangulateShape(edge, gaps).flat(),
  };
}

export function rectangle(look: Look, width: number, height: number): Piece {
  const half = width / 2;
  return board(look, [
    [-half, 0],
    [half, 0],
    [half, height],
    [-half, height],
  ]);
}

/** An outline for `board`. */
export function arch(width: number, height: number): Point[] {
  // An arch 2 wide and 3 high has its bow around 0, 2: it goes from 1, 2 over 0, 3 to -1, 2. The
  // height must be at least half the width, or the bow would start below the ground.
  const half = width / 2;
  const bow = steps(24).map((t): Point => {
    const angle = t * Math.PI;
    return [Math.cos(angle) * half, height - half + Math.sin(angle) * half];
  });
  return [[half, 0], ...bow, [-half, 0]];
}
/** The line around an arch from foot to foot, `out` metres outside it. */
export function aroundArch(width: number, height: number, out: number, z: number): (t: number) => Vector3 {
  // `out` widens the bow but not the straight part, so the line keeps the same middle as the arch
  // and the same distance everywhere.
  const straight = height - width / 2;
  const half = width / 2 + out;
  const bow = Math.PI * half;
  return (t) => {
    // `run` is the way covered so far: up one side, over the bow, down the other. The angle stays
    // at 0 on the first side and at half a turn on the second, while `foot` rises, waits and
    // sinks. With width 2, height 3 and `out` 0, the middle t = 0.5 is the top, at 0, 3.
    const run = t * (2 * straight + bow);
    const angle = clamp((run - straight) / half, 0, Math.PI);
    const foot = run < straight ? run : straight - Math.max(0, run - straight - bow);
    return v(Math.cos(angle) * half, foot + Math.sin(angle) * half, z);
  };
}
/** An outline around 0, 0. */
export const ellipse = (width: number, height = width, corners = 40): Point[] =>
  ringOf(corners, (angle) => [Math.cos(angle) * width, Math.sin(angle) * height]);

/** The outline of a turned form, from top to bottom. */
export type Profile = readonly (readonly [radius: number, y: number])[];

/** `flat` is its depth as a fraction of its width. */
export function lathe(look: Look, profile: Profile, around: number, flat = 1): Piece {
  // The length of the profile up to each point. As fractions these become the rows of the sheet,
  // so each corner of the profile gets a row of its own and the picture is spread by real length.
  // Runs of 0, 0.2 and 0.3 give stops at 0, 0.667 and 1. The profile needs some length, or this
  // divides by zero.
  const runs = [0];
  for (const [i, [radius, y]] of profile.entries()) {
    const before = profile[i - 1];
    if (before) runs.push(runs[i - 1]! + Math.hypot(radius - before[0], y - before[1]));
  }
  const stops = runs.map((run) => run / runs.at(-1)!);
  const along = (down: number) => {
    // Looks for the section that ends at or after `down`. The minimum of 1 means there is a point
    // before it even at 0, and the tiny margin absorbs rounding.
    const next = Math.max(
      1,
      stops.findIndex((stop) => stop >= down - 1e-9),
    );
    const from = profile[next - 1]!;
    const to = profile[next]!;
    // If the first two points are equal, their section has no length, and the 1 avoids 0 / 0.
    const share = (down - stops[next - 1]!) / (stops[next]! - stops[next - 1]! || 1);
    return [mix(from[0], to[0], share), mix(from[1], to[1], share)] as const;
  };
  return sheet(look, around, stops, (x, down) => {
    const [radius, y] = along(down);
    // The middle of the picture faces the camera and its two ends meet at the back.
    const angle = (x - 0.5) * TURN;
    return v(Math.sin(angle) * radius, y, Math.cos(angle) * radius * flat);
  });
}

/** A round profile through a few points. */
export const rounded = (profile: Profile, count: number): Profile =>
  path(
    profile.map(([radius, y]) => v(radius, y, 0)),
    count + 1,
  ).map(({ x, y }) => [x, y]);

/** A ball around its own middle, round or flattened. */
export const ball = (look: Look, width: number, height = width, depth = width, around = 16): Piece =>
  lathe(
    look,
    steps(Math.ceil(around / 2)).map((t) => [Math.sin(t * Math.PI) * width, Math.cos(t * Math.PI) * height]),
    around,
    depth / width,
  );

/** A round ball around its own middle. */
export const globe = (look: Look, radius: number, around: number): Piece => ball(look, radius, radius, radius, around);

interface Tube {
  readonly rings?: number;
  readonly sides?: number;
  /** A direction that the line never takes, by default z. */
  readonly across?: Vector3;
}
/**
 * x goes around the line and y along it; the ends stay open. `line` must return a new vector for
 * each call, because the result is changed in place below.
 */
export function tube(look: Look, line: (t: number) => Vector3, radius: number, options: Tube) {
  const { rings = 16, sides = 8, across = v(0, 0, 1) } = options;
  return sheet(look, sides, rings, (x, y) => {
    // The direction comes from two points close to y, held within 0 and 1 at the ends. If it were
    // parallel to `across`, the cross product would be zero and the tube would collapse onto its
    // line.
    const along = towards(line(Math.max(y - 0.01, 0)), line(Math.min(y + 0.01, 1)));
    const side = cross(along, across).normalize();
    const angle = x * TURN;
    return line(y)
      .addScaledVector(side, -Math.cos(angle) * radius)
      .addScaledVector(cross(side, along), -Math.sin(angle) * radius);
  });
}

/**
 * The faces and `roundBox` share these vectors, so nothing may change them in place.
 */
const X = v(1, 0, 0);
const Y = v(0, 1, 0);
const Z = v(0, 0, 1);
/** The faces of a box, each with its directions to the right and down, as seen from outside. */
const FACES = {
  front: [X, times(Y, -1)],
  back: [times(X, -1), times(Y, -1)],
  right: [times(Z, -1), times(Y, -1)],
  left: [Z, times(Y, -1)],
  top: [X, Z],
  bottom: [X, times(Z, -1)],
} as const;

type Size = readonly [width: number, height: number, depth: number];
/** A box with soft edges. Faces may look different; null leaves one out. */
export function roundBox(
  look: Look,
  [width, height, depth]: Size,
  radius: number,
  faces: { readonly [Face in keyof typeof FACES]?: Look | null } = {},
): Piece[] {
  const half = v(width / 2, height / 2, depth / 2);
  // The box without its soft edge. The surface lies `radius` away from this core, so the radius
  // must not exceed half of the shortest side.
  const core = half.clone().subScalar(radius);
  const lines = (length: number) => {
    // Lines crowd where the edge bends, and the flat middle is a single cell. Length 1 and radius
    // 0.1 give 0, 0.04, 0.075, 0.1 and their mirror images from 0.9 to 1. At the limit of 0.5 both
    // halves meet, and the set drops the double line.
    const edge = Math.min(radius / length, 0.5);
    const near = [0, edge * 0.4, edge * 0.75, edge];
    return [...new Set([...near, ...near.map((place) => 1 - place)])].sort((a, b) => a - b);
  };
  const size = (axis: Vector3) => Math.abs(axis.dot(half)) * 2;
  return Object.entries(FACES).flatMap(([name, [right, down]]) => {
    const own = faces[name as keyof typeof FACES];
    if (own === null) return [];
    const out = cross(down, right);
    return sheet(own ?? look, lines(size(right)), lines(size(down)), (x, y) => {
      // Starts on the sharp box around 0, 0, 0, finds the nearest point of the core and sets the
      // distance from it to the radius. Flat parts stay where they are, but in a cube of 2 with
      // radius 0.2 the corner 1, 1, 1 moves to about 0.915 on each axis. The lift onto the ground
      // has to come last, because the core is centred on 0.
      const place = times(right, (x - 0.5) * size(right))
        .addScaledVector(down, (y - 0.5) * size(down))
        .addScaledVector(out, size(out) / 2);
      const inside = place.clone().clamp(times(core, -1), core);
      return place
        .sub(inside)
        .setLength(radius)
        .add(inside)
        .add(v(0, half.y, 0));
    });
  });
}
