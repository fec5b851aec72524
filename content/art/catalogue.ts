/** Every picture that was drawn or photographed, by its path. */
import sharp from 'sharp';
import { filesBelow } from '../pipeline/filesBelow';
import { fault, sourcesIn } from '../pipeline/sources';
import { type Picture, pasted } from './picture';

const drawn = await sourcesIn<readonly Picture[]>('content/art/pictures');

/** Photographs of the doll are in this folder, under the path that the game uses. */
const TAKEN = 'content/taken/';
const taken = await Promise.all(
  filesBelow(`${TAKEN}res`).map(async (file) => {
    const { width, height } = await sharp(file).metadata();
    return pasted(file.slice(TAKEN.length), file, width / 2, height / 2);
  }),
);

function byPath(sources: Readonly<Record<string, readonly Picture[]>>): Map<string, Picture> {
  const pictures = new Map<string, Picture>();
  const homes = new Map<string, string>();
  for (const [source, list] of Object.entries(sources)) {
    for (const picture of list) {
      const { path } = picture;
      if (homes.has(path)) fault(`The picture "${path}" is both in ${homes.get(path)} and in ${source}`);
      homes.set(path, source);
      pictures.set(path, picture);
    }
  }
  return pictures;
}

export const catalogue: ReadonlyMap<string, Picture> = byPath({ ...drawn, [TAKEN]: taken });
