/** Stores pictures. A change of this file makes all of them anew. */
import sharp, { type Sharp } from 'sharp';

/**
 * All pictures are WebP, whatever their names end in.
 * - `exact` keeps every value, for shaders and brushes calculate with them.
 * - `drawing` keeps each colour within two steps of 255, so that edges stay clean and frames can be stretched.
 * - `photo` is for backdrops and for what was taken from the doll, where the eye misses nothing.
 */
export type Format = 'exact' | 'drawing' | 'photo';

export async function encode(image: Sharp, format: Format): Promise<Buffer> {
  if (format === 'exact') return image.webp({ lossless: true, exact: true }).toBuffer();
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  calmFaintColours(data);
  const calmed = sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } });
  const options = format === 'photo' ? { quality: 92, smartSubsample: true } : { nearLossless: true, quality: 60 };
  return calmed.webp(options).toBuffer();
}

/**
 * The colours of shadows and glows are mostly noise from rounding, which packs badly. A translucent pixel takes the
 * colour of its left neighbour where the screen would show no more than one step of difference.
 */
function calmFaintColours(pixels: Buffer) {
  for (let at = 4; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3]!;
    if (alpha === 255) continue;
    const isAlike = (channel: number) => Math.abs(pixels[at + channel]! - pixels[at + channel - 4]!) * alpha <= 255;
    if (isAlike(0) && isAlike(1) && isAlike(2)) pixels.copyWithin(at, at - 4, at - 1);
  }
}
