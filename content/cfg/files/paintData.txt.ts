/** Where makeup is to be painted, by the names of its pictures. What is not listed has an even grid. */
import { basename } from 'node:path';
import { faceLayers } from '../../models/face/layers';
import { drawn } from '../../models/file/pictures';
import { type Makeup, makeupParts } from '../../models/wardrobe/makeup';
import { paintedWith } from '../../models/wardrobe/painting';

const COLUMNS = 64;
/** Fainter places need no brush. */
const VISIBLE = 40;

/** Columns of cells: 1 where the picture shows something, else 0. */
async function areaOf({ drawing, views: [view] }: Makeup): Promise<[name: string, area: number[][]]> {
  if (!view || !('slot' in view)) throw new Error('Makeup is a picture on her face.');
  const pixels = (await drawn({ ...drawing, pixels: COLUMNS })).ensureAlpha().raw();
  const { data, info } = await pixels.toBuffer({ resolveWithObject: true });
  // Only the first piece of a layer shows all the time; the others come when she blinks or laughs.
  const heights = faceLayers[view.slot]!.strips.map(({ bottom, top }) => top - bottom);
  const shownRows = (info.height * heights[0]!) / heights.reduce((sum, height) => sum + height);
  const cellAt = (column: number, row: number) =>
    row < shownRows && data[(row * info.width + column) * 4 + 3]! > VISIBLE ? 1 : 0;
  const area = Array.from({ length: info.width }, (_, column) =>
    Array.from({ length: info.height }, (_, row) => cellAt(column, row)),
  );
  return [basename(view.picture).split('.')[0]!, area];
}

const painted = makeupParts.filter(({ type }) => paintedWith[type]);
export default Object.fromEntries(await Promise.all(painted.map(areaOf)));
