import type { Ray, Sprite3D } from '../../platform';
import { MeshPicker } from './MeshPicker';

/** What a ray meets on a mesh, nearest first. */
export class UVPickerByMesh {
  /** Of a node with a mesh. Nearest first; one entry without a hit when there is none. */
  static pick(ray: Ray, mesh: Sprite3D, facingOnly = false, subMeshes?: readonly number[]) {
    return MeshPicker.pick(mesh, ray, facingOnly, subMeshes, true);
  }
}
