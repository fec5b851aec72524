import { defineConfig } from 'vite';
import { pageFont } from './tools/pageFont';

/**
 * The game as a page. `vite build` makes the one that is shipped; in all other modes `import.meta.env.MODE` lets the
 * start add `window.playtest`.
 */
export default defineConfig({
  // A missing file answers 404, not the page.
  appType: 'mpa',
  base: './',
  plugins: [pageFont()],
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 10_000,
  },
});
