/** The gifts for players who come from the channel's side bar, and for inviting friends. */
import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { clearRewards, enterHub, switchedOn, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LAUNCH = 'PanelLaunchReward';
const SHARE = 'PanelShareReward';

test('the side bar pays once', async () => {
  const channel = handInTestChannel();
  channel.answer('/c/navigateLaunchRewardScene', () => null);
  const game = await enterHub();
  game.openSample(LAUNCH);
  game.run(1);
  const coins = game.count(CURRENCY.coin);
  expect(game.textOf(`${LAUNCH}/cc_labelToGoState`)).toBe('进入侧边栏');
  game.tap(`${LAUNCH}/cc_buttonToGo`);
  game.run(1);
  expect([channel.asked('/c/navigateLaunchRewardScene').length, game.count(CURRENCY.coin)]).toEqual([1, coins]);

  channel.say('/c/launchRewardResult');
  game.run(0.5);
  expect(game.textOf(`${LAUNCH}/cc_labelToGoState`)).toBe('领取奖励');
  tapTwice(game, `${LAUNCH}/cc_buttonToGo`);
  clearRewards(game);
  expect([game.count(CURRENCY.coin), game.panels]).toEqual([coins + 2888, ['PanelMain']]);

  const later = await enterHub(game, 60);
  channel.say('/c/launchRewardResult');
  later.run(0.5);
  expect(later.registry.mgrLaunchReward.canLaunchReward).toBe(false);
});

test('three friends have come: two tasks pay once, and after the last one the door closes', async () => {
  const channel = handInTestChannel();
  let count = 3;
  channel.answer('/c/queryShare', () => ({ code: 1, result: count }));
  const game = await enterHub();
  game.playtest.setParameters({ isShareEnabled: 'true', some_function: switchedOn('b_share_reward') });
  const { mgrShareReward } = game.registry;
  const diamonds = game.count(CURRENCY.diamond);
  const collect = (tasks: number) => {
    game.openSample(SHARE);
    game.run(1.5);
    for (let task = 0; task < tasks; task++) {
      tapTwice(game, `${SHARE}/cc_buttonReceive`);
      clearRewards(game);
    }
    expect(game.find(`${SHARE}/cc_buttonReceive`)).toBeNull();
    game.tap(`${SHARE}/cc_buttonClose`);
    game.run(1);
  };
  collect(2);
  expect([game.count(CURRENCY.diamond) - diamonds, mgrShareReward.isAllRewardReceived()]).toEqual([60, false]);
  count = 12;
  collect(2);
  expect([game.count(CURRENCY.diamond) - diamonds, mgrShareReward.isAllRewardReceived()]).toEqual([220, true]);
  expect(game.find('PanelMain/cc_nodeButtonShareReward')).toBeNull();
});

wildTaps(LAUNCH);
wildTaps(SHARE);
