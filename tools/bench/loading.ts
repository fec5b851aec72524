/** What a page of the published game loads over a phone's connection. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';

const MB = 1_000_000;
/** A connection of 10 Mbit/s, in bytes per second. With a faster one, more would be loaded before the title appears. */
const LINE = { offline: false, latency: 20, downloadThroughput: 1.25 * MB, uploadThroughput: 1.25 * MB };
/** An expression for the page: the addresses of all files that have loaded so far. */
const ARRIVED = `performance.getEntriesByType('resource').map(({ name }) => name)`;
/** Matches files that no player loads. */
const NOT_SHIPPED = /^\/(favicon\.ico|assets\/(playtest|debugTools)-.+\.js)$/;
/** Matches the views of all screens, which load after the hub has opened. */
const AFTER_HUB = /^\/res\/views\b.*\.txt$/;

/** Call this before the page opens the game. */
export async function slowDown(page: Page): Promise<void> {
  await page.addInitScript('performance.setResourceTimingBufferSize(10000)');
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', LINE);
}

/** The gzipped megabytes that have loaded when an expression becomes true. `folder` is that of the published page. */
export async function loadedUntil(page: Page, folder: string, isSo: string): Promise<number> {
  const arrived = await page.waitForFunction<string[]>(`${isSo} && ${ARRIVED}`);
  const addresses = (await arrived.jsonValue()).map((each) => decodeURIComponent(new URL(each).pathname));
  // The game also asks for its own page, to look for an update.
  const sizes = [...new Set(['/index.html', ...addresses.filter((path) => path !== '/')])]
    .filter((path) => !NOT_SHIPPED.test(path) && !AFTER_HUB.test(path))
    .map((path) => gzipSync(readFileSync(join(folder, path))).length);
  return sizes.reduce((sum, size) => sum + size) / MB;
}
