/**
 * Where makeup and the masks of skincare must be painted, by the names of their pictures. Pictures that are not listed
 * have an even grid.
 */
import { basename } from 'node:path';
import { faceLayers } from '../../models/face/layers';
import { type Drawing, drawn } from '../../models/file/pictures';
import { sheetDrawings } from '../../models/skincare/sheets';
import { type Makeup, makeupParts } from '../../models/wardrobe/makeup';
import { paintedWith } from '../../models/wardrobe/painting';
import { sheetPicture } from '../../models/wardrobe/skincare';

const COLUMNS = 64;
/** A pixel with an alpha of at most this does not need to be painted. */
const VISIBLE = 40;

type Area = [name: string, area: number[][]];

/** Columns of cells: 1 where the picture shows something, otherwise 0. Only this fraction of its height counts. */
async function areaOf(picture: string, drawing: Drawing, shownShare = 1): Promise<Area> {
  const pixels = (await drawn({ ...drawing, pixels: COLUMNS })).ensureAlpha().raw();
  const { data, info } = await pixels.toBuffer({ resolveWithObject: true });
  const cellAt = (column: number, row: number) =>
    row < info.height * shownShare && data[(row * info.width + column) * 4 + 3]! > VISIBLE ? 1 : 0;
  const area = Array.from({ length: info.width }, (_, column) =>
    Array.from({ length: info.height }, (_, row) => cellAt(column, row)),
  );
  return [basename(picture).split('.')[0]!, area];
}

function areaOfMakeup({ drawing, views: [{ picture, slot }] }: Makeup): Promise<Area> {
  // Only the first piece of a layer is always visible; the others appear when she blinks or laughs.
  const heights = faceLayers[slot]!.strips.map(({ bottom, top }) => top - bottom);
  return areaOf(picture, drawing, heights[0]! / heights.reduce((sum, height) => sum + height));
}

const makeup = makeupParts.filter(({ type }) => paintedWith[type]).map(areaOfMakeup);
const sheets = ['strip', 'mask'].map((name) => areaOf(sheetPicture(name), sheetDrawings[name]!));
export default Object.fromEntries(await Promise.all([...makeup, ...sheets]));
