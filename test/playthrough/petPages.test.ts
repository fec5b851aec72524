/**
 * The pets' pages: from the collection to a pet that is called, appears on the hub, is there the next day and leaves
 * again.
 */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { endVideos } from './channel';
import type { Game } from './Game';
import { shownPet } from './onHub';
import { press } from './presses';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const MAIN = 'PanelCollectMain';
const SCROLL = 'PanelCollectPetEmaki';
const PAGE = 'PanelCollectPetDetail';
const GET = 'PanelCollectPetGet';
const BOARD = 'PanelBeautifulRabbit';

/** Goes from the hub over the island of the pets to a pet's page. */
function openPet(game: Game, petId: number) {
  game.tap('PanelMain/cc_buttonSuit');
  press(game, `${MAIN}/cc_buttonPet`, `${SCROLL}/cc_buttonPet${petId}`);
  game.waitFor(PAGE, 20);
  game.run(1);
}
const buttons = (game: Game) =>
  ['buttonEntry', 'buttonCall', 'buttonCallBack'].filter((name) => game.find(`${PAGE}/cc_${name}`) !== null);

test.each([
  ['PanelCollectPetDetail', { petId: 4 }, 'pet_pyq_chip', 4],
  ['PanelCollectRoleDetail', { roleIdx: 17 }, 'ruanxiao_key', 5],
] as const)('%s no longer tells a player who has all chips to collect them', async (page, context, chip, needed) => {
  const game = await enterHub();
  game.openPanel(page, context);
  const words = () => game.textOf(`${page}/cc_labelEntry`);
  game.give(chip, needed - 1);
  game.run(0.2);
  expect(words()).toBe('去收集');
  game.give(chip, 1);
  game.run(0.2);
  expect(words()).toBe('去召唤');
});

test.each([
  [1, 'bxcl', '斑纹澄鹿暂时收起来了，你随时可以重新召唤它哦。'],
  [3, 'dndh', '靛霓缎狐暂时收起来了，你随时可以在召唤界面重新召唤它哦。'],
  [6, 'tuzi', '柚眠兔暂时收起来了，你随时可以在召唤界面重新召唤它哦。'],
] as const)('pet %i comes to the hub, is there the next day, and leaves', async (petId, name, goodbye) => {
  const game = await enterHub();
  const { mgrPet } = game.registry;
  openPet(game, petId);
  expect(buttons(game)).toEqual(['buttonEntry']);
  // The last chip changes the page while it is open.
  mgrPet.setPetAdUnlocked(name);
  game.give('pet_bwcl_chip', 4);
  game.run(0.2);
  expect(buttons(game)).toEqual(['buttonCall']);
  tapTwice(game, `${PAGE}/cc_buttonCall`);
  game.until(() => shownPet(game) === name, 60);
  game.run(3);
  expect([shownPet(game), game.panels]).toEqual([name, ['PanelMain']]);

  const later = await enterHub(game, 600);
  expect(shownPet(later)).toBe(name);
  openPet(later, petId);
  expect(buttons(later)).toEqual(['buttonCallBack']);
  tapTwice(later, `${PAGE}/cc_buttonCallBack`);
  later.waitFor('PanelDialog', 60);
  later.run(1);
  expect(later.textOf('PanelDialog/cc_descLabel')).toBe(goodbye);
  later.tap('PanelDialog/cc_buttonYes');
  later.run(2);
  expect([shownPet(later), later.panels]).toEqual([undefined, ['PanelMain']]);
});

test('no screen stays open below the hub when a pet comes', async () => {
  const game = await enterHub();
  const { mgrPanel, mgrPet } = game.registry;
  mgrPet.setPetAdUnlocked('dndh');
  // The book of the star signs leads to the collection, and stays open.
  game.openPanel('PanelConstellationTestBook');
  mgrPanel.openPanel(PAGE, { petId: 3 });
  press(game, `${PAGE}/cc_buttonCall`);
  game.until(() => shownPet(game) === 'dndh', 60);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test("a deer that came without any chips is also unlocked on its page, with each of the player's dolls", async () => {
  const game = await enterHub();
  // The fate test calls it in this way.
  game.registry.mgrPet.call();
  game.run(2);
  const later = await enterHub(game, 600);
  openPet(later, 1);
  expect([shownPet(later), buttons(later)]).toEqual(['bxcl', ['buttonCallBack']]);
  const { mgrGame } = later.registry;
  mgrGame.setContractRole(mgrGame.contractIndex! + 1);
  later.run(2);
  const laterOn = await enterHub(later, 600);
  openPet(laterOn, 1);
  expect([shownPet(laterOn), buttons(laterOn)]).toEqual([undefined, ['buttonCall']]);
});

test('the deer is called where its chips are won, and the pets of other editions are not listed', async () => {
  const game = await enterHub();
  const { db, mgrCollect, mgrJumpPanel } = game.registry;
  const ask = () => {
    mgrJumpPanel.tryAlertJumpToUnlockPet(1);
    game.waitFor(GET);
    game.run(1);
    return [game.textOf(`${GET}/cc_labelUnlockProgress`), game.textOf(`${GET}/cc_labelBtn`)];
  };
  expect(ask()).toEqual(['0/4', '立即前往']);
  game.tap(`${GET}/cc_buttonClose`);
  game.run(1);
  game.give('pet_bwcl_chip', 4);
  expect(ask()).toEqual(['4/4', '召唤斑纹澄鹿']);
  game.tap(`${GET}/cc_buttonGo`);
  game.until(() => shownPet(game) === 'bxcl', 60);

  db.cop.b_version_open = [0];
  Object.assign(db.get_collect_pet_db(5)!, { versionIdx: 2 });
  mgrCollect.setCollectPetId(4);
  game.openPanel(PAGE);
  game.run(1);
  expect(game.textOf(`${PAGE}/cc_labelPetName`)).toBe('珀羽雀');
  game.tap(`${PAGE}/cc_buttonToPetEmaki`);
  game.waitFor(SCROLL);
  game.run(1);
  expect([4, 5].map((petId) => game.find(`${SCROLL}/cc_buttonPet${petId}`) !== null)).toEqual([true, false]);
});

test('a player who is collecting one pet can still look at another', async () => {
  const game = await enterHub();
  openPet(game, 3);
  press(
    game,
    `${PAGE}/cc_buttonEntry`,
    'PanelPetChipGetDNDH/cc_buttonClose',
    `${PAGE}/cc_buttonToPetEmaki`,
    `${SCROLL}/cc_buttonPet5`,
  );
  game.waitFor(PAGE, 20);
  expect(game.textOf(`${PAGE}/cc_labelPetName`)).toBe('苕纹蝶');
});

test('on a day without videos the chip of the fox can still be bought', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 150);
  endVideos(game);
  game.openSample('PanelPetChipGetRewardDNDH');
  game.tap('PanelPetChipGetRewardDNDH/cc_buttonBuyUnlock');
  expect(game.count('pet_dndh_chip')).toBe(2);
});

test('the fourth dream completes the rabbit, who then comes home', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrPet, mgrPanel } = game.registry;
  game.give('beautiful_rabbit_chip', 2);
  let ends = 0;
  const dream = () => {
    mgrCollect.giveChipOfPet(6);
    mgrPanel.openPanel(BOARD, { fOnClose: () => (ends += 1) });
    game.waitFor(BOARD);
    game.run(2);
  };
  dream();
  game.tap(`${BOARD}/cc_buttonOk`);
  game.run(1);
  expect([game.count('beautiful_rabbit_chip'), mgrPet.isPetAdUnlocked('tuzi'), ends]).toEqual([3, false, 1]);
  dream();
  expect([mgrPet.isPetAdUnlocked('tuzi'), game.textOf(`${BOARD}/cc_labelDesc`)]).toEqual([true, '来召唤柚眠兔吧！']);
  game.tap(`${BOARD}/cc_buttonUnlock`);
  game.until(() => shownPet(game) === 'tuzi', 60);
  game.run(1);
  expect([shownPet(game), game.panels, ends]).toEqual(['tuzi', ['PanelMain'], 2]);
});

for (const panel of [SCROLL, PAGE, GET, BOARD] as const) wildTaps(panel);
