/*
 * Runs the card manager through starts, day changes, damaged records and changes of the
 * collection, and checks what the player is left with. Each test begins with a fresh startCards().
 * A later call with false as its second argument keeps the cards and tickets, and so plays a
 * restart, if need be with other tables.
 */
import { beforeEach, expect, test } from 'vitest';
import { plantInRecord } from '../../core/save/testing';
import { DAY } from '../../core/tools/seconds';
import { models } from '../../data/models/models';
import { byId, wait } from '../../data/testing';
import { CURRENCY } from '../../tables/items';
import { CARD_ITEM } from './constants';
import { mgrCard } from './mgrCard';
import { card, lookAtShown, own, startCards } from './testing';

const TICKETS = [CARD_ITEM.ticket, CARD_ITEM.specialTicket, CARD_ITEM.iceLotusTicket];

// Vitest would take a function returned from here as a cleanup, so void drops the result.
beforeEach(() => void startCards());

test('the first start gives tickets; a new day fills them up, and leaves what is more', () => {
  const tickets = () => TICKETS.map((id) => models.mItem.getItemCount(id));
  expect(tickets()).toEqual([9, 4, 5]);
  expect([mgrCard.dealCount, mgrCard.dealChangeEnemyCount]).toEqual([2, 3]);

  // One ticket is put below its daily amount and one above it, to show both sides of the rule:
  // after the day has changed, 1 rises to 4, while 8 stays 8.
  models.mItem.setItem(CARD_ITEM.ticket, 1);
  models.mItem.setItem(CARD_ITEM.iceLotusTicket, 8);
  mgrCard.dealCount = 0;
  mgrCard.dealChangeEnemyCount = 50;
  own({ 1: 1, 2: 1, 3: 1 });
  mgrCard.randomEnemyDatas();
  startCards({}, false);
  expect([...tickets(), mgrCard.dealCount, mgrCard.getPvpEnemyDatas().length]).toEqual([1, 4, 8, 0, 5]);

  // The same rule holds for trades: 0 goes back to 2, but 50 is not cut to 3. The drawn opponents
  // are dropped with the old day, the cards are not.
  wait(DAY);
  startCards({}, false);
  expect(tickets()).toEqual([4, 4, 8]);
  expect([mgrCard.dealCount, mgrCard.dealChangeEnemyCount]).toEqual([2, 50]);
  expect([mgrCard.getPvpEnemyDatas(), mgrCard.getAllHadCard()]).toEqual([[], [1, 2, 3]]);
});

test('cards that are no longer in the tables are forgotten, and so are opponents who would play them', () => {
  own({ 1: 2, 4: 1 });
  // Slot 1 holds card 4, which the next tables lack. That slot becomes 0, and card 1 stays in slot
  // 2 instead of moving up.
  mgrCard.setInBattleCards({ 1: 4, 2: 1, 3: 0 });
  mgrCard.randomEnemyDatas();
  startCards({ card_db: byId(card(1)) }, false);
  expect([mgrCard.getAllHadCard(), mgrCard.getInBattleCardInfo(), mgrCard.getPvpEnemyDatas()]).toEqual([
    [1],
    { 1: 0, 2: 1, 3: 0 },
    [],
  ]);
});

test('a damaged record keeps what is sound', () => {
  // Each bad part falls back alone: the count that is no number becomes 0, the line-up three empty
  // slots, and card 1 keeps its 2 copies.
  plantInRecord({ KEY_CARD_DATA: { cardNums: { 1: 2, 2: 'many' }, inBattleCardInfo: [], isRecordCardConfig: true } });
  mgrCard.onload();
  expect([mgrCard.getCardNum(1), mgrCard.getCardNum(2), mgrCard.getInBattleCardInfo()]).toEqual([
    2,
    0,
    { 1: 0, 2: 0, 3: 0 },
  ]);
});

test('a surplus copy turns into an item, and a card that was given away counts as new', () => {
  // Six copies stay, and the two above them leave 14 coins.
  own({ 1: 8 });
  expect([mgrCard.getCardNum(1), models.mItem.getItemCount(CURRENCY.coin)]).toEqual([6, 14]);
  own({ 2: 1, 99: 1 });
  mgrCard.costCardNum(2);
  // No copy is left to take here. The count must stop at 0, or the copy gained below would not
  // bring it to 1.
  mgrCard.costCardNum(2);
  expect(mgrCard.getAllHadCard()).toEqual([1]);
  own({ 2: 1 });
  expect(mgrCard.getCardNum(2)).toBe(1);
});

test('the cards of a rarity are ordered by id, those of all rarities from the rarest down', () => {
  startCards({ card_db: byId(card(1), card(2, { type: 3 }), card(3), card(4, { type: 3, versionIdx: 77 })) });
  own({ 1: 2, 2: 1, 3: 3, 4: 1 });
  // Card 4 is missing from every list, though it was handed out. The last call asks for at least 2
  // copies, which drops card 2.
  expect([mgrCard.getCardIdsByType(0), mgrCard.getCardIdsByType(1), mgrCard.getCardIdsByType(0, 2)]).toEqual([
    [2, 3, 1],
    [1, 3],
    [3, 1],
  ]);
  // No card here has rarity 2, and an empty rarity counts as complete.
  expect([1, 2, 3].map((type) => mgrCard.checkIfGetAllCardsByType(type as 1 | 2 | 3))).toEqual([true, true, true]);
});

test('a full group gives its reward once', () => {
  const inGroup = (cardId: number) => ({ cardId, posX: 0, posY: 0, zOrder: 0 });
  const group = { id: 7, order: 1, cardGroupNameIcon: '', imgBg: '' };
  const cardGroupContent = { 1: inGroup(1), 2: inGroup(2) };
  const rewards = { collectReward1: [CURRENCY.diamond, 30], collectReward2: [3, 1] };
  startCards({ card_group_db: { 7: { ...group, cardGroupContent, ...rewards } } });
  own({ 1: 1 });
  mgrCard.obtainCardGroupReward(7);
  expect([mgrCard.hasCardGroupRewardCanGet(), lookAtShown()]).toEqual([false, [['还没集齐，快去抽卡吧！']]]);
  own({ 2: 1 });
  expect(mgrCard.hasCardGroupRewardCanGet()).toBe(true);
  mgrCard.obtainCardGroupReward(7);
  mgrCard.obtainCardGroupReward(7);
  expect(lookAtShown()).toEqual([[CURRENCY.diamond, 30], ['已经领取了奖励哦！']]);
  expect([mgrCard.hasCardGroupRewardCanGet(), mgrCard.getCardNum(3)]).toEqual([false, 0]);
});
