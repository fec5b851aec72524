/** Draws all pictures, packs the small ones of the interface into atlases, and writes the table of their places. */
import { existsSync } from 'node:fs';
import { setImmediate } from 'node:timers/promises';
import type { PictureTable } from '../../src/platform/pictures/pictureTable';
import { isPacked, layOut, sourceOfPage } from '../art/atlas';
import { catalogue } from '../art/catalogue';
import { pageIcon } from '../art/pageIcon';
import type { Picture } from '../art/picture';
import { planOf, sourceOf } from '../art/render';
import { densityOf, densityOfFolder, folderDensity, isBackdrop } from '../art/weight';
import letGameStart from '../pipeline/gameStart';
import { type Bytes, Output } from '../pipeline/output';
import { allSkeletons, isPuppet } from '../skeletons/all';
import drawAtlasPage from './jobs/atlasPage';
import drawPicture from './jobs/picture';

const output = new Output('pictures');
const pictures = [...catalogue.values()];

/** Phones want a plain PNG on their home screen; so do the atlases. */
const isPng = (picture: Picture) => picture === pageIcon || isPacked(picture);
function fileOf(picture: Picture): Promise<Bytes> {
  const plan = planOf(picture, isPng(picture));
  return output.cached(sourceOf(plan), () => drawPicture(plan));
}

const folders: Record<string, Picture[]> = {};
for (const picture of pictures.filter(isPacked)) {
  const folder = picture.path.slice('res/'.length, picture.path.lastIndexOf('/'));
  folders[folder] = [...(folders[folder] ?? []), picture];
}
const atlases = Object.entries(folders).flatMap(([folder, members]) =>
  layOut(members).map((page, i) => ({ path: `res/atlas/${folder}_${i}.png`, page })),
);

const coarser = pictures.filter((picture) => densityOf(picture) !== densityOfFolder(picture.path));
// The places on the sheet of a 2D figure are pixels of its file, whatever its folder.
const sheets = (await allSkeletons())
  .filter(({ source }) => isPuppet(source))
  .map(({ path }) => `res/${path}.webp`)
  .filter((sheet) => densityOfFolder(sheet) !== 1);
const table: PictureTable = {
  atlases: Object.fromEntries(
    atlases.map(({ path, page }) => [
      path,
      Object.fromEntries(page.map(({ picture, place }) => [picture.path, place])),
    ]),
  ),
  density: {
    ...Object.fromEntries(coarser.map((picture) => [picture.path, densityOf(picture)])),
    ...Object.fromEntries(sheets.map((sheet) => [sheet, 1])),
    ...folderDensity,
  },
  backdrops: pictures.filter(isBackdrop).map(({ path }) => path),
};
output.write('fileconfig.json', JSON.stringify(table));

async function writeAtlas({ path, page }: (typeof atlases)[number]) {
  const drawn = await Promise.all(page.map(async ({ picture, place }) => ({ place, file: await fileOf(picture) })));
  await output.make(path, sourceOfPage(drawn), () => drawAtlasPage(drawn));
}
const write = async (picture: Picture) => output.write(picture.path, await fileOf(picture));
/** To plan thousands of pictures takes half a minute. A pause after each one sends it to the cores meanwhile. */
async function writeAll(wanted: Iterable<Picture>) {
  const written: Promise<void>[] = [];
  for (const picture of wanted) {
    written.push(write(picture));
    await setImmediate();
  }
  await Promise.all(written);
}

/** What the game may show until the first contract is chosen. */
const OPENING = /^res\/([^/]+$|(effect|texture|icon\/character|ui\/(icon|kit|pnl_(loading|guide|contract_init)))\/)/;
/** An existing file may have changed, and the game must not show the old one. */
const isNeededAtOnce = ({ path }: Picture) => OPENING.test(path) || existsSync(`public/${path}`);

const first = new Set(pictures.filter((picture) => !isPacked(picture) && isNeededAtOnce(picture)));
const later = pictures.filter((picture) => !isPacked(picture) && !first.has(picture));
// The houses have the most pictures, and a player reaches them last.
later.sort((a, b) => Number(a.path.startsWith('res/house/')) - Number(b.path.startsWith('res/house/')));

await Promise.all([...atlases.map(writeAtlas), writeAll([pageIcon, ...first])]);
await Promise.all([letGameStart(), writeAll(later)]);
output.finish();
