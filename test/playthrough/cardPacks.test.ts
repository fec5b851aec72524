/** The hub of the card game and its packs, from the main hub's door to the cards. */
import { expect, test, vi } from 'vitest';
import { findChild } from '../../src/core/tools/nodes';
import { DAY } from '../../src/core/tools/seconds';
import { CARD_ITEM } from '../../src/features/card/constants';
import type { Label } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { enterCards, giveCards, tapPack } from './cardPlay';
import type { Game } from './Game';
import { HOLE, skipFirstRun } from './guideSigns';
import { entriesOf } from './onScreen';
import { press, pressUntil } from './presses';
import { clearRewards, enterHub } from './services';
import { wildTaps } from './wildTaps';

/** What a card says that was turned into coins or diamonds, because the player has no use for another copy. */
const SPARE = '多余卡牌已自动兑换为货币';

/** Goes from the main hub through that of the card game to the shop with the packs. */
function enterPackShop(game: Game) {
  enterCards(game);
  game.tap('PanelCardMain/cc_buttonCardDraw');
  game.waitFor('PanelCardDraw');
  game.run(1);
}
/** Waits until a pack can be torn open, tears it, and looks at all its cards. */
function openPack(game: Game, panel: 'PanelCardDraw' | 'PanelCardGetTransition' | 'PanelCardDrawSpecial') {
  press(game, `${panel}/cc_boxTearCard`);
  game.waitFor('PanelCardGetResult');
  seeCards(game);
}
function seeCards(game: Game) {
  const buttons = ['PanelCardGetResult/cc_buttonOk', 'PanelCardGetResult/cc_buttonGetCard'];
  pressUntil(game, () => !game.panels.includes('PanelCardGetResult'), buttons);
}
const allCopies = (game: Game) => {
  const { mgrCard } = game.registry;
  return mgrCard.getAllHadCard().reduce((sum, cardId) => sum + mgrCard.getCardNum(cardId), 0);
};

/** Enters the card game as a player who is still guided. The returned function taps where the guide points. */
function enterCardsGuided(game: Game) {
  game.playtest.allowGuides();
  game.run(2);
  clearRewards(game);
  enterCards(game);
  return () => {
    press(game, HOLE);
    game.run(1);
  };
}
/** Follows the guide from the hub of the card game to the result of the first fight. */
function fightFirst(game: Game, follow: () => void) {
  const { mgrGuide, mgrCard } = game.registry;
  follow();
  game.waitFor('PanelCardStage');
  follow();
  game.waitFor('PanelCardStagePreview');
  follow();
  expect(mgrCard.getTotalPower()).toBe(mgrCard.getMyHighestPower());
  follow();
  game.waitFor('PanelCardFightingResult', 60);
  expect([mgrGuide.isGuiding, mgrCard.getCurNormalStageId()]).toEqual([false, 2]);
}

test('a new player is led through a free pack to a won first fight', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  const follow = enterCardsGuided(game);
  follow();
  game.waitFor('PanelCardDraw');
  follow();
  expect(mgrCard.getAllHadCard().length).toBeGreaterThanOrEqual(6);
  game.until(() => game.find('PanelGuide/cc_moveFinger') !== null);
  game.tap('PanelCardDraw/cc_boxTearCard');
  game.waitFor('PanelCardGetResult');
  pressUntil(game, () => game.playtest.canTap(HOLE), ['PanelCardGetResult/cc_buttonGetCard']);
  follow();
  clearRewards(game);
  // Back to the hub, and on to the stages.
  follow();
  expect(game.panels).not.toContain('PanelCardDraw');
  fightFirst(game, follow);
});

test('a new player whose page closes over the free pack is led on to the first fight', async () => {
  const game = await enterHub();
  const follow = enterCardsGuided(game);
  follow();
  game.waitFor('PanelCardDraw');
  follow();
  const later = await enterHub(game, 60);
  expect(later.registry.mgrCard.getAllHadCard().length).toBeGreaterThanOrEqual(6);
  fightFirst(later, enterCardsGuided(later));
});

test('a new player who turns back while the packs load can go on at once, and her first pack is still free', async () => {
  const game = await enterHub();
  skipFirstRun(game);
  const follow = enterCardsGuided(game);
  const diamonds = game.count(CURRENCY.diamond);
  game.setConnection(() => ({ delay: 20 }));
  follow();
  press(game, 'wayBack');
  game.setConnection(() => ({}));
  game.waitToTap('PanelCardMain/cc_buttonCardDraw', 3);
  press(game, 'PanelCardMain/cc_buttonCardDraw');
  game.waitFor('PanelCardDraw', 30);
  game.run(1);
  game.tap('PanelCardDraw/cc_nodeFree');
  openPack(game, 'PanelCardDraw');
  expect([game.registry.mgrCard.openCardDrawCount, game.count(CURRENCY.diamond) - diamonds]).toEqual([1, 0]);
});

test('a pack costs its price once, and its cards are there tomorrow', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 20);
  game.registry.mgrCard.addCardNum(1);
  enterPackShop(game);
  const price = game.registry.mgrCard.getCardDraw(1)!.price;
  const diamonds = game.count(CURRENCY.diamond);
  tapPack(game, 2);
  expect([game.count(CURRENCY.diamond), game.count(CARD_ITEM.festivalItem)]).toEqual([diamonds - price, 1]);
  const copies = allCopies(game);
  expect(copies).toBe(6);

  // The player leaves before the pack is torn open.
  game.run(1);
  const nextDay = await enterHub(game, DAY);
  expect([allCopies(nextDay), nextDay.count(CARD_ITEM.festivalItem)]).toEqual([copies, 1]);
});

test('a pack is torn open, and the shop opens again; without diamonds nothing is sold', async () => {
  const game = await enterHub();
  game.registry.mgrCard.addCardNum(1);
  game.setCount(CURRENCY.diamond, 10);
  enterPackShop(game);
  while (game.count(CURRENCY.diamond) >= 10) {
    tapPack(game);
    openPack(game, 'PanelCardDraw');
    clearRewards(game);
  }
  const copies = allCopies(game);
  tapPack(game);
  game.waitFor('PanelCardAdFree');
  expect(allCopies(game)).toBe(copies);
});

test('the hub marks the cards that fight for the player, also after she has chosen others', async () => {
  const game = await enterHub();
  giveCards(game, [48, 49, 50, 1]);
  enterCards(game);
  const { mgrCard } = game.registry;
  mgrCard.setInBattleCards({ 1: 1, 2: 49, 3: 50 });
  game.run(1);
  const marked = entriesOf(game, 'PanelCardMain/cc_scrollView').filter(
    (entry) => findChild(entry, 'spriteBInBattle')!.visible,
  );
  const names = marked.map((entry) => (findChild(entry, 'labelRoleName') as Label).text);
  expect(names).toEqual([1, 49, 50].map((cardId) => mgrCard.getCardInfo(cardId)?.cardName));
});

test('packs that were won open one after the other', async () => {
  const game = await enterHub();
  game.openSample('PanelCardGetTransition');
  openPack(game, 'PanelCardGetTransition');
  expect(game.panels).toContain('PanelCardGetTransition');
  openPack(game, 'PanelCardGetTransition');
  game.run(1);
  expect(game.panels).not.toContain('PanelCardGetTransition');
});

test('with little memory, the next pack still waits for a child who looks at her cards for long', async () => {
  const game = await enterHub();
  vi.spyOn(game.inside.loader, 'gpuMemory', 'get').mockReturnValue(Infinity);
  game.openSample('PanelCardGetTransition');
  press(game, 'PanelCardGetTransition/cc_boxTearCard');
  game.waitFor('PanelCardGetResult');
  game.run(15);
  seeCards(game);
  press(game, 'PanelCardGetTransition/cc_boxTearCard');
});

test.each([
  ['only the last one has evolved', 0, ['2', '1', '进化！']],
  ['the one that completes the card says so, and only the one after it is spare', 4, ['1', '进化！', SPARE]],
])('of three equal cards in a pack, %s', async (_, owned, expected) => {
  const game = await enterHub();
  const cardIds = [1, 1, 1];
  for (let copy = 0; copy < owned + cardIds.length; copy++) game.registry.mgrCard.addCardNum(1);
  game.openPanel('PanelCardGetResult', { cardIds });
  const hints = cardIds.map(() => {
    game.run(2);
    const labels = ['cc_labelNeedNum', 'cc_labelEvolutionNum', 'cc_labelOverflow'];
    const hint = labels.map((label) => game.playtest.textOf(`PanelCardGetResult/${label}`)).join('');
    game.tap('PanelCardGetResult/cc_buttonGetCard');
    return hint;
  });
  expect(hints).toEqual(expected);
});

test('every copy of a fully evolved card shines like one', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  const cardIds = [1, 1];
  while (!mgrCard.isFullyEvolved(1)) mgrCard.addCardNum(1);
  for (const cardId of cardIds) mgrCard.addCardNum(cardId);
  game.openPanel('PanelCardGetResult', { cardIds });
  const glows = cardIds.map(() => {
    game.run(2);
    const { lights } = game.view<{ lights: { round: { effectId: string } } }>('PanelCardGetResult');
    const { effectId } = lights.round;
    game.tap('PanelCardGetResult/cc_buttonGetCard');
    return effectId;
  });
  expect(glows).toEqual(cardIds.map(() => 'card_r_evolvedAgain'));
});

test('ten special draws buy a card', async () => {
  const game = await enterHub();
  const { mgrCard } = game.registry;
  game.openSample('PanelCardDrawSpecial');
  game.run(2);
  for (let pack = 0; pack < 2; pack++) {
    game.tap('PanelCardDrawSpecial/cc_buttonBuyCard');
    // Paid cards count even before the pack is torn open.
    expect(mgrCard.getCardSpecialDrawNum()).toBe(5 * (pack + 1));
    openPack(game, 'PanelCardDrawSpecial');
    game.run(1);
  }
  const copies = () => {
    const text = game.textOf('PanelCardDrawSpecial/cc_nodeRewardCard1/cc_labelOwnTips');
    return Number(text.match(/\d+/)?.[0] ?? 0);
  };
  const before = copies();
  game.tap('PanelCardDrawSpecial/cc_nodeRewardCard1/cc_buttonGet');
  game.waitFor('PanelCardGetResult');
  seeCards(game);
  expect(mgrCard.getCardSpecialDrawNum()).toBe(0);
  expect(copies()).toBe(before + 1);
  expect(game.playtest.canTap('PanelCardDrawSpecial/cc_nodeRewardCard1/cc_buttonGet')).toBe(false);
});

test('a promotion leads through the hub to its stages; without cards the player stays there', async () => {
  const game = await enterHub();
  const { mgrCard, mgrJumpPanel } = game.registry;
  const jump = (context: { bSeal: true } | { bWinter: true }) => {
    mgrJumpPanel.jumpTo(JUMP_PANEL.CARD_FIGHTING, undefined, context);
    game.waitFor('PanelCardMain', 20);
    game.run(3);
    return game.panels.filter((name) => name.startsWith('PanelCard'));
  };
  expect(jump({ bWinter: true })).toEqual(['PanelCardMain']);
  mgrCard.addCardNum(1);
  expect(jump({ bWinter: true })).toEqual(['PanelCardMain', 'PanelCardStageWinter']);
  expect(jump({ bSeal: true })).toEqual(['PanelCardMain', 'PanelCardStageSeal']);
});

wildTaps('PanelCardMain');
wildTaps('PanelCardDraw');
wildTaps('PanelCardDrawSpecial');
wildTaps('PanelCardGetTransition');
