import sharp from 'sharp';
import { catalogue } from '../art/catalogue';
import { filesBelow } from '../pipeline/filesBelow';

const SOLID = 235;
const CLEAR = 20;
/** Smooth edges have a few corners by chance, jagged ones hundreds. */
const MOST_CORNERS = 30;

/** Finds icons whose edges look like stairs. Those of the catalogue are drawn as SVG, and so always smooth. */
export async function findJaggedIcons(): Promise<string[]> {
  const files = filesBelow('public/res/icon').filter((file) => !catalogue.has(file.replace('public/', '')));
  const faults = await Promise.all(
    files.map(async (file) => ((await cornersOf(file)) > MOST_CORNERS ? [`${file} has jagged edges`] : [])),
  );
  return faults.flat();
}

/** How many solid pixels have nothing at all beside them and nothing above or below them. */
async function cornersOf(file: string) {
  const { data, info } = await sharp(file)
    .ensureAlpha()
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  const isClear = (at: number) => (data[at] ?? 0) < CLEAR;
  return data.filter((alpha, at) => {
    const isCorner = [1, -1].some((x) => isClear(at + x)) && [info.width, -info.width].some((y) => isClear(at + y));
    return alpha > SOLID && isCorner;
  }).length;
}
