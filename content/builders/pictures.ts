/** Draws all pictures, packs the small ones of the interface into atlases, and writes the table that tells where they are. */
import type { AtlasPlace, PictureTable } from '../../src/platform/pictures/pictureTable';
import { drawPage, isPacked, layOut } from '../art/atlas';
import { catalogue } from '../art/catalogue';
import type { Picture } from '../art/picture';
import { density, render } from '../art/render';
import { standIns } from '../art/standIns';
import { Output } from '../pipeline/output';

const output = new Output('pictures');
const pictures = [...catalogue.values(), ...(await standIns())];
const files = new Map(
  await Promise.all(pictures.map(async (picture) => [picture, await render(picture, output)] as const)),
);

const folders: Record<string, Picture[]> = {};
for (const picture of pictures) {
  if (isPacked(picture)) {
    const folder = picture.path.slice('res/'.length, picture.path.lastIndexOf('/'));
    folders[folder] = [...(folders[folder] ?? []), picture];
  } else output.write(picture.path, files.get(picture)!);
}

const atlases: Record<string, Record<string, AtlasPlace>> = {};
for (const [folder, members] of Object.entries(folders)) {
  for (const [i, page] of layOut(members).entries()) {
    const path = `res/atlas/${folder}_${i}.png`;
    atlases[path] = Object.fromEntries(page.map(({ picture, place }) => [picture.path, place]));
    output.write(path, await drawPage(page, files, output));
  }
}
output.write('fileconfig.json', JSON.stringify({ atlases, density } satisfies PictureTable));
output.finish();
