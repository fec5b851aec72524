/** A fight of cards: from the stage's preview over three rounds to the reward. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CARD_ITEM } from '../../src/features/card/constants';
import { CURRENCY } from '../../src/tables/items';
import { fight, giveCards, openPaths, openPreview, PREVIEW, RESULT, STRONG, WON } from './cardPlay';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press } from './presses';
import { clearRewards, enterHub, holdChannel, listOf, offerAds, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const WEAK = [7, 8, 9];

const lineUp = (game: Game) => Object.values(game.registry.mgrCard.getInBattleCardInfo());

/** In the preview of a fight, puts a card of the list into a slot. The first one may be borrowed for an ad. */
function changeCard(game: Game, slot: 1 | 2 | 3, place = 0) {
  game.tap(`${PREVIEW}/cc_buttonMyCard${slot}`);
  game.waitFor('PanelCardBattleChange');
  game.run(1);
  game.tap(entriesOf(game, 'PanelCardBattleChange/cc_scrollView')[place]!);
  game.run(5);
}

test('a stage of the path is won, paid once, and passed for good', async () => {
  const game = await enterHub();
  giveCards(game, STRONG);
  const purse = watchPurse(game);
  const tickets = game.count(CARD_ITEM.ticket);
  openPaths(game);
  game.tap('PanelCardStage/cc_buttonChallengeLeft');
  fight(game);
  expect(game.textOf(`${RESULT}/cc_labelScore`)).toBe('3:0');
  tapTwice(game, `${RESULT}/cc_buttonReward`);
  clearRewards(game);
  expect(game.panels.at(-1)).toBe('PanelCardStage');
  const [currency, count] = game.registry.db.get_card_stage_db(1)!.collectReward1!;
  expect(purse()).toEqual({ diamonds: 0, coins: 0, [currency === CURRENCY.coin ? 'coins' : 'diamonds']: count });
  expect(game.count(CARD_ITEM.ticket)).toBe(tickets - 1);

  const later = await enterHub(game, 60);
  expect(later.registry.mgrCard.getCurNormalStageId()).toBe(2);
});

test('an ad triples the reward of a boss, once', async () => {
  const game = await enterHub();
  const [item, count] = game.registry.db.get_card_special_stage_db(1)!.collectReward1!;
  const had = game.count(item);
  giveCards(game, STRONG);
  openPreview(game, { specialStageId: 1 });
  fight(game);
  // The player already has the single reward, whatever happens to the page.
  expect(game.count(item) - had).toBe(count);
  tapTwice(game, `${RESULT}/cc_buttonAdReward`);
  game.run(5);
  expect(game.count(item) - had).toBe(3 * count);
});

test("an anniversary's card and its currency come together, now or later, and once", async () => {
  const game = await enterHub();
  const { db, mgrAdv, mgrCard } = game.registry;
  mgrAdv.checkActive = () => true;
  giveCards(game, STRONG);
  const purse = watchPurse(game);
  const win = (twoYearsStageId: number, button: string) => {
    openPreview(game, { twoYearsStageId });
    fight(game);
    tapTwice(game, `${RESULT}/${button}`);
    game.run(2);
    clearRewards(game);
  };
  const first = db.get_card_two_years_stage_db(1)!;
  const second = db.get_card_two_years_stage_db(2)!;
  const cards = () => [first, second].map(({ collectReward2 }) => mgrCard.getCardNum(collectReward2![0]));
  win(1, 'cc_buttonAd');
  expect([purse().coins, cards()]).toEqual([first.collectReward1![1], [1, 0]]);
  // If the player leaves them, both wait on the path.
  win(2, 'cc_buttonClose2');
  expect([purse().diamonds, cards()]).toEqual([0, [1, 0]]);
  openPaths(game);
  game.tap('PanelCardStage/cc_buttonTwoYearsStage');
  game.run(1);
  game.tap('PanelCardStage/cc_buttonAdvRewardRight');
  game.run(2);
  clearRewards(game);
  expect([purse().diamonds, cards()]).toEqual([second.collectReward1![1], [1, 1]]);
});

test('when the page closes over a fight, the card game shows its result, once', async () => {
  const game = await enterHub();
  giveCards(game, STRONG);
  openPreview(game, { stageId: 1 });
  game.tap(`${PREVIEW}/cc_buttonFight`);
  game.waitFor('PanelCardFighting', 20);

  const later = await enterHub(game, 60);
  press(later, 'PanelMain/cc_buttonCardFighting');
  later.waitFor(RESULT, 20);
  expect(later.textOf(`${RESULT}/cc_labelScore`)).toBe('3:0');
  const purse = watchPurse(later);
  press(later, `${RESULT}/cc_buttonAdReward`);
  later.run(3);
  const [, count] = later.registry.db.get_card_stage_db(1)!.collectReward1!;
  expect(purse().coins + purse().diamonds).toBeGreaterThanOrEqual(count);
  const third = await enterHub(later, 60);
  press(third, 'PanelMain/cc_buttonCardFighting');
  third.run(5);
  expect(third.panels.at(-1)).toBe('PanelCardMain');
});

test.each([
  ['PanelCardGetUnseal', { sealStageId: 1 }, RESULT],
  ['PanelCardFightingResultWinter', { winterStageId: 1 }, 'PanelCardFightingResultWinter'],
] as const)('%s sells one step for a win, even if the page closes then', async (panel, stage, result) => {
  const game = await enterHub();
  giveCards(game, STRONG);
  game.setCount(CURRENCY.diamond, 300);
  openPreview(game, stage);
  fight(game, result);
  press(game, `${panel}/cc_buttonBuyUnlock`);
  game.run(2);
  const later = await enterHub(game, 60);
  press(later, 'PanelMain/cc_buttonCardFighting');
  later.run(5);
  expect([later.panels, later.count(CURRENCY.diamond)]).toEqual([['PanelCardMain'], 150]);
});

test.each([
  ['PanelCardGetResult', { stageId: 2 }],
  ['PanelCardGetTransition', { stageId: 4 }],
  ['PanelCardGetUnseal', { sealStageId: 1 }],
] as const)('a free pack is only offered after %s has shown what the fight has won', async (prize, stage) => {
  const game = await enterHub();
  game.playtest.setParameters({ show_card_ad_draw_ratios: listOf(5, 100) });
  giveCards(game, STRONG);
  openPreview(game, stage);
  fight(game);
  expect(game.panels).toEqual(['PanelMain', RESULT, prize]);
  game.playtest.close(prize);
  game.waitFor('PanelCardAdDraw');
  expect(game.panels).toEqual(['PanelMain', RESULT, 'PanelCardAdDraw']);
});

test('a player who loses gets the ticket back, and is led to the packs', async () => {
  const game = await enterHub();
  giveCards(game, WEAK);
  const tickets = game.count(CARD_ITEM.ticket);
  openPreview(game, { stageId: 40 });
  fight(game);
  expect(game.textOf(`${RESULT}/cc_labelScore`)).toBe('0:3');
  expect([game.count(CARD_ITEM.ticket) - tickets, game.registry.mgrCard.getCurNormalStageId()]).toEqual([1, 1]);
  game.tap(`${RESULT}/cc_buttonGiveup`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('tickets that come back after lost fights do not pile up', async () => {
  let morning = await enterHub(await enterHub(), DAY);
  giveCards(morning, WEAK);
  const tickets = morning.count(CARD_ITEM.ticket);
  for (let day = 0; day < 2; day++) {
    morning.inside.models.mItem.subItem(CARD_ITEM.ticket, 1);
    openPreview(morning, { stageId: 40 });
    fight(morning);
    morning = await enterHub(morning, DAY);
    expect(morning.count(CARD_ITEM.ticket)).toBe(tickets);
  }
});

test('a page that closes before the fight has begun costs no ticket', async () => {
  const game = await enterHub();
  giveCards(game, STRONG);
  const tickets = game.count(CARD_ITEM.ticket);
  openPaths(game);
  game.tap('PanelCardStage/cc_buttonChallengeLeft');
  game.waitFor(PREVIEW);
  game.run(1.5);
  expect(game.count(CARD_ITEM.ticket)).toBe(tickets - 1);
  const later = await enterHub(game, 60);
  expect(later.count(CARD_ITEM.ticket)).toBe(tickets);
  expect((await enterHub(later, 60)).count(CARD_ITEM.ticket)).toBe(tickets);
});

test('an opponent of the arena is beaten once, for good', async () => {
  const game = await enterHub();
  giveCards(game, STRONG);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  // The opponents are as strong as the player was. More copies make her stronger than all of them.
  for (let copy = 0; copy < 3; copy++) giveCards(game, STRONG);
  openPreview(game, { bPvp: true, index: 2 });
  fight(game);
  game.run(2);
  clearRewards(game);
  const beaten = mgrCard.getPvpEnemyDatas().map(({ bDefeated }) => bDefeated);
  expect([mgrCard.getPvpWinCount(), beaten]).toEqual([1, [false, false, true, false, false]]);
});

test.each([
  ['a stage of the path', { stageId: 1 }, [1, 0, 0]],
  ['a special stage', { specialStageId: 1 }, [0, 1, 0]],
  ['an ice lotus stage', { iceLotusStageId: 1 }, [0, 0, 1]],
  ["an anniversary's stage", { twoYearsStageId: 1 }, [1, 0, 0]],
  ['a winter stage', { winterStageId: 1 }, [0, 0, 0]],
  ['a new-year stage', { newYearStageId: 1 }, [0, 0, 0]],
  ['a sealed card', { sealStageId: 1 }, [0, 0, 0]],
])('leaving the preview of %s returns its price', async (_name, stage, refund) => {
  const game = await enterHub();
  const tickets = [CARD_ITEM.ticket, CARD_ITEM.specialTicket, CARD_ITEM.iceLotusTicket];
  const before = tickets.map((ticket) => game.count(ticket));
  openPreview(game, stage);
  game.tap(`${PREVIEW}/cc_buttonClose`);
  game.waitFor('PanelDialog');
  tapTwice(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(tickets.map((ticket, index) => game.count(ticket) - before[index]!)).toEqual(refund);
  expect(game.panels).toEqual(['PanelMain']);
});

test('two cards swap places in the line-up, and without three there is no fight', async () => {
  const game = await enterHub();
  giveCards(game, STRONG);
  game.registry.mgrCard.setInBattleCards({ 1: 48, 2: 49, 3: 0 });
  openPreview(game, { stageId: 1 });
  game.tap(`${PREVIEW}/cc_buttonFight`);
  game.waitFor('PanelDialog');
  clearRewards(game);

  const choose = (slot: 1 | 2 | 3, cardId: number) =>
    changeCard(game, slot, game.registry.mgrCard.getCardIdsBySort2().indexOf(cardId));
  offerAds(game);
  choose(1, 49);
  expect(lineUp(game)).toEqual([49, 48, 0]);
  choose(3, 49);
  expect(lineUp(game)).toEqual([0, 48, 49]);
  choose(1, 50);
  expect(lineUp(game)).toEqual([50, 48, 49]);
});

test('a borrowed card fights with its copies, and is returned after the fight', async () => {
  const game = await enterHub();
  giveCards(game, WEAK);
  const { mgrCard } = game.registry;
  openPreview(game, { stageId: 1 });
  const offer = mgrCard.threeHigherCardInfos.at(-1)!;
  const own = lineUp(game);
  changeCard(game, 1);
  expect(lineUp(game)[0]).toBe(offer.cardId);
  expect(mgrCard.calcCardPower(offer.cardId, true)).toBe(mgrCard.calcEnemyCardPower(offer.cardId, offer.count));
  fight(game);
  // The player's own card returns to its place.
  expect([lineUp(game), mgrCard.getCardNum(offer.cardId)]).toEqual([own, 0]);
});

test('a borrowed card can change its place, even when no ad is left', async () => {
  const game = await enterHub();
  giveCards(game, WEAK);
  openPreview(game, { stageId: 1 });
  changeCard(game, 1);
  const [borrowed, second, third] = lineUp(game);
  offerAds(game);
  changeCard(game, 2);
  expect(lineUp(game)).toEqual([second, borrowed, third]);
});

test('a card that was asked for before one fight is not lent for another one; the next one is free', async () => {
  const game = await enterHub();
  giveCards(game, WEAK);
  const own = lineUp(game);
  openPreview(game, { stageId: 1 });
  const answerLater = holdChannel(game);
  changeCard(game, 1);
  game.playtest.closeAllBut('PanelMain');
  openPreview(game, { stageId: 2 });
  answerLater();
  game.run(2);
  expect([lineUp(game), game.registry.mgrAdv.freeWishes('exchange_higher_power_card')]).toEqual([own, 1]);
});

test('an ad of the last result that ends during the next fight does not take its result away', async () => {
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  giveCards(game, STRONG);
  openPreview(game, { twoYearsStageId: 1 });
  fight(game);
  const answerLater = holdChannel(game);
  game.tap(`${RESULT}/cc_buttonAd`);
  game.run(1);
  game.playtest.closeAllBut('PanelMain');
  openPreview(game, { stageId: 1 });
  tapTwice(game, `${PREVIEW}/cc_buttonFight`);
  game.waitFor('PanelCardFighting', 20);
  answerLater();
  game.waitFor(RESULT, 60);
});

test('a player who has won without finishing the first guide is offered stronger cards too', async () => {
  const game = await enterHub();
  giveCards(game, WEAK);
  const { db, mgrCard } = game.registry;
  db.cop.alert_card_change_switch = 1;
  const isOffered = (stageId: number) => {
    openPreview(game, { stageId });
    const isOpen = game.panels.includes('PanelCardBattleChange');
    game.playtest.closeAllBut('PanelMain');
    game.run(1);
    return isOpen;
  };
  const before = isOffered(1);
  mgrCard.markCardStagePass(1);
  expect([before, isOffered(2)]).toEqual([false, true]);
});

test('the last piece of a winter card gives the card at once', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  const panel = 'PanelCardFightingResultWinter';
  const { rewardCardId } = game.registry.db.get_card_stage_winter_db(3)!;
  game.setCount(CURRENCY.diamond, 300);
  const win = () => {
    game.openPanel(panel, { winterStageId: 3, ...WON });
    game.run(1);
    tapTwice(game, `${panel}/cc_buttonBuyUnlock`);
  };
  win();
  expect([mgrCard.getCardWinterFragmentNum(rewardCardId), game.count(CURRENCY.diamond)]).toEqual([1, 150]);
  clearRewards(game);
  game.tap(`${panel}/cc_buttonOk`);
  game.run(1);
  win();
  // Nobody has to wait until the piece has faded.
  const counts = [mgrCard.getCardNum(rewardCardId), mgrCard.getCardWinterFragmentNum(rewardCardId)];
  expect([...counts, game.count(CURRENCY.diamond)]).toEqual([1, 0, 0]);
  game.run(1);
  expect((await enterHub(game, 60)).registry.mgrCard.getCardNum(rewardCardId)).toBe(1);
});

test('a new-year stage pays its diamonds after the fight and its card later, each once', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  const panel = 'PanelCardFightingResultNewYear';
  const BOTH = 5;
  const { collectReward1, collectReward2 } = game.registry.db.get_card_new_year_stage_db(BOTH)!;
  const purse = watchPurse(game);
  giveCards(game, STRONG);
  openPreview(game, { newYearStageId: BOTH });
  fight(game, panel);
  tapTwice(game, `${panel}/cc_buttonReward`);
  clearRewards(game);
  expect(purse().diamonds).toBe(collectReward1![1]);

  game.openPanel(panel, { newYearStageId: BOTH, bWantReward: true, ...WON });
  game.run(1);
  expect(game.playtest.canTap(`${panel}/cc_buttonReward`)).toBe(false);
  tapTwice(game, `${panel}/cc_buttonAdvUnlock`);
  game.run(5);
  expect([mgrCard.getCardNum(collectReward2![0]), mgrCard.checkNewYearStageRewardCouldReceive(BOTH)]).toEqual([
    1,
    false,
  ]);
  expect(purse().diamonds).toBe(collectReward1![1]);
  press(game, 'PanelCardGetResult/cc_buttonGetCard', `${panel}/cc_buttonOk`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('buying a new-year card while its ad is loading makes the next one free', async () => {
  const game = await enterHub();
  const { db, mgrCard } = game.registry;
  const panel = 'PanelCardFightingResultNewYear';
  const stages = Object.values(db.get_card_new_year_stage_db_map()).filter(({ collectReward2 }) => collectReward2);
  game.give(CURRENCY.diamond, 150);
  const purse = watchPurse(game);
  const askForCard = (index: number) => {
    mgrCard.markCardNewYearStagePass(stages[index]!.id);
    game.openPanel(panel, { newYearStageId: stages[index]!.id, bWantReward: true, ...WON });
    game.run(1);
    game.tap(`${panel}/cc_buttonAdvUnlock`);
  };
  const cards = () => stages.slice(0, 2).map(({ collectReward2 }) => mgrCard.getCardNum(collectReward2![0]));

  const answerLater = holdChannel(game);
  askForCard(0);
  game.tap(`${panel}/cc_buttonBuyUnlock`);
  answerLater();
  game.run(3);
  game.playtest.closeAllBut('PanelMain');
  holdChannel(game);
  askForCard(1);
  expect([cards(), purse().diamonds]).toEqual([[1, 1], -150]);
});

test.each([
  [
    RESULT,
    'cc_buttonAd',
    (game: Game) => {
      openPreview(game, { twoYearsStageId: 1 });
      fight(game);
      return game.registry.db.get_card_two_years_stage_db(1)!.collectReward2![0];
    },
  ],
  [
    'PanelCardStage',
    'cc_buttonAdvRewardLeft',
    (game: Game) => {
      game.registry.mgrCard.markCardTwoYearStagePass(1);
      openPaths(game);
      game.tap('PanelCardStage/cc_buttonTwoYearsStage');
      return game.registry.db.get_card_two_years_stage_db(1)!.collectReward2![0];
    },
  ],
  [
    'PanelCardFightingResultNewYear',
    'cc_buttonAdvUnlock',
    ({ registry: { db, mgrAlert, mgrCard } }: Game) => {
      const stage = Object.values(db.get_card_new_year_stage_db_map()).find(({ collectReward2 }) => collectReward2)!;
      mgrCard.markCardNewYearStagePass(stage.id);
      const context = { newYearStageId: stage.id, bWantReward: true, ...WON };
      mgrAlert.openPanelLoading('PanelCardFightingResultNewYear', context);
      return stage.collectReward2![0];
    },
  ],
] as const)(
  'a card whose ad ends late is hers, and does not open over another screen: %s',
  async (panel, button, open) => {
    const game = await enterHub();
    game.registry.mgrAdv.checkActive = () => true;
    giveCards(game, STRONG);
    const cardId = open(game);
    game.waitFor(panel);
    game.run(1);
    const answerLater = holdChannel(game);
    game.tap(`${panel}/${button}`);
    game.run(1);
    game.playtest.closeAllBut('PanelMain');
    game.openSample('PanelSuitType');
    game.run(1);
    answerLater();
    game.run(5);
    expect([game.registry.mgrCard.getCardNum(cardId), game.panels]).toEqual([1, ['PanelMain', 'PanelSuitType']]);
  },
);

wildTaps(PREVIEW);
wildTaps('PanelCardBattleChange');
wildTaps(RESULT);
wildTaps('PanelCardFightingResultNewYear');
wildTaps('PanelCardFightingResultWinter');
