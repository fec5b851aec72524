/**
 * A player who has won everything: every prize still gives something, every quest can be done, and every list says why
 * it is empty.
 */
import { beforeAll, expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import { TOUR } from '../browser/tour';
import { todaysShare } from '../today';
import { WON } from './cardPlay';
import { startWithEverything } from './everything';
import type { Game } from './Game';
import { wordsOn } from './onScreen';
import { pressUntil, tapFirst } from './presses';
import { clearRewards } from './services';
import { Walker } from './Walker';

const REVIEW = 'PanelAnniversarReview1';
const CHOICE = 'PanelAnniversarReviewRole1';

let game: Game;
beforeAll(async () => {
  game = await startWithEverything();
});

test('a garment that the player already has pays coins, and the screen says so', () => {
  const { likeCount } = game.registry.mgrSzz;
  for (let likes = likeCount; likes < game.registry.db.game_cnf.like_lottery_count; likes++) {
    game.registry.mgrSzz.addLike();
  }
  const coins = game.count(CURRENCY.coin);
  game.openSample('PanelLottery');
  game.run(2);
  game.tap('PanelLottery/cc_buttonLottery');
  game.waitFor('PanelItemGet');
  const gained = game.count(CURRENCY.coin) - coins;
  expect(gained).toBeGreaterThan(0);
  expect(clearRewards(game)).toEqual([`金币*${gained}`]);
  game.tap('PanelLottery/cc_buttonClose');
  game.run(1);
});

test.each([
  ['PanelCardFightingResultWinter', { winterStageId: 1, ...WON }],
  ['PanelCardFightingResultNewYear', { newYearStageId: 5, bWantReward: true, ...WON }],
  ['PanelCardGetUnseal', { sealStageId: 3 }],
] as const)('%s gives a card that is fully evolved, and does not sell it', (panel, context) => {
  game.registry.mgrCard.checkNewYearStageRewardCouldReceive = () => true;
  game.openPanel(panel, context);
  game.waitToTap(`${panel}/cc_buttonAdvUnlock`);
  expect(game.playtest.canTap(`${panel}/cc_buttonBuyUnlock`)).toBe(false);
  game.playtest.closeAllBut('PanelMain');
  game.run(1);
});

/** The text on a panel. The panel is closed afterwards. */
function read(panel: PanelName): string {
  game.openSample(panel);
  game.run(2);
  const words = wordsOn(game.playtest.find(panel)!).join(' ');
  game.playtest.closeAllBut('PanelMain');
  game.run(1);
  return words;
}

test('a client who would give a garment that the player has promises coins', () => {
  const { db, mgrLevel } = game.registry;
  const last = mgrLevel.getLastLevel();
  const garmentOf = ({ itemId = '' }) => {
    const item = db.get_item_db_map()[itemId];
    return item?.autoSell ? item : undefined;
  };
  const level = db.get_level_db_arr().findIndex(garmentOf);
  mgrLevel.setLastLevel(0, level);
  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  expect(wordsOn(game.find('PanelPhone')!)).toContain(`*${garmentOf(db.get_level_db(level)!)!.sellPrice}`);
  game.playtest.closeAllBut('PanelMain');
  mgrLevel.setLastLevel(0, last);
});

test('no screen of the collection counts past the end of its board', () => {
  const counting = game.playtest.allPanels.filter((panel) => /^Panel(Collect|Unlock|Staves|NingHeng)/.test(panel));
  const counts = counting.flatMap((panel) => {
    const found = read(panel as PanelName).matchAll(/(\d+) *\/ *(\d+)/g);
    return [...found].map(([count, done, all]) => ({ panel, count, isPast: Number(done) > Number(all) }));
  });
  expect(counts.length).toBeGreaterThan(5);
  expect(counts.filter(({ isPast }) => isPast)).toEqual([]);
});

test('nobody promises the player what she already has', () => {
  expect(read('PanelQuest')).not.toMatch(/套装|婉筠|芮荞/);
  expect(read('PanelShopPart')).not.toContain('明天再来');
  for (const slot of [17, 28, 30, 32, 42, 50, 56, 64, 67, 68, 72, 73, 74, 75, 76, 77]) game.playtest.promote(slot);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('no quest of the day asks the player to buy what is sold out', () => {
  const { mgrDailyQuest, db } = game.registry;
  const hopeless = Object.values(db.get_quest_db_map())
    .filter(({ type }) => type === QUEST_TYPE.daily)
    .filter(({ goals }) => goals.some((goal) => /BUY|OPEN_BOX|ITEM_USE/.test(db.get_goal_db(goal)!.actionId)));
  expect(hopeless.length).toBeGreaterThan(2);
  expect(hopeless.filter(({ id }) => mgrDailyQuest.checkQuestCanBeFinish(id))).toEqual([]);
});

test('at the end of the review the player takes diamonds instead of a chip; only then is the anniversary over', () => {
  const { mgrGame } = game.registry;
  expect(mgrGame.isSecondAnniversaryWon()).toBe(false);
  game.goTo(JUMP_PANEL.TMKC, 'PanelTwoYearAnniversary');
  game.tap('PanelTwoYearAnniversary/cc_buttonReviewGo');
  game.waitFor(REVIEW);
  pressUntil(game, () => game.panels.includes(CHOICE), [`${REVIEW}/cc_buttonGo`]);
  game.run(1);
  tapFirst(game, 'cc_buttonItem');
  game.run(0.5);
  game.tap(`${CHOICE}/cc_buttonSure2`);
  game.run(2);
  const diamonds = game.count(CURRENCY.diamond);
  game.tap(`${REVIEW}/cc_buttonRview`);
  clearRewards(game);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + 99);
  expect(mgrGame.isSecondAnniversaryWon()).toBe(true);
});

/**
 * The player's anniversary is over, the prize wheel needs a server, and nobody promotes a character whom the player
 * has.
 */
const NOT_HERE = ['anniversary', 'prize wheel', 'promotions'];
const games = TOUR.filter(({ feature }) => !NOT_HERE.includes(feature));
test.each(todaysShare(games, 4))('the player can still play: $feature', async (stop) => {
  game.frameMs = 50;
  await new Walker(game).visit(stop);
});
