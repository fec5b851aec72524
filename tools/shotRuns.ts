/**
 * `npx tsx tools/shotRuns.ts PANEL MOMENT ...`: moments of a running game on one sheet, in `shots`. `PANEL:16` opens
 * stage 16, and `PanelMain` starts on the hub. `768x1024` among the words chooses another screen. The content must be
 * built.
 *
 * - `3`, `0.2`: a picture after this many seconds
 * - `0.5*`: a picture of every third frame of these seconds, for what is visible only for a moment
 * - `left:0.15`: the same after a swipe, which may also go `right`, `up` or `down`
 * - `3-`: the seconds pass without a picture
 * - `tap:cc_buttonStart`, `tap:PanelX/cc_buttonStart`, `tap:90,840`: taps a node of the panel or of another one, or a
 *   place
 * - `'playtest.largestTextures'`: runs a script in the page, and prints its result
 */
import type { Page } from 'playwright-core';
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
const FRAMES = 60;
const FRAMES_BETWEEN = 3;
/** How many frames a node may take until it can be tapped. */
const PATIENCE = 300;
const COLUMNS = 6;

const [name = '', ...words] = process.argv.slice(2);
const [panel = '', stage] = name.split(':');
const [width, height] = screenIn(words);
const moments = words.filter((word) => word !== `${width}x${height}`);

const passTime = (page: Page, frames: number, isShown = false) => page.evaluate(`passTime(${frames}, ${isShown})`);

async function swipe(page: Page, [x, y]: readonly [number, number]) {
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  await passTime(page, 1);
  await page.mouse.move(width / 2 + x, height / 2 + y);
  await passTime(page, 1);
  await page.mouse.up();
}

/** A node of the panel, or of another one, such as `PanelMain/cc_buttonFree`; or a place, such as `90,840`. */
async function tap(page: Page, node: string) {
  const path = node.includes('/') ? node : `${panel}/${node}`;
  const [, left, top] = /^(\d+),(\d+)$/.exec(node) ?? [];
  let place: XY | null = left ? { x: Number(left), y: Number(top) } : null;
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

const browser = await GameBrowser.open();
const pictures: Buffer[] = [];

/** Takes a picture of the frame that follows. */
async function look(page: Page, moment: string) {
  await page.evaluate('drawing.drawCalls = drawing.triangles = 0');
  await passTime(page, 1, true);
  const [calls, triangles, megabytes] = await page.evaluate<number[]>(
    '[drawing.drawCalls, drawing.triangles, playtest.textureMegabytes]',
  );
  console.log(`${moment}: ${calls} draw calls, ${triangles} triangles, ${Math.round(megabytes!)} MB textures`);
  pictures.push(await page.screenshot());
}

try {
  const game = await browser.visit(width, height, WATCH_DRAWING + OWN_CLOCK);
  const { page } = game;
  await game.enterHub();
  await game.quiet();
  if (panel !== 'PanelMain') await page.evaluate(`playtest.open('${panel}'${stage ? `, { stageId: ${stage} }` : ''})`);
  await game.quiet();
  for (const moment of moments) {
    const [, move, seconds, way] = /^(?:([a-z]+):)?([\d.]+)([-*]?)$/.exec(moment) ?? [];
    if (moment.startsWith('tap:')) {
      await tap(page, moment.slice('tap:'.length));
      continue;
    }
    if (seconds === undefined) {
      const told = await page.evaluate(moment);
      if (told !== undefined) console.log(told);
      continue;
    }
    if (move) await swipe(page, SWIPES[move as keyof typeof SWIPES]);
    const frames = Math.ceil(Number(seconds) * FRAMES);
    if (way === '*') {
      for (let frame = 0; frame < frames; frame += FRAMES_BETWEEN) {
        await passTime(page, FRAMES_BETWEEN - 1);
        await look(page, `${(frame / FRAMES).toFixed(2)} of ${moment}`);
      }
      continue;
    }
    await passTime(page, frames);
    if (way !== '-') await look(page, moment);
  }
} finally {
  await browser.close();
  // The last picture shows why a tap has failed.
  if (pictures.length) await saveGrid(`${panel}-run`, pictures, COLUMNS);
}
