/** Writes the 2D figures: content/skeletons/PATH.ts as "res/PATH.sk", with its pictures beside it. */
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import { Output } from '../pipeline/output';
import { sourcesIn } from '../pipeline/sources';

const output = new Output('skeletons');
for (const [path, figure] of Object.entries(await sourcesIn<SkeletonFile>('content/skeletons'))) {
  output.write(`res/${path}.sk`, JSON.stringify(figure));
}
output.finish();
