/** Gifts for watching ads: the welfare, and the compensation for lost saves in both forms. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PET_STATE } from '../../src/data/constants/collectIds';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { enterHub, tapThrough, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const WELFARE = 'PanelWelfare';
const PET = 'PanelWelfarePet';
const TASKS = 'PanelCompensate';
const CHANNEL = 'PanelCompensateKS';
const NING_HENG = 12;

/** Watches this many ads. A second tap would press whatever replaces the button. */
function watch(game: Game, button: string, count: number) {
  for (let ad = 0; ad < count; ad++) {
    press(game, button);
    game.run(6);
  }
}
const close = (game: Game, panel: 'PanelDialog' | 'PanelItemGet') => {
  game.waitFor(panel);
  game.playtest.close(panel);
  game.run(1);
};

test('four ads bring the deer, five a new character, even across a restart', async () => {
  let game = await enterHub();
  game.openSample(WELFARE);
  game.run(1);
  watch(game, `${WELFARE}/cc_buttonPetAdv`, 2);
  watch(game, `${WELFARE}/cc_buttonNingHengAdv`, 5);
  expect(game.find(`${WELFARE}/cc_buttonNingHengContract`)).not.toBeNull();

  game = await enterHub(game, DAY);
  game.openSample(WELFARE);
  game.run(1);
  expect(game.textOf(`${WELFARE}/cc_labelPetAdvProgress`)).toBe('2/4');
  watch(game, `${WELFARE}/cc_buttonPetAdv`, 2);
  pressTwice(game, `${PET}/cc_buttonShow`);
  pressTwice(game, 'PanelDialog/cc_buttonYes');
  const { mgrPet, mgrGame, mgrWelfare } = game.registry;
  expect([mgrPet.getPetState(mgrGame.contractIndex!), mgrWelfare.getPetAdvCount()]).toEqual([PET_STATE.SHOW, 0]);
  tapThrough(game);

  game.openSample(WELFARE);
  game.run(1);
  game.tap(`${WELFARE}/cc_buttonNingHengContract`);
  pressTwice(game, 'PanelDialog/cc_buttonYes');
  tapThrough(game);
  expect(game.registry.mgrGame.contractIndex).toBe(NING_HENG);
});

test('a page that closes after the last ad leads on from there, without another one', async () => {
  let game = await enterHub();
  game.openSample(WELFARE);
  game.run(1);
  watch(game, `${WELFARE}/cc_buttonPetAdv`, 4);
  game = await enterHub(game, DAY);
  game.openSample(WELFARE);
  game.run(1);
  watch(game, `${WELFARE}/cc_buttonFireAdv`, 4);

  game = await enterHub(game, DAY);
  game.openSample(WELFARE);
  game.run(1);
  press(game, `${WELFARE}/cc_buttonFireContract`);
  game.waitFor('PanelPowerTestContract');
  expect(game.find('PanelPowerTestContract/cc_buttonPowerContract')).not.toBeNull();
  game.playtest.close('PanelPowerTestContract');
  game.run(1);
  press(game, `${WELFARE}/cc_buttonPetCall`);
  game.waitFor(PET);
  expect(game.find(`${PET}/cc_buttonShow`)).not.toBeNull();
});

test('a player who leaves after the fourth ad still gets the deer', async () => {
  const game = await enterHub();
  const { mgrPet, mgrGame, mgrWelfare } = game.registry;
  game.openSample(PET);
  game.run(3);
  watch(game, `${PET}/cc_buttonAdvGet`, 4);
  game.tap(`${PET}/cc_buttonClose`);
  game.run(1);
  expect([mgrPet.getPetState(mgrGame.contractIndex!), mgrWelfare.getPetAdvCount()]).toEqual([PET_STATE.HIDE, 0]);

  // The next character gets it without ads, here as on the deer's own page.
  mgrGame.contractUnlock(NING_HENG);
  mgrGame.contractIndex = NING_HENG;
  game.openSample(PET);
  game.run(3);
  expect(game.find(`${PET}/cc_buttonAdvGet`)).toBeNull();
  expect(game.find(`${PET}/cc_buttonShow`)).not.toBeNull();
});

test('each task of the compensation pays once, and all four a last gift', async () => {
  let game = await enterHub();
  game.openSample(TASKS);
  game.run(1);
  tapTwice(game, `${TASKS}/cc_buttonToGo`);
  close(game, 'PanelDialog');
  for (const [task, ads] of [5, 3, 3, 3].entries()) watch(game, `${TASKS}/cc_buttonAd${task + 1}`, ads);
  for (const task of [1, 2, 3, 4]) {
    tapTwice(game, `${TASKS}/cc_buttonReward${task}`);
    close(game, 'PanelDialog');
  }
  const suit = game.registry.db.get_suit_db_map()['17']!.parts;
  expect(suit.filter((part) => game.count(part) < 1)).toEqual([]);
  expect([0, 1, 2, 3, 4, 5, 6].every((idx) => game.registry.mgrGame.isContractUnlock(idx))).toBe(true);
  const diamonds = game.count(CURRENCY.diamond);
  tapTwice(game, `${TASKS}/cc_buttonToGo`);
  expect(game.count(CURRENCY.diamond) - diamonds).toBe(666);

  game = await enterHub(game, DAY);
  game.openSample(TASKS);
  game.run(1);
  game.tap(`${TASKS}/cc_buttonToGo`);
  expect([game.textOf(`${TASKS}/cc_labelToGoState`), game.count(CURRENCY.diamond) - diamonds]).toEqual(['已领取', 666]);
});

test("the channel's five gifts are given once; two of them need an ad", async () => {
  const game = await enterHub();
  const contract = vi.spyOn(game.registry.mgrGame, 'contractUnlock');
  game.playtest.setParameters({ b_open_compensate: 1 });
  game.openSample(CHANNEL);
  game.run(1);
  watch(game, `${CHANNEL}/cc_buttonAd3`, 1);
  watch(game, `${CHANNEL}/cc_buttonAd4`, 1);
  for (const gift of [1, 2, 3, 4]) {
    tapTwice(game, `${CHANNEL}/cc_buttonReward${gift}`);
    close(game, 'PanelDialog');
  }
  expect(contract.mock.calls.map(([idx]) => idx)).toEqual([0, 4, 5, 6, 1, 2, 3]);
  const diamonds = game.count(CURRENCY.diamond);
  tapTwice(game, `${CHANNEL}/cc_buttonToGo`);
  expect([game.count(CURRENCY.diamond) - diamonds, game.registry.mgrCompensate.isAllUnclockId()]).toEqual([288, true]);
  // Then the door disappears.
  const hasDoor = () => game.find('PanelMain/cc_buttonCompenstateKS') !== null;
  expect(hasDoor()).toBe(true);
  game.playtest.closeAllBut('PanelMain');
  game.run(1);
  expect(hasDoor()).toBe(false);
});

for (const panel of [WELFARE, PET, TASKS, CHANNEL] as const) wildTaps(panel);
