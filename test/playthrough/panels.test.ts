/** Every panel that is written opens over the hub with its sample, shows all it has, and closes without an error. */
import { beforeEach, expect, test } from 'vitest';
import { Game } from './Game';

async function startInHub() {
  const game = await Game.startToTitle();
  game.enterHub();
  return game;
}

let game = await startInHub();
const panelsAtHome = game.playtest.openPanels;
/** One game serves panel after panel, as long as each leaves it as it was. */
let isAtHome = true;

beforeEach(async () => {
  if (!isAtHome) game = await startInHub();
  isAtHome = false;
}, 60_000);

test.each(game.playtest.allPanels)('%s opens and closes', { timeout: 60_000 }, (panel) => {
  const { playtest } = game;
  playtest.close(panel);
  game.openSample(panel);
  game.until(() => playtest.isComplete(panel), 60);
  game.run(1);

  playtest.close(panel);
  game.run(1);
  expect(playtest.isOpen(panel)).toBe(false);

  for (const other of playtest.openPanels) {
    if (!panelsAtHome.includes(other)) playtest.close(other);
  }
  game.run(1);
  isAtHome = playtest.openPanels.join() === panelsAtHome.join();
});
