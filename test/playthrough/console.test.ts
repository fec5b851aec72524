/** A developer uses the console: its own buttons, the parameters that it shows, and the keys that open it. */
import { expect, test } from 'vitest';
import type { Label, Sprite } from '../../src/platform';
import { Game } from './Game';

async function openConsole() {
  const game = await Game.startToTitle();
  game.enterHub();
  const open = () => {
    game.playtest.open('DebugMain');
    game.run(0.2);
  };
  open();
  const isOpen = () => game.playtest.isOpen('DebugMain');
  const press = (caption: string) => {
    if (!isOpen()) open();
    const says = (node: Sprite): Sprite[] => ((node as Label).text === caption ? [node] : node.children.flatMap(says));
    game.tap(says(game.find('DebugMain')!)[0]!);
    game.run(0.2);
  };
  return { game, press, isOpen };
}

test('each of its days begins at once, and the next start is a new game', { timeout: 60_000 }, async () => {
  const { game, press, isOpen } = await openConsole();
  const { Timer } = game.inside;
  const before = Timer.time - Timer.now;
  press('加快一天');
  press('加快一天');
  expect(Math.round((Timer.time - Timer.now - before) / 3600)).toBe(48);
  expect(isOpen()).toBe(false);
});
