/** Pixels and textures. Pixels are red, green, blue, alpha, row by row. */
import {
  type Bitmap,
  fromBase64,
  fromJpeg,
  type RenderTexture,
  Texture2D,
  toBase64,
  toJpeg,
  unzip,
  zlib,
} from '../../platform';
import { DESIGN } from '../DESIGN';
import { Logger } from '../Logger';

export function getTexturePixels(texture: Texture2D, x: number, y: number, width: number, height: number) {
  return texture.getPixels(Math.trunc(x), Math.trunc(y), Math.trunc(width), Math.trunc(height));
}
export function getTex2dFromTex2d(texture: Texture2D, x: number, y: number, width: number, height: number) {
  const part = new Texture2D(Math.trunc(width), Math.trunc(height));
  part.setPixels(getTexturePixels(texture, x, y, width, height));
  return part;
}
/** @public For a drawn picture that outlives its canvas. */
export function createTextureFromRenderTexture(texture: RenderTexture) {
  return getTex2dFromTex2d(texture, 0, 0, texture.width, texture.height);
}

/** Turns a bitmap upside down. @public For pictures that a channel wants upside down. */
export function reverseBitmap(pixels: Uint8Array, width: number, height: number) {
  const reversed = new Uint8Array(pixels.length);
  const row = width * 4;
  for (let y = 0; y < height; y++) reversed.set(pixels.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
  return reversed;
}
/**
 * Scales a bitmap down. Returns undefined if the bitmap would have to grow.
 * @public For pictures that a channel wants small.
 */
export function scaleBitmap(pixels: Uint8Array, width: number, height: number, newWidth: number, newHeight: number) {
  if (newWidth > width || newHeight > height) return undefined;
  const scaled = new Uint8Array(newWidth * newHeight * 4);
  for (let y = 0; y < newHeight; y++) {
    for (let x = 0; x < newWidth; x++) {
      const from = (Math.floor((y * height) / newHeight) * width + Math.floor((x * width) / newWidth)) * 4;
      scaled.set(pixels.subarray(from, from + 4), (y * newWidth + x) * 4);
    }
  }
  return scaled;
}

// Drawings are stored as a packed JPEG.

export function encodePixelsToBase64(pixels: Uint8Array, width: number, height: number, quality = 50) {
  return toBase64(zlib(toJpeg({ width, height, data: pixels }, quality)));
}
/** @public For pictures that are sent or stored. */
export function encodeRenderTexture(texture: RenderTexture | null) {
  return texture && encodePixelsToBase64(texture.getPixels(), texture.width, texture.height, 100);
}
/** Reads a stored drawing. Returns null if the text is broken. */
export function decodeBase64ToPixels(text: string): Bitmap | null {
  const packed = fromBase64(text);
  const jpeg = packed && unzip(packed);
  return jpeg && fromJpeg(jpeg);
}
/**
 * Creates a texture from a stored drawing. The texture stays empty if the text is broken.
 * @public For drawings that are stored.
 */
export function decodeTexture(text: string, width = DESIGN.width, height = DESIGN.height) {
  const texture = new Texture2D(width, height);
  const bitmap = decodeBase64ToPixels(text);
  if (bitmap) texture.setPixels(bitmap.data);
  else Logger.error('Tools.decodeTexture: the drawing is broken');
  return texture;
}

/** Packs the pixels of a texture without loss. @public For pictures that are sent or stored. */
export function encodeTexture(texture: Texture2D) {
  return toBase64(zlib(texture.getPixels()));
}

/** @public For patterns that are laid on cloth. */
export function setTexture2dToRepeat(texture: Texture2D) {
  if (texture.wrapModeU !== 'repeat') setWrapMode(texture, 'repeat');
}
/** @public For patterns that are laid on cloth. */
export function setTexture2dToNotRepeat(texture: Texture2D) {
  if (texture.wrapModeU === 'repeat') setWrapMode(texture, 'clamp');
}
function setWrapMode(texture: Texture2D, mode: 'clamp' | 'repeat') {
  texture.wrapModeU = mode;
  texture.wrapModeV = mode;
  texture.filterMode = 'bilinear';
  texture.generateMipmap();
}
