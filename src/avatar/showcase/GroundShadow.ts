import { mgrRes } from '../../core/load/mgrRes';
import { MeshSprite3D, PrimitiveMesh, type Sprite3D, timer, UnlitMaterial, Vector3, Vector4 } from '../../platform';
import { RoleAvatar } from '../doll/RoleAvatar';
import type { NpcAvatar } from '../npc/NpcAvatar';

const SOFT_DISC = 'res/effect/glow.png';
const LILAC = new Vector4(0.3, 0.2, 0.55, 0.5);
const WIDTH = 0.95;
const LENGTH = 0.7;
/** The shadow is a little above the ground, which would hide it otherwise. */
const HEIGHT = 0.015;
/** The shadow of somebody who stands is smaller than that of a runner. */
const STANDING = 0.6;
const HIPS = 'Bip001';

/** The soft shadow of a figure. It stays on the ground when she jumps. */
export class GroundShadow extends MeshSprite3D {
  /** Gives a figure a shadow of her own, which moves, disappears and ends with her. */
  static below(figure: RoleAvatar | NpcAvatar) {
    const shadow = figure.parent!.addChild(new GroundShadow());
    shadow.transform.localScale = new Vector3(STANDING, 1, STANDING);
    const follow = () => {
      if (figure.destroyed) return shadow.destroy();
      shadow.active = figure.active;
      shadow.follow(figure, hipsOf(figure));
    };
    timer.frameLoop(1, shadow, follow);
    follow();
  }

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

  /** `aside` says how far she is from her place. */
  follow({ transform }: Sprite3D, aside = { x: 0, z: 0 }) {
    const { localPositionX: x, localPositionZ: z } = transform;
    this.transform.localPosition = { x: x + aside.x, y: HEIGHT, z: z + aside.z };
  }
  override destroy(withChildren?: boolean) {
    this.renderer.sharedMaterial?.destroy();
    super.destroy(withChildren);
  }
}

/** Where a clip has moved a figure, for instance in a dance for two. */
function hipsOf(figure: RoleAvatar | NpcAvatar) {
  const body = figure instanceof RoleAvatar ? figure.baseBody : figure.body;
  return body?.callable ? body.getChild(HIPS)?.transform.localPosition : undefined;
}
