/*
 * Opens each panel listed as JSON in the first argument on a fresh page, and saves its picture in
 * `/tmp/shots`.
 */
import { mkdirSync } from 'node:fs';
import { GameBrowser } from '/work/main/tools/GameBrowser';

const views: [string, unknown][] = JSON.parse(process.argv[2]!);
const [width, height] = (process.argv[3] ?? '576x1024').split('x').map(Number);
const browser = await GameBrowser.open();
mkdirSync('/tmp/shots', { recursive: true });
try {
  for (const [name, context, setup, tag] of views as any[]) {
    const game = await browser.visit(width, height);
    await game.quiet();
    await game.page.waitForTimeout(500);
    if (setup) await game.page.evaluate(setup);
    // JSON has no `undefined`, so a missing context travels as `null` and is turned back in the
    // page.
    await game.page.evaluate(`playtest.open(${JSON.stringify(name)}, ${JSON.stringify(context ?? null)} ?? undefined)`);
    await game.page.waitForTimeout(300);
    await game.quiet();
    await game.page.waitForTimeout(700);
    // Views of the same panel need different tags, or the later picture replaces the earlier one.
    await game.page.screenshot({ path: `/tmp/shots/${name}${tag ?? ''}-${width}x${height}.png` });
    console.log(name, game.errors.slice(0, 5));
    await game.page.close();
  }
} finally {
  await browser.close();
}
