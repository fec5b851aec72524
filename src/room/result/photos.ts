/** Portraits of the doll for the clients' posts. */
import { mgrPart } from '../../avatar/parts/mgrPart';
import { _G } from '../../core/_G';
import { mgrRes } from '../../core/load/mgrRes';
import { getTex2dFromTex2d } from '../../core/tools/pictures';
import {
  type Camera,
  DEGREE,
  MeshSprite3D,
  PrimitiveMesh,
  type Texture2D,
  UnlitMaterial,
  Vector3,
} from '../../platform';
import { screenShot } from '../../ui/helper/pictures';

export const WALL = 'res/ui/bg/over_bg.jpg';
/** The wall's height for each unit of its width. */
const WALL_SHAPE = 3.6 / 2.16;

const LARGE = 5;
export const PHOTO_WIDTH = LARGE * mgrPart.photoWidth;
export const PHOTO_HEIGHT = LARGE * mgrPart.photoHeight;

/**
 * Takes a picture of the whole screen; `density` is its pixels per design pixel. Glass and makeup leave holes in its
 * alpha, which are closed.
 */
export function photograph(camera: Camera, density = 1): Texture2D {
  const shot = screenShot(camera, Math.round(density * _G.canvasWidth), Math.round(density * _G.canvasHeight));
  const pixels = shot.getPixels();
  for (let alpha = 3; alpha < pixels.length; alpha += 4) pixels[alpha] = 255;
  shot.setPixels(pixels);
  return shot;
}
/** Cuts the portrait out of the middle of a picture. */
export function cutPortrait(shot: Texture2D): Texture2D {
  const x = (shot.width - PHOTO_WIDTH) / 2;
  const y = (shot.height - PHOTO_HEIGHT) / 2;
  return getTex2dFromTex2d(shot, x, y, PHOTO_WIDTH, PHOTO_HEIGHT);
}

/** A wall that also destroys its material, and so frees the large picture. */
export class Wall extends MeshSprite3D {
  private readonly material = new UnlitMaterial();

  constructor(width: number, height: number) {
    super(PrimitiveMesh.createQuad(width, height));
    this.renderer.sharedMaterial = this.material;
  }
  show(picture: string) {
    mgrRes.loadTexture2D(picture, (texture) => {
      this.material.albedoTexture = texture;
    });
  }
  override destroy(withChildren?: boolean) {
    this.material.destroy();
    super.destroy(withChildren);
  }
}

/** Puts up a wall behind the person who is photographed. It moves with the camera and fills its view. */
export function putUpWall(camera: Camera, distance: number, picture = WALL): Wall {
  const seen = 2 * distance * Math.tan((camera.fieldOfView / 2) * DEGREE);
  const height = Math.max(seen, ((seen * _G.canvasWidth) / _G.canvasHeight) * WALL_SHAPE) * 1.04;
  const wall = camera.addChild(new Wall(height / WALL_SHAPE, height));
  wall.transform.localPosition = new Vector3(0, 0, -distance);
  wall.show(picture);
  return wall;
}
