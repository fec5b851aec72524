/** A child who presses everything, in a world where everything goes wrong: one game goes through all panels. */
import { test } from 'vitest';
import { Game } from './Game';
import { Mishaps } from './Mishaps';
import { Child, seededRandom } from './wildTaps';

/** Nobody opens these over the hub: they belong to the start, to the change of screens or to developers. */
const ELSEWHERE = /^(PanelMain|PanelSplash|PanelWait|Panel\w*Loading\d?|Debug\w*|Editor\w*|Temp)$/;
const CURTAIN = /^Panel\w*Loading\d?$/;
const MOVES = 3;

test('wild taps in every panel, in a bad world', { timeout: 600_000 }, async () => {
  const at = performance.now();
  const random = seededRandom(28);
  Math.random = random;
  const game = await Game.startToTitle();
  game.frameMs = 50;
  game.enterHub();
  const mishaps = new Mishaps(game, random);
  mishaps.troubleChannel();
  const child = new Child(game, random);
  console.log('start', performance.now() - at);
  const { playtest } = game;
  let homes = 0;
  const panels = playtest.writtenPanels.filter((panel) => !ELSEWHERE.test(panel));
  for (const panel of panels) {
    game.openSample(panel);
    for (let move = 0; move < MOVES; move += 1) child.playWildly();
    if (random() < 0.1) mishaps.befall();
    if (!playtest.openPanels.some((open) => CURTAIN.test(open)) && game.panels.includes('PanelMain')) {
      for (const other of playtest.openPanels) if (!/^(PanelMain|PanelTip)$/.test(other)) playtest.close(other);
      game.run(0.3);
    }
    if (!child.hasSettledAtHome()) { child.goHome(); homes += 1; }
  }
  console.log(panels.length, homes, 'end', performance.now() - at);
});
