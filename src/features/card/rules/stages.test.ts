/*
 * Plays through the stage paths, the new-year card and the boss rewards by way of `mgrCard`, on a
 * few made-up stages. Each test builds up saved progress step by step, so the order of its calls
 * matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { byId } from '../../../data/testing';
import type { CardNewYearStageRow, CardStageRow } from '../../../tables/card-stages';
import { CURRENCY } from '../../../tables/items';
import { mgrCard } from '../mgrCard';
import { lookAtShown, startCards } from '../testing';

const stage = (id: number, row: Partial<CardStageRow>): CardStageRow => partly({ id, type: 1, ...row });
/**
 * Stage 10 is listed before 9 on purpose: integer keys of an object are walked in ascending order,
 * which gives the path its order.
 */
const stages = byId(
  stage(10, { fragmentReward: ['chip', 1], collectReward2: [1, 1] }),
  stage(9, { collectReward1: [CURRENCY.diamond, 5], collectReward2: [2, 1] }),
  stage(100, { type: 2 }),
);
const newYear = byId(partly<CardNewYearStageRow>({ id: 1 }));

beforeEach(
  () => void startCards({ card_stage_db: stages, card_new_year_stage_db: newYear, card_two_years_stage_db: {} }),
);

test('a path is played in the order of its ids, and gives the rewards other than the item', () => {
  expect([mgrCard.getCardNormalStageIds(), mgrCard.getCurNormalStageId()]).toEqual([[9, 10], 9]);
  const given = mgrCard.markCardStagePass(9);
  expect([given, mgrCard.getCurNormalStageId()]).toEqual([{ cardIdsArr: [[2]], cardDrawIds: [] }, 10]);
  // Stage 10 promises fragments and a card, but only the first kind is given, so card 1 stays at
  // 0. The item of stage 9 is left to the caller, so nothing is shown.
  mgrCard.markCardStagePass(10);
  mgrCard.markCardStagePass(100);
  expect([lookAtShown(), mgrCard.getCardNum(1)]).toEqual([[], 0]);
  expect([mgrCard.getCurNormalStageId(), mgrCard.getCurFestivalStageId()]).toEqual([undefined, undefined]);
});

test('the card of a new-year stage waits after the win until it is taken', () => {
  const isWaiting = () => mgrCard.checkNewYearStageRewardCouldReceive(1);
  const states = [isWaiting()];
  mgrCard.markCardNewYearStagePass(1);
  states.push(isWaiting());
  mgrCard.markCardNewYearStageCardRewardReceived(1);
  expect([...states, isWaiting()]).toEqual([false, true, false]);
});

test('a freed card is sealed again, and the reward cards of the bosses come in turn', () => {
  mgrCard.addCardUnsealCount(3);
  mgrCard.addCardUnsealCount(3);
  expect(mgrCard.getCardUnsealCount(3)).toBe(2);
  // Freeing adds one copy and sets the count to 0, whatever it was.
  mgrCard.getCardUnseal(3);
  expect([mgrCard.getCardUnsealCount(3), mgrCard.getCardNum(3)]).toEqual([0, 1]);
  const indices = [0, 1, 2].map(() => {
    mgrCard.addCardSpecialStageRewardIndex();
    return mgrCard.getCardSpecialStageRewardIndex();
  });
  // Two reward cards are configured, so index 1 is followed by 0.
  expect(indices).toEqual([1, 0, 1]);
});
