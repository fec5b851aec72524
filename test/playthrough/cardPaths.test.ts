/** The paths, bosses and festival cards of the card game. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CARD_ITEM } from '../../src/features/card/constants';
import { CURRENCY } from '../../src/tables/items';
import { enterCards, fight, giveCards, openPaths } from './cardPlay';
import { holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press, pressTwice, pressUntil } from './presses';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

/** Looks at the prizes and closes them. */
function closePrizes(game: Game) {
  game.run(1);
  game.playtest.close('PanelCardGetResult');
  clearRewards(game);
}

/** Gives the player three cards that beat everybody, and puts them into the line-up. */
function makeStrong(game: Game) {
  for (let copy = 0; copy < 4; copy++) giveCards(game, [74, 75, 76]);
}

test('from the card hub up the path: a won stage pays, and the next one opens on the next day', async () => {
  const game = await enterHub();
  makeStrong(game);
  enterCards(game);
  game.tap('PanelCardMain/cc_buttonCardStage');
  game.waitFor('PanelCardStage', 20);
  game.run(3);
  const tickets = game.count(CARD_ITEM.ticket);
  const coins = game.count(CURRENCY.coin);
  tapTwice(game, 'PanelCardStage/cc_buttonChallengeLeft');
  fight(game);
  tapTwice(game, 'PanelCardFightingResult/cc_buttonReward');
  game.run(2);
  expect([game.count(CARD_ITEM.ticket), game.count(CURRENCY.coin)]).toEqual([tickets - 1, coins + 200]);
  expect(game.registry.mgrCard.getCurNormalStageId()).toBe(2);

  const nextDay = await enterHub(game, DAY);
  openPaths(nextDay);
  nextDay.tap('PanelCardStage/cc_buttonChallengeRight');
  nextDay.waitFor('PanelCardStagePreview', 20);
  expect(nextDay.textOf('PanelCardStagePreview/cc_labelStageName')).toBe('雏菊草地');
});

test("a player who goes straight on to the anniversary's path sees the stage that she can play there", async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  // She is further on the journey than the anniversary's path is long.
  for (const stageId of mgrCard.getCardNormalStageIds().slice(0, 10)) mgrCard.markCardStagePass(stageId);
  game.openPanel('PanelCardStage');
  game.tap('PanelCardStage/cc_buttonTwoYearsStage');
  game.run(3);
  game.waitToTap('PanelCardStage/cc_buttonChallengeLeft', 5);
});

test("the new year's card waits on the path until the player takes it", async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  makeStrong(game);
  for (const stageId of [1, 2, 3, 4]) mgrCard.markCardNewYearStagePass(stageId);
  game.give(CURRENCY.diamond, 150);
  const diamonds = game.count(CURRENCY.diamond);
  game.openPanel('PanelCardStageNewYear');
  game.run(3);
  game.tap('PanelCardStageNewYear/cc_buttonChallengeLeft');
  fight(game, 'PanelCardFightingResultNewYear');
  game.tap('PanelCardFightingResultNewYear/cc_buttonReward');
  closePrizes(game);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + 5);
  press(game, 'PanelCardStageNewYear/cc_buttonRewardLeft');
  game.waitFor('PanelCardFightingResultNewYear', 20);
  tapTwice(game, 'PanelCardFightingResultNewYear/cc_buttonBuyUnlock');
  closePrizes(game);
  expect([game.count(CURRENCY.diamond), mgrCard.getCardNum(26)]).toEqual([diamonds + 5 - 150, 1]);
  expect(mgrCard.checkNewYearStageRewardCouldReceive(5)).toBe(false);
});

test('the path no longer offers a card whose ad has ended after the player came back', async () => {
  const game = await enterHub();
  const reward = 'PanelCardStageNewYear/cc_buttonRewardLeft';
  const result = 'PanelCardFightingResultNewYear';
  for (const stageId of [1, 2, 3, 4, 5]) game.registry.mgrCard.markCardNewYearStagePass(stageId);
  offerVideos(game);
  game.openPanel('PanelCardStageNewYear');
  press(game, reward);
  const ads = holdAds(game);
  press(game, `${result}/cc_buttonAdvUnlock`, `${result}/cc_buttonClose`);
  game.until(() => !game.panels.includes(result));
  ads.end();
  closePrizes(game);
  expect([game.registry.mgrCard.getCardNum(26), game.find(reward)]).toEqual([1, null]);
});

test('a sealed card is freed by two won fights, even across a restart, and each chain is paid once', async () => {
  const game = await enterHub();
  const CORAL = 49;
  game.setCount(CURRENCY.diamond, 300);
  game.openPanel('PanelCardGetUnseal', { sealStageId: 3 });
  game.run(3);
  tapTwice(game, 'PanelCardGetUnseal/cc_buttonBuyUnlock');
  game.run(4);
  expect([game.count(CURRENCY.diamond), game.registry.mgrCard.getCardUnsealCount(CORAL)]).toEqual([150, 1]);
  game.tap('PanelCardGetUnseal/cc_buttonOk');
  game.run(2);

  const nextDay = await enterHub(game, DAY);
  nextDay.openPanel('PanelCardGetUnseal', { sealStageId: 4 });
  nextDay.run(3);
  nextDay.tap('PanelCardGetUnseal/cc_buttonAdvUnlock');
  nextDay.waitFor('PanelItemGet', 20);
  // The key has already turned, whatever happens after this.
  expect(nextDay.registry.mgrCard.getCardNum(CORAL)).toBe(1);
  closePrizes(nextDay);
  nextDay.run(4);
  expect([nextDay.registry.mgrCard.getCardNum(CORAL), nextDay.count(CURRENCY.diamond)]).toEqual([1, 150]);
});

test('a player who would close everything at once still sees the card that the last chain sets free', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 150);
  game.openPanel('PanelCardGetUnseal', { sealStageId: 1 });
  press(game, 'PanelCardGetUnseal/cc_buttonBuyUnlock');
  pressUntil(game, () => !game.panels.includes('PanelCardGetUnseal'), ['PanelCardGetUnseal/cc_buttonClose']);
  game.waitFor('PanelCardGetResult');
});

test("an anniversary's card that was left behind is given for an ad, once", async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  mgrCard.markCardTwoYearStagePass(1);
  openPaths(game);
  game.tap('PanelCardStage/cc_buttonTwoYearsStage');
  game.run(1);
  pressTwice(game, 'PanelCardStage/cc_buttonAdvRewardLeft');
  game.run(5);
  expect([mgrCard.getCardNum(161), mgrCard.ismarkCardTwoYearStageReward(1)]).toEqual([1, true]);
  closePrizes(game);
  expect(game.playtest.canTap('PanelCardStage/cc_buttonAdvRewardLeft')).toBe(false);
});

/** Buys the first festival card with two quick taps. */
function buyFestivalCard(game: Game) {
  game.give(CARD_ITEM.festivalItem, 25);
  game.openPanel('PanelCardStageFestival');
  game.run(3);
  game.tap('PanelCardStageFestival/cc_buttonReceiveFestivalReward');
  game.waitFor('PanelCardFestivalReward', 20);
  game.run(1);
  const [first] = entriesOf(game, 'PanelCardFestivalReward/cc_listCard');
  tapTwice(game, first!.getChildByName('cc_boxGet')!);
  game.run(2);
}
test('lanterns buy one festival card', async () => {
  const game = await enterHub();
  buyFestivalCard(game);
  expect(game.count(CARD_ITEM.festivalItem)).toBe(15);
  expect(game.registry.mgrCard.getAllHadCard()).toHaveLength(1);
});
test('lanterns buy a card that is fully evolved only when all the others are', async () => {
  const game = await enterHub();
  const { db, mgrCard } = game.registry;
  const { rewardCardIds, newYearRewardCardIds } = db.get_card_festival_config_db(1);
  const [first = 0, ...others] = mgrCard.isNewYearEdition() ? newYearRewardCardIds : rewardCardIds;
  const evolve = (cardId: number) => {
    while (!mgrCard.isFullyEvolved(cardId)) mgrCard.addCardNum(cardId);
  };
  evolve(first);
  buyFestivalCard(game);
  expect([game.count(CARD_ITEM.festivalItem), game.panels.at(-1)]).toEqual([25, 'PanelDialog']);
  game.playtest.closeAllBut('PanelMain');
  others.forEach(evolve);
  buyFestivalCard(game);
  expect(game.count(CARD_ITEM.festivalItem)).toBe(40);
});

test('chips buy the card on offer, and then the next one is offered', async () => {
  const game = await enterHub();
  const [first, second] = game.registry.db.get_card_config_db(1).cardSpecialStageRewardCardIds;
  game.give(CARD_ITEM.specialChip, 30);
  game.openPanel('PanelCardStageSpecial');
  game.run(3);
  expect(game.textOf('PanelCardStageSpecial/cc_labelChipCountProgress')).toBe('30/20');
  game.tap('PanelCardStageSpecial/cc_buttonReward');
  closePrizes(game);
  expect(game.textOf('PanelCardStageSpecial/cc_labelChipCountProgress')).toBe('10/25');
  game.tap('PanelCardStageSpecial/cc_buttonReward');
  game.run(1);
  const { mgrCard } = game.registry;
  expect([mgrCard.getCardNum(first!), mgrCard.getCardNum(second!), game.count(CARD_ITEM.specialChip)]).toEqual([
    1, 0, 10,
  ]);
});

test('a player who leaves while a ticket is being spent keeps it', async () => {
  const game = await enterHub();
  const tickets = game.count(CARD_ITEM.ticket);
  openPaths(game);
  tapTwice(game, 'PanelCardStage/cc_buttonChallengeLeft');
  expect(game.count(CARD_ITEM.ticket)).toBe(tickets - 1);
  game.registry.mgrPanel.findViewByName('PanelCardStage')!.close();
  game.run(2);
  expect([game.count(CARD_ITEM.ticket), game.panels]).toEqual([tickets, ['PanelMain']]);
});

test('while the last ticket is being spent, nothing else opens', async () => {
  const game = await enterHub();
  makeStrong(game);
  game.registry.mgrAdv.checkActive = () => true;
  game.setCount(CARD_ITEM.ticket, 1);
  openPaths(game);
  const more = game.lookAt('PanelCardStage/cc_buttonAddCard');
  game.tap('PanelCardStage/cc_buttonChallengeLeft');
  game.tapAt(more.x, more.y);
  game.waitFor('PanelCardStagePreview');
  expect(game.panels).toEqual(['PanelMain', 'PanelCardStage', 'PanelCardStagePreview']);
});

wildTaps('PanelCardStage', { prepare: makeStrong });
wildTaps('PanelCardStageFestival', { prepare: makeStrong });
wildTaps('PanelCardStageNewYear', { prepare: makeStrong });
wildTaps('PanelCardStageSpecial', { prepare: makeStrong });
wildTaps('PanelCardStageSeal', { prepare: makeStrong });
