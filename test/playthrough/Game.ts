/** The whole game in Node, on the built content: a player taps, time goes by, the test looks. */
import { vi } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import type { Label, Sprite } from '../../src/platform';

type Saved = Record<string, string>;

/** Each one is a new start of the page. */
export class Game {
  private constructor(
    private readonly saved: Saved,
    private readonly platform: typeof import('../../src/platform'),
    private readonly testing: typeof import('../../src/platform/testing'),
    readonly registry: typeof import('../../src/core/registry')['registry'],
    private readonly playtest: import('../../src/start/playtest').Playtest,
  ) {}

  /** With `earlier` the same player comes back, so many seconds later. */
  static async start(earlier?: Game, seconds = 0): Promise<Game> {
    vi.resetModules();
    const platform = await import('../../src/platform');
    const testing = await import('../../src/platform/testing');
    const { host, storage } = platform;
    host.console.log = host.console.warn = () => {};
    const saved: Saved = earlier?.saved ?? {};
    storage.getItem = (key) => saved[key] ?? null;
    storage.setItem = (key, text) => {
      saved[key] = text;
    };
    storage.removeItem = (key) => {
      delete saved[key];
    };
    if (earlier) testing.passTime((earlier.platform.host.now() - host.now()) / 1000 + seconds);

    await import('../../src/start/main');
    const { Playtest } = await import('../../src/start/playtest');
    const { registry } = await import('../../src/core/registry');
    return new Game(saved, platform, testing, registry, new Playtest());
  }

  /** The same, until the title stands there. */
  static async startToTitle(earlier?: Game, seconds?: number): Promise<Game> {
    const game = await Game.start(earlier, seconds);
    game.waitFor('PanelSplash', 60);
    return game;
  }
  /** From the title to the hub. She may sleep. */
  enterHub() {
    this.tap('PanelSplash/cc_bg');
    this.waitFor('PanelMain', 20);
    this.run(4);
  }

  /** Lets the game run until something is so, at most for so many seconds. */
  until(isSo: () => boolean, seconds = 10) {
    for (let passed = 0; !isSo(); passed += 1 / 60) {
      if (passed > seconds) throw new Error(`Not within ${seconds} seconds; open are ${this.panels}`);
      this.testing.step(0);
    }
  }
  run(seconds: number) {
    this.testing.step(seconds);
  }
  /** Until the panel is open and stands still. */
  waitFor(panel: PanelName, seconds?: number) {
    this.until(() => this.panels.includes(panel), seconds);
    this.run(1);
  }

  get stage(): Sprite {
    return this.platform.stage;
  }
  /** By name, or by names on the way to it. */
  find = (path: string) => this.playtest.find(path);
  textOf(path: string) {
    return (this.find(path) as Label).text;
  }
  /** Where a finger would press a node; null when that is outside the screen. */
  placeOf(node: Sprite) {
    const { stage } = this.platform;
    const place = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
    const isOnScreen = place.x > 0 && place.y > 0 && place.x < stage.width && place.y < stage.height;
    return isOnScreen ? place : null;
  }
  /** In the middle of a node, which is given or found. */
  tap(target: string | Sprite) {
    const node = typeof target === 'string' ? this.find(target) : target;
    const place = node && this.placeOf(node);
    if (!place) throw new Error(`${target} is not to be seen; open are ${this.panels}`);
    this.tapAt(place.x, place.y);
  }
  tapAt(x: number, y: number) {
    this.testing.tap(x, y);
  }
  press(keyCode: number, held: { ctrlKey?: boolean; shiftKey?: boolean } = {}) {
    this.platform.stage.event('keydown', { keyCode, ctrlKey: false, shiftKey: false, altKey: false, ...held });
  }
  setFiles = (files: Readonly<Record<string, unknown>>) => this.testing.setFiles(files);

  /** Bottom to top. */
  get panels() {
    return this.playtest.state().panels;
  }
  /** How many of an item the player has. */
  count(itemId: string) {
    return this.registry.BaseFacade.mItem.getItemCount(itemId);
  }
}
