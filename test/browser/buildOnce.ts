/**
 * Builds the page as it is published, but with `playtest` and a prize wheel, once for all browser tests of a run. In
 * any browser it runs without what the oldest ones lack.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { buildPage } from '../../tools/buildPage';
import { serveLuckyDraw } from '../../tools/luckyDraw/serveLuckyDraw';
import { actOldest } from '../../tools/oldestBrowser';

declare module 'vitest' {
  interface ProvidedContext {
    shippedPage: string;
  }
}

export default async function buildOnce(project: TestProject): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), 'page-'));
  const { settings, close } = await serveLuckyDraw();
  process.env.VITE_SDK_SETTINGS = settings;
  await buildPage(folder, 'test');
  delete process.env.VITE_SDK_SETTINGS;
  const page = join(folder, 'index.html');
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('<head>', () => `<head><script>${actOldest()}</script>`),
  );
  project.provide('shippedPage', folder);
  return () => {
    close();
    rmSync(folder, { recursive: true });
  };
}
