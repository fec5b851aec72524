/** The stages of the class, and those that are hidden in them. */
import { CURRENCY } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';
import { stageRows } from '../../houses/stageRows';

/** Each gives a title when it has been found. */
export const hiddenLessons: Readonly<Record<string, string>> = {
  71: 'title_name_50',
  72: 'title_name_51',
  73: 'title_name_52',
};

export default {
  ...stageRows(['61', '62', '63', '64', '65'], { rewardId: CURRENCY.coin, rewardCount: 50 }),
  ...stageRows(Object.keys(hiddenLessons), (id) => ({ bAdv: true, rewardId: hiddenLessons[id], rewardCount: 1 })),
} satisfies TableContent<'role_house_stage_db'>;
