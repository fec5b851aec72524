/** The walls of colour eggs, and the screen that gives one. Nothing in the scenes leads to an egg any more. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { COLOR_EGGS_QUEST, ColorEggTargetId } from '../../src/data/constants/features';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const WATCH = COLOR_EGGS_QUEST.HUAI_BIAO;
const EGG = 'PanelColorEggGet';
const GIFT = ['金币*2000', '钻石*10'];

test('three hidden steps solve an egg, which gives its gift once, even if it is collected on the next day', async () => {
  const game = await enterHub();
  game.registry.mgrColorEggs.accept(WATCH);
  for (let step = 0; step < 3; step++) {
    const button = game.find('PanelMain/cc_buttonEntrust')!;
    game.registry.mgrColorEggs.playAndCommitColorEggStep(button, ColorEggTargetId.huai_biao);
    game.run(1);
    expect([button.visible, game.placeOf(button)]).toEqual([false, expect.anything()]);
    button.visible = true;
  }
  const nextDay = await enterHub(game, DAY);
  nextDay.openPanel(EGG, WATCH);
  tapTwice(nextDay, `${EGG}/cc_buttonGet`);
  expect(clearRewards(nextDay)).toEqual(GIFT);
  expect(nextDay.registry.mgrColorEggs.isFinished(WATCH)).toBe(true);

  const later = await enterHub(nextDay, 60);
  later.openPanel(EGG, WATCH);
  later.tap(`${EGG}/cc_buttonGet`);
  later.run(1);
  expect(later.panels).toEqual(['PanelMain']);
});

/** Opens an egg that is not ripe yet. */
async function openEarly() {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrColorEggs } = game.registry;
  mgrColorEggs.accept(WATCH);
  mgrColorEggs.getLeftTime = () => 90;
  game.openPanel(EGG, WATCH);
  return { channel, game, mgrColorEggs };
}

test('an egg that is still ripening is given for an ad, unless the ad fails', async () => {
  const { channel, game, mgrColorEggs } = await openEarly();
  expect([game.textOf(`${EGG}/cc_labelTime`), game.find(`${EGG}/cc_buttonGet`)]).toEqual(['2分钟后领取', null]);
  channel.answer('/c/openAdv', () => ({ code: 0 }));
  game.tap(`${EGG}/cc_buttonAdvGet`);
  game.run(2);
  expect([game.panels.includes(EGG), mgrColorEggs.isOpened(WATCH)]).toEqual([true, true]);
  channel.answer('/c/openAdv', () => ({ code: 1 }));
  tapTwice(game, `${EGG}/cc_buttonAdvGet`);
  expect(clearRewards(game)).toEqual(GIFT);
  expect([game.panels, mgrColorEggs.isFinished(WATCH)]).toEqual([['PanelMain'], true]);
});

test('the ad for an egg counts even if its answer comes after the player has closed the screen', async () => {
  const { channel, game } = await openEarly();
  channel.answer('/c/openAdv', () => null);
  game.tap(`${EGG}/cc_buttonAdvGet`);
  game.run(1);
  game.tap(`${EGG}/cc_buttonClose`);
  game.run(1);
  channel.endAd();
  expect(clearRewards(game)).toEqual(GIFT);
});

test('the walls are one jump away', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.COLOR_EGG_PREVIEW, 'PanelColorEggPreview');
  game.tap('PanelColorEggPreview/cc_buttonClose');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

wildTaps('PanelColorEggPreview');
wildTaps(EGG);
