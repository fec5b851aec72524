import type { Ray, Sprite3D } from '../../platform';
import { MeshPicker } from './MeshPicker';

/** What a ray meets on a mesh, nearest first. */
export class UVPickerByMesh {
  /** Where a ray hits the mesh of a node, nearest first. When it misses, there is one entry without a hit. */
  static pick(ray: Ray, mesh: Sprite3D, facingOnly = false, subMeshes?: readonly number[]) {
    return MeshPicker.pick(mesh, ray, facingOnly, subMeshes, true);
  }
}
