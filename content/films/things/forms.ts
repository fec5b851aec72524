/** The forms from which the things of films are built. */
import { ShapeUtils, Vector2 } from 'three';
import type { Point } from '../../../src/tables/types';
import { ball, flower, sheet } from '../../models/shape/forms';
import { degrees, mix, smoothWay, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';
import { shapeOf } from '../../rooms/build/piece';
import { lathe, type Profile, roundBox, rounded } from '../../rooms/build/shapes';

const PLAIN = { paint: '' };

/** A round form with the upright axis as its middle, smoothly through these points from the top down. */
export const turned = (profile: Profile, around = 24, rings = 22) =>
  shapeOf(lathe(PLAIN, rounded(profile, rings), around)).smooth();

/** A box with soft edges that stands on y = 0. */
export const block = (width: number, height: number, depth: number, edge = 0.02) =>
  Shape.join(...roundBox(PLAIN, [width, height, depth], edge).map((piece) => shapeOf(piece).smooth()));

/** A flower with few corners, for trees and rings with many flowers. */
export const blossom = (middle: Vector3, facing: Vector3, size: number) =>
  flower(v(0, 0, 0), facing, 0.03).move((place) => place.multiplyScalar(size / 0.03).add(middle));

/** A flat thing with round edges, like a biscuit, which faces the viewer. */
export function biscuit(outline: readonly Point[], depth: number, edge = depth * 0.4): Shape {
  const points = outline.map(([x, y]) => new Vector2(x, y));
  if (ShapeUtils.area(points) < 0) points.reverse();
  const count = points.length;
  const inner = points.map((point, i) => {
    const ahead = points[(i + 1) % count]!.clone().sub(points[(i + count - 1) % count]!);
    return point.clone().sub(new Vector2(ahead.y, -ahead.x).setLength(edge));
  });
  const at = (ring: readonly Vector2[], round: number) => ring[Math.round(round * count) % count]!;
  const rim = sheet(
    (round, back) => {
      const { x, y } = at(back === 0 || back === 1 ? inner : points, round);
      return v(x, y, (0.5 - back) * depth);
    },
    { columns: count, rows: 3 },
  );
  const faces = [1, -1].map((side) => {
    const face = new Shape();
    for (const { x, y } of inner) face.corner(v(x, y, (side * depth) / 2), 0, 0, 1, v(0, 0, side));
    face.triangles = ShapeUtils.triangulateShape(inner, []).flat();
    return face.straighten();
  });
  return Shape.join(rim, ...faces);
}

/** A smooth outline through a few points. */
export function outline(points: readonly Point[], each = 5): Point[] {
  const count = points.length;
  return points.flatMap((_, i) => {
    const near = (step: number) => points[(i + step + count) % count]!;
    const a = near(-1);
    const b = near(0);
    const c = near(1);
    const d = near(2);
    return Array.from({ length: each }, (_, k): Point => {
      const between = (axis: 0 | 1) => smoothWay(a[axis], b[axis], c[axis], d[axis], k / each);
      return [between(0), between(1)];
    });
  });
}
export const circle = (radius: number, corners = 40, from = 0, to = 1): Point[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = (from + ((to - from) * i) / (to - from === 1 ? corners : corners - 1)) * TURN;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });

/** A fold of paper with three corners, seen from both sides. */
export function fold(a: Vector3, b: Vector3, c: Vector3): Shape {
  const shape = new Shape();
  shape.face([a, b, c]);
  shape.face([c, b, a]);
  return shape;
}

export const moved = (shape: Shape, x: number, y: number, z = 0) => shape.move((place) => place.add(v(x, y, z)));
/** Degrees around the axis that points to the viewer. */
export const tilted = (shape: Shape, angle: number) => turnedAbout(shape, v(0, 0, 1), angle);
export function turnedAbout(shape: Shape, axis: Vector3, angle: number): Shape {
  for (const { place, normal } of shape.corners) {
    place.applyAxisAngle(axis, degrees(angle));
    normal.applyAxisAngle(axis, degrees(angle));
  }
  return shape;
}
/** Turns a staff upright: as it is designed, it has its top at +z and faces -y. */
export function upright(shape: Shape): Shape {
  for (const { place, normal } of shape.corners) {
    for (const way of [place, normal]) way.set(way.x, way.z, -way.y);
  }
  return shape;
}
/** Turns all triangles towards a point, for the inside of a room. */
export function towardsInside(shape: Shape, point: Vector3) {
  for (const { place, normal } of shape.corners) normal.copy(point).sub(place).normalize();
  return shape.straighten();
}

interface Wings {
  /** Half the length of the highest feather. */
  readonly size: number;
  /** How far from the middle they start. */
  readonly gap: number;
  /** The angles of the highest and the lowest feather above the horizon. */
  readonly angles: readonly [highest: number, lowest: number];
}
/** Two small wings of three feathers each, for a star or a heart between them. */
export const smallWings = (middle: Vector3, { size, gap, angles: [highest, lowest] }: Wings): Shape[] =>
  [1, -1].flatMap((side) =>
    [0, 1, 2].map((feather) => {
      const angle = mix(highest, lowest, feather / 2);
      const ahead = v(side * Math.cos(angle), Math.sin(angle), 0);
      const length = size * (1 - 0.18 * feather);
      const place = middle.clone().addScaledVector(ahead, gap + length);
      return ball(place, v(length, size * 0.28, size * 0.125), {
        axes: [ahead, v(-ahead.y, ahead.x, 0), v(0, 0, 1)],
        columns: 14,
      });
    }),
  );
