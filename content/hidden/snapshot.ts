/**
 * A finished picture as an image, of which any part can be shown, because the renderer fails on drawings that are cut.
 * It takes seconds to make, so it is stored until the picture changes.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { toSvg } from '../art/svg';
import { remembering } from '../pipeline/lazily';
import { hashOfData } from '../pipeline/output';
import { PICTURE, paint } from './hidden';
import { type PictureName, pictures } from './pictures';

const FOLDER = '.cache/hidden';

export const snapshot = remembering((name: PictureName) => {
  const data = readImage(name).toString('base64');
  return `<image width="${PICTURE.width}" height="${PICTURE.height}" href="data:image/png;base64,${data}"/>`;
});

function readImage(name: PictureName): Buffer {
  const svg = toSvg(PICTURE.width, PICTURE.height, paint(pictures[name]));
  const file = `${name}-${hashOfData(svg).slice(0, 16)}.png`;
  if (existsSync(`${FOLDER}/${file}`)) return readFileSync(`${FOLDER}/${file}`);
  mkdirSync(FOLDER, { recursive: true });
  for (const old of readdirSync(FOLDER)) if (old.startsWith(`${name}-`)) rmSync(`${FOLDER}/${old}`);
  const image = new Resvg(svg).render().asPng();
  writeFileSync(`${FOLDER}/${file}`, image);
  return image;
}
