import { mgrRes } from '../../../core/load/mgrRes';
import { MeshSprite3D, PrimitiveMesh, type Sprite3D, UnlitMaterial, Vector4 } from '../../../platform';

const SOFT_DISC = 'res/effect/glow.png';
const LILAC = new Vector4(0.3, 0.2, 0.55, 0.5);
const WIDTH = 0.95;
const LENGTH = 0.7;
/** The shadow is a little above the ground, which would hide it otherwise. */
const HEIGHT = 0.015;

/** The soft shadow of a runner. It stays on the ground when she jumps. */
export class GroundShadow extends MeshSprite3D {
  constructor() {
    super(PrimitiveMesh.createPlane(WIDTH, LENGTH));
    const material = new UnlitMaterial();
    material.renderMode = UnlitMaterial.RENDERMODE_TRANSPARENT;
    material.albedoColor = LILAC;
    // Without its picture it would be a dark square.
    mgrRes.loadTexture2D(SOFT_DISC, (picture) => {
      material.albedoTexture = picture;
      if (picture) this.renderer.sharedMaterial = material;
    });
  }

  follow({ transform }: Sprite3D) {
    this.transform.localPosition = { x: transform.localPositionX, y: HEIGHT, z: transform.localPositionZ };
  }
  override destroy(withChildren?: boolean) {
    this.renderer.sharedMaterial?.destroy();
    super.destroy(withChildren);
  }
}
