/**
 * The pages on which pets are won: the bear is woken, the bird and the fox are put together from chips, the deer's eggs
 * are opened.
 */
import { expect, test } from 'vitest';
import { COLOR_EGGS_QUEST } from '../../src/data/constants/features';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { EGGS_TYPE } from '../../src/tables/progress';
import type { Game } from './Game';
import { shownPet } from './onHub';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const BEAR = 'PanelUnlockWYMX';
const shown = (game: Game, panel: string, ...names: string[]) =>
  names.filter((name) => game.find(`${panel}/cc_${name}`) !== null);

test('the bear is shown in the ice once, woken by the fourth energy, bought once, and called', async () => {
  const game = await enterHub();
  const { mgrPet } = game.registry;
  const { _G } = game.inside;
  game.give('pet_bear_energy', 3);
  game.setCount(CURRENCY.diamond, 320);
  game.goTo(JUMP_PANEL.PET_WYMX, BEAR);
  // The first visit starts with the story, which cannot be tapped away.
  game.run(3);
  game.tapAt(288, 512);
  game.waitToTap(`${BEAR}/cc_buttonGo`, 60);
  expect([game.textOf(`${BEAR}/cc_labelUnlockProgress`), shown(game, BEAR, 'spriteBall3', 'spriteBall4')]).toEqual([
    '3/4',
    ['spriteBall4'],
  ]);

  _G.sendMsg('ADV_SHOW_SUC', { advName: 'get_pet_bear_energy' } as never);
  game.waitFor('PanelDialog');
  game.run(1);
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('恭喜你唤醒了雾崖绵熊，快召唤它吧！');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  tapTwice(game, `${BEAR}/cc_buttonBuyUnlock`);
  game.until(() => shownPet(game) === 'wymx', 60);
  game.run(2);
  expect([shownPet(game), game.count(CURRENCY.diamond), mgrPet.isPetAdUnlocked('wymx')]).toEqual(['wymx', 170, true]);

  const later = await enterHub(game, 600);
  later.goTo(JUMP_PANEL.PET_WYMX, BEAR);
  later.run(3);
  expect(shown(later, BEAR, 'buttonShow', 'buttonHide', 'buttonBuyUnlock', 'nodeCondition')).toEqual(['buttonHide']);
  later.tap(`${BEAR}/cc_buttonHide`);
  later.waitFor('PanelDialog', 60);
  expect(shownPet(later)).toBeUndefined();
});

test.each([
  ['PET_PYQ', 'pet_pyq_chip', 'PanelPetChipGetPYQ', 'PanelUnlockPYQ', 'pyq', { bAd: true }],
  ['PET_DNDH', 'pet_dndh_chip', 'PanelPetChipGetRewardDNDH', 'PanelUnlockDNDH', 'dndh', { bDressUpRoom: true }],
] as const)(
  '%s: the last chip costs once and opens the way to the pet',
  async (jump, chip, panel, page, pet, context) => {
    const game = await enterHub();
    // The very first chip of the bird is free.
    game.registry.mgrMakeClothMain.addOpenPetGetChipCount();
    game.give(chip, 3);
    game.setCount(CURRENCY.diamond, 500);
    game.openPanel<'PanelPetChipGetPYQ' | 'PanelPetChipGetRewardDNDH'>(panel, context);
    game.run(1);
    tapTwice(game, `${panel}/cc_buttonBuyUnlock`);
    game.run(1);
    expect([game.count(chip), game.count(CURRENCY.diamond), shown(game, panel, 'spriteChip4')]).toEqual([
      4,
      350,
      ['spriteChip4'],
    ]);
    game.tap(`${panel}/cc_buttonContract`);
    game.waitFor(page, 20);
    game.run(3);
    game.tap(`${page}/cc_buttonBuyUnlock`);
    game.until(() => shownPet(game) === pet, 60);
    game.run(2);
    expect([shownPet(game), game.count(CURRENCY.diamond)]).toEqual([pet, 200]);

    const later = await enterHub(game, 600);
    later.registry.mgrCollect.setCollectPetId(jump === 'PET_PYQ' ? 4 : 3);
    later.goTo(JUMP_PANEL[jump], page);
    later.run(3);
    expect(shown(later, page, 'buttonHide', 'buttonShow', 'nodeTips')).toEqual(['buttonHide']);
  },
);

test('the first chip of the bird is a gift, once', async () => {
  const game = await enterHub();
  const open = () => {
    game.openPanel('PanelPetChipGetPYQ', { bAd: true });
    game.run(1);
    const offers = shown(game, 'PanelPetChipGetPYQ', 'buttonBuyUnlock', 'buttonSure');
    game.tap('PanelPetChipGetPYQ/cc_buttonClose');
    game.run(1);
    return [game.count('pet_pyq_chip'), offers];
  };
  expect(open()).toEqual([1, ['buttonSure']]);
  expect(open()).toEqual([1, ['buttonBuyUnlock']]);
});

test('the last egg of the deer gives its gem, and then the deer can be called', async () => {
  const WALL = 'PanelPetColorEggs';
  const game = await enterHub();
  const { mgrColorEggs, mgrPet } = game.registry;
  for (const egg of mgrColorEggs.getAllQuest(EGGS_TYPE.PET)) {
    mgrColorEggs.accept(egg);
    mgrColorEggs.finishColorEgg(egg);
    if (egg !== COLOR_EGGS_QUEST.ZUO_QI1) game.inside.models.mQuest.commit(egg);
  }
  game.openPanel(WALL);
  game.run(4);
  expect(shown(game, WALL, 'spriteDiamond1', 'spriteDiamond2')).toEqual(['spriteDiamond2']);
  game.tap(`${WALL}/cc_buttonGet`);
  game.run(1);
  clearRewards(game);
  game.run(3);
  expect(mgrColorEggs.isPetColorEggFinish).toBe(true);
  expect(shown(game, WALL, 'spriteDiamond1', 'nodeEggs')).toEqual(['spriteDiamond1']);
  game.tap(`${WALL}/cc_buttonAdvGet`);
  game.until(() => shownPet(game) === 'bxcl', 60);
  game.run(2);
  expect([shownPet(game), mgrPet.isShow()]).toEqual(['bxcl', true]);
});

test('an egg of the deer that was found twice can be claimed, and pays', async () => {
  const DIALOG = 'PanelPetColorEggGet';
  const egg = COLOR_EGGS_QUEST.ZUO_QI2;
  const game = await enterHub();
  const { mgrColorEggs } = game.registry;
  mgrColorEggs.initPetColorEgg();
  game.inside.models.mGoal.commit('EGG_STEP', 2, 'zuoqi2');
  mgrColorEggs.onPetColorEggStepChange(egg, 2);
  game.waitFor(DIALOG);
  game.run(1);
  tapTwice(game, `${DIALOG}/cc_buttonGet`);
  expect(clearRewards(game)).not.toEqual([]);
  expect(mgrColorEggs.isFinished(egg)).toBe(true);
});

for (const panel of [
  BEAR,
  'PanelUnlockPYQ',
  'PanelUnlockDNDH',
  'PanelPetChipGetPYQ',
  'PanelPetChipGetDNDH',
  'PanelPetChipGetRewardDNDH',
  'PanelPetColorEggs',
  'PanelPetColorEggGet',
] as const) {
  wildTaps(panel);
}
