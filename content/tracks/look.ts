/**
 * `npx tsx content/tracks/look.ts FILE fashion_skating_stage_01 0 40 end` shows a track as the skater's camera sees it,
 * this many units after the start, in `shots`. "end" is the view after the finish. `wide` and `tall` choose other
 * screens.
 */
import { saveGrid } from '../../tools/shot/saveGrid';
import { runBuilders } from '../pipeline/runBuilders';
import { Studio } from '../studio/Studio';
import { runShot } from './runShot';
import { GLIDE, MODEL_AHEAD, POSE, START } from './track';
import { trackFile, tracks } from './tracks';

const [file = 'track', ...words] = process.argv.slice(2);
const ids = words.filter((word) => word in tracks);
const places = words.filter((word) => word === 'end' || Number.isFinite(Number(word)));
const size = words.includes('wide') ? ([768, 1024] as const) : ([576, words.includes('tall') ? 1252 : 1024] as const);

const RUN = { behind: 3.06, up: 3.05, down: 24 };
const FINISH = { behind: 2.02, up: 1.04, down: 3 };

await runBuilders(['tracks']);
const studio = await Studio.open();
await studio.call('dress', ['12001', '11001']);
const shots: Buffer[] = [];
for (const id of ids) {
  for (const place of places) {
    const isEnd = place === 'end';
    const at = isEnd ? tracks[id]!.course().length + GLIDE + POSE : Number(place);
    const z = START - MODEL_AHEAD - at;
    await studio.call('track', [{ file: trackFile(id), place: [0, 0, -MODEL_AHEAD] }], z);
    shots.push(await studio.still(runShot(z, isEnd ? FINISH : RUN, isEnd, size)));
  }
}
await studio.close();
await saveGrid(file, shots, places.length);
