import { fromBase64, fromJpeg, Texture2D, unzip } from '../../../platform';

/** Unpacks a layer of a design in the old format; null if it is damaged. */
export function unpackLayer(text: string): Texture2D | null {
  const packed = fromBase64(text);
  const bytes = packed && unzip(packed);
  const bitmap = bytes && fromJpeg(bytes);
  if (!bitmap) return null;
  const texture = new Texture2D(bitmap.width, bitmap.height);
  texture.setPixels(bitmap.data);
  texture.generateMipmap();
  return Object.assign(texture, { wrapModeU: 'repeat', wrapModeV: 'repeat', filterMode: 'bilinear', lock: true });
}
