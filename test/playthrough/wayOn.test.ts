/** Screens that lead back to the hub when they close. */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test, vi } from 'vitest';
import { filesBelow } from '../../content/pipeline/filesBelow';
import type { Sprite } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { todaysShare } from '../today';
import { shownPet } from './onHub';
import { findOpen } from './onScreen';
import { press } from './presses';
import { ScreenWatch } from './ScreenWatch';
import { enterHub, followFinger } from './services';

test.each(['PanelShopPart', 'PanelSzz', 'PanelClassRoom'] as const)(
  'the hub appears when nothing of %s is left, so it can free its memory',
  async (name) => {
    const game = await enterHub();
    const { mgrPanel } = game.registry;
    const hub = mgrPanel.findViewByName('PanelMain')!;
    game.openPanel(name);
    const screen = mgrPanel.findViewByName(name)!;
    const left: boolean[] = [];
    const show = vi.spyOn(hub, 'show').mockImplementation(function (this: typeof hub) {
      left.push(!screen.isResNodeDestroyed);
      show.mockRestore();
      this.show();
    });
    screen.close();
    game.run(1);
    expect(left).toEqual([false]);
    expect(game.panels).toEqual(['PanelMain']);
  },
);

const SCREENS = filesBelow('src')
  .filter((file) => readFileSync(file, 'utf8').includes('new WayOn(this'))
  .map((file) => basename(file, '.ts') as AnyPanel)
  .filter((name) => name.startsWith('Panel'));
const DAYS = 4;

test.each(todaysShare(SCREENS, DAYS))('who leaves %s never sees an empty page', async (name) => {
  const game = await enterHub();
  // The hub closes on the way there.
  game.playtest.enter(name);
  game.until(() => game.playtest.isOpen(name) && !game.playtest.isOpen('PanelGameLoading1'), 30);
  findOpen(game, name)!.close();
  game.run(0.1);
  const curtain = game.view<{ bg: Sprite } | null>('PanelGameLoading1');
  expect(game.panels.length > 0 || curtain?.bg.alpha === 1).toBe(true);
});

test.each(todaysShare(SCREENS, DAYS))(
  'the deer or a character who is called above %s comes home once',
  async (screen) => {
    const game = await enterHub();
    const { names } = new ScreenWatch(game);
    const hubs = () => names.splice(0).filter((name) => name === 'PanelMain');
    game.give('pet_bwcl_chip', 4);
    game.openSample(screen);
    game.openPanel('PanelCollectPetGet');
    press(game, 'PanelCollectPetGet/cc_buttonGo');
    game.run(20);
    expect([shownPet(game), hubs()]).toEqual(['bxcl', ['PanelMain']]);

    game.give('gongzhukecen_chip', 6);
    game.openSample(screen);
    game.openPanel('PanelCollectRoleGet', { roleIdx: 26 });
    press(game, 'PanelCollectRoleGet/cc_buttonGo');
    followFinger(game);
    game.run(5);
    expect([game.registry.mgrGame.contractIndex, hubs()]).toEqual([26, ['PanelMain']]);
  },
);
