/**
 * `npx tsx content/studio/skirts.ts FILE [DRESS ...]` shows dresses at the most difficult moments for a skirt, swinging
 * as in the game, in `shots`. Without dresses it shows one of each cut. Look for legs that come through, and for
 * bulges.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { saveGrid } from '../../tools/shot/saveGrid';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { runBuilders } from '../pipeline/runBuilders';
import { IDLE } from './her';
import { Studio } from './Studio';

const WIDTH = 200;
const HEIGHT = 270;
/** At rest, in a turn, and where a knee is farthest out. */
const MOMENTS = [
  { clip: IDLE, seconds: 0, turns: [0, 90] },
  { clip: 'lgxyx-zhuanshen', seconds: 1.13, turns: [0] },
  { clip: 'dance_xiandai-dance_xiandai01', seconds: 0.84, turns: [0, 60] },
  { clip: 'dance_xiandai-dance_xiandai11', seconds: 1.35, turns: [0, 60] },
  { clip: 'zjm-dianji03', seconds: 0.36, turns: [0] },
  { clip: 'jiesuan-shengli', seconds: 1.11, turns: [20] },
  { clip: 'show-show02', seconds: 2.63, turns: [-20] },
];

function oneOfEachCut() {
  const dresses = wardrobe.filter(({ type }) => type === PART_TYPE.dress).reverse();
  const byFile = new Map(dresses.map(({ id, views }) => [views.find((view) => 'file' in view)?.file, id]));
  return [...byFile.values()].sort();
}

const [file = 'skirts', ...chosen] = process.argv.slice(2);
const dresses = chosen.length > 0 ? chosen : oneOfEachCut();
const columns = MOMENTS.flatMap(({ turns }) => turns).length;

await runBuilders(['clothes', 'doll', 'hair']);
const studio = await Studio.open();
const pictures: Buffer[] = [];
for (const dress of dresses) {
  await studio.call('dress', [dress]);
  for (const { clip, seconds, turns } of MOMENTS) {
    await studio.call('pose', clip, seconds);
    await studio.call('swing');
    for (const turn of turns) {
      const view = { to: [0, 0.55, 0], from: [0, 0.9, 5.25], fieldOfView: 12.5, turn };
      pictures.push(await studio.still({ ...view, width: WIDTH, height: HEIGHT, ground: [0.45, 0.5, 0.62] }));
    }
  }
}
await studio.close();

await saveGrid(file, pictures, columns);
