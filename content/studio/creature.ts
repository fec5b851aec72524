/**
 * `npx tsx content/studio/creature.ts FILE CREATURE ...` shows animals of content/models/creatures/cast beside the
 * doll, in `shots`. With clips it shows six moments of each instead, as the hub shows them; the word "page" moves the
 * camera back, for clips of the animals' own pages.
 */
import { saveRows } from '../../tools/shot/saveGrid';
import { type Creature, creatureFile, creatureMaterials } from '../models/creatures/creature';
import { allCreatures } from '../models/creatures/creatures';
import { runBuilders } from '../pipeline/runBuilders';
import { IDLE } from './her';
import { GROUND, OUTFIT, Studio } from './Studio';

const BESIDE = [0.62, 0, 0.1];
const MOMENTS = 6;
const SIDE = 400;
const [file = 'creature', ...words] = process.argv.slice(2);

await runBuilders(['creatures', 'tables']);
const creatures = await allCreatures();
const chosen = words.filter((word) => word in creatures).map((word) => creatures[word]!);

const studio = await Studio.open();
const frame = { width: SIDE, height: SIDE, ground: GROUND };
await studio.call('dress', OUTFIT);
await studio.call('pose', IDLE, 0);

async function portraits() {
  const to = [0.62, 0.32, 0.1];
  return [
    await studio.still({ ...frame, from: [0.62, 0.42, 3.3], to, fieldOfView: 13 }),
    await studio.still({ ...frame, from: [2.5, 0.5, 2.7], to, fieldOfView: 13 }),
    await studio.still({ ...frame, from: [0.3, 0.9, 5], to: [0.3, 0.82, 0], fieldOfView: 20 }),
  ];
}
function moments({ clips }: Creature, clip: string) {
  const view = words.includes('page')
    ? { from: [0, 1, 12], to: [0, 0.9, 0], fieldOfView: 27 }
    : { from: [0.2, 1.2, 5], to: [0.2, 1, 0], fieldOfView: 17 };
  return studio.moments(clip, clips[clip]!.duration, MOMENTS, { ...frame, ...view });
}

const rows: Buffer[][] = [];
for (const creature of chosen) {
  const { id, clips } = creature;
  const names = words.filter((word) => word in clips);
  const place = names.length ? [0, 0, 0] : BESIDE;
  await studio.call('accompany', creatureFile(id), id, creatureMaterials(creature)[id]!, place);
  if (names.length === 0) rows.push(await portraits());
  for (const name of names) rows.push(await moments(creature, name));
  console.log(id, await studio.call('count'));
}
await studio.close();

await saveRows(file, rows, 2);
