/** The notices about a failed network must be readable when no file comes: their few signs travel inside the page. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';

const FONT = 'node_modules/@expo-google-fonts/noto-sans-sc/600SemiBold/NotoSansSC_600SemiBold.ttf';
const GAME_NOTICE = 'src/hub/alerts/NetworkNotice.ts';

/** Adds the font "PageText" to the page, with the Chinese signs of the page and of the game's own notice. */
export const pageFont = (): Plugin => ({
  name: 'page-font',
  async transformIndexHtml(page) {
    const signs = (page + readFileSync(GAME_NOTICE, 'utf8')).replace(/\p{ASCII}/gu, '');
    const font = await subsetFont(readFileSync(FONT), signs, { targetFormat: 'woff2', noLayoutClosure: true });
    const source = `url(data:font/woff2;base64,${font.toString('base64')})`;
    return [{ tag: 'style', injectTo: 'head', children: `@font-face { font-family: PageText; src: ${source}; }` }];
  },
});
