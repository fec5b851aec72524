/**
 * Saves a photograph, unless it looks like the one that is there. Each new version of a file stays in the history for
 * ever, and most differ only by the last digits of a shade.
 */
import { existsSync, readFileSync } from 'node:fs';
import sharp from 'sharp';
import { writeWhole } from '../pipeline/writeWhole';

/** An eye sees spots of this many pixels, not the single ones. */
const SPOT = 4;
/** How much the colour of a spot may differ in red, green or blue, each up to 255, before an eye sees it. */
const UNSEEN = 12;
/** Nothing in the pictures has this colour, so a thing always differs from the empty background. */
const BACKGROUND = '#00ff00';

async function look(photo: Buffer) {
  const { width, height } = await sharp(photo).metadata();
  const small = sharp(photo)
    .flatten({ background: BACKGROUND })
    .resize(Math.ceil(width / SPOT), Math.ceil(height / SPOT), { fit: 'fill' });
  return { size: `${width}x${height}`, spots: await small.raw().toBuffer() };
}

async function lookAlike(one: Buffer, other: Buffer): Promise<boolean> {
  const first = await look(one);
  const second = await look(other);
  return first.size === second.size && first.spots.every((color, i) => Math.abs(color - second.spots[i]!) <= UNSEEN);
}

export async function savePhoto(file: string, photo: Buffer): Promise<void> {
  if (!existsSync(file) || !(await lookAlike(readFileSync(file), photo))) writeWhole(file, photo);
}
