/** The finished game in a browser, with `playtest` in it: for browser tests and pictures. */
import { mkdtempSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import { openBrowser } from './browser';
import { zoneAtNoon } from './noon';
import { PATIENCE_MS, PlayedPage } from './PlayedPage';
import { serveFolders } from './serveFolders';

/** The game in Chromium. Tools use `page` for what only this browser offers. */
export class GamePage extends PlayedPage {
  constructor(readonly page: Page) {
    super();
    page.setDefaultTimeout(PATIENCE_MS);
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.add(message.text());
    });
    page.on('pageerror', (error) => this.errors.add(`Uncaught ${error.stack ?? error}`));
  }

  get size() {
    return this.page.viewportSize()!;
  }
  evaluate<Value>(expression: string): Promise<Value> {
    return this.page.evaluate(expression);
  }
  protected async find<Value>(expression: string): Promise<Value> {
    return (await this.page.waitForFunction<Value>(expression, null, { polling: 20 })).jsonValue();
  }
  moveTo(x: number, y: number): Promise<void> {
    return this.page.mouse.move(x, y);
  }
  press(): Promise<void> {
    return this.page.mouse.down();
  }
  release(): Promise<void> {
    return this.page.mouse.up();
  }
  async reload(): Promise<void> {
    await this.page.reload();
  }
  protected end(): Promise<void> {
    return this.page.close();
  }
}

export class GameBrowser {
  private readonly visits: GamePage[] = [];

  private constructor(
    /** The folder of the page. */
    readonly folder: string,
    readonly server: Server,
    readonly address: string,
    readonly browser: Browser,
    private readonly isTemporary: boolean,
  ) {}

  /** Builds the page again, with the current content of `public`. */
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

  /** Opens the game in a new page. `firstScript` runs there before the game. */
  async visit(width = 576, height = 1024, firstScript?: string): Promise<GamePage> {
    const page = await this.browser.newPage({ viewport: { width, height }, timezoneId: zoneAtNoon() });
    const game = new GamePage(page);
    this.visits.push(game);
    if (firstScript) await page.addInitScript(firstScript);
    await page.goto(this.address);
    return game;
  }

  /** Also throws the errors of pages that are still open. */
  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
    if (this.isTemporary) rmSync(this.folder, { recursive: true, force: true });
    for (const { errors } of this.visits) errors.finish();
  }
}
