/** Builds the tracks of the running games: a picture for each theme, and a model for each track. */
import { type ModelFile, writeClip, writeModel } from '../../src/platform/files3d/write';
import type { Slot } from '../models/file/model';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import { walk } from '../tracks/summer/walk';
import { trackModel } from '../tracks/track';
import { THEMES, trackFile, tracks } from '../tracks/tracks';
import { turningFile } from '../tracks/turning';
import { build, planOf } from '../tracks/workshop';
import paintTheme from './jobs/theme';

type Things = Readonly<Record<string, readonly Slot[]>>;
type Models = Readonly<Record<string, (id: string, things: Things) => ModelFile>>;

const output = new Output('tracks');
const hashOfKit = hashOfModule('content/tracks/workshop.ts');
const hashOfModels = ['tracks', 'track', 'summer/walk'].map((name) => hashOfModule(`content/tracks/${name}.ts`)).join();

/** `source` leads from content/tracks to the theme of these models. */
async function buildAll(source: string, models: Models) {
  const hash = hashOfKit + hashOfModule(`content/tracks/${source}.ts`);
  const plan = await planOf(source);
  await output.make(plan.file, `${hash} picture`, () => paintTheme(source));
  const things = lazily(() => build(plan).things);
  for (const [id, make] of Object.entries(models)) {
    await output.make(trackFile(id), `${hash} ${hashOfModels} ${id}`, () => writeModel(make(id, things())));
  }
}
const skatedIn = (theme: string): Models =>
  Object.fromEntries(
    Object.entries(tracks)
      .filter(([, track]) => track.theme === theme)
      .map(([id, { course }]) => [id, (name, things) => trackModel(name, course(), things)]),
  );

output.write(turningFile.path, writeClip(turningFile.clip));
await Promise.all([
  ...THEMES.map((theme) => buildAll(`themes/${theme}`, skatedIn(theme))),
  buildAll('summer/beach', walk),
]);
output.finish();
