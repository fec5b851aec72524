/** The arena of the card game: opponents are drawn, wins are rewarded, and the ranking includes the player. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import { fight, giveCards, PREVIEW, RESULT, tapPack } from './cardPlay';
import { holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, holdChannel, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const ARENA = 'PanelCardPvp';
const MATCH = 'PanelCardPvpMatchEnemy';
const RANKING = 'PanelRankCardPvp';
const PACKS = 'PanelCardDraw';
const CHANGE_PRICE = 20;
/** These opponents give a pack instead of diamonds. */
const HARD = 3;
const CARDS = [1, 2, 3, 4, 5, 6];
/** Stronger cards than those for which the opponents are chosen. */
const STRONGEST = [74, 75, 76];

/** The way from the hub leads through the card game's own hub. */
function openArena(game: Game) {
  game.tap('PanelMain/cc_buttonCardFighting');
  press(game, 'PanelCardMain/cc_buttonCardPvp');
  game.waitFor(ARENA);
}
const names = (game: Game) =>
  [1, 2, 3, 4, 5].map((place) => game.playtest.textOf(`${ARENA}/cc_buttonEnemy${place}/labelEnemyName`));
/** The names of today's opponents, whether they are shown or not. */
const namesIn = ({ registry: { db, mgrCard } }: Game) =>
  mgrCard.getPvpEnemyDatas().map(({ rankNameId }) => db.get_rank_name_db(rankNameId)!.name);
function waitForRivals(game: Game) {
  game.until(() => !game.panels.includes(MATCH) && names(game).every(Boolean));
  game.run(1.5);
}

test('five opponents are drawn once a day, and changed for diamonds', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_card_pvp_enemy_change_buy: 1 });
  giveCards(game, CARDS);
  openArena(game);
  expect(game.panels).toContain(MATCH);
  expect(names(game)).toEqual(['', '', '', '', '']);
  waitForRivals(game);
  const first = names(game);
  expect(new Set(first).size).toBe(5);

  const diamonds = game.count(CURRENCY.diamond);
  tapTwice(game, `${ARENA}/cc_buttonChangeBuy`);
  game.run(1);
  waitForRivals(game);
  const second = names(game);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds - CHANGE_PRICE);
  expect(second).not.toEqual(first);

  const later = await enterHub(game, 60);
  openArena(later);
  later.run(2);
  expect(names(later)).toEqual(second);
  const nextDay = await enterHub(later, DAY);
  nextDay.openPanel(ARENA);
  expect(nextDay.panels).toContain(MATCH);
});

test('wins count on the ranking and earn a reward, once', async () => {
  const game = await enterHub();
  giveCards(game, CARDS);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  openArena(game);
  game.run(2);
  game.tap(`${ARENA}/cc_buttonPvpReward`);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);

  mgrCard.markPvpEnemyDefeated(0);
  mgrCard.markPvpEnemyDefeated(1);
  game.run(2);
  expect(game.textOf(`${ARENA}/cc_labelPvpWinCountProgress`)).toBe('2/2');
  game.tap(`${ARENA}/cc_buttonEnemy1`);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);

  game.tap(`${ARENA}/cc_buttonRank`);
  game.waitFor(RANKING);
  game.run(2);
  const own = mgrCard.findRankPlayer(game.registry.mgrRank.uid);
  expect(own?.winCount).toBe(2);
  expect(game.textOf(`${RANKING}/cc_myRankItem/name`)).toBe(`当前我的排名：第${own?.rank}名`);
  game.tap(`${RANKING}/cc_btnClose`);
  game.run(1);

  tapTwice(game, `${ARENA}/cc_buttonPvpReward`);
  game.run(1);
  expect([mgrCard.getPvpWinCount(), mgrCard.openCardDrawCount]).toEqual([0, 1]);
  expect((await enterHub(game, 60)).registry.mgrCard.getPvpWinCount()).toBe(0);
});

test('an opponent is beaten once, and her reward is paid once', async () => {
  const game = await enterHub();
  giveCards(game, CARDS);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  giveCards(game, STRONGEST);
  openArena(game);
  game.run(2);
  const rival = mgrCard.getPvpEnemyDatas().findIndex(({ diffficulty }) => diffficulty !== HARD);
  const diamonds = game.count(CURRENCY.diamond);

  game.tap(`${ARENA}/cc_buttonEnemy${rival + 1}`);
  fight(game);
  expect(mgrCard.getPvpEnemyDatas()[rival]?.bDefeated).toBe(true);
  tapTwice(game, `${RESULT}/cc_buttonReward`);
  game.waitFor('PanelItemGet');
  const { collectReward1 } = game.registry.db.get_card_pvp_range_db(mgrCard.getPvpEnemyDatas()[rival]!.diffficulty)!;
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + collectReward1![1]);
  expect(mgrCard.getPvpWinCount()).toBe(1);
});

test('a player who loses can go back and forth between packs and arena, and never has more than these two to close', async () => {
  const game = await enterHub();
  game.frameMs = 50;
  giveCards(game, CARDS);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  for (const rival of mgrCard.getPvpEnemyDatas()) for (const card of rival.cardData) card.count = 99;
  game.setCount(CURRENCY.diamond, 0);
  openArena(game);
  game.run(2);
  for (const place of [1, 2, 3]) {
    game.tap(`${ARENA}/cc_buttonEnemy${place}`);
    fight(game);
    game.tap(`${RESULT}/cc_buttonToBeStronger`);
    game.waitFor(PACKS);
    game.run(3);
    tapPack(game);
    press(game, 'PanelCardAdFree/cc_buttonToPvp');
    game.run(2);
    expect(game.panels).toEqual(['PanelCardMain', PACKS, ARENA]);
  }
  game.tap(`${ARENA}/cc_buttonClose`);
  game.run(1);
  game.tap(`${PACKS}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelCardMain']);
});

test('an ad for other opponents that ends during a fight changes neither the fight nor its reward', async () => {
  const game = await enterHub();
  game.frameMs = 50;
  giveCards(game, CARDS);
  const { mgrAdv, mgrCard, db } = game.registry;
  mgrAdv.offer = () => true;
  mgrCard.randomEnemyDatas();
  const rival = mgrCard.getPvpEnemyDatas()[0]!;
  rival.diffficulty = 1;
  giveCards(game, STRONGEST);
  openArena(game);
  game.run(2);
  const endAd = holdChannel(game);
  game.tap(`${ARENA}/cc_buttonChange`);
  game.tap(`${ARENA}/cc_buttonEnemy1`);
  game.waitFor(PREVIEW);
  game.run(2);
  const diamonds = game.count(CURRENCY.diamond);
  game.tap(`${PREVIEW}/cc_buttonFight`);
  game.waitFor('PanelCardFighting', 20);
  endAd();
  game.until(() => mgrCard.getPvpEnemyDatas()[0] !== rival);
  mgrCard.getPvpEnemyDatas()[0]!.diffficulty = HARD;
  game.run(1);
  expect(game.panels.at(-1)).toBe('PanelCardFighting');

  game.waitFor(RESULT, 60);
  expect(game.count(CURRENCY.diamond) - diamonds).toBe(db.get_card_pvp_range_db(1)!.collectReward1![1]);
  const beaten = mgrCard.getPvpEnemyDatas().filter(({ bDefeated }) => bDefeated);
  expect([mgrCard.getPvpWinCount(), beaten]).toEqual([1, []]);
  tapTwice(game, `${RESULT}/cc_buttonReward`);
  clearRewards(game);
  game.run(2);
  expect(names(game)).toEqual(namesIn(game));
});

test('other opponents that come while the player is told something are shown as soon as she has read it', async () => {
  const game = await enterHub();
  giveCards(game, CARDS);
  const { mgrCard } = game.registry;
  offerVideos(game);
  mgrCard.randomEnemyDatas();
  mgrCard.markPvpEnemyDefeated(0);
  openArena(game);
  game.run(2);
  const ads = holdAds(game);
  press(game, `${ARENA}/cc_buttonChange`, `${ARENA}/cc_buttonEnemy1`);
  game.waitFor('PanelDialog');
  ads.end();
  press(game, 'PanelDialog/cc_buttonYes');
  game.waitFor(MATCH);
  waitForRivals(game);
  expect(names(game)).toEqual(namesIn(game));
});

test.each([ARENA, 'PanelCardStageSeal'] as const)(
  '%s shows the power that the player has won meanwhile',
  async (panel) => {
    const game = await enterHub();
    game.openSample(panel);
    const { mgrCard } = game.registry;
    const power = mgrCard.getTotalPower();
    mgrCard.addCardNum(mgrCard.getInBattleCardInfo()[1]);
    expect(mgrCard.getTotalPower()).toBeGreaterThan(power);
    expect(game.textOf(`${panel}/cc_labelMyPower`)).toBe(`${mgrCard.getTotalPower()}`);
  },
);

wildTaps(ARENA);
wildTaps(RANKING);
