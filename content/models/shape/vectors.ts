/** Points and directions as three.js vectors. The doll looks along +z; her left hand is at +x. */
import { Vector3 } from 'three';

export { Vector3 };

export const v = (x: number, y: number, z: number) => new Vector3(x, y, z);
export const sum = (...parts: readonly Vector3[]) => parts.reduce((all, part) => all.add(part), v(0, 0, 0));
export const times = (vector: Vector3, factor: number) => vector.clone().multiplyScalar(factor);
export const towards = (from: Vector3, to: Vector3) => to.clone().sub(from).normalize();
export const cross = (a: Vector3, b: Vector3) => new Vector3().crossVectors(a, b);
/** The direction in which a triangle faces; its corners run anticlockwise around it. */
export const normalOf = (a: Vector3, b: Vector3, c: Vector3) => cross(b.clone().sub(a), c.clone().sub(a)).normalize();
/** The same point on the doll's other side. */
export const mirrored = ({ x, y, z }: Vector3) => v(-x, y, z);

export type Axes = readonly [x: Vector3, y: Vector3, z: Vector3];
export const WORLD: Axes = [v(1, 0, 0), v(0, 1, 0), v(0, 0, 1)];
/** Axes whose z looks along `facing`, and whose y is as far up as that allows. */
export function axesOf(facing: Vector3, up = v(0, 1, 0)): Axes {
  const z = facing.clone().normalize();
  const side = cross(up, z);
  const x = (side.lengthSq() > 1e-6 ? side : cross(v(0, 0, 1), z)).normalize();
  return [x, cross(z, x), z];
}
/** The place that is x, y, z away along the axes. */
export const along = (from: Vector3, [a, b, c]: Axes, x: number, y: number, z: number) =>
  from.clone().addScaledVector(a, x).addScaledVector(b, y).addScaledVector(c, z);

/** `count` points at equal distances on a soft line through the given ones. */
export function path(points: readonly Vector3[], count: number): Vector3[] {
  const STEPS = 16;
  // The line goes on straight beyond its ends.
  const before = times(points[0]!, 2).sub(points[1]!);
  const after = times(points.at(-1)!, 2).sub(points.at(-2)!);
  const all = [before, ...points, after];
  const fine: Vector3[] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = all.slice(i) as [Vector3, Vector3, Vector3, Vector3];
    for (let step = 0; step < STEPS; step++) {
      const t = step / STEPS;
      const t2 = t * t;
      const t3 = t * t * t;
      fine.push(
        times(a, -0.5 * t + t2 - 0.5 * t3)
          .addScaledVector(b, 1 - 2.5 * t2 + 1.5 * t3)
          .addScaledVector(c, 0.5 * t + 2 * t2 - 1.5 * t3)
          .addScaledVector(d, -0.5 * t2 + 0.5 * t3),
      );
    }
  }
  fine.push(points.at(-1)!.clone());
  const lengths = [0];
  for (let i = 1; i < fine.length; i++) lengths.push(lengths[i - 1]! + fine[i]!.distanceTo(fine[i - 1]!));
  let at = 0;
  return Array.from({ length: count }, (_, i) => {
    const wanted = (lengths.at(-1)! * i) / (count - 1);
    while (at < lengths.length - 2 && lengths[at + 1]! < wanted) at += 1;
    const start = lengths[at]!;
    const end = lengths[at + 1]!;
    return fine[at]!.clone().lerp(fine[at + 1]!, Math.min(1, (wanted - start) / (end - start || 1)));
  });
}
