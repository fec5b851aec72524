/** A finger that waits until it can reach what it wants to press. */
import { expect } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import type { Sprite, XY } from '../../src/platform';
import type { Game } from './Game';
import { tapTwice } from './services';

interface LongList {
  centerTo(index: number): void;
  getItem(index: number): { readonly resNode: Sprite } | undefined;
}

/** The path of a node, or several of which the first one that can be reached counts. */
type Step = string | readonly string[];

/** For how many frames a node must stay within reach. */
const STILL = 5;

/** Presses the nodes one after the other, each as soon as it stops moving and nothing covers it. */
export function press(game: Game, ...steps: readonly Step[]) {
  for (const step of steps) game.tap(waitToPress(game, step));
}
function waitToPress(game: Game, step: Step): string {
  const reachable = () => [step].flat().find((path) => game.playtest.canTap(path));
  // What slides in or out may stop for a moment.
  let since = 0;
  const isStill = () => {
    since = reachable() ? since + 1 : 0;
    return since > STILL;
  };
  game.until(isStill, 40, `${step}`);
  return reachable()!;
}
/** Presses with two quick taps, which must not do more than one. */
export const pressTwice = (game: Game, step: Step) => tapTwice(game, waitToPress(game, step));

/** Scrolls an entry of a long list into view, and taps it. */
export function tapEntry(game: Game, list: LongList, index: number) {
  list.centerTo(index);
  game.run(0.1);
  const entry = list.getItem(index);
  if (!entry) throw new Error(`The list shows no entry ${index}; these are open: ${game.panels}`);
  game.tap(entry.resNode);
  game.run(1);
}

/** Taps a place in a list or another node, counted from its top left corner. */
export function tapIn(game: Game, path: string, place: XY) {
  const { x, y } = game.find(path)!.localToGlobal(place);
  game.tapAt(x, y);
}

/** Taps the first entry that can be reached, by the name of its button. */
export const tapFirst = (game: Game, name: string) =>
  game.tap(game.targets.find(({ path }) => path.includes(name))!.node);

/** Closes the window that shows something new, whether it offers more for an ad or not. */
export function takeItem(game: Game) {
  press(game, ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose']);
  game.run(2);
}
/** Presses any of these that can be reached, the first ones first, until a condition is true. */
export function pressUntil(game: Game, isSo: () => boolean, paths: readonly string[], seconds = 120) {
  const PAUSE = 0.3;
  for (let passed = 0; !isSo(); passed += PAUSE) {
    if (passed > seconds) throw new Error(`Not within ${seconds} seconds: ${isSo}; these are open: ${game.panels}`);
    const path = paths.find((each) => game.playtest.canTap(each));
    if (path) game.tap(path);
    game.run(PAUSE);
  }
}

/** Asks to leave a game, thinks for a while, and stays. What the game opens next must wait for the answer. */
export function hesitate(game: Game, panel: PanelName, next: PanelName) {
  game.run(0.1);
  game.tap(`${panel}/cc_buttonClose`);
  game.waitFor('PanelDialog');
  game.run(6);
  expect(game.panels.at(-1)).toBe('PanelDialog');
  game.tap('PanelDialog/cc_buttonNo');
  game.waitFor(next, 30);
}

/** Turns back without a connection, which returns at that moment: one file arrives, and no other. */
export function turnBack(game: Game) {
  const arriving = 'res/cfg/editorConfig.json';
  press(game, 'PanelReconnectDialog/cc_buttonYes');
  game.waitToTap('wayBack');
  game.setConnection((url) => (url === arriving ? {} : { failure: 0 }));
  game.inside.loader.load(arriving, 'json');
  game.run(0.1);
  expect(game.inside.loader.isSilent).toBe(false);
  game.tap('wayBack');
}
