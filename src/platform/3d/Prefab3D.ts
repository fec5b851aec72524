import { Resource } from '../Resource';
import type { Sprite3D } from './Sprite3D';

/** A loaded 3D file. */
export class Prefab3D extends Resource {
  /** `resources` are the meshes and materials in the file. @internal */
  constructor(
    private readonly model: Sprite3D,
    private resources: readonly Resource[],
  ) {
    super();
  }
  /** Returns a new tree, created by `clone`. */
  create(): Sprite3D {
    return this.model.clone();
  }
  /** Moves a tree that `create` has returned back to the place, rotation and scale that the file gives it. */
  putBack(tree: Sprite3D): void {
    tree.transform.copy(this.model.transform);
  }
  override destroy(): void {
    if (this.destroyed) return;
    this.model.destroy();
    for (const resource of this.resources) resource.destroy();
    // Whoever still knows the file must not keep its meshes in memory.
    this.resources = [];
    super.destroy();
  }
}
