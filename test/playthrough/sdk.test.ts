/** The game with its channel: an app that the host provides, and the SDK's own dialogs in a plain page. */
import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { enterHub, switchedOn, tapInSettingBox } from './services';

test('the game starts in an app that its host provides, and receives what the channel says', async () => {
  const channel = handInTestChannel({ appName: '测试渠道' });
  const game = await Game.startToTitle();
  expect(channel.asked('/c/setVersion')).toHaveLength(1);
  expect(game.registry.mgrSdk.h5_channel).toBe('测试渠道');

  // An app may leave out the data of a message.
  channel.shell.callGame('JAVACALLBACK', '{"cmd":"/c/getUserCloudStorageResult"}');
  game.run(0.1);

  const diamonds = game.count(CURRENCY.diamond);
  channel.say('/c/extraBonus', { code: '1' });
  expect(game.count(CURRENCY.diamond)).toBe(diamonds);
  game.run(0.1);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + 40);
});

test('a player reads the privacy notice from the settings, which stay open behind it', async () => {
  const game = await Game.startToTitle();
  game.registry.mgrSdk.hotfixCop_V6('{"b_advanced_setting":1}');
  game.enterHub();
  tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  game.tap('PanelSetting/cc_buttonAdvanced');
  game.run(1);
  expect(game.find('SdkPrivacy')).not.toBeNull();

  game.tapAt(10, 10);
  game.run(1);
  game.tap('SdkPrivacy/button1');
  game.run(1);
  expect(game.find('SdkPrivacy')).toBeNull();
  expect(game.panels).toContain('PanelSetting');
});

test('the settings offer to record only where the game can record', async () => {
  const game = await enterHub();
  game.openSample('PanelSetting');
  const isOffered = () => game.find('PanelSetting/cc_btnVideo') !== null;
  expect(isOffered()).toBe(false);
  game.registry.mgrSdk.hotfixCop_V6(JSON.stringify({ some_function: switchedOn('b_record_video') }));
  expect(isOffered()).toBe(true);
});
