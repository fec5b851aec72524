import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import type { PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { mgrRes } from '../../../core/load/mgrRes';
import { Mathf } from '../../../core/tools/Mathf';
import { MeshSprite3D, PrimitiveMesh, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { Veil } from '../../../render/camera/Veil';
import { PaintMaterialTest } from '../../../render/materials/PaintMaterialTest';
import { photograph } from '../../../room/result/photos';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { POSES } from '../poses';

export const MIRROR = 'res/texture/mirror.png';

const CAMERA = { place: new Vector3(0, 1.35, 2.08), turn: new Vector3(-1, 0, 0), fieldOfView: 30 };
/** The wall is a little larger than the tallest screen. */
const WALL = { width: 2.3, height: 3.2, place: new Vector3(0, 1.2, -2.4), turn: new Vector3(-3, 0, 0) };

/** The resolution of the still picture, which is that of a phone's screen. */
const PHONE_DENSITY = 1.5;
const DISSOLVE_SECONDS = 2;

/** The magic mirror, with a doll in front of it who dissolves into the next one. */
export class ContestantScene {
  readonly avatar: RoleAvatar;
  private pose = 0;
  /** A picture of the last doll. Behind it, the next one gets dressed. */
  private readonly veil: Veil;
  private readonly wallMaterial = new PaintMaterialTest();
  private isOver = false;

  constructor(
    private readonly panel: PanelBase3D,
    parts: readonly PartId[],
    arrived: Done,
  ) {
    panel.createScene3DBack(0, fieldOfViewFor(CAMERA.fieldOfView), CAMERA.place, CAMERA.turn);
    const { camera, scene3DBack } = panel;
    this.veil = new Veil(camera, 1);

    const wall = scene3DBack.root.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(WALL.width, WALL.height)));
    wall.transform.localPosition = WALL.place;
    wall.transform.localRotationEuler = WALL.turn;
    mgrRes.loadTexture2D(MIRROR, (picture) => {
      if (!picture || this.isOver) return;
      this.wallMaterial.albedoTexture = picture;
      wall.renderer.sharedMaterial = this.wallMaterial;
    });

    this.avatar = scene3DBack.root.addChild(
      new RoleAvatar(parts, (avatar) => {
        this.strikePose(avatar);
        arrived();
      }),
    );
  }

  /** Never the same pose twice in a row. */
  private strikePose(avatar = this.avatar) {
    this.pose = (this.pose + Mathf.random(1, 2)) % POSES.length;
    avatar.playAnimation(POSES[this.pose]!, true);
  }

  /** The doll on the screen dissolves from the middle, and the next one stands behind her. */
  changeTo(parts: readonly PartId[], appears: Done, changed: Done) {
    this.veil.cover(photograph(this.panel.camera, PHONE_DENSITY));
    this.avatar.dress(parts, false, () => {
      if (this.isOver) return;
      this.strikePose();
      appears();
      this.veil.dissolve(DISSOLVE_SECONDS, () => {
        this.veil.lift();
        changed();
      });
    });
  }

  dispose() {
    this.isOver = true;
    this.avatar.destroy();
    this.veil.dispose();
    this.wallMaterial.destroy();
  }
}
