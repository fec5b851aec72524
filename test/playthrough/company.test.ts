/** After a game the doll has brought a present for the player. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { Game } from './Game';
import { press } from './presses';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

test('the doll gives a garment for an ad, once, and it is there the next day', async () => {
  const game = await enterHub();
  const { mgrAccompany, mgrAdv, mgrGame } = game.registry;
  mgrGame.contractIndex = 3;
  mgrAdv.checkActive = () => true;
  // The first game draws the prize that follows the second.
  mgrAccompany.randomNextGame();
  const { itemId } = mgrAccompany.getCurReward()!;
  mgrAccompany.randomNextGame();
  game.waitFor('PanelAccompanyPartAdv');
  game.run(0.5);
  // The doll herself says thank you for the game.
  expect(game.pictureOf('PanelAccompanyPartAdv/cc_imageRole')).toBe('res/icon/character/large/3.png');
  tapTwice(game, 'PanelAccompanyPartAdv/cc_buttonAdv');
  game.run(8);
  expect([game.count(itemId), game.panels.includes('PanelAccompanyPartAdv')]).toEqual([1, false]);
  expect((await Game.startToTitle(game, DAY)).count(itemId)).toBe(1);
});

test('while the present after a game loads, the player can continue', async () => {
  const game = await enterHub();
  game.splitViews();
  game.setConnection((url) => ({ delay: url.includes('PanelAccompanyPartAdv') ? 10 : 0 }));
  const { mgrAccompany, mgrAdv } = game.registry;
  mgrAdv.checkActive = () => true;
  mgrAccompany.randomNextGame();
  mgrAccompany.randomNextGame();
  game.run(5);
  press(game, 'PanelMain/cc_buttonDaily', 'PanelQuest/cc_buttonClose');
  game.waitFor('PanelAccompanyPartAdv', 20);
});

wildTaps('PanelAccompanyPartAdv', { moves: 80 });
