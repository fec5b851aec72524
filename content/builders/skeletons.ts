/** Writes the 2D figures: content/skeletons/PATH.ts as "res/PATH.sk", with the sheet of a puppet beside it. */
import { gzipSync } from 'node:zlib';
import { readFigure } from '../../src/platform/skeleton/readFigure';
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import { lazily } from '../pipeline/lazily';
import { hashOf, Output } from '../pipeline/output';
import { fault } from '../pipeline/sources';
import { allSkeletons, isPuppet } from '../skeletons/all';
import type { Puppet } from '../skeletons/puppet';
import { packPuppet } from '../skeletons/sheet';

const output = new Output('skeletons');
const packer = hashOf('content/skeletons/sheet.ts', 'content/art/svg.ts');

/** The game's own reader finds the mistakes of a file now, not when a child opens it. */
function bytesOf(file: SkeletonFile) {
  readFigure(file);
  return gzipSync(JSON.stringify(file));
}

async function writePuppet(id: string, file: string, puppet: Puppet) {
  const parts = puppet.make();
  const source = JSON.stringify([packer, id, parts]);
  const packed = lazily(() => packPuppet(parts, `${id}.webp`));
  output.write(file, await output.cached(`file ${source}`, async () => bytesOf((await packed()).file)));
  output.write(file.replace(/sk$/, 'webp'), await output.cached(`sheet ${source}`, async () => (await packed()).sheet));
}

for (const { id, file, source } of await allSkeletons()) {
  try {
    if (isPuppet(source)) await writePuppet(id, file, source);
    else output.write(file, bytesOf(source));
  } catch (error) {
    fault(`${file}: ${error instanceof Error ? error.message : error}`);
  }
}
output.finish();
