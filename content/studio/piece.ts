import sharp, { type Sharp } from 'sharp';

/** The side of a part's picture in pixels; the game shows it half as large. */
export const SIZE = 256;

/** A rounded piece of a picture. */
export async function piece(shot: Sharp, x: number, y: number, side: number): Promise<Sharp> {
  const round = `<svg width="${SIZE}" height="${SIZE}"><rect x="8" y="8" width="${SIZE - 16}" height="${SIZE - 16}" rx="52"/></svg>`;
  const square = await sharp(await shot.png().toBuffer())
    .extract({ left: Math.round(x - side / 2), top: Math.round(y - side / 2), width: side, height: side })
    .resize(SIZE, SIZE)
    .ensureAlpha()
    .png()
    .toBuffer();
  return sharp(square).composite([{ input: Buffer.from(round), blend: 'dest-in' }]);
}
