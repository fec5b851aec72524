/** Writes the 2D figures: content/skeletons/PATH.ts as "res/PATH.sk", with the sheet of a puppet beside it. */
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import { fault } from '../pipeline/sources';
import { allSkeletons, type FoundSkeleton, isPuppet } from '../skeletons/all';
import { skeletonBytes, skeletonFile } from '../skeletons/file';
import drawPuppet from './jobs/puppet';

const output = new Output('skeletons');

async function writePuppet(path: string) {
  const hash = `${hashOfJob('puppet')} ${hashOfModule(`content/skeletons/${path}.ts`)}`;
  const once = lazily(() => drawPuppet(path));
  await output.make(skeletonFile(path), `${hash} file`, async () => (await once()).file);
  await output.make(`res/${path}.webp`, `${hash} sheet`, async () => (await once()).sheet);
}

async function write({ path, source }: FoundSkeleton) {
  try {
    if (isPuppet(source)) await writePuppet(path);
    else output.write(skeletonFile(path), skeletonBytes(source));
  } catch (error) {
    fault(`content/skeletons/${path}.ts: ${error instanceof Error ? error.message : error}`);
  }
}

await Promise.all((await allSkeletons()).map(write));
output.finish();
