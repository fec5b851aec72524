/** A long visit: what the games have shown does not pile up in memory. */
import { expect, test } from 'vitest';
import { Game } from './Game';

const MIB = 1024 * 1024;
const SCREENS = [
  'PanelSummerParkour',
  'PanelCollectRoleEmaki',
  'PanelSkatingSuit',
  'PanelShoeSelect',
  'PanelManicure',
  'PanelSzz',
  'PanelDressUpRoomMain',
  'PanelCardMain',
] as const;

test('screen after screen, the textures stay below their limit', { timeout: 120_000 }, async () => {
  const game = await Game.startToTitle();
  game.enterHub();
  game.frameMs = 50;
  const { playtest } = game;
  const weights: number[] = [];
  for (const screen of SCREENS) {
    game.openSample(screen);
    game.run(20);
    weights.push(playtest.textureBytes / MIB);
    for (const panel of playtest.openPanels) if (panel !== 'PanelMain') playtest.close(panel);
    game.run(20);
  }
  expect(Math.max(...weights)).toBeLessThan(180);
  expect(playtest.textureBytes / MIB).toBeLessThan(130);
});
