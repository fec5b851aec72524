/** What happens to a player when a new build is published, on a server that says nothing about caching. */
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { afterEach, beforeEach, expect, inject, test } from 'vitest';
import { DAY, HOUR } from '../../src/core/tools/seconds';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { GamePage } from '../../tools/GameBrowser';
import { listen } from '../../tools/port';
import { browser } from './shippedPage';

const LONG = { timeout: 300_000 };
const TYPES: Readonly<Record<string, string>> = { '.html': 'text/html', '.js': 'text/javascript' };
const DIGEST = /-([\w-]{8})(?=\.\w+$|$)/;
const NAMES = /-([\w-]{8})(?=\.js)/g;
const LIST = /version-\w+/;
/** A browser keeps files for a tenth of their age without asking. */
const LAST_MONTH = new Date(Date.now() - 30 * DAY * 1000).toUTCString();

const backwards = (text: string) => [...text].reverse().join('');
const renamed = (_match: string, digest: string) => `-${backwards(digest)}`;

/** Serves the published page. In the next build every file has another digest: the same one backwards. */
class PlainServer {
  private isUpdated = false;
  /** Files that the server does not have, in any build. */
  lacks = /^$/;
  /** The next build is published before the first request for such a file is answered. */
  updatesAt = /^$/;
  /** What was asked for and is not there. */
  readonly missing: string[] = [];

  private readonly server = createServer((request, response) => {
    const { pathname } = new URL(request.url!, 'http://localhost');
    const path = pathname === '/' ? '/index.html' : decodeURIComponent(pathname);
    if (this.updatesAt.test(path)) this.update();
    const bytes = this.read(path);
    if (!bytes) this.missing.push(path);
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    response.writeHead(bytes ? 200 : 404, bytes ? { 'content-type': type, 'last-modified': LAST_MONTH } : {});
    response.end(bytes);
  });

  async start() {
    return `${await listen(this.server)}/`;
  }
  close() {
    this.server.close();
    this.server.closeAllConnections();
  }
  update() {
    this.isUpdated = true;
    this.missing.length = 0;
  }

  private read(path: string) {
    if (this.lacks.test(path)) return null;
    try {
      const bytes = readFileSync(join(inject('shippedPage'), this.isUpdated ? path.replace(DIGEST, renamed) : path));
      if (!this.isUpdated) return bytes;
      if (LIST.test(path)) return bytes.toString().replace(/(?<=:")\w+/g, backwards);
      return /\.(js|html)$/.test(path) ? bytes.toString().replace(NAMES, renamed) : bytes;
    } catch {
      return null;
    }
  }
}

let server: PlainServer;
let address: string;
beforeEach(async () => {
  server = new PlainServer();
  address = await server.start();
});
afterEach(() => server.close());

/** Opens the game in a browser of its own, which keeps files between visits. `starts` grows with every start. */
async function newPlayer() {
  const context = await browser.browser.newContext({ viewport: { width: 288, height: 512 } });
  const starts: string[] = [];
  const visit = async () => {
    const game = new GamePage(await context.newPage());
    // A clip of an older build is lost, too.
    game.errors.allow(FAILED_LOAD);
    game.page.on('domcontentloaded', () => starts.push(game.page.url()));
    await game.page.goto(address);
    return game;
  };
  return { visit, starts };
}
const BUILD = `${LIST}.exec(document.head?.innerHTML)?.[0]`;
const waitForNewBuild = (game: GamePage, old: string) => game.waitFor(`${BUILD} && ${BUILD} !== '${old}'`);

test('who comes back after an update gets the new build, without holes', LONG, async () => {
  const { visit, starts } = await newPlayer();
  const before = await visit();
  await before.quiet();
  const old = await before.evaluate<string>(BUILD);
  await before.close();

  server.update();
  const game = await visit();
  await waitForNewBuild(game, old);
  server.missing.length = 0;
  await game.enterHub();
  await game.quiet();
  expect([server.missing, starts.length]).toEqual([[], 3]);
  await game.close();
});

test('a missing picture restarts nothing, and an update waits until the player is home', LONG, async () => {
  server.lacks = /shop.wall/;
  const { visit, starts } = await newPlayer();
  const game = await visit();
  await game.enterHub();
  const old = await game.evaluate<string>(BUILD);
  const lookIntoShop = async () => {
    await game.evaluate(`playtest.open('PanelShop')`);
    await game.waitFor(`playtest.isOpen('PanelShop')`);
    await game.pass(3);
    expect(server.missing).not.toEqual([]);
    expect(starts).toHaveLength(1);
    await game.tap('PanelShop/cc_buttonClose');
  };
  await lookIntoShop();
  await game.pass(3);
  server.update();
  await lookIntoShop();
  await waitForNewBuild(game, old);
  await game.close();
});

test('a page whose script was replaced on the way starts again with the new one', LONG, async () => {
  server.updatesAt = /^\/assets\/index/;
  const { visit, starts } = await newPlayer();
  const game = await visit();
  await game.quiet();
  expect(starts).toHaveLength(2);
  await game.close();
});

test('a new build restarts a page only once an hour, because two servers may disagree', LONG, async () => {
  const { visit } = await newPlayer();
  const game = await visit();
  await game.quiet();
  server.update();
  const isFound = () =>
    game.evaluate(`new Promise((done) => {
      document.findNewBuild(() => done(true)).then(() => done(false));
    })`);
  expect([await isFound(), await isFound()]).toEqual([true, false]);
  // Meanwhile it may have been taken back and published again.
  await game.evaluate(`{ const now = Date.now; Date.now = () => now() + ${HOUR * 1000}; }`);
  expect([await isFound(), await isFound()]).toEqual([true, false]);
  await game.close();
});
