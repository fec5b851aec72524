/** What a page of the shipped game loads over the line of a phone. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';

const MB = 1_000_000;
/** A line of 10 Mbit/s, in bytes a second. On a faster one, more would have come by the time the title shows. */
const LINE = { offline: false, latency: 20, downloadThroughput: 1.25 * MB, uploadThroughput: 1.25 * MB };
/** An expression for the page: the addresses of all files that have come so far. */
const ARRIVED = `performance.getEntriesByType('resource').map(({ name }) => name)`;
/** Matches what no player loads. */
const NOT_SHIPPED = /^\/(favicon\.ico|assets\/(playtest|debugTools)-.+\.js)$/;
/** Matches the views of all screens, which come once the hub stands. */
const AFTER_HUB = /^\/res\/views\b.*\.json$/;

/** Call this before the page opens the game. */
export async function slowDown(page: Page): Promise<void> {
  await page.addInitScript('performance.setResourceTimingBufferSize(10000)');
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', LINE);
}

/** The gzipped megabytes that have come by the time when an expression is true. `folder` is that of the shipped page. */
export async function loadedUntil(page: Page, folder: string, isSo: string): Promise<number> {
  const arrived = await page.waitForFunction<string[]>(`${isSo} && ${ARRIVED}`);
  const addresses = (await arrived.jsonValue()).map((each) => decodeURIComponent(new URL(each).pathname));
  const sizes = [...new Set(['/index.html', ...addresses])]
    .filter((path) => !NOT_SHIPPED.test(path) && !AFTER_HUB.test(path))
    .map((path) => gzipSync(readFileSync(join(folder, path))).length);
  return sizes.reduce((sum, size) => sum + size) / MB;
}
