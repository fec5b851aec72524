import { createCanvas, loadImage } from '@napi-rs/canvas';
import { build } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, type GamePage } from '../../tools/GameBrowser';

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 60_000);
afterAll(() => browser.close(), 60_000);

/** A drawn screen has thousands, an empty one a few. */
async function countColors({ page }: GamePage): Promise<number> {
  const picture = await loadImage(await page.screenshot());
  const pen = createCanvas(picture.width, picture.height).getContext('2d');
  pen.drawImage(picture, 0, 0);
  const { data } = pen.getImageData(0, 0, picture.width, picture.height);
  return new Set(new Uint32Array(data.buffer)).size;
}

/** In small windows, since without a graphics card every pixel takes its time. */
async function expectTitle(game: GamePage, canvas: number[]) {
  await game.quiet();
  const box = await game.page.locator('canvas').boundingBox();
  expect([box?.x, box?.y, box?.width, box?.height]).toEqual(canvas);
  expect(await countColors(game)).toBeGreaterThan(2000);
  expect((await game.state()).panels).toEqual(['PanelSplash']);
  expect(game.errors).toEqual([]);
}

test('the game starts, takes a tap and keeps what the player has', { timeout: 120_000 }, async () => {
  const game = await browser.visit(288, 512);
  await expectTitle(game, [0, 0, 288, 512]);
  const { items } = await game.state();
  expect(Object.keys(items)).not.toEqual([]);
  await game.tap('PanelSplash/cc_bg');
  await expect.poll(async () => (await game.state()).panels, { timeout: 20_000 }).not.toContain('PanelSplash');

  await game.page.reload();
  await game.quiet();
  expect((await game.state()).items).toEqual(items);
  await game.page.close();
});

test('in a wide window the game stands in the middle', { timeout: 60_000 }, async () => {
  const game = await browser.visit(960, 540);
  await expectTitle(game, [277.5, 0, 405, 540]);
  await game.page.close();
});

test('the page that is shipped has no playtest', { timeout: 60_000 }, async () => {
  const result = await build({ logLevel: 'warn', build: { write: false, minify: false } });
  const files = [result].flat().flatMap((part) => ('output' in part ? part.output : []));
  const code = files.map((file) => (file.type === 'chunk' ? file.code : '')).join('');
  expect(code).toContain('getContext');
  expect(code).not.toContain('playtest');
});
