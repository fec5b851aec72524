/** The finished game in a browser, with `playtest` in it: for browser runs and pictures. */
import { mkdtempSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import type { Playtest } from '../src/start/playtest';
import { openBrowser } from './browser';
import { ErrorLog } from './ErrorLog';
import { serveFolders } from './serveFolders';

/** A browser without a graphics card takes its time, above all on a busy machine. */
export const PATIENCE_MS = 120_000;
const WAIT = { timeout: PATIENCE_MS, polling: 60 };

interface Place {
  readonly x: number;
  readonly y: number;
}

export class GamePage {
  /** Every error that the page logs, catches or lets through fails the test, unless it is expected or allowed here. */
  readonly errors = new ErrorLog();

  constructor(readonly page: Page) {
    page.setDefaultTimeout(PATIENCE_MS);
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.add(message.text());
    });
    page.on('pageerror', (error) => this.errors.add(`Uncaught ${error.stack ?? error}`));
  }

  /** Waits until nothing loads any more. */
  async quiet(): Promise<void> {
    await this.page.waitForFunction('globalThis.playtest?.isQuiet()', null, WAIT).finally(() => this.errors.check());
  }
  /** The game's state, as far as a player could see it. */
  state(): Promise<ReturnType<Playtest['state']>> {
    return this.page.evaluate('playtest.state()');
  }
  /** Taps the middle of a node, found by its name or by names on the way to it, as soon as a player could. */
  async tap(path: string): Promise<void> {
    const find = `globalThis.playtest?.whereToTap(${JSON.stringify(path)})`;
    const place = await this.page.waitForFunction<Place>(find, null, WAIT).catch(async () => {
      this.errors.check();
      throw new Error(`${path} cannot be tapped; open are ${(await this.state()).panels}`);
    });
    await this.click(await place.jsonValue());
  }
  /** Taps a node if a player could do so now. Something may have come over it since somebody looked. */
  async tryTap(path: string): Promise<boolean> {
    const place = await this.page.evaluate<Place | null>(`playtest.whereToTap(${JSON.stringify(path)})`);
    if (place) await this.click(place);
    return place !== null;
  }
  private async click({ x, y }: Place) {
    await this.page.mouse.click(x, y, { delay: 50 });
    this.errors.check();
  }

  /** Lets the game run for so many seconds of its own clock. */
  async pass(seconds: number): Promise<void> {
    await this.page.evaluate(`new Promise((done) => {
      const end = performance.now() + ${seconds * 1000};
      const wait = () => (performance.now() >= end ? done() : requestAnimationFrame(wait));
      requestAnimationFrame(wait);
    })`);
    this.errors.check();
  }

  /** From the title to the hub, past the first contract and the tutorial. */
  async enterHub(): Promise<void> {
    await this.quiet();
    await this.page.evaluate('playtest.skipTutorial()');
    await this.page.evaluate('playtest.skipGreetings()');
    await this.tap('PanelSplash/cc_bg');
    await this.page.waitForFunction(`playtest.isOpen('PanelMain') && !playtest.isOpen('PanelSplash')`, null, WAIT);
  }

  async close(): Promise<void> {
    await this.page.close();
    this.errors.finish();
  }
}

export class GameBrowser {
  private readonly visits: GamePage[] = [];

  private constructor(
    /** Where the page lies that is shown. */
    readonly folder: string,
    readonly server: Server,
    readonly address: string,
    readonly browser: Browser,
    private readonly isTemporary: boolean,
  ) {}

  /** Builds the page anew; the content is taken as it stands in `public`. */
  static async open(): Promise<GameBrowser> {
    const folder = mkdtempSync(join(tmpdir(), 'game-'));
    await build({
      mode: 'test',
      logLevel: 'warn',
      build: { outDir: folder, emptyOutDir: true, copyPublicDir: false, minify: false },
    });
    const { server, address } = await serveFolders(folder, 'public');
    return new GameBrowser(folder, server, address, await openBrowser(), true);
  }
  /** Opens a page that `buildPage` has finished. */
  static async show(folder: string): Promise<GameBrowser> {
    const { server, address } = await serveFolders(folder);
    return new GameBrowser(folder, server, address, await openBrowser(), false);
  }

  /** Opens the game in a new page. `firstScript` runs there before the game does. */
  async visit(width = 576, height = 1024, firstScript?: string): Promise<GamePage> {
    const game = new GamePage(await this.browser.newPage({ viewport: { width, height } }));
    this.visits.push(game);
    if (firstScript) await game.page.addInitScript(firstScript);
    await game.page.goto(this.address, { timeout: PATIENCE_MS });
    return game;
  }

  emptyPage(): Promise<Page> {
    return this.browser.newPage();
  }

  /** Throws the errors of pages that nobody has closed. */
  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
    if (this.isTemporary) rmSync(this.folder, { recursive: true, force: true });
    for (const { errors } of this.visits) errors.finish();
  }
}
