import { mkdtempSync, rmSync } from 'node:fs';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { buildPage } from '../../tools/buildPage';
import { serveFolders } from '../../tools/serveFolders';

interface ShippedPage {
  readonly folder: string;
  readonly server: Server;
  readonly address: string;
  readonly browser: Browser;
}

/**
 * Builds and serves the page as it is shipped, but with `playtest`, for all tests of a file. The answer has its values
 * once the tests run.
 */
export function useShippedPage(): ShippedPage {
  const shipped = {} as ShippedPage;
  beforeAll(async () => {
    const folder = mkdtempSync(join(tmpdir(), 'page-'));
    await buildPage(folder, 'test');
    Object.assign(shipped, await serveFolders(folder), { folder, browser: await openBrowser() });
  }, 120_000);
  afterAll(async () => {
    await shipped.browser.close();
    shipped.server.close();
    rmSync(shipped.folder, { recursive: true });
  }, 60_000);
  return shipped;
}
