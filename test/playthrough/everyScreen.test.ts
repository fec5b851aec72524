/**
 * Every screen of every game. Each game is played on its main path again and again, and each time something happens to
 * another of its screens:
 * - It does not load. The player turns back as soon as possible, and the connection works again.
 * - The player taps once more on what has opened it.
 * - The page closes.
 * - If the screen opens by itself, a notice appears a moment before that. Nothing may cover it.
 *
 * The player must always be able to continue, and must keep everything that was won by then or would have been won.
 *
 * `MISHAP='nails closed 4'` tests only the mishaps whose names match.
 */
import { expect, test } from 'vitest';
import type { XY } from '../../src/platform';
import { LOSSES } from '../../tools/ErrorLog';
import { todaysShare } from '../today';
import { comeHome } from './atHome';
import type { Game } from './Game';
import { PLAYS, type Play, startToPlay } from './plays';
import { type AskedScreen, ScreenWatch } from './ScreenWatch';
import { estateOf, playBoth } from './secondGame';

type Mishap = (game: Game, place: number) => void;

const DAYS = 30;

/**
 * What still fails, by game, mishap and screen. After mending a line, or finding that the test asks too much, remove
 * it.
 */
const KNOWN: readonly string[] = [];
const MISHAP = new RegExp(process.env.MISHAP ?? '');

/**
 * On these screens the player still plays, or decides whether the game is over. Closing the page there loses no win.
 */
const UNDECIDED =
  /^Panel(Over|Dialog|DressUpRoomSaveTip|ClassTeacherStage|Szz|Order|OrderList|Skating2ndPhaseRevive|SkatingSuit|FashionSkating)\//;

/**
 * Some screens give their presents on the next visit. A visit to a house counts when it takes place, and so does its
 * quest.
 */
const NEXT_TIME =
  /^\/(items_data\/pet_pyq_chip|open_pet_get_chip_count|s_goal_data\/ROLE_HOUSE\/visit\/.+|quest_data\/1815\/state)$/;

const DEAD = { failure: 0 };
/** The first run has no way back, so the player waits until the connection works again, this many seconds later. */
const PATIENCE = 15;
const STEP = 0.1;
/** Seconds until the player has seen where a button leads. */
const PAUSE = 1;
/** Seconds that the player needs for a notice. */
const READING = 3;
/** Rewards may be shown at once. */
const REWARD = 'PanelItemGet';
const NOTICE = 'PanelReconnectDialog/cc_buttonYes';
const ARROW = 'wayBack';
/** The ads that give a chip. Each offer of a chip asks for one of them. */
const CHIP_AD = /_(key|chip|chip_get|staves)$|^get_staves/;
const OFFERS = '/chip_offers_due/';
/** The way into this game already asks for the ad that is only offered at its end. */
const ASKS_EARLY = 'PanelManicurePreview';
/** What grows in any game, and the number of a client who was drawn. */
const ANYWAY = /^(__|key_statistics|aotu_increase_data|RECORD_ANNIVERSARY|special_level_idx)/;
/** How many times a game is played without mishaps: what was won by chance is not in all of them. */
const ROUNDS = 6;

/** The player is on the hub again, and starts the game again. */
class LedHome extends Error {}
class PageClosed extends Error {}

/** Chance decides which garment it is, which dance, which classmate. So only the kind counts. */
function kindOf(game: Game, path: string) {
  const [, key = '', id = ''] = path.split('/');
  if (key !== 'items_data') return key;
  return game.registry.db.get_item_db_map()[id]?.gid === undefined ? id : 'garments';
}
function estate(game: Game) {
  game.inside.FileRecord.flush();
  return estateOf(game.saved);
}
/**
 * Plays a game until the player is back on the hub. Returns the kinds of things of which the player has more. If the
 * game leads to the hub too early, it starts again, unless the player has won everything in `wanted` by then.
 */
async function play(game: Game, way: Play, wanted: readonly string[] = []): Promise<ReadonlySet<string>> {
  const before = estate(game);
  const gained = () => {
    const after = estate(game);
    const grown = Object.keys(after).filter((path) => after[path]! > (before[path] ?? 0));
    return new Set(grown.map((path) => kindOf(game, path)));
  };
  let hasPlayed = false;
  const begin = async () => {
    if (!hasPlayed) await way(game);
    hasPlayed = true;
    comeHome(game);
  };
  try {
    await begin();
  } catch (error) {
    if (!(error instanceof LedHome)) throw error;
    comeHome(game);
    const now = gained();
    if (wanted.length === 0 || !wanted.every((kind) => now.has(kind))) await begin();
  }
  return gained();
}

/** Returns a function that gives the place of the last tap. */
function watchTaps(game: Game): () => XY {
  const { tapAt } = game;
  let last: XY = { x: 0, y: 0 };
  game.tapAt = (x, y) => {
    last = { x, y };
    tapAt.call(game, x, y);
  };
  return () => last;
}

/** The screen does not load. The player first does what is possible about that, and then continues. */
const loseScreen: Mishap = (game, place) => {
  const { run } = game;
  const lastTap = watchTaps(game);
  let endWait: (() => void) | null = null;
  game.run = (seconds) => {
    run.call(game, seconds);
    const call = endWait;
    endWait = null;
    call?.();
  };
  const turnBack = (screen: AskedScreen, comeNow: () => void, tap: XY, panels: string) => {
    const canGo = () => game.playtest.canTap(ARROW);
    for (let passed = 0; passed < PATIENCE && !canGo(); passed += STEP) {
      run.call(game, STEP);
      if (game.playtest.canTap(NOTICE)) game.tap(NOTICE);
    }
    const hasWay = canGo();
    if (hasWay) game.tap(ARROW);
    const isBack = hasWay && screen.isGone();
    game.setConnection(() => ({}));
    comeNow();
    if (hasWay && screen.isBehindCurtain) throw new LedHome();
    run.call(game, PAUSE);
    if (isBack && game.panels.join() !== panels) throw new LedHome();
    if (isBack) game.tapAt(tap.x, tap.y);
    run.call(game, PAUSE);
  };
  new ScreenWatch(game, (screen, now) => {
    if (now !== place) return;
    game.errors.allow(...LOSSES);
    const comeNow = screen.holdBack();
    game.setConnection(() => DEAD);
    const tap = lastTap();
    const panels = game.panels.join();
    endWait = () => turnBack(screen, comeNow, tap, panels);
  });
};

/** How many screens have opened, the taps since the last one, and the seconds since the last tap. */
type Moment = readonly [screens: number, taps: number, seconds: number];

/** Returns a function that tells what moment of the game it is. `asked` gets the last moment before each screen. */
function watchMoments(game: Game, asked: (moment: Moment) => void = () => {}): () => Moment {
  const { tapAt } = game;
  const { Timer } = game.inside;
  let screens = 0;
  let taps = 0;
  let tapped = Timer.elapsed;
  const now = (): Moment => [screens, taps, Timer.elapsed - tapped];
  game.tapAt = (x, y) => {
    taps += 1;
    tapped = Timer.elapsed;
    tapAt.call(game, x, y);
  };
  new ScreenWatch(game, (_, place) => {
    asked(now());
    screens = place;
    taps = 0;
  });
  return now;
}
/** A notice appears a second before the screen opens, and the player reads it. Returns what has covered it. */
async function readNotice(game: Game, way: Play, [screens, taps, seconds]: Moment) {
  const { run } = game;
  const now = watchMoments(game);
  let covers: string[] = [];
  let isRead = false;
  game.run = (length) => {
    const [nowScreens, nowTaps, passed] = now();
    const wait = Math.max(0, seconds - PAUSE - passed);
    if (isRead || nowScreens !== screens || nowTaps !== taps || wait > length) return run.call(game, length);
    isRead = true;
    run.call(game, wait);
    game.registry.mgrAlert.alertDialog('今天也要开心哦！');
    run.call(game, READING);
    const { panels } = game;
    const place = panels.lastIndexOf('PanelDialog');
    if (place >= 0) covers = panels.slice(place + 1).filter((panel) => panel !== REWARD);
    game.playtest.close('PanelDialog');
    run.call(game, length - wait);
  };
  try {
    await play(game, way);
  } catch (error) {
    // The play itself may not go on as planned.
    if (String(error).includes('by itself, over')) throw error;
    game.errors.take();
  }
  return covers.map((panel) => `sight of the notice, which ${panel} covers`);
}

/** The player taps twice more on what has opened the screen. */
const tapAgain: Mishap = (game, place) => {
  const { run, tapAt } = game;
  const lastTap = watchTaps(game);
  let isAsked = false;
  new ScreenWatch(game, (_, now) => {
    isAsked ||= now === place;
  });
  const runAndTap = (seconds: number) => {
    run.call(game, seconds);
    if (!isAsked) return;
    isAsked = false;
    const { x, y } = lastTap();
    for (const pause of [0, 0.3]) {
      tapAt.call(game, x, y);
      run.call(game, pause);
    }
  };
  // In small steps, because the finger taps again as soon as the screen is on its way, not when it has been open a
  // while.
  game.run = (seconds) => {
    let left = seconds;
    for (; left > STEP; left -= STEP) runAndTap(STEP);
    runAndTap(left);
  };
};

/** Returns a function that gives the ads for chips that have been offered since. */
function watchChipOffers({ registry: { mgrAdv } }: Game): () => string[] {
  const offered = new Set<string>();
  const { offer } = mgrAdv;
  mgrAdv.offer = (point, ...more) => {
    if (CHIP_AD.test(point)) offered.add(point);
    return offer.call(mgrAdv, point, ...more);
  };
  return () => [...offered];
}

/**
 * The page closes while the screen loads. Returns what the player had by then, but does not have after another start.
 * If she would still have been offered a chip, the offer must be due.
 */
async function closePage(game: Game, way: Play, place: number) {
  const { run } = game;
  let offers: (() => string[]) | undefined;
  new ScreenWatch(game, ({ name }, now) => {
    if (now === place) offers = name === ASKS_EARLY ? () => [] : watchChipOffers(game);
  });
  game.run = (seconds) => {
    run.call(game, seconds);
    if (offers) throw new PageClosed();
  };
  try {
    await play(game, way);
  } catch (error) {
    if (!(error instanceof PageClosed)) throw error;
  }
  game.run = run;
  const { lost, stored } = await playBoth(game, UNDECIDED);
  const isDue = Object.entries(estateOf(stored)).some(([path, count]) => path.startsWith(OFFERS) && count > 0);
  // Who has not finished her work is offered the chip when she does.
  const isUnfinished = Object.keys(stored).some((key) => key.includes('draft_'));
  const missed = isDue || isUnfinished || !offers ? [] : offers().map((point) => `the offer ${point}`);
  return [...lost.filter((path) => !NEXT_TIME.test(path)), ...missed];
}

const today = todaysShare(PLAYS, DAYS);
test.each(today)('%s: the player can continue whatever happens', async (name, way) => {
  const first = await startToPlay();
  const { names } = new ScreenWatch(first);
  const moments: Moment[] = [];
  watchMoments(first, (moment) => moments.push(moment));
  const rounds = [await play(first, way)];
  const screens = [...names];
  while (rounds.length < ROUNDS) rounds.push(await play(await startToPlay(), way));
  const won = [...rounds[0]!].filter((kind) => rounds.every((round) => round.has(kind)) && !ANYWAY.test(kind));

  // What was only lost by chance is won in another round.
  const playOn = (mishap: Mishap) => async (place: number) => {
    let missing: readonly string[] = won;
    for (let round = 0; round === 0 || (round < ROUNDS && missing.length > 0); round++) {
      const game = await startToPlay();
      mishap(game, place);
      const now = await play(game, way, won);
      missing = missing.filter((kind) => !now.has(kind));
    }
    return missing;
  };
  const mishaps = {
    lost: playOn(loseScreen),
    again: playOn(tapAgain),
    closed: async (place: number) => closePage(await startToPlay(), way, place),
    covered: async (place: number) => {
      const moment = moments[place - 1]!;
      return moment[2] > PAUSE ? readNotice(await startToPlay(), way, moment) : [];
    },
  };
  const problems: string[] = [];
  for (const [index, screen] of screens.entries()) {
    // There is no way back from the way home.
    if (screen === 'PanelMain') continue;
    for (const [mishap, happen] of Object.entries(mishaps)) {
      const what = `${name} ${mishap} ${index + 1} ${screen}`;
      if (!MISHAP.test(what)) continue;
      let problem = '';
      try {
        const lost = await happen(index + 1);
        if (lost.length > 0) problem = `the player has lost ${lost}`;
      } catch (error) {
        problem = String(error).slice(0, 300);
        first.errors.take();
      }
      if (KNOWN.includes(what) === (problem !== '')) continue;
      problems.push(`${what}: ${problem || 'works now, so remove it from the list'}`);
      // All screens of a long game take many minutes.
      console.warn(problems.at(-1));
    }
  }
  expect(problems).toEqual([]);
});
