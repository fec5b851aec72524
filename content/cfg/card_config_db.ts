/*
 * Builds the one settings row of the card feature, under key 1. The reward lists come from the
 * cards that cardsOf finds for TR and TGR, and each price list is computed from the same ids, so a
 * reward and its price share an index.
 */
import type { TableContent } from '../../src/tables/registry';
import { cardsOf } from '../cards/balance';

/**
 * The order from cardsOf sets the prices: the first id costs 20, the second 25, the third 30. The
 * draw reward takes just the first two of these ids.
 */
const dreams = cardsOf('TR').map(({ id }) => id);
const lotuses = cardsOf('TGR').map(({ id }) => id);
/** The first reward card is the cheapest. */
const prices = (cards: readonly number[]) => cards.map((_, index) => 20 + 5 * index);

export default {
  1: {
    id: 1,
    firstCradIds: [1, 2, 3, 4, 5, 6],
    // The third copy lets a card evolve, which every player should see early.
    secondCardIds: [1, 1, 11, 3, 2],
    initCardTicketNum: 5,
    videoAddCardTicketNum: 3,
    dailyRecoveryCardTicketNum: 3,
    dailyRecoveryCardSpecialTicketNum: 3,
    dailyRecoveryCardIceLotusTicketNum: 3,
    adTime: 3,
    rankWinCountMin: 3,
    rankWinCountMax: 120,
    rankWinCountAddMin: 0,
    rankWinCountAddMax: 4,
    cardSpecialDrawRewardNum: 10,
    cardSpecialDrawRewardCardIds: dreams.slice(0, 2),
    cardSpecialStageRewardCardIds: dreams,
    cardSpecialStageRewardNums: prices(dreams),
    cardIceLotusStageRewardCardIds: lotuses,
    cardIceLotusStageRewardNums: prices(lotuses),
  },
} satisfies TableContent<'card_config_db'>;
