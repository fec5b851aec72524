import type { TableContent } from '../../src/tables/registry';
import { cardsOf } from '../cards/balance';

const festivalCards = cardsOf('SGR').map(({ id }) => id);
/** These two are made for the new year, so they come first. */
const NEW_YEAR = [66, 68];

export default {
  1: {
    id: 1,
    rewardCost: 10,
    rewardCardIds: festivalCards,
    newYearRewardCardIds: [...NEW_YEAR, ...festivalCards.filter((id) => !NEW_YEAR.includes(id))],
    dailyDealCount: 3,
    dailyDealChangeEnemyCount: 3,
  },
} satisfies TableContent<'card_festival_config_db'>;
