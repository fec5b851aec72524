import sharp, { type Sharp } from 'sharp';
import { lazily } from '../pipeline/lazily';
import { readPictureTable } from './pictureTable';

const pictureTable = lazily(readPictureTable);

/** Opens a finished picture of the game, which may be in an atlas. */
export async function openPicture(path: string): Promise<Sharp> {
  const [atlas, parts] = Object.entries(pictureTable().atlases).find(([, all]) => path in all) ?? [];
  if (!atlas) return sharp(`public/${path}`);
  const [left = 0, top = 0, width = 0, height = 0] = parts?.[path] ?? [];
  return sharp(await sharp(`public/${atlas}`).extract({ left, top, width, height }).png().toBuffer());
}
