/** Tells whether light gets past a set of triangles. */
import { BufferAttribute, BufferGeometry, DoubleSide, Ray, Triangle } from 'three';
import { MeshBVH, SAH } from 'three-mesh-bvh';
import { TURN } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { type Axes, along, cross, Vector3, v } from '../shape/vectors';

export class Obstacles {
  private readonly tree: MeshBVH;
  private readonly ray = new Ray();
  /** What blocked the last ray often blocks the next one, too. */
  private readonly blocker = new Triangle();
  private readonly place = new Vector3();

  constructor(...shapes: readonly Shape[]) {
    const { corners, triangles } = Shape.join(...shapes);
    const places = corners.flatMap(({ place }) => place.toArray());
    const geometry = new BufferGeometry();
    geometry.setAttribute('position', new BufferAttribute(Float32Array.from(places), 3));
    geometry.setIndex(new BufferAttribute(Uint32Array.from(triangles), 1));
    this.tree = new MeshBVH(geometry, { strategy: SAH });
  }

  isFree(from: Vector3, way: Vector3, reach: number): boolean {
    const { ray, blocker, place, tree } = this;
    ray.set(from, way);
    const isHit = ray.intersectTriangle(blocker.a, blocker.b, blocker.c, false, place) !== null;
    if (isHit && place.distanceTo(from) <= reach) return false;
    const face = tree.raycastFirst(ray, DoubleSide, 0, reach)?.face;
    if (face) blocker.setFromAttributeAndIndices(tree.geometry.getAttribute('position'), face.a, face.b, face.c);
    return !face;
  }
  /** How far away the first triangle is, and the number of one of its corners, counted through all shapes. */
  hit(from: Vector3, way: Vector3, reach: number): { readonly distance: number; readonly corner: number } | null {
    this.ray.set(from, way);
    const found = this.tree.raycastFirst(this.ray, DoubleSide, 0, reach);
    return found && { distance: found.distance, corner: found.face!.a };
  }
}

/** The fraction of the directions that lead to the sky. If the first few agree, the others are not tried. */
export function shareOfFree(obstacles: Obstacles, from: Vector3, ways: readonly Vector3[], reach: number): number {
  const FEW = Math.ceil(ways.length / 4);
  let free = 0;
  for (const [i, way] of ways.entries()) {
    if (i === FEW && (free === 0 || free === FEW)) return free / FEW;
    if (obstacles.isFree(from, way, reach)) free += 1;
  }
  return free / ways.length;
}

/** Evenly spread directions around `axis`; width 1 covers half a sphere, as light falls on a surface. */
export function cone(axis: Vector3, width: number, count: number, turn = 0): Vector3[] {
  const side = cross(Math.abs(axis.y) > 0.9 ? v(1, 0, 0) : v(0, 1, 0), axis).normalize();
  const axes: Axes = [side, cross(axis, side), axis];
  return Array.from({ length: count }, (_, i) => {
    const radius = Math.sqrt((i * 0.7548776662466927 + turn) % 1) * width;
    const angle = ((i * 0.5698402909980532 + turn * 1.618) % 1) * TURN;
    const ahead = Math.sqrt(Math.max(1e-4, 1 - radius * radius));
    return along(v(0, 0, 0), axes, Math.cos(angle) * radius, Math.sin(angle) * radius, ahead);
  });
}
