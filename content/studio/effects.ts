/**
 * `npx tsx content/studio/effects.ts FILE 83_e_loop_rush_01 110` shows three moments of each effect around the doll, in
 * `shots`. With a number such as `5` among the words it flies away at this speed, as behind a runner.
 */
import { saveGrid } from '../../tools/shot/saveGrid';
import { allEffects, effectFile } from '../effects/all';
import { runBuilders } from '../pipeline/runBuilders';
import { Studio } from './Studio';

const [file = 'effects', ...words] = process.argv.slice(2);
const effects = await allEffects();
const speed = Number(words.find((word) => !(word in effects)) ?? 0);
const ids = words.filter((word) => word in effects);
const MOMENTS = [0.12, 0.35, 0.9];
const SIZE = { width: 240, height: 320 };

await runBuilders(['effects']);
const studio = await Studio.open();
await studio.call('dress', ['12001', '11001']);
const shots: Buffer[] = [];
for (const id of ids) {
  for (const moment of MOMENTS) {
    const z = await studio.call('play', effectFile(id), moment, speed);
    const view = { from: [0, 1.9, z + 4], to: [0, 0.8, z], fieldOfView: 42, place: [0, 0, z], turn: 180 };
    shots.push(await studio.still({ ...view, ...SIZE, ground: [0.72, 0.83, 0.98] }));
  }
}
await studio.close();

await saveGrid(file, shots, MOMENTS.length * 3);
