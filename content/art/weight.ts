/** How fine each kind of picture is drawn and how it is stored. These rules keep the game light as it grows. */
import sharp, { type Sharp } from 'sharp';
import { screen } from '../kit/theme/metrics';
import type { Picture } from './picture';

/** Pixels to a design pixel, by the start of the path. All others are made for 3D materials and have one. */
export const folderDensity: Readonly<Record<string, number>> = {
  'res/ui/': 2,
  'res/icon': 2,
  'res/bg/': 2,
  'res/house/': 2,
  'res/games/': 2,
  'res/_cvsdk_ui/': 2,
  'res/atlas/': 2,
};
export const densityOfFolder = (path: string) =>
  folderDensity[Object.keys(folderDensity).find((start) => path.startsWith(start)) ?? ''] ?? 1;

/** A phone shows about 1.4 pixels for a design pixel; more is only needed for what may be shown enlarged. */
const BACKDROP_DENSITY = 1.5;
const SOFT_DENSITY = 1;

/** A backdrop fills the screen. It is never seen small, so it does without mipmaps. */
export const isBackdrop = ({ path, width }: Picture) => path.endsWith('.jpg') && width >= screen.width;

/** Pixels to a design pixel in the picture's file. */
export function densityOf(picture: Picture): number {
  const usual = densityOfFolder(picture.path);
  if (picture.isSoft) return Math.min(usual, SOFT_DENSITY);
  return isBackdrop(picture) ? Math.min(usual, BACKDROP_DENSITY) : usual;
}

/**
 * All pictures are WebP, whatever their names end in.
 * - `exact` keeps every value, for shaders and brushes calculate with them.
 * - `drawing` keeps each colour within two steps of 255, so that edges stay clean and frames can be stretched.
 * - `photo` is for backdrops and for what was taken from the doll, where the eye misses nothing.
 */
export type Format = 'exact' | 'drawing' | 'photo';

export function formatOf({ path, in3D, paste }: Picture): Format {
  if (path.endsWith('.jpg') || paste) return 'photo';
  return in3D || densityOfFolder(path) === 1 ? 'exact' : 'drawing';
}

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
