import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { AnimationId, PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { mgrRes } from '../../../core/load/mgrRes';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { ANIMATION_DB_ID as CLIP } from '../../../data/constants/resourceIds';
import { MeshSprite3D, PrimitiveMesh, type Texture2D, UnlitMaterial, Vector3 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { PaintMaterialTest } from '../../../render/materials/PaintMaterialTest';
import { photograph } from '../../../room/result/photos';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';

export const MIRROR = 'res/texture/mirror.png';

const DEGREE = Math.PI / 180;
const CAMERA = { place: new Vector3(0, 1.35, 2.08), turn: new Vector3(-1, 0, 0), fieldOfView: 30 };
/** It is a little larger than the tallest screen. */
const WALL = { width: 2.3, height: 3.2, place: new Vector3(0, 1.2, -2.4), turn: new Vector3(87, 0, 0) };
const UPRIGHT = new Vector3(90, 0, 0);

/** The still is as sharp as what a phone shows. */
const PHONE_DENSITY = 1.5;
const DISSOLVE_SECONDS = 2;
export const POSES: readonly AnimationId[] = [CLIP.zbs_xuanze01, CLIP.zbs_xuanze02, CLIP.zbs_xuanze03];

/** The magic mirror, and before it a doll who dissolves into the next one. */
export class ContestantScene {
  readonly avatar: RoleAvatar;
  private pose = 0;
  /** Covers all that the camera sees with a picture of the last doll, while the next one gets dressed behind it. */
  private readonly veil: MeshSprite3D;
  private readonly veilMaterial = new PaintMaterialTest();
  private still: Texture2D | null = null;
  private readonly wallMaterial = new PaintMaterialTest();
  private isOver = false;

  constructor(
    private readonly panel: PanelBase3D,
    parts: readonly PartId[],
    arrived: Done,
  ) {
    panel.createScene3DBack(0, fieldOfViewFor(CAMERA.fieldOfView));
    const { camera, scene3DBack } = panel;
    camera.transform.localPosition = CAMERA.place;
    camera.transform.localRotationEuler = CAMERA.turn;

    const height = 2 * Math.tan((camera.fieldOfView / 2) * DEGREE);
    const width = (height * _G.canvasWidth) / _G.canvasHeight;
    this.veil = camera.addChild(new MeshSprite3D(PrimitiveMesh.createPlane(width, height, 2, 2)));
    this.veil.transform.localPosition = new Vector3(0, 0, -1);
    this.veil.transform.localRotationEuler = UPRIGHT;
    this.veil.active = false;
    this.veilMaterial.renderMode = UnlitMaterial.RENDERMODE_ADDTIVE;
    this.veil.renderer.sharedMaterial = this.veilMaterial;

    const wall = scene3DBack.root.addChild(
      new MeshSprite3D(PrimitiveMesh.createPlane(WALL.width, WALL.height, 10, 10)),
    );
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

  /** No pose comes twice in a row. */
  private strikePose(avatar = this.avatar) {
    this.pose = (this.pose + Mathf.random(1, 2)) % POSES.length;
    avatar.playAnimation(POSES[this.pose]!, true);
  }

  /** The doll on the screen dissolves from the middle, and behind her stands the next one. */
  changeTo(parts: readonly PartId[], appears: Done, changed: Done) {
    const before = this.still;
    this.still = photograph(this.panel.camera, PHONE_DENSITY);
    this.veilMaterial.albedoTexture = this.still;
    this.veilMaterial.setToNormal();
    this.veil.active = true;
    before?.destroy();
    this.dress(parts, () => {
      if (this.isOver) return;
      this.strikePose();
      appears();
      this.veilMaterial.playDissolveOutFromCenter(DISSOLVE_SECONDS, 0, () => {
        this.veil.active = false;
        changed();
      });
    });
  }
  /** Clothes that cannot be had leave her as she is: the contest goes on. */
  private dress(parts: readonly PartId[], dressed: Done) {
    const loader = new ResLoader('ContestantScene');
    mgrPart.addPartResList(parts, loader);
    loader.setLoadingCallback((success) => {
      if (this.isOver) return;
      if (success) this.avatar.setParts(parts, false, dressed, true);
      else dressed();
    });
    loader.loadAll();
  }

  dispose() {
    this.isOver = true;
    clearTween(this.veilMaterial);
    this.avatar.destroy();
    this.veilMaterial.destroy();
    this.wallMaterial.destroy();
    this.still?.destroy();
  }
}
