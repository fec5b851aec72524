/*
 * Follows the traders from their fixed order to the tutorial, then checks the arithmetic of an
 * offer: patience, worth and spare copies. The last test covers the trader's answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { byId } from '../../../data/testing';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrCard } from '../mgrCard';
import { own, startCards } from '../testing';
import { answerTo } from '../trade/reactions';

/**
 * Row 1 has no festival card, so the fixed order starts at row 2.
 */
const card_deal_enemy_db = byId(
  { id: 1, cardIds: [1] },
  { id: 2, cardIds: [2], bOwnFestivalCard: true },
  { id: 3, cardIds: [3], bOwnFestivalCard: true },
  { id: 4, cardIds: [4], bOwnFestivalCard: true },
  { id: 124, cardIds: [1, 4] },
);
const card_deal_patience_mapping_db = [10, 50, 100].map((percent) => ({ percent, costPatience: 110 - percent }));
const nextCards = () => mgrCard.randomDealEnemyData()?.cardIds;

beforeEach(() => void startCards({ card_deal_enemy_db, card_deal_patience_mapping_db }));

test('the first traders come in order; they stay after a restart, and the tutorial has its own trader', () => {
  expect([nextCards(), nextCards()]).toEqual([[2], [3]]);
  startCards({ card_deal_enemy_db }, false);
  expect(mgrCard.getCardDealEnemyData()?.cardIds).toEqual([3]);
  const isGuiding = vi.spyOn(mgrGuide, 'isGuiding', 'get').mockReturnValue(true);
  // The tutorial's trader does not move the saved count of 2, so the third festival trader still
  // comes next.
  expect(nextCards()).toEqual([1, 4]);
  isGuiding.mockRestore();
  expect(nextCards()).toEqual([4]);
});

test('an offer costs patience by its share, even one that is good enough', () => {
  // The last row at or below the share counts: 75 uses the row of 50 and costs 60, while 5 is
  // below every row and costs 0.
  expect([5, 10, 75, 100, 300].map((percent) => mgrCard.calcPatienceCost(percent))).toEqual([0, 100, 60, 10, 10]);
  expect([mgrCard.calcDealScore(1, [2, 2, 99]), mgrCard.calcDealScore(1, [])]).toEqual([
    [20, 20],
    [0, 20],
  ]);
});

test('the player keeps one copy of each card', () => {
  own({ 1: 5, 2: 1 });
  const left = (cardId: number, ...offered: number[]) => mgrCard.getSpareCardNum(cardId, offered);
  // With 5 copies and two of them offered, 5 - 2 - 1 leaves 2.
  expect([left(1), left(1, 1, 2, 1), left(1, 1, 1, 1, 1), left(2)]).toEqual([4, 2, 0, 0]);
});

test.each([
  [100, 100, 0, 'agrees'],
  [99, 100, 1, 'wantsMore'],
  [99, 100, 0, 'leaves'],
])('an offer of %i for %i, with %i patience left', (offered, asked, patience, answer) => {
  expect(answerTo(offered, asked, patience)).toBe(answer);
});
