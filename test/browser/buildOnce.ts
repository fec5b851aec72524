/** Builds the page as it is shipped, but with `playtest`, once for all browser tests of a run. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { buildPage } from '../../tools/buildPage';

declare module 'vitest' {
  interface ProvidedContext {
    shippedPage: string;
  }
}

export default async function buildOnce(project: TestProject): Promise<() => void> {
  const folder = mkdtempSync(join(tmpdir(), 'page-'));
  await buildPage(folder, 'test');
  project.provide('shippedPage', folder);
  return () => rmSync(folder, { recursive: true });
}
