/**
 * `npx tsx content/studio/sheet.ts FILE LOOK ...` shows the doll once for each look, in `shots`. A look is a part,
 * several (`12001+13001`), or a whole set (`set20`). Other words: a clip, `front` for one side only, and what to look
 * at.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Triple } from '../../src/tables/types';
import { saveGrid } from '../../tools/shot/saveGrid';
import { partsOfSet, wardrobe } from '../models/wardrobe/wardrobe';
import { runBuilders } from '../pipeline/runBuilders';
import { IDLE, partOf } from './her';
import { GROUND, Studio } from './Studio';

const PLAIN = ['11001'];
/** Field of view, height, and how far to the doll's left. */
const closer: Record<string, Triple> = {
  head: [6, 1.42, 0],
  face: [4, 1.38, 0],
  bust: [8, 1.02, 0],
  feet: [5, 0.2, 0],
  hand: [5, 0.95, 0.3],
};
const WIDTH = 320;
const HEIGHT = 560;

const [file = 'sheet', ...words] = process.argv.slice(2);
const clip = words.find((word) => word.includes('-'));
const [fieldOfView, up, aside] = words.map((word) => closer[word]).find(Boolean) ?? [19.5, 0.825, 0];
const turns = words.includes('front') ? [12] : [0, 35, 180];
const looks = words.flatMap((word) => {
  if (/^\d/.test(word)) return [word.split('+')];
  return word.startsWith('set') ? [partsOfSet(+word.slice(3))] : [];
});

/** Combines parts into a look. Later ones replace earlier ones of their type. */
function together(parts: readonly string[]) {
  const byType = new Map(parts.map((id) => [partOf(id).type, id]));
  return [...byType.values()];
}

await runBuilders(['clothes', 'doll', 'hair']);
const studio = await Studio.open();
const pictures: Buffer[] = [];
for (const parts of looks) {
  await studio.call('dress', together([...PLAIN, ...parts]));
  const held = wardrobe.find(({ id, type }) => type === PART_TYPE.heldInHand && parts.includes(id));
  await studio.call('pose', clip ?? held?.more.idleAnim ?? IDLE, 0);
  for (const turn of turns) {
    const view = { to: [aside, up, 0], from: [aside, up + 0.12, 5.25], fieldOfView, turn };
    pictures.push(await studio.still({ ...view, width: WIDTH, height: HEIGHT, ground: GROUND }));
  }
  const { triangles } = await studio.call('count');
  console.log(parts.join(' '), triangles);
}
await studio.close();

await saveGrid(file, pictures, 9);
