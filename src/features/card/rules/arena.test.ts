/*
 * Drives the arena through `mgrCard`, from drawing opponents to counting wins, paying rewards and
 * ranking the player. Each test starts from the same small tables and three owned cards, and the
 * expected bounds and win counts depend on these rows. Opponents must be drawn before a win can
 * mark one as defeated.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../../core/Logger';
import { DAY } from '../../../core/tools/seconds';
import { byId, wait } from '../../../data/testing';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import type { CardPvpRangeRow } from '../../../tables/cards';
import { CURRENCY } from '../../../tables/items';
import { mgrCard } from '../mgrCard';
import { card, lookAtShown, own, startCards } from '../testing';

const same = { roleIds: [], icon: '' };
/**
 * Each range is added to the power of one of the player's three strongest cards, round by round.
 * Difficulty 1 aims 10 to 20 below that power, difficulty 3 as much above it.
 */
const card_pvp_range_db = byId<CardPvpRangeRow>(
  { id: 1, weight: 1, range1: [-20, -10], range2: [-20, -10], range3: [-20, -10], ...same },
  { id: 3, weight: 1, range1: [10, 20], range2: [10, 20], range3: [10, 20], ...same },
);
const card_pvp_reward_db = byId(
  { id: 1, winCount: 2, collectReward1: [CURRENCY.diamond, 10] },
  { id: 2, winCount: 3, collectReward1: [CURRENCY.diamond, 20] },
);
const cards = byId(card(1), card(2), card(3), card(4, { power: 80 }), card(5, { power: 120 }));
const tables = { card_db: cards, card_pvp_range_db, card_pvp_reward_db };

beforeEach(() => {
  startCards(tables);
  // Three different cards are the least for which a strongest three exists. With fewer, opponents
  // would be measured against a power of 0.
  own({ 1: 3, 2: 3, 3: 3 });
});

test('five opponents with names and cards of their own are about as strong as the player', () => {
  const opponents = mgrCard.randomEnemyDatas();
  expect(new Set(opponents.map(({ rankNameId }) => rankNameId)).size).toBe(5);
  for (const { cardData, diffficulty } of opponents) {
    expect(new Set(cardData.map(({ cardId }) => cardId)).size).toBe(3);
    for (const { cardId, count } of cardData) {
      const power = mgrCard.calcEnemyCardPower(cardId, count);
      // The bounds are wider than the ranges, because power moves in steps of whole copies and
      // rarely meets the target exactly.
      expect(power).toBeGreaterThanOrEqual(diffficulty === 1 ? 96 : 130);
      expect(power).toBeLessThanOrEqual(diffficulty === 1 ? 140 : 170);
    }
  }
  expect(mgrCard.getPvpEnemyDatas()).toEqual(opponents);
});

test('if no card is strong enough, the nearest ones are used; without cards there is no opponent', () => {
  // 80 is the weakest power, and 222 the strongest.
  expect([mgrCard.getAllCardIdsByPower(1), mgrCard.getAllCardIdsByPower(9999)]).toEqual([[4], [5]]);
  // Two cards last for two rounds. The third finds none, which gives up the whole opponent.
  const error = vi.spyOn(Logger, 'error').mockReturnValue();
  startCards({ ...tables, card_db: byId(card(1), card(2)) });
  expect([mgrCard.getEnemyDataByDifficulty(1), error.mock.calls]).toEqual([
    null,
    [['no card is left for an opponent']],
  ]);
});

test('wins earn rewards in turn; extra wins are dropped, and the last reward repeats', () => {
  mgrCard.randomEnemyDatas();
  expect(mgrCard.tryReceivePvpReward()).toBe(false);
  const win = (times: number) => {
    for (let won = 0; won < times; won++) mgrCard.markPvpEnemyDefeated(0);
    return mgrCard.tryReceivePvpReward();
  };
  // The elements run in order. 5 wins pay the first reward, which needs 2, and the other 3 are
  // lost. 3 wins pay the second. Then 2 are too few for the repeated last reward but stay counted,
  // so 1 more reaches its 3.
  expect([win(5), mgrCard.getPvpWinCount(), win(3), win(2), win(1)]).toEqual([true, 0, true, false, true]);
  expect(lookAtShown()).toEqual([
    [CURRENCY.diamond, 10],
    [CURRENCY.diamond, 20],
    [CURRENCY.diamond, 20],
  ]);
  // Paying resets only the count for the next reward, so the total is 5 + 3 + 2 + 1 = 11. Beating
  // the same opponent again still counts.
  expect([mgrCard.getPvpWinCountAll(), mgrCard.getPvpEnemyDatas()[0]?.bDefeated]).toEqual([11, true]);
});

test('in the ranking the player is above rivals with equal wins, who win more each day', () => {
  const ownPlace = () => mgrCard.getRankDatas(1, 101).findIndex(({ uid }) => uid === mgrRank.uid) + 1;
  // Without wins the player stands last, behind 100 rivals. Both ends of the range are included,
  // so 4 to 100 gives 97 rows.
  expect([ownPlace(), mgrCard.getRankDatas(4, 100).length]).toEqual([101, 97]);
  const best = mgrCard.getRankDatas(1, 1)[0]!.winCount;
  // Stops at exactly the leader's wins, so first place depends on how a tie is settled.
  for (let won = 0; won < best; won++) mgrCard.addPvpWinCount();
  expect([ownPlace(), mgrCard.findRankPlayer(mgrRank.uid)?.rank]).toEqual([1, 1]);
  wait(DAY);
  startCards(tables, false);
  const others = mgrCard.getRankDatas(1, 101).filter(({ uid }) => uid !== mgrRank.uid);
  expect(others[0]!.winCount).toBeGreaterThan(best);
  expect(mgrCard.findRankPlayer(mgrRank.uid)?.winCount).toBe(best);
});
