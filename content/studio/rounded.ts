import sharp, { type Sharp } from 'sharp';

/** The side of a part's picture in pixels; the game shows it half as large. */
export const SIZE = 256;

/** A square picture in the size of a part's picture, with round corners. */
export async function rounded(picture: Sharp): Promise<Sharp> {
  const shape = `<svg width="${SIZE}" height="${SIZE}"><rect x="8" y="8" width="${SIZE - 16}" height="${SIZE - 16}" rx="52"/></svg>`;
  const square = await sharp(await picture.png().toBuffer())
    .resize(SIZE, SIZE)
    .ensureAlpha()
    .png()
    .toBuffer();
  return sharp(square).composite([{ input: Buffer.from(shape), blend: 'dest-in' }]);
}
