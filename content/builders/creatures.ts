/** Builds the creatures with their pictures and clips. */
import { writeClip } from '../../src/platform/files3d/write';
import { clipFile } from '../models/clips/clips';
import { type Creature, creatureFile, creaturePicture } from '../models/creatures/creature';
import { allCreatures } from '../models/creatures/creatures';
import { faceDrawing } from '../models/creatures/eyes';
import { paint } from '../models/file/paint';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import shape from './jobs/creature';

/**
 * Builds all creatures at the same time. The model and the coat come out of one job, while the
 * face and the optional sails are painted directly from drawings and the clips are written as
 * data. The key of the cast names the module to load, and the creature's id names the results.
 */
const output = new Output('creatures');

async function build(file: string, { id, eyes, sails, clips }: Creature) {
  // One hash serves both results of the job; the words "model" and "coat" added below keep their
  // keys different.
  const hash = hashOfJob('creature') + hashOfModule(`content/models/creatures/cast/${file}.ts`);
  const once = lazily(() => shape(file));
  await output.make(creatureFile(id), `${hash} model`, async () => (await once()).model);
  await output.make(creaturePicture(id, 'coat'), `${hash} coat`, async () => (await once()).coat);
  await paint(output, creaturePicture(id, 'face'), faceDrawing(eyes));
  if (sails) await paint(output, creaturePicture(id, 'sails'), sails.drawing);
  for (const [clip, content] of Object.entries(clips)) output.write(clipFile(clip), writeClip(content));
}

await Promise.all(Object.entries(await allCreatures()).map(([file, creature]) => build(file, creature)));
output.finish();
