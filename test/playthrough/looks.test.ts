/**
 * `LOOKS=FOLDER npx vitest run test/playthrough/looks` writes down what each panel shows. If this is done before and
 * after a change that nobody should see, `diff -r` finds no difference between the two folders.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { test } from 'vitest';
import type { Sprite } from '../../src/platform';
import { seededRandom } from '../seededRandom';
import { enterHub } from './services';

const FOLDER = process.env.LOOKS;
/** How many seconds pass before each look at a panel. */
const PAUSES = [0, 0.4, 1.2, 3];
const NUMBERS = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'alpha', 'width', 'height'] as const;

/** One line for each node, without those below a hidden one. */
function describeNode(node: Sprite, above = ''): string[] {
  const path = `${above}/${node.name || '-'}`;
  if (!node.visible) return [`${path} is hidden`];
  const numbers = NUMBERS.map((name) => Number(node[name].toFixed(2)));
  const face = ['skin', 'text'].map((name) => JSON.stringify(Reflect.get(node, name)));
  return [[path, ...numbers, ...face].join(' '), ...node.children.flatMap((child) => describeNode(child, path))];
}

test.runIf(FOLDER)('the looks of all panels are written down', async () => {
  mkdirSync(FOLDER!, { recursive: true });
  let game = await enterHub();
  const atHome = game.playtest.openPanels;
  for (const panel of game.playtest.allPanels) {
    if (game.playtest.openPanels.join() !== atHome.join()) game = await enterHub();
    const { playtest } = game;
    playtest.close(panel);
    Math.random = seededRandom(1);
    game.openSample(panel);
    game.until(() => playtest.isComplete(panel), 60);
    const looks = PAUSES.flatMap((seconds) => {
      game.run(seconds);
      const root = playtest.find(panel);
      return [`After ${seconds} more seconds:`, ...(root ? describeNode(root) : ['The panel has closed.'])];
    });
    writeFileSync(`${FOLDER}/${panel}.txt`, `${looks.join('\n')}\n`);
    playtest.close(panel);
    playtest.closeAllBut(...atHome);
    game.run(1);
  }
});
