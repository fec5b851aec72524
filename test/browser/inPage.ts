/** Runs modules of this folder in a real browser page. */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import type { Server } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { build } from 'vite';
import { openBrowser } from '../../tools/browser';
import { serveFolders } from '../../tools/serveFolders';

const FOLDER = 'test/browser';

/** The script with which the game's page adds what old browsers lack. */
const ADDITIONS = /<script>.*?<\/script>/s.exec(readFileSync('index.html', 'utf8'))![0];
const pageFor = (module: string) => `<!doctype html><body style="margin:0">${ADDITIONS}<script type="module">
const run = async () => (await import('./${module}.js')).default();
window.report = run().then((result) => ({ result }), (error) => ({ error: String(error?.stack ?? error) }));
</script>`;

/** Pages that measure draw more than a thousand frames, without a graphics card. */
const PATIENCE_MS = 600_000;
/** A page that is isolated like this gets a more precise clock: 0.005 ms instead of 0.1. */
const PAGE_HEADERS = new Headers({
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
});

/**
 * Builds all pages into a folder. Loading the game's thousand modules one by one would take each page longer than its
 * test.
 */
async function buildPages(folder: string): Promise<void> {
  const modules = readdirSync(FOLDER).flatMap((file) => file.match(/^(\w+)\.page\.ts$/)?.[1] ?? []);
  await build({
    configFile: false,
    mode: 'development',
    logLevel: 'error',
    build: {
      outDir: folder,
      copyPublicDir: false,
      minify: false,
      target: 'es2022',
      rolldownOptions: {
        input: Object.fromEntries(modules.map((name) => [name, `${FOLDER}/${name}.page.ts`])),
        preserveEntrySignatures: 'exports-only',
        output: { entryFileNames: '[name].js' },
      },
    },
  });
  for (const name of modules) writeFileSync(join(folder, `${name}.html`), pageFor(name));
}

/** A browser and a server for the pages; close it at the end. */
export class Pages {
  /** Runs in each page before everything else. */
  firstScript = '';

  private constructor(
    private readonly folder: string,
    private readonly server: Server,
    private readonly address: string,
    private readonly browser: Browser,
  ) {}

  static async open(...browserFlags: string[]): Promise<Pages> {
    const folder = mkdtempSync(join(tmpdir(), 'pages-'));
    await buildPages(folder);
    const { server, address } = await serveFolders(folder, 'public');
    server.prependListener('request', (_, response) => response.setHeaders(PAGE_HEADERS));
    return new Pages(folder, server, address, await openBrowser(...browserFlags));
  }

  /** Runs `NAME.page.ts` and returns the result of its default function. The picture is saved in `shots`. */
  async run<Result>(name: string, width = 576, height = 1024): Promise<Result> {
    const page = await this.browser.newPage({ viewport: { width, height } });
    const said: string[] = [];
    page.on('console', (message) => said.push(message.text()));
    page.on('pageerror', (error) => said.push(String(error)));
    await page.addInitScript(this.firstScript);
    try {
      await page.goto(`${this.address}${name}.html`, { timeout: PATIENCE_MS });
      await page.waitForFunction('window.report', null, { timeout: PATIENCE_MS });
      const { result, error } = (await page.evaluate('window.report')) as { result: Result; error?: string };
      mkdirSync('shots', { recursive: true });
      await page.screenshot({ path: `shots/${name}.png` });
      if (error) throw new Error(error);
      return result;
    } catch (error) {
      throw new Error(`${error}\n${said.join('\n')}`);
    } finally {
      await page.close();
    }
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
    rmSync(this.folder, { recursive: true });
  }
}
