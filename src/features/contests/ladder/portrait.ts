import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { Mathf } from '../../../core/tools/Mathf';
import { Camera, type Texture2D, Vector3, Vector4 } from '../../../platform';
import { screenShot } from '../../../ui/helper/pictures';

/** The side of the picture in pixels. */
const SIZE = 224;
/** The camera's distance from the face in metres, and its field of view. */
const DISTANCE = 2;
const FIELD_OF_VIEW = 15;
const GROUND = new Vector4(0.89, 0.93, 1, 1);

/**
 * The rings around the picture, from the outside: each has a colour, and a share of the radius up to which it reaches.
 */
const RINGS = [
  { to: 0.975, color: [91, 141, 239] },
  { to: 0.9, color: [255, 255, 255] },
];

/** Takes a round portrait of a doll, as she looks now. */
export function takePortrait(avatar: RoleAvatar): Texture2D {
  const eye = new Camera(1);
  Object.assign(eye, { clearFlag: 'color', clearColor: GROUND, fieldOfView: FIELD_OF_VIEW });
  const { x, y, z } = avatar.baseFace.transform.position;
  avatar.parent?.addChild(eye);
  eye.transform.position = new Vector3(x, y, z + DISTANCE);
  const picture = screenShot(eye, SIZE, SIZE);
  eye.destroy();
  frame(picture);
  return picture;
}

/** Cuts the picture to a circle, and draws the rings. The colours are premultiplied by their alpha. */
function frame(picture: Texture2D) {
  const pixels = picture.getPixels();
  const middle = (SIZE - 1) / 2;
  for (let row = 0; row < SIZE; row++) {
    for (let column = 0; column < SIZE; column++) {
      const far = Math.hypot(row - middle, column - middle) / middle;
      const start = (row * SIZE + column) * 4;
      const ring = RINGS.find(({ to }) => far > to);
      if (ring) pixels.set(ring.color, start);
      const alpha = Mathf.clamp01((1 - far) * middle);
      for (let i = start; i < start + 3; i++) pixels[i] = pixels[i]! * alpha;
      pixels[start + 3] = 255 * alpha;
    }
  }
  picture.setPixels(pixels);
}
