import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import { Game } from './Game';

test('the game starts in a shell that its host hands in, and hears what the channel says', async () => {
  const channel = handInTestChannel({ appName: '测试渠道' });
  const game = await Game.startToTitle();
  expect(channel.asked('/c/setVersion')).toHaveLength(1);
  expect(game.registry.mgrSdk.h5_channel).toBe('测试渠道');

  const diamonds = game.count('1000');
  channel.say('/c/extraBonus', { code: '1' });
  expect(game.count('1000')).toBe(diamonds);
  game.run(0.1);
  expect(game.count('1000')).toBe(diamonds + 40);
});
