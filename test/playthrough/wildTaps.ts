/**
 * Small children press everything, twice, and do not wait. Whatever they do, nothing breaks, and there is a way home.
 */
import { afterEach, expect, test } from 'vitest';
import type { XY } from '../../src/platform';
import type { AnyPanel } from '../../src/start/Sample';
import { LUCK, pick, seededRandom } from '../seededRandom';
import { TODAY } from '../today';
import { Game, type Target } from './Game';
import { canTapHub } from './onHub';

interface WildOptions {
  /** The number of taps and swipes in each test. */
  readonly moves?: number;
  /** Runs on the hub before the first tap: it may give the player things, or allow errors. */
  readonly prepare?: (game: Game) => void;
}

/** Seconds after a move. */
const PAUSES = [0, 0.05, 0.5, 3];
/** The longest delay of a late file, in seconds. */
const LATEST = 1.5;
/** In this debug mode half of all ads fail. */
const FAILING_ADS = 2;

// The fractions of all moves that go to a random place, that are swipes, and that are double taps.
const AIMLESS = 0.2;
const SWIPES = 0.15;
const DOUBLE_TAPS = 0.25;

/** A player who has not found the way home after this many taps is in a dead end. */
const TAPS_TO_HOME = 180;
/** After this many taps without success the child also scrolls. */
const TAPS_BEFORE_SCROLLING = 30;
/** The names of nodes that probably lead out of a screen. On the way home they are tried first and more often. */
export const WAY_OUT = /close|back|exit|home|cancel|no$|^X$/i;
const EXIT_PREFERENCE = 4;
/** Steps of this fraction of the screen's width leave no gaps. */
const GOLDEN = 0.618;
const QUESTION = 'PanelDialog/cc_descLabel';
/** These lead to other games, and nowhere here. */
const OTHER_GAMES = /MoreGameBanner|JumpOtherGame/;

/**
 * `WILD_SEEDS=20 npx vitest run FILE` searches longer, with each seed both without delays and with late files.
 * `LUCK=7411` starts with that seed.
 */
export const SEEDS = Array.from({ length: Number(process.env.WILD_SEEDS ?? 1) }, (_, index) => LUCK + index);

// The game's random numbers are replaced by hand: a spy would record every call.
const realRandom = Math.random;
afterEach(() => {
  Math.random = realRandom;
});

/** After this many days a panel has been tested twice. The length of its name decides on which days. */
const DAYS = 7;

/**
 * Declares the tests of wild taps that start from a panel with its sample: on one day with fast files, three days later
 * with late files, and on no other. If the child gets back to the hub, the panel opens again.
 */
export function wildTaps(panel: AnyPanel, { moves = 150, prepare }: WildOptions = {}): void {
  const today = (TODAY + panel.length) % DAYS;
  const cases = SEEDS.flatMap((seed) => [
    { files: 'prompt', seed: 2 * seed - 1, day: 0 },
    { files: 'late', seed: 2 * seed, day: 3 },
  ]);
  const play = async (files: string, seed: number) => {
    const random = seededRandom(seed);
    Math.random = random;

    const game = await Game.startToTitle();
    game.registry.SDKBridge.sendToSdk('/c/setVuzirururDebugMode', { debugMode: FAILING_ADS });
    // The channel also refuses subscriptions, which the game logs.
    game.errors.allow(/订阅失败/);
    game.enterHub();
    prepare?.(game);
    if (files === 'late') game.setConnection(() => ({ delay: random() * LATEST }));

    const child = new Child(game, random);
    try {
      for (let move = 0; move < moves; move++) {
        if (panel !== 'PanelMain' && child.hasSettledAtHome()) game.openSample(panel);
        child.playWildly();
      }
      child.goHome();
    } catch (error) {
      console.error(`The last moves were:\n${child.moves.slice(-12).join('\n')}`);
      throw error;
    }
    expect(child.hasAimed, 'nothing on the screen ever reacted to taps').toBe(true);
  };
  for (const { files, seed, day } of cases) {
    const isDue = day === today || !!process.env.WILD_SEEDS;
    test.runIf(isDue)(`wild taps from ${panel}, with ${files} files, seed ${seed}`, () => play(files, seed));
  }
}

export class Child {
  /** What the child has done, for the reader of a failed test. */
  readonly moves: string[] = [];
  hasAimed = false;
  private strokes = 0;

  constructor(
    private readonly game: Game,
    private readonly random: () => number,
  ) {}

  private anyPlace(): XY {
    const { width, height } = this.game.stage;
    return { x: this.random() * width, y: this.random() * height };
  }
  private note(action: string, target: Target | undefined) {
    if (target) this.hasAimed = true;
    this.moves.push(`${action} on ${target?.path ?? 'any place'}; these are open: ${this.game.panels}`);
  }

  playWildly() {
    const { game, random } = this;
    const target = random() < AIMLESS ? undefined : pick(game.targets, random);
    const place = target?.place ?? this.anyPlace();

    const kind = random();
    if (kind < SWIPES) {
      this.note('swipe', target);
      game.swipe(place, this.anyPlace());
    } else if (kind < SWIPES + DOUBLE_TAPS) {
      this.note('double tap', target);
      game.tapAt(place.x, place.y);
      game.tapAt(place.x, place.y);
    } else {
      this.note('tap', target);
      game.tapAt(place.x, place.y);
    }
    game.run(pick(PAUSES, random)!);
  }

  /** The hub is the only panel, and nothing blocks taps on it. */
  private get isAtHome() {
    const { game } = this;
    return game.panels.join() === 'PanelMain' && canTapHub(game);
  }
  /** Whether the child is on the hub, and no panel that is still loading will cover it. */
  hasSettledAtHome(): boolean {
    if (!this.isAtHome) return false;
    this.game.run(LATEST);
    return this.isAtHome;
  }

  /**
   * Pulls the screen down, each time in another place: the child may have scrolled the way out off the screen, or there
   * is something to rub away, all over the screen.
   */
  private scrollBack() {
    const { width, height } = this.game.stage;
    this.strokes += 1;
    const x = width * (0.15 + 0.7 * ((this.strokes * GOLDEN) % 1));
    this.game.swipe({ x, y: height * (0.15 + 0.3 * this.random()) }, { x, y: 0.9 * height });
    this.game.run(1);
  }

  /** Calmly tries what was tried least, until the child is on the hub. */
  goHome() {
    const { game } = this;
    // The entries of a list have the same path, and so count as one thing to try. A dialog counts by its question.
    const tries = new Map<string, number>();
    const keyOf = ({ path }: Target) => (path.startsWith('PanelDialog/') ? path + game.textOf(QUESTION) : path);
    const reluctance = (target: Target) => {
      const turn = (tries.get(keyOf(target)) ?? 0) + 1;
      return WAY_OUT.test(target.node.name) ? turn / EXIT_PREFERENCE : turn;
    };
    for (let tap = 0; tap < TAPS_TO_HOME; tap++) {
      game.run(3);
      if (this.hasSettledAtHome()) return;
      // The testers' debugger can delete the record, and with it the mark that the tutorial is done.
      if (game.panels.includes('PanelGuide')) game.playtest.skipTutorial();
      const isLongUnderWay = tap >= TAPS_BEFORE_SCROLLING;
      // Not each time: a swipe may open something by itself.
      if (isLongUnderWay && tap % 2 === 0) this.scrollBack();
      const targets = game.targets
        .filter(({ path }) => !OTHER_GAMES.test(path))
        .sort((one, other) => reluctance(one) - reluctance(other));
      const [first] = targets;
      // Perhaps only another entry of the list leads on.
      const target = isLongUnderWay
        ? pick(
            targets.filter(({ path }) => path === first?.path),
            this.random,
          )
        : first;
      if (target) tries.set(keyOf(target), (tries.get(keyOf(target)) ?? 0) + 1);
      // In a ceremony only the place where the finger points leads on, unless a dialog covers it.
      const finger = target && tap % 2 === 1 ? null : game.find('finger');
      const { x, y } = finger ?? target?.place ?? this.anyPlace();
      this.note('tap for home', target);
      game.tapAt(x, y);
    }
    throw new Error(`There is no way home; these are open: ${game.playtest.openPanels}`);
  }
}
