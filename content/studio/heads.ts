/**
 * `npx tsx content/studio/heads.ts` takes the portraits of the clients who are girls, with the doll in their clothes.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { girls, headFile } from '../art/girls';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { writeWhole } from '../pipeline/output';
import { portraitOf } from './portraits';
import { Studio } from './Studio';

/** The ids of all parts of a set contain its number. */
const partsOf = (set: string) =>
  wardrobe
    .filter(({ id, type }) => id.endsWith(set) && type !== PART_TYPE.wings && type !== PART_TYPE.heldInHand)
    .map(({ id }) => id);

const chosen = process.argv.slice(2);
const studio = await Studio.open();
try {
  for (const [role, { set, mood, hat = true }] of Object.entries(girls)) {
    if (chosen.length && !chosen.includes(role)) continue;
    const worn = partsOf(set).filter((id) => hat || !id.startsWith('14'));
    await studio.call('dress', worn);
    await studio.call('pose', 'zjm-idle_01', 0);
    await studio.makeFace(mood);
    writeWhole(headFile(role), await portraitOf(studio));
    console.log(role, worn.join(' '));
  }
} finally {
  await studio.close();
}
