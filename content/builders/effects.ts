/** Builds "res/effect": the files of content/effects, and the pictures of the skies. */
import { writeModel } from '../../src/platform/files3d/write';
import { allEffects, effectFile } from '../effects/all';
import { skyPictures } from '../effects/skies/recipes';
import { paint } from '../models/file/paint';
import { Output } from '../pipeline/output';

const output = new Output('effects');
for (const [id, effect] of Object.entries(await allEffects())) output.write(effectFile(id), writeModel(effect));
for (const [path, drawing] of Object.entries(skyPictures)) {
  await paint(output, path, drawing);
}
output.finish();
