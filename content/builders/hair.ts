/** Builds hairstyles, their colours and their shadows on the face. */
import { paint } from '../models/file/paint';
import { hairPicture } from '../models/hair/color';
import { dyes } from '../models/wardrobe/dyes';
import { dyePicture, FILE_DYE, type Hairstyle, hairFile, hairShadow, hairstyles } from '../models/wardrobe/hair';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { namesOf } from '../pipeline/namesOf';
import { Output } from '../pipeline/output';
import comb from './jobs/hairstyle';

/**
 * Combs each hairstyle once for both its model and its shadow, and paints the dyes separately, so
 * any dye's picture can go with any style.
 */
const output = new Output('hair');

const combing = hashOfJob('hairstyle');

async function buildStyle(style: Hairstyle) {
  // The dye is in the key because the path of its picture goes into the model.
  const hash = `${combing} ${hashOfModule(`content/models/hair/styles/${style}.ts`)} ${FILE_DYE}`;
  const once = lazily(() => comb(style, [dyePicture(FILE_DYE)]));
  // Only one picture was passed to the job, so the first model is the one.
  await output.make(hairFile(style), `${hash} model`, async () => (await once()).models[0]!);
  await output.make(hairShadow(style), `${hash} shadow`, async () => (await once()).shadow);
}

await Promise.all([
  ...namesOf(hairstyles).map(buildStyle),
  ...namesOf(dyes).map((name) => paint(output, dyePicture(name), hairPicture(dyes[name]))),
]);
output.finish();
