/**
 * Whatever the player pays for is hers at once, with an ad or with diamonds. The page may close a second later, while a
 * film still shows the prize.
 */
import { beforeEach, expect, test } from 'vitest';
import { LUCK, pick, seededRandom } from '../seededRandom';
import { todaysShare } from '../today';
import { offerVideos } from './channel';
import type { Game } from './Game';
import { panelsOverHub } from './onHub';
import { playBoth, watchPayments } from './secondGame';
import { enterHub, giveMostChips, MONEY } from './services';
import { Child, WAY_OUT } from './wildTaps';

/** Each panel is tested once in this many days. */
const DAYS = 25;

/** How often each panel is visited, as long as there is something new or something to pay for. */
const VISITS = 3;
const MOST_PRESSES = 10;
const PAUSE = 1.5;
/** A line through the middle of the screen, in fractions of its size: some games require drawing. */
const STROKE = [0, 1, 2, 3, 4, 5, 6, 7].map((step) => [0.25 + 0.07 * step, step % 2 ? 0.5 : 0.7] as const);
/** Buttons that may cost something. */
const PAYS = /Ad|Buy|Cost|Video/;

/** The player is rich, every video is on offer, and everything counts for a quest. */
function prepare(game: Game) {
  game.frameMs = 100;
  const { mgrOffline, db } = game.registry;
  const { mGoal } = game.inside.models;
  offerVideos(game);
  db.cop.b_show_adv_cost = 1;
  for (const id of MONEY) game.give(id, 10_000);
  // Whoever pays for a house sees it at once, and a page that closes before has not been there.
  const goals = Object.values(db.get_goal_db_map()).filter(({ targetId }) => targetId !== 'visit');
  for (const { id } of goals) if (!mGoal.exists(id)) mGoal.register(id);
  mgrOffline.resetOfflineTime();
}

/**
 * Presses the buttons that were pressed least, starting with those that may cost something, until the player has paid.
 * Returns what for.
 */
function pay(game: Game, random: () => number, pressed: string[]): string | null {
  const paid = watchPayments(game);
  for (let press = 0; press < MOST_PRESSES && !paid(); press++) {
    const targets = game.targets.filter(({ path, node }) => !path.startsWith('PanelMain/') && !WAY_OUT.test(node.name));
    const rank = ({ path, node }: (typeof targets)[number]) =>
      2 * pressed.filter((earlier) => earlier === path).length + (PAYS.test(node.name) ? 0 : 1);
    const least = Math.min(...targets.map(rank));
    const next = pick(
      targets.filter((target) => rank(target) === least),
      random,
    );
    if (!next) break;
    pressed.push(next.path);
    game.tapAt(next.place.x, next.place.y);
    game.run(PAUSE);
    if (!PAYS.test(next.node.name)) {
      game.drag(STROKE.map(([x, y]) => ({ x: x * game.stage.width, y: y * game.stage.height })));
    }
  }
  return paid() && `${paid()}, by ${pressed.at(-1)}`;
}

let game = await enterHub();
/**
 * One player is used for several panels, as long as she finds home. After that there would be too little left to win.
 */
const PANELS_OF_ONE = 8;
let panelsLeft = PANELS_OF_ONE;
beforeEach(async () => {
  if (panelsLeft === 0) {
    game = await enterHub();
    panelsLeft = PANELS_OF_ONE;
  }
});

const panels = panelsOverHub(game)
  .filter((name) => name !== 'PanelGuide')
  .sort();
const today = todaysShare(panels, DAYS);

test.each(today)('what the player pays for in %s is saved a second later', async (panel) => {
  const left = panelsLeft - 1;
  panelsLeft = 0;
  const random = seededRandom(LUCK);
  const pressed: string[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    const known = new Set(pressed).size;
    prepare(game);
    if (visit > 0) giveMostChips(game);
    game.openSample(panel);
    game.run(3);
    const what = pay(game, random, pressed);
    if (what) {
      const { lost, second } = await playBoth(game);
      expect(lost, `${what}, gives this too late`).toEqual([]);
      game = second ?? game;
    }
    new Child(game, random).goHome();
    if (!what && new Set(pressed).size === known) break;
  }
  panelsLeft = left;
});
