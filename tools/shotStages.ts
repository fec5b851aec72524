/**
 * `npx tsx tools/shotStages.ts 1 2 31`: puzzle stages in the game, on one sheet in `shots`. `768x1024` among the words
 * chooses another screen.
 */
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { drawAndCount, WATCH_DRAWING } from './shot/drawing';
import { saveGrid } from './shot/saveGrid';
import { screenIn } from './shot/screen';

const words = process.argv.slice(2);
const isStage = (word: string) => /^\d+$/.test(word);
const stages = words.filter(isStage);
// Two stages after each other are no size.
const [width, height] = screenIn(words.filter((word) => !isStage(word)));
/** Milliseconds until the stage has appeared. */
const ENTRANCE = 1500;
const COLUMNS = 6;

buildContent('views', 'pictures', 'tables', 'skeletons');
const browser = await GameBrowser.open();
const pictures: Buffer[] = [];
try {
  const game = await browser.visit(width, height, WATCH_DRAWING);
  const quiet = () => game.quiet().catch((error) => console.error(String(error)));
  await game.enterHub();
  await quiet();
  for (const stageId of stages) {
    await game.page.evaluate(`playtest.open('PanelRoleHouseStage', { stageId: '${stageId}' })`);
    await quiet();
    await game.page.waitForTimeout(ENTRANCE);
    console.log(stageId, await drawAndCount(game.page));
    pictures.push(await game.page.screenshot());
    for (const error of game.errors.take()) console.error(stageId, error);
    await game.page.evaluate(`playtest.closeAllBut('PanelMain')`);
    await quiet();
  }
} finally {
  await browser.close();
}

await saveGrid(`stages-${width}x${height}`, pictures, COLUMNS);
