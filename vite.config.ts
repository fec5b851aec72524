import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { defineConfig, type Plugin } from 'vite';
import { notices } from './tools/notices.ts';
import { BUILD_TARGET } from './tools/oldestBrowser.ts';

const FONT = 'node_modules/@expo-google-fonts/noto-sans-sc/600SemiBold/NotoSansSC_600SemiBold.ttf';
const GAME_NOTICE = 'src/hub/alerts/NetworkNotice.ts';

/** The notices about the network must be readable when no file comes: their signs travel in the page, as "PageText". */
const pageFont: Plugin = {
  name: 'page-font',
  async transformIndexHtml(page) {
    const signs = `.${(page + readFileSync(GAME_NOTICE, 'utf8')).replace(/\p{ASCII}/gu, '')}`;
    const font = await subsetFont(readFileSync(FONT), signs, { targetFormat: 'woff2', noLayoutClosure: true });
    const source = `url(data:font/woff2;base64,${font.toString('base64')})`;
    return [{ tag: 'style', injectTo: 'head', children: `@font-face { font-family: PageText; src: ${source}; }` }];
  },
};

/**
 * The game as a page. `vite build` makes the one that is shipped; in all other modes `import.meta.env.MODE` lets the
 * start add `window.playtest`.
 */
export default defineConfig({
  // A missing file answers 404, not the page.
  appType: 'mpa',
  base: './',
  plugins: [pageFont, notices],
  build: {
    target: BUILD_TARGET,
    chunkSizeWarningLimit: 10_000,
    // A single Chinese sign in a script would make browsers keep two bytes for each of its signs.
    rolldownOptions: { output: { charset: 'ascii' } },
  },
});
