/** Part of `npm run taken`: takes the portraits of the clients who are girls, with the doll in their clothes. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { girls, headFile } from '../art/girls';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { writeWhole } from '../pipeline/output';
import { IDLE } from './her';
import { portraitOf } from './portraits';
import { seenOnHer } from './seen';
import { takeAll } from './taken';

/** The ids of all parts of a set contain its number. */
const partsOf = (set: string) =>
  wardrobe
    .filter(({ id, type }) => id.endsWith(set) && type !== PART_TYPE.wings && type !== PART_TYPE.heldInHand)
    .map(({ id }) => id);

const heads = Object.entries(girls).map(([role, { set, mood, hat = true }]) => {
  const parts = partsOf(set).filter((id) => hat || !id.startsWith('14'));
  return { picture: headFile(role), seen: seenOnHer(parts), parts, mood };
});
await takeAll('heads', heads, async (studio, { picture, parts, mood }) => {
  await studio.call('dress', parts);
  await studio.call('pose', IDLE, 0);
  await studio.makeFace(mood);
  writeWhole(picture, await portraitOf(studio));
});
