/**
 * The dream test: a dream of feelings brings the rabbit piece by piece, one of guardians a balloon that the doll
 * carries home.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { CURRENCY } from '../../src/tables/items';
import { holdAds } from './channel';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { emptyTable, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const HALL = 'PanelRoleTestPreview';
const RESULT = 'PanelDreamTestResult';
const UNLOCK = `${RESULT}/cc_buttonAdvUnlock`;
const REWARD = 'PanelDreamTestReward';
const PRINTS = 'PanelDreamTestPrinting';
const RABBIT = 6;
/** It asks for one fortune telling, of whatever kind. */
const FORTUNE_QUEST = '8108';

function enterHall(game: Game) {
  press(game, 'PanelMain/cc_buttonRoleTest');
  game.waitFor(HALL);
}
/** Answers the three questions, by the numbers of the buttons. */
function dream(game: Game, panel: 'PanelDreamTest' | 'PanelDreamTest1', ...answers: readonly number[]) {
  game.waitFor(panel, 20);
  for (const [step, answer] of answers.entries()) {
    pressTwice(game, `${panel}/cc_buttonStep${step + 1}${answer}`);
  }
  game.waitFor(RESULT, 20);
  game.run(1);
}

test('four dreams of feelings from the hall bring the rabbit home', async () => {
  const chips = (of: Game) => of.count('beautiful_rabbit_chip');
  const dreamOnce = (of: Game) => {
    press(of, `${HALL}/cc_nodeDreamTest`);
    dream(of, 'PanelDreamTest1', 1, 2, 3);
    expect(of.textOf(`${RESULT}/cc_labelTitle`)).toBe('看看这里遗留着谁的心情？');
    of.tap(UNLOCK);
    press(of, `${RESULT}/cc_buttonOk`);
    of.waitFor('PanelBeautifulRabbit', 20);
  };
  const today = await enterHub();
  const { mQuest } = today.inside.models;
  mQuest.accept(FORTUNE_QUEST);
  enterHall(today);
  for (const piece of [1, 2]) {
    dreamOnce(today);
    expect(chips(today)).toBe(piece);
    tapTwice(today, 'PanelBeautifulRabbit/cc_buttonOk');
    today.run(1);
    expect(today.panels.at(-1)).toBe(HALL);
  }
  expect(mQuest.isCommitable(FORTUNE_QUEST)).toBe(true);

  // After half an hour the doll would be asleep.
  const game = await enterHub(today, 600);
  enterHall(game);
  dreamOnce(game);
  game.tap('PanelBeautifulRabbit/cc_buttonOk');
  dreamOnce(game);
  expect(chips(game)).toBe(4);
  tapTwice(game, 'PanelBeautifulRabbit/cc_buttonUnlock');
  game.until(() => game.panels.at(-1) === 'PanelMain', 60);
  game.run(1);
  expect([game.panels, game.registry.mgrPet.isShow('tuzi')]).toEqual([['PanelMain'], true]);

  // A player who has the rabbit gets no more pieces, and returns to the screen before.
  enterHall(game);
  press(game, `${HALL}/cc_nodeDreamTest`);
  dream(game, 'PanelDreamTest1', 4, 4, 4);
  game.tap(UNLOCK);
  press(game, `${RESULT}/cc_buttonOk`);
  game.run(1);
  expect([game.panels.at(-1), chips(game)]).toEqual([HALL, 4]);
});

test('a pet page leads into the dream, and the way back leads there again', async () => {
  const game = await enterHub();
  game.registry.mgrJumpPanel.tryAlertJumpToUnlockPet(RABBIT);
  press(game, 'PanelDreamTest1/cc_buttonClose');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test("a guardian lights a print, and her balloons come home in the doll's hand", async () => {
  const dreamOfGuardian = (of: Game) => {
    of.registry.mgrAlert.openGameLoading(HALL, { bDream: true });
    dream(of, 'PanelDreamTest', 1, 1, 1);
  };
  const held = ({ registry }: Game) => registry.mgrPart.partsWear[PART_TYPE.heldInHand];
  const takeBalloon = (of: Game) => {
    of.waitFor(REWARD, 20);
    tapTwice(of, `${REWARD}/cc_buttonReward`);
    of.until(() => of.panels.at(-1) === 'PanelMain', 40);
    of.run(2);
    expect(of.panels).toEqual(['PanelMain']);
  };
  const game = await enterHub();
  const { mgrRoleTest, db } = game.registry;
  const balloons = db.get_dream_printing_db(1)!.rewardPartIds;
  game.give(CURRENCY.diamond, 400);
  const purse = watchPurse(game);

  dreamOfGuardian(game);
  tapTwice(game, `${RESULT}/cc_buttonBuyUnlock`);
  press(game, `${RESULT}/cc_buttonOk`);
  game.waitFor(PRINTS, 20);
  expect(mgrRoleTest.checkIfPrintingLighted(1)).toBe(true);
  press(game, `${PRINTS}/cc_buttonOk`);
  takeBalloon(game);
  expect(purse().diamonds).toBe(-150);
  const first = held(game)!;
  expect(balloons).toContain(first);

  const nextDay = await enterHub(game, DAY);
  expect(held(nextDay)).toBe(first);
  dreamOfGuardian(nextDay);
  nextDay.tap(UNLOCK);
  press(nextDay, `${RESULT}/cc_buttonGetReward`);
  takeBalloon(nextDay);
  expect([first, held(nextDay)].sort()).toEqual([...balloons].sort());

  // Both have been won now.
  dreamOfGuardian(nextDay);
  nextDay.tap(UNLOCK);
  nextDay.waitToTap(`${RESULT}/cc_buttonOk`);
  expect([nextDay.find(`${RESULT}/cc_buttonGetReward`), nextDay.find(`${RESULT}/cc_nodeBubble`)]).toEqual([null, null]);
  nextDay.tap(`${RESULT}/cc_buttonOk`);
  nextDay.run(1);
  expect(nextDay.panels.at(-1)).toBe(HALL);
});

test('an ad that ends after the player has left still shows who is waiting', async () => {
  const game = await enterHub();
  const ads = holdAds(game);
  game.openPanel(RESULT, { resultArr: [2, 7] });
  press(game, UNLOCK);
  game.run(1);
  game.tap(`${RESULT}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
  ads.end();
  game.waitToTap(`${RESULT}/cc_buttonOk`);
  expect(game.textOf(`${RESULT}/cc_labelTitleRoleName`)).toMatch(/^梦境-./);
});

test('a dream that is not finished costs nothing', async () => {
  const game = await enterHub();
  emptyTable(game.registry.db.get_dream_test_result_db_map());
  game.openPanel(RESULT, { resultArr: [1, 4] });
  const found = ['buttonBuyUnlock', 'buttonAdvUnlock'].map((name) => game.find(`${RESULT}/cc_${name}`));
  expect(found).toEqual([null, null]);
  game.tap(`${RESULT}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

wildTaps('PanelDreamTest');
wildTaps('PanelDreamTest1');
wildTaps('PanelDreamTestResult');
wildTaps('PanelDreamTestPrinting');
