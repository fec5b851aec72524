/** For tests: a small card game. Its panels don't open; only their names are noted. */
import { partly } from '../../core/partly';
import { replaceMembers } from '../../core/testing';
import { byId, DAILY, type SomeTables, startData, startManagers } from '../../data/testing';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrRank } from '../../hub/ranks/mgrRank';
import type { CardConfigRow, CardDrawRow, CardFestivalConfigRow, CardRow } from '../../tables/cards';
import { CURRENCY, type ItemRow } from '../../tables/items';
import { CARD_ITEM } from './constants';
import { mgrCard } from './mgrCard';

/** What was opened or shown since the last call. */
const shown: unknown[][] = [];
/**
 * Taking the entries out empties the very array that the replaced members of mgrAlert push to, so
 * a second call in a row gives an empty list.
 */
export const lookAtShown = () => shown.splice(0);

/** A card with 100 power, and 110, 140, 150, 160 and 185 with more copies. */
export const card = (id: number, row: Partial<CardRow> = {}): CardRow =>
  partly({
    id,
    type: 1,
    power: 100,
    evolutionNum: 3,
    superEvolutionNum: 6,
    promotionRate: 20,
    superPromotionRate: 35,
    repeatCardPromotionRate: 10,
    fairyPromotionRateContent: [],
    repeatReward: [CURRENCY.coin, 7],
    targetScore: 20,
    exchangeScore: 10,
    ...row,
  });
/**
 * Both reward counts are 0 unless `row` gives others. It is spread last, so its fields win over
 * these.
 */
export const pack = (id: number, row: Partial<CardDrawRow>): CardDrawRow =>
  partly({
    id,
    normalRewardDropArr: ['1_1'],
    normalRewardNum: 0,
    betterRewardDropArr: ['1_1'],
    betterRewardNum: 0,
    ...row,
  });

/**
 * The card ids here are all among the four cards in `TABLES`. A test that brings its own card_db
 * should keep these ids or bring its own card_config_db too.
 */
const config: CardConfigRow = partly({
  id: 1,
  firstCradIds: [1, 2, 3],
  secondCardIds: [1, 1],
  initCardTicketNum: 9,
  dailyRecoveryCardTicketNum: 3,
  dailyRecoveryCardSpecialTicketNum: 4,
  dailyRecoveryCardIceLotusTicketNum: 5,
  rankWinCountMin: 10,
  rankWinCountMax: 20,
  rankWinCountAddMin: 1,
  rankWinCountAddMax: 3,
  cardSpecialStageRewardCardIds: [1, 2],
  cardIceLotusStageRewardCardIds: [1, 2],
});
const festival: CardFestivalConfigRow = partly({
  id: 1,
  rewardCost: 10,
  dailyDealCount: 2,
  dailyDealChangeEnemyCount: 3,
});
const items = [CURRENCY.diamond, CURRENCY.coin, ...Object.values(CARD_ITEM), 'chip'].map((id): [string, ItemRow] => [
  id,
  { id, name: id, icon: '', type: 1 },
]);
/**
 * The same five names fill two tables. In rank_name_db the ids start from 1, so Ann is 1 and Eve
 * is 5.
 */
const names = ['Ann', 'Bea', 'Cleo', 'Dora', 'Eve'];

const near = [-20, 20];

const TABLES = {
  switch_db: { 1: DAILY, 2: { ...DAILY, id: '2', delta: 7 * 24 } },
  item_db: Object.fromEntries(items),
  name_db: names.map((name) => ({ name, name1: name.toLowerCase() })),
  rank_name_db: byId(...names.map((name, index) => ({ id: index + 1, name, icon: '' }))),
  card_db: byId(card(1), card(2), card(3), card(4)),
  card_config_db: { 1: config },
  card_festival_config_db: { 1: festival },
  card_draw_db: byId(pack(2, {})),
  card_pvp_range_db: byId({ id: 2, weight: 1, range1: near, range2: near, range3: near, roleIds: [], icon: '' }),
};

/** Starts the card game, for a new player or for the one who played before. */
export function startCards(tables: SomeTables = {}, isNewPlayer = true) {
  // Emptied in place, so nothing noted by an earlier test is left over.
  shown.length = 0;
  // Replaced before the data and the managers start, so that what they open while starting is
  // noted too.
  replaceMembers(mgrAlert, {
    openPanelLoading: (panel, context) => void shown.push([panel, context]),
    openUnasked: (panel, context) => void shown.push([panel, context]),
    // Only notes the item, without giving it to the player. `closed` runs at once, so code that
    // waits for the message to be closed goes on within the same call.
    addAndAlert: ({ itemId, count }, _reason, closed) => {
      shown.push([itemId, count]);
      closed?.();
    },
    alertSingleItem: ({ itemId, count }) => void shown.push([itemId, count]),
    alertDialog: (text) => void shown.push([text]),
    alertText: (text) => void shown.push([text]),
  });
  // A table in `tables` replaces the one of that name as a whole: with a card_db of one card, the
  // four cards above are gone.
  const models = startData({ ...TABLES, ...tables }, isNewPlayer);
  startManagers(mgrRank, mgrCard);
  return models;
}
/** Gives the player this many copies of each card. */
export function own(copies: Readonly<Record<number, number>>) {
  // Object.entries turns the ids into strings, hence Number. With { 1: 3, 2: 0 }, card 1 is added
  // three times and card 2 not at all.
  for (const [cardId, count] of Object.entries(copies)) {
    for (let added = 0; added < count; added++) mgrCard.addCardNum(Number(cardId));
  }
}
