/** The arena of the card game: rivals are looked for, wins are rewarded, and the ranking knows the player. */
import { expect, test } from 'vitest';
import type { Label } from '../../src/platform';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LONG = { timeout: 120_000 };
const ARENA = 'PanelCardPvp';
const MATCH = 'PanelCardPvpMatchEnemy';
const RANKING = 'PanelRankCardPvp';
const CHANGE_PRICE = 20;
/** These rivals give a pack in place of diamonds. */
const HARD = 3;

/** The way leads from the hub over the card game's own hub. */
function openArena(game: Game) {
  game.tap('PanelMain/cc_buttonCardFighting');
  game.waitFor('PanelCardMain');
  game.run(2);
  game.tap('PanelCardMain/cc_buttonCardPvp');
  game.waitFor(ARENA);
}
function giveCards(game: Game) {
  const { mgrCard } = game.registry;
  for (const cardId of [1, 2, 3, 4, 5, 6]) mgrCard.addCardNum(cardId);
  mgrCard.chooseHighestPowerCards();
}
const names = (game: Game) =>
  [1, 2, 3, 4, 5].map((place) => {
    const name = game.find(`${ARENA}/cc_buttonEnemy${place}`)?.getChildByName('labelEnemyName') as Label | undefined;
    return name?.text ?? '';
  });
function waitForRivals(game: Game) {
  game.until(() => !game.panels.includes(MATCH) && names(game).every(Boolean));
  game.run(1.5);
}

test('five rivals are looked for once a day, and changed for diamonds', LONG, async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_card_pvp_enemy_change_buy: 1 });
  giveCards(game);
  openArena(game);
  expect(game.panels).toContain(MATCH);
  expect(names(game)).toEqual(['', '', '', '', '']);
  waitForRivals(game);
  const first = names(game);
  expect(new Set(first).size).toBe(5);

  const diamonds = game.count(CURRENCY.diamond);
  game.tap(`${ARENA}/cc_buttonChangeBuy`);
  game.tap(`${ARENA}/cc_buttonChangeBuy`);
  game.run(1);
  waitForRivals(game);
  const second = names(game);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds - CHANGE_PRICE);
  expect(second).not.toEqual(first);

  const later = await enterHub(game, 60);
  openArena(later);
  later.run(2);
  expect(names(later)).toEqual(second);
  const nextDay = await enterHub(later, 24 * 3600);
  nextDay.registry.mgrAlert.openPanelLoading(ARENA);
  nextDay.waitFor(ARENA);
  expect(nextDay.panels).toContain(MATCH);
});

test('wins count on the ranking and earn a reward, once', LONG, async () => {
  const game = await enterHub();
  giveCards(game);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  openArena(game);
  game.run(2);
  game.tap(`${ARENA}/cc_buttonPvpReward`);
  game.waitFor('PanelDialog');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);

  mgrCard.markPvpEnemyDefeated(0);
  mgrCard.markPvpEnemyDefeated(1);
  game.run(2);
  expect(game.textOf(`${ARENA}/cc_labelPvpWinCountProgress`)).toBe('2/2');
  game.tap(`${ARENA}/cc_buttonEnemy1`);
  game.waitFor('PanelDialog');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);

  game.tap(`${ARENA}/cc_buttonRank`);
  game.waitFor(RANKING);
  game.run(2);
  const own = mgrCard.findRankPlayer(game.registry.mgrRank.uid);
  expect(own?.winCount).toBe(2);
  expect(game.textOf(`${RANKING}/cc_myRankItem/name`)).toBe(`当前我的排名：第${own?.rank}名`);
  game.tap(`${RANKING}/cc_btnClose`);
  game.run(1);

  game.tap(`${ARENA}/cc_buttonPvpReward`);
  game.tap(`${ARENA}/cc_buttonPvpReward`);
  game.run(1);
  expect([mgrCard.getPvpWinCount(), mgrCard.openCardDrawCount]).toEqual([0, 1]);
  expect((await enterHub(game, 60)).registry.mgrCard.getPvpWinCount()).toBe(0);
});

test('a rival is beaten once, and her reward is paid once', LONG, async () => {
  const game = await enterHub();
  giveCards(game);
  const { mgrCard } = game.registry;
  mgrCard.randomEnemyDatas();
  // Stronger cards than those for which the rivals were made.
  for (const cardId of [74, 75, 76]) mgrCard.addCardNum(cardId);
  mgrCard.chooseHighestPowerCards();
  openArena(game);
  game.run(2);
  const rival = mgrCard.getPvpEnemyDatas().findIndex(({ diffficulty }) => diffficulty !== HARD);
  const diamonds = game.count(CURRENCY.diamond);

  game.tap(`${ARENA}/cc_buttonEnemy${rival + 1}`);
  game.waitFor('PanelCardStagePreview');
  game.run(2);
  game.tap('PanelCardStagePreview/cc_buttonFight');
  game.waitFor('PanelCardFightingResult', 60);
  expect(mgrCard.getPvpEnemyDatas()[rival]?.bDefeated).toBe(true);
  tapTwice(game, 'PanelCardFightingResult/cc_buttonReward');
  game.waitFor('PanelItemGet');
  const { collectReward1 } = game.registry.db.get_card_pvp_range_db(
    mgrCard.getPvpEnemyDatas()[rival]!.diffficulty as 1,
  )!;
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + collectReward1![1]);
  expect(mgrCard.getPvpWinCount()).toBe(1);
});

wildTaps(ARENA);
wildTaps(RANKING);
