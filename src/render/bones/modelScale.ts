import type { Sprite3D } from '../../platform';

/** How much larger a node stands in the world than in its model. Models are scaled evenly. */
export function modelScale(node: Sprite3D): number {
  const [x = 0, y = 0, z = 0] = node.transform.worldMatrix.elements;
  return Math.hypot(x, y, z);
}
