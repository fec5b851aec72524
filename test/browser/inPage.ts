/** Runs modules of this folder in a real browser page. */
import { mkdirSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { openBrowser } from '../../tools/browser';

const pageFor = (module: string) => `<!doctype html><body style="margin:0"><script type="module">
import run from '/test/browser/${module}.page.ts';
window.report = run().then((result) => ({ result }), (error) => ({ error: String(error?.stack ?? error) }));
</script>`;

/** Measuring pages draw more than a thousand frames, without a graphics card. */
const PATIENCE_MS = 600_000;
/** A page that is isolated like this gets the fine clock: 0.005 ms in place of 0.1. */
const PAGE_HEADERS = {
  'content-type': 'text/html',
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
};

/** A browser and a server for the pages; close it at the end. */
export class Pages {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
  ) {}

  static async open(...browserFlags: string[]): Promise<Pages> {
    const server = await createServer({
      configFile: false,
      appType: 'custom',
      cacheDir: 'node_modules/.vite-pages',
      logLevel: 'error',
      server: { port: 0, hmr: false, watch: null },
      // All packages are found before the first page asks: finding one later would mean to load the page again.
      optimizeDeps: { entries: ['test/browser/*.page.ts'] },
      plugins: [
        {
          name: 'pages',
          configureServer({ middlewares }) {
            middlewares.use((request, response, next) => {
              const module = request.url?.match(/^\/page\/(\w+)$/)?.[1];
              if (!module) return next();
              response.writeHead(200, PAGE_HEADERS).end(pageFor(module));
            });
          },
        },
      ],
    });
    await server.listen();
    return new Pages(server, await openBrowser(...browserFlags));
  }

  /** Runs `NAME.page.ts` and gives what its default function answers. The picture goes to `shots`. */
  async run<Result>(name: string, width = 576, height = 1024): Promise<Result> {
    const page = await this.browser.newPage({ viewport: { width, height } });
    const said: string[] = [];
    page.on('console', (message) => said.push(message.text()));
    page.on('pageerror', (error) => said.push(String(error)));
    try {
      await page.goto(`${this.server.resolvedUrls?.local[0]}page/${name}`, { timeout: PATIENCE_MS });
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
    await this.server.close();
  }
}
