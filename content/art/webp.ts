/** Stores pictures. A change of this file means that all of them are made again. */
import sharp, { type Sharp } from 'sharp';

/**
 * All pictures are WebP, whatever their names end in.
 * - `exact` keeps every value, because shaders and brushes calculate with them.
 * - `drawing` keeps each colour within two steps of 255, so that edges stay clean and frames can be stretched.
 * - `photo` is for backdrops and photographs of the doll, where small differences are invisible.
 */
export type Format = 'exact' | 'drawing' | 'photo';

export async function encode(image: Sharp, format: Format): Promise<Buffer> {
  if (format === 'exact') return image.webp({ lossless: true, exact: true }).toBuffer();
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  calmFaintColors(data);
  const calmed = sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } });
  const options =
    format === 'photo' ? { quality: 92, smartSubsample: true } : { nearLossless: true, quality: 60, effort: 3 };
  return calmed.webp(options).toBuffer();
}

/**
 * The colours of shadows and glows are mostly rounding noise, which compresses badly. A translucent pixel takes the
 * colour of its left neighbour if the difference on the screen would be at most one step.
 */
function calmFaintColors(pixels: Buffer) {
  // Nearly all the time for storing is spent here, so there are no function calls inside.
  for (let at = 4; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3]!;
    if (alpha === 255) continue;
    const red = pixels[at - 4]!;
    const green = pixels[at - 3]!;
    const blue = pixels[at - 2]!;
    if (Math.abs(pixels[at]! - red) * alpha > 255) continue;
    if (Math.abs(pixels[at + 1]! - green) * alpha > 255) continue;
    if (Math.abs(pixels[at + 2]! - blue) * alpha > 255) continue;
    pixels[at] = red;
    pixels[at + 1] = green;
    pixels[at + 2] = blue;
  }
}
