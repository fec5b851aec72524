/** Builds the tracks of the running games: a picture for each theme, and a model for each track. */
import { writeModel } from '../../src/platform/files3d/write';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import type { Theme, ThingName } from '../tracks/theme';
import { trackModel } from '../tracks/track';
import { THEMES, type ThemeId, themePicture, trackFile, tracks } from '../tracks/tracks';
import { build, type Plan, painted } from '../tracks/workshop';

const PIXELS = 2048;

const output = new Output('tracks');
const hashOfKit = hashOfModule('content/tracks/workshop.ts');
const hashOfTracks = hashOfModule('content/tracks/tracks.ts') + hashOfModule('content/tracks/track.ts');

async function buildTheme(name: ThemeId) {
  const { default: theme } = (await import(`../tracks/themes/${name}`)) as { default: Theme };
  const plan: Plan<ThingName> = { ...theme, file: themePicture(name), size: PIXELS };
  const hash = hashOfKit + hashOfModule(`content/tracks/themes/${name}.ts`);
  output.write(plan.file, await output.cached(`${hash} picture`, () => painted(plan)));
  const things = lazily(() => build(plan).things);
  for (const [id, { theme: own, course }] of Object.entries(tracks)) {
    if (own !== name) continue;
    const make = () => writeModel(trackModel(id, course(), things()));
    output.write(trackFile(id), await output.cached(`${hash} ${hashOfTracks} ${id}`, make));
  }
}

await Promise.all(THEMES.map(buildTheme));
output.finish();
