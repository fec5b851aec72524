/**
 * A small child taps everything, and never drags. Where a game wants a finger to move, a hand must show her how, in its
 * guide or by a `MoveHint`: she cannot read what else the screen says.
 */
import { expect, test } from 'vitest';
import type { Sprite } from '../../src/platform';
import { todaysShare } from '../today';
import { Game, type Target } from './Game';
import { skipFirstRun } from './guideSigns';
import { WAY_OUT } from './wildTaps';

const DAYS = 25;
/** Seconds for which she plays on each screen, from one tap to the next, and until she must have seen a hand. */
const PLAYS = 20;
const PAUSE = 0.8;
const PATIENCE = 5;
const FINGER = 'res/ui/pnl_guide/finger.png';
const SKIPS = /btnJump$/;

/** Here a finger may move something, but nobody needs that to go on. */
const OPTIONAL = [
  // It turns the doll, or makes her dance.
  /\/cc_(touchNode|contractNode)$|^PanelShopPart\//,
  /\/cc_input\w+$|\/cc_textInput$/,
  // Things in a house also react to taps.
  /^PanelRoleHouse\//,
  // The card itself shows a hand that rubs it.
  /^PanelZhenZhenLifeEnd\//,
  // Furniture can stay where a tap has put it.
  /^PanelDressUpRoomMain\//,
  // No way leads there yet.
  /^PanelRoleHouseDraw\//,
];

const isHand = (node: Sprite): boolean =>
  node.visible && ((node.texture?.url === FINGER && node.alpha > 0) || node.children.some(isHand));

/** Whether a node wants a finger that moves: it hears when it is pressed, but not when it is tapped. */
function wantsStroke({ inside }: Game, { node, path }: Target): boolean {
  const isTapped = node.hasListener('click') || node.hasListener('uibutton_click');
  const isList = node.getComponent(inside.ScrollView) !== null;
  return node.hasListener('mousedown') && !isTapped && !isList && !OPTIONAL.some((way) => way.test(path));
}

async function startInHub() {
  const game = await Game.startToTitle();
  game.enterHub();
  game.frameMs = 50;
  game.playtest.allowGuides();
  skipFirstRun(game);
  return game;
}

let game = await startInHub();
const panelsAtHome = game.playtest.openPanels;
const screens = game.playtest.allPanels.filter((name) => !/^(Debug|Editor|PanelMain$)/.test(name));

test.each(todaysShare(screens, DAYS))('who only taps on %s is shown how to move her finger', async (panel) => {
  if (game.playtest.openPanels.join() !== panelsAtHome.join()) game = await startInHub();
  const { playtest } = game;
  playtest.close(panel);
  game.openSample(panel);
  const taps = new Map<string, number>();
  const waited = new Map<string, number>();
  const isHers = ({ path, node }: Target) => /^Panel/.test(path) && !WAY_OUT.test(node.name) && !SKIPS.test(path);
  for (let passed = 0; passed < PLAYS && playtest.isOpen(panel); passed += PAUSE) {
    game.run(PAUSE);
    if (isHand(game.stage)) return playtest.closeAllBut(...panelsAtHome);
    const targets = game.targets.filter(({ path }) => path.startsWith(`${panel}/`) || path.startsWith('PanelGuide/'));
    for (const { path } of targets.filter((target) => wantsStroke(game, target))) {
      waited.set(path, (waited.get(path) ?? 0) + PAUSE);
    }
    const [next] = targets.filter(isHers).sort((one, other) => (taps.get(one.path) ?? 0) - (taps.get(other.path) ?? 0));
    if (next) {
      taps.set(next.path, (taps.get(next.path) ?? 0) + 1);
      game.tapAt(next.place.x, next.place.y);
    } else playtest.closeAllBut(panel, 'PanelGuide', ...panelsAtHome);
  }
  playtest.closeAllBut(...panelsAtHome);
  game.run(0.5);
  expect([...waited].flatMap(([path, seconds]) => (seconds > PATIENCE ? path : []))).toEqual([]);
});
