/**
 * `npx tsx tools/shotRuns.ts PANEL MOMENT ...`: moments of a running game on one sheet, in `shots`. `PANEL:16` opens
 * stage 16, and `PanelMain` starts on the hub. Words such as `768x1024` choose other screens, each with its own sheet.
 * Each picture tells how many seconds have passed. The content must be built.
 *
 * - `3`, `0.2`: a picture after this many seconds
 * - `0.5*`: a picture of every third frame of these seconds, for what is visible only for a moment
 * - `20*0.5`: a picture of every half second of these 20, to find such a moment
 * - `left:0.15`: the same after a swipe, which may also go `right`, `up` or `down`
 * - `3-`: the seconds pass without a picture
 * - `tap:cc_buttonStart`, `tap:PanelX/cc_buttonStart`, `tap:90,840`: taps a node of the panel or of another one, or a
 *   place
 * - `drag:150,700-400,700`: draws a line from one place to another
 * - `'playtest.largestTextures'`: runs a script in the page, and prints its result
 */
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { XY } from '../src/platform/math';
import { GameBrowser } from './GameBrowser';
import { WATCH_DRAWING } from './shot/drawing';
import { saveGrid } from './shot/saveGrid';
import { screenIn } from './shot/screen';

/**
 * Runs before the game, and lets `passTime` control its clock, because without a graphics card a picture takes longer
 * than most moves. Loading is not delayed.
 */
const OWN_CLOCK = `{
  const now = performance.now.bind(performance);
  const ask = globalThis.requestAnimationFrame.bind(globalThis);
  let time = null;
  let waiting = [];
  performance.now = () => time ?? now();
  globalThis.requestAnimationFrame = (call) => (time === null ? ask(call) : waiting.push(call));
  globalThis.passTime = async (frames, isShown) => {
    if (time === null) {
      time = now();
      await new Promise(ask);
    }
    for (let frame = 0; frame < frames; frame++) {
      time += 1000 / 60;
      drawing.isShown = isShown && frame === frames - 1;
      for (const call of waiting.splice(0)) call(time);
      await new Promise((done) => setTimeout(done));
    }
  };
}`;

const SWIPES = { left: [-70, 0], right: [70, 0], up: [0, -70], down: [0, 70] } as const;
const DRAG_STEPS = 10;
const FRAMES = 60;
const FRAMES_BETWEEN = 3;
/** How many frames a node may take until it can be tapped. */
const PATIENCE = 300;
const COLUMNS = 6;
/** Many close frames are smaller, so that one look at the sheet shows them all. */
const CLOSE = { columns: 12, scale: 0.5 };

const [name = '', ...words] = process.argv.slice(2);
const [panel = '', stage] = name.split(':');
const isScreen = (word: string) => /^\d{3,4}x\d{3,4}$/.test(word);
const moments = words.filter((word) => !isScreen(word));
const screens = words.filter(isScreen);
const areClose = moments.some((moment) => /\d\*/.test(moment));

/** How many frames have passed since the panel opened. */
let passed = 0;

async function passTime(page: Page, frames: number, isShown = false) {
  passed += frames;
  await page.evaluate(`passTime(${frames}, ${isShown})`);
}

async function swipe(page: Page, [x, y]: readonly [number, number]) {
  const { width, height } = page.viewportSize()!;
  await drag(page, { x: width / 2, y: height / 2 }, { x: width / 2 + x, y: height / 2 + y }, 1);
}
async function drag(page: Page, from: XY, to: XY, steps: number) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await passTime(page, 1);
  for (let step = 1; step <= steps; step++) {
    const share = step / steps;
    await page.mouse.move(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    await passTime(page, 1);
  }
  await page.mouse.up();
}

/** A place of the game, such as `90,840`, on the page. */
const toPage = (page: Page, place: string) => page.evaluate<XY>(`playtest.toPage(${place})`);

/** A node of the panel, or of another one, such as `PanelMain/cc_buttonFree`; or a place, such as `90,840`. */
async function tap(page: Page, node: string) {
  const path = node.includes('/') ? node : `${panel}/${node}`;
  let place = /^\d+,\d+$/.test(node) ? await toPage(page, node) : null;
  for (let tries = 0; !place && tries < PATIENCE; tries++) {
    place = await page.evaluate<typeof place>(`playtest.whereToTap('${path}')`);
    await passTime(page, 1);
  }
  if (!place) throw new Error(`${node} cannot be tapped`);
  await page.mouse.move(place.x, place.y);
  await page.mouse.down();
  await passTime(page, 2);
  await page.mouse.up();
  await passTime(page, 2);
}

/** The picture with the seconds that have passed until then. */
async function captioned(picture: Buffer): Promise<Buffer> {
  const { width = 0 } = await sharp(picture).metadata();
  const caption = `<svg width="76" height="30"><rect width="76" height="30"/><text x="6" y="23"
    font-family="sans-serif" font-size="22" fill="#fff">${(passed / FRAMES).toFixed(2)}</text></svg>`;
  const small = sharp(picture).resize(areClose ? Math.round(width * CLOSE.scale) : width);
  return small.composite([{ input: Buffer.from(caption), left: 0, top: 0 }]).toBuffer();
}

/** Takes a picture of the frame that follows. */
async function look(page: Page): Promise<Buffer> {
  await page.evaluate('drawing.drawCalls = drawing.triangles = 0');
  await passTime(page, 1, true);
  const [calls, triangles, megabytes] = await page.evaluate<number[]>(
    '[drawing.drawCalls, drawing.triangles, playtest.textureMegabytes]',
  );
  const seconds = (passed / FRAMES).toFixed(2);
  console.log(`${seconds}: ${calls} draw calls, ${triangles} triangles, ${Math.round(megabytes!)} MB textures`);
  return captioned(await page.screenshot({ clip: (await page.locator('canvas').boundingBox())! }));
}

/** Plays one moment, and adds its pictures. */
async function play(page: Page, moment: string, pictures: Buffer[]) {
  const [, move, seconds, way, pause] = /^(?:([a-z]+):)?([\d.]+)([-*]?)([\d.]*)$/.exec(moment) ?? [];
  if (moment.startsWith('tap:')) return tap(page, moment.slice('tap:'.length));
  if (moment.startsWith('drag:')) {
    const [, from = '', to = ''] = /^drag:(\d+,\d+)-(\d+,\d+)$/.exec(moment) ?? [];
    return drag(page, await toPage(page, from), await toPage(page, to), DRAG_STEPS);
  }
  if (seconds === undefined) {
    const told = await page.evaluate(moment);
    if (told !== undefined) console.log(told);
    return;
  }
  if (move) await swipe(page, SWIPES[move as keyof typeof SWIPES]);
  const frames = Math.ceil(Number(seconds) * FRAMES);
  if (way !== '*') {
    await passTime(page, frames);
    if (way !== '-') pictures.push(await look(page));
    return;
  }
  const step = pause ? Math.round(Number(pause) * FRAMES) : FRAMES_BETWEEN;
  for (let frame = 0; frame < frames; frame += step) {
    await passTime(page, step - 1);
    pictures.push(await look(page));
  }
}

const browser = await GameBrowser.open();
try {
  for (const screen of screens.length ? screens : ['576x1024']) {
    const pictures: Buffer[] = [];
    const game = await browser.visit(...screenIn([screen]), WATCH_DRAWING + OWN_CLOCK);
    const { page } = game;
    try {
      await game.enterHub();
      await game.quiet();
      if (panel !== 'PanelMain') {
        await page.evaluate(`playtest.open('${panel}'${stage ? `, { stageId: ${stage} }` : ''})`);
      }
      await game.quiet();
      passed = 0;
      for (const moment of moments) await play(page, moment, pictures);
    } catch (error) {
      // It shows why a tap has failed.
      pictures.push(await look(page));
      throw error;
    } finally {
      await saveGrid(`${panel}-run-${screen}`, pictures, areClose ? CLOSE.columns : COLUMNS);
      await page.close();
    }
  }
} finally {
  await browser.close();
}
