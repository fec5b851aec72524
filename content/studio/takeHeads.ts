/** Part of `npm run taken`: takes the portraits of the clients who are girls, with the doll in their clothes. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { girls, headFile } from '../art/girls';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { writeWhole } from '../pipeline/writeWhole';
import { IDLE } from './her';
import { portraitOf } from './portraits';
import { seenOnHer } from './seen';
import { takeAll } from './taken';

const heads = Object.entries(girls).map(([role, { set, mood, isBareheaded }]) => {
  const leftOut: number[] = [PART_TYPE.wings, PART_TYPE.heldInHand];
  if (isBareheaded) leftOut.push(PART_TYPE.headdress);
  // The ids of all parts of a set end with its number.
  const parts = wardrobe.filter(({ id, type }) => id.endsWith(set) && !leftOut.includes(type)).map(({ id }) => id);
  return { picture: headFile(role), seen: seenOnHer(parts), parts, mood };
});
await takeAll('heads', heads, async (studio, { picture, parts, mood }) => {
  await studio.call('dress', parts);
  await studio.call('pose', IDLE, 0);
  await studio.makeFace(mood);
  writeWhole(picture, await portraitOf(studio));
});
