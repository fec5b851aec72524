/** Builds a page of the studio and opens it in a browser. The page is ready when it has set the global `studio`. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { openBrowser } from '../../tools/browser';
import { serveFolders } from '../../tools/serveFolders';
import { pathOfSheet } from '../../tools/shot/saveGrid';
import { screen } from '../kit/theme/metrics';

/** The height of each shape of screen, as a multiple of its width. */
export const SHAPES: Readonly<Record<string, number>> = {
  usual: screen.height / screen.width,
  tall: screen.maxHeight / screen.width,
  wide: screen.height / screen.maxWidth,
};

/** Reads "360-400" among the words of a command: the first and the last moment that a sheet shows. */
export function spanIn(words: readonly string[]): readonly [first: number, last: number] | null {
  const [, first, last] = words.map((word) => /^([\d.]+)-([\d.]+)$/.exec(word)).find((found) => found) ?? [];
  return first && last ? [Number(first), Number(last)] : null;
}

/** `root` contains its "index.html". Files in the `folder` of the result are served before those of public/. */
export async function openStudioPage(root: string, viewport = { width: 96, height: 128 }) {
  const folder = mkdtempSync(join(tmpdir(), 'studio-'));
  await build({
    root,
    configFile: false,
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true, minify: false, target: 'es2022', chunkSizeWarningLimit: 10_000 },
    publicDir: false,
  });
  const { server, address } = await serveFolders(folder, 'public');
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport });
  page.on('pageerror', (error) => console.error(error.stack));
  page.on('console', (message) => {
    if (message.type() === 'error') console.error(message.text());
  });
  await page.goto(address);
  await page.waitForFunction('globalThis.studio');
  /** Saves the sheet of stills that the page makes, in `shots`. */
  const saveSheet = async (name: string, shown: unknown, columns: number) => {
    const picture = await page.evaluate<string>(`studio.sheetOf(${JSON.stringify(shown)}, ${columns})`);
    const path = pathOfSheet(name);
    writeFileSync(path, picture, 'base64');
    console.log(`The sheet is ${path}`);
  };
  const leave = async () => {
    await browser.close();
    server.close();
    rmSync(folder, { recursive: true, force: true });
  };
  return { page, folder, saveSheet, leave };
}
