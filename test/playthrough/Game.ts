/** The whole game in Node, with the built content: a player taps, time passes, the test checks. */
import { setImmediate } from 'node:timers/promises';
import { format } from 'node:util';
import { afterEach } from 'vitest';
import type { ContextOf, PanelName } from '../../src/contracts/panels';
import type { Label, Sprite, XY } from '../../src/platform';
import type { Delivery } from '../../src/platform/testing';
import type { AnyPanel } from '../../src/start/Sample';
import type { JumpId } from '../../src/tables/codes';
import { ErrorLog } from '../../tools/ErrorLog';
import { type Inside, loadGame } from './loadGame';
import { watchFlashes } from './watchFlashes';
import { watchHoles } from './watchHoles';
import { watchLoads } from './watchLoads';
import { watchMemory } from './watchMemory';
import { watchOpenings } from './watchOpenings';
import { watchSaving } from './watchSaving';
import { watchBubbles, watchDialogs, watchScreens } from './watchScreens';
import { watchSounds } from './watchSounds';

type Saved = Record<string, string>;

interface StartOptions {
  /** Delays files or lets them fail, starting with the first one. */
  readonly connection?: (url: string) => Delivery;
  /** The size of the window, if it is not the design size. */
  readonly screen?: readonly [width: number, height: number];
  /** Changes what the device has stored, before the game reads it. The earlier game keeps its own copy. */
  readonly changeStorage?: (items: Saved) => void;
  /** What the device has stored, whatever the earlier game has saved. */
  readonly stored?: Readonly<Saved>;
}

export interface TitleOptions extends StartOptions {
  /** The guides appear as for a real player. */
  readonly withGuides?: boolean;
  /** The day's presents and quests, which open by themselves on the hub, appear too. */
  readonly withGreetings?: boolean;
  /** The results of games complete the quests of the anniversary, whose list then opens on the hub. */
  readonly withAnniversary?: boolean;
}

export interface Target {
  readonly node: Sprite;
  readonly place: XY;
  /** The names of its panel and of the nodes on the path to it. */
  readonly path: string;
}

/** `SCREEN=768x1024 npx vitest run FILE` uses a window of another shape. */
const SCREEN = (process.env.SCREEN ?? '').split('x').map(Number);

/** For how many seconds a player waits until something can be tapped. */
const PATIENCE = 40;
const ALL_VIEWS = 'res/views.txt';
/** The maximum of seconds that a player looks before tapping. */
const A_LOOK = 1.5;
const SWIPE_FRAMES = 10;
/** How far a finger slips while it taps. */
const SLIP = 5;
/** Where a finger tries to touch a node, as fractions of its width and height. Something may cover its middle. */
const SPOTS = [
  [0.5, 0.5],
  [0.15, 0.15],
  [0.85, 0.15],
  [0.15, 0.85],
  [0.85, 0.85],
] as const;

/**
 * A game takes 150 MB. The garbage collector does not know how large pictures are, so by itself it would run too late.
 */
export async function freeMemory() {
  globalThis.gc?.();
  await setImmediate();
}

/** All games of one test write to the same log. */
const errors = new ErrorLog();
afterEach(() => errors.finish());

/** The game under test. Each instance is a new start of the page. */
export class Game {
  /** Every error that the game logs or catches fails the test, unless it is expected or allowed here. */
  readonly errors = errors;

  /** How long a frame takes. A slow device has longer frames, and they make a long test shorter. */
  frameMs = 1000 / 60;

  /** The ids of all effects and voices that the player has heard. */
  readonly heard = new Set<string>();

  private constructor(
    /** What the device has stored. */
    readonly saved: Saved,
    readonly inside: Inside,
    readonly registry: Inside['registry'],
    private readonly testing: Inside['testing'],
    readonly playtest: Inside['Playtest']['prototype'],
  ) {}

  /** Starts the game. With `earlier` the same player comes back, this many seconds later. */
  static async start(
    earlier?: Game,
    seconds = 0,
    { connection, screen, changeStorage, stored }: StartOptions = {},
  ): Promise<Game> {
    await freeMemory();
    const inside = await loadGame();
    const { host, storage, testing } = inside;
    host.console.log = host.console.warn = () => {};
    inside.watchErrors((...values) => errors.add(format(...values)));
    const [width, height] = screen ?? SCREEN;
    if (width && height) testing.setWindow(width, height);
    if (connection) testing.setConnection(connection);
    const found = stored ?? earlier?.saved ?? {};
    const saved: Saved = changeStorage || stored ? { ...found } : found;
    changeStorage?.(saved);
    storage.getItem = (key) => saved[key] ?? null;
    storage.setItem = (key, text) => {
      saved[key] = text;
    };
    storage.removeItem = (key) => {
      delete saved[key];
    };
    if (earlier) testing.passTime((earlier.inside.host.now() - host.now()) / 1000 + seconds);

    watchSaving(inside, (text) => errors.add(text));
    await inside.startPage();
    watchHoles(inside, (text) => errors.add(text));
    const game = new Game(saved, inside, inside.registry, testing, new inside.Playtest());
    watchScreens(game, (text) => errors.add(text));
    watchDialogs(game, (text) => errors.add(text));
    watchBubbles(game, (text) => errors.add(text));
    watchOpenings(game, (text) => errors.add(text));
    watchMemory(game, (text) => errors.add(text));
    watchLoads(game, (text) => errors.add(text));
    watchFlashes(game, (text) => errors.add(text));
    watchSounds(game, (text) => errors.add(text));
    return game;
  }

  /**
   * Starts the game and waits until the title is shown. Unless the options say otherwise, the player has finished the
   * tutorial.
   */
  static async startToTitle(earlier?: Game, seconds?: number, options?: TitleOptions): Promise<Game> {
    const game = await Game.start(earlier, seconds, options);
    game.waitFor('PanelSplash', 60);
    if (!options?.withGuides) game.playtest.skipTutorial();
    if (!options?.withGreetings) game.playtest.skipGreetings(options?.withAnniversary);
    return game;
  }

  /** The same for a player who has never played before. */
  static newPlayer(options: TitleOptions): Promise<Game> {
    return Game.startToTitle(undefined, 0, options);
  }

  /** Goes from the title to the hub, where the doll may be asleep. A new player gets a doll without a ceremony. */
  enterHub() {
    this.registry.mgrGame.contractIndex ??= 1;
    this.tap('PanelSplash/cc_bg');
    this.waitFor('PanelMain', 20);
    this.run(4);
  }

  /** Goes to a screen as other screens do, and waits until it is open. */
  goTo(jump: JumpId, panel: PanelName) {
    this.registry.mgrJumpPanel.jumpTo(jump);
    this.waitFor(panel, PATIENCE);
  }
  /** Opens a screen as other screens do, and waits until it is open. */
  openPanel<Name extends PanelName>(panel: Name, context?: ContextOf<Name>) {
    this.registry.mgrAlert.openPanelLoading(panel, context);
    this.waitFor(panel, PATIENCE);
  }
  /** Opens a panel with its sample, and waits until it is open. */
  openSample(panel: AnyPanel) {
    this.playtest.open(panel);
    this.until(() => this.playtest.isOpen(panel), 30, panel);
  }

  /** Lets the game run until a condition is true, for at most this many seconds. The error says what was `awaited`. */
  until(isSo: () => boolean, seconds = 10, awaited = `${isSo}`) {
    for (let passed = 0; !isSo(); passed += this.frameMs / 1000) {
      if (passed > seconds) throw new Error(`Not within ${seconds} s: ${awaited}; these are open: ${this.panels}`);
      this.run(0);
    }
  }
  /** Waits until a finger can reach a node. */
  waitToTap(path: string, seconds = PATIENCE) {
    this.until(() => this.playtest.canTap(path), seconds, path);
  }
  run(seconds: number) {
    this.testing.step(seconds, this.frameMs);
    errors.check();
  }
  /** Waits until the panel is open and no longer moves. */
  waitFor(panel: PanelName, seconds?: number) {
    this.until(() => this.panels.includes(panel), seconds, panel);
    this.run(1);
  }

  /** The player looks at something else for a while, and the game's page is hidden. */
  layAside(seconds: number) {
    this.testing.setPageHidden(true);
    this.testing.passTime(seconds);
    this.testing.setPageHidden(false);
    this.run(0);
  }
  /** The player scrolls the page around the game for a while. Her browser stops the game without hiding its page. */
  scrollAway(seconds: number) {
    this.testing.stall(seconds);
    errors.check();
  }
  /** The player gets a call while two fingers are on the screen, one of them moving. Nobody reports their lifting. */
  interruptFingers(from: XY, to: XY) {
    const { pointer } = this.testing;
    pointer('down', from.x, from.y, 1);
    this.run(0);
    pointer('down', to.x, to.y, 2);
    pointer('move', to.x, to.y, 1);
    this.run(0);
    this.layAside(40);
  }
  /** The player sets the device's clock forwards, or with a negative number back. */
  moveClock(seconds: number) {
    this.testing.moveClock(seconds);
    this.run(0);
  }

  /** An open screen. `View` can also be a type with the private members that a test needs. */
  view<View>(name: PanelName) {
    return this.registry.mgrPanel.findViewByName(name) as unknown as View;
  }
  get stage() {
    return this.inside.stage;
  }
  /** Finds a node by its name, or by the names on the path to it. */
  find = (path: string) => this.playtest.find(path);
  textOf(path: string) {
    return (this.find(path) as Label).text;
  }
  /** The address of the picture that a node shows. */
  pictureOf(path: string) {
    return this.find(path)?.texture?.url;
  }
  /** Where a finger would press a node; null if that is outside the screen. */
  placeOf(node: Sprite) {
    const place = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
    return this.isOnScreen(place) ? place : null;
  }
  private isOnScreen({ x, y }: XY) {
    return x > 0 && y > 0 && x < this.stage.width && y < this.stage.height;
  }
  /** Waits until the player has seen a node, which is given directly or by its path, and returns the place to tap. */
  lookAt(target: string | Sprite): XY {
    const node = typeof target === 'string' ? this.find(target) : target;
    let place = node && this.placeOf(node);
    if (!node || !place) throw new Error(`${target} is not visible; these are open: ${this.panels}`);
    const { isInside, stage } = this.inside;
    const isReady = ({ x, y }: XY) => isInside(stage.nodeAt(x, y), node) && stage.hasSeen(x, y);
    for (let left = A_LOOK; left > 0 && !isReady(place); left -= this.frameMs / 1000) {
      this.run(0);
      place = this.placeOf(node) ?? place;
    }
    return place;
  }
  /** Taps the middle of a node after the player has seen it. */
  tap(target: string | Sprite) {
    const { x, y } = this.lookAt(target);
    this.tapAt(x, y);
  }
  /** Taps as a finger does: it slips a little before it is lifted. */
  tapAt(x: number, y: number) {
    const { pointer, step } = this.testing;
    pointer('down', x, y);
    step(0);
    pointer('move', x + SLIP, y + SLIP);
    pointer('up', x + SLIP, y + SLIP);
    step(0);
    errors.check();
  }
  /** Taps several nodes so quickly that the game gets all taps in one frame, as when it is slow. */
  tapAtOnce(...paths: readonly string[]) {
    for (const place of paths.map((path) => this.lookAt(path))) {
      this.testing.pointer('down', place.x, place.y);
      this.testing.pointer('up', place.x, place.y);
    }
    this.run(0);
  }
  /** Turns the mouse wheel over a place. Lists there scroll by this many pixels to the right and down. */
  turnWheel({ x, y }: XY, right: number, down: number) {
    this.testing.turnWheel(x, y, right, down);
    errors.check();
  }
  /** Moves a finger across the screen in a straight line, for a sixth of a second. */
  swipe(from: XY, to: XY) {
    const { pointer } = this.testing;
    pointer('down', from.x, from.y);
    for (let frame = 1; frame <= SWIPE_FRAMES; frame++) {
      this.run(0);
      const share = frame / SWIPE_FRAMES;
      pointer('move', from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    }
    pointer('up', to.x, to.y);
    this.run(0);
  }
  /** Moves a finger through the points, one in each frame, as long as `goesOn` returns true. */
  drag(points: readonly XY[], goesOn = () => true) {
    const { pointer } = this.testing;
    for (const [index, { x, y }] of points.entries()) {
      pointer(index === 0 ? 'down' : 'move', x, y);
      this.run(0);
      if (index === points.length - 1 || !goesOn()) {
        pointer('up', x, y);
        break;
      }
    }
    this.run(0);
  }
  /** All nodes that listen to the pointer and that a finger can reach now, each with a place where this works. */
  get targets(): Target[] {
    return this.targetsIn(this.stage);
  }
  /** The targets below a node. */
  targetsIn(root: Sprite): Target[] {
    const { isInside, stage } = this.inside;
    const reached = this.testing.listeningNodes(root).flatMap((node) => {
      const places = SPOTS.map(([x, y]) => node.localToGlobal({ x: node.width * x, y: node.height * y }));
      const place = places.find(({ x, y }) => this.isOnScreen({ x, y }) && isInside(stage.nodeAt(x, y), node));
      return place ? [{ node, place }] : [];
    });
    if (reached.length === 0) return [];
    const roots = this.playtest.panelRoots;
    const pathOf = (node: Sprite | null): string =>
      node ? (roots.get(node) ?? `${pathOf(node.parent)}/${node.name}`) : '';
    return reached.map(({ node, place }) => ({ node, place, path: pathOf(node) }));
  }
  pressKey(keyCode: number, held: { ctrlKey?: boolean; shiftKey?: boolean } = {}) {
    this.inside.stage.event('keydown', { keyCode, ctrlKey: false, shiftKey: false, altKey: false, ...held });
  }
  isLoaded = (url: string) => this.inside.loader.urls.includes(url);
  setFiles = (files: Readonly<Record<string, unknown>>) => this.testing.setFiles(files);
  /** Delays files or lets them fail from now on: `game.setConnection(() => ({ delay: 0.3 }))`. */
  setConnection = (connection: (url: string) => Delivery) => this.testing.setConnection(connection);
  /** Each view becomes a separate file again, as before all of them have loaded. So it can be late or lost. */
  splitViews() {
    const { loader } = this.inside;
    loader.putRes(ALL_VIEWS, 'texts', new Map());
    loader.loadViews(ALL_VIEWS);
  }
  /** Waits until the test's servers have answered. No time passes for the game. */
  serverAnswers = () => this.testing.serverAnswers();

  /** The page's own messages, over the game or instead of it. */
  get pageNotices() {
    return this.testing.pageNotices();
  }
  /** The names of the open panels, from bottom to top. */
  get panels() {
    return this.playtest.state().panels;
  }
  /** How many of an item the player has. */
  count(itemId: string) {
    return this.inside.models.mItem.getItemCount(itemId);
  }
  give(itemId: string, count: number) {
    this.inside.models.mItem.addItem(itemId, count);
  }
  setCount(itemId: string, count: number) {
    this.inside.models.mItem.setItem(itemId, count);
  }
  /** Shader programs that the 3D on the screen needs, but that were not compiled in advance. */
  get lateShaders(): string[] {
    const { _G, stage } = this.inside;
    const listed = Object.values(_G.shaderVariantData).flat();
    const known = listed.map(({ shaderName, defineNames }) => [shaderName, ...defineNames.toSorted()].join(' '));
    return [...new Set(this.testing.programsBelow(stage))].filter((name) => !known.includes(name));
  }
}
