/** Builds the doll's body, her face with its makeup, and her clips. */
import { writeClip, writeModel } from '../../src/platform/files3d/write';
import { allClips, clipFile } from '../models/clips/clips';
import { bodyModel } from '../models/doll/body';
import { bodySkin } from '../models/doll/bodySkin';
import { bodySigns, faceSigns, flow, powerPicture, powers } from '../models/doll/powers';
import { faceSkin, white } from '../models/face/eyes';
import { faceModel } from '../models/face/face';
import { noPicture } from '../models/face/layers';
import { paint } from '../models/file/paint';
import { drawn } from '../models/file/pictures';
import { sheetDrawings, sheetModels } from '../models/skincare/sheets';
import { makeupParts } from '../models/wardrobe/makeup';
import { NO_PICTURE } from '../models/wardrobe/nothing';
import { sheetPicture } from '../models/wardrobe/skincare';
import { hashOfModule } from '../pipeline/imports';
import { Output } from '../pipeline/output';

/**
 * Writes the parts that the doll's models share. The pictures are painted together first; the bare
 * skins, the sheets, the two models and the clips follow one after another. The models receive
 * only the paths of pictures, so those paths have to agree with the ones painted here.
 */
const output = new Output('doll');
const models = 'content/models';

const skins = {
  doll: 'res/texture/doll/body.webp',
  face: 'res/texture/face/skin.webp',
  white: 'res/texture/face/white.webp',
};
await Promise.all([
  // The game always puts another skin over this one, which stays in memory with the model.
  paint(output, skins.doll, { ...bodySkin(true), pixels: 96 }),
  paint(output, skins.face, faceSkin),
  paint(output, skins.white, white),
  paint(output, NO_PICTURE, noPicture),
  ...powers.flatMap((power) => [
    paint(output, powerPicture(power, 'body'), bodySigns(power)),
    paint(output, powerPicture(power, 'face'), faceSigns(power)),
    paint(output, powerPicture(power, 'flow'), flow(power)),
  ]),
  ...makeupParts.map(({ views: [{ picture }], drawing }) => paint(output, picture, drawing)),
]);

/** For dolls and human characters whose clothes include no skin: the code names these files. */
const bare = [
  'res/_unity/Conventional/Assets/Artist/model/role/shenti/ty_shenti00.png',
  'res/texture/other/ty_shenti01.png',
];
/**
 * One description serves both the key and the drawing, so the two can't drift apart.
 */
const bareSkin = bodySkin(true);
const skinFile = async () => (await drawn(bareSkin)).png({ palette: true }).toBuffer();
// These two paths end in .png, so the skin is encoded here as a PNG with a palette. Both files get
// the same picture and the same key text.
for (const path of bare) await output.make(path, `${JSON.stringify(bareSkin)} png`, skinFile);

// A model whose root has a name and nothing else, for places where a file must load but nothing
// should appear.
output.write('res/model/doll/nothing.lh', writeModel({ root: { name: 'nothing' } }));

for (const [name, drawing] of Object.entries(sheetDrawings)) await paint(output, sheetPicture(name), drawing);
for (const [id, make] of Object.entries(sheetModels)) output.write(`res/model/skincare/${id}.lh`, writeModel(make()));

/**
 * Nothing is computed here: the function is handed over, and the body is shaped only when it is
 * called.
 */
const body = () => bodyModel(skins.doll).then(writeModel);
await output.make('res/model/doll/body.lh', hashOfModule(`${models}/doll/body.ts`), body);

/** The game adds all makeup. Any makeup in the model would stay in memory too. */
const layers = {
  hairShadow: NO_PICTURE,
  blush: NO_PICTURE,
  eyeShadow: NO_PICTURE,
  pattern: NO_PICTURE,
  white: skins.white,
  iris: NO_PICTURE,
  lashes: NO_PICTURE,
  brows: NO_PICTURE,
  skin: skins.face,
  lips: NO_PICTURE,
  sparkles: NO_PICTURE,
};
/**
 * The model refers to real pictures only for the white and the skin. All other layers are there
 * too, but with the empty picture, so each has a place that makeup can fill.
 */
const face = () => faceModel(layers).then(writeModel);
// The layers are part of the key because they are defined here and not in the face's module, whose
// hash wouldn't notice a change to them.
await output.make('res/model/doll/face.lh', hashOfModule(`${models}/face/face.ts`) + JSON.stringify(layers), face);

for (const [id, clip] of Object.entries(await allClips())) output.write(clipFile(id), writeClip(clip));
output.finish();
