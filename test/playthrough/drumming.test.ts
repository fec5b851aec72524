/**
 * Small children drum on a button until something happens, and then a little longer. That leads where one tap leads, and
 * costs what one tap costs.
 */
import { setImmediate } from 'node:timers/promises';
import { expect, test } from 'vitest';
import type { AnyPanel } from '../../src/start/Sample';
import { CURRENCY } from '../../src/tables/items';
import { LUCK, seededRandom } from '../seededRandom';
import { hasTurn } from '../today';
import { Game } from './Game';
import { watchCosts } from './ImpatientFingers';
import { panelsOverHub } from './onHub';

/** Each screen has its turn once in so many days. `SHARE=all npx vitest run test/playthrough/drumming -t PanelShop` takes one. */
const DAYS = 25;
/** This screen lies between the hub and the one on which she drums, and has its way out where most have theirs. */
const BELOW: AnyPanel = 'PanelSuitType';
const MONEY = [CURRENCY.coin, CURRENCY.diamond, CURRENCY.clientTicket, CURRENCY.likeTicket];
/** Seconds between her taps, and until she rests. */
const PAUSE = 0.2;
const DRUMS = 2.4;
/** Seconds until all has come that follows. */
const REST = 4;

let running: Game | null = null;

async function start() {
  globalThis.gc?.();
  await setImmediate();
  const game = await Game.startToTitle();
  game.enterHub();
  game.frameMs = 50;
  game.inside.takeLotterySuits();
  const { mgrAdv } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  return game;
}
/** Leaves all screens, whatever opens then. */
function clear(game: Game) {
  for (let turn = 0; turn < 3; turn += 1) {
    if (!game.playtest.isOpen('PanelMain')) game.registry.mgrGame.tryEnterMain();
    game.until(() => game.playtest.isOpen('PanelMain') && game.playtest.isQuiet(), 30);
    game.playtest.closeAllBut('PanelMain', 'PanelTip');
    game.run(0.5);
  }
  return game.panels.join() === 'PanelMain';
}
/** Opens a screen anew, with the same luck each time. */
async function visit(panel: AnyPanel) {
  if (running && !clear(running)) running = null;
  running ??= await start();
  const game = running;
  Math.random = seededRandom(LUCK);
  for (const id of MONEY) game.inside.models.mItem.setItem(id, 10_000);
  game.openSample(BELOW);
  game.run(1);
  game.playtest.open(panel);
  game.until(() => game.playtest.isComplete(panel) && game.playtest.isOpen(panel), 60);
  game.run(1.5);
  return game;
}

/** Taps there for so many seconds, and tells where that has led and what it has cost. */
async function tapThere(panel: AnyPanel, path: string, seconds: number) {
  const game = await visit(panel);
  const place = game.targets.find((target) => target.path === path)?.place;
  if (!place) return 'it is not there';
  const costs = watchCosts(game);
  game.tapAt(place.x, place.y);
  for (let passed = PAUSE; passed < seconds; passed += PAUSE) {
    game.run(PAUSE - (2 * game.frameMs) / 1000);
    game.tapAt(place.x, place.y);
  }
  game.run(REST + DRUMS - seconds);
  return `${game.panels} for ${costs.join() || 'nothing'}`;
}
/** Answers what is different when she drums. */
async function compare(panel: AnyPanel, path: string, isNew: boolean) {
  if (isNew) running = null;
  const once = await tapThere(panel, path, 0);
  if (isNew) running = null;
  const drummed = await tapThere(panel, path, DRUMS);
  return once === drummed ? null : `${path}: one tap leads to ${once}, many to ${drummed}`;
}

const screens = panelsOverHub(await start()).sort();
const today = screens.filter((panel, index) => panel !== BELOW && hasTurn(index, DAYS));
test.each(today)('who drums on a button of %s comes where one tap leads', { timeout: 900_000 }, async (panel) => {
  const problems: (string | null)[] = [];
  const paths = new Set((await visit(panel)).targets.map(({ path }) => path));
  for (const path of paths) {
    if (!path.startsWith(`${panel}/`)) continue;
    // What the first tap has won is hers by the second. So two new players decide.
    if (await compare(panel, path, false)) problems.push(await compare(panel, path, true));
  }
  expect(problems.filter(Boolean)).toEqual([]);
});
