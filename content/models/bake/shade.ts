/**
 * Puts shade into normals. The toon material darkens what turns away from the light, and the light hangs on the camera,
 * almost in front. So a normal that is bent towards the floor is dark from every side.
 */
import { clamp } from '../shape/numbers';
import type { Corner, Shape } from '../shape/Shape';
import { Vector3 } from '../shape/vectors';
import { cone, type Obstacles } from './rays';

const floor = new Vector3(0, -1, 0);

/** `light` tells how much light reaches each corner, 1 to 0. */
export function shade(shape: Shape, light: (corner: Corner, index: number) => number): void {
  for (const [i, corner] of shape.corners.entries()) {
    const open = clamp(light(corner, i));
    corner.normal.multiplyScalar(open).addScaledVector(floor, Math.sqrt(1 - open * open)).normalize();
  }
}

/** The share of the sky that each corner sees within `reach`. */
export function openness(shape: Shape, obstacles: Obstacles, reach: number, rays: number): number[] {
  return shape.corners.map(({ place, normal }, i) => {
    const from = place.clone().addScaledVector(normal, 0.003);
    const ways = cone(normal, 0.95, rays, i * 0.618);
    return ways.filter((way) => obstacles.isFree(from, way, reach)).length / rays;
  });
}

/** The share of a soft lamp that each corner sees; it hangs above and before the corner, wherever on her that is. */
export function lamplight(shape: Shape, obstacles: Obstacles, rays = 40): number[] {
  return shape.corners.map(({ place, normal }, i) => {
    const lamp = new Vector3(place.x, 0, place.z).setLength(0.8).setY(0.6).normalize();
    const from = place.clone().addScaledVector(normal, 0.003);
    const ways = cone(lamp, 0.7, rays, i * 0.618);
    return ways.filter((way) => obstacles.isFree(from, way, 0.6)).length / rays;
  });
}
