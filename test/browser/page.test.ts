/** The page itself: its shape, its files, and its messages when the game cannot run. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { expect, inject, test } from 'vitest';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { GamePage } from '../../tools/GameBrowser';
import { HURRY } from '../../tools/shot/hurry';
import { findMisreadFields } from './misreadFields';
import { browser } from './shippedPage';
import { Tourist } from './Tourist';
import { TOUR } from './tour';

/** A busy machine is not the page's fault. */
const LONG = { timeout: 300_000 };
const SCRIPT = /assets\/index.*\.js/;
/** The windows are small, because without a graphics card every pixel takes time. */
const SMALL = [288, 512] as const;

async function expectTitle(game: GamePage) {
  await game.quiet();
  expect((await game.state()).panels).toEqual(['PanelSplash']);
}

test('in a wide window the game is in the middle', LONG, async () => {
  const game = await browser.visit(1080, 600);
  await expectTitle(game);
  expect(await game.page.locator('canvas').boundingBox()).toEqual({ x: 315, y: 0, width: 450, height: 600 });
  const besideIt = 'getComputedStyle(document.elementFromPoint(5, 5)).touchAction';
  expect(await game.evaluate(besideIt)).toBe('none');
  await game.close();
});

test('a returning player does not wait for the same files again', LONG, async () => {
  const asked: string[] = [];
  browser.server.on('request', ({ url = '' }) => asked.push(url));
  const [width, height] = SMALL;
  const player = await browser.browser.newContext({ viewport: { width, height } });
  /** The files that one visit requests. */
  const visit = async () => {
    asked.length = 0;
    const game = new GamePage(await player.newPage());
    await game.page.goto(browser.address);
    await expectTitle(game);
    await game.close();
    return [...asked];
  };
  const first = await visit();
  const second = await visit();
  expect(first.length).toBeGreaterThan(30);
  expect(second.filter((url) => /^\/(res|assets)\//.test(url))).toEqual([]);
});

/** The published files. The pages are left out, because other tests add some. */
const shippedFiles = () =>
  readdirSync(inject('shippedPage'), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !entry.name.endsWith('.html'))
    .map((entry) => join(entry.parentPath, entry.name));

test('a new build changes the time of no file that stays the same, so that a returning player keeps it', () => {
  const LONG_AGO = new Date('2001-01-01').getTime();
  const renewed = shippedFiles().filter((file) => statSync(file).mtimeMs !== LONG_AGO);
  expect(renewed.map((file) => basename(file)).sort()).toEqual(['icon.png', 'licences.txt']);
});

test('large files of the content are compressed, because many servers send them as they are', () => {
  const LARGE = 500_000;
  const large = shippedFiles().filter((file) => !file.endsWith('.js') && statSync(file).size > LARGE);
  const loose = large.filter((file) => gzipSync(readFileSync(file)).length < statSync(file).size / 2);
  // Only a build that does not compress its tables loads this one.
  expect(loose.map((file) => basename(file))).toEqual([expect.stringMatching(/^allCfgDb-\w+\.json$/)]);
});

test('without WebGL 2 the page says so', LONG, async () => {
  const { page } = await browser.visit(...SMALL, 'HTMLCanvasElement.prototype.getContext = () => null');
  await page.locator('#noGraphics').waitFor();
  expect(await page.locator('p:visible').count()).toBe(1);
  await page.close();
});

test.each([
  ['play', 'AudioContext'],
  ['decode', 'OfflineAudioContext'],
])('if the browser refuses to %s sounds, the buttons and a screen with voices still work', LONG, async (_, refused) => {
  const game = await browser.visit(
    ...SMALL,
    `${HURRY}; ${refused} = class { constructor() { throw new Error('no sound') } };`,
  );
  game.errors.allow(/is no sound/);
  await game.enterHub();
  await new Tourist(game).visit(TOUR.find(({ feature }) => feature === 'toy theatre')!);
  await game.close();
});

test('if the browser does not restore the graphics context, the game starts again', LONG, async () => {
  const game = await browser.visit(...SMALL);
  await expectTitle(game);
  const hasReloaded = game.page.waitForEvent('load');
  await game.page.evaluate(
    `document.querySelector('canvas').getContext('webgl2').getExtension('WEBGL_lose_context').loseContext()`,
  );
  await hasReloaded;
  await expectTitle(game);
  await game.close();
});

test('a missing script is reported, and the game starts by itself when the script is there again', LONG, async () => {
  const game = await browser.visit(...SMALL);
  const { page } = game;
  game.errors.expect(FAILED_LOAD);
  await page.route(SCRIPT, (route) => route.abort());
  await page.reload();
  await page.locator('#cannotStart').waitFor();
  await page.unroute(SCRIPT);
  await expectTitle(game);
  expect(await page.locator('p:visible').count()).toBe(0);
  await page.close();
});

test('a script that has come and does not run means that the browser is too old', LONG, async () => {
  const game = await browser.visit(...SMALL);
  const { page } = game;
  game.errors.expect(/too old/);
  await page.route(SCRIPT, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'throw new Error("too old")' }),
  );
  await page.reload();
  await page.locator('#noGraphics').waitFor();
  expect(await page.locator('p:visible').count()).toBe(1);
  await page.close();
});

test('the oldest browsers understand the script', () => {
  const folder = join(inject('shippedPage'), 'assets');
  const scripts = readdirSync(folder).map((name) => readFileSync(join(folder, name), 'utf8'));
  // Safari 15 knows neither lookbehind nor static blocks.
  expect(scripts.flatMap((code) => code.match(/\(\?<[=!].{20}|\bstatic ?\{.{20}/g) ?? [])).toEqual([]);
  expect(findMisreadFields('class Line { middle = round((left + right) / 2); }')).toHaveLength(1);
  expect(scripts.flatMap(findMisreadFields)).toEqual([]);
});

test("the published page contains neither playtest nor the developers' tools", LONG, async () => {
  const result = await build({ logLevel: 'warn', build: { write: false, minify: false } });
  const files = [result].flat().flatMap((part) => ('output' in part ? part.output : []));
  const chunks = files.filter((file) => file.type === 'chunk');
  const modules = chunks.flatMap(({ moduleIds }) => moduleIds).join('\n');
  expect(modules).toContain('src/hub/main/PanelMain.ts');
  expect(modules).not.toMatch(/src.debug|playtest/);
});
