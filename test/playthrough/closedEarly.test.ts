/** A player who leaves a screen while it still opens hears nothing more of it. */
import { expect, test } from 'vitest';
import { panelsOverHub } from './onHub';
import { startToPlay } from './plays';

/** Seconds until she leaves, until the screen has faded, and until all that it had begun would have come. */
const GLANCE = 0.4;
const FADED = 0.5;
const LATER = 4;

const game = await startToPlay();
const { mgrSound, mgrGame } = game.registry;
// The doll on the hub speaks now and then.
mgrGame.playRandomAnim = () => {};
const heard: string[] = [];
const { playSound } = mgrSound;
mgrSound.playSound = (id, loop) => {
  heard.push(id);
  playSound.call(mgrSound, id, loop);
};

test.each(panelsOverHub(game))('%s is silent once it has closed', (panel) => {
  const { playtest } = game;
  playtest.closeAllBut('PanelMain', 'PanelTip');
  game.until(() => playtest.isQuiet(), 20);
  game.openSample(panel);
  game.run(GLANCE);
  playtest.closeAllBut('PanelMain', 'PanelTip');
  game.run(FADED);
  heard.length = 0;
  game.run(LATER);
  expect(heard).toEqual([]);
});
