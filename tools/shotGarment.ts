/**
 * `npx tsx tools/shotGarment.ts [STYLE]`: makes a garment on the tailor's workbench with the mouse, and saves a sheet
 * in `shots`: each step, then the doll on the hub, and again after a restart. A width and a height choose another
 * screen.
 */
import type { XY } from '../src/platform/math';
import { GameBrowser } from './GameBrowser';
import { saveGrid } from './shot/saveGrid';
import { screenIn } from './shot/screen';

const words = process.argv.slice(2);
const [width, height] = screenIn(words);
const style = words.find((word) => /^\d{1,2}$/.test(word)) ?? 15;
const BENCH = 'PanelDIYOperationMain';
const CONTEXT = `{ roleId: 3, styleId: ${style}, rewardsData: {}, bFree: false }`;
const pictures: Buffer[] = [];

const browser = await GameBrowser.open();
const game = await browser.visit(width, height);
const { page } = game;
const look = async () => pictures.push(await page.screenshot());
const tell = (error: unknown) => console.error(String(error));

/** Takes the tool, and moves it along a path over the garment. Places are fractions of the screen. */
async function stroke(...path: readonly (readonly [x: number, y: number])[]) {
  const tool = await page.waitForFunction<XY>(`playtest.whereToTap('${BENCH}/cc_comOperation')`, null, {
    timeout: 60_000,
    polling: 60,
  });
  const { x, y } = await tool.jsonValue();
  await page.mouse.move(x, y);
  await page.mouse.down();
  for (const [right, down] of path) {
    await page.mouse.move(right * width, down * height, { steps: 24 });
    await page.waitForTimeout(400);
  }
  await look();
  await page.mouse.up();
  await page.waitForTimeout(900);
}
const tap = (name: string) => game.tap(`${BENCH}/${name}`).catch(tell);
async function goOn() {
  await tap('cc_buttonNext');
  await page.waitForTimeout(2500);
}

try {
  await game.enterHub();
  await game.quiet().catch(tell);
  await page.evaluate(`playtest.open('${BENCH}', ${CONTEXT})`);
  await game.quiet().catch(tell);
  await goOn();
  await look();
  await stroke([0.34, 0.55], [0.66, 0.55], [0.66, 0.49], [0.34, 0.49]);
  await goOn();
  await stroke([0.4, 0.35], [0.6, 0.35], [0.6, 0.45], [0.36, 0.45], [0.64, 0.52]);
  await page.mouse.click(width * 0.5, height * 0.92, { delay: 50 });
  await page.waitForTimeout(1200);
  await stroke([0.4, 0.5], [0.6, 0.5]);
  await look();
  await goOn();
  await stroke([0.42, 0.36], [0.5, 0.5], [0.6, 0.4]);
  await goOn();
  await page.mouse.click(width * 0.1, height * 0.92, { delay: 50 });
  await page.waitForTimeout(1500);
  await look();
  await tap('cc_buttonSummit');
  await page.waitForTimeout(2400);
  await look();
  await page.waitForTimeout(4000);
  await page.evaluate('playtest.wearDesigns()');
  await page.evaluate(`playtest.closeAllBut('PanelMain')`);
  await page.waitForTimeout(1500);
  await page.reload();
  await game.enterHub();
  await game.quiet().catch(tell);
  await page.waitForTimeout(4000);
  await look();
} catch (error) {
  console.error(error);
  await look();
}
await browser.close().catch(tell);
await saveGrid('garment', pictures, 5);
