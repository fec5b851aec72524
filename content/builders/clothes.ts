/** Builds everything that the doll wears, in its colours, and her skin in the shadow of each dress. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { paint } from '../models/file/paint';
import { smallSkin } from '../models/file/smallSkin';
import { type ClothColor, clothColors } from '../models/sewing/colors';
import { designOf } from '../models/sewing/designOf';
import {
  type DesignName,
  designFile,
  designNames,
  designPicture,
  designs,
  holderOf,
  skinPicture,
} from '../models/wardrobe/designs';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import sew from './jobs/garment';

/**
 * Each design goes through two independent paths that run at the same time. One sews the model in
 * a job and, for dresses, derives a small skin picture from the same sewing. The other paints the
 * cloth once for each colour in use. They meet only in the picture's path, which the model stores
 * and the painter fills.
 */
const output = new Output('clothes');
const sewing = hashOfJob('garment');

async function buildModel(name: DesignName) {
  const { folder, color, surfaces, type } = designs[name];
  const garment = {
    source: `${folder}/${name}`,
    isDress: type === PART_TYPE.dress,
    surfaces,
    picture: designPicture(name, color),
    holder: holderOf(name),
  };
  // The key covers the sewing job, the design's module and the description made here, so a change
  // of surfaces, picture path or holder changes it too.
  const hash = `${sewing} ${hashOfModule(`content/models/designs/${garment.source}.ts`)} ${JSON.stringify(garment)}`;
  const once = lazily(() => sew(garment));
  await output.make(designFile(name), hash, async () => (await once()).model);
  if (!garment.isDress) return;
  // The skin is needed as a value before it can be made small. Its suffix keeps this entry apart
  // from the small one below.
  const skin = await output.cached(`${hash} skin`, async () => (await once()).skin!);
  await output.make(skinPicture(name), `${hash} small skin`, () => smallSkin(skin));
}

async function buildPictures(name: DesignName) {
  const design = await designOf(name);
  const worn = wardrobe.flatMap(({ look }) => (look?.piece === name ? [look.color as ClothColor] : []));
  // The design's own colour comes first, because the model refers to that picture even if no look
  // wears it. The set drops repeats.
  for (const shade of new Set([designs[name].color, ...worn])) {
    const drawing = design.picture(clothColors[shade]);
    await paint(output, designPicture(name, shade), drawing);
  }
}

await Promise.all([...designNames.map(buildModel), ...designNames.map(buildPictures)]);
output.finish();
