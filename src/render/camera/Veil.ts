import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { clearTween } from '../../core/motion/tween';
import {
  type Camera,
  DEGREE,
  MeshSprite3D,
  PrimitiveMesh,
  type Texture2D,
  UnlitMaterial,
  Vector3,
} from '../../platform';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';

/** Covers everything that a camera sees with a picture, which then dissolves from its centre. */
export class Veil {
  private readonly plane: MeshSprite3D;
  private readonly material = new PaintMaterialTest();
  private picture: Texture2D | null = null;

  /** `distance` is from the camera to the veil. */
  constructor(camera: Camera, distance: number) {
    const height = 2 * distance * Math.tan((camera.fieldOfView / 2) * DEGREE);
    const width = (height * _G.canvasWidth) / _G.canvasHeight;
    this.plane = camera.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(width, height)));
    this.plane.transform.localPosition = new Vector3(0, 0, -distance);
    this.plane.active = false;
    this.material.renderMode = UnlitMaterial.RENDERMODE_ADDTIVE;
    this.plane.renderer.sharedMaterial = this.material;
  }

  /** Shows the picture, and destroys the last one. */
  cover(picture: Texture2D) {
    const before = this.picture;
    this.picture = picture;
    this.material.albedoTexture = picture;
    this.material.setToNormal();
    this.plane.active = true;
    before?.destroy();
  }
  dissolve(seconds: number, done: Done) {
    this.material.playDissolveOutFromCenter(seconds, 0, done);
  }
  lift() {
    this.plane.active = false;
  }

  dispose() {
    clearTween(this.material);
    this.material.destroy();
    this.picture?.destroy();
  }
}
