/**
 * `npx tsx content/studio/heads.ts` takes the portraits of the clients who are girls, with the doll in their clothes.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { girls, headFile } from '../art/girls';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { portraitOf } from './portraits';
import { Studio } from './Studio';

const usual = ['18001', '19001', '20001', '21001', '22001', '23001'];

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
    const types = new Set(worn.map((id) => id.slice(0, 2)));
    await studio.call('dress', [...usual.filter((id) => !types.has(id.slice(0, 2))), ...worn]);
    await studio.call('pose', 'zjm-idle_01', 0);
    if (mood !== 'calm') await studio.call('pose', `face_doll-${mood}`, 0.9, 'face');
    const file = headFile(role);
    mkdirSync(file.slice(0, file.lastIndexOf('/')), { recursive: true });
    writeFileSync(file, await portraitOf(studio));
    console.log(role, worn.join(' '));
  }
} finally {
  await studio.close();
}
