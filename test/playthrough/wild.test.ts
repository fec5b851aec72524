/** Small children press everything, twice, and do not wait. Whatever they do, nothing breaks, and there is a way home. */
import { expect, test, vi } from 'vitest';
import type { Sprite } from '../../src/platform';
import { Game } from './Game';

const TAPS = 250;
const BUTTON = /^cc_(bg|button|btn|photo\d)/;
/** They lead away from a screen, the gentlest first. */
const EXITS = ['buttonClose', 'btnBack', 'buttonBack', 'buttonNo', 'buttonOk', 'buttonYes', 'buttonStart', 'bg'];

/** The same numbers every time, also for the game. */
function throwDice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 1664525 + 1013904223) % 2 ** 32;
    return state / 2 ** 32;
  };
}
function buttonsBelow(node: Sprite): Sprite[] {
  if (!node.visible) return [];
  return [...(BUTTON.test(node.name) ? [node] : []), ...node.children.flatMap(buttonsBelow)];
}

test.each([1, 2])('wild taps, for the %i. time', { timeout: 120_000 }, async (seed) => {
  const random = throwDice(seed);
  vi.spyOn(Math, 'random').mockImplementation(random);
  const game = await Game.startToTitle();
  // Half of all ads fail.
  game.registry.SDKBridge.sendToSdk('/c/setVuzirururDebugMode', { debugMode: 2 });
  const seen = new Set<string>();
  for (let tap = 0; tap < TAPS; tap += 1) {
    for (const panel of game.panels) seen.add(panel);
    const places = buttonsBelow(game.stage).flatMap((button) => game.placeOf(button) ?? []);
    const { x, y } = places[Math.floor(random() * places.length * 1.3)] ?? { x: random() * 576, y: random() * 1024 };
    for (let times = random() < 0.25 ? 2 : 1; times > 0; times -= 1) game.tapAt(x, y);
    game.run([0.05, 0.5, 3][Math.floor(random() * 3)]!);
  }
  expect(seen.size).toBeGreaterThan(5);

  game.run(3);
  for (let step = 0; step < 40 && game.panels.join() !== 'PanelMain'; step += 1) {
    const exit = EXITS.map((name) => game.find(`${game.panels.at(-1)}/cc_${name}`)).find((node) => node !== null);
    if (exit && game.placeOf(exit)) game.tap(exit);
    game.run(3);
  }
  expect(game.panels).toEqual(['PanelMain']);
});
