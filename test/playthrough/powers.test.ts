/**
 * Fire and water: from the fate test to a ceremony with the power, which is still there the next day; and the trials.
 */
import { expect, test, vi } from 'vitest';
import type { ContextOf } from '../../src/contracts/panels';
import { POWER, type Power } from '../../src/contracts/shared';
import { DAY } from '../../src/core/tools/seconds';
import { holdAds } from './channel';
import { fillBall, openFateTest, showResult } from './fateBall';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, followFinger, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CONTRACT = 'PanelPowerTestContract';
const OFFER = 'PanelAdvAndOtherDialog';
const WATER = 'PanelPowerTestWater';
const SIGNS = [1, 2, 3, 4, 5].map((number) => `power_test_water${number}`);

const hasPower = (game: Game, idx: number, power: Power) => game.registry.mgrPowerTest.hasRolePower(idx, power);
const powerParts = (game: Game, power: Power) => game.registry.db.get_power_test_db(power)!.parts;

function openContract(game: Game, context: ContextOf<typeof CONTRACT>) {
  game.openPanel(CONTRACT, context);
  game.run(1);
}
/** Asks for the upgrade of the chosen character, and accepts the ad. */
function upgrade(game: Game) {
  game.tap(`${CONTRACT}/cc_buttonUpContract`);
  game.waitFor(OFFER);
  tapTwice(game, `${OFFER}/cc_buttonAdv`);
}
/** Taps a character in the list whom the player already has. */
function choose(game: Game, idx: number) {
  const { name } = game.registry.db.get_role_contract_db(idx)!;
  const entry = game.targets.find(({ node, path }) => {
    const label = node.parent?.getChildByName('cc_labelName') as { text?: string } | null | undefined;
    return path.startsWith(CONTRACT) && label?.text === name;
  });
  if (!entry) throw new Error(`${name} is not visible`);
  game.tap(entry.node);
}

test.each([
  { element: 'fire', power: POWER.fire, messenger: 101, bottles: [2, 2, 1, 3, 4, 5], button: 'cc_buttonUpFire' },
  { element: 'water', power: POWER.water, messenger: 102, bottles: [3, 3, 1, 2, 4, 5], button: 'cc_buttonUpWater' },
])('the fate test brings the messenger of $element, whose power the doll keeps', async (row) => {
  const { power, messenger, bottles, button } = row;
  const game = await enterHub();
  const { mgrRoleTest, mgrGame, mgrPart } = game.registry;
  openFateTest(game);
  fillBall(game, bottles);
  showResult(game);
  clearRewards(game);
  expect(mgrRoleTest.getRoleTestedCount(messenger)).toBe(1);

  game.tap(`PanelRoleTestOver/${button}`);
  game.waitFor(CONTRACT);
  game.run(1);
  const heroine = mgrGame.contractIndex!;
  upgrade(game);
  followFinger(game);
  expect([mgrGame.contractIndex, mgrGame.curRolePowerId, mgrRoleTest.getRoleTestedCount(messenger)]).toEqual([
    heroine,
    power,
    0,
  ]);
  expect(game.panels).toEqual(['PanelMain']);
  expect(Object.values(mgrPart.partsWear)).toEqual(expect.arrayContaining([...powerParts(game, power)]));

  const nextDay = await enterHub(game, DAY);
  expect([nextDay.registry.mgrGame.curRolePowerId, hasPower(nextDay, heroine, power)]).toEqual([power, true]);
  expect(Object.values(nextDay.registry.mgrPart.partsWear)).toEqual(
    expect.arrayContaining([...powerParts(nextDay, power)]),
  );
});

test('only unlocked characters get a power, and a player who has left during the ad finds it paid for', async () => {
  const game = await enterHub();
  const { mgrGame, db } = game.registry;
  const locked = 3;
  const unlocked = 2;
  mgrGame.contractUnlock(unlocked);
  openContract(game, { powerId: POWER.water });
  choose(game, locked);
  game.tap(`${CONTRACT}/cc_buttonUpContract`);
  game.run(1);
  expect(game.playtest.isOpen(OFFER)).toBe(false);

  choose(game, unlocked);
  game.tap(`${CONTRACT}/cc_buttonUpContract`);
  game.waitFor(OFFER);
  expect(game.textOf(`${OFFER}/cc_descLabel`)).toBe(
    `确定让【${db.get_role_contract_db(unlocked)!.name}】登场，并升级水契约吗？`,
  );
  const ads = holdAds(game);
  game.tap(`${OFFER}/cc_buttonAdv`);
  game.run(1);
  game.playtest.close(CONTRACT);
  ads.end();
  expect([hasPower(game, unlocked, POWER.water), mgrGame.contractIndex === unlocked]).toEqual([true, false]);

  // Now the character comes without another ad.
  openContract(game, { powerId: POWER.water });
  choose(game, unlocked);
  tapTwice(game, `${CONTRACT}/cc_buttonPowerContract`);
  followFinger(game);
  expect([mgrGame.contractIndex, mgrGame.curRolePowerId]).toEqual([unlocked, POWER.water]);
});

test("an ad that ends in somebody else's ceremony still gives its power", async () => {
  const game = await enterHub();
  const { mgrGame, mgrPowerTest } = game.registry;
  const heroine = mgrGame.contractIndex!;
  const fiery = 2;
  mgrGame.contractUnlock(fiery);
  mgrPowerTest.setRolePower(fiery, POWER.fire);
  openContract(game, { powerId: POWER.fire });
  const ads = holdAds(game);
  upgrade(game);
  game.run(1);
  choose(game, fiery);
  game.tap(`${CONTRACT}/cc_buttonPowerContract`);
  game.run(1);
  ads.end();
  followFinger(game);
  expect([hasPower(game, heroine, POWER.fire), mgrGame.contractIndex]).toEqual([true, fiery]);
});

test('the welfare gives fire for four ads, even to a player who leaves without a ceremony', async () => {
  const game = await enterHub();
  const { mgrWelfare, mgrGame } = game.registry;
  let ads = 2;
  const change = (count: number) => {
    ads = count;
    game.inside._G.sendMsg('WELFARE_ADV_COUNT_CHANGE', 'fire');
  };
  Object.assign(mgrWelfare, { getFireAdvCount: () => ads, resetFireAdvCount: () => change(0) });
  openContract(game, { powerId: POWER.fire, bWelfare: true });
  expect(game.textOf(`${CONTRACT}/cc_labelAdProgress`)).toBe('2/4');
  change(4);
  game.waitToTap(`${CONTRACT}/cc_buttonPowerContract`);
  game.tap(`${CONTRACT}/cc_buttonClose`);
  game.run(1);
  expect([ads, hasPower(game, mgrGame.contractIndex!, POWER.fire)]).toEqual([0, true]);

  // This character has it now, so another one gets it.
  mgrGame.contractUnlock(5);
  openContract(game, { powerId: POWER.fire, bWelfare: true });
  ads = 4;
  game.tap(`${CONTRACT}/cc_buttonClose`);
  game.run(1);
  expect([ads, hasPower(game, 5, POWER.fire)]).toEqual([0, true]);
});

test('the water trial gives the chosen drop once, and one of each leads to the contract', async () => {
  const game = await enterHub();
  const { mgrPowerTest } = game.registry;
  for (const [index, count] of [2, 1, 0, 1, 3].entries()) if (count) game.give(SIGNS[index]!, count);
  game.registry.mgrPanel.openPanel(WATER);
  press(game, `${WATER}/cc_buttonUpContract`, 'PanelDialog/cc_buttonYes');
  game.run(1);

  // Nothing in the game counts the quests, so the test does.
  let done = 4;
  mgrPowerTest.getCommitCount = () => done;
  mgrPowerTest.resetCommitCount = () => {
    done = 0;
  };
  const draw = vi.spyOn(mgrPowerTest, 'randomQuest');
  game.tap(`${WATER}/cc_buttonReward`);
  game.waitFor('PanelPowerTestWaterReward');
  tapTwice(game, 'PanelPowerTestWaterReward/cc_buttonSure');
  clearRewards(game);
  expect(SIGNS.map((sign) => game.count(sign))).toEqual([2, 1, 1, 1, 3]);
  expect([done, draw.mock.calls]).toEqual([0, [[POWER.water]]]);

  game.tap(`${WATER}/cc_buttonUpContract`);
  game.waitFor(CONTRACT);
  expect(SIGNS.map((sign) => game.count(sign))).toEqual([2, 1, 1, 1, 3]);
});

test('a new drop flies to its place, and the path continues', async () => {
  const game = await enterHub();
  game.give(SIGNS[1]!, 3);
  game.registry.mgrAlert.openPanelLoading('PanelPowerTestWaterItemGet', {
    itemInfo: [{ itemId: SIGNS[1]!, count: 3 }],
  });
  game.waitToTap('PanelPowerTestWaterItemGet/cc_buttonSure');
  const place = game.find('PanelPowerTestWaterItemGet/cc_imageIcon2')!;
  expect(place.gray).toBe(true);
  game.run(1);
  tapTwice(game, 'PanelPowerTestWaterItemGet/cc_buttonSure');
  game.run(1);
  expect(place.gray).toBe(false);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the characters who have passed lead to the fire trial, and the trial to the contract', async () => {
  const game = await enterHub();
  game.playtest.open('PanelPowerTestPastRole');
  press(game, 'PanelPowerTestPastRole/cc_buttonOk');
  game.waitFor('PanelPowerTest');
  expect(game.panels).toEqual(['PanelMain', 'PanelPowerTest']);
  game.tap('PanelPowerTest/cc_buttonUpContract');
  game.waitFor(CONTRACT);
});

wildTaps(CONTRACT);
wildTaps('PanelPowerTest');
wildTaps(WATER);
