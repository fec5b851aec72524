import { type Camera, RenderTexture, Vector3, Vector4 } from '../../../src/platform';

export interface Shot {
  readonly from: readonly number[];
  readonly to: readonly number[];
  readonly fieldOfView: number;
  readonly width: number;
  readonly height: number;
  /** Where the doll stands, and how many degrees she is turned. */
  readonly place?: readonly number[];
  readonly turn?: number;
  /** The background as red, green and blue. Without one the picture is transparent. */
  readonly ground?: readonly number[];
}

/** How many numbers a call can take. */
const CHUNK = 32768;

/** Takes the picture, and returns its pixels in twice the size, as Base64. */
export function photograph(camera: Camera, { from, to, fieldOfView, width, height, ground }: Shot): string {
  const target = new RenderTexture(width * 2, height * 2);
  camera.transform.position = new Vector3(...from);
  camera.transform.lookAt(new Vector3(...to), new Vector3(0, 1, 0));
  Object.assign(camera, { fieldOfView, renderTarget: target, clearFlag: 'color' });
  const takeOn = (red = 0, green = 0, blue = 0) => {
    camera.clearColor = new Vector4(red, green, blue, 1);
    camera.render();
    return target.getPixels().slice();
  };
  const pixels = ground ? takeOn(...ground) : cutOut(takeOn(0, 0, 0), takeOn(1, 1, 1));
  target.destroy();
  let text = '';
  for (let i = 0; i < pixels.length; i += CHUNK) text += String.fromCharCode(...pixels.subarray(i, i + CHUNK));
  return btoa(text);
}

/** Pixels that differ between a black and a white background are transparent. */
function cutOut(black: Uint8Array, white: Uint8Array): Uint8Array {
  for (let i = 0; i < black.length; i += 4) {
    const alpha = 255 - Math.max(0, white[i + 1]! - black[i + 1]!);
    for (let part = 0; part < 3; part++) {
      black[i + part] = alpha ? Math.min(255, (black[i + part]! * 255) / alpha) : 0;
    }
    black[i + 3] = alpha;
  }
  return black;
}
