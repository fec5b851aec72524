/** Builds the tracks of the running games: a picture for each theme, and a model for each track. */
import { writeModel } from '../../src/platform/files3d/write';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import type { Theme } from '../tracks/theme';
import { trackModel } from '../tracks/track';
import { themePicture, trackFile, tracks } from '../tracks/tracks';
import { build, type Plan, painted } from '../tracks/workshop';

const PIXELS = 2048;

const output = new Output('tracks');
const kit = hashOfModule('content/tracks/track.ts') + hashOfModule('content/tracks/workshop.ts');

for (const name of new Set(Object.values(tracks).map(({ theme }) => theme))) {
  const source = `content/tracks/themes/${name}.ts`;
  const { default: theme } = (await import(`../tracks/themes/${name}`)) as { default: Theme };
  const plan: Plan<keyof Theme['things']> = { ...theme, file: themePicture(name), size: PIXELS };
  const hash = kit + hashOfModule(source);
  output.write(plan.file, await output.cached(`${hash} picture`, () => painted(plan)));
  const things = lazily(() => build(plan).things);
  for (const [id, { theme: own, course }] of Object.entries(tracks)) {
    if (own !== name) continue;
    const make = () => writeModel(trackModel(id, course, things()));
    output.write(trackFile(id), await output.cached(`${hash} ${id} ${JSON.stringify(course)}`, make));
  }
}
output.finish();
