/** The anniversaries: quests of three days win a character, and a walk through the town's history ends with a gift. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { DAY } from '../../src/core/tools/seconds';
import { SAVED } from '../../src/hub/saved';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { fillBall, openFateTest, showResult } from './fateBall';
import type { Game } from './Game';
import { leaveClient } from './helpClient';
import { pressUntil, tapFirst } from './presses';
import { clearRewards, enterHub, tapTwice, wakeDoll } from './services';
import { deliver } from './tailorPlay';
import { client } from './weekDeeds';
import { wildTaps } from './wildTaps';

const CHIP = 'tm_kc_chip';
const ENTRY = 'PanelTwoYearAnniversary';
const QUESTS = 'PanelAnniversarySign1';
const PRESENTS = 'PanelAnniversarySign';
const REVIEW = 'PanelAnniversarReview';
const REVIEW2 = 'PanelAnniversarReview1';
const CHOICE = 'PanelAnniversarReviewRole1';

const comeHome = (earlier?: Game, seconds?: number) => enterHub(earlier, seconds, { withAnniversary: true });
function openEntry(game: Game) {
  game.goTo(JUMP_PANEL.TMKC, ENTRY);
}
function seeList(game: Game) {
  game.waitFor(QUESTS, 20);
  game.tap(`${QUESTS}/cc_buttonClose`);
  game.run(1);
}
/** No button of the hub leads to the first anniversary. */
function openPresents(game: Game) {
  game.openSample('PanelOneYearAnniversary');
  game.run(1);
  game.tap('PanelOneYearAnniversary/cc_buttonGitGo');
  game.waitFor(PRESENTS);
}
/** Walks on until another screen opens. */
function walkOn(game: Game, review: typeof REVIEW | typeof REVIEW2, next: PanelName) {
  pressUntil(game, () => game.panels.includes(next), [`${review}/cc_buttonGo`]);
  game.run(1);
}

test('the first client completes a quest, whose chip waits on the hub and covers neither the answer nor the reward', async () => {
  const game = await comeHome();
  client(game);
  game.waitFor('PanelItemGet');
  leaveClient(game);
  game.waitFor(QUESTS, 20);
  tapTwice(game, `${QUESTS}/cc_buttonReward`);
  clearRewards(game);
  expect([game.count(CHIP), game.textOf(`${QUESTS}/cc_labelTip1`)]).toEqual([1, '已领取']);
  // The list leads from the hub to the next game, which completes the other quest.
  game.tap(`${QUESTS}/cc_buttonGo2`);
  game.run(10);
  expect(game.panels).toEqual(['PanelMain', 'PanelRoleTest']);
  fillBall(game);
  showResult(game);
  expect(game.registry.mgrTwoAnniversary.signDatas[1]?.endQuestIds).toEqual([1, 2]);
});

test('with a tired doll, the quest to play with her leads to skincare, which counts', async () => {
  const game = await comeHome(await comeHome(await comeHome(), DAY), DAY);
  wakeDoll(game);
  game.inside.FileRecord.setData(SAVED.ACCOMPANY_GAME_COUNT, 0);
  game.openSample(QUESTS);
  game.run(1);
  game.tap(`${QUESTS}/cc_buttonType3`);
  game.tap(`${QUESTS}/cc_buttonGo1`);
  game.waitFor('PanelSkincare', 20);
  game.registry.mgrSkincare.finishSkincare();
  expect(game.registry.mgrTwoAnniversary.signDatas[3]?.endQuestIds).toEqual([5]);
});

/** For each day: a game that completes a quest, and the quest of another game that was played before. */
const DAYS: readonly {
  readonly day: 1 | 2 | 3;
  readonly endedBefore: number;
  readonly play: (game: Game) => void;
}[] = [
  {
    day: 1,
    endedBefore: 1,
    play(game) {
      openFateTest(game);
      fillBall(game);
      showResult(game);
    },
  },
  { day: 2, endedBefore: 4, play: (game) => deliver(game, 14) },
  {
    day: 3,
    endedBefore: 6,
    play(game) {
      game.openSample('PanelCollectMain');
      game.registry.mgrSkincare.finishSkincare();
    },
  },
];

test('six quests on three days win a character', async () => {
  let game: Game | undefined;
  for (const { day, endedBefore, play } of DAYS) {
    game = await comeHome(game, DAY);
    // After a night the doll sleeps, and the list waits until she has woken up.
    if (day > 1) game.tapAt(288, 512);
    const { mgrTwoAnniversary } = game.registry;
    expect(mgrTwoAnniversary.tryEndQuest(day, endedBefore)).toBe(true);
    // The list opens by itself on the hub, once for each completed quest, even if the hub has stayed open below the
    // game.
    seeList(game);
    play(game);
    expect(mgrTwoAnniversary.signDatas[day]?.endQuestIds).toHaveLength(2);
    game.run(2);
    expect(game.panels).not.toContain(QUESTS);
    game.playtest.goHome();
    clearRewards(game);
    seeList(game);
    game.run(3);
    expect(game.panels).not.toContain(QUESTS);
  }
  game = await comeHome(game, 60);
  openEntry(game);
  game.tap(`${ENTRY}/cc_buttonGitGo`);
  game.waitFor(QUESTS);
  expect(game.panels).not.toContain(ENTRY);
  // After the reward of one day, the list shows the next day that has one.
  for (const { day } of DAYS) {
    expect(game.find(`${QUESTS}/cc_buttonDjqy`)).toBeNull();
    game.tap(`${QUESTS}/cc_buttonReward`);
    clearRewards(game);
    expect(game.count(CHIP)).toBe(2 * day);
  }
  expect(game.find(`${QUESTS}/cc_buttonReward`)).toBeNull();
  expect(game.registry.mgrGame.isContractUnlock(29)).toBe(true);
  game.tap(`${QUESTS}/cc_buttonDjqy`);
  game.waitFor('PanelCollectRoleDetail', 20);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain', 'PanelCollectRoleDetail']);
  expect(game.find('PanelCollectRoleDetail/cc_buttonOk')).not.toBeNull();
});

test('the second review gives a chip of the chosen character, once', async () => {
  const game = await comeHome();
  openEntry(game);
  game.tap(`${ENTRY}/cc_buttonReviewGo`);
  game.waitFor(REVIEW2);
  walkOn(game, REVIEW2, CHOICE);
  expect(game.find(`${CHOICE}/cc_buttonClose`)).toBeNull();
  // The player does not have the first one in the list yet.
  tapFirst(game, 'cc_buttonItem');
  game.run(0.5);
  game.tap(`${CHOICE}/cc_buttonSure`);
  game.run(2);
  tapTwice(game, `${REVIEW2}/cc_buttonRview`);
  clearRewards(game);
  const { bAnniversaryReward, rewardItemInfo } = game.registry.mgrTwoAnniversary;
  expect([bAnniversaryReward, rewardItemInfo, game.registry.mgrRoleTest.getRoleTestedCount(0)]).toEqual([
    true,
    { itemId: 'pwj_chip', count: 1 },
    1,
  ]);

  const later = await comeHome(game, 60);
  openEntry(later);
  expect(later.textOf(`${ENTRY}/cc_textReviewGo`)).toBe('已领取');
  later.tap(`${ENTRY}/cc_buttonReviewGo`);
  later.run(2);
  expect(later.panels).toContain(ENTRY);
});

test('the first review asks two questions, shows the ranking and gives a garment', async () => {
  const game = await comeHome();
  game.openSample(REVIEW);
  game.run(2);
  walkOn(game, REVIEW, 'PanelAnniversarReviewTime');
  game.tap('PanelAnniversarReviewTime/cc_buttonSure');
  game.run(5);
  walkOn(game, REVIEW, 'PanelAnniversarReviewRole');
  game.tap('PanelAnniversarReviewRole/cc_buttonSure');
  game.run(5);
  walkOn(game, REVIEW, 'PanelAnniversarRank');
  game.tap('PanelAnniversarRank/cc_buttonGo');
  game.run(2);
  const { itemId } = game.registry.db.get_anniversary_reward_db(1)!;
  const owned = game.count(itemId);
  tapTwice(game, `${REVIEW}/cc_buttonRview`);
  clearRewards(game);
  expect([game.count(itemId), game.panels.includes(REVIEW)]).toEqual([owned + 1, false]);
  expect(Object.values(game.registry.mgrPart.partsWear)).toContain(itemId);
  const { mgrAnniversary } = (await comeHome(game, 60)).registry;
  expect([mgrAnniversary.anniversaryEnd, mgrAnniversary.getPlayerQuestionnaireData().length]).toEqual([true, 2]);
});

test("presents for continuing to play: today's are free, those of past days cost diamonds, and four chips win the character", async () => {
  const game = await comeHome();
  game.run(61);
  const coins = game.count(CURRENCY.coin);
  openPresents(game);
  tapTwice(game, `${PRESENTS}/cc_buttonReward`);
  clearRewards(game);
  expect([game.count(CURRENCY.coin), game.find(`${PRESENTS}/cc_buttonReward`)]).toEqual([coins + 300, null]);

  // All three days are over. Five of the diamonds are among the presents of the first day, and 20 among the others.
  const later = await comeHome(game, 3 * DAY);
  later.setCount(CURRENCY.diamond, 60);
  openPresents(later);
  tapTwice(later, `${PRESENTS}/cc_buttonReceive`);
  clearRewards(later);
  expect([later.count(CURRENCY.diamond), later.find(`${PRESENTS}/cc_buttonReceive`)]).toEqual([45, null]);
  for (const day of [2, 3]) {
    later.tap(`${PRESENTS}/cc_buttonType${day}`);
    later.tap(`${PRESENTS}/cc_buttonReceive`);
    clearRewards(later);
  }
  expect([later.count('zou_son_yi_chip'), later.registry.mgrGame.isContractUnlock(21)]).toEqual([4, true]);
  later.waitFor('PanelConcludeacontract', 20);
  expect(later.panels).not.toContain(PRESENTS);
});

for (const panel of [ENTRY, QUESTS, REVIEW2, PRESENTS, REVIEW] as const) wildTaps(panel);
