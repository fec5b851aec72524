import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    // The same library in one file: it loads four times as fast as its thousand small ones.
    alias: { 'pixi.js': fileURLToPath(new URL('node_modules/pixi.js/dist/pixi.min.mjs', import.meta.url)) },
  },
  test: {
    include: ['src/**/*.test.ts', 'content/**/*.test.ts', 'tools/**/*.test.ts', 'test/**/*.test.ts'],
    environment: 'node',
    // The canvas of Node would look through the machine's fonts while it loads; so it waits until a text is measured.
    env: { DISABLE_SYSTEM_FONTS_LOAD: '1' },
  },
});
