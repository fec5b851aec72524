import { mkdtempSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { buildPage } from '../../tools/buildPage';
import { GamePage } from '../../tools/GameBrowser';
import { serveFolders } from '../../tools/serveFolders';

const folder = mkdtempSync(join(tmpdir(), 'page-'));
let browser: Browser;
let server: Server;
let address: string;
beforeAll(async () => {
  await buildPage(folder, 'test');
  ({ server, address } = await serveFolders(folder));
  browser = await openBrowser();
}, 120_000);
afterAll(async () => {
  await browser.close();
  server.close();
  rmSync(folder, { recursive: true });
}, 60_000);

test('who comes back does not wait for the same files again', { timeout: 120_000 }, async () => {
  const asked: string[] = [];
  server.on('request', ({ url = '' }) => asked.push(url));
  const player = await browser.newContext({ viewport: { width: 288, height: 512 } });
  /** The files that one visit asks for. */
  const visit = async () => {
    asked.length = 0;
    const game = new GamePage(await player.newPage());
    await game.page.goto(address);
    await game.quiet();
    expect((await game.state()).panels).toEqual(['PanelSplash']);
    await game.close();
    return [...asked];
  };
  const first = await visit();
  const second = await visit();
  expect(first.length).toBeGreaterThan(30);
  expect(second.filter((url) => /^\/(res|assets)\//.test(url))).toEqual([]);
});
