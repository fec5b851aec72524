/**
 * Small children drum on a button until something happens, and then a little longer. Others are quick: they tap a
 * button as soon as they have seen it. Others miss it at first. All get where a patient player gets with one tap, for
 * the same price.
 */
import { expect, test } from 'vitest';
import type { Sprite, XY } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { LUCK, seededRandom } from '../seededRandom';
import { todaysShare } from '../today';
import { isInFront } from './atHome';
import { offerVideos } from './channel';
import type { Game, Target } from './Game';
import { watchCosts } from './ImpatientFingers';
import { panelsOverHub } from './onHub';
import { startToPlay } from './plays';
import { MONEY } from './services';

/** Each screen is tested once in this many days. */
const DAYS = 25;
/** This screen lies between the hub and the one on which she drums, and has its way out where most have theirs. */
const BELOW: AnyPanel = 'PanelSuitType';
/** Seconds between her taps, and until she rests. */
const PAUSE = 0.2;
const DRUMS = 2.4;
/** Seconds in which a patient player looks at a screen, and until everything has come that follows. */
const LOOK = 4;
const REST = 7;

/** Some buttons come and go, such as the words of the babies. */
const GONE = 'it is not there';
/** Some buttons never stand quite still: they move by this many pixels in a frame. */
const FLOATING = 3;

interface Taps {
  readonly seconds: number;
  /** She does not look at the screen first. */
  readonly isQuick?: boolean;
  /** At first she taps beside the button, and then her finger slips off it. */
  readonly isClumsy?: boolean;
}
const ONE_TAP: Taps = { seconds: 0 };
const OTHERS: Readonly<Record<string, Taps>> = {
  'many taps': { seconds: DRUMS },
  'one tap at once': { seconds: 0, isQuick: true },
  'many taps after a miss and a slip': { seconds: DRUMS, isClumsy: true },
};
/** By how many pixels she misses a button, and the seconds until she tries again. */
const MISS = 12;
const NEXT_TRY = 0.4;

/**
 * Buttons that the player is meant to press again and again: she walks from page to page, tears packs open, opens a
 * level and plays it, and takes what the friends bring whom she has invited, or what the side bar gives.
 */
const GOES_ON =
  /^Panel(AnniversarReview1?\/.*buttonGo|Card(AdDraw|Draw|DrawSpecial)\/|DouFuLevel\/.*buttonLevelSpe|(Invite|LaunchReward)\/.*buttonToGo)/;

/** The other random numbers that are tried before a difference counts. Seeds close to each other begin alike. */
const OTHER_LUCK = [1, 2, 3, 4, 5, 6].map((step) => LUCK + 1000 * step);

let running: Game | null = null;

/** All new games are the same. */
async function start() {
  Math.random = seededRandom(LUCK);
  const game = await startToPlay();
  offerVideos(game);
  return game;
}
/** Leaves all screens, whatever opens then. False if something keeps her from the hub, such as a film over it. */
function clear(game: Game) {
  const { playtest } = game;
  // A film that still plays leads home, too, and speaks meanwhile.
  game.errors.allow(/PanelMain stands twice|speaks behind the curtain/);
  for (let turn = 0; turn < 3; turn++) {
    if (!playtest.isOpen('PanelMain')) playtest.goHome();
    for (let half = 0; half < 40 && !(playtest.isOpen('PanelMain') && playtest.isQuiet()); half++) game.run(0.5);
    playtest.closeAllBut('PanelMain', 'PanelTip');
    game.run(0.5);
  }
  return game.panels.join() === 'PanelMain' && isInFront(game, 'PanelMain');
}
/** Opens a screen anew, with the same luck each time. */
async function visit(panel: AnyPanel, luck = LUCK) {
  // After a failure a new game starts.
  const earlier = running;
  running = null;
  const game = earlier && clear(earlier) ? earlier : await start();
  // These screens were opened by no button, so what they lead to may not expect the others.
  game.errors.allow(new RegExp(`${BELOW} stands twice|by itself, over ${panel}`));
  Math.random = seededRandom(luck);
  for (const id of MONEY) game.setCount(id, 10_000);
  game.openSample(BELOW);
  game.run(1);
  game.playtest.open(panel);
  // Some samples take care of what opens over them.
  for (let half = 0; half < 20 && !game.playtest.isComplete(panel); half++) game.run(0.5);
  game.until(() => game.playtest.isOpen(panel), 30);
  running = game;
  return game;
}

const find = (game: Game, path: string) => game.targets.find((target) => target.path === path);

/** Waits until the player has seen a button and it slides no more, for at most as long as a patient player looks. */
function waitToSee(game: Game, path: string) {
  let last: XY | undefined;
  for (let passed = 0; passed < LOOK; passed += game.frameMs / 1000) {
    const place = find(game, path)?.place;
    const isStill = place && last && Math.hypot(place.x - last.x, place.y - last.y) < FLOATING;
    if (isStill && game.inside.stage.hasSeen(place.x, place.y)) return;
    last = place;
    game.run(0);
  }
}
/** A place close to a button where nothing reacts to a tap; undefined if something does on all sides. */
function beside(game: Game, button: Sprite): XY | undefined {
  const { stage } = game.inside;
  const { width, height } = button;
  const from = button.localToGlobal({ x: 0, y: 0 });
  const to = button.localToGlobal({ x: width, y: height });
  const middle = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
  const isEmpty = ({ x, y }: XY) => {
    let hit: Sprite | null = stage.nodeAt(x, y);
    while (hit && !hit.hasListener('click')) hit = hit.parent;
    return x > 0 && y > 0 && x < stage.width && y < stage.height && !hit;
  };
  return [
    { x: Math.min(from.x, to.x) - MISS, y: middle.y },
    { x: Math.max(from.x, to.x) + MISS, y: middle.y },
    { x: middle.x, y: Math.min(from.y, to.y) - MISS },
    { x: middle.x, y: Math.max(from.y, to.y) + MISS },
  ].find(isEmpty);
}
/** Taps beside a button, and then slips off it. Other things can be dragged, so a slip would move them. */
function fumble(game: Game, { node, place }: Target) {
  const empty = node.hasListener('click') && beside(game, node);
  if (!empty) return;
  game.tapAt(empty.x, empty.y);
  game.run(NEXT_TRY);
  game.drag([place, empty]);
  game.run(NEXT_TRY);
}
/** Taps a button, and tells where that has led and what it has cost. */
async function tapThere(panel: AnyPanel, path: string, { seconds, isQuick, isClumsy }: Taps, luck?: number) {
  const game = await visit(panel, luck);
  if (isQuick) waitToSee(game, path);
  else game.run(LOOK);
  const target = find(game, path);
  if (!target) return GONE;
  const costs = watchCosts(game);
  if (isClumsy) fumble(game, target);
  const { x, y } = target.place;
  game.tapAt(x, y);
  for (let passed = PAUSE; passed < seconds; passed += PAUSE) {
    game.run(PAUSE - (2 * game.frameMs) / 1000);
    game.tapAt(x, y);
  }
  game.run(REST + (isQuick ? LOOK : 0) + DRUMS - seconds);
  return `${game.panels} for ${costs.join() || 'nothing'}`;
}
/** Returns what is different for a player who taps otherwise. A new player has yet to win what the first tap gives. */
async function compare(panel: AnyPanel, path: string, isNew: boolean) {
  const tapAnew = (taps: Taps, luck?: number) => {
    if (isNew) running = null;
    return tapThere(panel, path, taps, luck);
  };
  const patient = await tapAnew(ONE_TAP);
  for (const [name, taps] of Object.entries(OTHERS)) {
    const result = await tapAnew(taps);
    // Perhaps luck decides where this button leads.
    let isSame = result === patient || [result, patient].includes(GONE);
    for (const luck of isNew ? OTHER_LUCK : []) isSame ||= result === (await tapAnew(ONE_TAP, luck));
    if (!isSame) return `${path}: one tap leads to ${patient}, ${name} to ${result}`;
  }
  return null;
}

const screens = panelsOverHub(await start()).filter((panel) => panel !== BELOW);
test.each(todaysShare(screens.sort(), DAYS))('hasty fingers come where one tap leads on %s', async (panel) => {
  const problems: (string | null)[] = [];
  // An earlier screen may have used up what this one shows. A new game still has it.
  const game = await visit(panel).catch(() => visit(panel));
  game.run(LOOK);
  const paths = new Set(game.targets.map(({ path }) => path));
  for (const path of paths) {
    if (!path.startsWith(`${panel}/`) || GOES_ON.test(path)) continue;
    if (await compare(panel, path, false)) problems.push(await compare(panel, path, true));
  }
  expect(problems.filter(Boolean)).toEqual([]);
});
