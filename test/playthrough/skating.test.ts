/** A child skates. */
import { expect, test } from 'vitest';
import { Game } from './Game';
import { SkatingPlayer } from './skatingPlay';

test('she wins against the clock', { timeout: 200_000 }, async () => {
  const game = await Game.startToTitle();
  game.enterHub();
  const before = performance.now();
  game.openSample('PanelFashionSkating');
  game.run(3);
  const player = new SkatingPlayer(game, 'PanelFashionSkating');
  player.play(4.2);
  console.log(game.textOf('PanelFashionSkating/cc_labelTime'), performance.now() - before);
  game.run(6);
  console.log(game.panels, game.registry.mgrSkating.getStageData(1), performance.now() - before);
  expect(game.registry.mgrSkating.getStageData(1)).toBeLessThan(40);
});
