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
const REST = 7;

/**
 * Buttons that the player is meant to press again and again: she walks from page to page, tears packs open, opens a level
 * and plays it, and takes what the friends bring whom she has invited.
 */
const GOES_ON =
  /^Panel(AnniversarReview1?\/.*buttonGo|Card(AdDraw|Draw|DrawSpecial)\/|DouFuLevel\/.*buttonLevelSpe|Invite\/.*buttonToGo)/;

/** So many other dice are thrown before a difference counts. */
const OTHER_LUCK = 4;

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
/** Leaves all screens, whatever opens then. False if something keeps her from the hub. */
function clear(game: Game) {
  const { playtest } = game;
  // A film that still plays leads home, too.
  game.errors.allow(/PanelMain stands twice/);
  for (let turn = 0; turn < 3; turn += 1) {
    if (!playtest.isOpen('PanelMain')) game.registry.mgrGame.tryEnterMain();
    for (let half = 0; half < 40 && !(playtest.isOpen('PanelMain') && playtest.isQuiet()); half += 1) game.run(0.5);
    playtest.closeAllBut('PanelMain', 'PanelTip');
    game.run(0.5);
  }
  return game.panels.join() === 'PanelMain';
}
/** Opens a screen anew, with the same luck each time. */
async function visit(panel: AnyPanel, luck = LUCK) {
  // After a failure a new game starts.
  const earlier = running;
  running = null;
  if (earlier && clear(earlier)) running = earlier;
  running ??= await start();
  const game = running;
  // These screens were opened by no button, so what they lead to may not expect the others.
  game.errors.allow(new RegExp(`${BELOW} stands twice|by itself, over ${panel}`));
  Math.random = seededRandom(luck);
  for (const id of MONEY) game.inside.models.mItem.setItem(id, 10_000);
  game.openSample(BELOW);
  game.run(1);
  game.playtest.open(panel);
  // Some samples take care of what opens over them.
  for (let half = 0; half < 20 && !game.playtest.isComplete(panel); half += 1) game.run(0.5);
  game.until(() => game.playtest.isOpen(panel), 30);
  game.run(3);
  return game;
}

/** Taps there for so many seconds, and tells where that has led and what it has cost. */
async function tapThere(panel: AnyPanel, path: string, seconds: number, luck = LUCK) {
  const game = await visit(panel, luck);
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
/** Returns what is different if she keeps tapping. A new player has yet to win what the first tap gives. */
async function compare(panel: AnyPanel, path: string, isNew: boolean) {
  const tapAnew = (seconds: number, luck?: number) => {
    if (isNew) running = null;
    return tapThere(panel, path, seconds, luck);
  };
  const once = await tapAnew(0);
  const often = await tapAnew(DRUMS);
  if (once === often) return null;
  // Perhaps luck decides where this button leads.
  for (let luck = LUCK + 1; isNew && luck <= LUCK + OTHER_LUCK; luck += 1) {
    if (often === (await tapAnew(0, luck))) return null;
  }
  return `${path}: one tap leads to ${once}, many to ${often}`;
}

const screens = panelsOverHub(await start()).sort();
const today = screens.filter((panel, index) => panel !== BELOW && hasTurn(index, DAYS));
test.each(today)('who drums on a button of %s comes where one tap leads', { timeout: 900_000 }, async (panel) => {
  const problems: (string | null)[] = [];
  const paths = new Set((await visit(panel)).targets.map(({ path }) => path));
  for (const path of paths) {
    if (!path.startsWith(`${panel}/`) || GOES_ON.test(path)) continue;
    if (await compare(panel, path, false)) problems.push(await compare(panel, path, true));
  }
  expect(problems.filter(Boolean)).toEqual([]);
});
