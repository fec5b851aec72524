/**
 * `npx tsx content/studio/look.ts FILE PART ...` makes a picture of the doll in these parts from all sides, in `shots`.
 * Other words among the parts choose the views: full, side, back, near, nearside, face, waist, skirt, feet, hand. With
 * `zjm-dianji03@0.4` she is as in this clip after 0.4 seconds.
 */
import { saveRows } from '../../tools/shot/saveGrid';
import { screen } from '../kit/theme/metrics';
import { runBuilders } from '../pipeline/runBuilders';
import { IDLE } from './her';
import { GROUND, Studio } from './Studio';
import type { Shot } from './scene/photograph';

const view = (from: number[], to: number[], fieldOfView: number, turn = 0): Shot => ({
  from,
  to,
  fieldOfView,
  turn,
  width: screen.width,
  height: screen.height,
  ground: GROUND,
});
const full = view([0, 0.95, 5.25], [0, 0.825, 0], 19.5);
const near = view([0, 1.43, 2.9], [0, 1.405, 0], 13.6);
const shots: Record<string, Shot> = {
  full,
  side: { ...full, turn: 35 },
  back: { ...full, turn: 180 },
  near,
  nearside: { ...near, turn: 35 },
  face: view([0, 1.35, 2.9], [0, 1.35, 0], 7),
  waist: view([0, 1.05, 2.9], [0, 0.95, 0], 9),
  skirt: view([0, 0.85, 2.9], [0, 0.66, 0], 12),
  feet: view([0, 0.35, 2.9], [0, 0.2, 0], 9, 25),
  hand: view([-0.3, 1, 2.9], [-0.3, 0.95, 0], 8, -20),
};

const [file = 'doll', ...words] = process.argv.slice(2);
const chosen = words.filter((word) => word in shots);
const parts = words.filter((word) => /^\d/.test(word));
const [clip = IDLE, time = '0'] = words.find((word) => word.includes('@'))?.split('@') ?? [];

await runBuilders(['clothes', 'doll', 'hair']);
const studio = await Studio.open();
await studio.call('dress', parts);
await studio.call('pose', clip, Number(time), clip.startsWith('face') ? 'face' : 'body');
const pictures: Buffer[] = [];
for (const name of chosen.length ? chosen : ['full', 'side', 'back', 'near', 'nearside']) {
  pictures.push(await studio.still(shots[name]!));
}
console.log(await studio.call('count'));
await studio.close();

await saveRows(file, [pictures]);
