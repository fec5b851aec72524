import type { Mesh } from './Mesh';
import { MeshRenderer } from './Renderer';
import { SkinnedMeshRenderer } from './SkinnedMeshRenderer';
import { Sprite3D } from './Sprite3D';

/** A node that shows a mesh as it is. */
export class MeshSprite3D extends Sprite3D {
  readonly renderer = this.addComponent(MeshRenderer);

  constructor(mesh?: Mesh) {
    super();
    if (mesh) this.renderer.mesh = mesh;
  }
  protected override createTwin(): Sprite3D {
    return new MeshSprite3D();
  }
}

/** A node that shows a mesh moved by bones. */
export class SkinnedMeshSprite3D extends Sprite3D {
  readonly renderer = this.addComponent(SkinnedMeshRenderer);

  protected override createTwin(): Sprite3D {
    return new SkinnedMeshSprite3D();
  }
}
