/** The endings of the life story. */
import type { TableContent } from '../../src/tables/registry';
import { type EndingName, endingPicture, endings } from '../lives/endings';

export default (Object.keys(endings) as EndingName[]).map((name, index) => {
  const { music, wisdom, kindness, reward } = endings[name];
  return {
    id: index + 1,
    min1: music[0],
    max1: music[1],
    min2: wisdom[0],
    max2: wisdom[1],
    min3: kindness[0],
    max3: kindness[1],
    textureUrl: endingPicture(name),
    rewardCount: reward,
  };
}) satisfies TableContent<'zhenzhen_life_ending_db'>;
