/** Screens that lead back to the hub when they close. */
import { expect, test, vi } from 'vitest';
import { enterHub } from './services';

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
