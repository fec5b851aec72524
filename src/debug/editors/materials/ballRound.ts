/*
 * Boxes in the corners of a model's meshes along the scene's axes and returns the sphere through
 * the corners of that box. Skinned and plain renderers share one loop and differ only in how their
 * corners reach scene space.
 */
import { type Sprite3D, Vector3 } from '../../../platform';
import { calcSkinnedMeshVerts, isSkinned } from '../../../render/paint/meshCorners';
import { findAllMeshRenderers, findAllSkinnedMeshRenderers } from '../../../ui/helper/nodes';

/** The sphere around all meshes below a node, in the scene. Null if there are none, for example in a camera's model. */
export function ballRound(node: Sprite3D): { readonly middle: Vector3; readonly radius: number } | null {
  const low = new Vector3(Infinity, Infinity, Infinity);
  const high = new Vector3(-Infinity, -Infinity, -Infinity);
  const point = new Vector3();
  for (const renderer of [
    ...findAllSkinnedMeshRenderers(node, null, true),
    ...findAllMeshRenderers(node, null, true),
  ]) {
    const { mesh } = renderer;
    if (!mesh) continue;
    const isMoved = isSkinned(renderer);
    const places = isMoved
      ? calcSkinnedMeshVerts(renderer, [...renderer.sharedMaterials.keys()], true)
      : mesh.getPositions();
    for (let i = 0; i < places.length; i += 3) {
      point.setTo(places[i]!, places[i + 1]!, places[i + 2]!);
      // Plain mesh positions are local to their owner, while the skinned ones are used as they
      // come.
      if (!isMoved) renderer.owner.transform.toWorld(point, point);
      low.setTo(Math.min(low.x, point.x), Math.min(low.y, point.y), Math.min(low.z, point.z));
      high.setTo(Math.max(high.x, point.x), Math.max(high.y, point.y), Math.max(high.z, point.z));
    }
  }
  // Without a single corner the box is still inside out, Infinity against -Infinity.
  if (low.x > high.x) return null;
  // A box from (0, 0, 0) to (2, 4, 4) has the diagonal 6, so the radius is 3 around (1, 2, 2).
  return { middle: low.lerp(high, 0.5), radius: low.distance(high) / 2 };
}
