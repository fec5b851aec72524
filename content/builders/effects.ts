/** Builds "res/effect": the files of content/effects. */
import { writeModel } from '../../src/platform/files3d/write';
import { allEffects, effectFile } from '../effects/all';
import { Output } from '../pipeline/output';

const output = new Output('effects');
for (const [id, effect] of Object.entries(await allEffects())) output.write(effectFile(id), writeModel(effect));
output.finish();
