/** Checks the numbers of the card game. A child plays it here with the game's own rules, day after day. */

import { afterEach, expect, test, vi } from 'vitest';
import { replaceMembers } from '../../src/core/testing';
import { DAY } from '../../src/core/tools/seconds';
import { wait } from '../../src/data/testing';
import { CARD_ITEM } from '../../src/features/card/constants';
import { mgrCard } from '../../src/features/card/mgrCard';
import { SLOTS } from '../../src/features/card/rules/lineUp';
import { poolEntries } from '../../src/features/card/rules/pools';
import { copiesForPower } from '../../src/features/card/rules/power';
import { startCards } from '../../src/features/card/testing';
import { mgrAlert } from '../../src/hub/mgrAlert';
import type { CardBossRow, CardInfo, CardOpponent } from '../../src/tables/card-stages';
import type { CardRewards } from '../../src/tables/cards';
import { CURRENCY } from '../../src/tables/items';
import card_config_db from '../cfg/card_config_db';
import card_db from '../cfg/card_db';
import card_deal_enemy_db from '../cfg/card_deal_enemy_db';
import card_deal_patience_mapping_db from '../cfg/card_deal_patience_mapping_db';
import card_draw_db from '../cfg/card_draw_db';
import card_draw_new_year_db from '../cfg/card_draw_new_year_db';
import card_festival_config_db from '../cfg/card_festival_config_db';
import card_group_db from '../cfg/card_group_db';
import card_new_year_stage_db from '../cfg/card_new_year_stage_db';
import card_pvp_range_db from '../cfg/card_pvp_range_db';
import card_pvp_reward_db from '../cfg/card_pvp_reward_db';
import card_special_stage_db from '../cfg/card_special_stage_db';
import card_stage_db from '../cfg/card_stage_db';
import card_stage_ice_lotus_db from '../cfg/card_stage_ice_lotus_db';
import card_stage_seal_db from '../cfg/card_stage_seal_db';
import card_stage_winter_db from '../cfg/card_stage_winter_db';
import card_two_years_stage_db from '../cfg/card_two_years_stage_db';
import rank_name_db from '../cfg/rank_name_db';
import { dice } from '../models/shape/numbers';

const tables = {
  card_config_db,
  card_db,
  card_deal_enemy_db,
  card_deal_patience_mapping_db,
  card_draw_db,
  card_draw_new_year_db,
  card_festival_config_db,
  card_new_year_stage_db,
  card_pvp_range_db,
  card_pvp_reward_db,
  card_stage_db,
  card_two_years_stage_db,
  rank_name_db,
};

const ROUNDS_TO_WIN = 2;
/** How many diamonds the rest of the game leaves for cards per day: from a few quests, the cat and a level. */
const DIAMONDS_A_DAY = 12;
/** The pack that the child buys, which is the second cheapest. */
const PACK = 2;

const cardsOf = ({ firstCardInfo, secondCardInfo, thirdCardInfo }: CardOpponent): readonly CardInfo[] => [
  firstCardInfo,
  secondCardInfo,
  thirdCardInfo,
];

/** Fights with the strongest cards, in the order in which the game puts them. A tie goes to the opponent. */
function beats(enemy: readonly CardInfo[]): boolean {
  mgrCard.chooseHighestPowerCards();
  const lineUp = mgrCard.getInBattleCardInfo();
  const won = SLOTS.filter((slot) => {
    const own = mgrCard.calcCardPower(lineUp[slot]);
    return own > mgrCard.calcEnemyCardPower(...enemy[slot - 1]!);
  });
  return won.length >= ROUNDS_TO_WIN;
}

const bosses = [card_special_stage_db, card_stage_ice_lotus_db, card_stage_seal_db, card_stage_winter_db];

/** A child without guardians, ads or purchases, who plays a little each day. */
class Child {
  private models = this.wakeUp(true);

  private wakeUp(isNewPlayer: boolean) {
    const models = startCards(tables, isNewPlayer);
    replaceMembers(mgrAlert, { addAndAlert: ({ itemId, count }) => models.mItem.addItem(itemId, count) });
    return models;
  }
  playDay() {
    this.models.mItem.addItem(CURRENCY.diamond, DIAMONDS_A_DAY);
    this.playPath();
    this.playArena();
    while (this.models.mItem.subItem(CURRENCY.diamond, card_draw_db[PACK]!.price)) this.openPack();
    this.takeFestivalCards();
    this.playPath();
  }
  sleep() {
    wait(DAY);
    this.models = this.wakeUp(false);
  }

  openPack() {
    const cardIds = mgrCard.getCardDrawResultIds(PACK);
    mgrCard.addOpenCardDrawCount();
    for (const cardId of cardIds) mgrCard.addCardNum(cardId);
    this.models.mItem.addItem(CARD_ITEM.festivalItem, card_draw_db[PACK]!.festivalItemDropCount ?? 0);
  }
  /** Chooses a festival card as soon as there are enough lanterns for it. */
  private takeFestivalCards() {
    const { rewardCost, rewardCardIds } = card_festival_config_db[1];
    while (this.models.mItem.subItem(CARD_ITEM.festivalItem, rewardCost)) {
      mgrCard.addCardNum(rewardCardIds.find((cardId) => mgrCard.getCardNum(cardId) === 0) ?? rewardCardIds[0]!);
    }
  }
  private playPath() {
    const { mItem } = this.models;
    for (let id = this.stage; id && mItem.isOwned(CARD_ITEM.ticket); id = this.stage) {
      const stage = card_stage_db[id]!;
      // A lost fight gives the ticket back.
      if (!beats(cardsOf(stage))) return;
      mItem.subItem(CARD_ITEM.ticket, 1);
      if (stage.collectReward1) mItem.addItem(...stage.collectReward1);
      mgrCard.markCardStagePass(id);
    }
  }
  private playArena() {
    for (const [index, { cardData, diffficulty }] of mgrCard.randomEnemyDatas().entries()) {
      if (!beats(cardData.map(({ cardId, count }) => [cardId, count]))) continue;
      const rewards: CardRewards = card_pvp_range_db[diffficulty];
      mgrCard.getReward(rewards, false);
      mgrCard.markPvpEnemyDefeated(index);
    }
    while (mgrCard.tryReceivePvpReward());
  }

  get stage() {
    return mgrCard.getCurNormalStageId();
  }
  /** How many stages of the journey have been passed. */
  get passed() {
    const stages = mgrCard.getCardNormalStageIds();
    return this.stage === undefined ? stages.length : stages.indexOf(this.stage);
  }
}

/** Uses the same random numbers in every run. */
const throwSeeded = (seed: number) => vi.spyOn(Math, 'random').mockImplementation(dice(seed));
afterEach(() => void vi.restoreAllMocks());

const everyOpponent: readonly CardOpponent[] = [
  card_stage_db,
  card_two_years_stage_db,
  card_new_year_stage_db,
  ...bosses,
].flatMap((table) => Object.values<CardOpponent>(table));
/** The opponents at the start: the first of each path, and the easy bosses. */
const firstOpponents: readonly CardOpponent[] = [
  card_stage_db[1]!,
  card_two_years_stage_db[1]!,
  card_new_year_stage_db[1]!,
  ...bosses.flatMap((table) => Object.values<CardBossRow>(table).filter(({ type }) => type === 1)),
];
const unbeaten = (opponents: readonly CardOpponent[]) =>
  opponents.filter((opponent) => !beats(cardsOf(opponent))).map(({ name }) => name);

test('the first pack contains at least six cards, which beat the first opponents', () => {
  const child = new Child();
  child.openPack();
  expect(mgrCard.getAllHadCard().length).toBeGreaterThanOrEqual(6);
  expect(unbeaten(firstOpponents)).toEqual([]);
});

test('children pass five stages on the first day, and within four weeks even the unluckiest can beat everybody', () => {
  for (let seed = 1; seed <= 20; seed++) {
    throwSeeded(seed);
    const child = new Child();
    child.openPack();
    child.playDay();
    expect(child.passed, `first day, seed ${seed}`).toBe(5);
    for (let day = 2; day <= 28; day++) {
      child.sleep();
      child.playDay();
    }
    expect(child.stage, `journey, seed ${seed}`).toBeUndefined();
    expect(unbeaten(everyOpponent), `seed ${seed}`).toEqual([]);
  }
});

test.each([
  ['usual', card_draw_db, card_festival_config_db[1].rewardCardIds],
  ['new-year', card_draw_new_year_db, card_festival_config_db[1].newYearRewardCardIds],
])('packs and lanterns bring every card of the %s edition, and so complete every group', (_, packs, festivalCards) => {
  const inPacks = Object.values(packs)
    .flatMap(({ normalRewardDropArr, betterRewardDropArr }) =>
      poolEntries([...normalRewardDropArr, ...betterRewardDropArr]),
    )
    .flatMap(({ cardIds, weight }) => (weight > 0 ? cardIds : []));
  const obtainable = new Set([...inPacks, ...festivalCards]);
  expect(Object.values(card_db).filter(({ id }) => !obtainable.has(id))).toEqual([]);
  const grouped = Object.values(card_group_db).map(({ cardGroupContent }) => Object.values(cardGroupContent));
  expect(grouped.filter((group) => group.length === 0)).toEqual([]);
  expect(grouped.flat().filter(({ cardId }) => !obtainable.has(cardId))).toEqual([]);
});

test('every opponent of the arena has at least one copy of each card', () => {
  const tooFew = Object.values(card_db).filter((card) => {
    const counts = Array.from({ length: 700 }, (_, power) => copiesForPower(card, power));
    return Math.min(...counts) < 1 || Math.max(...counts) > card.superEvolutionNum;
  });
  expect(tooFew).toEqual([]);
});

test('in the first trade two cards 11 buy card 20, one does not, and the trader is patient enough for both offers', () => {
  startCards(tables);
  const WANTED = 20;
  const GIVEN = 11;
  expect(card_deal_enemy_db[124]?.cardIds).toContain(WANTED);
  const [one, asked] = mgrCard.calcDealScore(WANTED, [GIVEN]);
  const [two] = mgrCard.calcDealScore(WANTED, [GIVEN, GIVEN]);
  expect([one < asked, two >= asked]).toEqual([true, true]);
  const cost = [one, two].reduce((sum, score) => sum + mgrCard.calcPatienceCost((score / asked) * 100), 0);
  expect(cost).toBeLessThan(100);
});
