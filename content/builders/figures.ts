/** Builds the figures that nobody dresses: body, face and hair of each. */
import { writeModel } from '../../src/platform/files3d/write';
import { bodySlots } from '../models/doll/body';
import { bones, SKULL } from '../models/doll/bones';
import { faceModel } from '../models/face/face';
import { faceLayers } from '../models/face/layers';
import { figureFile, figurePicture, figures } from '../models/figures/figures';
import { modelOf } from '../models/file/model';
import { picture } from '../models/file/pictures';
import { type Hairstyle, hair } from '../models/hair/hair';
import { clothColours } from '../models/sewing/colours';
import { type Design, skinBelow, slotsOf } from '../models/sewing/design';
import { Shape } from '../models/shape/Shape';
import { dyePicture, hairShadow } from '../models/wardrobe/hair';
import { NO_PICTURE } from '../models/wardrobe/nothing';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';

const output = new Output('figures');
const usual: Readonly<Record<string, string>> = {
  blush: 'res/texture/face/makeup_22001.webp',
  white: 'res/texture/face/white.webp',
  skin: 'res/texture/face/skin.webp',
};
const HOW = ['sewing/design', 'doll/body', 'face/face', 'hair/hair'];
const how = HOW.map((name) => hashOfModule(`content/models/${name}.ts`)).join('');

for (const [name, { clothes, colour, hair: style, dye, face }] of Object.entries(figures)) {
  const sources = clothes.map((source) => `content/models/figures/${source}.ts`);
  const hash = `${sources.map(hashOfModule)} ${how}`;
  const skin = figurePicture(name, 'skin');
  const designs = await Promise.all(
    clothes.map(async (source, i) => {
      const { default: design } = (await import(`../models/figures/${source}`)) as { default: Design };
      return { design, surfaces: ['cloth'] as const, picture: figurePicture(name, `clothes${i}`) };
    }),
  );
  const sewn = lazily(() => Promise.all(designs.map(slotsOf)));

  const body = async () =>
    modelOf({
      name: 'body',
      skeleton: {
        ...Object.assign({}, bones, ...designs.map(({ design }) => design.bones)),
        toufa_guadian: { place: SKULL, parent: 'Bip001 Head' },
      },
      animator: { layers: [{ name: '', playOnWake: false, states: [] }] },
      meshes: [
        { name: 'ty_shenti', slots: await bodySlots(skin) },
        { name: 'part', slots: (await sewn()).flatMap(({ slots }) => slots) },
      ],
    });
  output.write(figureFile(name, 'body'), await output.cached(`${hash} body`, async () => writeModel(await body())));
  const shaded = async () => skinBelow(Shape.join(...(await sewn()).map(({ whole }) => whole)));
  output.write(skin, await output.cached(`${hash} skin`, shaded));
  for (const { design, picture: path } of designs) {
    const drawing = design.picture(clothColours[colour]);
    output.write(path, await output.cached(JSON.stringify(drawing), () => picture(drawing)));
  }

  const pictures: Record<string, string> = { ...usual, hairShadow: hairShadow(style) };
  for (const [layer, drawing] of Object.entries(face)) {
    pictures[layer] = figurePicture(name, layer);
    output.write(pictures[layer], await output.cached(JSON.stringify(drawing), () => picture(drawing)));
  }
  for (const layer of faceLayers) pictures[layer.name] ??= NO_PICTURE;
  const faceFile = async () => writeModel(await faceModel(pictures));
  output.write(figureFile(name, 'face'), await output.cached(`${how} ${JSON.stringify(pictures)}`, faceFile));

  const { default: locks } = (await import(`../models/hair/styles/${style}`)) as { default: Hairstyle };
  const hairHash = `${hashOfModule(`content/models/hair/styles/${style}.ts`)} ${how} ${dye}`;
  const hairFile = async () => writeModel((await hair(locks, dyePicture(dye), { isFixed: true })).model);
  output.write(figureFile(name, 'toufa'), await output.cached(hairHash, hairFile));
}
output.finish();
