/**
 * Compares views, tables, pictures and code; `npm run check` reports each error in one line. The content is built
 * first, so that the result applies to the current sources.
 */
import type { TableContent } from '../src/tables/registry';
import { isTest, readSources } from '../tools/sources';
import { checkChoices } from './checks/choices';
import { findCutThings } from './checks/cutThings';
import { checkDoll } from './checks/doll';
import { checkEdges } from './checks/edges';
import { checkFilms } from './checks/films';
import { checkFrames } from './checks/frames';
import { checkHouses, usesOfScenes } from './checks/houses';
import { findJaggedIcons } from './checks/jaggedIcons';
import { findLargePictures } from './checks/largePictures';
import { findEmptyTables, findPanelsWithoutClass, findUndrawnPictures } from './checks/leftovers';
import { checkUses, findUnheardSounds, soundsOfTalks, usesOfStories } from './checks/missing';
import { checkNodes } from './checks/nodes';
import { checkPartLines } from './checks/partLines';
import { checkRows } from './checks/rows';
import { checkSources } from './checks/sources';
import { readStock } from './checks/stock';
import { findTinyWords } from './checks/tinyWords';
import { checkTitles } from './checks/titles';
import { findTwins } from './checks/twins';
import { findUnreadNames } from './checks/unreadNames';
import { findUnshownPictures } from './checks/unshownPictures';
import { findUses } from './checks/uses';
import { scenes } from './houses/scenes';
import { runBuilders } from './pipeline/runBuilders';
import { readTables } from './pipeline/tables';
import { allViews } from './pipeline/views';
import { allStories } from './stories/all';
import { partLooks } from './studio/parts';
import { findOutdated } from './studio/taken';

/** These folders only describe content, or do not use it. */
const USES_NOTHING = /^src\/(platform|tables|contracts)\//;

await runBuilders();
if (process.exitCode) process.exit();

const tables = await readTables();
const stock = readStock(tables);
const views = await allViews();

const old = await findOutdated(partLooks);
if (old.length) console.log(`${old.length} parts have changed since their pictures were taken: npm run taken`);

const code = ['src', 'content/films']
  .flatMap(readSources)
  .map(({ path }) => path)
  .filter((path) => !isTest(path) && !USES_NOTHING.test(path));
const uses = [
  ...findUses('tsconfig.json', code),
  ...soundsOfTalks(tables.talk_db as TableContent<'talk_db'>),
  ...usesOfStories(await allStories()),
  ...usesOfScenes(),
];
const faults = [
  ...findPanelsWithoutClass(),
  ...findEmptyTables(tables),
  ...findUndrawnPictures(views.values(), stock.file),
  ...checkNodes(views),
  ...findUnreadNames(views.values(), ['src', 'test', 'tools', 'content/cfg'].flatMap(readSources)),
  ...(await checkEdges(views.values())),
  ...checkTitles(views.values()),
  ...checkChoices(views.values()),
  ...checkFrames(views.values()),
  ...checkRows(tables, scenes, stock.file),
  ...checkUses(uses, stock),
  ...findUnheardSounds(uses, tables, stock),
  ...checkHouses(tables),
  ...findUnshownPictures(),
  ...(await findLargePictures()),
  ...(await findJaggedIcons()),
  ...(await findCutThings()),
  ...findTinyWords(),
  ...(await checkSources()),
  ...checkPartLines(),
  ...findTwins(),
  ...checkDoll(),
  ...(await checkFilms()),
];
for (const fault of faults) console.error(fault);
if (faults.length) process.exitCode = 1;
