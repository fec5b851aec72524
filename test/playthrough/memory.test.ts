/** A long visit: what the games have shown does not pile up in memory. */
import { expect, test } from 'vitest';
import { Game } from './Game';

const MIB = 1024 * 1024;
/** If nothing of the games before left, the last ones would take more. */
const LIMIT = 170;
/** Seconds that the curtain takes between two screens. */
const CURTAIN = 6;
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
  ['A child who takes her time', 20],
  ['One who runs from game to game', 4],
])('%s keeps the textures below their limit', { timeout: 120_000 }, async (_child, seconds) => {
  const game = await Game.startToTitle();
  game.setLine(() => ({ delay: 0.2 }));
  game.enterHub();
  game.frameMs = 100;
  const { playtest } = game;
  const weights: number[] = [];
  for (const screen of SCREENS) {
    playtest.enter(screen);
    game.run(CURTAIN + seconds);
    expect(playtest.isOpen(screen)).toBe(true);
    weights.push(playtest.textureBytes / MIB);
    playtest.goHome();
    game.run(CURTAIN + seconds);
  }
  expect(Math.max(...weights)).toBeLessThan(LIMIT);
});
