/*
 * Runs pack openings, rewards, the special draw counter and the ad offer through `mgrCard`,
 * against two small pack tables set before each test. Results are made predictable by mocked
 * rolls, fixed cards or pools with a single card. Panels and items are read back with
 * `lookAtShown`, where a second reading holds just what came after the first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { replaceMembers } from '../../../core/testing';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { byId } from '../../../data/testing';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { mgrCard } from '../mgrCard';
import { lookAtShown, own, pack, startCards } from '../testing';

const packs = byId(
  pack(1, {
    normalRewardDropArr: ['1_0', '2,3_50', '4_50'],
    normalRewardNum: 2,
    betterRewardDropArr: ['1_5'],
    betterRewardNum: 1,
  }),
  pack(2, { normalRewardDropArr: ['4_1'], normalRewardNum: 1 }),
);
const newYearPacks = byId(pack(1, { normalRewardDropArr: ['3_1'], normalRewardNum: 1 }));

beforeEach(() => void startCards({ card_draw_db: packs, card_draw_new_year_db: newYearPacks }));

test('the entries of a pool are drawn by weight, and the better cards come last', () => {
  // The weights are 0, 50 and 50, so a roll of 50 still lands on "2,3" and 51 on "4". The 2 in
  // between picks card 3 from the shared entry. Later picks have one candidate each.
  vi.spyOn(Mathf, 'random').mockReturnValueOnce(50).mockReturnValueOnce(2).mockReturnValueOnce(51);
  expect(mgrCard.getCardDrawResultIds(1)).toEqual([3, 4, 1]);
  vi.restoreAllMocks();
});

test('the first two openings of pack 2 are the same for everybody, whatever was opened before', () => {
  const opened = () => {
    const cards = mgrCard.getCardDrawResultIds(2);
    mgrCard.addOpenCardDrawCount();
    return cards;
  };
  // The opening count goes 0, 1, 2: two fixed sets, then no third one, so the pool is used.
  expect([opened(), opened(), opened()]).toEqual([[1, 2, 3], [1, 1], [4]]);
});

test('the new-year edition has packs of its own', () => {
  db.cop.b_version_open = [0, 4];
  expect(mgrCard.getCardDrawResultIds(1)).toEqual([3]);
  // The edition is read from `db.cop` at each draw, so it is put back for the tests below.
  db.cop.b_version_open = [0];
});

test('a reward gives its item alone, or the first of its other things', () => {
  mgrCard.getReward({ collectReward1: [CURRENCY.diamond, 5], collectReward2: [1, 1] });
  expect([lookAtShown(), mgrCard.getCardNum(1)]).toEqual([[[CURRENCY.diamond, 5]], 0]);
  mgrCard.getReward({ collectReward1: [CURRENCY.diamond, 5], collectReward2: [1, 1] }, false);
  expect([lookAtShown(), mgrCard.getCardNum(1)]).toEqual([
    [
      [CURRENCY.diamond, 5],
      ['PanelCardGetResult', { cardIds: [1] }],
    ],
    1,
  ]);
  // Without an item, fragments win over the card, so card 1 stays at the 1 copy from before and no
  // panel opens.
  mgrCard.getReward({ collectReward2: [1, 1], fragmentReward: ['chip', 2] });
  expect([lookAtShown(), mgrCard.getCardNum(1), models.mItem.getItemCount('chip')]).toEqual([[], 1, 2]);
});

test('two packs of one reward count as one opening', () => {
  // Both packs are drawn before the count goes up, so both get the first fixed set.
  mgrCard.getReward({ collectReward3: [2, 2] });
  const cardIdsArr = [
    [1, 2, 3],
    [1, 2, 3],
  ];
  expect(lookAtShown()).toEqual([['PanelCardGetTransition', { cardIdsArr, cardDrawIds: [2, 2] }]]);
  expect([mgrCard.openCardDrawCount, mgrCard.getCardNum(3)]).toEqual([1, 2]);
});

test('the number of special draws never drops below 0', () => {
  mgrCard.addCardSpecialDrawNum(3);
  mgrCard.addCardSpecialDrawNum(-10);
  expect(mgrCard.getCardSpecialDrawNum()).toBe(0);
});

test('a free pack is offered where the channel wants it, and then not again for a while', () => {
  replaceMembers(mgrAdv, { checkActive: () => true });
  Object.assign(db.cop, { show_card_ad_draw_ratios: [0, 100, 0, 0, 0], show_card_ad_draw_cd: 60 });
  own({});
  mgrCard.alertCardAdDraw(0);
  // This offer stores its time, so the next call falls within the pause of 60. Place 0 has a
  // chance of 0 and stores nothing.
  mgrCard.alertCardAdDraw(1);
  mgrCard.alertCardAdDraw(1);
  expect(lookAtShown()).toEqual([['PanelCardAdDraw', undefined]]);
});
