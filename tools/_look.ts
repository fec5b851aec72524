/*
 * Runs one page of the browser tests on a development server, prints its result and saves a
 * screenshot. The command line's ids, times and cell reach the page as `window.wanted`. The page
 * leaves the promise of its outcome in `window.report`, and the tool waits for that before it
 * takes the picture.
 */
import { createServer } from 'vite';
import { openBrowser } from '/work/main/tools/browser';

const [out, ids, times, cell] = process.argv.slice(2);
const server = await createServer({
  root: '/work/main',
  configFile: false,
  appType: 'custom',
  cacheDir: 'node_modules/.vite-look',
  logLevel: 'error',
  server: { port: 0, hmr: false, watch: null },
  optimizeDeps: { include: ['pixi.js', 'three'] },
  plugins: [
    {
      name: 'p',
      configureServer({ middlewares }) {
        middlewares.use((q, r, n) => {
          const m = q.url?.match(/^\/page\/(\w+)$/)?.[1];
          // Other addresses go on to Vite, which serves the page's modules.
          if (!m) return n();
          // A failed run also becomes a report, with its stack, so the wait below ends then too.
          r.setHeader('content-type', 'text/html').end(
            `<!doctype html><body style="margin:0"><script>window.wanted=${JSON.stringify({ ids: ids!.split(','), times: times!.split(',').map(Number), cell: Number(cell) })}</script><script type="module">import run from '/test/browser/${m}.page.ts';window.report=run().then((result)=>({result}),(e)=>({error:String(e?.stack??e)}));</script>`,
          );
        });
      },
    },
  ],
});
await server.listen();
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 900, height: 1200 } });
page.on('console', (m) => console.log(m.text()));
page.on('pageerror', (e) => console.log(String(e)));
await page.goto(`${server.resolvedUrls!.local[0]}page/` + (process.argv[6] ?? 'look'));
await page.waitForFunction('window.report', null, { timeout: 60000 });
console.log(await page.evaluate('window.report'));
await page.waitForTimeout(300);
await page.screenshot({ path: out! });
await browser.close();
await server.close();
process.exit(0);
