/** The trial: a title is drawn, the matching parts lead up to level 15, and its reward is given once. */
import { expect, test, vi } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { DAY } from '../../src/core/tools/seconds';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { holdAds, requestsAt } from './channel';
import type { Game } from './Game';
import { hesitate, press, pressTwice } from './presses';
import { clearRewards, declineLottery, enterHub, offerAds, tapTwice } from './services';
import { closeStory } from './storyTaps';
import { answer, STAGE, waitForChoice } from './trialPlay';
import { wildTaps } from './wildTaps';

const PREVIEW = 'PanelSelectPartGamePreview';
const SUIT = '46';
const FORTUNE_TELLER = 19;

/** Draws the first title, and enters the trial with it. */
function start(game: Game) {
  const dice = vi.spyOn(Math, 'random').mockReturnValue(0.2);
  game.waitFor(PREVIEW);
  game.run(1);
  tapTwice(game, `${PREVIEW}/cc_buttonSelect`);
  pressTwice(game, `${PREVIEW}/cc_buttonStart`);
  dice.mockRestore();
}
/** Draws a title with this throw of the dice. Returns the place of the one that is in the middle at the end. */
function draw(game: Game, roll: number, button = 'cc_buttonSelect') {
  game.playtest.open(PREVIEW);
  game.waitFor(PREVIEW);
  game.run(1);
  const dice = vi.spyOn(Math, 'random').mockReturnValue(roll);
  tapTwice(game, `${PREVIEW}/${button}`);
  game.waitToTap(`${PREVIEW}/cc_buttonStart`);
  dice.mockRestore();
  return [1, 2, 3, 4].findIndex((number) => game.find(`${PREVIEW}/cc_roleFocus${number}`));
}
function leavePreview(game: Game) {
  game.tap(`${PREVIEW}/cc_btnBack`);
  game.run(1);
}
const ownedParts = (game: Game) => game.registry.db.get_suit_db(SUIT)!.parts.filter((id) => game.count(id) > 0).length;

/** Leaves the run. */
function leave(game: Game) {
  game.tap(`${STAGE}/cc_buttonClose`);
  press(game, 'PanelDialog/cc_buttonYes');
}
/** Declines a key, and continues. */
function goOn(game: Game) {
  game.playtest.close('PanelCollectOverRole');
  game.run(1);
  tapTwice(game, `${STAGE}/cc_buttonContinue`);
}

test('the player climbs from the drawn title to the last level, and gets its reward once', async () => {
  const game = await enterHub();
  const { mgrSelectPartGame } = game.registry;
  offerAds(game);
  game.playtest.open(PREVIEW);
  start(game);
  game.waitFor(STAGE, 30);
  expect([mgrSelectPartGame.getEnergyCount(), mgrSelectPartGame.getCurLevel()]).toEqual([0, 0]);

  const ids = [answer(game)];
  while (mgrSelectPartGame.getCurLevel() < 15) {
    goOn(game);
    ids.push(answer(game));
  }
  expect(ids.slice(0, 3)).toEqual(['101', '102', '103']);
  // No situation comes twice.
  expect(ids.toSorted()).toEqual([...new Set(ids)].toSorted());

  // A player who leaves before the reward finds it again, even after a restart.
  const nextDay = await enterHub(game, DAY);
  const { mgrCollect, mgrJumpPanel, mgrSuit } = nextDay.registry;
  offerAds(nextDay);
  mgrCollect.setCollectRoleIdx(FORTUNE_TELLER);
  mgrJumpPanel.jumpTo(JUMP_PANEL.ZHUO_YUN_CONTRACT);
  closeStory(nextDay);
  press(nextDay, 'PanelUnlockZhuoyun/cc_buttonGo');
  nextDay.waitFor(STAGE, 30);
  nextDay.run(1);
  expect(ownedParts(nextDay)).toBe(0);
  tapTwice(nextDay, `${STAGE}/cc_buttonStageReward`);
  nextDay.waitFor('PanelItemGet');
  expect([ownedParts(nextDay), nextDay.registry.mgrSelectPartGame.getCurLevel()]).toEqual([1, 0]);
  expect(mgrSuit.getOnePartBySuitId(SUIT, PART_SOURCE.pupilsTrial)).not.toBeNull();
  nextDay.run(2);
  nextDay.tap('PanelItemGet/cc_buttonOk');
  nextDay.waitFor('PanelUnlockZhuoyun', 30);
  nextDay.run(2);
  expect(nextDay.panels).not.toContain(STAGE);
});

test('three wrong answers end the run, unless an ad brings new hearts; a part of the suit comes for another', async () => {
  const game = await enterHub();
  const { mgrSelectPartGame } = game.registry;
  offerAds(game, 'select_part_game_add_energy', 'select_part_game_special_reward');
  mgrSelectPartGame.recordCurLevel(5);
  game.registry.mgrAlert.openGameLoading(STAGE, { level: 5 });

  answer(game, false);
  tapTwice(game, `${STAGE}/cc_buttonPartRewardAd`);
  game.run(3);
  expect(ownedParts(game)).toBe(1);
  game.tap('PanelItemGet/cc_buttonOk');
  for (const _ of [2, 3]) {
    goOn(game);
    answer(game, false);
    game.tap(`${STAGE}/cc_buttonGiveUp`);
    game.run(1);
  }
  expect([ownedParts(game), mgrSelectPartGame.getCurLevel()]).toEqual([1, 5]);
  tapTwice(game, `${STAGE}/cc_buttonContinueAd`);
  waitForChoice(game);
  expect(game.find(`${STAGE}/cc_heart3`)).not.toBeNull();

  game.tap(`${STAGE}/cc_buttonClose`);
  game.waitFor('PanelDialog');
  game.run(1);
  game.playtest.close('PanelDialog');
  game.run(1);
  expect(game.panels).toContain(STAGE);
});

test('an ad for a part that ends after its turn pays for a part of the next one', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const asked = () => requestsAt(channel, 'part_try');
  offerAds(game, 'select_part_game_part_try');
  channel.answer('/c/openAdv', () => null);
  const { correctPartId, wrongPartId } = game.registry.db.get_part_select_game_stage_db_map()['101']!;
  game.setCount(correctPartId, 1);
  game.registry.mgrAlert.openGameLoading(STAGE, { level: 0 });
  waitForChoice(game);
  const wrong = game.registry.db.get_item_db(wrongPartId)!.name;
  game.tap(`${STAGE}/cc_buttonInfo${game.textOf(`${STAGE}/cc_labelName1`) === wrong ? 1 : 2}`);
  expect(asked()).toHaveLength(1);
  answer(game);
  channel.endAd(asked()[0]);
  goOn(game);
  answer(game);
  expect(asked()).toHaveLength(1);
});

test('the story waits while the player is asked whether she wants to leave', async () => {
  const game = await enterHub();
  offerAds(game);
  game.registry.mgrAlert.openGameLoading(STAGE, { level: 0 });
  waitForChoice(game);
  game.tap(`${STAGE}/cc_buttonInfo1`);
  hesitate(game, STAGE, 'PanelSelectPartGameCinema');
});

test('the phone leads to the trial, which ends on the hub; a run on the first level continues', async () => {
  const game = await enterHub();
  offerAds(game);
  const { mgrJumpPanel, mgrSelectPartGame } = game.registry;
  const toTrial = () => mgrJumpPanel.jumpTo(JUMP_PANEL.ENTRUST, null, { bOpenTongMou: true });
  toTrial();
  start(game);
  game.waitFor(STAGE, 30);
  leave(game);
  game.waitFor('PanelMain', 30);
  game.run(2);
  expect([mgrSelectPartGame.getCurLevel(), mgrSelectPartGame.getEnergyCount()]).toEqual([0, 0]);
  toTrial();
  game.waitFor(STAGE, 30);
  answer(game);
  leave(game);
  game.waitFor('PanelMain', 30);
  game.run(2);
  // A phone below the hub would be paid for its ads a second time.
  expect(game.panels).toEqual(['PanelMain']);
});

test('the page of its suit leads to the trial and back, and a run that was left continues', async () => {
  const game = await enterHub();
  const { mgrSelectPartGame } = game.registry;
  offerAds(game);
  game.openPanel('PanelSuitDetail', { suitIds: [SUIT] });
  declineLottery(game);
  tapTwice(game, 'PanelSuitDetail/cc_buttonGo');
  start(game);
  game.waitFor(STAGE, 30);
  expect(game.panels).not.toContain('PanelSuitDetail');
  answer(game);
  const level = mgrSelectPartGame.getCurLevel();
  expect(level).toBeGreaterThan(0);
  leave(game);

  game.waitFor('PanelSuitDetail', 30);
  declineLottery(game);
  expect(game.panels).not.toContain(STAGE);
  tapTwice(game, 'PanelSuitDetail/cc_buttonGo');
  waitForChoice(game);
  expect([mgrSelectPartGame.getCurLevel(), mgrSelectPartGame.getEnergyCount()]).toEqual([level, 0]);
});

test('a garment of the trial leads there from the outfit of a ranked player, too', async () => {
  const game = await enterHub();
  const [garment] = game.registry.db.get_suit_db(SUIT)!.parts;
  game.openPanel('PanelSuitDetail', { suitIdOrParts: [garment!] });
  declineLottery(game);
  tapTwice(game, 'PanelSuitDetail/cc_buttonGo');
  start(game);
  game.waitFor(STAGE, 30);
  leave(game);
  game.waitFor('PanelMain', 30);
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
});

test('taking a key after a level turns over a card, and the run continues from there', async () => {
  const game = await enterHub();
  const { mgrSelectPartGame, mgrCollect } = game.registry;
  const page = 'PanelUnlockZhuoyun';
  offerAds(game);
  mgrCollect.setCollectRoleIdx(FORTUNE_TELLER);
  game.give(CURRENCY.diamond, 300);
  const diamonds = game.count(CURRENCY.diamond);
  mgrSelectPartGame.recordCurLevel(8);
  game.registry.mgrAlert.openGameLoading(STAGE, { level: 8 });
  answer(game);

  game.waitFor('PanelCollectOverRole');
  tapTwice(game, 'PanelCollectOverRole/cc_buttonBuyUnlock');
  clearRewards(game);
  expect([game.count('zhuoyun_key'), diamonds - game.count(CURRENCY.diamond)]).toEqual([1, 150]);
  closeStory(game);
  game.waitToTap('PanelDialogCard/cc_buttonSure');
  game.run(1);
  expect(game.panels).not.toContain(STAGE);
  tapTwice(game, 'PanelDialogCard/cc_buttonSure');
  press(game, `${page}/cc_buttonGo`);
  waitForChoice(game);
  expect(game.textOf(`${STAGE}/cc_labelLevel`)).toBe(game.registry.db.get_part_select_game_level_db(9)!.name);
});

test('the drawn title is kept for the player, and a bought draw is a new one', async () => {
  const game = await enterHub();
  const { mgrSelectPartGame } = game.registry;
  offerAds(game, 'select_part_game_reselect_level');
  expect(draw(game, 0.99)).toBe(3);
  leavePreview(game);
  expect(draw(game, 0)).toBe(3);
  tapTwice(game, `${PREVIEW}/cc_buttonAd`);
  game.waitToTap(`${PREVIEW}/cc_buttonSelect`);
  leavePreview(game);

  mgrSelectPartGame.tryCostEnergy(1);
  game.give(CURRENCY.diamond, 300);
  const diamonds = game.count(CURRENCY.diamond);
  expect(draw(game, 0, 'cc_buttonBuySelect')).toBe(0);
  expect([diamonds - game.count(CURRENCY.diamond), mgrSelectPartGame.getEnergyCount()]).toEqual([150, 1]);
});

test('an ad for another title that ends after the player has left still gives one', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  offerAds(game, 'select_part_game_reselect_level');
  expect(draw(game, 0)).toBe(0);
  channel.answer('/c/openAdv', () => null);
  game.tap(`${PREVIEW}/cc_buttonAd`);
  game.run(1);
  leavePreview(game);
  channel.endAd();
  expect(draw(game, 0.99)).toBe(3);
});

test('an ad for another title that ends after the trial has begun makes the next one free', async () => {
  const game = await enterHub();
  offerAds(game, 'select_part_game_reselect_level');
  draw(game, 0);
  const ads = holdAds(game);
  game.tap(`${PREVIEW}/cc_buttonAd`);
  press(game, `${PREVIEW}/cc_buttonStart`);
  game.waitFor(STAGE, 30);
  ads.end();
  expect(game.registry.mgrAdv.freeWishes('select_part_game_reselect_level')).toBe(1);
});

wildTaps(PREVIEW);
wildTaps(STAGE);
wildTaps('PanelDialogCard');
