/** The fate test: six colours, a result that is paid for once, its reward, and the next step towards the character. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PET_STATE } from '../../src/data/constants/collectIds';
import { CURRENCY } from '../../src/tables/items';
import { LOSSES } from '../../tools/ErrorLog';
import { fillBall, openFateTest, showResult } from './fateBall';
import type { Game } from './Game';
import { hubOf } from './onHub';
import { press } from './presses';
import { clearRewards, declineLottery, emptyTable, enterHub, followFinger, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

/** The chips of this character come first. */
const KNIGHT = 32;
/** Its character comes without its jewellery. */
const SUIT = '34';
const FRAGMENT = 'role_test_reward_fragment';
const SUIT_OF_FRAGMENTS = '64';

function takeTest(game: Game) {
  game.playtest.open('PanelRoleTest');
  game.waitFor('PanelRoleTest');
  fillBall(game);
  showResult(game);
}

test('from the hub to a character, her chip and her contract, even on the next day', async () => {
  const game = await enterHub();
  const { mgrRoleTest, mgrGame } = game.registry;
  openFateTest(game);

  fillBall(game);
  showResult(game);
  expect(clearRewards(game)).toEqual([expect.stringContaining('碎片')]);
  expect([mgrRoleTest.getRoleTestedCount(KNIGHT), mgrRoleTest.getRoleTestedCount(5)]).toEqual([1, 1]);
  expect(mgrGame.isContractUnlock(5)).toBe(true);

  game.tap('PanelRoleTestOver/cc_buttonOk');
  press(game, 'PanelRoleTest/cc_buttonClose');
  game.run(3);
  expect(game.panels.at(-1)).toBe('PanelRoleTestPreview');
  game.tap('PanelRoleTestPreview/cc_buttonClose');
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);

  const nextDay = await enterHub(game, DAY);
  takeTest(nextDay);
  clearRewards(nextDay);
  expect(nextDay.registry.mgrRoleTest.getRoleTestedCount(KNIGHT)).toBe(2);
  nextDay.tap('PanelRoleTestOver/cc_buttonContract');
  press(nextDay, 'PanelDialog/cc_buttonYes');
  followFinger(nextDay);
  expect([nextDay.registry.mgrGame.contractIndex, nextDay.panels.includes('PanelRoleTestOver')]).toEqual([5, false]);
});

test('diamonds are taken once, and never for a ball without an answer', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 250);
  const purse = watchPurse(game);
  game.playtest.open('PanelRoleTest');
  game.waitFor('PanelRoleTest');
  fillBall(game, [4, 4, 4, 4, 4, 4]);
  const refill = emptyTable(game.registry.db.get_role_test_map());
  game.tap('PanelRoleTest/cc_buttonBuy');
  game.run(1);
  expect(purse().diamonds).toBe(0);

  refill();
  tapTwice(game, 'PanelRoleTest/cc_buttonBuy');
  game.waitFor('PanelRoleTestOver', 40);
  expect(purse().diamonds).toBe(-100);
  game.run(3);
  clearRewards(game);
  game.tap('PanelRoleTestOver/cc_buttonPetCall');
  game.until(() => game.panels.at(-1) === 'PanelMain', 90);
  const { mgrPet, mgrGame } = game.registry;
  expect(mgrPet.getPetState(mgrGame.contractIndex!)).toBe(PET_STATE.SHOW);
});

test("the suit's page leads to its fragments; the fourth completes the suit, and the doll puts it on", async () => {
  const game = await enterHub();
  const { mgrRoleTest, mgrPart, db } = game.registry;
  game.give(FRAGMENT, 3);
  game.openPanel('PanelSuitDetail', { suitIdOrParts: SUIT_OF_FRAGMENTS });
  declineLottery(game);
  game.tap('PanelSuitDetail/cc_buttonGo');
  game.waitFor('PanelRoleTest', 40);
  fillBall(game);
  game.tap('PanelRoleTest/cc_buttonAdv');
  game.waitFor('PanelRoleTestOver', 40);
  // The show in which the doll puts it on does not wait for files.
  expect(game.isLoaded(db.get_effect_db('e_tgz_lizi_02')!.res)).toBe(true);
  // The gift appears after the player has read the result. It interrupts nothing that could be started before.
  game.run(1);
  expect(game.find('PanelRoleTestOver/cc_buttonOk')).toBeNull();
  game.waitToTap('PanelRoleTestSuitReward/cc_buttonToUnlock');
  expect(mgrRoleTest.roleTestRewardParts.map((part) => game.count(part))).toEqual([1, 1, 1, 1, 1]);
  game.setConnection(() => ({ delay: 0.3 }));
  tapTwice(game, 'PanelRoleTestSuitReward/cc_buttonToUnlock');
  game.until(() => !game.panels.includes('PanelRoleTestOver'), 40);
  game.waitFor('PanelMain');
  const hub = hubOf(game);
  for (const worn of [mgrPart.partsWear, hub.home.avatar!.getWearParts()]) {
    expect(Object.values(worn)).toEqual(expect.arrayContaining([...mgrRoleTest.roleTestRewardParts]));
  }
  expect(game.count(FRAGMENT)).toBe(4);
});

test('a ceremony that starts above the hall leads home, even for a player who collects a suit', async () => {
  const game = await enterHub();
  const { mgrRoleTest, mgrCollect, mgrGame } = game.registry;
  mgrRoleTest.addRoleTestedCount(5);
  game.tap('PanelMain/cc_buttonRoleTest');
  game.waitFor('PanelRoleTestPreview');
  mgrCollect.setCollectSuitId(SUIT_OF_FRAGMENTS);
  press(game, 'PanelRoleTestPreview/cc_nodeRoleTest');
  game.waitFor('PanelRoleTest');
  fillBall(game);
  showResult(game);
  press(game, 'PanelRoleTestSuitReward/cc_buttonOk');
  game.run(1);
  game.tap('PanelRoleTestOver/cc_buttonContract');
  press(game, 'PanelDialog/cc_buttonYes');
  followFinger(game);
  // First she sees her new friend.
  game.waitFor('PanelMain');
  expect([mgrGame.contractIndex, game.panels]).toEqual([5, ['PanelMain']]);
});

test('a player who collects a suit gets one of its parts, and is led back to it', async () => {
  const game = await enterHub();
  const { mgrCollect, db } = game.registry;
  mgrCollect.setCollectSuitId(SUIT);
  const held = () => db.get_suit_db(SUIT)!.parts.filter((part) => game.count(part) > 0).length;
  const before = held();
  takeTest(game);
  game.waitFor('PanelItemGet', 40);
  clearRewards(game);
  expect(held()).toBe(before + 1);
  game.tap('PanelRoleTestOver/cc_buttonClose');
  game.waitFor('PanelSuitDetail');
  game.run(1);
  expect(game.panels).not.toContain('PanelRoleTestOver');
});

test('without a connection the result leads home', async () => {
  const game = await enterHub();
  game.openSample('PanelRoleTestOver');
  game.run(6);
  clearRewards(game);
  game.errors.allow(...LOSSES);
  game.setConnection((url) => (url.endsWith('/PanelMain.json') ? {} : { failure: 0 }));
  press(game, 'PanelRoleTestOver/cc_buttonClose', 'PanelReconnectDialog/cc_buttonYes', 'wayBack');
  game.run(5);
  expect(game.panels).toEqual(['PanelMain']);
});

wildTaps('PanelRoleTestPreview');
wildTaps('PanelRoleTest');
wildTaps('PanelRoleTestOver');
