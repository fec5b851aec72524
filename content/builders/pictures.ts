/** Draws all pictures, packs the small ones of the interface into atlases, and writes the table that tells where they are. */
import type { AtlasPlace, PictureTable } from '../../src/platform/pictures/pictureTable';
import { drawPage, isPacked, layOut } from '../art/atlas';
import { catalogue } from '../art/catalogue';
import type { Picture } from '../art/picture';
import { render, renderForAtlas } from '../art/render';
import { densityOf, densityOfFolder, folderDensity, isBackdrop } from '../art/weight';
import { Output } from '../pipeline/output';
import { allSkeletons, isPuppet } from '../skeletons/all';

const output = new Output('pictures');
const pictures = [...catalogue.values()];
const fileOf = (picture: Picture) => (isPacked(picture) ? renderForAtlas : render)(picture, output);
const files = new Map(await Promise.all(pictures.map(async (picture) => [picture, await fileOf(picture)] as const)));

const folders: Record<string, Picture[]> = {};
for (const picture of pictures) {
  if (isPacked(picture)) {
    const folder = picture.path.slice('res/'.length, picture.path.lastIndexOf('/'));
    folders[folder] = [...(folders[folder] ?? []), picture];
  } else output.write(picture.path, files.get(picture)!);
}

const atlases: Record<string, Record<string, AtlasPlace>> = {};
const pages = Object.entries(folders).flatMap(([folder, members]) =>
  layOut(members).map(async (page, i) => {
    const path = `res/atlas/${folder}_${i}.png`;
    atlases[path] = Object.fromEntries(page.map(({ picture, place }) => [picture.path, place]));
    output.write(path, await drawPage(page, files, output));
  }),
);
await Promise.all(pages);

const coarser = pictures.filter((picture) => densityOf(picture) !== densityOfFolder(picture.path));
// The places on the sheet of a 2D figure are pixels of its file, in whatever folder it lies.
const sheets = (await allSkeletons())
  .filter(({ source }) => isPuppet(source))
  .map(({ path }) => `res/${path}.webp`)
  .filter((sheet) => densityOfFolder(sheet) !== 1);
const table: PictureTable = {
  atlases,
  density: {
    ...Object.fromEntries(coarser.map((picture) => [picture.path, densityOf(picture)])),
    ...Object.fromEntries(sheets.map((sheet) => [sheet, 1])),
    ...folderDensity,
  },
  backdrops: pictures.filter(isBackdrop).map(({ path }) => path),
};
output.write('fileconfig.json', JSON.stringify(table));
output.finish();
