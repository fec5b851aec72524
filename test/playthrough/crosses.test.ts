/** The cross of every panel leads on: the panel closes, or another one opens, such as a question. */
import { beforeEach, expect, test } from 'vitest';
import { todaysShare } from '../today';
import { enterHub } from './services';

const CROSSES = ['cc_buttonClose', 'cc_btnClose', 'cc_buttonBack', 'cc_buttonReturn'];
/** Some crosses appear only after a few seconds. */
const PATIENCE = 3;

let game = await enterHub();
const panelsAtHome = game.playtest.openPanels;
/** One game is used for panel after panel, as long as each leads back to the hub. */
let isAtHome = true;
beforeEach(async () => {
  if (!isAtHome) game = await enterHub();
  isAtHome = false;
});

const panels = game.playtest.allPanels.filter((panel) => panel !== 'PanelMain');
test.each(todaysShare(panels, 2))('the cross of %s', (panel) => {
  const { playtest } = game;
  playtest.close(panel);
  game.openSample(panel);
  game.until(() => playtest.isComplete(panel), 60);
  const paths = CROSSES.map((name) => `${panel}/${name}`).filter((path) => game.find(path));
  const findCross = () => paths.find((path) => playtest.canTap(path));
  for (let left = paths.length > 0 ? PATIENCE : 0; left > 0 && !findCross(); left -= game.frameMs / 1000) game.run(0);
  const cross = findCross();
  if (cross) {
    const before = game.panels.join();
    game.tap(cross);
    // Some lead through a curtain to the next screen.
    game.run(4);
    expect(playtest.isOpen(panel) && game.panels.join() === before).toBe(false);
  }
  playtest.closeAllBut(...panelsAtHome);
  game.run(1);
  isAtHome = playtest.openPanels.join() === panelsAtHome.join();
});
