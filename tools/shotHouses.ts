/**
 * `npx tsx tools/shotHouses.ts [House_TGZ ...]`: the floors of each house on one sheet, in `shots`, then the strip with
 * its friends, and one of them in the house. A width and a height choose another screen.
 */
import { sceneSources } from '../content/houses/scenes';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { drawAndCount, WATCH_DRAWING } from './shot/drawing';
import { saveRows } from './shot/saveGrid';
import { screenIn } from './shot/screen';

const words = process.argv.slice(2);
const [width, height] = screenIn(words);
const all = Object.keys(sceneSources).filter((id) => id.startsWith('House'));
const chosen = all.filter((id) => words.includes(id));
/** How far the house is scrolled, starting with the ground floor. */
const VIEWS = [1, 0];
/** Closes what opens by itself over a house: its ad, or one of its puzzles. */
const UNCOVER = `playtest.closeAllBut('PanelMain', 'PanelRoleHouse')`;
/** Milliseconds until the greeting has gone, and until the strip has appeared. */
const GREETING = 6000;
const STRIP = 1200;
/** A full house: its textures must stay below 180 MB. */
const GUESTS = 6;
/** From the left and the bottom edge of the screen. */
const FOURTH_FRIEND = { x: 413, y: 100 };

buildContent('views', 'pictures', 'tables', 'skeletons');
const browser = await GameBrowser.open();
const rows: Buffer[][] = [];
try {
  for (const id of chosen.length ? chosen : all) {
    const game = await browser.visit(width, height, WATCH_DRAWING);
    const tell = (error: unknown) => console.error(id, String(error));
    const quiet = () => game.quiet().catch(tell);
    const megabytes = async () => `${Math.round(await game.page.evaluate<number>('playtest.textureMegabytes'))} MB`;
    await game.enterHub();
    await quiet();
    await game.page.evaluate(`playtest.open('PanelRoleHouse', { houseId: '${id}' })`);
    await quiet();
    await game.page.waitForTimeout(GREETING);
    await game.page.evaluate(UNCOVER);
    const row: Buffer[] = [];
    for (const share of VIEWS) {
      await game.page.evaluate(`playtest.showFloors(${share})`);
      const drawing = await drawAndCount(game.page);
      console.log(id, drawing, await megabytes());
      row.push(await game.page.screenshot());
    }
    await game.page.evaluate('playtest.showFloors(1)');
    await game.page.evaluate(UNCOVER);
    await game.tap('PanelRoleHouse/cc_buttonInvite').catch(tell);
    await game.page.waitForTimeout(STRIP);
    row.push(await game.page.screenshot());
    await game.page.mouse.click(FOURTH_FRIEND.x, height - FOURTH_FRIEND.y, { delay: 50 });
    await game.page.waitForTimeout(STRIP);
    await game.tap('PanelRoleHouse/cc_buttonOk').catch(tell);
    await game.page.waitForTimeout(STRIP);
    row.push(await game.page.screenshot());
    rows.push(row);
    await game.page.evaluate(`playtest.inviteFriends(${GUESTS})`);
    await quiet();
    await game.page.waitForTimeout(STRIP);
    console.log(id, `with ${GUESTS} more friends`, await megabytes());
    for (const error of game.errors.take()) console.error(id, error);
    await game.page.close();
  }
} finally {
  await browser.close();
}

await saveRows(`floors-${width}x${height}`, rows);
