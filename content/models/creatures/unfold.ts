/** Spreads skins flat and paints them point by point. */
import sharp, { type Sharp } from 'sharp';
import type { Point } from '../../../src/tables/types';
import { remembering } from '../../pipeline/lazily';
import { type Chart, type Flat, inPicture, layOut, MARGIN } from '../file/charts';
import { areaOf, blend, sharesAt } from '../shape/flatTriangle';
import { copyOf, keyOf, Shape } from '../shape/Shape';
import { normalOf, type Vector3, v } from '../shape/vectors';

interface Skin {
  readonly shape: Shape;
  readonly colorAt: (place: Vector3, normal: Vector3) => readonly [red: number, green: number, blue: number];
}

/** A piece of skin that faces one way, as seen from that side. */
interface Island extends Flat {
  readonly skin: Skin;
  /** Corners of the skin, three for each triangle. */
  readonly triangles: readonly number[];
  readonly flat: (place: Vector3) => Point;
}

/**
 * The directions from which a skin is seen: from the right, left, above, below, front and back. Each has its directions
 * of u and v.
 */
const VIEWS = [
  [v(1, 0, 0), v(0, 0, -1), v(0, -1, 0)],
  [v(-1, 0, 0), v(0, 0, 1), v(0, -1, 0)],
  [v(0, 1, 0), v(1, 0, 0), v(0, 0, 1)],
  [v(0, -1, 0), v(1, 0, 0), v(0, 0, -1)],
  [v(0, 0, 1), v(1, 0, 0), v(0, -1, 0)],
  [v(0, 0, -1), v(-1, 0, 0), v(0, -1, 0)],
] as const;
/** A triangle joins its neighbours' view unless it would look much too flat from there. */
const FLATTEST = 0.35;
const ROUNDS = 8;

function islandsOf(skin: Skin): Island[] {
  const { shape } = skin;
  const triangles: [number, number, number][] = [];
  shape.eachTriangle((a, b, c) => triangles.push([a, b, c]));
  const placeOf = (corner: number) => shape.corners[corner]!.place;
  const normals = triangles.map(([a, b, c]) => normalOf(placeOf(a), placeOf(b), placeOf(c)));
  const neighbours = neighboursOf(shape, triangles);
  const isSeen = (triangle: number, view: number) => normals[triangle]!.dot(VIEWS[view]![0]) > FLATTEST;
  let views = normals.map((normal) => {
    const facing = VIEWS.map(([way]) => normal.dot(way));
    return facing.indexOf(Math.max(...facing));
  });
  for (let round = 0; round < ROUNDS; round++) {
    views = views.map((own, triangle) => {
      const [one, two, three] = neighbours[triangle]!.map((next) => views[next]!);
      const common = one === two || one === three ? one : two === three ? two : undefined;
      return common !== undefined && isSeen(triangle, common) ? common : own;
    });
  }

  const islands: Island[] = [];
  const taken = new Set<number>();
  for (const first of triangles.keys()) {
    if (taken.has(first)) continue;
    const members = [first];
    taken.add(first);
    for (const member of members) {
      for (const next of neighbours[member]!) {
        if (taken.has(next) || views[next] !== views[first]) continue;
        taken.add(next);
        members.push(next);
      }
    }
    islands.push(
      islandOf(
        skin,
        members.flatMap((member) => triangles[member]!),
        views[first]!,
      ),
    );
  }
  return islands;
}

function islandOf(skin: Skin, triangles: readonly number[], view: number): Island {
  const [, right, down] = VIEWS[view]!;
  const places = triangles.map((corner) => skin.shape.corners[corner]!.place);
  const xs = places.map((place) => place.dot(right));
  const ys = places.map((place) => place.dot(down));
  const left = Math.min(...xs);
  const top = Math.min(...ys);
  const width = Math.max(...xs) - left + 1e-4;
  const height = Math.max(...ys) - top + 1e-4;
  const flat = (place: Vector3) => [(place.dot(right) - left) / width, (place.dot(down) - top) / height] as const;
  return { skin, triangles, width, height, flat };
}

/** The triangles that share an edge with each triangle. */
function neighboursOf(shape: Shape, triangles: readonly (readonly number[])[]): number[][] {
  const keys = shape.corners.map(({ place }) => keyOf(place));
  const edges = new Map<string, number[]>();
  const edgesOf = ([a, b, c]: readonly number[]) =>
    [
      [a, b],
      [b, c],
      [c, a],
    ].map((ends) =>
      ends
        .map((corner) => keys[corner!]!)
        .sort()
        .join(),
    );
  for (const [i, triangle] of triangles.entries()) {
    for (const edge of edgesOf(triangle)) edges.set(edge, [...(edges.get(edge) ?? []), i]);
  }
  return triangles.map((triangle, i) =>
    edgesOf(triangle).flatMap((edge) => edges.get(edge)!.filter((other) => other !== i)),
  );
}

/** All skins as one shape with one picture. */
export function unfold(skins: readonly Skin[], size: number): { shape: Shape; picture: Sharp } {
  const charts = layOut(skins.flatMap(islandsOf), size);
  const pixels = Buffer.alloc(size * size * 4);
  const shape = new Shape();
  for (const chart of charts) {
    paint(chart, pixels, size);
    const { skin, triangles, flat } = chart.piece;
    const toPicture = inPicture(chart, size);
    const take = remembering((corner: number) => {
      const old = skin.shape.corners[corner]!;
      const [u, w] = toPicture(...flat(old.place));
      return shape.corners.push(copyOf(old, { u, v: w })) - 1;
    });
    for (const corner of triangles) shape.triangles.push(take(corner));
  }
  return { shape, picture: sharp(pixels, { raw: { width: size, height: size, channels: 4 } }).removeAlpha() };
}

/** Paints the triangles of a chart, and then a margin around them, for smaller versions of the picture. */
function paint({ x: left, y: top, width, height, piece }: Chart<Island>, pixels: Buffer, size: number) {
  const { skin, triangles, flat } = piece;
  for (const reach of [0, MARGIN]) {
    for (let i = 0; i < triangles.length; i += 3) {
      const corners = triangles.slice(i, i + 3).map((corner) => skin.shape.corners[corner]!);
      const places = corners.map(({ place }) => place);
      const normals = corners.map(({ normal }) => normal);
      const triangle = places.map((place): Point => {
        const [u, w] = flat(place);
        return [left + u * width, top + w * height];
      }) as [Point, Point, Point];
      const area = Math.abs(areaOf(triangle));
      if (area < 1e-6) continue;
      const sides = triangle.map(([x, y], k) => {
        const [nextX, nextY] = triangle[(k + 1) % 3]!;
        return Math.hypot(nextX - x, nextY - y);
      });
      const slack = (reach * Math.max(...sides)) / area + 1e-3;
      const range = (values: readonly number[]) =>
        [Math.floor(Math.min(...values) - reach), Math.ceil(Math.max(...values) + reach)] as const;
      const [x0, x1] = range(triangle.map(([x]) => x));
      const [y0, y1] = range(triangle.map(([, y]) => y));
      for (let y = Math.max(y0, top - MARGIN); y <= Math.min(y1, top + height + MARGIN - 1); y++) {
        for (let x = Math.max(x0, left - MARGIN); x <= Math.min(x1, left + width + MARGIN - 1); x++) {
          const shares = sharesAt(triangle, x + 0.5, y + 0.5);
          const at = (y * size + x) * 4;
          if (pixels[at + 3] || Math.min(...shares) < -slack) continue;
          const color = skin.colorAt(blend(places, shares), blend(normals, shares).normalize());
          pixels.set([...color, 255], at);
        }
      }
    }
  }
}
