/** Part of `npm run taken`: takes the portraits of the clients who are girls, with the doll in their clothes. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { girls, headFile } from '../art/girls';
import { wearing } from '../models/wardrobe/characters';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { isOfType } from '../models/wardrobe/wear';
import { IDLE } from './her';
import { portraitOf } from './portraits';
import { savePhoto } from './savePhoto';
import { seenOnHer } from './seen';
import { takeAll } from './taken';

/**
 * Each role is checked while this list is built, before `takeAll` runs the builders or opens the
 * studio, so one bad entry stops the run before a picture is taken.
 */
const heads = Object.entries(girls).map(([role, { set, mood, isBareheaded, others = [] }]) => {
  const leftOut: number[] = [PART_TYPE.wings, PART_TYPE.heldInHand];
  if (isBareheaded) leftOut.push(PART_TYPE.headdress);
  // Only the parts of the set are filtered. `others` joins them afterwards, so a part of a
  // left-out type that is named there is not dropped here.
  const own = partsOfSet(set).filter((id) => !leftOut.some((type) => isOfType(id, type)));
  const parts = wearing(own, others);
  if (!parts.some((id) => isOfType(id, PART_TYPE.hair))) {
    throw new Error(`${role} is bald: set ${set} has no hair, so add some to her \`others\` in content/art/girls.ts`);
  }
  // `parts` and `mood` are hashed along with `seen`, so a change to either takes the portrait
  // again.
  return { picture: headFile(role), seen: seenOnHer(parts), parts, mood };
});
await takeAll('heads', heads, async (studio, { picture, parts, mood }) => {
  await studio.call('dress', parts);
  await studio.call('pose', IDLE, 0);
  await studio.makeFace(mood);
  await savePhoto(picture, await portraitOf(studio));
});
