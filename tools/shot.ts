/**
 * `npm run shot -- FEATURE` photographs all panels of a folder of `content/ui`, or with `all` those of every folder,
 * and puts them on one sheet for each shape of screen. `npm run shot -- PANEL` photographs one panel, on the smallest
 * screen; without a name it is the title. A width and a height after the name choose the screen. Panels open over the
 * hub with their samples, and the pictures are saved in `shots`.
 *
 * Names of online parameters at the end switch these on: `npm run shot -- PanelOver b_adv_reward_confirm`.
 *
 * The features `sdk` and `debug` have no folder: they photograph the screens of the SDK, and those of the developers'
 * tools that are built in code.
 */
import { existsSync, mkdirSync } from 'node:fs';
import { parse } from 'node:path';
import { allViews } from '../content/pipeline/views';
import { SDK_SCREENS } from '../src/start/Sample';
import { GameBrowser } from './GameBrowser';
import { buildContent } from './run';
import { WATCH_DRAWING } from './shot/drawing';
import { SCREENS, screenIn } from './shot/screen';
import { type Shot, saveSheet } from './shot/sheet';
import { type Screen, TITLE, takeShot } from './shot/takeShot';
import { describe } from './shot/Weight';

const [SMALLEST] = SCREENS;

const words = process.argv.slice(2);
const isSize = (word: string) => /^\d+(x\d+)?$/.test(word);
const parameters = words.slice(1).filter((word) => !isSize(word));
const [name = TITLE] = words;
const folder = name === 'all' ? 'content/ui' : `content/ui/${name}`;
const sdkScreens = SDK_SCREENS.filter((screen) => name === 'sdk' || name === screen);
const isFeature = name === 'sdk' || name === 'debug' || existsSync(folder);
const screens = isFeature && !words.some(isSize) ? SCREENS : [screenIn(words)];

// Only a build with a tap code contains the debugger.
if (sdkScreens.length > 0) process.env.VITE_SDK_TAP_CODE ||= 'rrrrlrrr';

/** A view belongs to the panel with the same name. */
async function choosePanels(browser: GameBrowser): Promise<string[]> {
  if (sdkScreens.length > 0) return sdkScreens;
  const game = await browser.visit(...SMALLEST, WATCH_DRAWING);
  await game.page.waitForFunction('globalThis.playtest');
  const all = await game.page.evaluate<string[]>('playtest.allPanels');
  await game.page.close();
  if (name === 'debug') return all.filter((panel) => panel.startsWith('Debug')).sort();
  if (!isFeature) return all.filter((panel) => panel === name);
  const views = [...(await allViews())].filter(([, { feature }]) => name === 'all' || feature === name);
  return views
    .map(([path]) => parse(path).name)
    .filter((panel) => all.includes(panel))
    .sort();
}

function print({ path, weight, isGone, faintTexts, errors }: Shot) {
  const numbers = describe(weight).map(({ text }) => text);
  console.log(`${path}: ${numbers.join(', ')}`);
  if (isGone) console.log('  The panel had closed before its picture was taken.');
  for (const text of faintTexts) console.log(`  ${text}`);
  for (const error of errors) console.error(error);
  if (errors.length > 0) process.exitCode = 1;
}

async function takeAll(browser: GameBrowser, panels: readonly string[], screen: Screen) {
  const shots: Shot[] = [];
  for (const panel of panels) {
    const shot = await takeShot(browser, panel, screen, parameters);
    print(shot);
    shots.push(shot);
  }
  if (!isFeature) return;
  const path = `shots/${name}-${screen.join('x')}.png`;
  await saveSheet(await browser.browser.newPage(), shots, path);
  console.log(`The sheet is ${path}`);
}

// These builders make everything that panels consist of, so that a changed panel is up to date.
if (!buildContent('views', 'pictures', 'tables')) console.error('The pictures show older content.');
mkdirSync('shots', { recursive: true });
const browser = await GameBrowser.open();
try {
  const panels = await choosePanels(browser);
  if (panels.length === 0) throw new Error(`"${name}" is neither a panel nor a folder of content/ui with some`);
  await Promise.all(screens.map((screen) => takeAll(browser, panels, screen)));
} finally {
  await browser.close();
}
