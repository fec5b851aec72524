/** Finds texts that are hard to read because their colour is too close to what is behind them. */
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { Writing } from '../../src/start/liftTexts';

/** The minimum contrast of text. Contrast is 1 for two colours of the same brightness, and 21 for black on white. */
const LEAST = 1.7;
const TWO_FRAMES = 'new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))';

const light = (channel = 0) => (channel / 255) ** 2.2;
const brightness = (red?: number, green?: number, blue?: number) =>
  0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue);
/** The brightness of a colour such as "#ffe9f4". */
const brightnessOf = (color: string) => brightness(...Buffer.from(color.slice(1), 'hex'));
const contrast = (one: number, other: number) => (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);

/** The median brightness of a part of the screen. */
async function brightnessIn(screen: Buffer, { x, y, width, height }: Writing['box']): Promise<number> {
  const part = { left: Math.round(x), top: Math.round(y), width: Math.ceil(width), height: Math.ceil(height) };
  const pixels = await sharp(screen).extract(part).removeAlpha().raw().toBuffer();
  const found = Array.from({ length: pixels.length / 3 }, (_, at) =>
    brightness(...pixels.subarray(at * 3, at * 3 + 3)),
  );
  return found.sort((one, other) => one - other)[Math.floor(found.length / 2)]!;
}

/** Lists the texts on a panel that are hard to read. All its texts are removed from the page. */
export async function findFaintTexts(page: Page, panel: string): Promise<string[]> {
  const writings = await page.evaluate<Writing[]>(`playtest.liftTexts('${panel}')`);
  await page.evaluate(TWO_FRAMES);
  const screen = await page.screenshot();
  const faint: string[] = [];
  for (const { name, color, outline, box } of writings) {
    const ink = brightnessOf(color);
    const grounds = [await brightnessIn(screen, box), ...(outline ? [brightnessOf(outline)] : [])];
    const most = Math.max(...grounds.map((ground) => contrast(ink, ground)));
    if (most < LEAST) faint.push(`${name} has a contrast of ${most.toFixed(1)}`);
  }
  return faint;
}
