/**
 * `npx tsx tools/shotPets.ts [PET ...]`: the hub with each pet on one sheet, in `shots`. A width and a height choose
 * another screen; "play" shows what pet and doll do together after a tap on the doll.
 */
import { PET_NAME } from '../src/data/constants/collectIds';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { drawAndCount, WATCH_DRAWING } from './shot/drawing';
import { saveRows } from './shot/saveGrid';
import { screenIn } from './shot/screen';

const words = process.argv.slice(2);
const [width, height] = screenIn(words);
const all = Object.values(PET_NAME);
const chosen = all.filter((pet) => words.includes(pet));
const MOMENTS = words.includes('play') ? 6 : 1;
const PAUSE_MS = 700;
/** Milliseconds until the menus have appeared and the clouds have settled. */
const SETTLED_MS = 4000;

buildContent();
const browser = await GameBrowser.open();
const rows = [];
try {
  for (const pet of chosen.length ? chosen : all) {
    const game = await browser.visit(width, height, WATCH_DRAWING);
    await game.enterHub();
    await game.quiet();
    // Only a character who is on the hub can have a pet.
    await game.page.evaluate(`playtest.callPet('${pet}'); playtest.close('PanelMain'); playtest.open('PanelMain')`);
    await game.quiet();
    await game.page.waitForTimeout(SETTLED_MS);
    const row = [];
    if (MOMENTS > 1) await game.page.mouse.click(width / 2, height / 2);
    for (let moment = 0; moment < MOMENTS; moment++) {
      const drawing = await drawAndCount(game.page);
      row.push(await game.page.screenshot());
      if (moment === 0) console.log(pet, drawing);
      await game.page.waitForTimeout(PAUSE_MS);
    }
    rows.push(row);
    await game.page.close();
  }
} finally {
  await browser.close();
}

await saveRows(`pets-${width}x${height}`, rows, MOMENTS > 1 ? 1 : rows.length);
