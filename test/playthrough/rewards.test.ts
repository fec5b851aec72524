/** The small screens around the hub, with their real views: rewards, a new level, settings. */
import { expect, test } from 'vitest';
import type { TextInput } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { press } from './presses';
import { enterHub } from './services';

test('prizes are shown one by one, and an ad gives more', async () => {
  const game = await Game.startToTitle();
  const { mgrAlert, mgrAdv, mgrOffline, db } = game.registry;
  const before = game.count(CURRENCY.coin);
  const gifts = [
    { itemId: CURRENCY.diamond, count: 5 },
    { itemId: CURRENCY.coin, count: 500 },
  ];
  const shown: string[] = [];
  mgrAdv.getActive = mgrAdv.checkActive = () => false;
  mgrAlert.addAndAlertItems(gifts, 1, () => shown.push('end'));
  for (const _ of gifts) {
    game.waitFor('PanelItemGet');
    shown.push(game.textOf('PanelItemGet/cc_itemName') + game.textOf('PanelItemGet/cc_itemCount'));
    game.tap('PanelItemGet/cc_buttonOk');
    game.until(() => !game.panels.includes('PanelItemGet'));
  }
  expect([shown, game.count(CURRENCY.coin) - before]).toEqual([['钻石*5', '金币*500', 'end'], 500]);

  mgrAdv.checkActive = () => true;
  mgrAlert.alertSingleItem(gifts[0]!);
  press(game, 'PanelItemGet/cc_buttonAdv');
  const more = Math.trunc(mgrOffline.offlinePerSecond * db.game_cnf.free_coin_time);
  game.until(() => game.panels.length > 2);
  expect(game.count(CURRENCY.coin) - before).toBe(500 + more);
  game.run(1);
  game.registry.mgrPanel.closeTop(2);
  game.until(() => !game.panels.includes('PanelItemGet'));
});

test('a player who taps calmly in one place, twice a second, is through with four prizes in six seconds', async () => {
  const game = await Game.startToTitle();
  const gifts = [CURRENCY.diamond, CURRENCY.coin, CURRENCY.clientTicket, CURRENCY.experience];
  let isOver = false;
  game.registry.mgrAlert.alertItems(
    gifts.map((itemId) => ({ itemId, count: 1 })),
    true,
    () => {
      isOver = true;
    },
  );
  game.waitFor('PanelItemGet');
  const { x, y } = game.lookAt('PanelItemGet/cc_buttonClose');
  for (let taps = 0; taps < 12 && !isOver; taps++) {
    game.tapAt(x, y);
    game.run(0.47);
  }
  expect(isOver).toBe(true);
});

test('one ad pays once, however many rewards are shown', async () => {
  const game = await Game.startToTitle();
  const { mgrAlert, mgrAdv, mgrOffline, db } = game.registry;
  const before = game.count(CURRENCY.coin);
  mgrAdv.checkActive = () => true;
  for (const itemId of [CURRENCY.diamond, CURRENCY.coin]) mgrAlert.alertSingleItem({ itemId, count: 1 });
  game.waitFor('PanelItemGet');
  game.tap('PanelItemGet/cc_buttonAdv');
  game.until(() => game.count(CURRENCY.coin) > before);
  expect(game.count(CURRENCY.coin) - before).toBe(Math.trunc(mgrOffline.offlinePerSecond * db.game_cnf.free_coin_time));
});

test('the doll dances for a new level, which brings a present', async () => {
  const game = await enterHub();
  game.give(CURRENCY.experience, 1000);
  game.until(() => game.playtest.isOpen('PanelRoleLvupShow'));
  game.waitFor('PanelRoleLvup');
  expect(game.registry.mgrGame.getRoleLevel()).toBe(2);
  game.tap('PanelRoleLvup/cc_buttonOk');
  game.waitFor('PanelItemGet');
});

test('two levels in quick succession are shown one after the other', async () => {
  const game = await enterHub();
  for (let gain = 0; gain < 2; gain++) game.give(CURRENCY.experience, 1000);
  expect(game.registry.mgrGame.getRoleLevel()).toBe(3);
  const heart = () => {
    const labels = game.find('PanelRoleLvupShow')!.children.flatMap(({ children }) => [...children]);
    return labels.flatMap((label) => (label instanceof game.inside.Text ? [label.text] : []));
  };
  for (const [before, after] of [
    ['1级', '2级'],
    ['2级', '3级'],
  ]) {
    game.until(() => game.playtest.isOpen('PanelRoleLvupShow'));
    expect(heart()).toEqual([before]);
    game.until(() => heart()[0] !== before);
    expect(heart()).toEqual([after]);
    press(game, 'PanelRoleLvup/cc_buttonOk');
    game.waitFor('PanelItemGet');
    game.registry.mgrPanel.closeTop(2);
  }
});

test('a new level waits until the player has reached another game', async () => {
  const game = await enterHub();
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.CP_TEST);
  game.give(CURRENCY.experience, 1000);
  game.waitFor('PanelRoleLvup', 30);
  expect(game.panels).toEqual(['PanelCpTestPreview', 'PanelRoleLvup']);
});

test("settings are kept, and only a player who knows the password gets to the developers' tools", async () => {
  const game = await Game.startToTitle();
  game.openPanel('PanelSetting');
  game.tap('PanelSetting/cc_btnMusic');
  const tapCorner = () => {
    for (let count = 0; count < 21; count++) game.tap('PanelSetting/cc_buttonDebug');
    return game.find('PanelSetting')!.children.at(-2) as TextInput;
  };
  const { length } = game.find('PanelSetting')!.children;
  tapCorner();
  expect(game.find('PanelSetting')!.children).toHaveLength(length);
  game.tap('PanelSetting/cc_buttonClose');
  game.until(() => !game.panels.includes('PanelSetting'));

  Object.assign(game.inside.CVConfig.getConfig(), { s_debug_menu_code: 'sesame' });
  game.openPanel('PanelSetting');
  tapCorner();
  expect(game.find('PanelSetting')!.children).toHaveLength(length);
  game.tap('PanelSetting/cc_buttonClose');
  game.until(() => !game.panels.includes('PanelSetting'));

  Object.assign(game.inside._G, { H5_TEST: true });
  game.openPanel('PanelSetting');
  const input = tapCorner();
  const ok = game.find('PanelSetting')!.children.at(-1)!;
  const hour = new Date(game.inside.Timer.now * 1000).getHours();
  const opened = ['', `${hour}`, 'sesame', `sesame${hour + 1}`, `a sesame${hour}`, `sesame${hour}`].map((word) => {
    input.text = word;
    ok.event('click');
    game.run(0.5);
    return !game.panels.includes('PanelSetting');
  });
  expect(opened).toEqual([false, false, false, false, false, true]);
  expect(game.playtest.isOpen('DebugMain')).toBe(true);
  const again = await Game.startToTitle(game);
  expect([again.registry.mgrSound.musicEnabled, again.registry.mgrSound.soundEnabled]).toEqual([false, true]);
});
