/** From the opened page to the title, even if something is missing. */
import { expect, test, vi } from 'vitest';
import { KEY } from '../../src/core/KEY';
import { SAVED } from '../../src/data/saved';
import type { Label } from '../../src/platform';
import { Game } from './Game';

test('the loading bar only grows, and keys do nothing', async () => {
  const game = await Game.start();
  const progress: number[] = [];
  game.until(() => {
    const label = game.find('PanelLoading/cc_progressLabel') as Label | null;
    if (label) progress.push(Number.parseInt(label.text, 10));
    return game.panels.includes('PanelSplash') && !label;
  });
  expect(progress).toEqual([...progress].sort((one, other) => one - other));
  expect([new Set(progress).size > 10, progress.at(-1)]).toEqual([true, 100]);

  // Nothing happens to the game if a child plays with the keys.
  const shortcuts = vi.spyOn(game.registry.DebugKeyDown!, 'onKeyDown');
  game.pressKey(KEY.C, { shiftKey: true });
  expect(shortcuts).not.toHaveBeenCalled();
});

test('the doll that has loaded behind the title is still there at the first contract', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  const isDollThere = () => game.isLoaded('res/model/doll/body.lh');
  game.until(isDollThere);
  game.tap('PanelSplash/cc_bg');
  game.until(() => !isDollThere() || game.panels.includes('PanelContractInit'));
  expect(isDollThere()).toBe(true);
});

test('a channel that does not answer keeps nobody out of the game', async () => {
  const game = await Game.start();
  game.registry.SDKBridge.sendToSdk = () => {};
  game.registry.db.cop.isSupportUserCloudStorage = true;
  game.waitFor('PanelSplash', 30);
  // The answer finally comes when the player has already started.
  const { FileRecord, _G } = game.inside;
  const late = JSON.stringify({ __version__: _G.RECORD_VERSION, __age__: 1e6, __files__: {} });
  _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', { bSuccess: true, storage: late });
  expect(FileRecord.getData(SAVED.items_data)).not.toEqual({});
});

test('without its tables the game says so, and continues at the next try', async () => {
  const game = await Game.start();
  game.setFiles({ 'res/cfg/allCfgDb.txt': 'half a file' });
  game.errors.expect(/CfgLoader\.readText/);
  game.until(() => game.find('NetworkNotice') !== null);
  game.run(2);
  expect(game.panels).toEqual([]);
  game.setFiles({});
  game.tap('NetworkNotice/button');
  game.waitFor('PanelSplash');
});

test('a child who keeps tapping while the first files are slow opens nothing twice', async () => {
  const game = await Game.start();
  const info = game.registry.mgrSdk.getBaseChannelInfo();
  game.registry.mgrSdk.getBaseChannelInfo = () => ({ ...info!, isShowAgeLevelInfo: true });
  game.until(() => game.playtest.isOpen('PanelLoading'));
  game.setConnection(() => ({ delay: 3 }));
  const opened = new Set<string>();
  for (let taps = 0; taps < 60; taps++) {
    for (const { place, path } of game.targets) {
      if (path.includes('/')) game.tapAt(place.x, place.y);
      const panels = [...game.playtest.panelRoots.values()];
      for (const panel of panels) opened.add(panel);
      expect(panels).toEqual([...new Set(panels)]);
    }
    game.run(0.2);
  }
  expect(opened).toContain('PanelAgeTipDialog2');
});
