import type { Faces } from '../../contracts/faces';
import { registry } from '../../core/registry';
import type { Ray, Sprite3D } from '../../platform';
import { MeshPicker } from './MeshPicker';

/** What a ray meets on a mesh, nearest first. */
export class UVPickerByMesh {
  static pick(ray: Ray, mesh: Sprite3D, facingOnly = false, subMeshes?: readonly number[]) {
    return MeshPicker.pick(mesh, ray, facingOnly, subMeshes, true);
  }
}
UVPickerByMesh satisfies Faces['UVPickerByMesh'];
registry.UVPickerByMesh = UVPickerByMesh;
