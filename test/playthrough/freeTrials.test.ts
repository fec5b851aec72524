/** After four ads in one day the player may try every part for nothing. */
import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const OFFER = 'PanelFreeTryPart';
const AD = `${OFFER}/cc_buttonYes`;

test('each ad counts once, also one whose answer comes when the offer has closed', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrAlert, mgrPart } = game.registry;
  const open = () => {
    mgrAlert.openPanelLoading(OFFER);
    game.waitFor(OFFER);
  };
  open();
  channel.answer('/c/openAdv', () => null);
  tapTwice(game, AD);
  game.run(1);
  game.tap(`${OFFER}/cc_buttonCancel`);
  game.run(1);
  for (const asked of channel.asked('/c/openAdv').slice(-2)) channel.say('/c/openAdvResult', { ...asked, code: 1 });
  game.run(1);
  expect(mgrPart.freeTryPartAdvCount).toBe(1);

  channel.answer('/c/openAdv', () => ({ code: 1 }));
  open();
  for (const progress of ['2/4解锁', '3/4解锁']) {
    tapTwice(game, AD);
    game.run(1);
    expect(game.textOf(`${AD}/cc_yesLabel`)).toBe(progress);
  }
  tapTwice(game, AD);
  expect(clearRewards(game)).toEqual(['恭喜你，今日可免费试用所有试用部件！']);
  expect([game.panels, mgrPart.isFreeTryPart]).toEqual([['PanelMain'], true]);

  const nextDay = await enterHub(game, 24 * 3600);
  expect(nextDay.registry.mgrPart.freeTryPartAdvCount).toBe(0);
});

wildTaps(OFFER);
