/** The endings of the life story. */
import type { TableContent } from '../../src/tables/registry';
import { endingPicture, endings } from '../lives/endings';
import { namesOf } from '../pipeline/namesOf';

export default namesOf(endings).map((name, index) => {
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
