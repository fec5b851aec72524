/**
 * `npx tsx content/studio/prop.ts FILE kb_01 kb-si 12` shows this many moments of a prop's clip, as the card screens
 * see them, in `shots`. Several props are shown side by side; without a clip they don't move.
 */
import { saveGrid } from '../../tools/shot/saveGrid';
import { runBuilders } from '../pipeline/runBuilders';
import { allProps, propFile } from '../rooms/props/props';
import { Studio } from './Studio';

const [file = 'prop', ...words] = process.argv.slice(2);
const { models, clips } = await allProps();
const props = words.filter((word) => word in models);
const clip = words.find((word) => word in clips);
const moments = Number(words.find((word) => Number(word) > 0) ?? 1);
const SIZE = { width: 240, height: 426 };
const COLUMNS = 8;

await runBuilders(['pictures', 'rooms', 'tables']);
const studio = await Studio.open();
const view = { from: [0, 1.2, 16], to: [0, 1.2, 0], fieldOfView: 17, ground: [0.6, 0.5, 0.85], ...SIZE };
const shots: Buffer[] = [];
for (const prop of props) {
  await studio.call('prop', propFile(prop));
  if (clip) shots.push(...(await studio.moments(clip, clips[clip]!.duration, moments, view)));
  else shots.push(await studio.still(view));
  console.log(prop, await studio.call('count'));
}
await studio.close();

await saveGrid(file, shots, COLUMNS);
