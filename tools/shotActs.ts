/**
 * `npx tsx tools/shotActs.ts [partner0 pair3 ...]`: the acts of the partner test in the game, three moments each on one
 * sheet, in `shots`. A width and a height choose another screen.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { ANIM_IDX_TO_DATA } from '../src/features/quizzes/couples/cameras';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { drawAndCount, WATCH_DRAWING } from './shot/drawing';

const words = process.argv.slice(2);
const [width = 576, height = 1024] = words.map(Number).filter(Boolean);
const actsOf = (kind: 'partner' | 'pair', count: number, figures: number) =>
  Array.from({ length: count }, (_, act) => ({ name: `${kind}${act}`, kind, act, id: act % figures }));
const all = [
  ...actsOf('partner', ANIM_IDX_TO_DATA.ROLE_NPC.length, 8),
  ...actsOf('pair', ANIM_IDX_TO_DATA.CP_NPC.length, 4),
];
const chosen = all.filter(({ name }) => words.includes(name));
/** Milliseconds from the start of the act to each picture. */
const MOMENTS = [1500, 1500, 2500];
/** Until the picking screen has given way. */
const CURTAIN_MS = 2200;
const COLUMNS = 4;
const SCALE = 0.6;

buildContent();
const browser = await GameBrowser.open();
const pictures: Buffer[] = [];
try {
  const game = await browser.visit(width, height, WATCH_DRAWING);
  await game.enterHub();
  for (const { name, kind, act, id } of chosen.length ? chosen : all) {
    await game.page.evaluate("playtest.open('PanelCpTest')");
    await game.page.waitForFunction("playtest.isOpen('PanelCpTest')", null, { timeout: 60_000 });
    await game.page.evaluate(`playtest.playAct('${kind}', ${id}, ${act})`);
    await game.quiet();
    await game.page.waitForTimeout(CURTAIN_MS);
    for (const [index, pause] of MOMENTS.entries()) {
      await game.page.waitForTimeout(pause);
      const drawing = await drawAndCount(game.page);
      if (index === 0) console.log(name, drawing);
      const picture = sharp(await game.page.screenshot()).resize({ width: Math.round(width * SCALE) });
      pictures.push(await picture.png().toBuffer());
    }
    await game.page.evaluate("playtest.close('PanelCpTest')");
  }
} finally {
  await browser.close();
}

const tile = { width: Math.round(width * SCALE), height: Math.round(height * SCALE) };
const columns = COLUMNS * MOMENTS.length;
const rows = Math.ceil(pictures.length / columns);
mkdirSync('shots', { recursive: true });
await sharp({
  create: {
    width: tile.width * Math.min(columns, pictures.length),
    height: tile.height * rows,
    channels: 3,
    background: '#fff',
  },
})
  .composite(
    pictures.map((input, i) => ({
      input,
      left: (i % columns) * tile.width,
      top: Math.floor(i / columns) * tile.height,
    })),
  )
  .png()
  .toFile(`shots/acts-${width}x${height}.png`);
