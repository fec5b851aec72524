/*
 * Checks how the power of a card is made up and how it decides the line-up, the order of the lists
 * and the lending of cards. The state is shared: owned cards, guardians, the line-up, the offer
 * and the loans all feed the same power calculation. An offer has to be made before a lent card
 * can count in the total, and ending the loans clears both.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { replaceMembers } from '../../../core/testing';
import { db } from '../../../data/tables/db';
import { byId } from '../../../data/testing';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrCard } from '../mgrCard';
import { card, lookAtShown, own, startCards } from '../testing';

/**
 * Guardians 4 and 5 tie at the highest rate, so the first of them must be named as the best.
 */
const LIKED = [
  { roleId: 3, promotionRate: 5 },
  { roleId: 4, promotionRate: 10 },
  { roleId: 5, promotionRate: 10 },
];

beforeEach(() => void startCards());

test('a guardian whom the card likes adds power; the best is the first of those it likes most', () => {
  startCards({ card_db: byId(card(1, { fairyPromotionRateContent: LIKED }), card(2)) });
  own({ 1: 1 });
  const powerWith = (guardian: number) => {
    mgrCard.setCardFairy(1, guardian);
    return mgrCard.calcCardPower(1);
  };
  // The rate is a percentage of the card's 100: 5 gives 105 and 10 gives 110. Guardian 0 is not in
  // the list and adds nothing.
  expect([mgrCard.calcCardPower(1), powerWith(3), powerWith(4), powerWith(0)]).toEqual([100, 105, 110, 100]);
  expect([mgrCard.getHighestCardRoleIdBuyCardId(1), mgrCard.getHighestCardRoleIdBuyCardId(2)]).toEqual([4, undefined]);
});

test('the three strongest are lined up; between equal cards, the order of the exchanges decides', () => {
  own({ 1: 1, 2: 1 });
  expect(mgrCard.getMyHighestPowerCardIds()).toEqual([]);
  own({ 3: 4 });
  mgrCard.chooseHighestPowerCards();
  // Card 3 is strongest and swaps places with card 1, which leaves 3, 2, 1. A stable sort would
  // give 3, 1, 2.
  expect([mgrCard.getInBattleCardInfo(), lookAtShown()]).toEqual([{ 1: 3, 2: 2, 3: 1 }, [['当前已经是最强阵容！']]]);
  expect([mgrCard.getTotalPower(), mgrCard.getMyHighestPower()]).toEqual([350, 350]);
});

test('the lists put the line-up first or last', () => {
  own({ 1: 1, 2: 2, 3: 3, 4: 1 });
  mgrCard.setInBattleCards({ 1: 4, 2: 1, 3: 0 });
  // Cards in the line-up are listed by id, not by slot: 1 comes before 4 although 4 has the first
  // slot.
  expect([mgrCard.getCardIdsBySort(), mgrCard.getCardIdsBySort2()]).toEqual([
    [1, 4, 3, 2],
    [3, 2, 1, 4],
  ]);
});

test('a lent card fights with the copies that were offered, and is then replaced by the strongest free card', () => {
  own({ 1: 1 });
  mgrCard.setThreeHigherCardIds(130);
  const offer = mgrCard.threeHigherCardInfos;
  expect(offer.map(({ cardId, count }) => [cardId, count])).toEqual([
    [2, 5],
    [3, 5],
    [4, 5],
  ]);
  mgrCard.setTempCardInfos(3, 5);
  mgrCard.setInBattleCards({ 1: 3, 2: 1, 3: 0 });
  // The player owns no copy of card 3, so its power comes from the 5 offered copies: 160, plus 100
  // for card 1 and 0 for the empty slot.
  expect([mgrCard.checkIfTempCard(3), mgrCard.checkIfTempCard(1), mgrCard.getTotalPower()]).toEqual([true, false, 260]);
  mgrCard.clearTempCardInfos();
  // Card 1 is already lined up, so no free card is left and the slot becomes empty.
  expect([mgrCard.getInBattleCardInfo(), mgrCard.checkIfTempCard(3)]).toEqual([{ 1: 0, 2: 1, 3: 0 }, false]);

  own({ 2: 1, 4: 2 });
  mgrCard.setTempCardInfos(3, 5);
  mgrCard.setInBattleCards({ 1: 3, 2: 1, 3: 0 });
  mgrCard.clearTempCardInfos();
  // Card 4 with two copies beats card 2 with one. Slot 3 held no lent card, so it stays empty.
  expect(mgrCard.getInBattleCardInfo()).toEqual({ 1: 4, 2: 1, 3: 0 });
});

test('a card that is lent is always stronger than the power for which it was chosen', () => {
  const powers = Array.from({ length: 85 }, (_, index) => 100 + index);
  // Collects the powers that fail, so that a failure names them. An empty offer passes too, so the
  // range must stay below what the cards can reach.
  const tooMuch = powers.filter((power) => {
    mgrCard.setThreeHigherCardIds(power);
    return mgrCard.threeHigherCardInfos.some(({ cardId, count }) => mgrCard.calcEnemyCardPower(cardId, count) <= power);
  });
  expect(tooMuch).toEqual([]);
});

test('stronger cards are offered unasked only when the channel allows it, and after a pause', () => {
  const offer = vi.fn();
  replaceMembers(mgrGuide, { isGuided: () => true });
  mgrCard.setThreeHigherCardIds(130);
  mgrCard.tryAlertCardChange(offer);
  expect(offer).not.toHaveBeenCalled();
  Object.assign(db.cop, { alert_card_change_switch: 1, alert_card_change_cd: 60 });
  mgrCard.tryAlertCardChange(offer);
  // No time has passed since the first call, so the pause of 60 holds this one back.
  mgrCard.tryAlertCardChange(offer);
  expect(offer).toHaveBeenCalledOnce();
});
