import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { wholeGame } from './test/wholeGame.ts';

/**
 * Keeps modules that gather a folder out of the cache: what they become changes when a file is added. Vitest knows
 * this only of a call without a type argument.
 */
const gatherAnew: Plugin = {
  name: 'gather-anew',
  configureVitest({ experimental_defineCacheKeyGenerator }) {
    experimental_defineCacheKeyGenerator(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : ''));
  },
};

/**
 * Until Vitest knows from earlier runs how long each file takes, it begins with the largest ones. The longest test is a
 * small file, and all others would wait for it at the end.
 */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const isLongest = ({ moduleId }: TestSpecification) => moduleId.endsWith('/wildWorld.test.ts');
    const sorted = await super.sort(files);
    return [...sorted.filter(isLongest), ...sorted.filter((file) => !isLongest(file))];
  }
}

export default defineConfig({
  plugins: [gatherAnew, wholeGame],
  // The publisher's file ".env" must not change what the tests see.
  envDir: false,
  resolve: {
    // The same library in one file: it loads four times as fast as its thousand small ones.
    alias: { 'pixi.js': fileURLToPath(new URL('node_modules/pixi.js/dist/pixi.min.mjs', import.meta.url)) },
  },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['{src,content,tools}/**/*.test.ts', 'test/playthrough/**/*.test.ts'],
          isolate: false,
          setupFiles: 'test/freshStart.ts',
          globalSetup: 'test/missingContent.ts',
          // A playthrough ends by itself. How long it takes says more about the machine than about the game.
          testTimeout: 3_600_000,
          hookTimeout: 3_600_000,
        },
      },
      {
        extends: true,
        // A browser without a graphics card fills several cores, so these tests come few at a time.
        test: {
          name: 'browser',
          include: ['test/browser/**/*.test.ts'],
          globalSetup: 'test/browser/buildOnce.ts',
          sequence: { groupOrder: 1 },
          // A real clock runs on while the machine is busy with something else. The report tells who needed this.
          retry: 1,
          maxWorkers: 2,
          maxConcurrency: 3,
          testTimeout: 120_000,
          hookTimeout: 120_000,
        },
      },
    ],
    environment: 'node',
    sequence: { sequencer: LongestFirst },
    // Playthroughs collect the garbage of one game before they start the next. With more room for young objects, a game
    // stops for them a quarter as often. Every version of Node must know these options, so take only those that
    // its documentation lists.
    execArgv: ['--expose-gc', '--max-semi-space-size=64'],
    // Translated modules are kept between runs, which halves the first start of the game.
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/vitest' },
    // The canvas of Node would look through the machine's fonts while it loads; so it waits until a text is measured.
    env: { DISABLE_SYSTEM_FONTS_LOAD: '1' },
  },
});
