/** Every picture that somebody drew or that was taken from the doll, by its path. */
import sharp from 'sharp';
import { filesBelow } from '../pipeline/output';
import { sourcesIn } from '../pipeline/sources';
import type { Picture } from './picture';

const drawn = Object.values(await sourcesIn<readonly Picture[]>('content/art/pictures')).flat();

/** Pictures taken from the doll lie in this folder under the path that the game uses. */
const TAKEN = 'content/taken/';
const taken = await Promise.all(
  filesBelow(`${TAKEN}res`).map(async (file): Promise<Picture> => {
    const { width, height } = await sharp(file).metadata();
    const size = { width: width / 2, height: height / 2 };
    return {
      path: file.slice(TAKEN.length),
      ...size,
      draw: () => '',
      paste: [{ file, x: 0, y: 0, width: size.width }],
    };
  }),
);

export const catalogue: ReadonlyMap<string, Picture> = new Map(
  [...drawn, ...taken].map((picture) => [picture.path, picture]),
);
