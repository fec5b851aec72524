/**
 * `npx tsx content/studio/toys.ts FILE mtr_anim-idle02 tz_anim-idle03` shows eight moments of each clip of the toy
 * theatre, one clip per row, in `shots`. With names of models it shows these.
 */
import { saveRows } from '../../tools/shot/saveGrid';
import { runBuilders } from '../pipeline/runBuilders';
import { allProps, propFile } from '../rooms/props/props';
import { Studio } from './Studio';

const MOMENTS = 8;
const SIDE = 250;
const ACTORS = { mtr: 'story_mtr', tz: 'story_tz', jz: 'story_jz' };
const [file = 'toys', ...words] = process.argv.slice(2);

await runBuilders(['rooms']);
const { clips } = await allProps();
const studio = await Studio.open();
const view = {
  from: [0, 0.72, 8],
  to: [0, 0.72, 0],
  fieldOfView: 11.5,
  ground: [0.75, 0.85, 0.97],
  width: SIDE,
  height: SIDE,
};
const rows: Buffer[][] = [];
for (const word of words) {
  const clip = clips[word];
  if (clip) {
    await studio.call('prop', propFile(ACTORS[word.split('_')[0] as keyof typeof ACTORS]));
    rows.push(await studio.moments(word, clip.duration, MOMENTS, view));
  } else {
    await studio.call('prop', propFile(word));
    const row: Buffer[] = [];
    for (const turn of [0, 40, 90, 180]) {
      row.push(await studio.still({ ...view, from: [0, 0.1, 8], to: [0, 0, 0], fieldOfView: 3.4, turn }));
    }
    rows.push(row);
    console.log(word, await studio.call('count'));
  }
}
await studio.close();

await saveRows(file, rows);
