/**
 * `npx tsx tools/shotActs.ts [partner0 pair3 ...]`: the acts of the partner test in the game, three moments of each on
 * one sheet, in `shots`. A width and a height choose another screen.
 */
import sharp from 'sharp';
import { ANIM_IDX_TO_DATA } from '../src/avatar/partners/cameras';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { drawAndCount, WATCH_DRAWING } from './shot/drawing';
import { saveGrid } from './shot/saveGrid';
import { screenIn } from './shot/screen';

const words = process.argv.slice(2);
const [width, height] = screenIn(words);
const actsOf = (kind: 'partner' | 'pair', count: number, figures: number) =>
  Array.from({ length: count }, (_, act) => ({ name: `${kind}${act}`, kind, act, id: act % figures }));
const all = [
  ...actsOf('partner', ANIM_IDX_TO_DATA.ROLE_NPC.length, 8),
  ...actsOf('pair', ANIM_IDX_TO_DATA.CP_NPC.length, 4),
];
const chosen = all.filter(({ name }) => words.includes(name));
/** Milliseconds until the light at the start has gone, and between two pictures of the rest. */
const LIGHT_MS = 2600;
const PAUSE_MS = 900;
const MOMENTS = 3;
const COLUMNS = 4;
const PATIENT = { timeout: 60_000 };
const SCALE = 0.6;

buildContent();
const browser = await GameBrowser.open();
const pictures: Buffer[] = [];
try {
  const game = await browser.visit(width, height, WATCH_DRAWING);
  await game.enterHub();
  for (const { name, kind, act, id } of chosen.length ? chosen : all) {
    await game.page.evaluate("playtest.open('PanelCpTest')");
    await game.page.waitForFunction("playtest.isOpen('PanelCpTest')", null, PATIENT);
    await game.page.evaluate(`playtest.playAct('${kind}', ${id}, ${act})`);
    await game.page.waitForFunction("!playtest.find('PanelCpTest/cc_nodeBar')", null, PATIENT);
    await game.page.waitForTimeout(LIGHT_MS);
    for (let moment = 0; moment < MOMENTS; moment++) {
      // The friends continue below the last dialog, which would hide them.
      if (moment === 1) await game.page.waitForFunction("playtest.isOpen('PanelCpOver')", null, PATIENT);
      await game.page.evaluate("playtest.close('PanelCpOver')");
      await game.page.waitForTimeout(moment ? PAUSE_MS : 0);
      const drawing = await drawAndCount(game.page);
      if (moment === 0) console.log(name, drawing);
      const picture = sharp(await game.page.screenshot()).resize({ width: Math.round(width * SCALE) });
      pictures.push(await picture.png().toBuffer());
    }
    await game.page.evaluate("playtest.close('PanelCpTest')");
  }
} finally {
  await browser.close();
}

await saveGrid(`acts-${width}x${height}`, pictures, COLUMNS * MOMENTS);
