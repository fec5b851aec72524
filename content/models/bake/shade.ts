/**
 * Puts shade into normals. The toon material darkens surfaces that are turned away from the light, and the light is
 * fixed to the camera, almost in front. So a normal that is bent towards the floor is dark from every side.
 */
import { clamp } from '../shape/numbers';
import { type Corner, keyOf, type Shape } from '../shape/Shape';
import { sum, type Vector3, v } from '../shape/vectors';
import { cone, type Obstacles, shareOfFree } from './rays';

const floor = v(0, -1, 0);

/** `light` says how much light reaches each corner, 1 to 0. */
export function shade(shape: Shape, light: (corner: Corner, index: number) => number): void {
  for (const [i, corner] of shape.corners.entries()) {
    const open = clamp(light(corner, i));
    corner.normal
      .multiplyScalar(open)
      .addScaledVector(floor, Math.sqrt(1 - open * open))
      .normalize();
  }
}

/** A place so far above the surface that its own triangles are not in the way. */
const above = (place: Vector3, normal: Vector3) => place.clone().addScaledVector(normal, 0.003);
/** What is further away than this takes no light from a place. */
const REACH = 0.22;

/** The fraction of the sky that each corner sees. */
export const openness = (shape: Shape, obstacles: Obstacles): number[] =>
  shape.corners.map(({ place, normal }, i) =>
    shareOfFree(obstacles, above(place, normal), cone(normal, 0.95, 40, i * 0.618), REACH),
  );

/** The shape without the triangles that nobody will ever see, because no light reaches them from anywhere. */
export function visiblePart(shape: Shape, obstacles: Obstacles): Shape {
  let count = 0;
  const isSeen = (place: Vector3, normal: Vector3) => {
    const from = above(place, normal);
    const turn = count * 0.618;
    count += 1;
    return cone(normal, 0.95, 32, turn).some((way) => obstacles.isFree(from, way, REACH));
  };
  const seen = new Map(shape.corners.map((corner) => [corner, isSeen(corner.place, corner.normal)]));
  return shape.only((a, b, c) => {
    if (seen.get(a) || seen.get(b) || seen.get(c)) return true;
    const middle = sum(a.place, b.place, c.place).divideScalar(3);
    return isSeen(middle, sum(a.normal, b.normal, c.normal).normalize());
  });
}

/** The fraction of a soft lamp that each corner sees; the lamp is always above and in front of the corner. */
export function lamplight(shape: Shape, obstacles: Obstacles): number[] {
  return shape.corners.map(({ place, normal }, i) => {
    const lamp = v(place.x, 0, place.z).setLength(0.8).setY(0.6).normalize();
    return shareOfFree(obstacles, above(place, normal), cone(lamp, 0.7, 40, i * 0.618), 0.6);
  });
}

/** Each value mixed with those of its neighbours, so that single dark corners do not show as flecks. */
export function evened(shape: Shape, values: readonly number[], rounds = 2): readonly number[] {
  const keys = shape.corners.map(({ place }) => keyOf(place));
  let now = values;
  for (let round = 0; round < rounds; round++) {
    const sums = new Map<string, [sum: number, count: number]>();
    const add = (corner: number, value: number) => {
      const [sum, count] = sums.get(keys[corner]!) ?? [0, 0];
      sums.set(keys[corner]!, [sum + value, count + 1]);
    };
    shape.eachTriangle((a, b, c) => {
      const middle = (now[a]! + now[b]! + now[c]!) / 3;
      for (const corner of [a, b, c]) add(corner, middle);
    });
    now = now.map((value, corner) => {
      const [sum, count] = sums.get(keys[corner]!) ?? [value, 1];
      return sum / count;
    });
  }
  return now;
}
