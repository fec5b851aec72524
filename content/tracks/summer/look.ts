/**
 * `npx tsx content/tracks/summer/look.ts FILE 0 12 30 end 4 1 7 10` shows the summer walk as its camera sees it, this
 * many units after the start, in `shots`. The last four numbers are the segments. "menu" and "end" are the views before
 * and after.
 */
import { saveGrid } from '../../../tools/shot/saveGrid';
import { runBuilders } from '../../pipeline/runBuilders';
import { Studio } from '../../studio/Studio';
import { runShot } from '../runShot';
import { trackFile } from '../tracks';
import { END_LENGTH, SEGMENT_LENGTH, START_LENGTH } from './walk';

const [file = 'walk', ...words] = process.argv.slice(2);
const segments = words.slice(-4).map((word) => `map_summer_stage${word.padStart(3, '0')}`);
const views = words.slice(0, -4);

const FIRST = -3;
const runner = (FIRST - START_LENGTH) / 2;
const lengths = [START_LENGTH, ...segments.map(() => SEGMENT_LENGTH)];
let z = FIRST;
const parts = ['map_summer_stage_start', ...segments, 'map_summer_stage_end'].map((id, i) => {
  const part = { file: trackFile(id), place: [0, 0, z] };
  z -= lengths[i] ?? END_LENGTH;
  return part;
});
const end = z;

await runBuilders(['tracks']);
const studio = await Studio.open();
await studio.call('dress', ['12001', '11001']);
const shots: Buffer[] = [];
for (const view of views) {
  const isStill = view === 'menu' || view === 'end';
  const at = view === 'end' ? end : runner - (isStill ? 0 : Number(view));
  const sky = { file: trackFile('map_summer_sky_box'), place: [0, -10, at] };
  await studio.call('track', [...parts, sky], at);
  const camera = isStill ? { behind: 1.8, up: 0.8, down: -4 } : { behind: 2.8, up: 2.5, down: 24 };
  shots.push(await studio.still(runShot(at, camera, isStill)));
}
await studio.close();
await saveGrid(file, shots, shots.length);
