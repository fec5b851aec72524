/** A child skates. */
import { expect, test } from 'vitest';
import { Game } from './Game';
import { SkatingPlayer } from './skatingPlay';

test('she wins against the clock', { timeout: 200_000 }, async () => {
  const game = await Game.startToTitle();
  game.enterHub();
  for (const panel of ['PanelFashionSkating', 'PanelFashionSkating2ndPhase', 'PanelFashionSkating3rdPhase'] as const) {
    const before = performance.now();
    game.openSample(panel);
    game.run(6);
    const player = new SkatingPlayer(game, panel);
    player.play(4.2, () => !game.panels.includes('PanelSkating2ndPhaseRevive'));
    console.log(panel, game.panels, player.place, performance.now() - before);
    game.run(8);
    console.log(game.panels, game.registry.mgrSkating.getStageData(1), performance.now() - before);
    game.playtest.close(panel);
    game.run(2);
    console.log(game.panels);
  }
  expect(game.registry.mgrSkating.getStageData(1)).toBeLessThan(40);
});
