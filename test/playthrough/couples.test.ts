/** The partner test: three symbols, a show of two friends, a heart, a chip, and an entry in the book. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { holdAds } from './channel';
import type { Game } from './Game';
import { tapSign } from './guideSigns';
import { press, turnBack } from './presses';
import { beginDailyQuest, clearRewards, emptyTable, enterHub, holdChannel, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

/** The fairy whose chips the test gives. */
const FAIRY = 0;

function enterPreview(game: Game) {
  game.goTo(JUMP_PANEL.CP_TEST, 'PanelCpTestPreview');
}
/** Chooses one symbol of each row. */
function pick(game: Game, ...symbols: readonly number[]) {
  press(game, ...symbols.map((symbol) => `PanelCpTest/cc_button${symbol}`));
  game.waitToTap('PanelCpTest/cc_buttonOk');
}
/** Watches the show to its end, and closes what follows. Returns what it says about the reward. */
function watch(game: Game) {
  press(game, 'PanelCpOver/cc_buttonOk');
  game.waitFor('PanelItemGet');
  const words = game.textOf('PanelItemGet/cc_labelDesc');
  game.run(2);
  game.tap('PanelItemGet/cc_buttonOk');
  game.waitFor('PanelCpTestPreview');
  return words;
}

test('the last chip says that its fairy can be called now', async () => {
  const game = await enterHub();
  enterPreview(game);
  for (const words of ['', '', '碎片已集齐，能在【更换娃娃】缔结契约啦']) {
    game.run(1);
    game.tap('PanelCpTestPreview/cc_buttonRandom');
    game.waitFor('PanelCpTest', 20);
    pick(game, 0, 3, 6);
    game.tap('PanelCpTest/cc_buttonOk');
    expect(watch(game)).toBe(words);
  }
});

test('who turns back on the way to the nails can try again', async () => {
  const game = await enterHub();
  for (let heart = 0; heart < 3; heart++) game.registry.mgrCp.addTestCount();
  enterPreview(game);
  game.run(1);
  game.setConnection(() => ({ failure: 0 }));
  game.tap('PanelCpTestPreview/cc_spriteManicure');
  turnBack(game);
  game.setConnection(() => ({}));
  press(game, 'PanelCpTestPreview/cc_spriteManicure');
  game.waitFor('PanelManicurePreview', 20);
});

test('a partner and a pair come, and are still in the book on the next day', async () => {
  const game = await enterHub();
  const { mgrCp, mgrRoleTest } = game.registry;
  const isQuestDone = beginDailyQuest(game, '1204');
  enterPreview(game);

  game.tap('PanelCpTestPreview/cc_buttonRandom');
  game.waitFor('PanelCpTest', 20);
  pick(game, 0, 3, 6);
  // A second press during the ad neither requests another one nor counts twice.
  tapTwice(game, 'PanelCpTest/cc_buttonOk');
  game.until(() => mgrCp.getTestCount() === 1, 20);
  game.run(6);
  // Nobody leaves during the show, which waits for a player who looks at something else.
  game.layAside(60);
  game.tap('PanelCpTest/cc_buttonClose');
  game.run(1);
  expect(game.panels).toContain('PanelCpTest');
  watch(game);
  expect(isQuestDone()).toBe(true);
  expect([mgrCp.isNpcLock(2), mgrRoleTest.getRoleTestedCount(FAIRY), mgrCp.getTestCount()]).toEqual([false, 1, 1]);

  game.tap('PanelCpTestPreview/cc_buttonFixed');
  game.waitFor('PanelCpTest', 20);
  pick(game, 1, 4, 6);
  game.tap('PanelCpTest/cc_buttonOk');
  watch(game);

  const nextDay = await enterHub(game, DAY);
  enterPreview(nextDay);
  nextDay.tap('PanelCpTestPreview/cc_buttonCpBooks');
  nextDay.waitFor('PanelCpBooks');
  const isLocked = (page: string, id: number) =>
    nextDay.find(`PanelCpBooks/cc_content${page}`)?.getChildByName(`${id}`)?.getChildByName('lock')?.visible;
  expect([isLocked('Npc', 2), isLocked('Npc', 1)]).toEqual([false, true]);
  nextDay.tap('PanelCpBooks/cc_toggleCp');
  nextDay.run(1);
  expect([isLocked('Cp', 1), isLocked('Cp', 0)]).toEqual([false, true]);
  expect(nextDay.registry.mgrCp.getTestCount()).toBe(2);
});

test('a partner whose ad ends during another show comes the next time', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_adv_cost: 1 });
  game.give(CURRENCY.diamond, 1000);
  const ads = holdAds(game);
  game.openSample('PanelCpTest');
  pick(game, 0, 3, 6);
  game.tap('PanelCpTest/cc_buttonOk');
  game.playtest.closeAllBut('PanelMain');
  game.openSample('PanelCpTest');
  pick(game, 1, 4, 7);
  game.tap('PanelCpTest/cc_buttonCost');
  game.run(6);
  ads.end();
  game.waitFor('PanelCpOver', 40);
  game.playtest.closeAllBut('PanelMain');
  game.openSample('PanelCpTest');
  game.waitFor('PanelCpOver', 40);
});

test('diamonds are taken once, and only if somebody comes', async () => {
  const game = await enterHub();
  const { mgrCp } = game.registry;
  game.playtest.setParameters({ b_show_adv_cost: 1 });
  game.give(CURRENCY.diamond, 1000);
  const purse = watchPurse(game);
  const play = () => {
    game.openSample('PanelCpTest');
    pick(game, 0, 3, 6);
    tapTwice(game, 'PanelCpTest/cc_buttonCost');
    game.run(1);
  };

  const refill = emptyTable(game.registry.db.get_cp_test_map());
  play();
  expect([purse().diamonds, mgrCp.getTestCount()]).toEqual([0, 0]);
  game.tap('PanelCpTest/cc_buttonClose');
  game.run(1);

  refill();
  play();
  expect([purse().diamonds, mgrCp.getTestCount()]).toEqual([-100, 1]);
});

test('a partner who was given up before the payment is seen as soon as her files have arrived', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_adv_cost: 1 });
  game.give(CURRENCY.diamond, 1000);
  game.openSample('PanelCpTest');
  pick(game, 0, 3, 6);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  const answerLater = holdChannel(game);
  game.tap('PanelCpTest/cc_buttonOk');
  turnBack(game);
  game.setConnection(() => ({ delay: 3 }));
  press(game, 'PanelCpTest/cc_buttonCost');
  game.waitToTap('PanelCpTest/cc_buttonClose', 60);
  // The show takes eight seconds.
  game.run(6);
  expect(game.panels).not.toContain('PanelCpOver');
  game.waitFor('PanelCpOver');
  answerLater();
});

test('a player who pays while an ad is loading gets the next test free, and its button disappears at once', async () => {
  const game = await enterHub();
  const { mgrCp } = game.registry;
  game.playtest.setParameters({ b_show_adv_cost: 1 });
  game.give(CURRENCY.diamond, 1000);
  const askForAd = () => {
    game.openSample('PanelCpTest');
    pick(game, 0, 3, 6);
    game.tap('PanelCpTest/cc_buttonOk');
  };
  const answerLater = holdChannel(game);
  askForAd();
  press(game, 'PanelCpTest/cc_buttonCost');
  answerLater();
  game.waitFor('PanelCpOver', 30);
  game.playtest.closeAllBut('PanelMain');

  holdChannel(game);
  askForAd();
  game.run(1);
  expect([mgrCp.getTestCount(), game.find('PanelCpTest/cc_buttonOk')]).toEqual([2, null]);
});

test('every act finds its clips, props and effects, and may end at any time', async () => {
  const game = await enterHub();
  for (const [kind, count] of [
    ['partner', 6],
    ['pair', 9],
  ] as const) {
    for (let act = 0; act < count; act++) {
      game.openSample('PanelCpTest');
      game.playtest.playAct(kind, act % 4, act);
      // Some end in the middle of the show, others after it.
      game.run(5 + 2 * (act % 5));
      for (const panel of ['PanelCpOver', 'PanelCpTest'] as const) game.playtest.close(panel);
      game.run(0.5);
    }
  }
});

test('a quest of the new year gives a gesture, once', async () => {
  const game = await enterHub();
  game.openSample('PanelCpNewYearQuest');
  game.run(1);
  game.inside.models.mGoal.commit('CP_TEST');
  game.run(0.5);
  tapTwice(game, 'PanelCpNewYearQuest/cc_buttonReceive');
  game.run(1);
  expect(game.count('cp_new_year_anim1')).toBe(1);

  const nextDay = await enterHub(game, DAY);
  nextDay.openSample('PanelCpNewYearQuest');
  nextDay.run(1);
  expect([nextDay.count('cp_new_year_anim1'), nextDay.find('PanelCpNewYearQuest/cc_buttonReceive')]).toEqual([1, null]);
  expect(nextDay.find('PanelCpNewYearQuest/cc_nodeReceived')).not.toBeNull();
});

test('the fairy explains the test once', async () => {
  const game = await enterHub();
  const { mgrGuide } = game.registry;
  const open = () => {
    game.openSample('PanelCpTest');
    game.run(0.5);
  };
  game.playtest.allowGuides();
  game.run(2);
  clearRewards(game);
  open();
  expect(mgrGuide.getCurGuideId()).toBe('ENTER_CP_TEST');
  // The player does what the guide shows until it shows nothing more, and then chooses.
  for (let idle = 0; idle < 4; idle++) {
    if (tapSign(game)) idle = 0;
    game.run(1);
  }
  game.tap('PanelCpTest/cc_button1');
  game.run(2);
  expect([mgrGuide.isGuiding, mgrGuide.isGuided('ENTER_CP_TEST')]).toEqual([false, true]);

  game.tap('PanelCpTest/cc_buttonClose');
  game.run(1);
  open();
  expect(mgrGuide.isGuiding).toBe(false);
});

wildTaps('PanelCpTestPreview');
wildTaps('PanelCpTest');
