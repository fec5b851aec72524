import type { Ray, Sprite3D } from '../../platform';
import { MeshPicker } from './MeshPicker';

/** Finds all places where a ray hits a mesh. */
export class UVPickerByMesh {
  /** Where a ray hits the mesh of a node, closest first. If it misses, there is one entry that says so. */
  static pick(ray: Ray, mesh: Sprite3D, facingOnly = false, subMeshes?: readonly number[]) {
    return MeshPicker.pick(mesh, ray, facingOnly, subMeshes, true);
  }
}
