/**
 * `npm run shot -- PANEL [width height]` opens a panel over the hub and saves the picture in `shots`. Without a name it is
 * the title; `all` takes every panel on the narrowest, the tallest and the widest screen.
 */
import { mkdirSync } from 'node:fs';
import { parse } from 'node:path';
import { filesBelow } from '../content/pipeline/output';
import { GameBrowser, type GamePage } from './GameBrowser';
import { buildContent } from './run';

const TITLE = 'PanelSplash';
const SCREENS = [
  [576, 1024],
  [576, 1252],
  [768, 1024],
] as const;
/** Dialogs pop up. */
const POP_UP_MS = 600;

const [name = TITLE, width = '576', height = '1024'] = process.argv.slice(2);
const isAll = name === 'all';
const panels = isAll ? filesBelow('content/ui').map((file) => parse(file).name) : [name];
const screens = isAll ? SCREENS : [[Number(width), Number(height)] as const];

const quiet = (game: GamePage) =>
  game.quiet().catch(() => console.error('Something still loads. The picture shows how it stands.'));

async function enterHub(game: GamePage) {
  await game.tap(`${TITLE}/cc_bg`);
  await game.page.waitForFunction(`!playtest.find('${TITLE}')`);
  await quiet(game);
}

async function take(game: GamePage, panel: string, path: string) {
  const isOpen = await game.page.evaluate(`playtest.find('${panel}') !== null`);
  if (!isOpen) await game.page.evaluate(`playtest.open('${panel}')`);
  await quiet(game);
  await game.page.waitForFunction(`playtest.isComplete('${panel}')`, null, { timeout: 60_000, polling: 100 });
  await game.page.evaluate(`playtest.uncover('${panel}')`);
  await game.page.waitForTimeout(POP_UP_MS);
  await game.page.screenshot({ path });
  console.log(path);
  if (!isOpen) await game.page.evaluate(`playtest.close('${panel}')`);
}

async function takeOn(browser: GameBrowser, [width, height]: readonly [number, number]) {
  const game = await browser.visit(width, height);
  await quiet(game);
  if (name !== TITLE) await enterHub(game);
  for (const panel of panels) {
    const path = `shots/${panel}-${width}x${height}.png`;
    await take(game, panel, path).catch((error) => console.error(`${panel}: ${error}`));
  }
  for (const line of game.errors.take()) console.log(line);
  await game.page.close();
}

// What panels are made of, for those who are drawing one.
if (!buildContent('views', 'pictures', 'tables')) console.error('The picture shows older content.');
mkdirSync('shots', { recursive: true });
const browser = await GameBrowser.open();
try {
  await Promise.all(screens.map((screen) => takeOn(browser, screen)));
} finally {
  await browser.close();
}
