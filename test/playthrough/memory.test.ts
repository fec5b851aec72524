/** A long visit: what the games have shown does not pile up in memory. */
import { expect, test } from 'vitest';
import { Game } from './Game';

const MIB = 1024 * 1024;
const SCREENS = [
  'PanelOutside',
  'PanelInside',
  'PanelMangHe',
  'PanelSummerParkour',
  'PanelCollectRoleEmaki',
  'PanelSkatingSuit',
  'PanelShoeSelect',
  'PanelManicure',
  'PanelSzz',
  'PanelDressUpRoomMain',
  'PanelCardMain',
] as const;

test.each([
  ['A child who takes her time', 20, 180],
  ['One who runs from game to game', 4, 260],
])('%s keeps the textures below their limit', { timeout: 120_000 }, async (_child, seconds, limit) => {
  const game = await Game.startToTitle();
  game.setLine(() => ({ delay: 0.2 }));
  game.enterHub();
  game.frameMs = 100;
  const { playtest } = game;
  const weights: number[] = [];
  for (const screen of SCREENS) {
    game.openSample(screen);
    game.run(seconds);
    weights.push(playtest.textureBytes / MIB);
    for (const panel of playtest.openPanels) if (panel !== 'PanelMain') playtest.close(panel);
    game.run(seconds);
  }
  expect(Math.max(...weights)).toBeLessThan(limit);
});
