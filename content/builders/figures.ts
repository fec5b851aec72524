/** Builds the 3D figures that the player does not dress: body, face and hair of each. */
import { faceLayers } from '../models/face/layers';
import { type Figure, figureFile, figurePicture, garmentsOf } from '../models/figures/figure';
import { allFigures } from '../models/figures/figures';
import { paint } from '../models/file/paint';
import { smallSkin } from '../models/file/smallSkin';
import { clothColors } from '../models/sewing/colors';
import type { Design } from '../models/sewing/design';
import { dyePicture, hairShadow } from '../models/wardrobe/hair';
import { NO_PICTURE } from '../models/wardrobe/nothing';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import shapeFace from './jobs/face';
import sewBody from './jobs/figureBody';
import comb from './jobs/hairstyle';

/** The layers that every figure shares with the doll. */
const USUAL_LAYERS = {
  blush: 'res/texture/face/makeup_22001.webp',
  white: 'res/texture/face/white.webp',
  skin: 'res/texture/face/skin.webp',
};

/** Nobody puts makeup on a figure, so its face is never shown as close as the doll's. */
const DETAIL = 0.625;

/**
 * Each figure gets a body and a face of its own, but hair is grouped by style: one combing serves
 * all heads that share it. Bodies, faces and hairstyles are built at the same time. The figures
 * are loaded before any of these calls, since the hair builder looks through the whole list.
 */
const output = new Output('figures');

async function buildBody(name: string, figure: Figure) {
  // Pictures are numbered by the garment's place in the list, as in "clothes0" and "clothes1", so
  // a new order of garments also moves their pictures.
  const clothes = garmentsOf(figure).map((garment, index) => ({
    ...garment,
    picture: figurePicture(name, `clothes${index}`),
  }));
  const skin = figurePicture(name, 'skin');
  const designs = clothes.map(({ source }) => hashOfModule(`content/models/figures/${source}.ts`));
  // The name belongs in the key because the paths of the pictures, which go into the model, are
  // made from it. Two figures in the same clothes still differ.
  const hash = `${hashOfJob('figureBody')} ${designs} ${name}`;
  const once = lazily(() => sewBody(clothes, skin));
  await output.make(figureFile(name, 'body'), `${hash} body`, async () => (await once()).model);
  const shaded = await output.cached(`${hash} skin`, async () => (await once()).skin);
  await output.make(skin, `${hash} small skin`, () => smallSkin(shaded));

  for (const { source, color, picture } of clothes) {
    // The job gets only paths and imports the designs itself; here the design is needed again for
    // its picture, in the colour this figure wears.
    const { default: design } = (await import(`../models/figures/${source}`)) as { default: Design };
    await paint(output, picture, design.picture(clothColors[color]));
  }
}

async function buildFace(name: string, { face, hair }: Figure) {
  // Later entries win: the shared layers come first, then the shadow of the hair, and then
  // whatever the figure's own face brings under the same name.
  const pictures: Record<string, string> = { ...USUAL_LAYERS, hairShadow: hairShadow(hair) };
  for (const [layer, drawing] of Object.entries(face)) {
    pictures[layer] = figurePicture(name, layer);
    // Only the resolution shrinks: a drawing of 512 pixels is painted with 320.
    await paint(output, pictures[layer], { ...drawing, pixels: drawing.pixels * DETAIL });
  }
  // Fills only the layers that are still missing, so it has to come after the figure's own. The
  // face job then gets a path for each layer.
  for (const layer of faceLayers) pictures[layer.name] ??= NO_PICTURE;
  const hash = `${hashOfJob('face')} ${JSON.stringify(pictures)}`;
  await output.make(figureFile(name, 'face'), hash, () => shapeFace(pictures));
}

/** Many figures have the same hairstyle. */
async function buildHair(style: string) {
  const heads = figures.filter(([, { hair }]) => hair === style);
  const hash = `${hashOfJob('hairstyle')} ${hashOfModule(`content/models/hair/styles/${style}.ts`)}`;
  // The order matters: the picture at an index belongs to the head at that index, and the model is
  // picked by the same index below.
  const pictures = heads.map(([, { dye }]) => dyePicture(dye));
  const once = lazily(() => comb(style, pictures, { isFixed: true }));
  for (const [index, [name]] of heads.entries()) {
    const make = async () => (await once()).models[index]!;
    // The dye's picture is in the key because it is the only thing that differs between heads of
    // one style.
    await output.make(figureFile(name, 'toufa'), `${hash} ${pictures[index]}`, make);
  }
}

/**
 * The hair builder above reads this constant when it is called, so the calls must stay below this
 * line.
 */
const figures = Object.entries(await allFigures());
const hairstyles = new Set(figures.map(([, { hair }]) => hair));
await Promise.all([
  ...figures.flatMap(([name, figure]) => [buildBody(name, figure), buildFace(name, figure)]),
  ...[...hairstyles].map(buildHair),
]);
output.finish();
