import { createCanvas, loadImage } from '@napi-rs/canvas';
import { build } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { GameBrowser, type GamePage } from '../../tools/GameBrowser';

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 60_000);
afterAll(() => browser.close(), 60_000);

/** Counts the colours on the screen: a drawn one has thousands, an empty one a few. */
async function countColors({ page }: GamePage): Promise<number> {
  const picture = await loadImage(await page.screenshot());
  const pen = createCanvas(picture.width, picture.height).getContext('2d');
  pen.drawImage(picture, 0, 0);
  const { data } = pen.getImageData(0, 0, picture.width, picture.height);
  return new Set(new Uint32Array(data.buffer)).size;
}

/** Checks the title screen. Its windows are small, since without a graphics card every pixel takes its time. */
async function expectTitle(game: GamePage, canvas: number[]) {
  await game.quiet();
  const box = await game.page.locator('canvas').boundingBox();
  expect([box?.x, box?.y, box?.width, box?.height]).toEqual(canvas);
  expect(await countColors(game)).toBeGreaterThan(2000);
  expect((await game.state()).panels).toEqual(['PanelSplash']);
}

test('a child helps a client, and finds everything as it was when she comes back', { timeout: 180_000 }, async () => {
  const game = await browser.visit(288, 512);
  await expectTitle(game, [0, 0, 288, 512]);
  const { items } = await game.state();

  await game.enterHub();
  const road = [
    'PanelMain/cc_buttonEntrust',
    'PanelPhone/cc_buttonYes',
    'PanelTalk/cc_buttonStart',
    // A suit for four ads offers itself.
    'PanelPartLotteryProgress/cc_buttonClose',
    'PanelRoom/cc_btnOk',
    'PanelOver/cc_buttonOk',
    // The client is not quite content yet.
    // A princess offers a gem, now and when the reward has been shown.
    'PanelUnlockJgz/cc_buttonClose',
    'PanelOverRemedy/cc_buttonAdv',
    'PanelItemGet/cc_buttonClose',
    'PanelUnlockJgz/cc_buttonClose',
    'PanelFriends/cc_buttonOk',
    'PanelPhone/cc_buttonClose',
    'PanelMain/cc_buttonMainQuest',
    'PanelItemGet/cc_buttonClose',
  ];
  for (const button of road) await game.tap(button);
  const after = await game.state();
  expect([after.items[CURRENCY.clientTicket], after.items['12015']]).toEqual([items[CURRENCY.clientTicket]! - 1, 1]);

  await game.page.reload();
  await game.quiet();
  expect(await game.state()).toMatchObject({ ...after, panels: ['PanelSplash'] });
  await game.close();
});

test('in a wide window the game stands in the middle', { timeout: 60_000 }, async () => {
  const game = await browser.visit(1080, 600);
  await expectTitle(game, [315, 0, 450, 600]);
  await game.close();
});

test('the page that is shipped has neither playtest nor the tools of developers', { timeout: 60_000 }, async () => {
  const result = await build({ logLevel: 'warn', build: { write: false, minify: false } });
  const files = [result].flat().flatMap((part) => ('output' in part ? part.output : []));
  const chunks = files.filter((file) => file.type === 'chunk');
  const modules = chunks.flatMap(({ moduleIds }) => moduleIds).join('\n');
  expect(modules).toContain('src/hub/main/PanelMain.ts');
  expect(modules).not.toMatch(/src.debug|playtest/);
});
